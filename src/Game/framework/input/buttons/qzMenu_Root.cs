namespace Kelu.Game;

/// <summary>The buttons of a menu's bar: decide ("kettei"), back ("modoru"), practise ("rensyu") and the return arrow.</summary>
public enum QZ_MENU_ROOT_BUTTON
{
    NONE,
    KETTEI,
    MODORU,
    RENSYU,
    RETURN,
    END,
}

/// <summary>The sprite buttons of a bar, by their place in its list.</summary>
public enum QZ_MENU_ROOT_BUTTON_SP
{
    RETURN,
    END,
}

/// <summary>The buttons of a bar, in the order of <see cref="QZ_MENU_ROOT_BUTTON"/>.</summary>
public sealed class CLS_MENU_ROOT
{
    public keluButton[] m_compKeluButton_Array = [];

    /// <summary>The first is the return button.</summary>
    public task_SpriteButton[] m_compSpriteButton_Array = [];
}

/// <summary>
/// Watches a menu's bar of standard buttons. A press, or the back key in place of the return button, closes the whole
/// bar; the menu reads which it was and opens the bar again.
/// </summary>
public sealed class qzMenu_Root : Component
{
    public CLS_MENU_ROOT m_clsButton = new();
    public QZ_MENU_ROOT_BUTTON m_eButton_Select;

    Step m_sProc;

    enum Step
    {
        Watch = 0,
        Open = 20,
        Close = 80,
        Closed = 99,
    }

    keluButton[] TextButtons => m_clsButton.m_compKeluButton_Array;

    task_SpriteButton[] SpriteButtons => m_clsButton.m_compSpriteButton_Array;

    public void Set_ButtonAnimIn()
    {
        Array.ForEach(TextButtons, static button => button.SetButtonAnimIn());
        Array.ForEach(SpriteButtons, static button => button.SetButtonAnimIn());
        (m_eButton_Select, m_sProc) = (QZ_MENU_ROOT_BUTTON.NONE, Step.Open);
    }

    /// <summary>Opens a single sprite button.</summary>
    public void Set_ButtonAnimIn(QZ_MENU_ROOT_BUTTON_SP eButtonSp)
    {
        SpriteButtons[(int)eButtonSp].SetButtonAnimIn();
        (m_eButton_Select, m_sProc) = (QZ_MENU_ROOT_BUTTON.NONE, Step.Open);
    }

    public void Set_ButtonAnimOut()
    {
        Array.ForEach(TextButtons, static button => button.SetButtonAnimOut());
        Array.ForEach(SpriteButtons, static button => button.SetButtonAnimOut());
    }

    public void SetButtonTouch(bool bOn)
    {
        foreach (keluButton button in TextButtons)
        {
            button.SetButtonTouchOn(bOn);
        }

        foreach (task_SpriteButton button in SpriteButtons)
        {
            button.SetButtonTouchOn(bOn);
        }
    }

    public bool Is_ButtonAnimEnd() =>
        Array.TrueForAll(TextButtons, static button => button.IsButtonAnimEnd())
        && Array.TrueForAll(SpriteButtons, static button => button.IsButtonAnimEnd());

    public QZ_MENU_ROOT_BUTTON Get_ButtonTouch() => m_eButton_Select;

    public void SetLayer(eSYS_LAYER_DEF eLayer) => Array.ForEach(SpriteButtons, button => button.SetLayer(eLayer));

    protected override void OnUpdate()
    {
        bool isBackKeyStruck = BackKey.IsLeftTo(this);
        switch (m_sProc)
        {
            case Step.Watch when TakePress() || (isBackKeyStruck && PressReturn()):
                SetButtonTouch(false);
                Set_ButtonAnimOut();
                m_sProc = Step.Close;
                break;
            case Step.Open when Is_ButtonAnimEnd():
                m_sProc = Step.Watch;
                break;
            case Step.Close when Is_ButtonAnimEnd():
                m_sProc = Step.Closed;
                break;
        }
    }

    bool TakePress() =>
        Select(Array.FindIndex(TextButtons, static button => button.IsButtonTouch()), QZ_MENU_ROOT_BUTTON.KETTEI, count: 3)
        || Select(Array.FindIndex(SpriteButtons, static button => button.IsButtonTouch()), QZ_MENU_ROOT_BUTTON.RETURN, count: 1);

    bool Select(int pressed, QZ_MENU_ROOT_BUTTON first, int count)
    {
        if (pressed >= count)
        {
            qzDebug.Error($"qzMenu_Root: button {pressed} has no meaning");
        }
        else if (pressed >= 0)
        {
            m_eButton_Select = first + pressed;
        }

        return pressed >= 0;
    }

    bool PressReturn()
    {
        if (SpriteButtons is not [{ m_bTouchProcOn: true } back, ..] || !back.IsButtonWait())
        {
            return false;
        }

        back.SetButtonTouch_DirectOnOff(true);
        back.PlayButtonSE(true);
        m_eButton_Select = QZ_MENU_ROOT_BUTTON.RETURN;
        return true;
    }
}
