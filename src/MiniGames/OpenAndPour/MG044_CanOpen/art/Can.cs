/*
 * Builds the models of three cans of food and ties them to the rules. A Can holds two colours and
 * two makers of shapes; Build sets wall, label, food, notches and lid beneath one group, and hands
 * scr044_Food that group, the locaters and the notches in the order in which they are cut. Places
 * around the can are angles about y, with 0 at +z and 270 at -x, where the opener sits. Notches,
 * OpenerAt and scr044_Food.LiftableNotches together decide where the lid hinges.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG044;

/// <summary>A can of food: its label, and what is in it.</summary>
/// <param name="Juice">What the food swims in.</param>
/// <param name="Motif">On the label, towards +z.</param>
/// <param name="Food">Its surface lies at y = 0, within a radius of 5.6.</param>
sealed record Can(Color Label, Color Juice, Func<Shape> Motif, Func<Shape> Food)
{
    public const float Radius = 6, Height = 8;

    /// <summary>
    /// The can turns by 360 / 16 = 22.5 degrees for each.
    /// </summary>
    const int Notches = 16;

    /// <summary>It fills the picture, and must look round.</summary>
    const int Sides = 52;

    /// <summary>
    /// The lid ends at 5 and the wall's inner face stands at 5.7, so the notches at 5.4 run between
    /// them. Level is the height of the food.
    /// </summary>
    const float LidRadius = 5, GapRadius = 5.4f, Level = 6.2f;

    /// <summary>Where the opener sits, in degrees around the can: on the right.</summary>
    const float OpenerAt = 270;

    /// <summary>
    /// Static fields are set in the order of the text, so this must stay above WhiteSauce, which
    /// would otherwise take the default colour.
    /// </summary>
    static readonly Color Creamy = Color.Lerp(EggCream, Butter, 0.5f);

    /// <summary>
    /// Five tomatoes around a sixth: the outer ones reach 3.2 + 1.75 = 4.95 from the middle, within
    /// the 5.6 that food may fill.
    /// </summary>
    public static readonly Can Tomatoes = new(Coral.Lighter(0.1f), Tomato.Darker(0.08f),
        () => Shape.Ball(1.5f, 1.4f, 0.4f).Paint(Tomato)
            .Add(Shape.Extrude(Outline.Star(5, 1, 0.4f, 0.1f), 0.2f).Turn(90, 0, 0).Paint(Leaf).Move(0, 1.1f, 0.35f)),
        () => Surface(Tomato.Darker(0.08f)).Add(Shape.Ball(1.75f, 1.1f, 1.75f).Paint(Tomato).Move(3.2f, 0, 0).Around(5))
            .Add(Shape.Ball(1.7f, 1.2f, 1.7f).Paint(Tomato)));

    public static readonly Can WhiteSauce = new(Sky, Creamy,
        () => Detail.Enlarged(1.5f, SmallMushroom).Turn(90, 0, 0).Move(0, 0.5f, 0)
            .Add(Shape.Ball(0.75f, 0.3f, 0.2f).Turn(0, 0, 35).Move(1.3f, -1.3f, 0.1f).AndMirrored().Paint(Leaf)),
        () => Surface(Creamy).Add(Swirl().Paint(EggCream.Lighter(0.5f)))
            .Add(Shape.Many(5, static i => MushroomSlice().Turn(8, 75 * i, 0).Move(0, 0.42f, 3.4f).Turn(0, 72 * i + 20, 0)))
            .Add(Garnish.Herbs(34, 4.8f).Move(0, 0.45f, 0)));

    public static readonly Can Mandarins = new(Sunshine, Oil.Lighter(0.25f), () => Shape.Ball(1.6f, 1.5f, 0.4f).Paint(Tangerine)
            .Add(Shape.Ball(0.9f, 0.42f, 0.2f).Turn(0, 0, 25).Paint(Leaf).Move(0.7f, 1.6f, 0.2f)),
        () => Surface(Oil.Lighter(0.25f)).Add(Segment().Move(0, 0, 3.6f).Around(8)).Add(Segment().Move(0, 0.3f, 1.2f).Around(3)));

    /// <summary>
    /// The locaters are fetched by the number of eMG044_FOOD_LOCATER, so they must keep the order
    /// TOOL, EFF, LINE.
    /// </summary>
    public SceneObject Build()
    {
        var root = new SceneObject("Can").AsMover();
        var group = root.AddChild("Group");
        group.Part("Wall", Materials.Steel, Wall);
        group.Part("Label", Materials.Clay, Meshes.Of(this, can => can.LabelShape()));
        group.Part("Food", Materials.Wet, Meshes.Of(this, can => can.Food())).At(0, Level, 0).WithoutShadow();
        Lid(group);
        return root.Add(new scr044_Food
        {
            OBJ_GROUP = group,
            OBJ_LOCATER =
            [
                group.AddChild("Opener", new(-Radius, Height, 0)), root.AddChild("Effect", new(0, Height, 0)), LidHandle(root),
            ],
            OBJ_HOLE = [.. Enumerable.Range(0, Notches).Select(i => Notch(group, i))],
        }).Object;
    }

    /// <summary>Where the swipe begins that lifts the lid.</summary>
    static SceneObject LidHandle(SceneObject root) => root.AddChild("Lid", new(2, Height, 0))
        .Add(new BoxCollider { Center = new(-1.5f, 0, 0), Size = new(11, 1, 9.5f), IsTrigger = true }).Object;

    /// <summary>
    /// Each arc covers 0.94 * 22.5 = 21.15 degrees, which leaves a thin seam to the next. Notch 0
    /// is centred at 270 + 11.25 = 281.25 degrees; after n cuts the can has turned by -22.5 * n,
    /// which brings notch n to that same angle beside the opener.
    /// </summary>
    static SceneObject Notch(SceneObject group, int number) => group
        .Part("Notch", Materials.Steel, () => Arc(GapRadius, 0.42f, 0.94f * 360 / Notches).Paint(Steel))
        .At(0, Height - 0.3f, 0).Turned(0, OpenerAt + (number + 0.5f) * 360 / Notches, 0);

    /// <summary>It hangs on the notches that are cut last, and swings up around them.</summary>
    void Lid(SceneObject group)
    {
        // The clips below address Hinge, Gap, Splash and Smear by name, so a part and its clips
        // must be renamed together.
        var model = group.AddChild("MG044_10");
        // This gives 270 - 22.5 = 247.5 degrees, the seam between the last two notches: number 14
        // spans 225 to 247.5, number 15 goes on to 270. The hinge's own +z points outwards, so the
        // lid, set back by LidRadius, is centred on the can again.
        float hinge = OpenerAt - (scr044_Food.LiftableNotches - 1) * 360f / Notches;
        var place = new Vector3(LidRadius * Maths.Sin(hinge), Height - 0.3f, LidRadius * Maths.Cos(hinge));
        var lid = model.AddChild("Hinge", place).Turned(0, hinge, 0).Part("Lid", Materials.Steel, LidShape).At(0, 0, -LidRadius);
        // Turning by -hinge undoes the hinge's turn, so the motif faces the can's +z wherever the
        // hinge lies. The sticker's face is at 0.12 + 0.05 = 0.17, above the lid's highest ridge
        // at 0.14.
        lid.Part("Sticker", Materials.Clay, Meshes.Of(this, can => can.Sticker()))
            .At(0, 0.12f, 0).Turned(0, -hinge, 0).WithoutShadow();
        lid.Part("Smear", Materials.Wet, Meshes.Of(Juice, Smear)).At(0, -0.24f, 0).WithoutShadow().Hidden();
        // A dark ring beneath the slit between lid and wall. The clips that move the lid hide it,
        // as it would cover the food's edge.
        model.Part("Gap", Materials.Clay, () => Shape.Lathe((5.8f, 0, 0, Iron), (4.8f, 0)))
            .At(0, Height - 0.62f, 0).WithoutShadow();
        var splash = model.AddChild("Splash", new(0, Height, 0)).Hidden();
        splash.Add(Particles.Splash(Juice, count: 14, size: 1.4f, speed: 24));
        var names = scr044_Food.strAnimName;
        // The clips take their names in the order of eMG044_FOOD_ANIM: at rest, cut off, lifted
        // with one notch left, lifted with two left.
        model.Animate(
            Clip.Once(names[0]),
            Clip.Once(names[1], 0.7f).Show("Gap", false).Show("Splash", true)
                .Move("Hinge", Vector3.Zero, (0.25f, new(1.5f, -1.2f, 0.5f), Ease.InQuad), (0.7f, new(1.8f, -2.2f, 0.5f)))
                .Turn("Hinge", Vector3.Zero, (0.25f, new(-16, 0, 8)), (0.7f, new(-24, 0, 6))),
            Opening(names[2], 148), Opening(names[3], 116));
    }

    /// <summary>
    /// The lid dips to -4 degrees, swings up and settles 4 degrees short of the angle: 148 ends at
    /// 144, and 116 at 112.
    /// </summary>
    static Clip Opening(string name, float angle) => Clip.Once(name, 0.7f).Show("Gap", false).Show("Smear", true)
        .TurnX("Hinge", 0, (0.12f, -4), (0.5f, angle, Ease.OutBack), (0.7f, angle - 4));

    /// <summary>
    /// The outline climbs the outside, goes over the rim and stops inside at a height of 6, where
    /// the food's surface hides its open end.
    /// </summary>
    static Shape Wall() => Shape.Lathe(Sides,
        (0, 0, 0, SteelShade), (Radius, 0, 0.3f), (Radius, 0.5f, 0.2f), (Radius - 0.2f, 0.8f), (Radius - 0.2f, Height - 0.9f),
        (Radius + 0.15f, Height - 0.6f, 0.2f, Steel), (Radius + 0.15f, Height, 0.2f), (Radius - 0.3f, Height, 0.2f),
        (Radius - 0.3f, Level - 0.2f, 0, SteelShade.Darker(0.15f)));

    static Shape LidShape() => Shape.Lathe(Sides,
        (0, -0.2f, 0, SteelShade), (LidRadius, -0.2f, 0.1f), (LidRadius, 0.12f, 0.1f, Steel), (4.3f, 0.12f, 0.1f),
        (4.1f, -0.06f, 0.1f), (3.3f, -0.06f, 0.1f, SteelShade.Lighter(0.3f)), (3.1f, 0.14f, 0.1f),
        (1.9f, 0.14f, 0.1f, Steel), (1.7f, 0, 0.1f), (0, 0));

    /// <summary>Says on top of the lid what is in the can.</summary>
    Shape Sticker() => Shape.Lathe(Sides, (3.8f, -0.1f, 0, Enamel), (3.8f, 0.05f), (3.4f, 0.05f, 0, Label), (0, 0.05f))
        .Add(Detail.Enlarged(1.3f, Motif).Scale(1, 1, 0.4f).Turn(-90, 0, 0).Move(0, 0.12f, 0));

    /// <summary>What sticks to the lid from below.</summary>
    static Shape Smear(Color juice) =>
        Shape.Ball(3.6f, 0.16f, 3.6f).Add(Shape.Ball(0.8f, 0.14f, 0.8f).Move(3.6f, 0, 1.5f)).Paint(juice);

    /// <summary>
    /// Four points at -1/2, -1/6, 1/6 and 1/2 of the angle centre the arc on +z; Notch relies on
    /// that when it turns the arc into place.
    /// </summary>
    static Shape Arc(float radius, float thickness, float degrees) => Shape.Sweep(
        [.. Enumerable.Range(0, 4).Select(i => degrees * (i / 3f - 0.5f))
            .Select(angle => new Vector3(radius * Maths.Sin(angle), 0, radius * Maths.Cos(angle)))], thickness).Scale(1, 0.5f, 1);

    /// <summary>
    /// The edge at 5.75 reaches into the wall, whose inner face is at 5.7, so no slit shows around
    /// the food.
    /// </summary>
    static Shape Surface(Color color) => Shape.Lathe((5.75f, -0.1f, 0, color), (5.4f, 0, 0.1f), (0, 0.05f));

    /// <summary>Thick sauce, as it runs together.</summary>
    static Shape Swirl() => Shape.Sweep(
        [.. Enumerable.Range(0, 34).Select(i => new Vector3(0.15f * i * Maths.Cos(32 * i), 0, 0.15f * i * Maths.Sin(32 * i)))],
        along => 0.25f + 0.62f * MathF.Sin(MathF.PI * (0.15f + 0.8f * along))).Scale(0.98f, 0.6f, 0.98f);

    static Shape MushroomSlice() => Garnish.Blob(Mushroom, 1.3f, 0.16f, 0.85f)
        .Add(Garnish.Blob(Mushroom.Lighter(0.65f), 1.12f, 0.24f, 0.66f))
        .Add(Garnish.Blob(Mushroom.Lighter(0.55f), 0.42f, 0.24f, 0.85f, 3).Move(0, 0, 0.75f));

    static Shape SmallMushroom() =>
        Garnish.Blob(EggCream, 0.5f, 0.24f, 0.7f, 3).Move(0, 0, 0.7f).Add(Garnish.Blob(Mushroom, 1.35f, 0.3f, 0.85f));

    /// <summary>Of a mandarin, paler along its inner edge.</summary>
    static Shape Segment() => Shape.Ball(1.15f, 0.85f, 1.9f)
        .Paint(static point => Color.Lerp(Tangerine.Lighter(0.3f), Carrot, Maths.SmoothStep(-1, 0.7f, point.X)))
        .Deform(point => point + new Vector3(0.16f * point.Z * point.Z, 0, 0)).Turn(0, 60, 0);

    /// <summary>
    /// The motif is bent before it is repeated, because AroundTheCan expects it around x = 0; the
    /// six copies then stand 60 degrees apart.
    /// </summary>
    Shape LabelShape() => Band(Brass, 1, 1.3f).Add(Band(Enamel, 1.3f, 2)).Add(Band(Label, 2, 5.9f)).Add(Band(Enamel, 5.9f, 6.5f))
        .Add(Band(Brass, 6.5f, Height - 1.1f)).Add(Motif().Deform(AroundTheCan).Move(0, 4, 0).Around(6));

    /// <summary>Printed on the wall, and not like a coin that leans on it.</summary>
    static Vector3 AroundTheCan(Vector3 point)
    {
        // The flat x becomes a length along the wall: x = 3 is 3 / 6 of a radian, about 28.6
        // degrees. Depth is pressed to 0.4 of itself, so z = 0.5 lies 5.92 + 0.2 = 6.12 from the
        // axis.
        float angle = Maths.RadiansToDegrees * point.X / Radius, distance = Radius - 0.08f + 0.4f * point.Z;
        return new(distance * Maths.Sin(angle), point.Y, distance * Maths.Cos(angle));
    }

    /// <summary>
    /// At 5.92 it stands 0.12 outside the wall's 5.8, so the wall doesn't show through.
    /// </summary>
    static Shape Band(Color color, float from, float to) =>
        Shape.Lathe(Sides, (Radius - 0.08f, from, 0, color), (Radius - 0.08f, to));
}
