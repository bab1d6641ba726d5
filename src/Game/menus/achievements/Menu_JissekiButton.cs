/*
 * Shows one achievement as a touchable picture with a check mark. Entry copies the template and
 * must be used to create it, because it sets the picture that the other methods work on.
 */
namespace Kelu.Game;

/// <summary>The icon of an achievement. Once that is reached, the icon bears a check mark and sways.</summary>
public sealed class Menu_JissekiButton : Component
{
    static readonly Vector3 c_vec3Scl_Checker = new(1.5f, 1.5f, 1);

    public SceneObject m_objLinkedChecker = null!;

    /// <summary>
    /// The picture's content alone is swayed; the check mark hangs on the root and stays still.
    /// </summary>
    SceneObject spObject = null!;
    task_SpriteButton m_cmpLinkedSpButton = null!;
    task_ModelEffect_Yureru? m_cmpYureru;
    bool m_bIsAppChecker;

    public static Menu_JissekiButton Entry(SceneObject res, Sprite icon, SceneObject parent, Vector3 pos)
    {
        var button = res.Copy(parent).At(pos).Get<Menu_JissekiButton>()!;
        var picture = Buttons.Of(button.Object, icon.Name, icon, size: new(AchievementPictures.Size)).Shown();
        (button.m_cmpLinkedSpButton, button.spObject) = (picture, picture.Content);
        return button;
    }

    public bool IsTouch() => m_cmpLinkedSpButton.IsButtonTouch();

    public void SetStop() => m_cmpLinkedSpButton.SetButtonTouchOn(false);

    public void SetReset() => m_cmpLinkedSpButton.SetButtonTouchOn(true);

    public void SetCheckerEnable(bool on)
    {
        m_objLinkedChecker.LocalScale = c_vec3Scl_Checker;
        m_objLinkedChecker.Active = m_bIsAppChecker = on;
    }

    public bool IsAppChecker() => m_bIsAppChecker;

    protected override void OnUpdate()
    {
        // Tested each frame, because the mark may be set before the button has come to rest.
        // Keeping the effect in the field stops a second one from being started.
        if (m_bIsAppChecker && m_cmpYureru == null && m_cmpLinkedSpButton.IsButtonWait())
            m_cmpYureru = task_ModelEffect_Yureru.Change_YureruRotZ_Slow(spObject);
    }
}
