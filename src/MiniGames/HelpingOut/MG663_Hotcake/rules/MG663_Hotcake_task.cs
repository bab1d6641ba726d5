namespace Kelu.MiniGames.MG663;

/// <summary>What holds a hot cake: nothing, another cake, nothing any more since it has tilted; or it is lost.</summary>
enum Hold { None, Stopped, Sliding, Lost }

/// <summary>
/// A hot cake that falls in the plane of the picture. It sticks to the cake that it lands on, unless it tilts: then it slides
/// off, and is lost below.
/// </summary>
sealed class MG663_Hotcake_task : Component, IContactListener
{
    /// <summary>Whatever touches the object of this name is lost.</summary>
    public const string BoundName = "b_bound_00";

    const float ROT_OVER_Z = 5, DRAG_STOP = 26, DRAG_FREE = 1, DRAG_FALL = 1.25f, ANGULAR_DRAG = 1;
    const float LowestY = -4, FadeFrames = 30;

    /// <summary>The degrees by which one that tips over shows its top; seen from the edge it looked like a stick.</summary>
    const float TopShows = 40;

    const Freeze FREEZE_STAT = Freeze.PositionZ | Freeze.RotationX | Freeze.RotationY;

    /// <summary>So low that a cake passes below the faces of the guests.</summary>
    static readonly Vector3 VEC3_FORCE = new(20, 10, 0), VEC3_TORQUE = new(0, 0, -100);

    RigidBody _body = null!;
    Jelly _softness = null!;

    public Hold CheckItemHit { get; private set; }

    public GAME_HOUSE_GOOD_DISP_KIND GetScore { get; private set; }

    /// <summary>What it earns, and costs if it gets lost.</summary>
    public int GetPoint { get; private set; }

    /// <summary>It has touched the tower. One that misses costs its points without having earned them.</summary>
    public bool HasEarned { get; set; }

    /// <summary>Above the plate.</summary>
    public float Height => Object.LocalPosition.Y;

    /// <summary>It hardly moves.</summary>
    public bool CheckStop => qzModel_Rigidbody.IsBothVelocityUnder(Object);

    /// <summary>A cake that other cakes rest on; the lowest one doesn't fall.</summary>
    public static SceneObject entryObject(SceneObject template, SceneObject parent, Vector3 place, bool isFixed)
    {
        var cake = template.Copy(parent).At(place);
        cake.Add(new BoxCollider { Center = new(0, HotcakeArt.Thickness / 2, 0), Size = HotcakeArt.Size });
        cake.Add(new RigidBody
        {
            IsKinematic = isFixed,
            Drag = DRAG_FALL,
            AngularDrag = ANGULAR_DRAG,
            Frozen = FREEZE_STAT,
            Interpolation = Interpolation.Interpolate,
        });
        return cake;
    }

    public static MG663_Hotcake_task SetInit(
        SceneObject template, SceneObject parent, Vector3 place, GAME_HOUSE_GOOD_DISP_KIND score, int points)
    {
        var cake = entryObject(template, parent, place, isFixed: false);
        return cake.Add(new MG663_Hotcake_task
        {
            GetScore = score, GetPoint = points, _body = cake.Get<RigidBody>()!, _softness = cake.GetInTree<Jelly>()!,
        });
    }

    /// <summary>It stays where it is, even when the plate moves.</summary>
    public void SetKinema() => _body.IsKinematic = true;

    /// <summary>It flies off to its side, and fades.</summary>
    public void SetNGAnim()
    {
        foreach (var collider in Object.GetAllInTree<Collider>()) collider.IsTrigger = true;
        float side = Object.LocalPosition.X < 0 ? -1 : 1;
        _body.Drag = DRAG_FREE;
        _body.AddForce(VEC3_FORCE * new Vector3(side, 1, 1), ForceMode.Impulse);
        _body.AddTorque(VEC3_TORQUE * side, ForceMode.Impulse);
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FadeFrames, killObject: true);
    }

    public void OnContactStay(in Contact contact)
    {
        if (CheckItemHit == Hold.Lost) return;
        var other = contact.OtherObject;
        if (other.Name == BoundName) CheckItemHit = Hold.Lost;
        else if (CheckItemHit == Hold.None && other.Get<RigidBody>() != null) LandOn(other.Get<MG663_Hotcake_task>());
    }

    /// <summary>It may have lost its support.</summary>
    public void OnContactExit(in Contact contact)
    {
        if (CheckItemHit != Hold.Stopped || contact.OtherObject.Get<RigidBody>() == null) return;
        if (contact.OtherObject.LocalPosition.Y >= Object.LocalPosition.Y) return;
        (CheckItemHit, _body.Drag) = (Hold.None, DRAG_FALL);
    }

    protected override void OnFixedStep()
    {
        float tilt = Object.LocalAngles.Z;
        if (CheckItemHit == Hold.Stopped && tilt is >= ROT_OVER_Z and <= 360 - ROT_OVER_Z)
            (CheckItemHit, _body.Drag) = (Hold.Sliding, DRAG_FREE);
        if (Object.LocalPosition.Y < LowestY) CheckItemHit = Hold.Lost;
        _softness.Object.LocalAngles = new(TopShows * Maths.SmoothStep(0.3f, 0.8f, MathF.Abs(Maths.Sin(tilt))), 0, 0);
    }

    /// <param name="cake">Null for the lowest one.</param>
    void LandOn(MG663_Hotcake_task? cake)
    {
        if (cake == null || cake.CheckItemHit == Hold.Stopped) _body.Drag = DRAG_STOP;
        CheckItemHit = Hold.Stopped;
        _softness.Slap(0.32f);
        cake?._softness.Slap(0.12f);
    }
}
