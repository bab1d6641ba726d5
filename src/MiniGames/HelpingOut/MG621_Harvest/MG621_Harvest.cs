using static Kelu.Game.eRES_EFF_PT;

namespace Kelu.MiniGames.MG621;

enum Tip { Drag, Rotten, Missed, Bee, BeeComes }

/// <summary>
/// Strawberries pass by on their beds. The player takes the scissors and drags them over the ripe ones, which jump into the
/// basket. Rotten ones cost points, and a bee may knock the scissors away.
/// </summary>
sealed class MG621_Harvest : ScoreGame
{
    const int I_SCORE_BAD = 1000;
    const float F_CUT_RAD = 16, LanesApart = 32, EntersAt = 130, F_DISP_SCORE_EXCELLENT = -325, F_DISP_SCORE_LEFT = -340;
    const float SparkSize = 2, PuffSize = 4, ArrowSize = 0.6f;

    /// <summary>Words stand above the strawberry, but below the score.</summary>
    const float WordHeight = 96, HighestWord = 190;

    static readonly Vector3 VEC_SCA_ENEMY_EFF = new(2, 2, 1);

    readonly HarvestRows _rows = new();
    readonly List<MG621_Harvest_Crops> m_compCropsList = [];

    HarvestPace _pace;
    HarvestBasket _basket = null!;
    MG621_Harvest_Enemy? m_compEnemy;
    SceneObject? m_objEff, m_objBadEff, m_objEnemyTouchEff;
    SceneObject m_prefabEnemyOrigin = null!;
    float m_fInitCnt, m_fEnemyInitCnt, m_fMovementBG;
    bool _hasCut, _knowsBees;

    public HarvestField Field { get; set; } = null!;

    public HarvestScissors Scissors { get; private set; } = null!;

    /// <summary>What can still be cut.</summary>
    public IEnumerable<MG621_Harvest_Crops> Crops => m_compCropsList.Where(static crop => !crop.IsMovingCrops);

    public MG621_Harvest_Enemy? Bee => m_compEnemy;

    public Tip? Advice =>
        m_compEnemy != null && !_knowsBees ? Tip.BeeComes : _hasCut && Scissors.IsHeld ? null : Tip.Drag;

    protected override bool HasLongCombos => true;

    /// <summary>So far to the right is there room for a word.</summary>
    static float Edge => float.Lerp(300, 440, MiniGameStage.RoomAtSides);

    protected override bool IsBusy =>
        _hasCut && (Scissors.IsFlying || _basket.IsMoving || m_compCropsList.Exists(static crop => crop.IsMovingCrops));

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_CROSS);
        m_prefabEnemyOrigin = MG_Enemy.Load(ENEMY_TYPE.MG_enemy_21_00)!;
        m_objEnemyTouchEff = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_shock_02_01);
        (m_objEff, m_objBadEff) = (eff_PT_Common.LoadParticle(PT_Light_00_00), eff_PT_Common.LoadParticle(PT_NG_01_00));
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_WD1_MG030_HASAMI, SE.SE_JYOUCHU_MARU_HYOUJI, SE.KELU4_MGCOM_FUKU,
            SE.SE_WD1_KYOTSU_BOFUN, SE.SE_WD1_MG519_HACHI, SE.SE_JYOUCHU_BATSU_HYOUJI, SE.KELU4_MGCOM_BOYON);
    }

    protected override void InitSet()
    {
        Scissors = HarvestScissors.Build(Field);
        _basket = HarvestBasket.Build(Field.Object);
    }

    protected override void JustStart()
    {
        Scissors.Loosen();
        // Who has understood would only be led to the rotten ones.
        var arrow = MG_Line.EntryWithObject(Scissors.Object, MG_LINE_PAT_NO.MG_LINE_PAT_CROSS)
            .When(() => !Scissors.IsHeld && !_basket.HasCaught, isReminder: true);
        arrow.Line360_3D(Scissors.Middle, MG_LINE_PAT_NO.MG_LINE_PAT_CROSS, new(90, 0, 0));
        arrow.CellLineScale_Per(ArrowSize, ArrowSize, ArrowSize);
    }

    protected override void Play()
    {
        bool isOver = HasTimeRunOut;
        Scissors.Run();
        if (!isOver) MoveScissors();
        foreach (var crop in m_compCropsList) crop.Run(m_fMovementBG);
        CheckCrops();
        _basket.Run();
        if (!isOver) MoveField();
        else if (!IsBusy) Scissors.Rest();
    }

    void MoveScissors()
    {
        Scissors.MovingScissors();
        if (Scissors.IsHeld) Field.MovingBGHeight(Scissors.HeldAt);
    }

    void MoveField()
    {
        m_fMovementBG = _pace.ScrollSpeed * qzSysDef.qzCOUNT_UP();
        Field.MovingBGWidth(m_fMovementBG);
        if (FrameCounter.Reaches(ref m_fInitCnt, _pace.RowFrames)) SetCrops();
        m_fEnemyInitCnt += qzSysDef.qzCOUNT_UP();
        if (m_compEnemy == null && m_fEnemyInitCnt >= _pace.BeeFrames) SetEnemy();
        CheckEnemy();
    }

    void SetCrops()
    {
        var (good, kind, bad) = _rows.Draw();
        Grow(kind, good);
        Grow(MG621_CROPS_TYPE.BAD, bad);
    }

    void Grow(MG621_CROPS_TYPE kind, int lane)
    {
        var place = new Vector3(EntersAt - Field.m_objBGW.LocalPosition.X, LanesApart * (lane - HarvestRows.I_LERN_MAX / 2), 0);
        m_compCropsList.Add(MG621_Harvest_Crops.Entry(Field, kind, place, HarvestBasket.VEC_POS_KAGO));
    }

    void CheckCrops()
    {
        for (int i = 0; i < m_compCropsList.Count; i++)
        {
            var crop = m_compCropsList[i];
            if (Scissors.CanCut && crop.IsHitBlade(F_CUT_RAD, Scissors.Blade)) Cut(crop);
            if (crop.IsEnd && crop.IsGood) _basket.Catch();
            if (!crop.IsEnd && !crop.IsOutArea) continue;
            // What nobody has cut stays on the field until it is out of sight.
            if (crop.IsMovingCrops) crop.Object.Destroy();
            else if (crop.IsGood) Miss();
            m_compCropsList.RemoveAt(i--);
        }
    }

    void Cut(MG621_Harvest_Crops crop)
    {
        _hasCut = true;
        Scissors.Snip();
        _pace = _pace.After(crop.IsGood ? 1 : -1);
        var place = MGMaker.GetScreenPos(crop.Object).WithZ(defineApl.Z_EFF);
        if (crop.IsGood)
        {
            SoundManager.playSEone(SE.SE_JYOUCHU_MARU_HYOUJI);
            var (rating, points) = CutRating.Of(crop.m_eType, Scissors.Reach);
            place.X = Math.Clamp(place.X, F_DISP_SCORE_EXCELLENT, Edge);
            Reward(points, rating, place with { Y = MathF.Min(place.Y + WordHeight, HighestWord) });
            qzParticle.SetScaleAll(eff_PT_Common.EntryParticle(m_objEff, PT_Light_00_00, m_objMainParent2D, place), SparkSize);
            return;
        }
        // Praise that still sounds would be wrong now, and there are only ten channels.
        SoundManager.stopSE(SE.SE_JYOUCHU_MARU_HYOUJI);
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        AddPoints(-I_SCORE_BAD);
        task_ChallengeCombo.ResetComboNum();
        place = place with { X = Math.Clamp(place.X, F_DISP_SCORE_LEFT, Edge), Y = MathF.Min(place.Y, HighestWord) };
        MG_NumberScore.SetDeductionDisp(m_objMainParent2D, place, -I_SCORE_BAD);
        qzParticle.SetScaleAll(
            eff_PT_Common.EntryParticle(m_objBadEff, PT_NG_01_00, Field.Object, crop.Object.LocalPosition), PuffSize);
        Caption.Say(Tip.Rotten);
        _basket.Shock();
    }

    void Miss()
    {
        task_ChallengeCombo.ResetComboNum();
        // Who isn't holding the scissors reads what to do with them instead.
        if (Scissors.IsHeld) Caption.Mention(Tip.Missed);
    }

    void SetEnemy()
    {
        m_fEnemyInitCnt = 0;
        m_compEnemy = MG621_Harvest_Enemy.Entry(m_prefabEnemyOrigin, Field);
        SoundManager.playSEone(SE.SE_WD1_MG519_HACHI);
    }

    void CheckEnemy()
    {
        if (m_compEnemy is not { } bee) return;
        bee.Run();
        if (Scissors.CanCut && bee.IsHitBlade(F_CUT_RAD, Scissors.Blade, Field)) KnockAway();
        if (!bee.IsEnd) return;
        bee.Object.Destroy();
        (m_compEnemy, _knowsBees) = (null, true);
    }

    void KnockAway()
    {
        SoundManager.stopSE(SE.SE_JYOUCHU_MARU_HYOUJI);
        SoundManager.stopSE(SE.SE_WD1_MG030_HASAMI);
        SoundManager.playSEone(SE.SE_JYOUCHU_BATSU_HYOUJI);
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        var place = MGMaker.GetScreenPos(Scissors.Object).WithZ(defineApl.Z_EFF);
        eff_EF_Shock_02.SetInit(m_objEnemyTouchEff, m_objMainParent2D, place, VEC_SCA_ENEMY_EFF);
        Scissors.KnockAway();
        Caption.Say(Tip.Bee);
        _basket.Shock();
        _knowsBees = true;
    }
}
