using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG039;

public enum eMG039_MG_NO { PIZZA, CHALLENGE, BABAROA, MAX }

/// <summary>
/// Slicing: each stroke up the slicer throws a slice, which is to land on a pizza or in a cake tin that sways to and fro. Thirty
/// are enough; in a challenge each scores, and quick ones win time. This half sets the game up; the other plays it.
/// </summary>
sealed partial class MG039_Slicer : CookingGame
{
    const float MG_CLEAR_LIMIT = 720, MG_CLEAR_LIMIT_OFS = 1.2f, MG_CLEAR_LIMIT_CHALLENGE = 3600;
    const SE SE_FALL = SE.SE_KYOTSU_OTOSU_HANNYOU;

    /// <summary>By variant: what is played, and what is held under the slices.</summary>
    static readonly int[] c_iUseParaTbl = [0, 0, 2];
    static readonly Kind[] Tools = [Kind.tool_pizza_01, Kind.tool_pizza_01, Kind.tool_kata_04_00];

    static readonly Vector3 c_vec3ItemPosition = new(0, 60, 0);

    /// <summary>The slicer.</summary>
    public SceneObject RES_FOOD = null!;

    /// <summary>By variant, the hands with their place for what they hold.</summary>
    public SceneObject[] RES_HAND = [];

    /// <summary>By variant, the parts of what is in the tin.</summary>
    public SceneObject?[] PARA_OBJ = [];

    Camera MAIN_CAMERA = null!;
    SceneObject? RES_CIRCLE_KIRA, m_resPtBad, m_resPtGusha, m_resYaji00;
    eff_PT_LightEx SCR_EFF_KIRA = null!;
    SceneObject m_objTool = null!;
    SceneObject? m_objfood, m_objMenuItem;
    MG_Meter? m_scrMeter;
    Routine? _intro;
    int m_iParaNo;

    public scr039_Floor m_scrFloor { get; private set; } = null!;

    public scr039_Hand m_scrHand { get; private set; } = null!;

    /// <summary>What the slices are to land on.</summary>
    public SceneObject Target => m_objTool;

    protected override void Load()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        scr039_Floor.LoadSound();
        scr039_Food.s_bRelease = false;
        m_iParaNo = c_iUseParaTbl[VariantUpTo(c_iUseParaTbl.Length - 1)];
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira);
        m_resPtBad = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00);
        m_resPtGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha);
        m_resYaji00 = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        SCR_EFF_KIRA = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        if (!IsChallenge) m_scrMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);

        qzModel_CameraMain.Set_MoveCameraInfo_MG(Views.AtStart(m_iParaNo));
    }

    protected override void InitSet()
    {
        if (!IsChallenge) m_objMenuItem = PutOutItem(ItemName(m_iParaNo), Object.PointToWorld(c_vec3ItemPosition));
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit((int)(IsChallenge ? MG_CLEAR_LIMIT_CHALLENGE : MG_CLEAR_LIMIT * MG_CLEAR_LIMIT_OFS));
        m_scrMeter?.SetMaxAndBlink(ON_MAX);

        // A slice that hits the table is a miss.
        keluKitchen.SetKitche_ColiderOnOff(true, false, false);
    }

    protected override bool PreMainFunc()
    {
        if (!IsCurtainAtRest) return false;

        _intro ??= StartRoutine(SetOut());
        return _intro.IsDone;
    }

    protected override SceneObject[] Pictured => [m_objTool];

    /// <summary>Hands bring in what they hold, and then the slicer comes.</summary>
    IEnumerator<Wait> SetOut()
    {
        if (!IsChallenge) yield return Wait.Until(() => Menu_GameSelect_Item.IsObjItem_End(m_objMenuItem));

        m_scrHand = scr039_Hand.Entry(Object, RES_HAND[m_iParaNo])!;
        m_scrHand.Set_Resource(Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_01)!, Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_02)!);
        m_objTool = Tool_Common.Load(Tools[m_iParaNo])!.Copy().AsMover();
        m_scrHand.Set_Model(m_objTool);
        m_scrHand.Set_Start();
        SoundManager.playSEone(SE_FALL);
        yield return Wait.Until(m_scrHand.IsEnd);
        if (m_iParaNo == (int)eMG039_MG_NO.BABAROA) yield return Wait.For(StartRoutine(LineTin()));

        m_scrFloor = scr039_Floor.Entry(Object, RES_FOOD)!;
        m_scrFloor.Set_MGPara((eMG039_MG_NO)m_iParaNo);
        m_scrFloor.SetCmpParent(this);
        m_scrFloor.Set_Resources(SCR_EFF_KIRA, m_resPtBad, m_resPtGusha, Tool_Common.Load(Kind.tool_bowl_03), m_resYaji00);
        m_scrFloor.Set_Start();
    }

    /// <summary>Four quarters of biscuit hop into the tin.</summary>
    IEnumerator<Wait> LineTin()
    {
        var parts = PARA_OBJ[m_iParaNo]!;
        m_objfood = parts.Child("MG039_20_02")!.Copy(m_objTool).At(0, 0, 0);
        MG_IngredName.SetIngredName_RecpeTbl();
        yield return FrameCounter.Frames(qzSysDef.qzCHG_FPS60(30));

        task_ModelCircleJump last = null!;
        var places = m_objfood.Child("LO_MG039_20_03")!.Children;
        for (int k = 0; k < places.Length; k++)
        {
            float frames = qzSysDef.qzCHG_FPS60(40 + 10 * k);
            var piece = parts.Child("MG039_20_03")!.Copy(places[k]).At(0, 50, 0).Turned(180, 360, 0);
            last = task_ModelCircleJump.Entry(piece, Vector3.Zero, 0, frames, in_bAutoRelease: k < places.Length - 1)!;
            last.SetRotate(Vector3.Zero);
            SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU, false, 0.5f, 1, frames / qzSysDef._FPS_UPDATE);
        }

        yield return Wait.Until(last.Finish);
    }
}
