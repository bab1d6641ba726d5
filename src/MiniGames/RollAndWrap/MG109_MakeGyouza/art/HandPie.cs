/*
 * Builds the pie: a base, hidden apples, a hidden lid, and eight places around the edge with the
 * marks of a fork. It has no Fold clip, skin or wetness, since FillPie asks for none of them. The
 * Push clip both brings the lid into view and presses it down place by place, as
 * SetPushSkin_AnimRatio moves along it. HeightAt gives the lid and its cuts their common form.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG109;

/// <summary>Two rounds of pastry with apples between them, pressed shut with a fork.</summary>
static class HandPie
{
    const int Presses = 8, Teeth = 3;
    const float Radius = 7, BaseHeight = 0.7f, SeamHeight = 1;

    /// <summary>
    /// The arc of 56 is wider than the 45 degrees between two presses, so neighbouring ones overlap
    /// and leave no open gap.
    /// </summary>
    static readonly Seal[] Pressed =
        [.. Enumerable.Range(0, Presses).Select(i => new Seal(Radius, 1.1f, SeamHeight, 0.3f, AngleOf(i), arc: 56))];

    /// <summary>From the near side clockwise.</summary>
    static float AngleOf(float press) => 90 + 360 * press / Presses;

    public static SceneObject Build()
    {
        var root = new SceneObject("Pie").AsMover();
        root.Part("Base", Materials.Clay, () => Shape.Cylinder(Radius, BaseHeight, 0.3f, 72).Wobble(0.008f).Paint(Pastry));
        var apples = root.Part("Apples", Materials.Wet, Apples).At(0, BaseHeight, 0).Hidden();
        root.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2 * Radius, 1, 2 * Radius) });
        Supple.Make(root.Part("Lid", Materials.Clay, Lid).Hidden(), Pressed);

        // Showing the lid is left to this clip: FillPie sets it to ratio 0 just as it destroys the
        // lid that was dropped.
        var push = Clip.Once(MG109_MakeGyouza_Ingred.Push, Presses, Ease.Linear).Show("Lid", true, true);
        var places = new SceneObject[Presses];
        for (int i = 0; i < Presses; i++)
        {
            // The handle points outwards.
            float angle = AngleOf(i);
            places[i] = root.AddChild($"Place {i}", Around(angle, SeamHeight + 0.5f)).Turned(0, 90 - angle, 0);
            string name = $"Marks {i}";
            root.Part(name, Materials.Clay, Marks(i).ToMesh()).Hidden();
            // Press i takes the second from i to i + 1. Press 3 goes down from 3 to 3.9, and its
            // marks appear at 3.5, when the fork is halfway. The keys at Presses keep both until
            // the end.
            push.Set("Lid", Pressed[i].Amount, 0, (i, 0), (i + 0.9f, 1), (Presses, 1))
                .Show(name, false, (i + 0.5f, true), (Presses, true));
        }

        root.Animate(Clip.Once("Wait"), push);
        return root.Add(new MG109_MakeGyouza_Ingred { p_OnMeatModel = apples, p_PushPosObj = places }).Object;
    }

    static Color Pastry => Color.Lerp(Dough, Butter, 0.3f);

    /// <summary>Those still to come.</summary>
    public static Shape Rounds() => Shape.Many(5, i => Disc(i % 2 == 0 ? Pastry : Pastry.Lighter(0.25f), 3.9f, 0.6f)
        .Move(0.6f * Shape.Jitter(i), 0.3f * i, 0.9f * i - 1.8f));

    /// <summary>Stewed dice with cinnamon.</summary>
    public static Shape Apples() => Shape.Many(30, i => Shape.Box(1.4f, 1.1f, 1.4f, 0.3f)
            .Paint(i % 4 == 0 ? Color.Lerp(Butter, Crust, 0.45f) : Color.Lerp(Butter, Golden, 0.12f * (i % 3)))
            .Turn(40 * Shape.Jitter(i, 1) - 20, 360 * Shape.Jitter(i), 40 * Shape.Jitter(i, 2) - 20)
            .Move(Shape.Spread(i, 30, 3.9f) + new Vector3(0, 1.7f - 1.3f * i / 30, 0)))
        .Add(Pool(Color.Lerp(Oil, Golden, 0.5f), 4.1f).Scale(1, 0.5f, 1));

    /// <summary>It drapes over the apples, and has three cuts for the steam.</summary>
    public static Shape Lid() => Shape.Surface(96, 22, (u, v) =>
        {
            // v runs from the edge at 0 to the middle at 1, u once around. At v = 0 the lid drops
            // to BaseHeight, which closes its side down to the base.
            float reach = (Radius + 0.1f) * (1 - v), angle = 360 * u;
            // Nine is a whole number of waves, so the surface meets itself at u = 0 and 1. They
            // fade in from 4.5 outwards and leave the dome smooth.
            float wave = 0.22f * Maths.Sin(9 * angle) * Maths.SmoothStep(4.5f, Radius, reach);
            return new(reach * Maths.Cos(angle), v == 0 ? BaseHeight : HeightAt(reach) + wave, reach * Maths.Sin(angle));
        }).Paint(point => Color.Lerp(Pastry.Lighter(0.2f), Color.Lerp(Dough, Golden, 0.22f), Maths.SmoothStep(1.3f, 4, point.Y)))
        .Add(Cut(0.34f, Crust).Add(Cut(0.2f, Butter).Move(0, 0.12f, 0)).Row(3, 1.9f)
            .Deform(point => point + new Vector3(0, HeightAt(point.WithY(0).Length()) + 0.03f, 0)));

    static Shape Cut(float width, Color color) =>
        Shape.Capsule(new(0, 0, -1.2f), new(0, 0, 1.2f), width).Scale(1, 0.5f, 1).Turn(0, 25, 0).Paint(color);

    /// <summary>
    /// The dome is 4.2 high up to a reach of 1.8 and falls to 1.7 at 5.6; halfway, at 3.7, it is
    /// 2.95.
    /// </summary>
    static float HeightAt(float reach) => 1.7f + 2.5f * (1 - Maths.SmoothStep(1.8f, 5.6f, reach));

    /// <summary>What the teeth of the fork leave.</summary>
    static Shape Marks(int press) => Shape.Many(Teeth, i =>
    {
        // The teeth are a third of a press apart, or 15 degrees. Press 0 leaves marks at 75, 90
        // and 105, and press 1 goes on at 120, so they are even all around.
        float angle = AngleOf(press + (i - (Teeth - 1) / 2f) / Teeth);
        return Shape.Capsule(Around(angle, 0, Radius - 1.5f), Around(angle, 0, Radius - 0.1f), 0.24f).Scale(1, 0.4f, 1)
            .Move(0, SeamHeight + 0.18f, 0).Paint(Dough.Darker(0.22f));
    });

    static Vector3 Around(float angle, float height, float radius = Radius - 0.8f) =>
        new(radius * Maths.Cos(angle), height, radius * Maths.Sin(angle));
}
