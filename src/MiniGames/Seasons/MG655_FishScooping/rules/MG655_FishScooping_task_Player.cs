/*
 * Takes the scoop from press to dip, lift and result, one step at a time. Run, called every frame,
 * moves m_iProc from Idle through Pressing and InWater to Lifted; from there the bowl comes, is
 * filled and goes, or the paper tears, or nothing happens, and PutAway leads back to Idle. The
 * caller learns of events through ScoopNews and must answer Lifted with SetSuccess before the next
 * Run, which reads the catch. HasShownHow moves the same scoop on the same clock, m_fTime, for the
 * demonstration.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Fish = Kelu.MiniGames.MG655.MG655_FishScooping_task_Fish;

namespace Kelu.MiniGames.MG655;

/// <summary>What has just happened to the scoop.</summary>
enum ScoopNews { None, EnteredWater, Lifted, FishLanded, CatchShown, Torn }

/// <summary>
/// The paper scoop, whose handle is where the pointer is. Held down for a moment, it enters the water. When it is let go, it tips
/// what is in it into the bowl; its paper tears if it has been in the water for too long and comes out empty.
/// </summary>
sealed class MG655_FishScooping_task_Player : Component
{
    public const float F_RAD_POI = 95, F_TIME_POI_SINK = 10, F_TIME_NO_BAD = 30;

    const float F_POS_POI_UP_Y = 3, F_POS_POI_UP_Z = -20, DepthInWater = -5, F_POS_VESSEL_ADD_X = -120, F_LIMIT_GUSHA_TOP = 40;
    const float F_TIME_VESSEL_MOVE = 10, F_TIME_GUID = 150, HighestPlace = 120, FrameInFront = -7;
    const SE Touching = SE.SE_1ST_FINGER_TEST, Dipping = SE.SE_KYOTSU_MIZU_NI_HAIRU, Pouring = SE.SE_MOYACHI_CHIGIRI_UGOKASU;

    /// <summary>
    /// The middle of the paper lies 110 above the handle, which is the part that follows the
    /// pointer.
    /// </summary>
    static readonly Vector3 VEC_POS_POI_PARENT = new(0, -100, DepthInWater), VEC_POS_POI_CENTER = new(0, 110, 0);
    static readonly Vector3 VEC_POS_VESSEL = new(840, 100, -10);
    static readonly Color COLOR_POI_BLUE = new Color32(160, 240, 255), Hanging = Color.White.WithAlpha(0.5f);

    SceneObject m_objPoiParent = null!, m_objPoiFlat = null!, m_objPoiSlope = null!, m_objVessel = null!, _shadow = null!;
    SpriteRenderer _frame = null!, _paper = null!;
    ParticleEmitter _ripples = null!;
    CatchBalloon _balloon = null!;
    SceneObject? m_prefabHeart, m_prefabGusha;
    eff_PT_LightEx m_compKira = null!;
    MG_Line? m_compYaji;
    eff_Gusha m_compGusha = null!;
    IReadOnlyList<Fish> m_compCatchList = [];
    Vector3 m_vecPosStartVessel;
    Step m_iProc;
    float m_fTime;
    bool m_bNicePlay;

    /// <summary>
    /// The order counts: IsTouchOn takes everything up to InWater as still in the player's hand, so
    /// a new step must go on the right side of it.
    /// </summary>
    enum Step { Idle, Pressing, InWater, Lifted, BowlComes, Pour, BowlGoes, Tear }

    /// <summary>Touches are allowed.</summary>
    public bool m_bTouchOn { get; set; }

    /// <summary>Nothing is being shown that the end of the time must wait for.</summary>
    public bool IsTouchOn => m_iProc <= Step.InWater;

    public bool IsInWater => m_iProc == Step.InWater;

    /// <summary>The middle of the paper.</summary>
    public SceneObject m_objPoiCenter { get; private set; } = null!;

    public static MG655_FishScooping_task_Player Entry(SceneObject parent, Vector3 place, eff_PT_LightEx sparkles)
    {
        var root = Ui.Group(parent, "Player", place.X, place.Y, place.Z);
        var scoop = Ui.Group(root, "Poi").At(VEC_POS_POI_PARENT);
        var middle = Ui.Group(scoop, "CenterLocate").At(VEC_POS_POI_CENTER);
        var flat = Ui.Group(middle, "Flat");
        var player = root.Add(new MG655_FishScooping_task_Player
        {
            m_objPoiParent = scoop, m_objPoiCenter = middle, m_objPoiFlat = flat, m_compKira = sparkles,
            _shadow = Ui.Image(flat, ScoopArt.Shadow, 14, -34).Object,
            _paper = Ui.Image(flat, ScoopArt.Sheet),
            _frame = Ui.Image(Ui.Group(flat, "Front", z: FrameInFront), ScoopArt.Frame),
            m_objPoiSlope = Ui.Image(middle, ScoopArt.Tipped).Object,
            m_objVessel = Ui.Image(root, ScoopArt.Bowl).Object,
            _ripples = Ui.Group(root, "Ripples", z: -7).Add(Ripples()),
            _balloon = new(root),
            m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00),
            m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha),
        });
        SoundManager.loadSE(Touching, Dipping, Pouring);
        // Hides the pictures just built and sets the step to Idle.
        player.PutAway();
        return player;
    }

    /// <summary>Dips twice while a hand presses, and answers when that is over.</summary>
    public bool HasShownHow()
    {
        if (m_compYaji == null)
        {
            Take();
            m_compYaji = MG_Line.PointAt(Object, m_objPoiParent.Position, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);
            m_compYaji.UseFreePass();
        }
        // Down from frame 20 to 60 and from 100 to 140, out of 150 in all.
        bool isDown = m_fTime is > 20 and <= 60 or > 100 and <= 140;
        // The paper's colour tells whether the scoop is down already, so it is only moved when
        // that changes. Show is used instead of Sink, which leaves out sound and ripples.
        if (isDown != (_paper.Color == COLOR_POI_BLUE))
        {
            if (isDown) Show(DepthInWater, COLOR_POI_BLUE);
            else Lift();
        }
        if (!FrameCounter.Reaches(ref m_fTime, F_TIME_GUID)) return false;
        m_compYaji.Release();
        PutAway();
        return true;
    }

    /// <summary>Every frame of play.</summary>
    public ScoopNews Run()
    {
        _balloon.Run();
        // Forbidding touches looks the same as letting go: a scoop in the water is then lifted and
        // can still catch. Cancel takes it back without that.
        var finger = m_bTouchOn ? PlaceOfFinger() : null;
        // From Lifted on the scoop stays put, because the bowl's path is worked out from its
        // place.
        if (finger is { } place && IsTouchOn) MoveTo(place);
        // The arms are tried in order, and a step whose condition isn't met yet falls to the last
        // one and goes on next frame. Letting go is tested before the sinking time, so a short
        // press is put away without ever touching the water.
        var news = m_iProc switch
        {
            Step.Idle when finger != null && qzSysDef.qzCOUNT_UP() > 0 => Press(),
            Step.Pressing when finger == null => PutAway(),
            Step.Pressing when FrameCounter.Reaches(ref m_fTime, F_TIME_POI_SINK) => EnterWater(),
            Step.InWater => Wait(isHeld: finger != null),
            Step.Lifted => LookIntoIt(),
            Step.BowlComes when SlideBowl(m_vecPosStartVessel, PlaceOfBowl()) => Pour(),
            Step.Pour when m_compCatchList.All(static fish => fish.IsInBowl) => Praise(),
            Step.BowlGoes when SlideBowl(PlaceOfBowl(), m_vecPosStartVessel) => PutAway(ScoopNews.CatchShown),
            Step.Tear when m_compGusha.IsEnd() => ThrowAway(),
            _ => ScoopNews.None,
        };
        // Comes after the switch so that a scoop put away in this very frame already hangs at the
        // pointer again.
        if (m_iProc == Step.Idle) Hang();
        return news;
    }

    /// <summary>What was in the scoop when it was lifted.</summary>
    public void SetSuccess(IReadOnlyList<Fish> fish, bool isNice) => (m_compCatchList, m_bNicePlay) = (fish, isNice);

    /// <summary>Takes back a scoop that hasn't been lifted yet.</summary>
    public void Cancel()
    {
        // Once lifted, the scoop plays its result to the end.
        if (IsTouchOn) PutAway();
    }

    /// <summary>The number of fish that were in it.</summary>
    public void HideCount() => _balloon.Hide();

    static Vector2? PlaceOfFinger()
    {
        var finger = qzInput.GetTpDat();
        // A touch that ends in this frame already counts as let go.
        return finger.m_bTouchOn && !finger.m_bTouchOn_Ended ? InTank(finger.m_vec3Touch) : null;
    }

    static Vector2 InTank(Vector3 finger) => qzScreenUtil.GetTouchWorldPos(
        qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, finger, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!).XY;

    static ParticleEmitter Ripples() => new()
    {
        Sprites = [ParticleSprites.Ring], PlaysAtOnce = false, MaxParticles = 8, Lifetime = (0.5f, 0.8f), Size = (250, 330),
        Speed = 0, SizeOverLife = [0.6f, 1], AlphaOverLife = [0.8f, 0],
    };

    /// <summary>
    /// Depth is left alone, since it belongs to Show. With the handle held at 120 or lower, the
    /// middle of the paper gets no higher than 230.
    /// </summary>
    void MoveTo(Vector2 place) =>
        m_objPoiParent.LocalPosition = new(place.X, MathF.Min(place.Y, HighestPlace), m_objPoiParent.LocalPosition.Z);

    /// <summary>Who uses a mouse sees where it would dip.</summary>
    void Hang()
    {
        var pointer = m_bTouchOn ? qzInput.GetPointer() : null;
        m_objPoiFlat.Active = pointer != null;
        if (pointer is not { } place) return;
        MoveTo(InTank(place.WithZ(0)));
        Show(F_POS_POI_UP_Z, Hanging);
    }

    /// <summary>
    /// The clock isn't reset here: PutAway, the one way back to Idle, has set it to 0.
    /// </summary>
    ScoopNews Press()
    {
        Take();
        SoundManager.playSEone(Touching);
        m_iProc = Step.Pressing;
        return ScoopNews.None;
    }

    void Take()
    {
        m_objPoiFlat.Active = true;
        Lift();
    }

    void Lift() => Show(F_POS_POI_UP_Z, Color.White);

    void Sink()
    {
        Show(DepthInWater, COLOR_POI_BLUE);
        SoundManager.playSEone(Dipping);
        Ripple();
    }

    /// <summary>
    /// Depth, tint and shadow change together here. The shadow shows only if the depth equals
    /// F_POS_POI_UP_Z exactly, so a raised scoop must be given that constant.
    /// </summary>
    void Show(float depth, Color color)
    {
        m_objPoiParent.LocalPosition = m_objPoiParent.LocalPosition with { Z = depth };
        _paper.Color = color;
        _frame.Color = Color.Lerp(Color.White, color, 0.3f);
        _shadow.Active = depth == F_POS_POI_UP_Z;
    }

    void Ripple()
    {
        _ripples.Object.LocalPosition = m_objPoiCenter.Position.XY.WithZ(_ripples.Object.LocalPosition.Z);
        _ripples.Emit(2);
    }

    ScoopNews EnterWater()
    {
        Sink();
        m_iProc = Step.InWater;
        return ScoopNews.EnteredWater;
    }

    ScoopNews Wait(bool isHeld)
    {
        m_fTime += qzSysDef.qzCOUNT_UP();
        if (isHeld) return ScoopNews.None;
        // Forgets the last catch before the lift is reported; otherwise, without a new SetSuccess,
        // the old fish would be poured again.
        m_compCatchList = [];
        m_iProc = Step.Lifted;
        return ScoopNews.Lifted;
    }

    ScoopNews LookIntoIt()
    {
        Ripple();
        // Read before the clock is cleared, which the bowl's slide needs at 0. Fish count for more
        // than time: with m_fTime at 40, a scoop with one fish fetches the bowl and an empty one
        // tears. Empty at 20, it is simply put away.
        bool isTorn = m_fTime >= F_TIME_NO_BAD;
        m_fTime = 0;
        if (m_compCatchList.Count == 0 && !isTorn) return PutAway();
        Lift();
        m_objPoiParent.LocalPosition += new Vector3(0, F_POS_POI_UP_Y, 0);
        return m_compCatchList.Count > 0 ? FetchBowl() : Tear();
    }

    ScoopNews FetchBowl()
    {
        var scoop = m_objPoiParent.LocalPosition;
        // The bowl comes from the side away from the scoop. For a scoop at (50, 20) it starts at
        // (-840, 120) and stops at x = -70; for one at x = -50 it starts at 840.
        m_vecPosStartVessel = VEC_POS_VESSEL + new Vector3(0, scoop.Y, 0);
        if (scoop.X >= 0) m_vecPosStartVessel.X *= -1;
        m_objVessel.LocalPosition = m_vecPosStartVessel;
        m_objVessel.Active = true;
        m_iProc = Step.BowlComes;
        return ScoopNews.None;
    }

    /// <summary>
    /// Only X differs from the start, so the bowl slides level, both coming and going.
    /// </summary>
    Vector3 PlaceOfBowl() => m_vecPosStartVessel with { X = m_objPoiParent.LocalPosition.X + F_POS_VESSEL_ADD_X };

    bool SlideBowl(Vector3 from, Vector3 to)
    {
        m_fTime += qzSysDef.qzCOUNT_UP();
        // Clamped, so a long frame can't carry the bowl past its goal.
        m_objVessel.LocalPosition = Vector3.Lerp(from, to, Maths.Clamp01(m_fTime / F_TIME_VESSEL_MOVE));
        if (m_fTime < F_TIME_VESSEL_MOVE) return false;
        // Ready for the next slide, as coming and going share this clock.
        m_fTime = 0;
        return true;
    }

    ScoopNews Pour()
    {
        m_objPoiFlat.Active = false;
        m_objPoiSlope.Active = true;
        // The fish leap by their own updates; Run stays in Pour until each says IsInBowl.
        foreach (var fish in m_compCatchList) fish.MoveVessel(m_objVessel);
        SoundManager.playSEone(Pouring);
        m_iProc = Step.Pour;
        return ScoopNews.None;
    }

    ScoopNews Praise()
    {
        eff_PT_ox.SpreadHearts(m_prefabHeart, m_objVessel.Position.WithZ(defineApl.Z_EFF), size: 0.8f);
        if (m_bNicePlay) m_compKira.EntryPTLightEx(m_objVessel);
        // A single fish gets hearts but no number.
        if (m_compCatchList.Count > 1) _balloon.Show(m_compCatchList.Count, m_objPoiCenter.Position);
        m_iProc = Step.BowlGoes;
        return ScoopNews.FishLanded;
    }

    ScoopNews Tear()
    {
        var middle = m_objPoiCenter.Position.WithZ(defineApl.Z_EFF);
        m_compGusha = eff_Gusha.Entry(
            m_prefabGusha!, middle, in_eDirect: middle.Y > F_LIMIT_GUSHA_TOP ? eEF_GUSHA_DIRECT.DR : eEF_GUSHA_DIRECT.UR);
        // The effect must outlive its end, because Run asks it IsEnd each frame; ThrowAway
        // releases it.
        m_compGusha.Set_AutoRelease(false);
        _paper.Sprite = ScoopArt.TornSheet;
        m_iProc = Step.Tear;
        return ScoopNews.Torn;
    }

    ScoopNews ThrowAway()
    {
        m_compGusha.Release();
        return PutAway();
    }

    /// <summary>
    /// Undoes whatever any step has shown, the torn paper included, and passes the news through so
    /// that an arm of Run can finish and report at once.
    /// </summary>
    ScoopNews PutAway(ScoopNews news = ScoopNews.None)
    {
        m_objPoiFlat.Active = m_objPoiSlope.Active = m_objVessel.Active = false;
        _paper.Sprite = ScoopArt.Sheet;
        (m_fTime, m_iProc) = (0, Step.Idle);
        return news;
    }
}
