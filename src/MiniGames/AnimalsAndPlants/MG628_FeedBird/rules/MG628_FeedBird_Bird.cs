using static Kelu.Game._GameMainCommon;
using static Kelu.Game.eMODELEFFECT_MODE_DEF;

namespace Kelu.MiniGames.MG628;

/// <summary>How fast a bird was fed.</summary>
enum MG628_EAT_SPEED { IS_NONE, IS_SLOW, IS_FAST, IS_MAX }

/// <summary>A bird that pops out of its house, fidgets more and more until it is fed, and goes back in.</summary>
sealed class MG628_FeedBird_Bird : Component
{
    public const SE SE_BIRD_IN = SE.SE_WD1_MG524_SUBAKO_BIRD, SE_BIRD_OUT = SE.SE_WD1_KYOTSU_SCROLL_IDO,
        SE_EAT_START = SE.SE_KYOTSU_AJIMI_EAT, SE_EAT_NOW = SE.SE_1ST_FINGER_TEST;

    const float F_EAT_MAX = 120, F_EAT_FAST = 180, F_EAT_SLOW = 240;
    const float F_IN_MOVING_TIME = 3, F_MOVING_TIME = 6, m_fMovingEndTime = 10, m_fStagnationTime = 300, EatFrames = 30;
    const float F_SCA_CELLFADE_FIRST = 2, F_SCA_CELLFADE = 1.6f, F_SCA_CELLFADE_OUT = 0.3f, F_ROT_SHAKE_Y = 20;

    static readonly Vector3 VEC_POS_BIRD_INIT = new(0, 0, 2), VEC_POS_BIRD_APPEAR = new(0, 0, 12),
        VEC_POS_BIRD_END = new(0, 0, 9), VEC_ROT_INIT_BIRD = new(345, 0, 0);

    /// <summary>How it sways and calls, the slower it is fed the more.</summary>
    static readonly (float Sway, float Calls, Mood Mood)[] Fidgets =
        [(360, 6, Mood.Grumpy), (180, 4.5f, Mood.Surprised), (60, 3, Mood.Happy), (0, 2, Mood.Happy)];

    LivingModel _figure = null!;
    SceneObject m_objAnim = null!;
    task_ModelCircleJump? m_compMovingTask;
    task_CellFade? m_compCellfade;
    MG628_EAT_SPEED m_eEatStateNow = MG628_EAT_SPEED.IS_MAX;
    Step m_iProc;
    float m_fLivingTime, m_fTimeCnt;

    enum Step { Appear, Arrive, Wait, Eat, Leave, Vanish, Gone }

    /// <summary>Which of the three turns it takes up.</summary>
    public int Turn { get; private set; }

    public bool IsFed { get; private set; }

    /// <summary>It is back in its house.</summary>
    public bool m_bisEnd => m_iProc == Step.Gone;

    public bool IsWaiting => m_iProc == Step.Wait;

    /// <param name="row">Each row of houses has birds of its own.</param>
    public static MG628_FeedBird_Bird Entry(SceneObject house, int row, int turn)
    {
        var root = house.AddChild("Bird", VEC_POS_BIRD_INIT);
        var anim = root.AddChild("Anim");
        anim.LocalAngles = VEC_ROT_INIT_BIRD;
        var bird = root.Add(new MG628_FeedBird_Bird { Turn = turn, m_objAnim = anim, _figure = BirdhouseArt.Bird(anim, row) });
        bird.Jump(VEC_POS_BIRD_APPEAR, F_IN_MOVING_TIME);
        bird.Resize(eCELLFADE_MODE.INOUT, F_MOVING_TIME, F_SCA_CELLFADE_FIRST, F_SCA_CELLFADE);
        SoundManager.playSEone(SE_BIRD_IN);
        return bird;
    }

    public MG628_EAT_SPEED getEatSpeed() => m_fLivingTime switch
    {
        < F_EAT_MAX => MG628_EAT_SPEED.IS_MAX,
        < F_EAT_FAST => MG628_EAT_SPEED.IS_FAST,
        < F_EAT_SLOW => MG628_EAT_SPEED.IS_SLOW,
        _ => MG628_EAT_SPEED.IS_NONE,
    };

    /// <summary>Follows a berry with its eyes.</summary>
    public void Watch(Vector3 berry) => _figure.LooksAt = berry;

    public void HitFood()
    {
        IsFed = true;
        (m_iProc, m_fTimeCnt) = (Step.Eat, 0);
        SoundManager.playSEone(SE_EAT_START);
        if (m_compMovingTask is { } jump)
        {
            // It was still coming out, or already going in.
            if (Object.LocalScale.X < F_SCA_CELLFADE)
                Resize(eCELLFADE_MODE.IN, 2 * F_MOVING_TIME, F_SCA_CELLFADE, 1, useBase: false);
            jump.Release();
            m_compMovingTask = null;
        }
        task_ModelEffect_Yureru.Release(m_objAnim);
        task_ModelEffect_Yureru.Entry(m_objAnim, ROT_X, 600, -15, 0).Set_YureCntMax(6);
        _figure.LooksAt = null;
        _figure.Do(Gesture.Cheer, Mood.Loving, seconds: 2);
    }

    protected override void OnUpdate()
    {
        m_fLivingTime += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Appear when HasArrived():
                Jump(VEC_POS_BIRD_END, F_IN_MOVING_TIME);
                m_iProc = Step.Arrive;
                break;
            case Step.Arrive when HasArrived(): m_iProc = Step.Wait; break;
            case Step.Wait:
                Fidget();
                // After the end nobody sees it home: it would stay there, shrunk, for the result.
                if (IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END)) break;
                if (FrameCounter.Reaches(ref m_fTimeCnt, m_fStagnationTime)) m_iProc = Step.Leave;
                break;
            case Step.Eat:
                SoundManager.playSEoneShot(SE_EAT_NOW, vol: 0.5f);
                if (FrameCounter.Reaches(ref m_fTimeCnt, EatFrames)) m_iProc = Step.Leave;
                break;
            case Step.Leave:
                Resize(eCELLFADE_MODE.OUT, F_MOVING_TIME, 1, F_SCA_CELLFADE_OUT);
                Jump(VEC_POS_BIRD_INIT, m_fMovingEndTime);
                m_iProc = Step.Vanish;
                break;
            case Step.Vanish when HasArrived():
                SoundManager.playSEone(SE_BIRD_OUT);
                m_iProc = Step.Gone;
                break;
        }
    }

    void Fidget()
    {
        var speed = getEatSpeed();
        var (sway, calls, mood) = Fidgets[(int)speed];
        _figure.Talks = calls;
        if (speed == m_eEatStateNow) return;
        m_eEatStateNow = speed;
        task_ModelEffect_Yureru.Entry(m_objAnim, ROT_Y, sway, F_ROT_SHAKE_Y);
        if (mood != Mood.Happy) _figure.Do(Gesture.Startle, mood);
    }

    void Jump(Vector3 to, float frames) => m_compMovingTask = task_ModelCircleJump.Entry(
        Object, to, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Z);

    bool HasArrived()
    {
        if (m_compMovingTask is not { } jump || !jump.IsEnd()) return false;
        jump.Release();
        m_compMovingTask = null;
        return true;
    }

    void Resize(eCELLFADE_MODE mode, float frames, float fadeIn, float fadeOut, bool useBase = true)
    {
        m_compCellfade?.ReleaseTask();
        m_compCellfade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, mode, frames, 1, fadeIn, fadeOut,
            useBase: useBase);
    }
}
