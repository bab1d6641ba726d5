using static Kelu.Game.task_MG_Fukidashi;

namespace Kelu.MiniGames.MG665;

/// <summary>The constellation that the fox dreams of, in a bubble. Every one comes once before any comes again.</summary>
sealed class MG665_Planetarium_Order : Component
{
    const float CONFUSE_SIZE = 1.8f, CONFUSE_FRAME = 60, FUKIDASHI_INC_SCA = 0.5f;

    static readonly Vector3 FUKIDASHI_POS = new(-55, -235, 0), FUKIDASHI_SCA = new(1.8f, 1.8f, 1);
    static readonly Vector3 FUKIDASHI_INC_POS = new(0, 0, -4);

    readonly List<int> _left = [];
    SceneObject _template = null!;
    SceneObject? m_pfbGusha;
    task_MG_Fukidashi m_cmpMGFukidashi = null!;
    eff_Gusha? m_cmpConfuse;
    Step m_nProcNo;
    bool m_bFailed;

    enum Step { Rest, Come, Shown, Leave, Confused, FailedEnd }

    /// <summary>What is asked for, as an index of <see cref="StarPicture.All"/>.</summary>
    public int OrderType { get; private set; }

    /// <summary>The bubble can be seen whole.</summary>
    public bool IsShown => m_nProcNo == Step.Shown;

    /// <summary>The mark of a wrong answer has gone.</summary>
    public bool IsFailedEnd => m_nProcNo == Step.FailedEnd;

    public bool IsNotEnd => m_nProcNo is Step.Come or Step.Leave or Step.Confused;

    public static MG665_Planetarium_Order Entry(SceneObject parent, SceneObject bubble)
    {
        var order = Ui.Group(parent, nameof(MG665_Planetarium_Order)).Add(new MG665_Planetarium_Order
        {
            _template = bubble, m_pfbGusha = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha),
        });
        order.SetOrderType();
        return order;
    }

    public void SetOrderType()
    {
        if (_left.Count == 0) _left.AddRange(Enumerable.Range(0, StarPicture.All.Length));
        int drawn = qzRand.qzGetRand(_left.Count);
        OrderType = _left[drawn];
        _left.RemoveAt(drawn);
    }

    /// <summary>A bubble with the request comes in.</summary>
    public void SetStart()
    {
        if (m_cmpMGFukidashi != null) m_cmpMGFukidashi.Release();
        m_cmpMGFukidashi = task_MG_Fukidashi.Entry(_template, Object, FUKIDASHI_POS, FUKIDASHI_TYPE.THINK);
        m_cmpMGFukidashi.SetScale(FUKIDASHI_SCA);
        m_cmpMGFukidashi.SetThinkColorType(THINK_COLOR_TYPE.BLUE);
        var picture = Ui.Group(Object, "Request").Scaled(FUKIDASHI_INC_SCA, FUKIDASHI_INC_SCA, 1);
        StarPicture.All[OrderType].Build(picture);
        m_cmpMGFukidashi.SetIncludeObj(picture, bPos: true, FUKIDASHI_INC_POS);
        SetRestartMiddle();
    }

    /// <summary>The same bubble comes back.</summary>
    public void SetRestartMiddle()
    {
        m_cmpMGFukidashi.SetAppear();
        m_nProcNo = Step.Come;
    }

    /// <summary>The bubble leaves, and a new one comes.</summary>
    public void SetRestart() => Leave(failed: false);

    /// <summary>The bubble leaves, and a mark of confusion takes its place for a while.</summary>
    public void SetFailed() => Leave(failed: true);

    public void Run()
    {
        if (m_nProcNo == Step.Come && m_cmpMGFukidashi.IsAppear()) m_nProcNo = Step.Shown;
        else if (m_nProcNo == Step.Leave && m_cmpMGFukidashi.IsEnd())
        {
            if (m_bFailed) Confuse();
            else SetStart();
        }
        else if (m_nProcNo == Step.Confused && m_cmpConfuse?.IsEnd() != false)
        {
            m_cmpConfuse?.Release();
            m_nProcNo = Step.FailedEnd;
        }
    }

    void Leave(bool failed)
    {
        m_cmpMGFukidashi.SetExit();
        (m_bFailed, m_nProcNo) = (failed, Step.Leave);
    }

    void Confuse()
    {
        m_cmpConfuse = eff_Gusha.Entry(m_pfbGusha, FUKIDASHI_POS, CONFUSE_FRAME, eEF_GUSHA_DIRECT.UR);
        m_cmpConfuse?.Set_Scale(CONFUSE_SIZE);
        m_cmpConfuse?.Set_AutoRelease(false);
        m_nProcNo = Step.Confused;
    }
}
