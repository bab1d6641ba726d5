/*
 * Gives a title menu the parts that do not depend on its kind and returns the same menu, so that
 * the call can end an object initializer. The caller has to make the root, the column and the
 * start button first, because the other parts are hung from the first two and the third is just
 * stored. Dialogs and presents are handed over as templates, not built here.
 */
namespace Kelu.Game;

/// <summary>What both titles are furnished with.</summary>
static class TitleParts
{
    /// <param name="column">Holds the logo and, below it, the credit.</param>
    /// <param name="isVersionAbove">Shows the version at the top left instead of the bottom left.</param>
    public static T Furnished<T>(
        this T title, SceneObject root, SceneObject column, task_SpriteButton start, bool isVersionAbove = false)
        where T : Menu_Title
    {
        var left = FrontStage.Corner(root, isVersionAbove ? qzAnchor.Side.TopLeft : qzAnchor.Side.BottomLeft);
        var smallPrint = Ui.Group(left, "SmallPrint", z: 10);
        var right = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        title.m_compButton_Start = start;
        title.m_compButton_Language =
            Buttons.Pill(right, "Language", "", -108, -40, 184, 50, Slabs.Secondary, "globe_with_meridians").Staying();
        // The offset counts from the corner, so its sign changes with the side: -18 goes down from
        // the top, 18 goes up from the bottom.
        title.m_compFontText_Version = Texts.Body(smallPrint, "", 15, 66, isVersionAbove ? -18 : 18, width: 120);
        title.m_objTitleCopy = Texts.Body(column, keluMgNameText.Shared("Credit"), 17).Object.Hidden();
        title.m_compAreaKira = FrontEffects.AreaSparkle(root);
        title.m_prefab_CircleKira = FrontEffects.CircleSparkle;
        title.m_prefabDialog = task_keluDialog_2DCom.Template;
        title.m_prefab_GetCoinBonusChance = Menu_GetCoinBonusChance.Template;
        title.m_prefabtask_FB_PresentFunc = task_FB_PresentFunc.Template;
        title.m_prefabGetPresent_Recipe = task_GetPresent_Recipe.Template;
        title.m_prefab_KeluCoin = task_DispCoin.Template;
        title.m_prefabGetPressentDialog = task_GetPresentDialog.Template;
        title.m_prefab_GetPresent = task_GetPresent.Template;
        title.m_spriteTShirt = WearablePictures.Of(eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE._AMAZON_T, 0, 220);
        return title;
    }
}
