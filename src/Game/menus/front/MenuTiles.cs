namespace Kelu.Game;

/// <summary>
/// The picture buttons of the front menus, which rest under a ribbon while what they lead to can't be entered.
/// </summary>
static class MenuTiles
{
    /// <summary>Whether a mode can be entered. A theater needs something that can show films.</summary>
    public static bool IsAvailable(MENUCHOICE_MODE choice) =>
        choice is not (MENUCHOICE_MODE.MOVIE_THEATER or MENUCHOICE_MODE.MOVIE_ZORVELLI) || WebPlatform.Current != null;

    public static SlabColors ColorsOf(SlabColors colors, bool available) => available
        ? colors
        : new(colors.Top.Lighter(0.78f), colors.Bottom.Lighter(0.66f), colors.Lip.Lighter(0.55f));

    /// <summary>Makes a button deaf for good and ties the ribbon to it.</summary>
    public static void PutToRest(task_SpriteButton button, float ribbonX, float ribbonY)
    {
        button.SetButtonTouchOn_Lock(true);
        var ribbon = Ui.Image(button.Content, UiSprites.Card(136, 28, Slabs.Violet, corner: 14), ribbonX, ribbonY, 4, "Ribbon");
        Texts.On(ribbon.Object, eKELU_TEXT.IST_SOON, Slabs.Violet, 16, width: 124);
    }
}
