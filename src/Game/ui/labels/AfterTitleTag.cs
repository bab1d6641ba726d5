namespace Kelu.Game;

/// <summary>
/// Hides what stands at the top of a screen until the screen's title tag, which comes down right there, has gone again. If the
/// tag has been shown before, there is nothing to wait for.
/// </summary>
public sealed class AfterTitleTag : Component
{
    MENUCHOICE_MODE _screen;
    SceneObject _piece = null!;

    bool IsPlaceFree => (_screen == MENUCHOICE_MODE.NONE || _MenuSystem.IS_TITLE_TAG_DISP(_screen))
        && Scenes.Find<task_TitleTag>() == null;

    /// <param name="screen">Whose tag is yet to come; otherwise only one that hangs there already matters.</param>
    public static void Show(SceneObject piece, MENUCHOICE_MODE screen = MENUCHOICE_MODE.NONE) =>
        piece.Parent!.Add(new AfterTitleTag { _screen = screen, _piece = piece });

    protected override void OnStarted()
    {
        if (IsPlaceFree) Remove();
        else _piece.Active = false;
    }

    protected override void OnUpdate()
    {
        if (!IsPlaceFree) return;
        _piece.Popping().Active = true;
        Remove();
    }
}
