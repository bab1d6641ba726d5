using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG353;

enum Tip { Flick, TooSoft, TooHard }

/// <summary>
/// Opening milk bottles: a toothpick stabs the paper cap, and a flick of the right speed levers it off. A gentle flick leaves it
/// on, a wild one breaks it, and the bottle is lost.
/// </summary>
sealed class MG353_Main : CookingGame
{
    public const int c_iClearCntMax = 5;
    const float c_fTimeLimit = 960;

    static readonly Vector3 c_vec3Pos_Ingred = new(0, 0.5f, 0), c_vec3Pos_Cap = Vector3.Zero;
    static readonly Vector3 c_vec3Pos_ToothPick = new(-10, 10, 0), c_vec3Rot_ToothPick = new(0, 0, 45);
    static readonly Vector3 c_vec3ItemPosition = c_vec3Pos_Ingred, c_vec3ItemRotation = Vector3.Zero;
    static readonly Vector3 c_vec3ItemScale = Vector3.One;

    public SceneObject? m_resIngredMove;

    /// <summary>The arrow starts at the first of these, where the toothpick is held, and points at the second.</summary>
    public SceneObject ArrowStart = null!, ArrowEnd = null!;

    /// <summary>The bottles that stand aside.</summary>
    public MilkRound Others = null!;

    SceneObject m_resIngred = null!, m_resCap = null!, m_resToothPick = null!, m_resTool = null!;
    SceneObject m_resEfGood = null!, m_resEfGusha = null!, m_resEfBuruBuru = null!;
    SceneObject m_resEfShock02 = null!, m_resEfShockStar = null!;
    SceneObject? m_resMgItem, m_cmpItem;
    string m_strItemFileName_Ingred = "";
    MG_Line m_cmpMGLine = null!;
    Step m_iProc;
    MG353_Ingred m_cmpIngred = null!;
    MG353_Cap m_cmpCap = null!;
    MG353_ToothPick? m_cmpToothPick;
    int m_iClearCount;
    bool _wasTooSoft;

    enum Step
    {
        PreWaitMenuItem = 0, PreEntryIngred = 1, WaitInput = 10, WaitSlow = 20, WaitGood = 30, WaitFast = 40,
        WaitGoodEffectEnd = 50, WaitFastEffectEnd = 51,
        WaitIngredEscape = 60, WaitIngredApp = 61, WaitToothPickApp = 62, End = 99,
    }

    /// <summary>Bottles opened so far.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is not (Step.WaitInput or Step.End);

    /// <summary>The toothpick, while it waits for a flick.</summary>
    public SceneObject? Toothpick => m_cmpToothPick is { IsWaitingForInput: true } pick ? pick.Object : null;

    public Tip? Advice => m_iProc switch
    {
        // However fast, a flick that goes another way doesn't open it.
        Step.WaitInput when m_cmpToothPick!.WentAstray => Tip.Flick,
        // Until one has flicked again.
        Step.WaitSlow or Step.WaitInput when _wasTooSoft => Tip.TooSoft,
        Step.WaitInput => Tip.Flick,
        Step.WaitFast or Step.WaitFastEffectEnd => Tip.TooHard,
        _ => null,
    };

    protected override void Load()
    {
        int variant = VariantUpTo(0);
        m_resIngred = Part($"MG353_Ingred_{variant:00}");
        m_resCap = Part($"MG353_Cap_{variant:00}");
        m_resToothPick = Part("MG353_ToothPick");
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_toothpick_00)!;
        m_strItemFileName_Ingred = ItemName(variant);
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Ingred);
        m_resEfGood = Effect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        m_resEfGusha = Effect(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha);
        m_resEfShock02 = Effect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_shock_02_01);
        m_resEfShockStar = Effect(eRES_EFF_CUSTOM_EFFECT.pPT_Shock_00);
        m_resEfBuruBuru = Effect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_BuruBuru);
        MG_Count.Load(m_objMainParent2D);
        m_cmpMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SPEED);
    }

    protected override void InitSet()
    {
        MakeIngred(isFirst: true);
        m_cmpItem = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Ingred, 1, m_resMgItem);
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpItem, 0, m_cmpIngred.Object);
        Menu_GameSelect_Item.RunObjItem(
            m_cmpItem, m_objMainParent.PointToWorld(c_vec3ItemPosition), c_vec3ItemRotation, c_vec3ItemScale);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        MG_Count.SetInit(c_iClearCntMax);
        TimeSystem.setLimit((int)c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (m_iProc == Step.PreWaitMenuItem && Menu_GameSelect_Item.IsObjItem_End(m_cmpItem))
        {
            MakeToothPick();
            m_iProc = Step.PreEntryIngred;
        }

        return m_iProc == Step.PreEntryIngred && m_cmpToothPick!.IsStabed();
    }

    protected override void JustStart()
    {
        qzTouchCheck.SetCommandYaji_ModelRot(
            qzModel_CameraMain.Get_clsCamera(), MG_LINE_PAT_SPEED, m_cmpMGLine, ArrowStart, ArrowEnd, Vector3.Zero);
        m_cmpToothPick!.SetProcWaitInput();
        m_iProc = Step.WaitInput;
    }

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            Step.WaitInput when m_cmpToothPick!.IsInputEnd() => Judge(),
            Step.WaitSlow when m_cmpToothPick!.IsShakeEnd() || qzInput.IsTpDatJust() => AwaitFlick(),
            Step.WaitGood when m_cmpToothPick!.IsEnd() && m_cmpCap.IsEnd() => ShowMark(isSuccess: true),
            Step.WaitFast when m_cmpToothPick!.IsEnd() && m_cmpCap.IsEnd() => ShowMark(isSuccess: false),
            Step.WaitGoodEffectEnd when m_cmpIngred.IsEffectEnd() => IsOver ? Step.End : Leave(isSuccess: true),
            Step.WaitFastEffectEnd when m_cmpIngred.IsEffectEnd() => Leave(isSuccess: false),
            Step.WaitIngredEscape when m_cmpIngred.IsEnd() => BringBottle(),
            Step.WaitIngredApp when m_cmpIngred.IsWait() => BringToothPick(),
            Step.WaitToothPickApp when m_cmpToothPick!.IsStabed() => AwaitFlick(),
            _ => m_iProc,
        };
    }

    protected override SceneObject[] Pictured => Done > 0 ? Others.Open(Done) : [Others.Crate];

    static SceneObject Part(string name) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(_Morvane_Folder.MG353_PROPS + name))!;

    static SceneObject Effect(eRES_EFF_CUSTOM_EFFECT kind) => eff_PT_Common.LoadCustomEffect(kind)!;

    void MakeIngred(bool isFirst)
    {
        m_cmpIngred = MG353_Ingred.Entry(m_resIngred, m_objMainParent, c_vec3Pos_Ingred, isFirst);
        m_cmpIngred.Initialize(m_resIngredMove, m_resEfGood, m_resEfGusha);
        m_cmpCap = MG353_Cap.Entry(m_resCap, m_cmpIngred.GetLocate_Cap(), c_vec3Pos_Cap);
        m_cmpCap.Initialize(m_resEfShockStar);
    }

    void MakeToothPick()
    {
        m_cmpToothPick = MG353_ToothPick.Entry(
            m_resToothPick, m_cmpIngred.GetLocate_ToothPick(), c_vec3Pos_ToothPick, c_vec3Rot_ToothPick);
        m_cmpToothPick.Initialize(m_resTool, m_cmpMGLine, m_resEfShock02, m_resEfBuruBuru, m_objMainParent2D);
    }

    Step Judge()
    {
        _wasTooSoft = false;
        switch (m_cmpToothPick!.GetSpeedResult())
        {
            case eTPSPEED_SIMPLE.MAX:
                m_cmpToothPick.SetProcRolling(isFast: true);
                m_cmpCap.SetFailure();
                return Step.WaitFast;
            case eTPSPEED_SIMPLE.NORMAL:
                m_cmpToothPick.SetProcRolling(isFast: false);
                m_cmpCap.SetSuccess();
                m_iClearCount++;
                MG_Count.plusMgCnt();
                return Step.WaitGood;
            default:
                _wasTooSoft = true;
                m_cmpToothPick.SetProcShake();
                return Step.WaitSlow;
        }
    }

    Step AwaitFlick()
    {
        m_cmpToothPick!.SetProcWaitInput();
        return Step.WaitInput;
    }

    Step ShowMark(bool isSuccess)
    {
        m_cmpIngred.SetProcEffect(isSuccess);
        return isSuccess ? Step.WaitGoodEffectEnd : Step.WaitFastEffectEnd;
    }

    Step Leave(bool isSuccess)
    {
        m_cmpIngred.SetProcEscape(isSuccess ? Others.Open(m_iClearCount)[^1] : null);
        return Step.WaitIngredEscape;
    }

    Step BringBottle()
    {
        m_cmpToothPick!.Release();
        m_cmpCap.Release();
        m_cmpIngred.Release();
        Others.Show(opened: m_iClearCount);
        MakeIngred(isFirst: false);
        return Step.WaitIngredApp;
    }

    Step BringToothPick()
    {
        MakeToothPick();
        return Step.WaitToothPickApp;
    }
}
