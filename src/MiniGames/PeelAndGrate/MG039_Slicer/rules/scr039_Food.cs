namespace Kelu.MiniGames.MG039;

/// <summary>A slice in the air. It lands on what the hands hold, drops back onto the slicer, or hits the table.</summary>
sealed class scr039_Food : Component, IContactListener
{
    const float FORCE_MAX = 200, HIT_DISTANCE = 14, ON_HEIGHT = 2.5f, FOOD_DESTROY_HEIGHT = -10;

    /// <summary>What it touches there is out of the game.</summary>
    public const string End = "FloorEnd";

    /// <summary>From the tin's middle: where a slice begins to rise over its wall, and the wall. And how high it goes.</summary>
    const float NearTin = 22, TinRim = 11, AboveTin = 8;

    static readonly Vector3 FORCE_JUMP = new(100, 20, 0);
    static readonly Vector2 EFF_POS_OVER = new(350, 200), EFF_POS_OFS = new(0, -100);

    /// <summary>Lets all that are in the air vanish.</summary>
    public static bool s_bRelease;

    RigidBody? m_comRigidbody;
    SceneObject m_objTool = null!;
    scr039_Floor m_scrFloor = null!;

    public static scr039_Food? Entry(SceneObject? in_resModel, Vector3 in_vec3Pos, Vector3 in_vec3Force)
    {
        if (!Given.Model(in_resModel)) return null;

        var copy = in_resModel.Copy();
        copy.Position = in_vec3Pos;
        var slice = copy.Get<scr039_Food>() ?? copy.Add<scr039_Food>();
        slice.m_comRigidbody = copy.GetInTree<RigidBody>()!;
        slice.m_comRigidbody.Velocity += in_vec3Force;
        return slice;
    }

    public void Set_Model(SceneObject tool) => m_objTool = tool;

    public void Set_Script(scr039_Floor floor) => m_scrFloor = floor;

    /// <summary>From now on it stays where it is put.</summary>
    public void Settle()
    {
        m_comRigidbody?.RemoveAtOnce();
        m_comRigidbody = null;
        Object.GetInTree<Collider>()?.RemoveAtOnce();
    }

    void IContactListener.OnContactEnter(in Contact contact)
    {
        if (m_comRigidbody == null) return;
        if (contact.OtherObject.Parent?.Name == keluKitchen.CounterNames[0]) Set_NG();
        else if (contact.OtherObject.Name == End) Object.Destroy();
    }

    protected override void OnUpdate()
    {
        if (s_bRelease && m_comRigidbody != null) Object.Destroy();
    }

    /// <summary>It is seen above the wall of the tin, through which its way may lead.</summary>
    protected override void OnLateUpdate()
    {
        if (m_scrFloor.MG_NUM != eMG039_MG_NO.BABAROA) return;

        var way = Object.Position - m_objTool.Position;
        float distance = way.WithY(0).Length();
        float over = Maths.SmoothStep(NearTin, TinRim, distance) * Maths.SmoothStep(0, TinRim - 2, distance);
        Object.Children[0].Position = Object.Position + over * Math.Max(AboveTin - way.Y, 0) * Vector3.UnitY;
    }

    protected override void OnFixedStep()
    {
        if (m_comRigidbody == null) return;

        var body = m_comRigidbody;
        if (body.Velocity.Length() > FORCE_MAX) body.Velocity = FORCE_MAX * body.Velocity.Normalized;
        if (m_scrFloor.MG_NUM == eMG039_MG_NO.BABAROA) Object.Rotation *= Rotations.Euler(0, 20, 0);

        var way = Object.Position - m_objTool.Position;
        if (way.WithY(0).Length() <= HIT_DISTANCE && way.Y is >= 0 and <= ON_HEIGHT) m_scrFloor.Set_PulsCount(this);
        else if (m_scrFloor.Get_HitFloor(this) || Object.Position.Y < FOOD_DESTROY_HEIGHT) Object.Destroy();
    }

    void Set_NG()
    {
        float side = Object.LocalPosition.X < 0 ? -1 : 1;
        m_comRigidbody!.Velocity += FORCE_JUMP with { X = side * FORCE_JUMP.X };
        var place = qzModel_Matrix.Get_ScreenTranse(Object);
        m_scrFloor.Set_Miss(new(
            Math.Clamp(place.X, -EFF_POS_OVER.X, EFF_POS_OVER.X),
            Math.Clamp(place.Y, EFF_POS_OFS.Y - EFF_POS_OVER.Y, EFF_POS_OFS.Y + EFF_POS_OVER.Y), place.Z));
    }
}
