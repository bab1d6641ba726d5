namespace Kelu.Game;

/// <summary>Lets the player type an age of up to two digits. An age that is known already stands there in pale.</summary>
public sealed class keluAgeCheckBoard : AgeBoard
{
    const int ClearKey = 10, Unset = -1;
    const float PaleAlpha = 0.5f;

    /// <summary>By digit, and then the clear key.</summary>
    public task_SpriteButton[] m_prefabButton = [];

    public qzFontText m_compFont_Age = null!;

    int m_newAge;

    public static SceneObject Template => UiTemplates.Of<keluAgeCheckBoard>();

    private protected override KELU_GAI_CATEGORY Category => KELU_GAI_CATEGORY.eCATEGORY_AGE;

    private protected override KELU_GAI_LABEL StartLabel => KELU_GAI_LABEL.eLABEL_NONE;

    public static keluAgeCheckBoard Entry(SceneObject template, Vector3 vec3Pos, int iAge) =>
        Enter<keluAgeCheckBoard>(template, vec3Pos, iAge);

    protected override void OnStarted()
    {
        m_compButtonOk.SetText(SysText.Get(eKELU_SYS_TEXT.GC_NOT_LOGIN_BTN));
        setPara(Unset);
        base.OnStarted();
    }

    private protected override int? ReadAnswer()
    {
        int key = Array.FindIndex(m_prefabButton, static button => button.IsButtonTouch());
        if (key >= 0) setPara(key == ClearKey ? Unset : key);
        if (m_newAge == 0 || !m_compButtonOk.IsButtonTouch()) return null;
        return m_newAge == Unset ? m_Age : m_newAge;
    }

    private protected override void SwitchButtons(bool on)
    {
        base.SwitchButtons(on);
        foreach (var button in m_prefabButton) button.SetButtonTouchOn(on);
    }

    /// <summary>Takes a digit; or clears what was typed, which brings the known age back.</summary>
    void setPara(int value)
    {
        if (value == Unset) m_newAge = m_Age == 0 ? 0 : Unset;
        else m_newAge = m_newAge == Unset ? value : m_newAge * 10 % 100 + value;

        int shown = m_newAge == Unset ? m_Age : m_newAge;
        m_compFont_Age.SetNumber(shown);
        m_compFont_Age.SetAlpha(shown == 0 ? 0 : m_newAge == Unset ? PaleAlpha : 1);
        if (shown == 0) m_compButtonOk.SetButtonSE_Ex(BUTTON_SE_DEF.ERROR, true, SE.KELU4_MGCOM_FUKU, SE.SE_NONE);
        else m_compButtonOk.SetButtonSE(BUTTON_SE_DEF.KETTEI);
    }
}
