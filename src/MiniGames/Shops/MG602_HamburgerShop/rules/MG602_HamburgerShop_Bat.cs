namespace Kelu.MiniGames.MG602;

/// <summary>The tray of one order: a hole for each food that belongs on it.</summary>
sealed class MG602_HamburgerShop_Bat : Component
{
    const float F_HEIGHT = 10, F_HEIGHT_OUT = 3, F_LIMIT_FADE = 10;

    static readonly Vector3 VEC_POS_BOARD = new(0, 0.5f, -7), VEC_SCA_BOARD = new(0.8f, 0.8f, 0.8f);
    static readonly Vector3 VEC_POS_START_IN = new(45, 0, -2.5f), VEC_SCA_OUT = new(0.5f, 0.5f, 0.5f);
    static readonly Vector3 HoleSize = new(8.5f, 0.1f, 7.5f), HoleMiddle = new(0, 1, 0);

    static readonly Dictionary<int, Vector3[]> HolePlaces = new()
    {
        [2] = [new(6.5f, 1.3f, 0), new(-6.5f, 1.3f, 0)],
        [3] = [new(6.5f, 1.3f, -4), new(-6.5f, 1.3f, -4), new(0, 1.3f, 4)],
        [4] = [new(3.69f, 1.3f, -4), new(-8, 1.3f, -4), new(7, 1.3f, 4), new(-5, 1.3f, 4)],
    };

    SceneObject[] m_objHole = [];
    Animator[] _blinks = [];
    FoodData[] _order = [];
    bool[] m_bIsPutType = [];
    task_ModelCircleJump? m_compMoving;
    bool _isServed;

    /// <summary>The last hole that was found for a held food.</summary>
    public int m_iTouchNum { get; private set; }

    /// <summary>There was one when it was last looked for.</summary>
    public bool m_bIsTouch { get; private set; }

    public bool IsEndFade => m_compMoving?.IsEnd() != false;

    /// <summary>The holes that lack their food, from the first one on.</summary>
    public IEnumerable<int> MissingHoles => Enumerable.Range(0, _order.Length).Where(IsMissing);

    public static MG602_HamburgerShop_Bat Entry(SceneObject parent, FoodData[] order)
    {
        var tray = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_11_00)!.Copy(parent).At(VEC_POS_BOARD);
        tray.LocalScale = VEC_SCA_BOARD;
        SceneObject[] holes = [.. order.Select((food, hole) => MakeHole(tray, hole, HolePlaces[order.Length][hole], food))];
        return tray.Add(new MG602_HamburgerShop_Bat
        {
            m_objHole = holes,
            _blinks = Array.ConvertAll(holes, static hole => hole.Get<Animator>()!),
            _order = order,
            m_bIsPutType = new bool[order.Length],
        });
    }

    public bool IsMissing(int hole) => !m_bIsPutType[hole];

    public SceneObject HoleOf(int number) => m_objHole[number];

    /// <summary>
    /// Looks for a hole into which a held food fits: under the finger, or else hidden by the food, from the front on. Who just hides
    /// what is right already doesn't mean to replace it.
    /// </summary>
    public void CheckTouch(MG602_HamburgerShop_Food held)
    {
        m_bIsTouch = false;
        for (int hole = 0; hole < _order.Length; hole++)
            if ((!m_bIsTouch || (IsMissing(hole) && !IsMissing(m_iTouchNum))) && Fits(held, hole)
                && qzCommon.chkTPcell(m_objHole[hole]))
                (m_bIsTouch, m_iTouchNum) = (true, hole);
        for (int hole = _order.Length - 1; hole >= 0 && !m_bIsTouch; hole--)
            if (IsMissing(hole) && Fits(held, hole) && held.Hides(m_objHole[hole]))
                (m_bIsTouch, m_iTouchNum) = (true, hole);
    }

    /// <summary>Notes which food is in the touched hole, and answers whether it is the right one.</summary>
    public bool SetSameType(FoodData food) => m_bIsPutType[m_iTouchNum] = food == _order[m_iTouchNum];

    /// <summary>The holes shine while a food looks for its own.</summary>
    public void Shine(bool on)
    {
        foreach (var hole in _blinks) hole.Play(on ? TrayArt.Shining : TrayArt.Dark);
    }

    public void SetFadeIn()
    {
        Object.LocalPosition = VEC_POS_START_IN;
        Jump(VEC_POS_BOARD, F_HEIGHT);
    }

    /// <summary>Over the counter, to the customer's paws.</summary>
    public void SetFadeOut(Vector3 paws)
    {
        _isServed = true;
        Jump(Object.Parent!.PointFromWorld(paws), F_HEIGHT_OUT);
        m_compMoving!.SetScale(VEC_SCA_OUT);
    }

    protected override void OnUpdate()
    {
        if (m_compMoving?.IsEnd() != true) return;
        m_compMoving.Release();
        m_compMoving = null;
        Object.Child(TrayArt.Board)!.Get<MeshRenderer>()!.CastsShadow = !_isServed;
    }

    bool Fits(MG602_HamburgerShop_Food held, int hole) => _order[hole].c_eHoleType == held.Food.c_eHoleType;

    static SceneObject MakeHole(SceneObject tray, int number, Vector3 place, FoodData food)
    {
        var locator = tray.Get<tool_bat_11_00>()!.GetLocate(number)!.At(place);
        var hole = Tool_Common.Load(TrayArt.PropOf(food.c_eHoleType))!.Copy(locator);
        hole.Add(new BoxCollider { Center = HoleMiddle, Size = HoleSize });
        return hole;
    }

    void Jump(Vector3 to, float height)
    {
        // From the air it would fall far away, as a hard grey block.
        Object.WithoutShadow();
        m_compMoving = task_ModelCircleJump.Entry(Object, to, height, F_LIMIT_FADE);
    }
}
