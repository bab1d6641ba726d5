/*
 * Shows an achievement's picture and text in two stages. Entry copies the window from a template
 * and keeps the sprite; the text, checker and sound flags are set afterwards, and the flags must
 * be in place before the delay started by Ready runs out, because CallBack_AppIcon reads them
 * once. The callback pops the icon in and leaves a tween, and Run waits for its end before
 * IsProcExe turns true.
 */
namespace Kelu.Game;

/// <summary>The window that explains an achievement. Its icon pops up a moment after the window.</summary>
public sealed class Menu_JissekiWindow : Menu_Window
{
    const int c_iProc_ChildWaitAppIcon = 0, c_iProc_ChildExe = 10;
    const SE c_seAppIcon = SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI;
    const float c_fFrm_IconAppDelay = 0.2f * qzSysDef._FPS_UPDATE, c_fFrm_IconApp = 0.1f * qzSysDef._FPS_UPDATE;

    static readonly Vector3 c_vec3Scl_Icon = new(1.5f, 1.5f, 1.5f);

    public qzFontText m_cmpFontExplanation = null!;
    public SceneObject m_objIconLocate = null!, m_objLinkedChecker = null!;

    /// <summary>The sign that a touch closes the window, for one that doesn't go by itself.</summary>
    public SceneObject CloseSign = null!;

    Sprite m_resSpIcon = null!;
    int m_iChildProc;
    task_CellFade? m_cmpChildFade;
    bool m_bAppChecker, m_bUseSe;

    public static Menu_JissekiWindow Entry(SceneObject res, SceneObject parent, Vector3 pos, Sprite icon)
    {
        var window = res.Copy(parent).At(pos).Get<Menu_JissekiWindow>()!;
        window.m_resSpIcon = icon;
        return window;
    }

    public void SetExplanationText(string? text)
    {
        m_cmpFontExplanation.SetText(text);
        m_cmpFontExplanation.SetColor(FONTTEXT_COLOR.RED);
    }

    public void SetAppChecker(bool on) => m_bAppChecker = on;

    public bool IsAppChecker() => m_bAppChecker;

    public void SetUseSe(bool on) => m_bUseSe = on;

    /// <summary>Whether all of it can be seen.</summary>
    public bool IsProcExe() => m_iChildProc == c_iProc_ChildExe;

    /// <summary>
    /// The constant counts frames, so dividing by the update rate turns it back into 0.2 seconds.
    /// </summary>
    protected override void Ready() => After(c_fFrm_IconAppDelay / qzSysDef._FPS_UPDATE, CallBack_AppIcon);

    protected override void Run()
    {
        // The tween is null until the callback has run, which keeps the window waiting through the
        // delay. Releasing it and moving the state on together let this happen just once.
        if (m_iChildProc != c_iProc_ChildWaitAppIcon || m_cmpChildFade is not { } tween || !tween.Get_End()) return;
        tween.ReleaseTask();
        m_iChildProc = c_iProc_ChildExe;
    }

    void CallBack_AppIcon()
    {
        var icon = Ui.Image(m_objIconLocate, m_resSpIcon).Object;
        icon.LocalScale = m_objLinkedChecker.LocalScale = c_vec3Scl_Icon;
        m_objLinkedChecker.Active = m_bAppChecker;
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon);
        m_cmpChildFade = m_objIconLocate.PopWatched(eCELLFADE_MODE.IN, c_fFrm_IconApp);
        if (m_bUseSe) SoundManager.playSE(c_seAppIcon);
    }
}
