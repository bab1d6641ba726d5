/*
 * Runs the game frame by frame: tables enter on the left, slide right and leave, while a cloth
 * under the finger rubs their spots. InitSet puts down the first table; then Play adds the next,
 * moves the cloth, handles what lies under it, lets tables and spots go on, and last removes a
 * front table that has passed. These steps share the list of tables, oldest first. Finish and
 * Release turn results into points, combo and level, and the level sets every table's speed and
 * the make-up of new ones.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG659;

enum Tip { RubSpots, LeaveThings, StillDirty }

/// <summary>
/// Café tables slide past. Rub the spots off them before they are gone, and keep away from what stands there. The better it
/// goes, the faster they come and the more is on them.
/// </summary>
sealed class MG659_Cleaning : ScoreGame
{
    const int TABLE_PASS_NUM = 2, LV_DOWN_FAIELD_NUM = 2, BONUS_SCORE = 1000, MINUS_SCORE = 1000;
    const float NextTableFromEdge = 318, AnnounceFrames = 240, DeductionFrames = 10;
    const SE Touching = SE.SE_1ST_FINGER_TEST, Rubbing = SE.SE_MOYACHI_CHIGIRI_UGOKASU, Done = SE.MENU_TOUCH;
    const SE Tottering = SE.SE_WD1_MG536_BURUBURU, Pushed = SE.SE_JYOUCHU_BATSU_HYOUJI;

    static readonly Vector3 RatingOffset = new(0, -60, -20), DeductionOffset = new(0, 70, -20);
    static readonly Vector3 CrossOffset = new(0, -72, 0);

    readonly List<MG659_Cleaning_Table> m_tkTable_List = [];

    public Visitors Guests = null!;

    Duster _duster = null!;
    SceneObject _done = null!;
    SceneObject? m_pfbBad, m_pfbCircleStar;
    eff_PT_LightEx m_tkStar = null!;
    int m_nLv, m_nPassNum, _orders;
    float _announcedFrames;
    bool m_bFirst = true;

    /// <summary>The oldest first.</summary>
    public List<MG659_Cleaning_Table> Tables => m_tkTable_List;

    public Tip? Advice =>
        m_tkTable_List.Exists(static table => table.ShowsCross || table.Obstacles.Exists(static thing => thing.Totters))
            ? Tip.LeaveThings
        : m_bFirst ? Tip.RubSpots
        : AnnouncesThings ? Tip.LeaveThings : null;

    /// <summary>Nobody has to lose points to learn that the first things in sight aren't to be touched.</summary>
    bool AnnouncesThings => _announcedFrames < AnnounceFrames && m_tkTable_List.Exists(static table =>
        table.Obstacles.Exists(static thing => thing.Object.Position.X > -MG659_Cleaning_Table.Edge));

    protected override bool IsBusy => m_tkTable_List.Exists(static table => table.IsPraised);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ZIGZAG);
        SoundManager.loadSE(Touching, Rubbing, Done, Tottering, Pushed);
        m_pfbCircleStar = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira);
        m_pfbBad = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_NG_SMOKE_00_00);
        m_tkStar = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.BLUE_00);
        _done = task_DekitayoIconAnim.Load();
    }

    protected override void InitSet()
    {
        qzQualitySettings.SetVSyncCount(qzQualitySettings.V_SYNC_TYPE.DONT_SYNC);
        // Play reads the first and the last table without asking whether there is one, so the list
        // must not be empty when it starts.
        AddTable();
        _duster = new(Object);
    }

    protected override void Play()
    {
        // The next table starts 232 to 322 units beyond the left edge, and this one is by now at
        // least 318 inside it, so their middles are 550 or more apart.
        if (m_tkTable_List[^1].Object.LocalPosition.X >= NextTableFromEdge - MG659_Cleaning_Table.Edge) AddTable();
        if (AnnouncesThings) _announcedFrames += qzSysDef.qzCOUNT_UP();
        if (qzInput.IsTpDatJust()) SoundManager.playSEone(Touching);
        _duster.Follow(qzInput.GetTpDat());
        if (!Rub()) _duster.Lift();
        foreach (var table in m_tkTable_List)
        {
            table.Run();
            foreach (var spot in table.Spots)
                if (spot.Fades()) Finish(table, spot);
        }
        // Asking the front table is enough: all share one speed, and its lead of 550 or more
        // outweighs the 90 by which their ends can differ. It comes after the loop, as a list must
        // not shrink while foreach walks it.
        if (m_tkTable_List[0].HasPassed) Release(m_tkTable_List[0]);
    }

    protected override bool Leave()
    {
        _duster.PutAway();
        return true;
    }

    void AddTable() => m_tkTable_List.Add(MG659_Cleaning_Table.Entry(
        Object, Guests, _orders++, CleaningLevel.All[m_nLv], isFirst: m_tkTable_List.Count == 0, isExample: m_bFirst));

    /// <summary>Answers whether the cloth is on a spot.</summary>
    bool Rub()
    {
        // Within a table, spots come before things, so a cloth over both rubs the spot and leaves
        // the thing alone. Touching a thing ends the search of that table, but a spot on a later
        // one can still be rubbed.
        foreach (var table in m_tkTable_List)
        {
            foreach (var spot in table.Spots)
            {
                if (spot.IsGone || !_duster.Touches(spot)) continue;
                table.MakeRoom();
                // True though no stroke is complete, or Play would lift the cloth and drop the
                // length gathered. At 30 units a frame towards the middle, the 90 of a stroke take
                // three frames.
                if (!_duster.Rubs(spot)) return true;
                spot.Rub();
                SoundManager.playSEoneShot(Rubbing);
                return true;
            }
            foreach (var obstacle in table.Obstacles)
            {
                if (!_duster.Touches(obstacle.Object, Obstacle.Radius)) continue;
                Touch(table, obstacle);
                break;
            }
        }
        return false;
    }

    void Touch(MG659_Cleaning_Table table, Obstacle obstacle)
    {
        // It takes two steps: the first touch makes a thing totter, and one made once IsWarned is
        // true pushes it. Touches in between, or while the table shows its cross, change nothing,
        // so a resting finger isn't charged every frame.
        if (table.ShowsCross || (obstacle.Totters && !obstacle.IsWarned)) return;
        Caption.Say(Tip.LeaveThings);
        task_ChallengeCombo.ResetComboNum();
        if (!obstacle.Totters)
        {
            obstacle.Totter();
            SoundManager.playSEone(Tottering);
            return;
        }
        table.Push(obstacle);
        MG_NumberScore.AddScore(-MINUS_SCORE);
        var place = table.Object.PointFromWorld(obstacle.Object.Position) + DeductionOffset;
        MG_NumberScore.SetDeductionDisp(table.Object, place, MINUS_SCORE, bDispBoard: true)?.SetWaitFrame(DeductionFrames);
        eff_PT_ox.EntryEff_Heart(m_pfbBad, obstacle.Object, CrossOffset);
        SoundManager.playSEone(Pushed);
    }

    void Finish(MG659_Cleaning_Table table, Spot spot)
    {
        bool isClean = table.Spots.TrueForAll(static spot => spot.IsGone);
        if (isClean) Praise(table, spot);
        Reward(spot.Points, GAME_HOUSE_GOOD_DISP_KIND.NONE, Vector3.Zero);
        spot.Sign(_done);
        m_tkStar.EntryPTLightEx(spot.Object);
        SoundManager.playSEone(Done);
    }

    void Praise(MG659_Cleaning_Table table, Spot last)
    {
        var rating = table.Rating;
        // The best window is ExcellentFrames plus 2.5 frames for each stroke needed: 180 and 8
        // strokes make 200. Then up to 200 frames bring 1500, up to 210 bring 1250, up to 220
        // bring 1000, and more bring nothing. Multiplying first matters, as 5 / 4 alone would be
        // 1.
        AddPoints(rating switch
        {
            GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT => BONUS_SCORE * 3 / 2,
            GAME_HOUSE_GOOD_DISP_KIND.GREAT => BONUS_SCORE * 5 / 4,
            GAME_HOUSE_GOOD_DISP_KIND.NICE => BONUS_SCORE,
            _ => 0,
        });
        ShowRating(rating, table.Object.PointFromWorld(last.Object.Position) + RatingOffset, thing: table.Object);
        table.Praise();
        Sparkle(table);
        // Tables that came in before this first success carry a guide too.
        m_tkTable_List.ForEach(static table => table.EndExample());
        (m_bFirst, m_nPassNum) = (false, 0);
        int misses = m_tkTable_List[0].m_nFailedNum;
        if (misses == 0) SetLevel(m_nLv + 1);
        else if (misses >= LV_DOWN_FAIELD_NUM) SetLevel(m_nLv - 1);
    }

    void Sparkle(MG659_Cleaning_Table table)
    {
        const float Radius = 150, Frames = 15, Size = 0.8f;
        const int Stars = 10;
        if (eff_PT_CircleKira.Entry(m_pfbCircleStar, 0, 0, Radius, Radius, Frames, Stars) is not { } ring) return;
        ring.SetScale(Size);
        ring.Object.SetParent(table.Object);
        ring.Object.LocalPosition = new(0, 0, -10);
    }

    void SetLevel(int level)
    {
        m_nLv = Math.Clamp(level, 0, CleaningLevel.All.Length - 1);
        // Tables under way change speed too, so the gaps between them hold; their spots, things
        // and time window stay those of the level they came with.
        foreach (var table in m_tkTable_List) table.Speed = CleaningLevel.All[m_nLv].Speed;
    }

    void Release(MG659_Cleaning_Table table)
    {
        if (!table.IsClean)
        {
            task_ChallengeCombo.ResetComboNum();
            // Until one is clean, the caption says what to do.
            if (!m_bFirst) Caption.Say(Tip.StillDirty);
            if (++m_nPassNum == TABLE_PASS_NUM)
            {
                m_nPassNum = 0;
                SetLevel(m_nLv - 1);
            }
        }
        // The guide is made with the table's parent, so it is ended separately. The table leaves
        // the list before it is destroyed, so that no walk through the list meets it afterwards.
        table.EndExample();
        m_tkTable_List.Remove(table);
        table.Release();
    }
}
