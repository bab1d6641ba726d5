using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;

namespace Kelu.MiniGames.MG004;

/// <summary>
/// The pot ("nabe") with all that is in it: the liquid, which rises, changes colour, turns, scorches or boils over, the food that
/// floats in it, and the bubbles.
/// </summary>
sealed class MG004_InNabe : Component
{
    enum Step { c_iProc_Normal, c_iProc_SuimenUpWait, c_iProc_OverFlowWait, c_iProc_OverFlowEnd }

    // By the flame: the frames from one bubble to the next, and those for which a bubble rises.
    const float c_fAppFrame_High = 1.2f, c_fAppFrame_Middle = 3, c_fAppFrame_Low = 6;
    const float c_fAppSpeed_High = 30, c_fAppSpeed_Middle = 60, c_fAppSpeed_Low = 90;
    const float c_fUpHeight = 3;

    const int c_iUseIngredNum_MeatBall = 9;
    const float c_fFadeAppFrame = 4, c_fSuimenMoveFrame = 30, c_fOverFlowWaitFrame = 180;

    /// <summary>The frames in which the liquid takes on a new colour, and in which it burns.</summary>
    const float ColorFrames = 70, ScorchFrames = 100;

    /// <summary>Poured food appears so far above the surface: higher up it would be seen above its bowl.</summary>
    const float PourHeight = 3;

    /// <summary>Noodles ride so far up on the foam, which would else hide them.</summary>
    const float NoodleRise = 3.6f;

    /// <summary>Places for pieces, as (distance, angle, height) from the ingredient locator.</summary>
    static readonly Vector3[] t_IngredPosInfoTbl =
        [new(0, 0, -3), .. Ring(8, length: 4), .. Ring(12, length: 8)];

    public Liquid m_cmpSuimen = null!;
    public ParticleEmitter Bubbles = null!;

    /// <summary>What is touched while stirring.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    /// <summary>The ingredient locator.</summary>
    public SceneObject m_objLinkedLocateFood01 = null!;

    public Floating Food = null!;

    /// <summary>How full the vessel is once the liquid has risen.</summary>
    public float Level;

    /// <summary>What drops into the boiling water and turns with it, in a dish of noodles.</summary>
    public SceneObject? Noodles;

    readonly List<(int Kind, MG004_Ingred Piece)> m_cmpIngred = [];
    readonly StirredSpin _spin = new();
    Step m_iProc;
    bool _isFilled, _isScorched;
    int m_iSuimenColor;
    float m_fCounter;

    public bool IsEnd() => m_iProc == Step.c_iProc_OverFlowEnd;

    public void CreateSuimen()
    {
        _isFilled = true;
        Food.Liquid = m_cmpSuimen;
    }

    public void SetSuimenNextColor() => m_iSuimenColor++;

    public void SetSuimenScorch() => _isScorched = true;

    public void SetSuimenOverFlow()
    {
        m_iProc = Step.c_iProc_SuimenUpWait;
        if (Noodles == null) return;
        Tween.MoveToLocal(
            Noodles, new(Y: Noodles.LocalPosition.Y + NoodleRise), c_fSuimenMoveFrame / qzSysDef._FPS_UPDATE, Ease.OutQuad);
    }

    /// <summary>The flame has changed.</summary>
    public void SetPower(_EFF_CONRO_POW_DEF power)
    {
        var (every, rise, boil) = power switch
        {
            _EFF_CONRO_POW_MIN or _EFF_CONRO_POW_LOW => (c_fAppFrame_Low, c_fAppSpeed_Low, 0.2f),
            _EFF_CONRO_POW_MIDDLE or _EFF_CONRO_POW_HIGH => (c_fAppFrame_Middle, c_fAppSpeed_Middle, 0.5f),
            _ => (c_fAppFrame_High, c_fAppSpeed_High, 0.95f),
        };
        float seconds = rise / qzSysDef._FPS_UPDATE;
        (Bubbles.Rate, Bubbles.Lifetime, Bubbles.Speed) = (qzSysDef._FPS_UPDATE / every, seconds, c_fUpHeight / seconds);
        m_cmpSuimen.Boil = boil;
    }

    /// <summary>A turn of the spoon drives the liquid on.</summary>
    public void AddSpeed(float amount) => _spin.AddSpeed(amount);

    public void Initialize_Ingred(_eMG004_PARA_DEF dish, Recipe recipe, SceneObject[] templates)
    {
        Noodles?.Active = true;
        if (templates.Length == 0) return;

        if (dish is _BOLOGNESE or _BEEF_WINE) AddHeap(templates);
        else Strew(dish, templates);

        foreach (int kind in recipe.HiddenUntil.Keys) SetActive(kind, false);
    }

    /// <summary>Food that has just been poured in.</summary>
    public void SetIngredApp(int kind)
    {
        SetActive(kind, true);
        foreach (var (itsKind, piece) in m_cmpIngred)
            if (itsKind == kind) Food.Drop(piece.Object, PourHeight);
    }

    /// <summary>Lets the food look the way that it does at a later stage.</summary>
    public void SetIngredMaterial(int index)
    {
        foreach (var (_, piece) in m_cmpIngred) piece.SetMaterial(index);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (frames == 0) return;

        Move(frames);
        m_iProc = m_iProc switch
        {
            Step.c_iProc_SuimenUpWait when m_cmpSuimen.Fill >= 1 => Step.c_iProc_OverFlowWait,
            Step.c_iProc_OverFlowWait => RunOver(frames),
            _ => m_iProc,
        };
        if (m_iProc != Step.c_iProc_OverFlowEnd) _spin.Turn(m_cmpSuimen.Object);
    }

    static IEnumerable<Vector3> Ring(int count, float length) =>
        Enumerable.Range(0, count).Select(i => new Vector3(length, 360f * i / count, -3));

    static Vector3 PlaceOf(Vector3 info) => new(info.X * Maths.Sin(info.Y), info.Z, info.X * Maths.Cos(info.Y));

    void AddHeap(SceneObject[] templates)
    {
        Add(0, templates[0], Vector3.Zero);
        if (templates.Length < 2) return;

        foreach (float angle in (ReadOnlySpan<float>)[0, 90, 180, 270]) Add(1, templates[1], PlaceOf(new(4, angle, 5)));
    }

    void Strew(_eMG004_PARA_DEF dish, SceneObject[] templates)
    {
        int count = dish == _MEAT_BALL ? c_iUseIngredNum_MeatBall : t_IngredPosInfoTbl.Length;
        Span<Vector3> places = [.. t_IngredPosInfoTbl[..count]];
        for (int i = 0; i < count; i++)
        {
            var (one, other) = (Chance.Range(0, count), Chance.Range(0, count));
            (places[one], places[other]) = (places[other], places[one]);
        }

        var locator = m_objLinkedLocateFood01.LocalPosition;
        int each = count / templates.Length;
        for (int i = 0; i < each * templates.Length; i++) Add(i / each, templates[i / each], locator + PlaceOf(places[i]));
    }

    void Add(int kind, SceneObject template, Vector3 place)
    {
        var model = template.Copy(Object).At(place).Turned(0, Chance.Range(0f, 360f), 0);
        var piece = model.Get<MG004_Ingred>()!;
        piece.SwimIn(Food, c_fFadeAppFrame / qzSysDef._FPS_UPDATE);
        m_cmpIngred.Add((kind, piece));
    }

    void SetActive(int kind, bool active)
    {
        foreach (var (itsKind, piece) in m_cmpIngred)
            if (itsKind == kind) piece.Object.Active = active;
    }

    /// <summary>Brings level, colour and crust on towards where they should be.</summary>
    void Move(float frames)
    {
        float level = m_iProc != Step.c_iProc_Normal ? 1 : _isFilled ? Level : 0;
        m_cmpSuimen.Fill = Maths.MoveTowards(m_cmpSuimen.Fill, level, frames / c_fSuimenMoveFrame);
        Bubbles.Object.Active = m_cmpSuimen.Fill > 0;
        m_cmpSuimen.Stage = Maths.MoveTowards(m_cmpSuimen.Stage, m_iSuimenColor, frames / ColorFrames);
        if (_isScorched) m_cmpSuimen.Scorch += frames / ScorchFrames;
    }

    Step RunOver(float frames)
    {
        m_cmpSuimen.Overflow += frames / (0.6f * c_fOverFlowWaitFrame);
        m_cmpSuimen.Foam = 2 * m_cmpSuimen.Overflow;
        return FrameCounter.Reaches(ref m_fCounter, c_fOverFlowWaitFrame) ? Step.c_iProc_OverFlowEnd : m_iProc;
    }
}
