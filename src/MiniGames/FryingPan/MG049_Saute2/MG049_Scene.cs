using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG049;

/// <summary>The pan on the stove, and the food of the dish.</summary>
sealed class MG049_Scene : IContent
{
    public const string Name = "MG049_Saute2";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        int variant = Math.Min(keluGameInfo.MG_GET_GAMEPARANUM(), MG049_Tbl.All.Length - 1);
        var view = MG049_Tbl.All[variant].NormalView;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO,
            lookAt: view.m_Vec3Pos - qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._CONRO), pitch: 360 - view.m_Vec3Rot.X,
            view.m_fDistance);
        var (root, flat) = (stage.Root, stage.Root2D);
        root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Hood"] });
        var game = stage.Add(new MG049_Main
        {
            m_resIngred = SceneObject.Template(() => Food(PanDishes.All[variant])),
            m_resEffestGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!,
            m_resSmokeBofun = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!,
            m_cmpLinkedSmoke = Smoke(root),
            m_cmpLinkedAreaKira = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!, flat, Vector3.Zero),
            m_cmpLinkedMeter = MG_Meter.LoadMgMeterBarComponent(flat),
        });
        Caption<Tip>.Build(flat, game: 49, () => game.Advice, cues: [Tip.Flick], warnings: [Tip.Hurry, Tip.Missed, Tip.Burnt]);
    }

    static eff_PT_MGNormalSmoke Smoke(SceneObject root)
    {
        var smoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, root, new(0, 6, 0), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        smoke.SetUseSingleSmoke(false);
        return smoke;
    }

    /// <summary>It can be shaken by the handle of the pan as well.</summary>
    static SceneObject Food(PanDish dish)
    {
        var root = new SceneObject("Food").AsMover();
        root.Add(new BoxCollider { Center = new(-4, 2, 5), Size = new(34, 4, 36), IsTrigger = true });
        return root.Add(new MG049_Ingred { Model = PanFood.Build(root, dish) }).Object;
    }
}
