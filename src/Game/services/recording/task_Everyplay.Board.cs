using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

// The board that shows a picture of the recording. It grows in by itself; its owner sends it away and releases it.
public sealed partial class task_Everyplay
{
    static readonly float FRAME_ANIM_IN = qzSysDef.qzCHG_FPS60(10);

    /// <summary>How much larger the frame is than the picture.</summary>
    static readonly Vector2 VEC_OFF_SIZE_BG = new(32, 32);

    public SceneObject m_objThumbnail_Oya = null!, m_objThumbnail_Btn = null!;

    Vector3 m_vec3Pos_Thumbnail, m_vec3Rot_Thumbnail, m_vec3Sca_Thumbnail;
    float m_fHeight_Screen;
    bool _isMoving;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "Recording");
        var board = root.AddChild("Board").Hidden();
        var place = board.AddChild("ButtonPlace");
        return root.Add(new task_Everyplay { m_objThumbnail_Oya = board, m_objThumbnail_Btn = place }).Object;
    });

    /// <param name="fHeight_Screen">The picture's height; its width follows the screen's shape.</param>
    public static task_Everyplay EntryThumbnail(
        SceneObject objPrefab, SceneObject objOya, float fHeight_Screen, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var board = Placing.Copy<task_Everyplay>(objPrefab, objOya);
        board.Object.SetLayerOfTree(objOya.Layer);
        (board.m_vec3Pos_Thumbnail, board.m_vec3Rot_Thumbnail, board.m_vec3Sca_Thumbnail) = (vec3Pos, vec3Rot, vec3Sca);
        board.m_fHeight_Screen = fHeight_Screen;
        return board;
    }

    /// <summary>The size of the picture; false while there is none.</summary>
    public bool GetSize(out Vector2 vec3Size)
    {
        vec3Size = m_texThumbnail is { } picture
            ? m_fHeight_Screen * new Vector2(m_vec3Sca_Thumbnail.X * picture.Width / picture.Height, m_vec3Sca_Thumbnail.Y)
            : default;
        return m_texThumbnail is not null;
    }

    /// <summary>The size with the frame.</summary>
    public bool GetSizeBG(out Vector2 vec3Size)
    {
        bool hasPicture = GetSize(out vec3Size);
        if (hasPicture) vec3Size += VEC_OFF_SIZE_BG;
        return hasPicture;
    }

    /// <summary>Before the board starts.</summary>
    public void SetPosition(Vector3 vec3Pos) => m_vec3Pos_Thumbnail = vec3Pos;

    public void SetOut()
    {
        if (m_objThumbnail_Oya.Active) StartRoutine(Scale(OUT));
    }

    /// <summary>Whether the board rests, shown or gone.</summary>
    public bool IsEnd() => !_isMoving;

    public void Release() => Object.Destroy();

    public SceneObject GetModel_Thumbnail() => m_objThumbnail_Oya;

    /// <summary>The middle of the lower edge, for the owner's button.</summary>
    public SceneObject GetModel_BtnPos() => m_objThumbnail_Btn;

    protected override void OnStarted()
    {
        if (!IsRecording() || !GetSize(out var size) || !GetSizeBG(out var frame)) return;
        m_objThumbnail_Oya.LocalPosition = m_vec3Pos_Thumbnail;
        m_objThumbnail_Oya.LocalAngles = m_vec3Rot_Thumbnail;
        m_objThumbnail_Btn.LocalPosition = new(0, -frame.Y / 2, 0);
        var look = FacingCamera.Group(m_objThumbnail_Oya, "Look");
        Ui.Image(look, UiSprites.Card(frame.X, frame.Y, Slabs.White));
        Ui.Image(look, new Sprite("Picture", m_texThumbnail!, size));
        m_objThumbnail_Oya.Active = true;
        StartRoutine(Scale(IN));
    }

    IEnumerator<Wait> Scale(eCELLFADE_MODE mode)
    {
        _isMoving = true;
        m_objThumbnail_Oya.FadeOnce(eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM_IN);
        yield return FrameCounter.Frames(FRAME_ANIM_IN);
        _isMoving = false;
    }
}
