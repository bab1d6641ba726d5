namespace Kelu.Game;

/// <summary>
/// The picture buttons of the front menus, which rest under a ribbon while what they lead to is not in the game.
/// </summary>
static class MenuTiles
{
    public static bool IsAvailable(MENUCHOICE_MODE choice) => Scenes.Exists(_MenuSystem.SceneOf(choice));

    public static SlabColors ColorsOf(SlabColors colors, bool available) => available
        ? colors
        : new(colors.Top.Lighter(0.78f), colors.Bottom.Lighter(0.66f), colors.Lip.Lighter(0.55f));

    /// <summary>Makes a button deaf for good and ties the ribbon to it.</summary>
    public static void PutToRest(task_SpriteButton button, float ribbonX, float ribbonY)
    {
        button.SetButtonTouchOn_Lock(true);
        TieRibbon(button.Content, ribbonX, ribbonY);
    }

    /// <summary>Says that something is still to come.</summary>
    public static SceneObject TieRibbon(SceneObject parent, float x, float y)
    {
        var ribbon = Ui.Image(parent, UiSprites.Card(136, 28, Slabs.Violet, corner: 14), x, y, 4, "Ribbon").Object;
        Texts.On(ribbon, eKELU_TEXT.IST_SOON, Slabs.Violet, 16, width: 124);
        return ribbon;
    }
}
