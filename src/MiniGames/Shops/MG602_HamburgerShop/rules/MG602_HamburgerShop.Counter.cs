namespace Kelu.MiniGames.MG602;

// The foods on the counter and in the tray.
sealed partial class MG602_HamburgerShop
{
    public static readonly Vector3 VEC_POS_FOOD_PARENT = new(0, 0, 14.3f);

    readonly List<MG602_HamburgerShop_Food> m_compFoodData = [], m_compFoodOnHole = [];

    /// <summary>One for each food, by its number.</summary>
    public SceneObject[] p_Foods = [];

    SceneObject m_objFoodParent = null!;
    MG602_HamburgerShop_Bat m_compBatData = null!;
    MG602_HamburgerShop_Food _held = null!;
    MG_Line m_compYaji = null!;

    /// <summary>What lies ready, to be looked at.</summary>
    public IReadOnlyList<MG602_HamburgerShop_Food> Counter => m_compFoodData;

    /// <summary>The holes of the tray that lack what was ordered.</summary>
    public IEnumerable<int> MissingHoles => m_compBatData.MissingHoles;

    public MG602_HamburgerShop_Bat Tray => m_compBatData;

    bool IsTrayFull => m_compFoodOnHole.Count >= m_clsQuestionData.Length;

    /// <summary>While the player is told what to do, the tray must be right. Later that would give the order away.</summary>
    bool IsToBeServed => m_iClearNum < OrdersExplained ? !MissingHoles.Any() : IsTrayFull;

    /// <summary>Some of the order only comes to the counter when the rest of it has been taken.</summary>
    bool IsSomeToCome
    {
        get
        {
            for (int hole = 0; hole < m_clsQuestionData.Length; hole++)
                if (m_compBatData.IsMissing(hole) && !IsOnCounter(m_clsQuestionData[hole])) return !IsTrayFull;
            return false;
        }
    }

    /// <summary>Said while some is to come: a food in the wrong hole may keep it from coming.</summary>
    Tip WhyItWaits
    {
        get
        {
            bool isMisplaced = false;
            foreach (var food in m_compFoodOnHole)
            {
                int hole = food.m_iPlacementHoleNum;
                if (!m_compBatData.IsMissing(hole)) continue;
                // Who has looked again knows about it, but can't put it right before the right food has come.
                if (m_iWatchOrder > 0 && !IsOnCounter(m_clsQuestionData[hole])) continue;
                if (IsTooOftenOnTray(food.Food)) return Tip.NotOrdered;
                isMisplaced = true;
            }
            return isMisplaced ? Tip.Swapped : Tip.ToCome;
        }
    }

    /// <summary>All that was ordered is there, but not each food where the order shows it.</summary>
    bool IsTraySwapped => m_compFoodOnHole.Select(static food => food.Food.Number).Order()
        .SequenceEqual(m_clsQuestionData.Select(static food => food.Number).Order());

    bool IsTooOftenOnTray(FoodData wanted) =>
        m_compFoodOnHole.Count(food => food.Food == wanted) > m_clsQuestionData.Count(food => food == wanted);

    bool IsOnCounter(FoodData wanted)
    {
        foreach (var food in m_compFoodData)
            if (food.Food == wanted) return true;
        return false;
    }

    void SetOrder(bool jumpsIn)
    {
        var counter = m_compFoodData.ConvertAll(static food => food.Food);
        m_clsQuestionData = Level.FromCounter
            ? BurgerOrders.GetQuestionNoRand(Level.Items, counter) : BurgerOrders.GetQuestion(Level.Items, counter);
        m_compBatData = MG602_HamburgerShop_Bat.Entry(Object, m_clsQuestionData);
        if (jumpsIn) m_compBatData.SetFadeIn();
        m_objOrderBoard.Show(m_clsQuestionData);
        m_compFoodOnHole.Clear();
    }

    void InitFood()
    {
        m_objFoodParent = Object.AddChild("Food", VEC_POS_FOOD_PARENT);
        foreach (var (slot, food) in BurgerOrders.FillCounter(m_clsQuestionData).Index()) AddFood(slot, food, jumpsIn: false);
        m_compYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
    }

    void AddFood(int slot, FoodData food, bool jumpsIn) => m_compFoodData.Add(
        MG602_HamburgerShop_Food.Entry(p_Foods[food.Number], m_objFoodParent, slot, food, jumpsIn));

    /// <summary>Who clicked a food may take hold of it at once.</summary>
    bool IsOnFood(Vector2 place) => m_iProc == Step.Choose && m_compFoodData.Exists(food =>
        qzCommon.chkPointCellIn(place.WithZ(0), food.Object, SceneCameras.Main, MGMULTI_NO_DEF.MAX));

    void TakeUp(int taken)
    {
        _held = m_compFoodData[taken];
        m_compBatData.CheckTouch(_held);
        m_compBatData.Shine(on: true);
        HideGuide();
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
    }

    void Drag()
    {
        bool isHeld = _held.Follow();
        Reception.Watch(_held.Object.Position);
        if (isHeld) m_compBatData.CheckTouch(_held);
        else if (m_compBatData.m_bIsTouch) PutIntoHole();
        else PutBack();
    }

    void PutBack()
    {
        _held.SetBasePos();
        SoundManager.playSEone(SE.SE_WD1_MG517_TSUBO_DON);
        LetGo();
    }

    void PutIntoHole()
    {
        int hole = m_compBatData.m_iTouchNum;
        if (m_compFoodOnHole.Find(food => food.m_iPlacementHoleNum == hole) is { } old)
        {
            m_compFoodOnHole.Remove(old);
            old.Object.Destroy();
        }
        m_compFoodData.Remove(_held);
        m_compFoodOnHole.Add(_held);
        _held.PutInto(m_compBatData.HoleOf(hole), hole, m_compBatData.SetSameType(_held.Food));
        FoodData[] missing = [.. MissingHoles.Select(other => m_clsQuestionData[other])];
        var next = BurgerOrders.SetNewFood(m_clsQuestionData, missing, m_compFoodData.Select(static food => food.Food));
        AddFood(_held.m_iLernNum, next, jumpsIn: true);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        _buttons.InviteToServe(IsToBeServed);
        LetGo();
    }

    void LetGo()
    {
        m_compBatData.Shine(on: false);
        ShowGuide();
        m_iProc = Step.Choose;
    }

    /// <summary>During the first order an arrow leads one of its foods to the tray. Later it would give the order away.</summary>
    void ShowGuide()
    {
        if (m_iClearNum > 0) return;
        foreach (int hole in MissingHoles)
        {
            if (m_compFoodData.Find(food => food.Food == m_clsQuestionData[hole]) is not { } next) continue;
            m_compYaji.PointAcross(next.PlaceOnCounter, m_compBatData.HoleOf(hole).Position);
            return;
        }
    }

    void HideGuide() => m_compYaji.Change(INST_CHANGE_COMMAND.INST_OUT);
}
