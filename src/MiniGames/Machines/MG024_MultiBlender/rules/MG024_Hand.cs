namespace Kelu.MiniGames.MG024;

/// <summary>Brings each ingredient to the side of the bowl, pours it when told to, and leaves.</summary>
sealed class MG024_Hand : Component
{
    const float c_fFrm_Move = 12, c_fSpdInIngredAnim = 2.5f;
    const SE c_seHandPour = SE.SE_SURIOROSU1, c_seHandEscape = SE.SE_HOTDOG_TE_UGOKASU;

    /// <summary>A liquid gushes out, or the tipped bowl would hide it.</summary>
    const float StreamSpeed = 14, StreamWidth = 1.8f;

    public static readonly Vector3 c_vec3OutPosition = new(-50.5f, 12, 1.5f);
    static readonly Vector3 c_vec3FieldInPosition = new(-14, 12, 1.5f), c_vec3PourPosition = new(-9, 15, 1.5f);

    /// <summary>With its fingers in front, where they are seen.</summary>
    static readonly Vector3 AroundBowl = new(-5, 1.8f, 3.8f), AroundBottle = new(-4, 0.5f, 2.8f);

    public PlayerHand m_objLinkedHand = null!;

    Proc m_iProc;
    task_ModelCircleJump? m_cmpMove;
    MG_InIngredAnim? m_cmpInIngred;
    Vector3 _fromVessel;

    enum Proc { Out, GoFieldIn, FieldIn, GoPourPosition, PourReady, Pour, PourEnd, Escape, EscapeEnd }

    public MG_InIngredAnim Ingredient => m_cmpInIngred!;

    Vector3 HandPlace => m_cmpInIngred!.CLS_INGRED!.m_eType == eIN_INGRED_ANIM_TYPE.BIN ? AroundBottle : AroundBowl;

    /// <summary>In the scene. It moves as the vessel is tipped.</summary>
    Vector3 VesselPlace => m_cmpInIngred!.Get_Locater(eIN_INGRED_ANIM_LOCATER.LINE)!.Position;

    public bool IsFieldIn() => m_iProc == Proc.FieldIn;

    public bool IsPourReady() => m_iProc == Proc.PourReady;

    public bool IsPourEnd() => m_iProc == Proc.PourEnd;

    public bool IsEscapeEnd() => m_iProc == Proc.EscapeEnd;

    public void SetInIngredAndFieldIn(SceneObject ingredient)
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(ingredient, Vector3.Zero);
        m_cmpInIngred.SetParent(Object);
        m_cmpInIngred.Object.LocalPosition = Vector3.Zero;
        m_cmpInIngred.Set_InOutMove(false);
        m_cmpInIngred.m_bAnimStart = false;
        m_cmpInIngred.Set_Speed(c_fSpdInIngredAnim);
        if (m_cmpInIngred.CLS_INGRED.m_ePartLife == eEFF_LIFE.WATER_DEF)
        {
            m_cmpInIngred.Set_Particle(SceneObject.Template(() => Particles.Effect("Gush", Particles.Stream(StreamWidth))));
            m_cmpInIngred.m_fPartEmitterSpeed = StreamSpeed;
        }

        m_objLinkedHand.Object.At(HandPlace);
        Go(c_vec3FieldInPosition, Proc.GoFieldIn);
    }

    public void SetProcGoPourPosition()
    {
        SoundManager.playSEone(c_seHandPour);
        Go(c_vec3PourPosition, Proc.GoPourPosition);
    }

    public void SetPour()
    {
        _fromVessel = m_objLinkedHand.Object.Position - VesselPlace;
        m_cmpInIngred!.m_bAnimStart = true;
        m_iProc = Proc.Pour;
    }

    public void SetProcEscape()
    {
        SoundManager.playSEone(c_seHandEscape);
        Go(c_vec3OutPosition, Proc.Escape);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Proc.Pour && m_cmpInIngred!.IsEnd())
        {
            m_objLinkedHand.Object.At(HandPlace);
            m_iProc = Proc.PourEnd;
        }
        else if (m_iProc is Proc.GoFieldIn or Proc.GoPourPosition or Proc.Escape && m_cmpMove!.IsEnd()) Arrive();
    }

    /// <summary>The hand goes along with what it tips, but its arm stays below.</summary>
    protected override void OnLateUpdate()
    {
        if (m_iProc == Proc.Pour) m_objLinkedHand.Object.Position = VesselPlace + _fromVessel;
    }

    void Go(Vector3 place, Proc step)
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, c_fFrm_Move);
        m_iProc = step;
    }

    void Arrive()
    {
        m_cmpMove!.Release();
        m_cmpMove = null;
        m_iProc++;
        if (m_iProc == Proc.EscapeEnd) m_cmpInIngred!.Release();
    }
}
