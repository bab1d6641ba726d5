namespace Kelu.Game;

/// <summary>A hop in from the −x or −z side, or out to the +x or +z side. A negative width turns it round.</summary>
public enum eINGRED_MOVE_MODE { IN, OUT, IN_Z, OUT_Z }

/// <summary>
/// The hop by which ingredients, bowls and tools come onto the table and leave it. It sits on the model that moves.
/// </summary>
public sealed class MG_IngredMove : Component
{
    public const string TemplatePath = _Porlund_Folder.COMMON + "MG_IngredMove";
    public const float MOVE_WIDTH = 60;
    public const float MOVE_HEIGHT = 10;
    public const SE EFF_SE = SE.SE_KUMIAWASE_AWASERU;

    public static readonly float MOVE_FRAME = qzSysDef.qzCHG_FPS(13);

    /// <summary>The food-change effect of a hop out; set on the template only.</summary>
    public SceneObject? RES_EFFECT;

    public float EFF_SE_VOL = 1;

    Step m_iProc;
    bool m_AutoKillFlag;
    task_ModelCircleJump? m_scrCircleJump;

    enum Step { New = 0, Hopping = 10, Ended = 100 }

    /// <summary>The template to pass to each hop out that should show the food change.</summary>
    public static SceneObject? Load()
    {
        SoundManager.loadSE(EFF_SE);
        return qzFileIO.LoadObjectOne(new QZ_FILE_PARA(TemplatePath));
    }

    /// <param name="in_fFrame">Lasts so long; usually <see cref="MOVE_FRAME"/>.</param>
    /// <param name="changeAt">Where in the scene the food change bounces, if the next food doesn't come below the middle.</param>
    public static MG_IngredMove? Entry(
        SceneObject? in_objModel, eINGRED_MOVE_MODE in_eMode, SceneObject? in_resIngredMove = null,
        float in_fWidth = MOVE_WIDTH, float in_fHeight = MOVE_HEIGHT, float? in_fFrame = null, Vector3? changeAt = null)
    {
        if (!Given.Model(in_objModel))
        {
            return null;
        }

        var move = in_objModel.Add<MG_IngredMove>();
        move.Set_Move(in_objModel, in_eMode, in_fWidth, in_fHeight, in_fFrame ?? MOVE_FRAME);
        move.Set_Effect(in_eMode, in_resIngredMove, changeAt);
        move.m_iProc = Step.Hopping;
        return move;
    }

    public void Set_Move(SceneObject in_objModel, eINGRED_MOVE_MODE in_eMode, float in_fWidth, float in_fHeight, float in_fFrame)
    {
        var place = in_objModel.LocalPosition;
        var (alongX, alongZ) = (Vector3.UnitX * in_fWidth, Vector3.UnitZ * in_fWidth);
        var (start, target) = in_eMode switch
        {
            eINGRED_MOVE_MODE.IN => (place - alongX, place),
            eINGRED_MOVE_MODE.OUT => (place, place + alongX),
            eINGRED_MOVE_MODE.IN_Z => (place - alongZ, place),
            eINGRED_MOVE_MODE.OUT_Z => (place, place + alongZ),
            _ => (place, place),
        };
        in_objModel.LocalPosition = start;
        m_scrCircleJump = in_objModel.Add<task_ModelCircleJump>();
        m_scrCircleJump.Initialize(in_objModel, target, in_fHeight, in_fFrame, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, false);
    }

    public void Set_Effect(eINGRED_MOVE_MODE in_eMode, SceneObject? in_resIngredMove, Vector3? changeAt = null)
    {
        if (in_eMode is eINGRED_MOVE_MODE.OUT or eINGRED_MOVE_MODE.OUT_Z && in_resIngredMove != null)
        {
            // The star says that another piece comes.
            if (!CookingGame.WasThatTheLast)
            {
                var change = eff_foodChange.Entry(in_resIngredMove.Get<MG_IngredMove>()?.RES_EFFECT);
                change?.Get<eff_foodChange>()?.Place = changeAt;
            }
            SoundManager.playSEone(EFF_SE, false, EFF_SE_VOL);
        }
    }

    /// <summary>Lets a hop out end at a place on the table, where the model stays, instead of beside it.</summary>
    public MG_IngredMove EndAt(Vector3 place, Vector3 size)
    {
        m_scrCircleJump!.SetMovePos(place);
        m_scrCircleJump.SetScale(size);
        return this;
    }

    /// <summary>The same, where a likeness of the model waits to be shown in its stead, turned and sized as that.</summary>
    /// <param name="middle">The point of the model that comes to lie on the likeness's own place.</param>
    public MG_IngredMove EndAt(SceneObject likeness, Vector3 middle = default)
    {
        var parent = Object.Parent!;
        var (size, turn) = (likeness.Scale / parent.Scale, parent.Rotation.Inverted * likeness.Rotation);
        Tween.TurnToLocal(Object, turn.Angles, m_scrCircleJump!.GetMaxFrame() / qzSysDef._FPS_UPDATE);
        return EndAt(parent.PointFromWorld(likeness.Position) - turn * (size * middle), size);
    }

    public bool Get_End() => m_iProc == Step.Ended;

    /// <summary>Whether it has ended. Then it is released.</summary>
    public bool Finish()
    {
        if (!Get_End()) return false;
        Release();
        return true;
    }

    /// <summary>Lets the hop remove itself when it ends; the caller must then neither poll nor release it.</summary>
    public void SetAutoKill() => m_AutoKillFlag = true;

    /// <summary>Ends the hop and leaves the model where it is.</summary>
    public void Release()
    {
        ReleaseJump();
        Remove();
    }

    protected override void OnUpdate()
    {
        if (m_iProc != Step.Hopping || m_scrCircleJump?.IsEnd() != true)
        {
            return;
        }

        ReleaseJump();
        m_iProc = Step.Ended;
        if (m_AutoKillFlag)
        {
            Release();
        }
    }

    void ReleaseJump()
    {
        m_scrCircleJump?.Release();
        m_scrCircleJump = null;
    }
}
