using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENU_SelectLanguage_Tbl;
using Step = Kelu.Game.MENU_SelectLanguage.MOVE_SELECT_LANG;
using SystemLanguage = Kelu.Game.LANGUAGE_CODE;

namespace Kelu.Game;

/// <summary>The scrolling list of languages. Only the confirm button switches; the screen then returns to its caller.</summary>
public sealed class MENU_SelectLanguage : Component
{
    /// <summary>The system's languages, and Japanese once more for those who read kanji.</summary>
    public enum LANGUAGE_CODE
    {
        JAPANESE, ENGLISH, FRENCH, GERMAN, ITALIAN, SPANISH, PORTUGUESE, KOREAN, SIMP_CHINESE, TRAD_CHINESE, ARABIC, CZECH, DUTCH,
        FILIPINO, HINDI, INDONESIAN, MALAY, PERSIAN, POLISH, RUSSIAN, THAI, TURKISH, VIETNAMESE, BRASIL, MEXICANOS,
        JAPANESE_KANJI, MAX,
    }

    public enum MOVE_SELECT_LANG { START_FADE_WAIT, CURTAIN_OPEN, BUTTON_CHECK, CURTAIN_CLOSE, END_WAIT }

    const int ONE_LANG_DISP_MAX = 4;
    const float P_Y_2D_SCROLL_MIN = 160, DIV_Y_LANG_ONE = 100;

    static readonly Vector3 POS_LANG_ONE_TOP = new(0, 0, 8), POS_DISP_SCROLL = new(290, 0, 5);

    public SceneObject p_IconObj = null!, p_SelectOneData = null!, p_DispScrollData = null!;
    public SceneObject p_ScrollParentObj = null!, p_ScrollTouchObj = null!;

    /// <summary>The confirm button.</summary>
    public task_SpriteButton p_ButtonTask = null!;

    /// <summary>They turn a page for those who don't think of dragging with a mouse.</summary>
    public task_SpriteButton PageUp = null!, PageDown = null!;

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;

    readonly List<task_SelectOneLangage> s_LangOneTask = [];
    Step s_MoveFlag;
    LANGUAGE_CODE s_StartLangNo, s_SelectLangNo;
    task_ScrollCommand s_ScrollTask = null!;

    static float P_Y_2D_SCROLL_MAX => P_Y_2D_SCROLL_MIN + DIV_Y_LANG_ONE * Math.Max(0, GetLangTblMax() - ONE_LANG_DISP_MAX);

    static LANGUAGE_CODE InForce => getLangCode_SysToMenu(qzLanguage.GetSysLanguage(), qzLanguage.IsSysLanguage_Kanji());

    public static LANGUAGE_CODE getLangCode_SysToMenu(SystemLanguage code, bool kanji) =>
        code == SystemLanguage.JAPANESE && kanji ? LANGUAGE_CODE.JAPANESE_KANJI : (LANGUAGE_CODE)code;

    public static SystemLanguage getLangCode_MenuToSys(LANGUAGE_CODE code, out bool kanji)
    {
        kanji = code == LANGUAGE_CODE.JAPANESE_KANJI;
        return kanji ? SystemLanguage.JAPANESE : (SystemLanguage)code;
    }

    internal static string TagOf(LANGUAGE_CODE code) => qzLanguage.TagOf(getLangCode_MenuToSys(code, out _));

    protected override void OnCreated()
    {
        for (var row = 0; row < GetLangTblMax(); row++)
        {
            var place = POS_LANG_ONE_TOP - new Vector3(0, row * DIV_Y_LANG_ONE, 0);
            var task = task_SelectOneLangage.SetInit(p_SelectOneData, p_ScrollParentObj, place, GetLangCode(row));
            task.GetButtonTask().SetButtonSE(BUTTON_SE_DEF.CANCEL, false, defineApl.SE_TOUCH, SE.SE_JYOUCHU_CANCEL);
            s_LangOneTask.Add(task);
        }

        Choose(s_StartLangNo = InForce);
        task_DispScrollBar.SetInit(
            p_DispScrollData, Object, POS_DISP_SCROLL, p_ScrollParentObj, P_Y_2D_SCROLL_MIN, P_Y_2D_SCROLL_MAX);
        p_ScrollParentObj.LocalPosition = p_ScrollParentObj.LocalPosition.WithY(P_Y_2D_SCROLL_MIN);
        SetScroll(DIV_Y_LANG_ONE * GetLangTblNo(s_StartLangNo));
    }

    protected override void OnStarted()
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(p_IconObj, bRand: false);
        s_ScrollTask = task_ScrollCommand.SetInit(Object, p_ScrollTouchObj);
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case Step.START_FADE_WAIT when Curtains.HasFadedIn:
                SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
                s_MoveFlag = Step.CURTAIN_OPEN;
                break;
            case Step.CURTAIN_OPEN when Curtains.IsOpen:
                SwitchButtons(true);
                s_MoveFlag = Step.BUTTON_CHECK;
                break;
            case Step.BUTTON_CHECK: ReadButtons(); break;
            case Step.CURTAIN_CLOSE when Curtains.IsClosed: Leave(); break;
        }
    }

    void Choose(LANGUAGE_CODE language)
    {
        s_SelectLangNo = language;
        p_ButtonTask.SetText(GetLangKettei(language));
        p_ButtonTask.GetFontText()!.SetLanguage(TagOf(language));
        foreach (var row in s_LangOneTask) row.SetDispKettei(row.GetLangNo() == language);
    }

    void SwitchButtons(bool on)
    {
        p_ButtonTask.SetButtonTouchOn(on);
        PageUp.SetButtonTouchOn(on);
        PageDown.SetButtonTouchOn(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
        SwitchRows(on);
    }

    void SwitchRows(bool on)
    {
        foreach (var row in s_LangOneTask)
        {
            row.GetButtonTask().RestartButton();
            row.Set_ButtonTouchOn(on);
        }
    }

    void ReadButtons()
    {
        if (s_LangOneTask.Find(static row => row.GetButtonTask().IsButtonTouch()) is { } touched) Choose(touched.GetLangNo());
        if (p_ButtonTask.IsButtonTouch())
        {
            qzLanguage.SetSysLanguage(getLangCode_MenuToSys(s_SelectLangNo, out bool kanji));
            qzLanguage.SetSysLanguage_Kanji(kanji);
            SET_MM_SAVE_ON();
            SetEndButtonFunc();
        }
        else if (m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) SetEndButtonFunc();
        else Scroll();
    }

    void Scroll()
    {
        const float Page = ONE_LANG_DISP_MAX * DIV_Y_LANG_ONE;
        if (PageUp.IsButtonTouch()) s_ScrollTask.ScrollBy(-Page);
        if (PageDown.IsButtonTouch()) s_ScrollTask.ScrollBy(Page);
        s_ScrollTask.SetUpDate();
        if (s_ScrollTask.CheckJustCommandStart()) SwitchRows(false);
        if (s_ScrollTask.CheckJustCommandEnd()) SwitchRows(true);
        SetScroll(s_ScrollTask.GetScrollY());
    }

    void SetScroll(float amount)
    {
        var place = p_ScrollParentObj.LocalPosition;
        p_ScrollParentObj.LocalPosition = place.WithY(Math.Clamp(place.Y + amount, P_Y_2D_SCROLL_MIN, P_Y_2D_SCROLL_MAX));
    }

    void SetEndButtonFunc()
    {
        SwitchButtons(false);
        SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        s_MoveFlag = Step.CURTAIN_CLOSE;
    }

    void Leave()
    {
        if (InForce != s_StartLangNo)
        {
            qzTextManager.Initialize(qzLanguage.GetSysLanguage());
            qzFontText.LoadFont();
        }

        var caller = GET_MENU_MODE_CALLME();
        SetMenuChoiceMode(MENUCHOICE_MODE.SELECT_LANGUAGE, caller == MENUCHOICE_MODE.NONE ? MENUCHOICE_MODE.OPTION : caller);
        s_MoveFlag = Step.END_WAIT;
    }
}
