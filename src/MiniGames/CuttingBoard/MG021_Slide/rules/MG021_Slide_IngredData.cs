namespace Kelu.MiniGames.MG021;

/// <summary>A food that is sliced from the player's right, and how. It also lets the slices fall.</summary>
public sealed class MG021_Slide_IngredData : Component
{
    static readonly Vector3 CUT_LAST_ADD_FORCE = new(1, 1, 0);

    /// <summary>Lays a slice down before the blade leans over it.</summary>
    static readonly Vector3 SliceSpin = new(0, 0, 5);

    /// <summary>Turns the end piece's cut face towards the player.</summary>
    static readonly Vector3 EndSpin = new(0, 7, 0);

    public float p_TimeLimit = 10800;
    public float FarZ = -2, NearZ = 2, MoveX = 1, AnimScaleZ = 0.02f;

    /// <summary>The strokes that a slice takes.</summary>
    public int OneSlideNum = 4;

    /// <summary>The slices in the order of their cutting, and what is left over.</summary>
    public SceneObject[] p_ModelObj = [];
    public SceneObject p_EndObj = null!;

    /// <summary>Whether the knife tips each slice over.</summary>
    public bool HouchoEndAnimFlag;
    public int SlideCameraNo;

    /// <summary>How a slice is pushed off: sideways, and at random to and fro.</summary>
    public float CUT_MAIN_ADD_FORCE_X, MainRandAddForceZ;

    public Vector3 p_StartHandPos, p_StartCutPos;

    public int PlayNum => p_ModelObj.Length;

    public float s_BaseScaleZ { get; private set; }

    /// <summary>Lets a slice fall, and after the last one also the end piece.</summary>
    public void SetCutStartAnim(int slice, SceneObject parent)
    {
        float toAndFro = slice == 0 ? 0 : Chance.Range(MainRandAddForceZ / 2, MainRandAddForceZ) * (slice % 2 == 0 ? 1 : -1);
        Release(p_ModelObj[slice], parent, new(CUT_MAIN_ADD_FORCE_X, 1, toAndFro), SliceSpin);
        if (slice == PlayNum - 1) Release(p_EndObj, parent, CUT_LAST_ADD_FORCE, HouchoEndAnimFlag ? EndSpin : Vector3.Zero);
    }

    protected override void OnStarted() => s_BaseScaleZ = Object.LocalScale.Z;

    /// <summary>What a bunch was cut into falls apart.</summary>
    static void Release(SceneObject slice, SceneObject parent, Vector3 push, Vector3 spin)
    {
        slice.SetParent(parent, keepWorldPose: true);
        foreach (var part in slice.GetAllInTree<MeshRenderer>())
        {
            part.Object.Add<BoxCollider>();
            var body = part.Object.Add(new RigidBody { Interpolation = Interpolation.Interpolate, AngularVelocity = spin });
            body.AddForce(push, ForceMode.VelocityChange);
        }
    }
}
