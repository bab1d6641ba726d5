using static Kelu.MiniGames.MG246.MG246_Hand.Step;

namespace Kelu.MiniGames.MG246;

/// <summary>The hand that hops to and fro over the dough, on the flat layer, until it is to pinch.</summary>
sealed class MG246_Hand : Component
{
    /// <summary>The width of one step.</summary>
    public const float c_fWidth_Move = 60;

    const float c_fPos_InitY = -30, c_fPos_InitZ = 0, c_fHeight = 50, c_fFrm_App = 12, PinchDepth = 26;

    /// <summary>Until the pasta holds its shape.</summary>
    const float PinchFrames = 48;

    static readonly Route Normal = new([-2, -1, 0, 1, 2], [0, 1, 2, 3, 4, 3, 2, 1]), Wide = new([-2, 0, 2], [0, 1, 2, 1]);

    Route _route = null!;
    int m_iNowRouteNo;
    float m_fPos_Center, m_fFrm_Move, m_fCounter;
    task_ModelCircleJump? m_cmpMove;
    Step m_iProc;

    internal enum Step { App, Ready, Move, Stop, Release }

    public bool IsWait => m_iProc == Ready;

    /// <summary>It was in the middle a moment ago, and hops away.</summary>
    public bool IsLeavingMiddle { get; private set; }

    /// <param name="ex">Whether it leaps over every other place.</param>
    public static MG246_Hand Entry(SceneObject res, SceneObject parent, float center, float frm, bool ex)
    {
        var route = ex ? Wide : Normal;
        int init = Chance.Range(0, route.Order.Length - 1);
        var hand = res.Copy(parent).Get<MG246_Hand>()!;
        (hand._route, hand.m_iNowRouteNo, hand.m_fPos_Center, hand.m_fFrm_Move) = (route, init, center, frm);
        hand.Object.LocalPosition = hand.Place;
        return hand;
    }

    /// <summary>How far it is from the dough's middle; positive to the right.</summary>
    public float CheckWidth() => Object.LocalPosition.X - m_fPos_Center;

    public void SetProcMove()
    {
        HopOn(sounds: false);
        m_iProc = Move;
    }

    public void SetStop()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
        m_iProc = Stop;
    }

    /// <summary>Pinches and leaves.</summary>
    public void Release()
    {
        SetStop();
        m_fCounter = 0;
        Tween.MoveToLocal(Object, new(Y: c_fPos_InitY - PinchDepth), c_fFrm_App / 2 / qzSysDef._FPS_UPDATE, Ease.OutQuad);
        m_iProc = Step.Release;
    }

    protected override void OnStarted() => SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_IN);

    protected override void OnUpdate()
    {
        if (m_iProc == App && FrameCounter.Reaches(ref m_fCounter, c_fFrm_App))
        {
            m_iProc = Ready;
        }
        else if (m_iProc == Move && m_cmpMove!.IsEnd())
        {
            m_cmpMove.Release();
            HopOn(sounds: true);
        }
        else if (m_iProc == Step.Release && FrameCounter.Reaches(ref m_fCounter, PinchFrames))
        {
            Object.Active = false;
            Object.Destroy(afterSeconds: 1);
        }
    }

    /// <summary>From the dough's middle to where it is, or hops to.</summary>
    float Steps => _route.Positions[_route.Order[m_iNowRouteNo]];

    Vector3 Place => new(m_fPos_Center + c_fWidth_Move * Steps, c_fPos_InitY, c_fPos_InitZ);

    void HopOn(bool sounds)
    {
        IsLeavingMiddle = Steps == 0;
        m_iNowRouteNo = (m_iNowRouteNo + 1) % _route.Order.Length;
        m_cmpMove = task_ModelCircleJump.Entry(Object, Place, c_fHeight, m_fFrm_Move);
        if (sounds) SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
    }

    /// <param name="Positions">In steps from the dough's middle.</param>
    sealed record Route(float[] Positions, int[] Order) : IShared;
}
