using static Kelu.MiniGames.MG649.MG649_LEVER_TYPE;

namespace Kelu.MiniGames.MG649;

/// <summary>Where a row sends what runs into its bars: to the lane at the player's left, or to that at the right.</summary>
enum MG649_LEVER_TYPE { LEFT, RIGHT }

/// <summary>
/// A row of switch points with the lever that turns them. Its two bars lie across two of the three lanes, and push what runs into
/// them over the bridge to the next lane.
/// </summary>
sealed class MG649_SortVege_Lever : Component
{
    const float MAIN_POS_X = -138, LEVER_ROT = 30, COMMON_FRAME = 10, FadeFrames = 5;
    const float ASSORT_ROT_RANGE_RAD_Y = 13, ASSORT_LANE_POS_X = 50, ASSORT_POS_Y = 1.5f;
    const float BounceSeconds = 0.05f;

    /// <summary>Half the size of a bar, as vegetables feel it.</summary>
    static readonly Vector2 BarReach = new(25.5f, 3.5f);

    const string LEVER_NAME = "Lever";

    /// <summary>The whole row takes clicks, up to where the next one begins.</summary>
    static readonly Vector3 COLLIDER_CENTER = new(115, 6, 0), COLLIDER_SIZE = new(265, 12, 40);

    /// <summary>So does the lever, which stands out before the row behind it.</summary>
    static readonly Vector3 LeverCenter = new(0, 8, 0), LeverSize = new(56, 64, 26);

    static readonly Vector3 ASSORT_BAR_IMPACT = new(0.9f, 1, 0.9f);

    readonly SceneObject[] m_oAssortBar = new SceneObject[2], m_oBarDummy = new SceneObject[2];
    readonly Bridge[] _bridges = new Bridge[2];

    SceneObject p_oLever = null!;
    task_Bofun? m_tkImpact;
    float _frames;
    bool _takesClicks;

    public MG649_LEVER_TYPE Type { get; private set; }

    public bool IsChanging { get; private set; }

    /// <summary>Clicked since the game last asked.</summary>
    public bool IsTouched { get; private set; }

    /// <summary>The switch came to its end in this frame.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>Where it is seen, and clicked.</summary>
    public SceneObject Knob { get; private set; } = null!;

    float Turn => Type == LEFT ? -ASSORT_ROT_RANGE_RAD_Y : ASSORT_ROT_RANGE_RAD_Y;

    public static MG649_SortVege_Lever Entry(SceneObject field, int row)
    {
        float z = MG649_SortVege.RowZ(row);
        var root = field.AddChild(LEVER_NAME, new(MAIN_POS_X, 0, z));
        root.Add(new BoxCollider { Center = LeverCenter, Size = LeverSize });
        root.Add(new BoxCollider { Center = COLLIDER_CENTER, Size = COLLIDER_SIZE });
        var lever = new MG649_SortVege_Lever { p_oLever = LeverArt.Build(root, row) };
        for (int i = 0; i < 2; i++)
        {
            lever._bridges[i] = Bridge.Build(field, new(ASSORT_LANE_POS_X - 2 * ASSORT_LANE_POS_X * i, ASSORT_POS_Y, z));
            lever.m_oAssortBar[i] = BarArt.Build(field, row).At(0, ASSORT_POS_Y, z);
            lever.m_oBarDummy[i] = BarArt.Build(field, row).Hidden();
        }
        lever.Knob = lever.p_oLever.AddChild("Knob", LeverArt.Knob);
        lever.PlaceBars();
        lever.Swing(1);
        return root.Add(lever);
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_WD1_KYOTSU_HAMARU, SE.SE_HOTDOG_TE_UGOKASU);

    /// <summary>From now on it can be clicked.</summary>
    public void SetStart() => _takesClicks = true;

    public void SetChange()
    {
        IsTouched = false;
        m_tkImpact?.Release(true);
        m_tkImpact = null;
        for (int i = 0; i < 2; i++)
        {
            var (bar, left) = (m_oAssortBar[i], m_oBarDummy[i]);
            (left.LocalPosition, left.LocalRotation, left.Active) = (bar.LocalPosition, bar.LocalRotation, true);
        }
        Type = Type == LEFT ? RIGHT : LEFT;
        PlaceBars();
        Swing(0);
        (IsChanging, _frames) = (true, 0);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
    }

    /// <summary>The bridge from a lane to the one beside it.</summary>
    public SceneObject BridgeFrom(int lane) => _bridges[(lane == 1) == (Type == RIGHT) ? 1 : 0].Object;

    /// <summary>Lets a bar give way to what has run into it.</summary>
    public void SetImpact(int bar)
    {
        m_tkImpact?.Release(true);
        m_tkImpact = task_Bofun.Entry_Relative(
            Object, m_oAssortBar[bar], ASSORT_BAR_IMPACT, Vector3.One, BounceSeconds, SE.SE_NONE, 0, bKill: false);
    }

    /// <summary>The bar that something round touches, if any.</summary>
    /// <param name="place">On the field, as are the lengths.</param>
    public int? BarAt(Vector3 place, float radius)
    {
        for (int i = 0; i < 2; i++)
        {
            var way = place - m_oAssortBar[i].LocalPosition;
            var asTheBarLies = new Vector2(way.X, way.Z).Rotated(Turn);
            var apart = Vector2.Max(Vector2.Abs(asTheBarLies) - BarReach, Vector2.Zero);
            if (apart.Length() <= radius) return i;
        }
        return null;
    }

    public float BarZ => m_oAssortBar[0].LocalPosition.Z;

    /// <param name="travel">How far the belts have run since the last frame.</param>
    public void Run(float travel)
    {
        HasChanged = false;
        if (IsChanging)
        {
            _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), COMMON_FRAME);
            Swing(_frames / COMMON_FRAME);
            if (_frames < COMMON_FRAME) return;
            (IsChanging, HasChanged) = (false, true);
        }
        else if (_takesClicks && qzCommon.chkTPcellJustSort(LEVER_NAME, SceneCameras.Main) == Object)
        {
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_HAMARU);
            IsTouched = true;
        }
        foreach (var bridge in _bridges) bridge.Travel += travel;
    }

    void PlaceBars()
    {
        for (int i = 0; i < 2; i++)
        {
            var bar = m_oAssortBar[i];
            bar.LocalPosition = bar.LocalPosition with { X = MG649_SortVege.LaneX(Type == LEFT ? i + 1 : i) };
            bar.LocalAngles = new(0, Turn, 0);
        }
    }

    /// <param name="share">How much of the switch is over.</param>
    void Swing(float share)
    {
        float side = (2 * share - 1) * (Type == LEFT ? 1 : -1), shown = MathF.Min(share * COMMON_FRAME / FadeFrames, 1);
        p_oLever.LocalAngles = new(LEVER_ROT * side, 0, 0);
        foreach (var bridge in _bridges)
        {
            bridge.Object.LocalAngles = new(0, -ASSORT_ROT_RANGE_RAD_Y * side, 0);
            bridge.LeadsLeft = Type == LEFT;
        }
        foreach (var bar in m_oAssortBar) qzModel_Material.SetAlpha_AllRendersEx(bar, shown);
        foreach (var left in m_oBarDummy)
        {
            left.Active = shown < 1;
            qzModel_Material.SetAlpha_AllRendersEx(left, 1 - shown);
        }
    }
}
