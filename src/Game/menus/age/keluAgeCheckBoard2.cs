/*
 * Turns a yes or no into an age: ReadAnswer polls the two buttons and yields 20 or 10, which the
 * base class keeps as the player's age. OnStarted sets the captions and then hands over to the
 * base, which starts the routine.
 */
namespace Kelu.Game;

/// <summary>Asks whether the player is 13 or older.</summary>
public sealed class keluAgeCheckBoard2 : AgeBoard
{
    /// <summary>
    /// Younger must stay below the advert limit and Older must not, or an answer would count for
    /// the wrong side.
    /// </summary>
    const int Older = 20, Younger = 10;

    public qzFontText m_compFont_Ask = null!;
    public task_SpriteButton m_compButtonNg = null!;

    public static SceneObject Template => UiTemplates.Of<keluAgeCheckBoard2>();

    private protected override KELU_GAI_CATEGORY Category => KELU_GAI_CATEGORY.eCATEGORY_AGE2;

    private protected override KELU_GAI_LABEL StartLabel =>
        _MenuSystem.CHK_MM_NEWUSER() ? KELU_GAI_LABEL.eLABEL_NEW : KELU_GAI_LABEL.eLABEL_NO;

    public static keluAgeCheckBoard2 Entry(SceneObject template, Vector3 vec3Pos, int iAge) =>
        Enter<keluAgeCheckBoard2>(template, vec3Pos, iAge);

    protected override void OnStarted()
    {
        m_compFont_Ask.SetText(keluTextTable.Get(eKELU_TEXT.AD_AGE_13OVER));
        m_compButtonOk.SetText(keluTextTable.Get(eKELU_TEXT.BTN_YES));
        m_compButtonNg.SetText(keluTextTable.Get(eKELU_TEXT.BTN_NO));
        base.OnStarted();
    }

    private protected override int? ReadAnswer() =>
        m_compButtonOk.IsButtonTouch() ? Older : m_compButtonNg.IsButtonTouch() ? Younger : null;

    private protected override void SwitchButtons(bool on)
    {
        base.SwitchButtons(on);
        m_compButtonNg.SetButtonTouchOn(on);
    }

    /// <summary>
    /// Logs the side of the limit, since the number itself is just one of the two constants.
    /// </summary>
    private protected override void LogAge(KELU_GAI_ACTION action, int age) => keluGAI.LogEvent(Category, action,
        age < _MenuSystem.AGE_KOUKOKU_OFF ? KELU_GAI_LABEL.eLABEL_UNDER : KELU_GAI_LABEL.eLABEL_OVER);
}
