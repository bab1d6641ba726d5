namespace Kelu.Game;

public enum eSCROLL_PLANE
{
    XY,
    XZ,
    YZ,
}

/// <summary>
/// Pans a set of cameras with one finger, and moves them along their line of sight with two or with the Z key held.
/// </summary>
public sealed class camera_Scroll : Component
{
    public eSCROLL_PLANE SCROLL_PLANE = eSCROLL_PLANE.XZ;
    public float SCROLL_SPEED = 5;
    public Camera[] SCROLL_CAMERA = [];

    Fingers m_iInput;
    Vector2 m_vec3Touch_00;
    Vector2 m_vec3Touch_01;
    Vector3[] m_vec3CameraPos = [];

    enum Fingers
    {
        None,
        One,
        Two,
    }

    static readonly Vector2 SCREEN_SIZE = new(qzSysDef.SCREEN_WIDTH, qzSysDef.SCREEN_HEIGHT);

    static Vector2 First => qzInput.GetTpDat(0).Point;

    static Vector2 Second => qzInput.GetTpDat(1).Point;

    protected override void OnStarted() => m_vec3CameraPos = new Vector3[SCROLL_CAMERA.Length];

    protected override void OnUpdate()
    {
        // While one of two fingers lifts, the other has yet to move to the first slot; that frame counts as no touch.
        Fingers fingers =
            !qzInput.IsTpDat(0) ? Fingers.None : qzInput.IsTpDat(1) || Input.IsHeld(Key.Z) ? Fingers.Two : Fingers.One;
        if (fingers != m_iInput)
        {
            m_iInput = fingers;
            Anchor();
        }
        else if (fingers == Fingers.One)
        {
            Scroll();
        }
        else if (fingers == Fingers.Two)
        {
            Zoom();
        }
    }

    void Anchor()
    {
        (m_vec3Touch_00, m_vec3Touch_01) = (First, Second);
        for (int i = 0; i < SCROLL_CAMERA.Length; i++)
        {
            m_vec3CameraPos[i] = SCROLL_CAMERA[i].Object.Position;
        }
    }

    void Scroll()
    {
        Vector2 way = (First - m_vec3Touch_00) / SCREEN_SIZE;
        Vector3 move = SCROLL_PLANE switch
        {
            eSCROLL_PLANE.XY => new(way.X, -way.Y, 0),
            eSCROLL_PLANE.XZ => new(way.X, 0, way.Y),
            _ => new(0, -way.Y, way.X),
        };
        for (int i = 0; i < SCROLL_CAMERA.Length; i++)
        {
            SCROLL_CAMERA[i].Object.Position = m_vec3CameraPos[i] + move * SCROLL_SPEED;
        }
    }

    void Zoom()
    {
        float pinch = Input.IsHeld(Key.Z)
            ? (Vector2.Distance(First, Screen.Middle) - Vector2.Distance(m_vec3Touch_00, Screen.Middle)) / SCREEN_SIZE.Length() * 2
            : (Vector2.Distance(First, Second) - Vector2.Distance(m_vec3Touch_00, m_vec3Touch_01)) / SCREEN_SIZE.Length();
        for (int i = 0; i < SCROLL_CAMERA.Length; i++)
        {
            SceneObject eye = SCROLL_CAMERA[i].Object;
            eye.Position = m_vec3CameraPos[i] - eye.Forward * pinch * SCROLL_SPEED;
        }
    }
}
