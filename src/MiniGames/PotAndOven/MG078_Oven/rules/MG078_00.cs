namespace Kelu.MiniGames.MG078;

/// <summary>
/// The food on the tray: many pieces, each at its place and perhaps in its paper, which bake and burn together. Most foods rise
/// and brown by degrees; some have an animation of their own.
/// </summary>
sealed class MG078_00 : Component
{
    static readonly string[] TexturedFoods = ["00", "04", "10", "16", "20", "21", "22", "23", "25", "26", "27"];

    /// <summary>After this share of the baking time more, everything is as dark as it gets.</summary>
    const float BurningShare = 0.6f;

    /// <summary>The food's number, in two digits.</summary>
    public string no = "";

    /// <summary>The food's models, and what each comes in; there may be none of the latter.</summary>
    public SceneObject[] food = [], wear = [];

    /// <summary>The pieces' places, and the number of each one's model.</summary>
    public SceneObject[] locator = [];
    public int[] foodNo = [];

    /// <summary>The value at which the food is done.</summary>
    public float okAnimFrame = 1;

    /// <summary>Each piece's colours, raw and burnt.</summary>
    public Color[] namaColor = [], kogeColor = [];

    /// <summary>The pieces' size and place, raw and done.</summary>
    public Vector3[] scale = [Vector3.One, Vector3.One], pos = [Vector3.Zero, Vector3.Zero];

    SceneObject[] m_Foods = [], m_Wears = [];
    List<Animator> _animators = [];
    bool _isSetUp;

    bool IsTextured => TexturedFoods.Contains(no);

    string BakingState => $"MG078_{no}_00__a00";

    public void play(float frm)
    {
        if (food.Length == 0) return;

        float share = Math.Min(frm / okAnimFrame, 1);
        float burnt = Maths.Clamp01((frm / okAnimFrame - 1) / BurningShare);
        _animators.ForEach(animator => Pose(animator, frm));
        for (int i = 0; i < m_Foods.Length; i++)
        {
            if (IsTextured) Bake(m_Foods[i], share);
            if (burnt > 0) qzModel_Material.SetColor_AllRendersEx(m_Foods[i], Color.Lerp(namaColor[i], kogeColor[i], burnt));
        }
    }

    public void reset() => _animators.ForEach(animator => qzModelAnim_Mecanim.SetReset(animator, 0));

    public void stop() => _animators.ForEach(qzModelAnim_Mecanim.SetStop);

    protected override void OnCreated()
    {
        m_Foods = new SceneObject[locator.Length];
        if (wear.Length > 0) m_Wears = new SceneObject[locator.Length];
        for (int i = 0; i < locator.Length; i++)
        {
            var place = locator[i].Copy(Object);
            if (wear.Length > 0) m_Wears[i] = wear[foodNo[i]].Copy(place).At(Vector3.Zero);
            m_Foods[i] = food[foodNo[i]].Copy(place).At(pos[0]);
            m_Foods[i].LocalScale = scale[0];
            qzModel_Material.SetColor_AllRendersEx(m_Foods[i], namaColor[i]);
        }

        _animators = [.. m_Foods.Select(piece => piece.Get<Animator>()).OfType<Animator>()];
    }

    protected override void OnUpdate()
    {
        if (_isSetUp) return;
        _isSetUp = true;
        reset();
        stop();
    }

    void Bake(SceneObject piece, float share)
    {
        piece.LocalScale = Vector3.Lerp(scale[0], scale[1], share);
        piece.LocalPosition = Vector3.Lerp(pos[0], pos[1], share);
        piece.Get<Baking>()!.Share = share;
    }

    void Pose(Animator animator, float frm)
    {
        qzModelAnim_Mecanim.SetTime(animator, qzModelAnim_Mecanim.GetStateHashID(animator, 0, BakingState), 0, 0, frm);
        qzModelAnim_Mecanim.SetStop(animator);
    }
}
