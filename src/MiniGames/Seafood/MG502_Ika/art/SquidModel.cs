using static Kelu.MiniGames.MG502.MG502_00;

namespace Kelu.MiniGames.MG502;

/// <summary>A squid on the board, ready to be taken apart, with the animations of each step.</summary>
static class SquidModel
{
    /// <summary>Where the body begins. Its tip points to the player's left.</summary>
    const float Opening = -7;
    const int Rings = 5;

    /// <summary>The head with its arms.</summary>
    public const string Pulled = "Pulled";

    /// <summary>The share of its animation after which a fin is off.</summary>
    public const float FinCutOff = 0.65f;
    const float RingWidth = 2.1f;

    /// <summary>How much of the skin the player's drag takes off; the rest then slips off by itself.</summary>
    const float DraggedSkin = 10.3f;

    /// <summary>How it falls, in degrees.</summary>
    const float Upright = 38;

    public static SceneObject ForRings() => Build(RawSquid.Plump, hasRings: true);

    public static SceneObject ForSushi() => Build(RawSquid.Spear, hasRings: false);

    public static void Whole(SceneObject parent, RawSquid squid)
    {
        squid.BuildHead(parent);
        var mantle = parent.AddChild("Mantle");
        squid.BuildSkin(mantle);
        Fin(mantle, squid, "Far fin", -1);
        Fin(mantle, squid, "Near fin", 1);
    }

    static SceneObject Build(RawSquid squid, bool hasRings)
    {
        var root = new SceneObject(squid.Name).AsMover();
        var landing = root.AddChild("Landing");
        Whole(landing.AddChild("Whole", new(Opening, 0, 0)), squid);

        // It lands on its arms, and then the body flops down.
        landing.Animate(Clip.Once("Wait").TurnZ("Mantle", Upright, Upright), Clip.Once(StateOf(Landing), 0.9f)
            .TurnZ("Mantle", Upright, (0.14f, Upright + 9), (0.36f, Upright + 2), (0.5f, 0, Ease.InQuad), (0.58f, 4), 0)
            .Squash("Head", 1, (0.1f, 0.7f), (0.26f, 1.15f), (0.4f, 1), (0.54f, 0.8f), (0.7f, 1.06f), 1)
            .Squash("Mantle", 1, (0.5f, 1), (0.56f, 0.72f), (0.7f, 1.1f), 1)).Speed = 0;

        var parts = root.AddChild("Parts").Hidden();
        var model = new MG502_00 { Squid = squid, obj = parts };
        (model.legs, model.Locator1) = Legs(parts, squid);
        (model.body, model.Fins, model.Locator2) = Body(parts, squid);
        model.body2 = parts.AddChild("Peeled");
        var ink = InkPuddle(parts);
        model.anm = [landing, model.legs.Children[0], model.body.Children[0], ink];
        model.sumi = ink;
        if (hasRings) AddRings(model, squid);
        else AddSheet(model, squid);
        return root.Add(model).Object;
    }

    static SceneObject Fin(SceneObject parent, RawSquid squid, string name, int side)
    {
        var (place, slant) = squid.FinRoot();
        var holder = parent.AddChild(name).AsMover();
        squid.BuildFin(holder.AddChild("Side").Scaled(1, 1, side), "Fin").At(place).Turned(0, slant, 0);
        return holder;
    }

    static (SceneObject Legs, SceneObject[] Places) Legs(SceneObject parts, RawSquid squid)
    {
        const float OutX = -50;
        var legs = parts.AddChild("Legs");
        var moving = legs.AddChild("Moving");
        var pulled = moving.AddChild(Pulled, new(Opening, 0, 0)).AsMover();
        squid.BuildHead(pulled);
        float top = 1.55f * squid.Middle;
        var sac = pulled.AddChild("Sac", new(2.1f, top, 0)).AsMover();
        sac.Part("Ink", Materials.Wet, () => Shape.Sweep([new(1.9f, 0, 0), new(0.2f, 0.1f, 0), new(-1.6f, -0.1f, 0)],
                along => 0.35f + 0.75f * Maths.Sin(165 * along), 0.8f)
            .Paint(point => Color.Lerp(Palette.Aubergine.Darker(0.5f), Palette.Lilac, Maths.SmoothStep(0.4f, 2, point.X))));

        moving.Animate(Clip.Once("Wait"),
            Clip.Once(StateOf(LegsOut), 1, Ease.Linear)
                .Stretch("Pulled", Vector3.One, (0.5f, new(1.3f, 0.86f, 0.9f)), (0.56f, new(0.8f, 1.15f, 1.1f)),
                    (0.7f, Vector3.One), Vector3.One)
                .MoveX("Pulled", 0, (0.5f, -0.6f), (0.62f, -12), OutX),
            Clip.Once(StateOf(SacStuck), 1)
                .MoveX("Pulled", OutX, OutX)
                .Stretch("Pulled/Sac", Vector3.One, (0.4f, new(1.7f, 0.8f, 0.8f)), (0.55f, new(0.85f, 1.1f, 1.1f)),
                    (0.7f, new(1.1f, 1, 1)), Vector3.One)
                .MoveX("Pulled/Sac", 0, (0.4f, -1), (0.55f, 0), 0),
            Clip.Once(StateOf(SacOut), 1, Ease.Linear)
                .MoveX("Pulled", OutX, OutX)
                .Stretch("Pulled/Sac", Vector3.One, (0.25f, new(1.8f, 0.8f, 0.8f)), (0.35f, new(0.9f, 1.1f, 1.1f)), Vector3.One)
                .Move("Pulled/Sac", Vector3.Zero, (0.25f, new(-1.2f, 0.2f, 0)), (0.6f, new(-12, 6, 0), Ease.OutSine),
                    new Vector3(-30, -2, 0))
                .TurnZ("Pulled/Sac", 0, (0.25f, 0), 500)).Speed = 0;
        return (legs,
        [
            Place(legs, "Legs place", new(Opening - 3.4f, squid.Middle * 1.4f, 0), new(18, 4, 11), new(-2.4f, 0, 0)),
            Place(sac, "Sac place", new(0, 0.6f, 0), new(8, 3, 6)),
        ]);
    }

    static (SceneObject Body, SceneObject[] Fins, SceneObject[] Places) Body(SceneObject parts, RawSquid squid)
    {
        var body = parts.AddChild("Body");
        var moving = body.AddChild("Moving");
        var skinned = moving.AddChild("Skinned", new(Opening, 0, 0)).AsMover();
        var skin = squid.BuildSkin(skinned);
        var gather = new Gather(
            -Vector3.UnitX, -squid.Length, squid.Length, squid.Middle, distance => squid.RadiusAt(squid.Length - distance));
        Supple.Make(skin, gather);
        SceneObject[] fins = [Fin(skinned, squid, "Far fin", -1), Fin(skinned, squid, "Near fin", 1)];
        var gone = new Vector3(-6, -1, 24);
        var (faraway, nearby) = (gone * new Vector3(1, 1, -1), gone);
        var (farGap, nearGap) = (new Vector3(0, 0, -0.9f), new Vector3(0, 0, 0.9f));
        moving.Animate(Clip.Once("Wait"),
            Clip.Once(StateOf(FinOff), 1, Ease.InSine)
                .Move("Far fin", Vector3.Zero, (0.2f, Vector3.Zero), (FinCutOff, farGap), faraway),
            Clip.Once(StateOf(FinOff + 1), 1, Ease.InSine).Move("Far fin", faraway, faraway)
                .Move("Near fin", Vector3.Zero, (0.2f, Vector3.Zero), (FinCutOff, nearGap), nearby),
            Clip.Once(StateOf(SkinOff), 1, Ease.Linear).Move("Far fin", faraway, faraway).Move("Near fin", nearby, nearby)
                .Set("Skin", gather.Amount, 0, (MG502_Ika.PULL_OFF_FRAME, DraggedSkin / squid.Length), (0.75f, 1), 1)
                .Move("Skin", Vector3.Zero, (0.7f, Vector3.Zero), (0.85f, new(-14, 4, 0)), new Vector3(-36, 0, 0))).Speed = 0;

        var (root, slant) = squid.FinRoot();
        var start = new Vector3(Opening + root.X + 0.1f * squid.FinLength, squid.Middle * 1.5f, root.Z - 0.2f);
        var fin = new Vector3(squid.FinLength + 3, 3, squid.FinWidth + 2.5f);
        return (body, fins,
        [
            Place(body, "Far fin place", start * new Vector3(1, 1, -1), fin, new(0, 0, -1)).Turned(0, -slant, 0),
            Place(body, "Near fin place", start, fin, new(0, 0, 1)).Turned(0, slant, 0),
            Place(body, "Skin place", new(Opening + squid.Length - 1.2f, squid.TopAt(squid.Length - 2), 0),
                new(squid.Length, 2, 2 * squid.Radius + 1), new(-squid.Length / 2, 0, 0)),
        ]);
    }

    /// <summary>Where something is worked, with the area in which a touch may begin.</summary>
    static SceneObject Place(SceneObject parent, string name, Vector3 place, Vector3 area, Vector3 aside = default)
    {
        var found = parent.AddChild(name, place);
        found.Add(new BoxCollider { Center = aside, Size = area, IsTrigger = true });
        return found;
    }

    static SceneObject InkPuddle(SceneObject parts)
    {
        var ink = parts.AddChild("Ink").Hidden();
        ink.Part("Puddle", Materials.Wet, () => Shape.Extrude(Outline.Polar(48, angle =>
                4 + 0.6f * MathF.Sin(5 * angle) + 0.4f * MathF.Sin(3 * angle + 1)), 0.3f, 0.14f)
            .Add(Shape.Ball(0.7f, 0.16f, 0.5f).Move(6.2f, 0, 0).Around(7))
            .Paint(Palette.Aubergine.Darker(0.75f))).At(0, 0.1f, 0).AsMover();
        return ink.Animate(Clip.Once("Wait"), Clip.Once(StateOf(InkBurst), 0.5f)
            .Stretch("Puddle", new Vector3(0.1f, 1, 0.1f), (0.18f, new(1.25f, 1, 1.25f)), (0.32f, new(0.93f, 1, 0.93f)),
                Vector3.One)).Object;
    }

    static void AddRings(MG502_00 model, RawSquid squid)
    {
        var (rings, places) = (new SceneObject[Rings], new SceneObject[Rings]);
        var rests = new SceneObject[Rings + 1];
        for (int i = 0; i <= Rings; i++)
        {
            float from = RingWidth * i, middle = from + RingWidth / 2;
            rests[i] = model.body2.Part($"Rest {i}", Materials.Wet, Meshes.Of((squid, from), key =>
                key.squid.Slice(key.from, key.squid.Length))).At(Opening, 0, 0);
            rests[i].Active = i == 0;
            if (i == Rings) break;
            rings[i] = model.body2.Part($"Ring {i}", Materials.Wet, Meshes.Of((squid, from), key =>
                    key.squid.Slice(key.from, key.from + RingWidth).Move(-key.from - RingWidth / 2, -key.squid.Middle, 0)))
                .At(Opening + middle, squid.Middle, 0).AsMover().Hidden();
            places[i] = Place(model.obj, "Ring place", new(Opening + from + RingWidth, squid.Middle, -squid.Radius),
                new(6, 4, 10), new(0, 0, 1));
        }

        (model.wagiri, model.Rests, model.Locator3) = (rings, rests, places);
    }

    /// <summary>The tube that a cut opens, and the two halves that the next one leaves.</summary>
    static void AddSheet(MG502_00 model, RawSquid squid)
    {
        const float CutAt = 8.2f;
        model.body2.Part("Tube", Materials.Wet, Meshes.Of(squid, it => it.Slice(0, it.Length))).At(Opening, 0, 0);
        var opened = model.obj.AddChild("Opened").Hidden();
        var closing = new MantleSheet.Closing(squid);
        var sheet = opened.Part("Sheet", Materials.Wet, Meshes.Of(squid, it => MantleSheet.Part(it, 0, it.Length)))
            .At(Opening, 0, 0).AsMover();
        Supple.Make(sheet, closing);
        opened.Animate(Clip.Once(StateOf(Opened), 1, Ease.InOutSine)
            .Set("Sheet", closing.Amount, 1, (0.35f, 0.97f), (0.85f, 0), (0.93f, 0.05f), 0)).Speed = 0;

        var halved = model.obj.AddChild("Halved").Hidden();
        foreach (var (name, from, to) in new[] { ("Right", 0, CutAt), ("Left", CutAt, squid.Length) })
            halved.Part(name, Materials.Wet, Meshes.Of((squid, from, to), key => MantleSheet.Part(key.squid, key.from, key.to)))
                .At(Opening, 0, 0).AsMover();
        halved.Animate(Clip.Once(StateOf(Halved), 1, Ease.OutBack)
            .MoveX("Right", 0, (0.55f, 0), -0.8f).MoveX("Left", 0, (0.55f, 0), 0.8f)).Speed = 0;
        model.anm = [.. model.anm, opened, halved];
        model.Locator3 = [Place(model.obj, "Cut place", new(Opening + CutAt, 2 * squid.Middle, 0), new(squid.Length, 2, 12))];
    }
}
