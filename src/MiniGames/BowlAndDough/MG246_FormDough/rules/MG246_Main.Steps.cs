using static Kelu.MiniGames.MG246.eMG246_INGRED_STATE_DEF;
using static Kelu.MiniGames.MG246.MG246_PROC;

namespace Kelu.MiniGames.MG246;

enum MG246_PROC
{
    WaitReEntry, WaitHandApp, WaitInput, SuccessWait, SuccessWaitEffect, FailureWait, FailureWaitEffect, EscapeWait, End,
}

// From the dough's hop onto the board to its way out.
sealed partial class MG246_Main
{
    const int c_iGameLevelMax = 3;
    const float c_fEfWaitCount_Ok = 60, c_fEfWaitCount_Gusha = 90;

    /// <summary>Above the bow tie, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(0, 150, 0);

    MG246_Ingred m_cmpIngred = null!;

    /// <summary>The next one, which waits beside it.</summary>
    MG246_Ingred? m_cmpIngred_Next;
    MG246_PROC m_iProc;
    int m_iGameLevel;
    int _piecesBrought;
    float m_fCounter;
    Tip? _mishap;

    public bool IsAwaitingClick => m_iProc == WaitInput;

    public SceneObject Dough => m_cmpIngred.Object;

    public MG246_Hand? m_cmpHand { get; private set; }

    public Tip? Advice => _mishap ?? (m_iProc is WaitHandApp or WaitInput ? Tip.Pinch : null);

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            WaitReEntry when m_cmpIngred.IsWait => BringHand(),
            WaitHandApp when m_cmpHand!.IsWait => StartHand(),
            WaitInput when m_cmpIngred.IsTouched => Pinch(),
            SuccessWait when m_cmpIngred.IsSuccess => Praise(),
            SuccessWaitEffect when FrameCounter.Reaches(ref m_fCounter, c_fEfWaitCount_Ok) => SendOut(levels: 1),
            FailureWait when m_cmpIngred.IsFailure => Blame(),
            FailureWaitEffect when FrameCounter.Reaches(ref m_fCounter, c_fEfWaitCount_Gusha) => SendOut(levels: -1),
            EscapeWait when m_cmpIngred.IsEnd => Replace(),
            _ => m_iProc,
        };
    }

    void BringNext(bool isFirst)
    {
        m_cmpIngred_Next = MG246_Ingred.Entry(
            m_resIngred, m_objMainParent, c_vec3Pos_Ingred, m_resIngredMove, isFirst, m_resEfBofun);
        m_cmpIngred_Next.Pasta.Number = _piecesBrought++;
    }

    void ServeNext()
    {
        m_cmpIngred = m_cmpIngred_Next!;
        BringNext(isFirst: false);
        m_cmpIngred.SetProcToStage();
        m_iProc = WaitReEntry;
    }

    MG246_PROC BringHand()
    {
        float middle = qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object).X;
        bool leaps = Done >= c_iClearCntMax / 2;
        m_cmpHand = MG246_Hand.Entry(m_resHand, m_objMainParent2D, middle, MG246_Tbl.c_fFrm_MoveTbl[m_iGameLevel], leaps);
        return WaitHandApp;
    }

    MG246_PROC StartHand()
    {
        m_cmpHand!.SetProcMove();
        return WaitInput;
    }

    MG246_PROC Pinch()
    {
        float width = m_cmpHand!.CheckWidth();
        bool isLate = m_cmpHand.IsLeavingMiddle;
        m_cmpHand.Release();
        m_cmpHand = null;
        bool isRight = MathF.Abs(width) <= MG246_Hand.c_fWidth_Move * 0.5f;
        m_cmpIngred.SetProcAnim(isRight ? _CENTER : width > 0 ? _LEFT : _RIGHT);
        _mishap = isRight ? null : isLate ? Tip.TooLate : width > 0 ? Tip.TooFarRight : Tip.TooFarLeft;
        return isRight ? SuccessWait : FailureWait;
    }

    MG246_PROC Praise()
    {
        eff_PT_ox.EntryEff_Heart(m_resEfOk, m_cmpIngred.Object, PraiseOffset);
        MG_Count.plusMgCnt();
        m_fCounter = 0;
        return SuccessWaitEffect;
    }

    MG246_PROC Blame()
    {
        eff_Gusha.Entry(m_resEfGusha, qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object));
        m_fCounter = 0;
        return FailureWaitEffect;
    }

    MG246_PROC SendOut(int levels)
    {
        m_iGameLevel = Math.Clamp(m_iGameLevel + levels, 0, c_iGameLevelMax - 1);
        if (_mishap == null) PastaPieces.PutOnPlate(Plate, m_cmpIngred.Pasta);
        m_cmpIngred.SetProcEscape(Plate.Object);
        return EscapeWait;
    }

    MG246_PROC Replace()
    {
        _mishap = null;
        m_cmpIngred.Release();
        if (Done >= c_iClearCntMax) return End;

        ServeNext();
        return m_iProc;
    }
}
