using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG015;

/// <summary>How leaves come off: whole, or piece by piece.</summary>
enum eMG015_FOOD_MODE { ONE, DIVIDE }

/// <summary>
/// The head with its leaves. Those with even numbers are on the right and torn to the right, the others to the left. The other
/// half has its reactions.
/// </summary>
sealed partial class scr015_Food : Component
{
    static readonly Vector3 c_vec3Pos_LocateRight = new(-3.5f, 7.5f, 0), c_vec3Pos_LocateLeft = new(3.5f, 7.5f, 0);

    /// <summary>The next ones of both sides, and those below them. They cover all that is further inside.</summary>
    const int LeavesInSight = 4;

    public LeafyHead Look = null!;
    public SceneObject OBJ_FOOD = null!;

    /// <summary>In the order in which they come off.</summary>
    public SceneObject[] OBJ_LEAVES = [];

    /// <summary>Where the flick of a whole leaf begins.</summary>
    public SceneObject OBJ_LOCATER = null!;

    /// <summary>One for each leaf, off except while the head tumbles.</summary>
    public SceneObject[] OBJ_COLLIDER = [];

    public eMG015_FOOD_MODE E_FOOD_MODE;
    public LeafEffects Effects = null!;

    SceneObject[] m_objPiece = [];
    SceneObject m_objLine = null!;
    MG_Line m_scrMGLine = null!;
    task_IngredIn? m_scrIngredIn;
    Routine? _play, _step;
    int m_iPieceNo;

    /// <summary>The leaves that are off.</summary>
    public int m_iLeavesNo { get; private set; }

    /// <summary>The leaves or pieces that have been thrown aside.</summary>
    public int Torn { get; private set; }

    /// <summary>The flick before, which was too gentle or too hard; null if it took a leaf.</summary>
    public Tip? Mistake { get; private set; }

    /// <summary>A flick is being answered, which nothing cuts short.</summary>
    public bool IsReacting { get; private set; }

    public bool IsBare => m_iLeavesNo >= OBJ_LEAVES.Length;

    /// <summary>The leaf that comes next is on the left, as the player sees it.</summary>
    public bool IsLeft => m_iLeavesNo % 2 == 1;

    /// <summary>Where the next flick begins.</summary>
    public SceneObject Target => E_FOOD_MODE == eMG015_FOOD_MODE.DIVIDE ? m_objPiece[m_iPieceNo] : OBJ_LOCATER;

    static Camera MAIN_CAMERA => SceneCameras.Main!;

    public static scr015_Food? Entry(SceneObject in_objParent, SceneObject? in_resModel)
    {
        if (!Given.Template(in_resModel)) return null;

        return in_resModel.Copy(in_objParent).At(0, 0, 0).GetInTree<scr015_Food>(includeInactive: true);
    }

    /// <summary>Lets the head drop onto the board, and answers whether it lies there.</summary>
    public bool DropIn()
    {
        m_scrIngredIn ??= task_IngredIn.Entry(OBJ_FOOD);
        if (!m_scrIngredIn.isEnd()) return false;

        m_scrIngredIn.Release();
        return true;
    }

    public void Set_Main() => _play = StartRoutine(Play());

    public void Set_End()
    {
        _play?.Stop();
        _step?.Stop();
        EndGuide();
        IsReacting = false;
    }

    protected override void OnCreated()
    {
        Set_Piece();
        OBJ_FOOD.Active = false;
        m_objLine = Object.Parent!.AddChild("Line");
        m_scrMGLine = MG_Line.EntryWithObject(m_objLine, MG_LINE_PAT_SPEED);
    }

    /// <summary>Makes the next leaf ready.</summary>
    void Set_Piece()
    {
        m_objPiece = [.. OBJ_LEAVES[m_iLeavesNo].GetAllInTree<MeshRenderer>(includeInactive: true).Select(it => it.Object)];
        for (int i = m_iLeavesNo; i < OBJ_LEAVES.Length; i++) OBJ_LEAVES[i].Active = i < m_iLeavesNo + LeavesInSight;
        OBJ_LOCATER.LocalPosition = IsLeft ? c_vec3Pos_LocateLeft : c_vec3Pos_LocateRight;
    }

    IEnumerator<Wait> Play()
    {
        while (!IsBare)
        {
            if (_hasFlickedAgain) (_hasFlickedAgain, m_eSpeed) = (false, eTPSPEED_SIMPLE.NORMAL);
            else yield return Wait.For(_step = StartRoutine(AwaitFlick()));

            IsReacting = true;
            Judge(m_eSpeed);
            yield return Wait.For(_step = StartRoutine(m_eSpeed switch
            {
                eTPSPEED_SIMPLE.AVOID => Sway(),
                eTPSPEED_SIMPLE.MAX => Tumble(),
                _ => Take(),
            }));
            if (!IsBare) IsReacting = false;
        }
    }

    /// <summary>Counts what has come off, and makes the next piece or leaf ready.</summary>
    void Advance()
    {
        if (E_FOOD_MODE == eMG015_FOOD_MODE.ONE || ++m_iPieceNo >= m_objPiece.Length)
        {
            m_iPieceNo = 0;
            m_iLeavesNo++;
            if (IsBare) return;
            Set_Piece();
        }

        Effects.Light.EntryPTLightEx(OBJ_FOOD, EFF_KIRA_OFS);
    }
}
