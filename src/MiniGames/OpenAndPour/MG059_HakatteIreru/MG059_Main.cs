using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG059;

enum Tip { Add, Swipe, TooMuch }

/// <summary>
/// Weighing: each click lets a portion of the ingredient drop into the bowl on the scales. At exactly the weight that was asked
/// for, the bowl is swiped away; a portion too many spoils it all. This file sets the stage.
/// </summary>
sealed partial class MG059_Main : CookingGame
{
    const float c_fFrm_CamMove = 30, c_fFrm_PlayMove = 30, c_fHeight_PlayMove = 10, c_fFrm_WaitAppName = 90;

    static readonly Vector3 PlayAngles = new(325, 0, 0);

    static readonly Vector3 c_vec3PlayPosition_Hakari = new(-10, 0, 0), c_vec3PlayPosition_BowlMeasure = new(-10, 18, 0);
    static readonly Vector3 c_vec3InitPosition_BowlMeasure = new(-60, 18, 0);
    static readonly Vector3 c_vec3Pos_Yaji = new(-10, 21, 0), c_vec3Rot_Yaji = new(0, 90, 90);

    int m_iMgParameter;
    MG059UseIngredInfo m_clsInfo = null!;
    SceneObject m_resBoard_Target = null!, m_resMGIconBase = null!, m_resEffectGood = null!, m_resEffectBad = null!;
    MG_Line m_cmpLinkedYaji = null!;
    eff_PT_AreaKira m_cmpLinkedCompDirection = null!;
    eff_PT_LightEx s_EffectTask = null!;
    tool_hakari_00 m_cmpTool_Hakari = null!;
    tool_bowl_00a m_cmpTool_BowlMeasure = null!;
    SceneObject m_objTool_BowlPut = null!;
    SceneObject? _item;
    Intro _intro;

    enum Intro { WaitForScales, ShowDish, BowlArrives }

    /// <summary>The ingredients on the list.</summary>
    public int Count => m_clsInfo.Ingredients.Length;

    public SceneObject MeasuringBowl => m_cmpTool_BowlMeasure.Object;

    /// <summary>Steep enough to see into the bowl, with room above that for the score of a challenge.</summary>
    public static MOVE_CAMERA_PARA PlayView =>
        IsChallenge ? new(164, new(-10, 17, 0), PlayAngles) : new(156, new(-10, 15.4f, 0), PlayAngles);

    protected override void OnCreated()
    {
        base.OnCreated();
        if (MG059_Tbl.GetMG059UseIngredInfo(keluGameInfo.MG_GET_GAMEPARANUM()).Serving is { } serving)
        {
            qzModel_CameraMain.Set_MoveCameraInfo_MG(Placed(serving.FirstView));
        }
    }

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(MG059_Tbl.Last);
        m_clsInfo = MG059_Tbl.GetMG059UseIngredInfo(m_iMgParameter);
        m_resBoard_Target = Board_Common.Load(Board_Common.eRES_BOARD_DEF.MG_bd_hakari_01)!;
        m_resMGIconBase = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon_01);
        m_resEffectGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEffectBad = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        s_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        foreach (var info in m_clsInfo.Ingredients) SoundManager.loadSE(info.m_seInto);
    }

    protected override void InitSet()
    {
        m_cmpTool_Hakari =
            tool_hakari_00.Entry(Tool_Common.Load(Kind.tool_hakari_00)!, m_objMainParent, c_vec3PlayPosition_Hakari);
        m_cmpTool_BowlMeasure = Tool_Common.Load(Kind.tool_bowl_00a)!.Copy(m_objMainParent)
            .At(c_vec3InitPosition_BowlMeasure).AsMover().Get<tool_bowl_00a>()!;
        if (m_clsInfo.Serving is { } serving)
        {
            m_objTool_BowlPut = Tool_Common.Load(serving.Tool)!.Copy(m_objMainParent).At(serving.Dish);
            serving.Build(m_objTool_BowlPut);
        }
        else
        {
            m_objTool_BowlPut = WeighedBowls.Build(m_objMainParent);
        }

        _item = PutOutItem("MENU_GameSelect_hakari_00", m_cmpTool_Hakari.Object);
        MG_Count.SetInit(Count);
    }

    protected override void StartSet()
    {
        m_cmpLinkedYaji = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_cmpLinkedYaji.MoveLocal(c_vec3Pos_Yaji);
        m_cmpLinkedYaji.Object.LocalAngles = c_vec3Rot_Yaji;
        m_cmpLinkedCompDirection =
            eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!, m_objMainParent2D, Vector3.Zero);
        TimeSystem.setLimit((int)m_clsInfo.TimeLimit);
        qzInput.TakeDoubleClickForOne(this, unless: place => !CanSwipe || !AddsPortion(place));
    }

    /// <summary>At the right weight the second click of a double-click there isn't meant.</summary>
    bool AddsPortion(Vector2 place) =>
        qzCommon.chkPointCellIn(
            place.WithZ(0), Button, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM), MGMULTI_NO_DEF.MAX)
        || qzCommon.chkPointCellIn(place.WithZ(0), _container.Object, SceneCameras.Main, MGMULTI_NO_DEF.MAX);

    protected override bool PreMainFunc()
    {
        switch (_intro)
        {
            case Intro.WaitForScales when HasArrived(_item):
                SetIngredient(Wanted);
                if (m_clsInfo.Serving == null)
                {
                    BringBowl();
                    _intro = Intro.BowlArrives;
                    break;
                }

                MG_IngredName.SetIngredName_RecpeTbl();
                _intro = Intro.ShowDish;
                break;
            case Intro.ShowDish when Counted(c_fFrm_WaitAppName):
                BringBowl();
                qzMoveCamera.Entry_Kill(SceneCameras.Main, Placed(PlayView), c_fFrm_CamMove);
                _intro = Intro.BowlArrives;
                break;
            case Intro.BowlArrives when HasArrived():
                ShowButton();
                SoundManager.playSEone(SE.SE_KYOTSU_CHAKUCHI1);
                return true;
        }

        return false;
    }

    protected override SceneObject[] Pictured =>
        m_clsInfo.Serving != null || Done > 0 ? [m_objTool_BowlPut] : [m_cmpTool_Hakari.Object, MeasuringBowl];

    /// <summary>A view given from the game's station, in the world.</summary>
    MOVE_CAMERA_PARA Placed(MOVE_CAMERA_PARA view) =>
        new(view.m_fDistance, m_objMainParent.Position + view.m_Vec3Pos, view.m_Vec3Rot);
}
