using static Kelu.Game.qzSysDef;

namespace Kelu.MiniGames.MG636;

/// <summary>The player's hands with a present between them. A finger slides them across the road.</summary>
sealed partial class MG636_ScrollDeliver_Player : Component
{
    const float HAND_SCA = 0.7f, DIV_X_HAND_LIMIT = 60, HAND_TOUCH_RANGE = 200, NOT_TOUCH_CNT = 3;
    const float HAND_UPDOWN_MAX = 3, UpDownSpeed = 3, GIFT_DISAPPEAR_FRAME = 10;

    /// <summary>What remains of the way to the finger after a frame.</summary>
    const float Lag = 0.6f;

    const float LeanPerWay = 1.1f, MostLean = 16;

    static readonly Vector3 HAND_POS = new(0, 16, 68), HAND_JUDGE_POS_FIX = new(0, 0, -12);

    /// <summary>What runs into things, from the middle of the hands.</summary>
    static readonly Bounds Volume = new(HAND_SCA * new Vector3(1.3f, 3.6f, -7), HAND_SCA * new Vector3(20, 53, 13));

    SceneObject _looks = null!, m_oGift = null!, _crushedGift = null!;
    SceneObject[] _hands = [];
    float m_fUpDownCnt, m_NotTouchCnt, m_fGiftWaitCnt, _lean;
    bool m_bFirstTouch, m_bTouch;

    /// <summary>They can be moved.</summary>
    public bool CanMove { get; set; }

    /// <summary>The road is moving, which lets them bob.</summary>
    public bool m_bScroll { get; set; }

    /// <summary>A finger has hold of them.</summary>
    public bool IsTouched => m_bTouch;

    public Vector3 Place => Object.LocalPosition;

    /// <summary>Deliveries are judged from here.</summary>
    public Vector3 GetJudgePos => Place + HAND_JUDGE_POS_FIX;

    public Vector3 GiftPlace => m_oGift.Position;

    public static MG636_ScrollDeliver_Player Entry(SceneObject parent)
    {
        var root = parent.AddChild("Player", HAND_POS).Scaled(HAND_SCA);
        var looks = root.AddChild("Looks");
        SceneObject[] hands = [PresentArt.Hand(looks, isLeft: true), PresentArt.Hand(looks, isLeft: false)];
        var player = root.Add(new MG636_ScrollDeliver_Player
        {
            _looks = looks, _hands = hands,
            m_oGift = PresentArt.Build(looks), _crushedGift = PresentArt.BuildCrushed(looks).Hidden(),
        });
        player._renderers = [.. looks.GetAllInTree<MeshRenderer>(includeInactive: true)];
        player._handPlaces = Array.ConvertAll(hands, static hand => hand.LocalPosition);
        player.m_oGift.LocalPosition = GiftPlaceInHands;
        return player;
    }

    /// <summary>The first panel within reach, even if it has its present already.</summary>
    public Panel? GetClearPanel(IReadOnlyList<Panel> panels, float reach)
    {
        for (int i = 0; i < panels.Count && !IsFlashing; i++)
            if (MGMaker.GetDistance(panels[i].Object.Position, GetJudgePos, MGM_DISTANCE.XZ) <= reach) return panels[i];
        return null;
    }

    /// <summary>The present has been thrown; the next one follows.</summary>
    public void HideGift()
    {
        m_oGift.Active = false;
        m_fGiftWaitCnt = 0;
    }

    /// <summary>The first thing that they run into now, which they do once each. Who blinks runs into nothing.</summary>
    public MG636_ScrollDeliver_Object? FindContact(IReadOnlyList<MG636_ScrollDeliver_Object> things)
    {
        MG636_ScrollDeliver_Object? first = null;
        for (int i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            bool touches = thing.Volume is { } volume && Touches(volume, thing.Object.Position);
            if (touches && !thing.IsTouched && !IsFlashing && !IsFailed) first ??= thing;
            thing.IsTouched = touches;
        }
        return first;
    }

    public bool Touches(Bounds volume, Vector3 place) =>
        (Volume with { Center = Volume.Center + Place }).Overlaps(volume with { Center = volume.Center + place });

    public void Run()
    {
        if (IsFailed) return;
        if (CanMove)
        {
            FollowFinger();
            if (!m_oGift.Active && !IsFlashing && FrameCounter.Reaches(ref m_fGiftWaitCnt, GIFT_DISAPPEAR_FRAME))
                m_oGift.Active = true;
        }
        if (IsFlashing) Flash();
        else if (m_bScroll) Bob();
        _looks.LocalAngles = new(0, 0, _lean *= MathF.Pow(Lag, qzCOUNT_UP()));
    }

    void FollowFinger()
    {
        if (!qzInput.IsTpDat())
        {
            m_bTouch = false;
            if (m_bFirstTouch && (m_NotTouchCnt -= qzCOUNT_UP()) <= 0) m_bFirstTouch = false;
            return;
        }
        var touched = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, HAND_POS.Y);
        if (!m_bFirstTouch)
        {
            var way = MGMaker.GetScreenPos(touched) - MGMaker.GetScreenPos(Object);
            m_bFirstTouch = new Vector2(way.X, way.Y).Length() <= HAND_TOUCH_RANGE;
            if (!m_bFirstTouch) return;
        }
        if (!m_bTouch) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        (m_bTouch, m_NotTouchCnt) = (true, NOT_TOUCH_CNT);
        float before = Place.X, target = Math.Clamp(touched.X, -DIV_X_HAND_LIMIT, DIV_X_HAND_LIMIT);
        float x = float.Lerp(target, before, MathF.Pow(Lag, qzCOUNT_UP()));
        Object.LocalPosition = Place with { X = x };
        _lean = Math.Clamp(_lean - LeanPerWay * (x - before), -MostLean, MostLean);
    }

    void Bob()
    {
        m_fUpDownCnt = (m_fUpDownCnt + UpDownSpeed * qzCOUNT_UP()) % 360;
        Object.LocalPosition = Place with { Y = HAND_POS.Y + HAND_UPDOWN_MAX * Maths.Sin(m_fUpDownCnt) };
    }
}
