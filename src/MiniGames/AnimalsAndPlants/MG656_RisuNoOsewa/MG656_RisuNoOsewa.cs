/*
 * Runs the feeding: each call of Play moves the squirrels on, lets new ones come, clears away
 * fallen acorns and then answers a touch. A squirrel yet to come is a countdown in
 * m_fAppearTimeList; when that has run out, DrawHole picks a free hole and the squirrel joins
 * m_compRisuArray, where it stays until it is gone. Feeding adds countdowns and losing may do so;
 * both move _level, and SetLevelChange fits the countdowns to it. Introduce must come before
 * JustStart, which takes the first squirrel for granted.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Squirrel = Kelu.MiniGames.MG656.MG656_RisuNoOsewa_task_Risu;

namespace Kelu.MiniGames.MG656;

enum Tip { FeedSquirrels, HousesPayDouble, TooSlow, MissedIt }

/// <summary>
/// Hungry squirrels look out of nine holes in three trees: click them, the sooner the better. Those in the little houses at the
/// top bring double points, but wait only half as long.
/// </summary>
sealed class MG656_RisuNoOsewa : ScoreGame
{
    const int I_CENTER_TREE = 1, I_CENTER_HOLE = 1, I_MAX_APPEAR_TIME = 60;

    /// <summary>So many in a row don't come from the top.</summary>
    const int I_MAX_SAME_POS_NUM = 3;

    /// <summary>
    /// F_POS_FALL_END_Y is how far an acorn falls from where it was dropped, not the height at
    /// which it ends.
    /// </summary>
    const float F_POS_FALL_END_Y = 750, F_TIME_FALL = 60, FallDepth = -10;
    const float GuideHeight = 74, HeartSize = 0.36f, LowestRating = -252;

    /// <summary>
    /// The munching squirrel stays free: the word stands between two trees, and the stars burst on the other side.
    /// </summary>
    static readonly Vector3 HeartOffset = new(-48, 62, 0), StarOffset = new(-70, -10, 0), RatingOffset = new(130, -30, -20);

    readonly List<Squirrel> m_compRisuArray = [];
    readonly List<float> m_fAppearTimeList = [];
    readonly List<task_ModelCircleJump> m_clsDonguriList = [];
    readonly SquirrelLevel _level = new();

    SceneObject? m_prefabHeart, m_prefabTouchEff;
    eff_PT_LightEx m_compKira = null!;
    MG_Line? m_compYaji;
    int m_iSamePosNum, _ratedLevel = 1;
    bool _hasFed;

    /// <summary>Those who would like an acorn.</summary>
    public IEnumerable<Squirrel> Hungry => m_compRisuArray.Where(static squirrel => squirrel.IsHungry);

    public Tip? Advice => !_hasFed ? Tip.FeedSquirrels : _level.Number == 1 ? Tip.HousesPayDouble : null;

    protected override bool IsBusy => m_compRisuArray.Exists(static squirrel => !squirrel.IsCheckWait);

    /// <summary>Those who have had no acorn.</summary>
    int AppearNum => m_compRisuArray.Count(static squirrel => !squirrel.IsPlaySuccess);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_prefabTouchEff = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_MOYACHI_CHIGIRI_UGOKASU, SE.KELU4_MGCOM_BOYON, SE.KELU4_MGCOM_FUKU,
            SE.SE_WD1_KYOTSU_HALF_CUT);
    }

    /// <summary>
    /// Bears being called again and again: the first squirrel is made once, and every call runs it
    /// one step until it waits. SetStopWait holds during play too, so this squirrel never turns
    /// cross and stays until it is fed.
    /// </summary>
    protected override bool Introduce()
    {
        if (m_compRisuArray.Count == 0) m_compRisuArray.Add(Squirrel.Entry(Object, I_CENTER_TREE, I_CENTER_HOLE));
        var first = m_compRisuArray[0];
        first.SetStopWait();
        first.Run();
        return first.IsWaiting;
    }

    protected override void JustStart()
    {
        var first = m_compRisuArray[0];
        // Its wait before the start must not count towards its rating.
        first.SetScoreTimeReset();
        m_compYaji = MG_Line.PointAt(Object, first.Place + new Vector3(0, GuideHeight, 0));
    }

    protected override void Play()
    {
        RunSquirrels();
        LetSquirrelsCome();
        RemoveFallenAcorns();
        if (qzInput.IsTpDatJust()) Touch();
        // Once time is out, nobody who is coming or waiting turns cross any more, so IsBusy ends
        // when those already cross, eating or leaving are gone. This is repeated on every call,
        // because LetSquirrelsCome may still bring new ones.
        if (!HasTimeRunOut) return;
        foreach (var squirrel in m_compRisuArray)
            if (squirrel.IsCheckWait) squirrel.SetStopWait();
    }

    void RunSquirrels()
    {
        for (int i = m_compRisuArray.Count - 1; i >= 0; i--)
        {
            var squirrel = m_compRisuArray[i];
            squirrel.Run();
            if (!squirrel.IsRelease) continue;
            // Lose has to run before the squirrel is taken out of the list, because it reckons
            // with it in AppearNum.
            if (!squirrel.IsPlaySuccess) Lose();
            squirrel.Object.Destroy();
            m_compRisuArray.RemoveAt(i);
        }
    }

    /// <summary>One has left hungry.</summary>
    void Lose()
    {
        _level.Down();
        SetLevelChange();
        // The lost squirrel still counts here. Say the level falls from 3 to 2 with one countdown
        // and two hungry: SetLevelChange drops the countdown, 0 + 2 <= 2 adds a new one, and after
        // the removal one squirrel is out and one is to come.
        if (m_fAppearTimeList.Count + AppearNum <= _level.Number) SetAppearTime();
        task_ChallengeCombo.ResetComboNum();
    }

    void Touch()
    {
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        eff_EF_touch_00.SetInit(m_prefabTouchEff);
        if (m_compRisuArray.Find(static squirrel => squirrel.IsCheckTouch()) is { } touched)
        {
            // A touched squirrel that is eating or leaving gets nothing, but no acorn drops either
            // and the combo stays.
            if (touched.IsHungry) Feed(touched);
        }
        else if (qzCommon.chkTP_NoColliderObj()) DropAcorn();
    }

    void Feed(Squirrel squirrel)
    {
        m_compYaji?.Release();
        m_compYaji = null;
        _hasFed = true;
        SoundManager.playSEoneShot(SE.SE_WD1_KYOTSU_HALF_CUT);

        // From here on AppearNum leaves this squirrel out, as Feed marks it as fed.
        var (kind, points) = squirrel.Feed();
        // Right of x = 130 the rating and the stars change sides: a squirrel at x = 200 gets the
        // rating offset (-130, -30), one at x = 0 gets (130, -30).
        var side = new Vector3(squirrel.Place.X > RatingOffset.X ? -1 : 1, 1, 1);
        var rating = Object.PointFromWorld(squirrel.Place) + side * RatingOffset;
        // The bonus is still that of the level before this acorn, since Up follows later.
        Reward(points + _level.Bonus, kind, rating with { Y = MathF.Max(rating.Y, LowestRating) });
        eff_PT_ox.SpreadHearts(m_prefabHeart, (squirrel.Place + HeartOffset).WithZ(defineApl.Z_EFF), HeartSize);
        if (kind == GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT)
            m_compKira.EntryPTLightEx(squirrel.Object, side * StarOffset);

        // This countdown replaces the fed squirrel; SetLevelChange adds another if the level has
        // risen.
        SetAppearTime();
        _level.Up();
        SetLevelChange();
    }

    /// <summary>Nobody was there to catch it.</summary>
    void DropAcorn()
    {
        SoundManager.playSEoneShot(SE.KELU4_MGCOM_FUKU);
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.MissedIt);
        if (m_compYaji?.getLineStatus() == INST_CHANGE_COMMAND.INST_IN) m_compYaji.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
        var place = qzScreenUtil.GetTouchWorldPos(
            qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, qzInput.GetTpDat().m_vec3Touch,
            qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!);
        var acorn = Ui.Image(Object, Kelu.Art.Squirrel.Acorn).Object;
        acorn.LocalPosition = Object.PointFromWorld(place).WithZ(FallDepth);
        var fall = task_ModelCircleJump.Entry(acorn, acorn.LocalPosition - new Vector3(0, F_POS_FALL_END_Y, 0), 0, F_TIME_FALL);
        fall.SetRotate(new(0, 0, 720));
        m_clsDonguriList.Add(fall);
        foreach (var squirrel in m_compRisuArray) squirrel.LookAt(acorn.Position);
    }

    void RemoveFallenAcorns()
    {
        for (int i = m_clsDonguriList.Count - 1; i >= 0; i--)
        {
            if (!m_clsDonguriList[i].IsEnd()) continue;
            m_clsDonguriList[i].Object.Destroy();
            m_clsDonguriList.RemoveAt(i);
        }
    }

    /// <summary>
    /// A rise adds one countdown, however far it goes. A fall keeps only those for which the hungry
    /// leave room: at level 3 with two hungry there is room for one, so the second of two
    /// countdowns goes. Squirrels already out are left alone.
    /// </summary>
    void SetLevelChange()
    {
        int level = _level.Number;
        if (level > _ratedLevel) SetAppearTime();
        else if (level < _ratedLevel && Math.Max(level - AppearNum, 0) is var room && room < m_fAppearTimeList.Count)
            m_fAppearTimeList.RemoveRange(room, m_fAppearTimeList.Count - room);
        _ratedLevel = level;
    }

    void SetAppearTime() => m_fAppearTimeList.Add(qzRand.qzGetRand(I_MAX_APPEAR_TIME));

    void LetSquirrelsCome()
    {
        for (int i = m_fAppearTimeList.Count - 1; i >= 0; i--)
        {
            // While all holes are taken the count goes on below zero, so the squirrel comes as
            // soon as a hole is free.
            m_fAppearTimeList[i] -= qzSysDef.qzCOUNT_UP();
            // Hasty feeders may have filled all holes with squirrels that still munch.
            if (m_fAppearTimeList[i] > 0 || m_compRisuArray.Count == SquirrelHole.Count) continue;
            m_fAppearTimeList.RemoveAt(i);
            var (tree, hole) = DrawHole();
            m_compRisuArray.Add(Squirrel.Entry(Object, tree, hole));
        }
    }

    /// <summary>A free one. If the top was drawn too often in a row, another that is near it.</summary>
    (int Tree, int Hole) DrawHole()
    {
        int tree = qzRand.qzGetRand(SquirrelHole.Trees);
        // This ends only if some hole is free, which LetSquirrelsCome has checked. A full tree
        // hands the draw on to the next.
        while (!Enumerable.Range(0, SquirrelHole.I_MAX_HOLE).Any(hole => IsFree(tree, hole)))
            tree = (tree + 1) % SquirrelHole.Trees;
        int hole = qzRand.qzGetRand(SquirrelHole.I_MAX_HOLE);
        while (!IsFree(tree, hole)) hole = (hole + 1) % SquirrelHole.I_MAX_HOLE;

        if (SquirrelHole.TypeOf(hole) != HOLE_TYPE.RED) m_iSamePosNum = 0;
        else if (++m_iSamePosNum == I_MAX_SAME_POS_NUM)
        {
            // The third RED hole in a row leads here. The search for a hole of lower number begins
            // in the same tree; if no tree has one free, the RED hole stands after all, and the
            // count starts afresh either way.
            m_iSamePosNum = 0;
            for (int i = 0; i < SquirrelHole.Trees; i++)
            {
                int next = (tree + i) % SquirrelHole.Trees;
                for (int lower = 0; lower < hole; lower++)
                    if (IsFree(next, lower)) return (next, lower);
            }
        }
        return (tree, hole);
    }

    /// <summary>
    /// A squirrel holds its hole until it is removed from the list, so one that munches or leaves
    /// still blocks it.
    /// </summary>
    bool IsFree(int tree, int hole) => !m_compRisuArray.Exists(squirrel => squirrel.IsIn(tree, hole));
}
