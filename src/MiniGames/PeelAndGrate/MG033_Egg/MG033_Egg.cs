using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG033;

enum Tip { Crack, Loose }

/// <summary>
/// Peeling boiled eggs: each click on the shell deepens the cracks around a piece, which its neighbours share. A piece comes off
/// once all of its cracks are deep. This half sets the game up; the other peels.
/// </summary>
sealed partial class MG033_Egg : CookingGame
{
    public const int GOAL_SCORE_MAX = 3;

    const float FALL_TIME = 1, LandingSeconds = 0.12f;
    const int gameTime = 1800, CHALLENGE_TIME = 3000;

    static readonly Vector3 StartPlace = new(0, 30, 0), Place = new(0, 8, 0);

    /// <summary>The templates of the eggs, taken in turn.</summary>
    public SceneObject[] p_Obj = [];

    /// <summary>What falls onto the plate.</summary>
    public Gathering Crumbs = null!;

    /// <summary>The peeled ones, on a plate out of sight.</summary>
    public SceneObject[] Served = [];

    SceneObject? RES_CIRCLE_KIRA, pPowder_11_00, pPowder_11_01, pTouch, p_IngredMove, m_resMgItem;
    eff_PT_LightEx? SpreadTask;
    MG_Line m_LineTOUCH = null!;
    Intro _intro;

    enum Intro { Waiting, Falling, Over }

    protected override void Load()
    {
        m_LineTOUCH = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MG_Count.Load(m_objMainParent2D);
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira);
        pTouch = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        pPowder_11_00 = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_11_00);
        pPowder_11_01 = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_11_01);
        p_IngredMove = MG_IngredMove.Load();
        SoundManager.loadSE(CrackSound, PeelSound, LandSound);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        MakeEgg(StartPlace);
        m_resMgItem = PutOutItem(ItemName(0), _egg.Object);
        if (IsChallenge) SpreadTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : gameTime);
        MG_Count.SetInit(GOAL_SCORE_MAX);
    }

    /// <summary>The first egg drops into its cup.</summary>
    protected override bool PreMainFunc()
    {
        if (_intro == Intro.Waiting && HasArrived(m_resMgItem))
        {
            _intro = Intro.Falling;
            Tween.MoveToLocal(_egg.Object, Place, FALL_TIME, Ease.InSine).Then(Land);
        }

        return _intro == Intro.Over;
    }

    protected override void JustStart()
    {
        StartEgg();
        PointAtShell(atOnce: true);
    }

    protected override SceneObject[] Pictured => Served[0].Active ? [Served[0].Parent!] : [Crumbs.Object, _egg.Object];

    void Land()
    {
        SoundManager.playSE(LandSound);
        _intro = Intro.Over;
        Tween.ScaleTo(_egg.Object, new Vector3(1.06f, 0.93f, 1.06f), LandingSeconds, Ease.OutSine)
            .Then(() => Tween.ScaleTo(_egg.Object, Vector3.One, 2 * LandingSeconds, Ease.OutBack));
    }
}
