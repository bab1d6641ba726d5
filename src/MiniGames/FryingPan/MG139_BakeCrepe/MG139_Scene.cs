using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG139;

/// <summary>The crêpe pan on the stove, seen from above.</summary>
sealed class MG139_Scene : IContent
{
    public const string Name = "MG139_BakeCrepe";

    static readonly Color Buckwheat = Color.Lerp(Palette.Dough, Palette.Grain, 0.5f);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        CrepeTools.Register(catalogue);
    }

    static void Build()
    {
        bool isGalette = keluGameInfo.MG_GET_GAMEPARANUM() == MG139_Main.Galette;
        var batter = isGalette ? Buckwheat : Preparations.CrepeDough;
        var view = MG139_Main.InitialView;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO,
            lookAt: view.m_Vec3Pos - qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._CONRO), pitch: 360 - view.m_Vec3Rot.X,
            view.m_fDistance);
        var (root, flat) = (stage.Root, stage.Root2D);
        // The knife comes to a galette from all sides.
        root.Add(new RoomWithout { Appliances = isGalette ? ["KitchenSwitch", "Hood", "Kettle"] : ["KitchenSwitch", "Hood"] });
        var game = stage.Add(new MG139_Main
        {
            m_objTpCollider = Area(root, "Pan plane", new(0, 3, 0), new(50, 0.2f, 50)),
            m_objTpCollider_TurnOver = Area(root, "Knife area", new(-17, 4, 0), new(30, 2, 20)),
            m_resIngred = SceneObject.Template(() => Crepe(batter)),
            m_resIngredSub = SceneObject.Template(() => CrepeTools.Bowl(batter.Lighter(0.25f))),
            m_resIngredEx = SceneObject.Template(Toppings.Build),
            m_resPtKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!,
            m_resPtGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!,
            m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            m_cmpPtLightEx = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(flat).Get<eff_PT_LightEx>()!,
            m_cmpMGNormalSmoke = eff_PT_MGNormalSmoke.Entry(
                eff_PT_MGNormalSmoke.Load()!, root, new(0, 3, -10), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00),
        });
        game.m_cmpMGNormalSmoke.SetUseSingleSmoke(false);
        if (!isGalette) SweetThings(root);
        Caption<Tip>.Build(flat, game: 139, () => game.Advice, warnings: [Tip.OtherWay, Tip.Hurry, Tip.Burnt]);
    }

    /// <summary>What the crêpes will be eaten with, in a corner of the stove.</summary>
    static void SweetThings(SceneObject root)
    {
        var plate = root.AddChild("Sweet things", new(-23.5f, -2.8f, -10));
        Ware.Plate(Palette.Rose).Build(plate, "Plate").Scaled(0.56f);
        Foods.Whole(plate, Foods.Strawberry).At(-2.6f, 0.6f, 1.4f).Turned(0, 30, 70).Scaled(0.75f);
        Foods.Whole(plate, Foods.Strawberry).At(1, 0.6f, 3).Turned(0, 160, 75).Scaled(0.7f);
        plate.Part("Butter", Materials.Vegetable, static () =>
            Foods.ButterPat().Scale(1.3f).Turn(0, 25, 0).Move(1.2f, 0.4f, -1.8f));
    }

    static SceneObject Area(SceneObject root, string name, Vector3 place, Vector3 size) =>
        root.AddChild(name, place).Add(new BoxCollider { Size = size, IsTrigger = true }).Object;

    static SceneObject Crepe(Color batter)
    {
        var root = new SceneObject("Crêpe").AsMover();
        return root.Add(new MG139_Ingred { Model = CrepeModel.Build(root, batter) }).Object;
    }
}
