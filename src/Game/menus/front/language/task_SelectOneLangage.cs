namespace Kelu.Game;

/// <summary>One row of the list of languages. It hides and stops listening as it scrolls out of the board.</summary>
public sealed class task_SelectOneLangage : Component
{
    const float DIV_SIZE_H = 40, P_Y_OUT_START_TOP = 222, P_Y_OUT_START_BOTTOM = -220;
    const float P_Y_OUT_TOP = P_Y_OUT_START_TOP + DIV_SIZE_H, P_Y_OUT_BOTTOM = P_Y_OUT_START_BOTTOM - DIV_SIZE_H;
    const float P_Y_NOT_PUSH_BOTTOM = -180;

    static readonly Color32 LANG_FONT_COLOR_MAIN = new(17, 135, 254, 255);

    public SceneObject p_DispObj = null!;
    public qzFontText p_FontTask = null!;
    public task_SpriteButton p_ButtonTask = null!;

    /// <summary>The mark of the chosen language.</summary>
    public SceneObject p_KetteiObj = null!;

    MENU_SelectLanguage.LANGUAGE_CODE s_LangNo;
    bool s_PushFlag;

    public static task_SelectOneLangage SetInit(
        SceneObject template, SceneObject parent, Vector3 position, MENU_SelectLanguage.LANGUAGE_CODE code)
    {
        var row = template.Copy(parent).At(position).Get<task_SelectOneLangage>()!;
        row.Object.Name = $"{code}";
        row.s_LangNo = code;
        row.p_FontTask.SetText(MENU_SelectLanguage_Tbl.GetLangName(code));
        row.p_FontTask.SetLanguage(MENU_SelectLanguage.TagOf(code));
        row.p_FontTask.SetColors(LANG_FONT_COLOR_MAIN, Color.White);
        return row;
    }

    public void SetDispKettei(bool on) => p_KetteiObj.Active = on;

    public void Set_ButtonTouchOn(bool on) => s_PushFlag = on;

    public task_SpriteButton GetButtonTask() => p_ButtonTask;

    public MENU_SelectLanguage.LANGUAGE_CODE GetLangNo() => s_LangNo;

    protected override void OnUpdate()
    {
        float height = Object.Position.Y;
        p_DispObj.Active = height is < P_Y_OUT_TOP and > P_Y_OUT_BOTTOM;
        p_ButtonTask.SetButtonTouchOn(s_PushFlag && p_DispObj.Active && height > P_Y_NOT_PUSH_BOTTOM);
    }
}
