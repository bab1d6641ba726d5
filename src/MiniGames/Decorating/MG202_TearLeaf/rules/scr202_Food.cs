using static Kelu.MiniGames.MG202.eMG202_MG_NO;

namespace Kelu.MiniGames.MG202;

/// <summary>Leads through the stages of a dish. Each has a tray of its own.</summary>
sealed class scr202_Food : Component
{
    const float NameSeconds = 2;

    static readonly Vector3 c_vec3Pos_SuccessEfAdjust = new(0, -200, 0);

    /// <summary>The dish, and a tray.</summary>
    public SceneObject RES_PUT = null!, RES_HAVE = null!;

    /// <summary>The pieces: one kind for each stage, or for chocolates all that are mixed on the trays.</summary>
    public SceneObject[] RES_FOOD = [];

    eMG202_MG_NO m_iMgParameter;
    MG202_RESOURCES _resources = null!;
    scr202_Put m_scrPut = null!;
    Routine? _routine;
    eMG202_LEVEL_MODE m_eLevel;
    int m_iPreFoodNo = -1;
    bool m_bDirection;

    /// <summary>The stage, and in the end the number of all.</summary>
    public int m_iFoodNo { get; private set; }

    public scr202_Have m_scrHave { get; private set; } = null!;

    public Tip? Advice => m_scrHave.Advice;

    public static scr202_Food Entry(SceneObject parent, SceneObject template, eMG202_MG_NO variant)
    {
        var food = template.Copy(parent).Get<scr202_Food>()!;
        food.m_iMgParameter = variant;
        food.m_scrPut = scr202_Put.Entry(food.Object, food.RES_PUT);
        return food;
    }

    public void Set_Resources(MG202_RESOURCES resources)
    {
        _resources = resources;
        BringTray();
    }

    public void Set_Start()
    {
        ShowName();
        _routine = StartRoutine(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.For(m_scrHave.Set_Start());
        }
    }

    public void Set_Main() => _routine = StartRoutine(RunStages());

    public bool IsEnd() => _routine?.IsDone != false;

    /// <summary>Something is going on that a time-up must not cut short.</summary>
    public bool IsDirection() => m_bDirection || m_scrHave.IsDirection();

    public void Set_End()
    {
        _routine?.Stop();
        m_scrHave.StopRoutines();
    }

    /// <summary>How many there are.</summary>
    public int Stages => m_scrPut.GetLocateNum();

    /// <summary>With all pieces that are on it.</summary>
    public SceneObject Dish => m_scrPut.Object;

    public SceneObject GetPutModel() => m_scrPut.GetPutModel();

    IEnumerator<Wait> RunStages()
    {
        while (true)
        {
            if (m_iMgParameter != CHOCO && m_iFoodNo != m_iPreFoodNo)
            {
                ShowName();
                if (m_iMgParameter is PIZZA or PAELLA) yield return Wait.Seconds(NameSeconds);
            }

            m_bDirection = true;
            yield return Wait.For(m_scrHave.Set_Number(MG202_Tbl.Draw(m_scrHave.Count, m_eLevel)));
            m_bDirection = false;
            yield return Wait.For(m_scrHave.Set_Main());

            m_bDirection = true;
            bool isRight = m_scrHave.Get_Status() == eMG202_HAVE_STATUS.SUCCESS;
            if (isRight && ++m_iFoodNo == Stages) yield break;

            m_eLevel = isRight ? (eMG202_LEVEL_MODE)Math.Min((int)m_eLevel + 1, (int)eMG202_LEVEL_MODE.HARD) : default;
            if (isRight) eff_PT_ox.SpreadHearts(_resources.Heart, Object, c_vec3Pos_SuccessEfAdjust);
            yield return Wait.For(isRight ? m_scrHave.Set_MoveOut() : m_scrHave.Set_FadeOut());
            m_scrHave.Object.Destroy();
            BringTray();
            yield return Wait.For(m_scrHave.Set_Start());
            m_bDirection = false;
        }
    }

    void ShowName()
    {
        MG_IngredName.SetIngredName_RecpeTbl();
        m_iPreFoodNo = m_iFoodNo;
    }

    void BringTray()
    {
        m_scrPut.Set_Resources(m_iFoodNo);
        m_scrHave = scr202_Have.Entry(Object, RES_HAVE, _resources, m_scrPut);
        if (m_iMgParameter == CHOCO) m_scrHave.FillMixed(RES_FOOD, m_iFoodNo);
        else m_scrHave.Fill(_ => RES_FOOD[m_iFoodNo]);
    }
}
