/*
 * Shows a crash and the grace time after it. Fail blocks the hands through IsFailed and starts
 * Crash, which moves the camera in, lets Scatter throw the present while the picture shakes, shows
 * it crushed, moves the camera back and calls Recover. Recover swaps IsFailed for IsFlashing, and
 * Run then calls Flash until the blinking is over. The game lets the road go on once it sees
 * IsFailed cleared.
 */
using static Kelu.Game.qzSysDef;

namespace Kelu.MiniGames.MG636;

// A crash knocks the present out of the hands and crushes it. For a while after it nothing can happen to them, and they are
// empty.
sealed partial class MG636_ScrollDeliver_Player
{
    const float HAND_ALPHA_FRAME = 90, HAND_ALPHA_CHANGE_FRAME = 2, HAND_ALPHA = 0.7f;
    const float FAILED_CAM_FRAME = 10, FailedDistance = 300, CAMERA_SHAKE_FRAME = 12;
    const int CAMERA_SHAKE_NUM = 3;
    const float HAND_FAILED_GIFT_MOVE_FRAME = 40, GiftHeight = 20, GiftTurn = 17, HAND_FAILED_HAND_FRAME = 5;

    static readonly Vector3 CAMERA_SHAKE_DIS = new(0, 32, 20), GIFT_NG_MOVE_DIV = new(0, -13, -48), HandSwing = new(7, 0, 14);

    static readonly Vector3 FailedView = new(300, 0, 0), GiftPlaceInHands = new(0, -8, 0);

    MeshRenderer[] _renderers = [];
    /// <summary>
    /// Resting places, index for index with _hands; Scatter swings out from them and Recover
    /// returns to them.
    /// </summary>
    Vector3[] _handPlaces = [];
    float m_fHandAlphaCnt;

    /// <summary>The template of the mark for what was crushed.</summary>
    public SceneObject? m_oFailed { get; set; }

    /// <summary>A crash is being shown.</summary>
    public bool IsFailed { get; private set; }

    /// <summary>
    /// While it holds, FindContact and GetClearPanel return null.
    /// </summary>
    public bool IsFlashing { get; private set; }

    /// <summary>
    /// The touch is dropped here because Run returns before FollowFinger while IsFailed holds.
    /// </summary>
    public void Fail()
    {
        (IsFailed, m_bTouch) = (true, false);
        StartRoutine(Crash());
    }

    IEnumerator<Wait> Crash()
    {
        var camera = SceneCameras.Main!;
        var view = qzMoveCamera.GetCameraData(camera);
        // It may be hidden after a throw, and Scatter runs only while it is active.
        m_oGift.Active = true;
        // Halves the X of the hands, so that hands at 60 give 30, and goes 20 further up the road.
        yield return Arrival(new(FailedDistance, Place * new Vector3(0.5f, 1, 1) - new Vector3(0, 0, 20), FailedView));

        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        StartRoutine(Scatter());
        var shake = qzMoveCamera.Entry_Shake(camera, CAMERA_SHAKE_DIS, CAMERA_SHAKE_FRAME, CAMERA_SHAKE_NUM)!;
        yield return Wait.Until(shake.Finish);

        (m_oGift.Active, _crushedGift.Active) = (false, true);
        // This is the end of Scatter's path, where its arc is back at 0. Hiding the present above
        // also ends Scatter if it is still under way.
        _crushedGift.LocalPosition = GiftPlaceInHands + GIFT_NG_MOVE_DIV;
        if (eff_Gusha.Entry(m_oFailed, MGMaker.GetScreenPos(_crushedGift).WithZ(defineApl.Z_EFF)) is { } mark)
        {
            mark.Set_AutoRelease(false);
            yield return Wait.Until(mark.IsEnd);
            mark.Release();
        }
        yield return Arrival(view);
        Recover();

        Wait Arrival(MOVE_CAMERA_PARA place)
        {
            var move = qzMoveCamera.Entry(camera, place, FAILED_CAM_FRAME, static (move, _) => move.Release())!;
            return Wait.Until(() => move == null || move.Get_End());
        }
    }

    /// <summary>The present flies off, and the hands reach after it.</summary>
    IEnumerator<Wait> Scatter()
    {
        for (float frames = 0; frames < HAND_FAILED_GIFT_MOVE_FRAME && m_oGift.Active;)
        {
            // Capped so that the last step lands exactly on a share of 1.
            frames = MathF.Min(frames + qzCOUNT_UP(), HAND_FAILED_GIFT_MOVE_FRAME);
            float share = frames / HAND_FAILED_GIFT_MOVE_FRAME, reach = MathF.Min(frames / HAND_FAILED_HAND_FRAME, 1);
            m_oGift.LocalPosition =
                GiftPlaceInHands + share * GIFT_NG_MOVE_DIV + new Vector3(0, GiftHeight * Maths.Sin(180 * share), 0);
            m_oGift.LocalAngles = new(GiftTurn * frames, 0, 0);
            for (int i = 0; i < _hands.Length; i++)
                _hands[i].LocalPosition = _handPlaces[i] + reach * HandSwing * new Vector3(i == 0 ? 1 : -1, 1, 1);
            yield return Wait.Frame;
        }
    }

    void Recover()
    {
        for (int i = 0; i < _hands.Length; i++) _hands[i].LocalPosition = _handPlaces[i];
        (m_oGift.LocalPosition, m_oGift.LocalAngles) = (GiftPlaceInHands, Vector3.Zero);
        _crushedGift.Active = false;
        (IsFailed, IsFlashing, m_fHandAlphaCnt) = (false, true, 0);
    }

    void Flash()
    {
        m_fHandAlphaCnt += qzCOUNT_UP();
        // At 90 frames this turns false, and the same call brings the present back and leaves the
        // hands opaque, as Run won't call again.
        IsFlashing = m_fHandAlphaCnt < HAND_ALPHA_FRAME;
        m_oGift.Active = !IsFlashing;
        // Pale for 2 frames, then opaque for 2: a count of 1 gives 0 and is pale, a count of 3
        // gives 1 and is not.
        bool isPale = IsFlashing && m_bScroll && (int)(m_fHandAlphaCnt / HAND_ALPHA_CHANGE_FRAME) % 2 == 0;
        foreach (var renderer in _renderers) renderer.Material.Color = Color.White.WithAlpha(isPale ? HAND_ALPHA : 1);
    }
}
