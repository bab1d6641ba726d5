namespace Kelu.MiniGames.MG115;

/// <summary>
/// The knife, spoon or paddle. It waits to be taken. From then on it is there while a finger is down, and follows it.
/// </summary>
sealed class MG115_pKnife : Component
{
    /// <summary>Beyond this distance from the middle it stays behind.</summary>
    const float FarthestReach = 17;

    /// <summary>How much nearer to the camera it is in a vessel: there it looks the same, and doesn't go through the wall.</summary>
    const float OverWalls = 8;

    /// <summary>How far it leans into its way, in degrees for each unit that it moves in a frame.</summary>
    const float Lean = 9, MostLean = 16, LeaningRate = 0.25f;

    /// <summary>How far its ends are from its middle, sideways. When it leans, neither may sink into the food.</summary>
    const float Blade = 5;

    public MG115_pKnifeCollider m_cmpLinkedKnifeCollider = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject m_objLinkedTool = null!;

    public MG115_Main m_cmpMain = null!;

    /// <summary>It comes with its load of sauce, which plops the first time.</summary>
    public bool IsLaden;

    /// <summary>Of food that is seen from 100 units away.</summary>
    static readonly Vector3 WaitingPlace = new(-9, 0, 5);

    float _lean;

    /// <summary>A finger leads it.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>On the food, as (x, z).</summary>
    Vector2 Place => new(Object.LocalPosition.X, Object.LocalPosition.Z);

    /// <summary>Shows what is to be held.</summary>
    public void Offer()
    {
        m_objLinkedTool.Active = true;
        MoveTo((Object.LocalScale.X * WaitingPlace).WithY(m_cmpMain.PasteHeight));
    }

    protected override void OnStarted() => m_objLinkedTool.Active = false;

    protected override void OnUpdate()
    {
        bool isAtWork = m_cmpMain.IsPlaying && qzInput.IsTpDat();
        if (isAtWork && IsHeld) Follow();
        else if (isAtWork) Appear();
        else if (IsHeld) Disappear();
    }

    void Appear()
    {
        m_objLinkedTool.Active = IsHeld = true;
        m_objLinkedTool.Get<ReachingHand>()!.Hurry();
        if (IsLaden) SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA2);
        IsLaden = false;
        _lean = 0;
        MoveTo(TouchedPlace());
        Spread(Place);
    }

    void Disappear()
    {
        m_objLinkedTool.Active = IsHeld = false;
        m_cmpMain.LiftTool();
    }

    void Follow()
    {
        var from = Place;
        MoveTo(TouchedPlace());
        Spread(from);
        float lean = Math.Clamp(Lean * (Place.X - from.X), -MostLean, MostLean);
        _lean += (lean - _lean) * LeaningRate;
        m_objLinkedTool.LocalAngles = new(0, 0, -_lean);
        m_objLinkedTool.LocalPosition += Blade * Maths.Sin(MathF.Abs(_lean)) * Vector3.UnitY;
    }

    void Spread(Vector2 from) => m_cmpMain.Spread(m_cmpLinkedKnifeCollider, from, Place);

    void MoveTo(Vector3 place)
    {
        var flat = place.WithY(0);
        if (flat.Length() > FarthestReach) place = (flat.Normalized * FarthestReach).WithY(place.Y);
        Object.LocalPosition = place;
        var aside = (m_cmpMain.WithinWalls(Place) - Place) / Object.LocalScale.X;
        m_objLinkedTool.LocalPosition = new(aside.X, 0, aside.Y);
        if (!m_cmpMain.Serving.HasWalls) return;
        var shown = m_objLinkedTool.Position;
        m_objLinkedTool.Position += OverWalls * Object.LocalScale.X * (SceneCameras.Main!.Object.Position - shown).Normalized;
    }

    /// <summary>Where the finger is at the height of the paste.</summary>
    Vector3 TouchedPlace()
    {
        var touch = qzInput.GetTpDat(0).m_vec3Touch;
        var root = Object.Parent!;
        var level = root.Position + Vector3.UnitY * m_cmpMain.PasteHeight;
        var hit = qzScreenUtil.qzGetPointOfWorld(SceneCameras.Main!, touch.X, touch.Y, level);
        return hit.m_bResult ? root.PointFromWorld(hit.m_vec3HitPosition) : Object.LocalPosition;
    }
}
