/*
 * Moves one fish through three steps: held, falling and gone. Run follows the pointer until the
 * touch ends, then lets the fish drop until it's below the scene. It doesn't destroy itself or
 * look for mouths; it only reports its state to its owner.
 */
namespace Kelu.MiniGames.MG613;

/// <summary>A fish: it follows the pointer, and falls when it is let go.</summary>
sealed class MG613_FeedCat_Feed : Component
{
    const float FIX_POSZ = 70, FIX_POSZ_HANDSOFF = -1.1f, FALL_SPD = 2, FALL_POSY_MAX = -45;

    /// <summary>What is let go above the fence falls behind it.</summary>
    const float FenceTop = 5;

    const float WriggleAngle = 11, WrigglesASecond = 3.2f, TumbleASecond = 200;

    const float ShortestDrag = 8;

    float _seconds;
    Vector3 _from;

    enum MG613_FEED_CMD { HAND, FALL, END }

    MG613_FEED_CMD Step { get; set; }

    public bool IsHeld => Step == MG613_FEED_CMD.HAND;

    public bool IsFalling => Step == MG613_FEED_CMD.FALL;

    /// <summary>It was let go elsewhere than it was taken.</summary>
    public bool WasDragged { get; private set; }

    /// <summary>It has fallen past everybody.</summary>
    public bool IsGone => Step == MG613_FEED_CMD.END;

    public static MG613_FeedCat_Feed Entry(SceneObject parent, int number)
    {
        var fish = FishArt.Fish(parent, number).Add<MG613_FeedCat_Feed>();
        // Must come before _from is noted, or the drag would be measured from the parent's origin
        // instead of the pointer.
        fish.Follow();
        fish._from = fish.Object.LocalPosition;
        return fish;
    }

    public void Run()
    {
        _seconds += Time.Delta;
        // Follow both moves the fish and tells whether it's still held. In the frame of letting go
        // the other branch is skipped, so the fall starts one frame later.
        if (IsHeld && !Follow()) LetGo();
        else if (IsFalling)
        {
            Object.LocalPosition -= new Vector3(0, FALL_SPD * qzSysDef.qzCOUNT_UP(), 0);
            Object.LocalAngles += new Vector3(0, 0, TumbleASecond * Time.Delta);
            if (Object.LocalPosition.Y <= FALL_POSY_MAX) Step = MG613_FEED_CMD.END;
        }
    }

    bool Follow()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return false;
        Object.Position = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Z, FIX_POSZ, touch.m_vec3Touch);
        Object.LocalAngles = new(0, 0, WriggleAngle * Maths.Sin(360 * WrigglesASecond * _seconds));
        return true;
    }

    void LetGo()
    {
        // Measured before the fish may change its depth below, since that jump alone could pass
        // for a drag.
        WasDragged = Vector3.Distance(Object.LocalPosition, _from) > ShortestDrag;
        if (Object.LocalPosition.Y > FenceTop)
            Object.Position = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Z, FIX_POSZ_HANDSOFF, qzInput.GetTpDat().m_vec3Touch);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        Step = MG613_FEED_CMD.FALL;
    }
}
