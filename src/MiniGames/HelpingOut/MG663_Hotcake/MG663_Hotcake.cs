using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG663;

enum Tip { Drop, NearTheMiddle, TooLate, SlippedOff }

/// <summary>
/// Hot cakes drop onto a plate, one by one, from where they swing. The nearer they fall to the middle the more they earn, and
/// ten of them make a tower that is crowned and served.
/// </summary>
sealed partial class MG663_Hotcake : ScoreGame
{
    const float CONBO_CANCEL_FRM = 300, CLEAR_WAIT_FRM = 60, HeartSize = 0.42f;
    const float SCORE_POS_EXCE = 1, SCORE_POS_GRAT = 2, SCORE_POS_NICE = 3;

    /// <summary>So many landings near the middle need the caption.</summary>
    const int LandingsToLearn = 4;

    const SE MG663_SE_FALL = SE.SE_KYOTSU_OTOSU_HANNYOU, MG663_SE_BOFUN = SE.SE_WD1_KYOTSU_BOFUN;
    const SE MG663_SE_KAZARI = SE.SE_KYOTSU_TOBUOTO_HANYOU, MG663_SE_OUT = SE.SE_CHANTOKIROU_FAIL;

    static readonly Dictionary<GAME_HOUSE_GOOD_DISP_KIND, int> Points =
        new() { [EXCELLENT] = 5000, [GREAT] = 2000, [NICE] = 1000, [NONE] = 500 };

    static readonly Vector3 ICON_POS = new(288, -190, -1), AboveCake = new(0, 64, 0), OnCake = new(0, -22, 0);

    /// <summary>The oldest first.</summary>
    readonly List<MG663_Hotcake_task> s_ListTask = [];

    eff_PT_LightEx m_tkSpread = null!;
    SceneObject? m_oHeart;
    MG_Icon s_icon = null!;
    Step s_MoveFlag;
    float s_OkFrm;
    int _dropped, _landedWell;

    /// <summary>Where the next cake was in the last frame.</summary>
    float _lastAim;

    /// <summary>The last one was dropped after it had left the middle.</summary>
    bool _isLate;

    enum Step { Aim, Fall, Check, Crowning }

    public SceneObject Plate { get; set; } = null!;

    /// <summary>What each cake is a copy of; they take turns.</summary>
    public SceneObject[] Cakes { get; set; } = [];

    public SceneObject p_icon { get; set; } = null!;

    /// <summary>Who would like to eat it all.</summary>
    public LivingModel[] Guests { get; set; } = [];

    public SceneObject Button => s_icon.Object;

    /// <summary>How far the next cake is from the middle; null while none can be dropped.</summary>
    public float? Aim => s_MoveFlag == Step.Aim ? _target.Place.X : null;

    public Tip? Advice => _dropped == 0 ? Tip.Drop
        : _landedWell >= LandingsToLearn || s_MoveFlag == Step.Crowning ? null
        : _isLate ? Tip.TooLate : Tip.NearTheMiddle;

    /// <summary>The first of them lies on the plate from the start.</summary>
    int NextCake => (_dropped + 1) % Cakes.Length;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => s_MoveFlag != Step.Aim;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_CircleKiraData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        p_IngMoveData = MG_IngredMove.Load();
        SoundManager.loadSE(MG663_SE_FALL, MG663_SE_BOFUN, MG663_SE_KAZARI, MG663_SE_OUT);
    }

    protected override void InitSet()
    {
        MG663_Hotcake_task.entryObject(Cakes[0], Plate, BasePlace, isFixed: true);
        _target = new(Plate, Cakes) { Next = NextCake };
        _meter = new(m_objMainParent2D, MeterArt.Board, MeterArt.Cake, MeterArt.Flag);
        s_icon = MG_Icon.GetComponentSub(MG_Icon.Entry(p_icon, m_objMainParent2D, ICON_POS));
        s_icon.SetIntoIconExpandEnable(false);
        // It is there from the start, so that the guide points at something. Nobody asks it before play.
        s_icon.m_ifreepassF = 1;
    }

    protected override void JustStart() => MG_Line.PointAt(Object, ICON_POS).When(() => _dropped == 0);

    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case Step.Aim:
                if (qzInput.IsTpDatJust() && s_icon.pCheckIntoIcon()) entryFallObj();
                else if (task_ChallengeCombo.GetNowCombo() > 0 && FrameCounter.Reaches(ref s_OkFrm, CONBO_CANCEL_FRM))
                    task_ChallengeCombo.ResetComboNum();
                break;
            case Step.Fall when s_ListTask.Count == 0 || s_ListTask[^1].CheckItemHit != Hold.None:
                Land();
                break;
            case Step.Check:
                if (!IsFull) s_MoveFlag = Step.Aim;
                else if (AreAtRest && FrameCounter.Reaches(ref s_OkFrm, CLEAR_WAIT_FRM)) StartRoutine(Crown());
                break;
        }
        _lastAim = _target.Place.X;
        if (s_CamDontMov) return;
        LoseFallen();
        FollowTower();
    }

    /// <summary>Only the tower stays.</summary>
    protected override bool Leave()
    {
        _target.Hide();
        s_icon.CloseIntoIcon();
        return true;
    }

    void entryFallObj()
    {
        SoundManager.playSEone(MG663_SE_FALL);
        var place = _target.Place;
        var kind = MathF.Abs(place.X) switch
        {
            < SCORE_POS_EXCE => EXCELLENT,
            < SCORE_POS_GRAT => GREAT,
            < SCORE_POS_NICE => NICE,
            _ => NONE,
        };
        _isLate = kind == NONE && MathF.Abs(place.X) > MathF.Abs(_lastAim);
        const int NoTimeScore = -1;
        int points = task_ChallengeCombo.GetNowScore(Points[kind], NoTimeScore);
        s_ListTask.Add(MG663_Hotcake_task.SetInit(Cakes[NextCake], Plate, place, kind, points));
        _dropped++;
        _target.Next = NextCake;
        _target.StartSwing();
        LetGuestsWatch(s_ListTask[^1]);
        s_MoveFlag = Step.Fall;
    }

    /// <summary>The newest cake has come to the tower, or has missed it.</summary>
    void Land()
    {
        if (s_ListTask.Count > 0 && s_ListTask[^1] is { CheckItemHit: Hold.Stopped } cake) setScore(cake);
        if (s_ListTask.Count > 0) LetGuestsWatch(s_ListTask[^1]);
        SoundManager.playSEone(MG663_SE_BOFUN);
        (s_OkFrm, s_MoveFlag) = (0, Step.Check);
    }

    void setScore(MG663_Hotcake_task cake)
    {
        cake.HasEarned = true;
        if (cake.GetScore != NONE) _landedWell++;
        var place = MGMaker.GetScreenPos(cake.Object);
        ShowRating(cake.GetScore, place + AboveCake);
        MG_NumberScore.AddScore(cake.GetPoint);
        task_ChallengeCombo.AddComboNum(HasLongCombos);
        if (cake.GetScore == EXCELLENT) eff_PT_ox.SpreadHearts(m_oHeart, (place + OnCake).WithZ(defineApl.Z_EFF), HeartSize);
        else if (cake.GetScore != NONE) m_tkSpread.EntryPTLightEx(cake.Object);
        // They take turns, or all would jump without end for a good player.
        if (cake.GetScore == EXCELLENT) Guests[_dropped % Guests.Length].Do(Gesture.Cheer, Mood.Laughing);
    }

    void LoseFallen()
    {
        for (int i = s_ListTask.Count - 1; i >= 0; i--)
        {
            var cake = s_ListTask[i];
            if (cake.CheckItemHit != Hold.Lost) continue;
            SoundManager.playSEone(MG663_SE_OUT);
            if (cake.HasEarned) MG_NumberScore.TakeBack(cake.GetPoint);
            else MG_NumberScore.AddScore(-cake.GetPoint);
            MG_NumberScore.SetDeductionDisp(Object, FreePlace(MGMaker.GetScreenPos(cake.Object) + AboveCake), cake.GetPoint);
            task_ChallengeCombo.ResetComboNum();
            cake.SetNGAnim();
            s_ListTask.RemoveAt(i);
            // While it says where to drop them, the two would take turns.
            if (Advice == null) Caption.Say(Tip.SlippedOff);
            LetGuests(Gesture.Startle, Mood.Surprised);
        }
    }

    /// <summary>When several slip off, their penalties stand above one another.</summary>
    Vector3 FreePlace(Vector3 place)
    {
        const float width = 120, height = 40;
        while (Object.GetAllInTree<task_DeductionDisp>().Exists(other => Covers(other.Object.LocalPosition - place)))
            place.Y += height;
        return place;

        static bool Covers(Vector3 way) => MathF.Abs(way.X) < width && MathF.Abs(way.Y) < height - 1;
    }

    void LetGuestsWatch(MG663_Hotcake_task cake)
    {
        foreach (var guest in Guests) guest.LooksAt = cake.Object.Position;
    }

    void LetGuests(Gesture gesture, Mood mood)
    {
        foreach (var guest in Guests) guest.Do(gesture, mood, seconds: 1.3f);
    }
}
