using static Kelu.Game.eMATH_PLANE_DEF;
using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG002;

// The hand of the player, and the guide that shows it the way until the first piece is served.
sealed partial class MG002_Ageru_Sub
{
    const int Nobody = -1;

    /// <summary>A piece is carried low over the trays, so that it falls where the finger is, and high over the pot.</summary>
    const float LowHand = 6.5f, HighHand = 14.6f;

    /// <summary>Between these places it is lifted; the pot stands at 0.</summary>
    const float LiftFrom = -18, LiftTo = -13.2f;

    public MG_Line Drag = null!, DragPoint = null!;

    /// <summary>The number of the piece that the guide points at.</summary>
    int m_iYaji_FoodID = Nobody;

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

    public bool IsPointedAt(MG002_Ageru_Food food) => m_iYaji_FoodID == food.GetEntryID();

    public bool IsGuideFree => m_iYaji_FoodID == Nobody;

    public void PointAt(MG002_Ageru_Food food) => m_iYaji_FoodID = food.GetEntryID();

    /// <summary>Lets the guide go if it is this piece's.</summary>
    public void ReleaseGuide(MG002_Ageru_Food food)
    {
        if (!IsPointedAt(food)) return;
        m_iYaji_FoodID = Nobody;
        setMGLine(INST_OUT, INST_OUT);
    }

    /// <summary>The guide is only for learning.</summary>
    public void setMGLine(INST_CHANGE_COMMAND drag, INST_CHANGE_COMMAND point)
    {
        if (m_iFoodSuccessCnt > 0) return;
        Drag.Change(drag);
        DragPoint.Change(point);
    }

    /// <summary>The first arrow starts on the piece that lies nearest.</summary>
    public void PointFromTray()
    {
        var first = m_listFood.FindLast(static food => food.IsRaw);
        if (first != null) ShowWay(first.Object.Position, OverPot);
    }

    public void PointToServingTray(MG002_Ageru_Food food) =>
        ShowWay(food.Object.GetInTree<Collider>()!.Bounds.Center, OverServingTray);

    void ShowWay(Vector3 from, Vector3 to)
    {
        if (m_iFoodSuccessCnt > 0) return;

        // The arrow lies level, and ends where the player sees the target.
        var end = UnderSpotOf(to, from.Y);
        MG_Line.DragPointLine_3D(Drag, DragPoint, from, end, Vector3.Zero, Vector3.Zero, Vector3.Zero, eMATH_PLANE_XZ);
        Drag.StretchTo(end);
    }
}
