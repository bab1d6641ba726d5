/*
 * Turns what becomes of falling apples and burrs into points, broken combos and spills. Each frame
 * Play moves either the running spill or, while there is time, the basket and the supply of new
 * items; then RunItems moves the items and reads their flags. From there Score takes a catch, Lose
 * a missed apple and SpillBasket a burr that got in. They share _spill: while it is set, the
 * basket does not follow the finger, nothing new drops and no item is checked against the basket.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;
using Item = Kelu.MiniGames.MG635.MG635_BasketCatch_Fall;

namespace Kelu.MiniGames.MG635;

enum Tip { SlideTheBasket, KnockThemAway, Missed, Spilled }

/// <summary>
/// Apples fall from a tree, and the player slides a basket under them. The nearer they land to its middle, the better. A prickly
/// burr must not get in, or the basket spills; its rim can knock it away.
/// </summary>
sealed class MG635_BasketCatch : ScoreGame
{
    const int FALL_LINE = 7, NORMAL_SCORE = 1000, BONUS_SCORE = 100, FAILED_ANIM_OBJ_MAX = 6;
    /// <summary>
    /// Below 4 catches the advice is to slide, unless a burr is already coming; from 4 to 7 it is
    /// to knock burrs away, and from 8 on there is none.
    /// </summary>
    const int CatchesToLearn = 4, ApplesToCheer = 3;
    const float BASKET_POSX_MAX = 13, EX_PLAY_RATIO = 2, HeartSize = 0.45f;

    static readonly Vector3 FALL_START_POS = new(0, 40, -2), YAJI_POS = new(0, 2.4f, 0);

    static readonly Vector3 RatingOffset = new(0, 90, 0), HeartOffset = new(90, 20, 0);

    /// <summary>Above the basket, which the camera brings to the middle as it spills.</summary>
    static readonly Vector3 DeductionPlace = new(0, -20, defineApl.Z_EFF);

    readonly ItemSupply _supply = new();
    readonly List<Item> m_tkFallList = [];

    MG_Line m_tkYaji = null!;
    eff_PT_LightEx m_tkSpread = null!;
    SceneObject? m_oHeart, p_oConfuse;
    Spill? _spill;
    /// <summary>
    /// Scored burrs count as well as apples, and a spill does not lower it, so outgrown advice does
    /// not come back.
    /// </summary>
    int _caught;
    bool _isClearing;

    public Orchard Orchard { get; set; } = null!;

    public Basket Basket { get; private set; } = null!;

    public IReadOnlyList<Item> Items => m_tkFallList;

    /// <summary>The first burr may come before the player has caught much.</summary>
    public Tip? Advice => _caught >= 2 * CatchesToLearn ? null
        : _caught < CatchesToLearn && !m_tkFallList.Exists(static item => item.isEnemy && item.IsComing) ? Tip.SlideTheBasket
        : Tip.KnockThemAway;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => _spill != null;

    protected override void Load()
    {
        base.Load();
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        p_oConfuse = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_KYOTSU_AJIMI_EAT, SE.SE_GOCHISOU_DRUM_CRASH,
            SE.SE_CHANTOKIROU_FAIL, SE.SE_WD1_KYOTSU_BOFUN, SE.KELU4_MGCOM_BOYON);
    }

    protected override void InitSet()
    {
        Basket = Basket.Entry(Object);
        m_tkYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE)
            .When(() => !Basket.IsHeld && _spill == null && !HasTimeRunOut, isReminder: true);
        m_tkYaji.UseFreePass();
        PlaceGuide();
    }

    protected override void Play()
    {
        if (_spill != null)
        {
            if (_spill.Run()) _spill = null;
        }
        else if (!HasTimeRunOut)
        {
            Basket.Run();
            if (Basket.IsHeld) PlaceGuide();
            if (_supply.IsDue()) Drop();
        }
        // Also runs during a spill and after the time is up, so that what is still in the air can
        // end and leave the list.
        RunItems();
    }

    protected override void MainFunc_Fixed()
    {
        foreach (var item in m_tkFallList) item.RunFixed();
    }

    protected override bool Leave()
    {
        // Fades the items once; the answer stays false until RunItems has taken the last one out
        // of the list.
        if (!_isClearing) m_tkFallList.ForEach(static item => item.SetAlphaOut());
        _isClearing = true;
        return m_tkFallList.Count == 0;
    }

    void Drop()
    {
        // Picks one of seven lanes, about 4.33 apart: a draw of 0 gives x = 13, 3 gives 0 and 6
        // gives −13.
        float x = BASKET_POSX_MAX * (1 - 2f * MGMaker.GetRand(FALL_LINE) / (FALL_LINE - 1));
        m_tkFallList.Add(Item.Entry(Object, _supply.DrawBurr(), FALL_START_POS with { X = x }, Basket));
    }

    void RunItems()
    {
        for (int i = 0; i < m_tkFallList.Count; i++)
        {
            var item = m_tkFallList[i];
            item.Run();
            // A spill that began earlier in this same pass already ends the check for the items
            // after it.
            if (_spill == null) item.SetStatus(Basket);
            if (item.isClear && !item.isClear_Check) Score(item);
            if (!item.isEnd) continue;
            m_tkFallList.RemoveAt(i--);
            // An uncaught apple breaks the combo in normal play, but not when a spill or Leave has
            // faded it out.
            if (item.isEnemy && item.isHit) SpillBasket();
            else if (!item.isEnemy && !item.isClear && !_isClearing && _spill == null) Lose(Tip.Missed);
            item.Object.Destroy();
        }
    }

    void Score(Item item)
    {
        item.isClear_Check = true;
        var kind = item.GetEvaluetion(Basket);
        float ratio = item.isPlayed ? EX_PLAY_RATIO : 1, bonus = kind switch { EXCELLENT => 1, GREAT => 0.5f, _ => 0 };
        // With a DistanceFactor of 1, EXCELLENT gives 1000 + 100 = 1100, or 2200 if isPlayed; NONE
        // gives half of 1000.
        int points = (int)((NORMAL_SCORE * item.DistanceFactor + BONUS_SCORE * bonus) * ratio * (kind == NONE ? 0.5f : 1));
        var target = item.isRepel ? item.Object : Basket.Object;
        var place = MGMaker.GetScreenPos(target).WithZ(defineApl.Z_EFF);
        Reward(points, kind, place + RatingOffset, ratio);
        if (kind is EXCELLENT or GREAT) eff_PT_ox.SpreadHearts(m_oHeart, place + HeartOffset, HeartSize);
        else m_tkSpread.EntryPTLightEx(target);
        _supply.Catch();
        _caught++;
        if (item.isEnemy) return;
        SoundManager.playSEOneVol(SE.SE_KYOTSU_AJIMI_EAT, 0.5f);
        // Comes before the check of the count, so that the third, sixth or ninth apple itself can
        // bring the cheer.
        Basket.Keep();
        if (kind == EXCELLENT && Basket.m_nCatchCnt % ApplesToCheer == 0) Orchard.Cheer();
    }

    void SpillBasket()
    {
        if (_spill != null) return;
        // Must come before Empty, which sets the count to 0 and so would turn each Spilled into
        // KnockThemAway.
        Lose(Basket.m_nCatchCnt > 0 ? Tip.Spilled : Tip.KnockThemAway);
        _supply.Spill();
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        // At most 6 apples are paid for: 9 in the basket cost 6000, and an empty basket costs
        // nothing.
        int spilled = Math.Min(Basket.Empty(), FAILED_ANIM_OBJ_MAX), loss = spilled * NORMAL_SCORE;
        MG_NumberScore.AddScore(-loss);
        MG_NumberScore.SetDeductionDisp(m_objMainParent2D, DeductionPlace, loss);
        m_tkFallList.ForEach(static item => item.SetAlphaOut());
        _spill = new(Basket, spilled, p_oConfuse);
        Orchard.Regret();
    }

    void Lose(Tip why)
    {
        task_ChallengeCombo.ResetComboNum();
        // Who is still learning reads what to do instead.
        if (why != Tip.Missed || Advice is null) Caption.Say(why);
    }

    void PlaceGuide() => m_tkYaji.Line360_3D(
        YAJI_POS with { X = Basket.X }, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE, new(0, 90, 90), eMATH_PLANE_DEF.eMATH_PLANE_XY);
}
