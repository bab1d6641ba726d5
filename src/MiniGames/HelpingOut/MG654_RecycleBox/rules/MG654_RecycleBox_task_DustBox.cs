/*
 * Gives a bin its behaviour in the game, while Muncher gives it body and face. It drops in as soon
 * as it starts and sets HasLanded at the end, for which the game waits before it calls Open. After
 * that the game calls Take or Refuse for each piece that arrives. Refuse keeps IsUpset up while
 * the bin recovers, and the game gives touch back only when it is down. Heart, CrushMark and
 * Sparkle are lent by the game and have to be set before the first piece arrives.
 */
namespace Kelu.MiniGames.MG654;

/// <summary>A bin that drops in, opens its lid for one kind of rubbish, and relishes or refuses what it gets.</summary>
sealed class MG654_RecycleBox_task_DustBox : Component
{
    const float F_POS_INIT = 100, POS_Z = -55, PlacesApart = 48;
    const float F_TIME_FALL_IN = 15, F_TIME_BOFUN = 0.1f, F_TIME_BOFUN_SUCCESS = 0.07f, F_TIME_WARNING_BAD = 20;
    const float F_ROT_OPEN = 240, F_TIME_OPEN = 20, HeartSize = 0.4f, SparkleZ = -5;

    /// <summary>So often it burps.</summary>
    const int MealsABurp = 6;

    const float SecondsToBurp = 0.5f;

    static readonly Vector3 MouthOfBin = new(0, 26, 0);
    static readonly Vector3 VEC_BOFUN_FIRST = new(1.2f, 0.8f, 1.2f), VEC_BOFUN_END = new(0.9f, 1.1f, 0.9f);
    static readonly Vector3 VEC_BOFUN_AD = new(1.1f, 0.9f, 1.1f), VEC_POS_WARNING_BAD = new(10, 0, 0);
    static readonly Vector3 HeartOffset = new(0, 245, 0), VEC_POS_KIRA_OFFSET = new(0, 120, 0);

    /// <summary>
    /// Squashing and shaking are done to this inner object, so they don't get in the way of the
    /// root, which the fall moves.
    /// </summary>
    SceneObject m_objMain = null!;
    Muncher _muncher = null!;
    SceneObject? _breath;
    int _eaten;

    public DUST_TYPE Type { get; private set; }

    public DUST_POS Place { get; private set; }

    public bool HasLanded { get; private set; }

    /// <summary>It has got something that it doesn't take, and isn't over it yet.</summary>
    public bool IsUpset { get; private set; }

    public SceneObject? Heart { get; set; }

    public SceneObject? CrushMark { get; set; }

    public eff_PT_LightEx Sparkle { get; set; } = null!;

    /// <summary>
    /// LEFT is at x = 48, CENTER at 0 and RIGHT at -48, in the same order as the pieces in front.
    /// </summary>
    public static Vector3 PlaceOf(DUST_POS place) => new(PlacesApart * (1 - (int)place), 0, POS_Z);

    public static MG654_RecycleBox_task_DustBox Entry(SceneObject parent, DUST_TYPE type, DUST_POS place)
    {
        var root = parent.AddChild("DustBox", PlaceOf(place) with { Y = F_POS_INIT });
        var main = root.AddChild("Main");
        return root.Add(new MG654_RecycleBox_task_DustBox
        {
            Type = type, Place = place, m_objMain = main, _muncher = Muncher.Build(main, type),
        });
    }

    public static void LoadSounds()
    {
        SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_KYOTSU_CHAKUCHI1, SE.SE_CHANTOKIROU_FAIL,
            SE.SE_GOCHISOU_EAT, SE.SE_GNOCCHI_TSUKURU_TSUBUSU);
        task_ModelWarning.LoadSEDef();
    }

    public void Open() => StartRoutine(SwingLid());

    /// <summary>It gets what it likes.</summary>
    /// <param name="rubbish">Its model, which it swallows.</param>
    public void Take(SceneObject rubbish, bool sparkles)
    {
        SoundManager.playSEone(SE.SE_KYOTSU_CHAKUCHI1);
        task_Bofun.Entry(Object, m_objMain, VEC_BOFUN_FIRST, VEC_BOFUN_END, F_TIME_BOFUN_SUCCESS, SE.SE_NONE, 1, bKill: true);
        _muncher.Munch(rubbish);
        // Counts only what it likes, so the 6th and 12th meals bring a burp, half a second later
        // when the chewing is over.
        if (++_eaten % MealsABurp == 0) After(SecondsToBurp, Burp);
        eff_PT_ox.SpreadHearts(Heart, (Seen + HeartOffset).WithZ(defineApl.Z_EFF), HeartSize);
        // Hearts come for every success, sparkles only for a quick one.
        if (!sparkles) return;
        Sparkle.SetZ(SparkleZ);
        Sparkle.EntryPTLightEx(Object, VEC_POS_KIRA_OFFSET);
    }

    public void Refuse() => StartRoutine(ShakeOff());

    protected override void OnStarted()
    {
        _breath = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_02_00);
        StartRoutine(DropIn());
    }

    /// <summary>
    /// Where the bin is on the screen, for effects that are placed there and not in the scene.
    /// </summary>
    Vector3 Seen => MGMaker.GetScreenPos(Object).WithZ(0);

    void Burp()
    {
        // In the half second since the meal a wrong piece may have come, and the refusal must not
        // be broken off by a burp.
        if (IsUpset) return;
        SoundManager.playSEone(SE.SE_GNOCCHI_TSUKURU_TSUBUSU);
        _muncher.Burp();
        qzParticle.Entry(_breath, Object.PointToWorld(MouthOfBin), in_bAutoKill: true);
    }

    IEnumerator<Wait> DropIn()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        yield return Wait.Until(task_ModelCircleJump.Entry(Object, PlaceOf(Place), 0, F_TIME_FALL_IN).Finish);

        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        // With bKill false, as the routine holds on to the bounce, asks whether it has ended and
        // releases it itself.
        var bounce = task_Bofun.Entry(
            Object, m_objMain, VEC_BOFUN_FIRST, VEC_BOFUN_END, F_TIME_BOFUN, SE.SE_NONE, 1, bKill: false);
        m_objMain.LocalScale = VEC_BOFUN_AD;
        yield return Wait.Until(bounce.isEnd);
        bounce.Release();
        // Only after the bounce, so the lids don't open while a bin is still wobbling.
        HasLanded = true;
    }

    IEnumerator<Wait> SwingLid()
    {
        // Fast at first and then slowing down: 360 at the start, about 275 half way through the
        // time, and 240 at the end, which is 120 degrees open.
        yield return FrameCounter.Over(
            F_TIME_OPEN, share => _muncher.LidAngle = 360 + (F_ROT_OPEN - 360) * Maths.Sin(90 * share));
    }

    IEnumerator<Wait> ShakeOff()
    {
        IsUpset = true;
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        _muncher.Refuse();
        task_ModelWarning.EntryPlay(m_objMain, VEC_POS_WARNING_BAD, F_TIME_WARNING_BAD);
        // The bin is upset for as long as the mark lasts. If there is no mark, nothing is waited
        // for and it is over it at once.
        if (eff_Gusha.Entry(CrushMark, Seen with { Y = 0 }) is { } mark) yield return Wait.Until(mark.IsEnd);
        IsUpset = false;
    }
}
