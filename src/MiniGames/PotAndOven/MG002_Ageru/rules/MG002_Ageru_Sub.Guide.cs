using static Kelu.Game.eMATH_PLANE_DEF;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG002;

// The hand of the player, and the guide that shows it the way until the first piece is served.
sealed partial class MG002_Ageru_Sub
{
    /// <summary>A piece is carried low over the trays, so that it falls where the finger is, and high over the pot.</summary>
    const float LowHand = 6.5f, HighHand = 14.6f;

    /// <summary>Between these places it is lifted; the pot stands at 0.</summary>
    const float LiftFrom = -18, LiftTo = -13.2f;

    MG_Line _drag = null!, _target = null!;

    /// <summary>Whose way the arrows show.</summary>
    MG002_Ageru_Food? _guided;

    /// <summary>Until one is served: the piece in the hand, or else a golden one, or else the first to go in.</summary>
    MG002_Ageru_Food? Guided => m_iFoodSuccessCnt > 0 ? null
        : m_objTouch_Food != null ? Advice is Tip.Fry or Tip.Serve ? m_objTouch_Food : null
        : m_listFood.Find(static food => food.IsRipe)
        ?? (m_listFood.Exists(static food => food.IsFrying || food.IsFalling) ? null
            : m_listFood.FindLast(static food => food.IsRaw));

    static Vector3 Under(Vector3 finger, float height) =>
        qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Y, height, finger);

    static Vector3 UnderSpotOf(Vector3 place, float height)
    {
        var finger = SceneCameras.Main!.WorldToScreen(place);
        return Under(new(finger.X, finger.Y, 0), height);
    }

    /// <summary>Where a piece hangs whose finger is there on the screen.</summary>
    public Vector3 PlaceInHand(Vector3 finger)
    {
        float lift = Maths.SmoothStep(LiftFrom, LiftTo, Under(finger, LowHand).X - m_objFoodOya.Position.X);
        return Under(finger, Maths.Lerp(LowHand, HighHand, lift));
    }

    /// <summary>Low over the trays, at the same spot of the screen as this place.</summary>
    public static Vector3 OverTrays(Vector3 place) => UnderSpotOf(place, LowHand);

    /// <summary>Where a piece must hang to fall into the oil.</summary>
    public Vector3 OverPot => m_objFoodOya.Position + HighHand * Vector3.UnitY;

    public Vector3 OverServingTray => ServingTray.Position.WithY(LowHand);

    void MakeGuide()
    {
        _drag = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG).When(() => _guided != null && m_objTouch_Food == null);
        _target = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG_POINT)
            .When(() => _guided != null && m_objTouch_Food == _guided);
    }

    void FollowGuide()
    {
        if (Guided == _guided) return;

        _guided = Guided;
        if (_guided == null) return;

        // The arrow lies level, and ends where the player sees the target.
        var from = _guided.Object.GetInTree<Collider>()!.Bounds.Center;
        var end = UnderSpotOf(_guided.IsGolden ? OverServingTray : OverPot, from.Y);
        MG_Line.DragPointLine_3D(_drag, _target, from, end, Vector3.Zero, Vector3.Zero, Vector3.Zero, eMATH_PLANE_XZ);
        _drag.LeadTo(end);
    }
}
