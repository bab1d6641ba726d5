namespace Kelu.Game;

/// <summary>
/// The buttons of the platform's game service. The one for achievements ("GC") is missing on some platforms, so its operations
/// take null.
/// </summary>
public static class func_GCButton
{
    static readonly Vector3 VEC_POS_GOOGLE = new(-48, -48, 0);
    static readonly Vector3 VEC_POS_GC_GOOGLE = new(-150, -48, 0);
    static readonly Vector3 VEC_POS_GC = new(-48, -48, 0);

    /// <summary>Opens the service's screen of achievements.</summary>
    public static void SetViwe() => qzAchieveIF.View();

    public static void SetGoogleLogInOut() => qzAchieveIF.LogInOut();

    public static bool IsGoogleLogInOutEnd() => qzAchieve.m_eState != qzAchieve.eLoginState.ING;

    public static bool IsSignIn() => qzAchieve.m_bConnect;

    public static task_SpriteButton_Platform EntryButtonPlatform_GC(SceneObject template, SceneObject parent) =>
        Place(template, parent, qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.GOOGLE ? VEC_POS_GC_GOOGLE : VEC_POS_GC)
            .GetInTree<task_SpriteButton_Platform>()!;

    public static task_SpriteButton? EntryButton_GC(SceneObject template, SceneObject parent) =>
        EntryButtonPlatform_GC(template, parent).m_compSPButton;

    public static bool IsButtonTouch_GC(task_SpriteButton? button) => button != null && button.IsButtonTouch();

    public static void SetButtonTouchOn_GC(task_SpriteButton? button, bool on) => button?.SetButtonTouchOn(on);

    /// <summary>Brings the button in for a player who is signed in, else takes it away; tells whether it comes in.</summary>
    public static bool SetButtonAnim_GC(task_SpriteButton? button)
    {
        if (button == null) return false;
        if (IsSignIn()) button.SetButtonAnimIn();
        else button.SetButtonAnimOut();
        return IsSignIn();
    }

    public static bool IsButtonAnimEnd_GC(task_SpriteButton? button) => button == null || button.IsButtonAnimEnd();

    public static task_SpriteButton EntryButton_Google(SceneObject template, SceneObject parent) =>
        Place(template, parent, VEC_POS_GOOGLE).GetInTree<task_SpriteButton>()!;

    public static bool IsButtonTouch_Google(task_SpriteButton button) => button.IsButtonTouch();

    public static void SetButtonTouchOn_Google(task_SpriteButton button, bool on) => button.SetButtonTouchOn(on);

    public static void SetButtonAnimIn_Google(task_SpriteButton button) => button.SetButtonAnimIn();

    public static bool IsButtonAnimEnd_Google(task_SpriteButton button) => button.IsButtonAnimEnd();

    static SceneObject Place(SceneObject template, SceneObject parent, Vector3 position)
    {
        var copy = template.Copy();
        copy.SetParent(parent);
        return copy.At(position);
    }
}
