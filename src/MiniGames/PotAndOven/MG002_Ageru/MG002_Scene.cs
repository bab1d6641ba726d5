using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG002;

/// <summary>The pot with two trays beside it: the food on the far one, and the near one for what is done.</summary>
sealed class MG002_Scene : IContent
{
    public const string Name = "MG002_Ageru";

    const float RackHeight = 1.5f, TrayWidth = 17, RimSlab = 2.6f;

    static readonly Vector3 Trays = new(-21.5f, Stove.DeckHeight, 0);
    static readonly Vector3 VEC_POS_BAT_06 = new(0, 0, -8), VEC_POS_BAT_06_01 = new(0, 0, 26);

    /// <summary>Its flesh is golden even when it is raw, and so is covered with batter, which shows when it is done.</summary>
    static readonly Fritter SweetPotato = Fritter.SweetPotato with
    {
        Coat = () => Fritter.SweetPotato.Coat()
            .Add(Shape.Ball(1.85f, 0.12f, 1.85f, segments: 18).Craggy(0.05f).Move(0, 0.91f, 0)),
    };

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._CONRO_CENTER_ZERO, lookAt: new(-10.6f, 5.5f, -0.9f), pitch: 43, distance: 117);
        stage.Root.Add(new SceneGravity { Strength = 70 });
        // The second tray stands where the stove has its switch.
        stage.Root.Add(new RoomWithout { Appliances = ["Switch place"] });
        Floor(stage.Root);
        int variant = MG002_Ageru.getGameParamNo();
        var game = stage.Add(new MG002_Ageru { m_objNabeOya = Pot(stage.Root), Sub = State(stage, variant) });
        Caption<Tip>.Build(stage.Root2D, game: 2, () => game.Advice, cues: [Tip.TakeOut, Tip.Serve],
            warnings: [Tip.Cool, Tip.TooEarly, Tip.Burnt, Tip.Dropped]);
    }

    static void Floor(SceneObject root)
    {
        root.AddChild(MG002_Ageru_Food.Floor, new(0, Stove.DeckHeight - 4.9f, 0))
            .Add(new BoxCollider { Size = new(400, 10, 400) });
        root.AddChild(MG002_Ageru_Food.StoveTop, new(0, Stove.PanHeight - 2, 0))
            .Add(new CylinderCollider { Radius = 12.5f, Height = 3 });
    }

    static SceneObject Pot(SceneObject root)
    {
        var hollow = Tools.Pot.Hollow!;
        var parent = root.AddChild("Pot").Add(new RoomWith()).Object;
        var pot = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(parent).At(0, Stove.PanHeight, 0);
        pot.Get<tool_nabe_00_00>()!.SetColliderActive(false);
        hollow.AddColliders(pot);

        float surface = MG002_Ageru.SUIMEN_Y - Stove.PanHeight, depth = surface - hollow.Floor;
        pot.AddChild(MG002_Ageru_Food.PotBottom, new(0, hollow.Floor + depth / 2, 0))
            .Add(new CylinderCollider { Radius = hollow.FloorRadius, Height = depth, IsTrigger = true });
        pot.AddChild(MG002_Ageru_Food.PotRim, new(0, surface + 0.4f + RimSlab / 2, 0))
            .Add(new CylinderCollider { Radius = hollow.RimRadius + 2, Height = RimSlab, IsTrigger = true });
        return parent;
    }

    static MG002_Ageru_Sub State(MiniGameStage stage, int variant)
    {
        var root = stage.Root.AddChild("State").Hidden();
        var trays = root.AddChild("Trays", Trays);
        var light = eff_PT_LightEx.Build(stage.Root2D, EFF_PT_LIGHT_EX.SPREAD_00);
        var raw = Tray(trays, tool_bat_06, MG002_Ageru_Food.RawTray).At(VEC_POS_BAT_06);
        // Cutlets lean on each other, and so lie higher than shrimps.
        float board = variant == 0 ? 2 : 1;
        if (variant != 1)
            raw.Part("Board", Materials.Clay, () => Shape.Box(14, 1, 17, 0.4f).Paint(Palette.Wood))
                .At(0, RackHeight + board / 2, -1.7f).Scaled(1, board, 1);
        return root.Add(new MG002_Ageru_Sub
        {
            Data = MG002_AgeruTbl.s_strMG002Tbl[variant],
            m_objFood_Array = [.. Foods(variant).Select(food => SceneObject.Template(() => Piece(food)))],
            m_objFoodOya = root.AddChild("Pieces"),
            RawTray = raw,
            ServingTray = Tray(trays, tool_bat_06_01, MG002_Ageru_Food.Tray).At(VEC_POS_BAT_06_01),
            Light = light,
        });
    }

    static Fritter[] Foods(int variant) => variant switch
    {
        0 => [Fritter.Cutlet],
        1 => [Fritter.Shrimp, Fritter.Mushroom, Fritter.Aubergine, SweetPotato],
        _ => [Fritter.Shrimp],
    };

    static SceneObject Tray(SceneObject parent, eRES_TOOL_COMMON kind, string surface)
    {
        var tray = Tool_Common.Load(kind)!.Copy(parent);
        tray.Children[0].Scaled(1, 1, 0.94f);       // so that the rims of the two don't run through each other
        tray.AddChild(surface, new(0, RackHeight / 2, 0)).Add(new BoxCollider { Size = new(TrayWidth, RackHeight, TrayWidth) });
        return tray;
    }

    static SceneObject Piece(Fritter food)
    {
        var root = new SceneObject("Piece");
        var soft = root.AddChild("Soft").Add<Jelly>().Object;
        var body = food.Build(soft);
        var bounds = body.Descendant("Coat")!.Get<MeshRenderer>()!.Bounds;
        root.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size });
        return root.Add(new MG002_Ageru_Food
        {
            Body = body,
            Whole = bounds.Union(body.Descendant("Bare")?.Get<MeshRenderer>()!.Bounds ?? bounds),
            m_rigidbody_Food = root.Add(new RigidBody
            {
                IsKinematic = true, Drag = 0.1f, Frozen = Freeze.Rotation, CollisionDetection = CollisionDetection.Continuous,
                Interpolation = Interpolation.Interpolate,
            }),
        }).Object;
    }
}
