namespace Kelu.Game;

/// <summary>Stand-in for the explanation at the first visit to the restaurant: it ends at once.</summary>
public sealed class task_PopUp_Restaurant_Info : Component
{
    public static SceneObject? Template => null;

    public static task_PopUp_Restaurant_Info Entry(SceneObject? template, SceneObject oParent) =>
        oParent.AddChild("RestaurantInfo").Add<task_PopUp_Restaurant_Info>();

    public void SetPos(Vector3 position) { }

    public void SetBlackBoard(SceneObject template) { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}

/// <summary>Stand-in for the pop-up of the daily bonus: it pays the coins and ends.</summary>
public sealed class task_PopUp_Restaurant_DailyBonus : Component
{
    /// <summary>Called in the frame in which the coins are paid, so that both are in the save or neither.</summary>
    public Action? m_funcPaid;

    int m_nCoinNum;
    bool _isEnd;

    public static SceneObject? Template => null;

    public static task_PopUp_Restaurant_DailyBonus Entry(SceneObject? template, SceneObject oParent) =>
        oParent.AddChild("DailyBonus").Add<task_PopUp_Restaurant_DailyBonus>();

    public void SetLevel(int nLv) { }

    public void SetCoinNum(int nCoin) => m_nCoinNum = nCoin;

    public void SetScreenStarPrefab(SceneObject template) { }

    public bool IsEnd() => _isEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        task_DispCoin.Pay(eKELUCOIN.NONE, m_nCoinNum);
        m_funcPaid?.Invoke();
        _isEnd = true;
    }
}

/// <summary>Stand-in for the sign at the restaurant's door, which the player turns to open it: it ends at once.</summary>
public sealed class task_PopUp_Restaurant_OpenClose : Component
{
    public enum PP_RST_OC_TYPE { CLOSE_TO_OPEN, OPEN, CLOSE, MAX }

    public static SceneObject? Template => null;

    public static task_PopUp_Restaurant_OpenClose Entry(SceneObject? template, SceneObject oParent, PP_RST_OC_TYPE eType) =>
        oParent.AddChild("OpenClose").Add<task_PopUp_Restaurant_OpenClose>();

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
