namespace Kelu.MiniGames.MG012;

/// <summary>The mixing bowl seen from above, Kelu's hands, and the dough of each variant.</summary>
sealed class MG012_Scene : IContent
{
    public const string Name = "MG012_Knead";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var variant in Variant.All)
        {
            catalogue.Template(MG012_Knead.FoodPath(variant.Number), () => Food(variant));
        }
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 7, -0.6f), pitch: 54, distance: 97);
        var middle = stage.Root.AddChild("Gesture", new(0, 8, 0));

        // A swipe may begin far outside the bowl: hardly anyone starts exactly at the arrow's tail.
        middle.Add(new BoxCollider { Size = new(36, 1, 30), IsTrigger = true });
        LayTable(stage.Root);
        var meter = MG_Meter.LoadMgMeterBarComponent(stage.Root2D);
        meter.m_Max = MG012_Knead.METER_MAX;
        var game = stage.Add(new MG012_Knead
        {
            RES_BOWL = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl),
            RES_HAND_RIGHT = SceneObject.Template(KneadingHand),
            RES_HAND_LEFT = SceneObject.Template(HoldingHand),
            RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
            RES_EFF_OK = SceneObject.Template(Heart),
            LOCATER_LINE = middle,
            p_2DMain = stage.Root2D,
            m_scrMeter = meter,
        });
        Caption<Tip>.Build(stage.Root2D, game: 12, () => game.Advice,
            cues: [Tip.Circle], warnings: [Tip.Missed, Tip.OtherWay, Tip.Further]);
    }

    static void LayTable(SceneObject root)
    {
        root.Part("Eggs", Materials.Vegetable, () => Foods.Egg(Palette.EggBrown).Turn(80, 50, 0)
            .Add(Foods.Egg(Palette.EggCream).Turn(80, -30, 0).Move(-3.4f, 0, 3.8f))).At(-17.5f, 2, -5);
        Tools.SmallBowl.Build(root).At(18.5f, 0, -7)
            .Part("Flour", Materials.Clay, () => Foods.PowderHeap(3.9f, 3, Palette.Enamel)).At(0, 2.4f, 0);
    }

    /// <summary>The usual heart, but beside the bowl, where it hides nothing.</summary>
    static SceneObject Heart()
    {
        var mark = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!.Copy();
        mark.Child(eff_PT_ox.c_sParticleName_Maru)!.At(270, 160, 0);
        return mark;
    }

    static SceneObject KneadingHand()
    {
        var root = new SceneObject("Kneading hand");
        PlayerHand.Right(root).Object.Scaled(0.86f).Name = Strokes.HandPart;
        root.Animate(Strokes.HandClips());
        return root;
    }

    static SceneObject HoldingHand()
    {
        var root = new SceneObject("Holding hand");
        var hand = PlayerHand.Left(root, HandPose.Cupped);
        hand.Object.At(new Vector3(10.8f, 8.2f, 3.4f) - scr012_Hand.HAND_LEFT_POS).Turned(-8, 0, -48).Scaled(0.82f);
        hand.Squeeze = 0.25f;
        return root;
    }

    static SceneObject Food(Variant variant)
    {
        var root = new SceneObject($"MG012_{variant.Number:00}_00").AsMover();
        var body = DoughBody.Build(root, variant.Mix, DoughForm.InBowl);
        var clips = Strokes.DoughClips();
        root.Animate(clips);
        root.Add(new func_SaveAnimID { p_Model = root, p_AnimName = [.. clips.Select(clip => clip.Name)] });
        root.Add(new scr012_Food
        {
            Body = body,
            p_StartIngredData = variant.Powder is { } flour ? SceneObject.Template(() => FlourHeap(flour)) : null,
            p_InIngredData = variant.Pour is { } pour ? MG_InIngredAnim.Load(pour) : null,
            p_TextureName = DoughSurfaces.RoughName,
            p_TextureData = variant.Mix.IsMeat ? DoughSurfaces.KneadedMince : DoughSurfaces.Silky,
        });
        return root;
    }

    // Its shadow would darken the dough that it fades into.
    static SceneObject FlourHeap(Color flour) => new SceneObject("Flour")
        .Showing(Meshes.Of(flour, color => Foods.PowderHeap(8.9f, 5.6f, color).Move(0, 5.6f, 0)), Materials.Clay)
        .WithoutShadow();
}
