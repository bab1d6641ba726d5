using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG665;

enum Tip { Find, Turn, Wrong, TooSlow }

/// <summary>
/// A fox dreams of a constellation. The player turns the night sky until it comes into sight, and clicks it.
/// </summary>
sealed class MG665_Planetarium : ScoreGame
{
    const float MARK_WAIT_FRAME = 120;
    const int NORMAL_SCORE = 1700, BONUS_SCORE = 700;

    static readonly Vector3 SLIDE_MARK_POS = new(0, -47, 0), SLIDE_MARK_ROT = new(0, 90, 270);

    /// <summary>From the quickest answers on, with the frames that they may take.</summary>
    static readonly (float UpTo, GAME_HOUSE_GOOD_DISP_KIND Kind, float Bonus)[] Ratings =
        [(80, EXCELLENT, 1), (110, GREAT, 0.66f), (150, NICE, 0.33f), (float.MaxValue, NONE, 0)];

    /// <summary>The small stars behind the constellations, the fox's thought, and a shooting star.</summary>
    public SceneObject Dome = null!, Bubble = null!, Meteor = null!;

    public Stargazers Gazers = null!;

    readonly SkyLevel _level = new();
    MG665_Planetarium_Order m_cmpOrder = null!;
    MG_Line? m_cmpMark;
    MG_Line m_cmpSlideMark = null!;
    eff_PT_LightEx _burst = null!;
    SceneObject? _heart;
    Step m_nProcNo;
    float m_fTimer;

    /// <summary>The right answer came before the new thought could be seen whole.</summary>
    bool _isFoundEarly;

    enum Step { Begin, Ask, Answered, Confused }

    public MG665_Planetarium_StarMng Sky { get; private set; } = null!;

    /// <summary>The player can see what is asked for, and may answer.</summary>
    public bool IsAsking => m_nProcNo == Step.Ask;

    public int Level => _level.Number;

    public Tip? Advice => !IsAsking ? null
        : !Sky.IsWantedClear && (Level == 0 || Sky.HasLostCombo || !Sky.HasTurned) ? Tip.Turn
        : Level == 0 ? Tip.Find : null;

    /// <summary>An answer and what follows from it are seen to their end.</summary>
    protected override bool IsBusy => m_cmpOrder.IsNotEnd && Sky.IsNotEnd;

    protected override void Load()
    {
        base.Load();
        MG665_Planetarium_StarMng.LoadSounds();
        _burst = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.SPREAD_00);
        _heart = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
    }

    protected override void InitSet()
    {
        m_cmpOrder = MG665_Planetarium_Order.Entry(Object, Bubble);
        Sky = MG665_Planetarium_StarMng.Entry(Object, Dome, m_cmpOrder.OrderType);
    }

    protected override bool Introduce()
    {
        Sky.Run();
        if (!Sky.IsAppear) return false;
        m_cmpMark ??= PointAtWanted();
        if (!FrameCounter.Reaches(ref m_fTimer, MARK_WAIT_FRAME)) return false;
        m_cmpMark.Release();
        return true;
    }

    protected override void Play()
    {
        m_cmpOrder.Run();
        Sky.Run();
        switch (m_nProcNo)
        {
            case Step.Begin: Begin(); break;
            case Step.Answered:
                _isFoundEarly |= Sky.Clicked == Sky.Wanted;
                if (m_cmpOrder.IsShown) m_nProcNo = Step.Ask;
                break;
            case Step.Ask: AwaitAnswer(); break;
            case Step.Confused when m_cmpOrder.IsFailedEnd: AskAgain(); break;
        }
        if (Sky.IsRotate || Sky.IsWantedClear) m_cmpSlideMark.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
    }

    MG_Line PointAtWanted()
    {
        var mark = MG_Line.PointAt(Object, Sky.Wanted.Object.Position);
        mark.UseFreePass();
        return mark;
    }

    void Begin()
    {
        m_cmpOrder.SetStart();
        Sky.Open();
        m_cmpSlideMark = MG_Line.EntryWithObject(Object, MG_Line.Load(MG_LINE_PAT_SLIDE_2D), eSYS_LAYER_DEF.eL_2D_COM);
        m_cmpSlideMark.LineZ(SLIDE_MARK_POS.X, SLIDE_MARK_POS.Y, 0, MG_LINE_PAT_SLIDE_2D);
        m_cmpSlideMark.Rot(SLIDE_MARK_ROT, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        task_ModelEffect_Meteor.Entry(Ui.Group(Object, "Meteors", z: NightSky.Depth), Meteor)
            .SetAfterImage(task_ModelEffect_Meteor.AFTER_IMAGE_TYPE.METEOR);
        m_nProcNo = Step.Answered;
    }

    void AwaitAnswer()
    {
        if ((_isFoundEarly ? Sky.Wanted : Sky.Clicked) is not { } star) return;
        _isFoundEarly = false;
        m_cmpSlideMark.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
        Gazers.Watch(star.Object.Position);
        if (star == Sky.Wanted) Succeed(star);
        else Fail();
    }

    void Succeed(Constellation star)
    {
        Praise(star.Object);
        m_cmpOrder.SetOrderType();
        _level.Rise();
        m_cmpOrder.SetRestart();
        Sky.Reveal(m_cmpOrder.OrderType);
        Gazers.Cheer();
        m_nProcNo = Step.Answered;
    }

    void Praise(SceneObject star)
    {
        var (_, kind, bonus) = Array.Find(Ratings, rating => Sky.PlayFrames <= rating.UpTo);
        if (kind == EXCELLENT) eff_PT_ox.SpreadHearts(_heart, star.Position);
        else _burst.EntryPTLightEx(star);
        Reward((int)(NORMAL_SCORE + BONUS_SCORE * bonus), kind, star.Position);
    }

    void Fail()
    {
        task_ChallengeCombo.ResetComboNum();
        Sky.Refuse();
        m_cmpOrder.SetFailed();
        Gazers.Wonder();
        Caption.Say(Tip.Wrong);
        m_nProcNo = Step.Confused;
    }

    void AskAgain()
    {
        m_cmpOrder.SetRestartMiddle();
        Sky.Reopen();
        _level.Fall();
        m_nProcNo = Step.Answered;
    }
}
