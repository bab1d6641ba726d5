namespace Kelu.Game;

/// <summary>
/// Ready-made pieces of menus: icons of games and recipes, boards that cover the screen, marks and floating texts.
/// </summary>
public static partial class keluFunc_Menu
{
    /// <summary>Its x is the radius within which a recipe's icon is touched.</summary>
    public static readonly Vector3 RECIPEICON_SCA = new(48, 48, 1);

    const string FirstRecipeSheet = _Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_00";
    const string SecondRecipeSheet = _Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_01";

    /// <param name="variant">For the tool and food of one variant, if they have a picture of their own.</param>
    public static Sprite? ReadKelu_MGIcon(GAME_NO_DEF eGameNo, int variant = 0) =>
        qzFileIO.LoadObjectOne_Sprite(IconRequest(eGameNo, variant));

    /// <summary>
    /// The icons of a recipe's steps. They are null until <see cref="IsReadKelu_MGIcon_Recipe_End"/> turns false.
    /// </summary>
    public static Sprite?[] ReadKelu_MGIcon_Recipe(RECIPE_NO_DEF eRecipeNo)
    {
        var steps = (keluRecipeTbl.GetRecipeTbl(eRecipeNo) ?? []).TakeWhile(step => step.m_eGameNo != GAME_NO_DEF.NONE);
        QZ_FILE_PARA[] requests = [.. steps.Select(step => IconRequest(step.m_eGameNo, step.m_sGameParaNo)), new()];
        var icons = new Sprite?[requests.Length - 1];
        qzFileIO_ASync.LoadObject_Sprite(requests, icons);
        return icons;
    }

    /// <summary>Despite its name: true while icons are still loading.</summary>
    public static bool IsReadKelu_MGIcon_Recipe_End() => qzFileIO_ASync.IsFileIOASync_End();

    public static SceneObject? ReadKelu_MGIcon_Base() => null;

    public static SceneObject EntryKelu_MGIcon(SceneObject objMGIconBase, Sprite? spriteRes)
    {
        var icon = objMGIconBase.Copy();
        qzModel_Material.SetSprite(icon, spriteRes);
        return icon;
    }

    public static Sprite[] ReadKelu_RecipeIcon() => qzSprite.Load(FirstRecipeSheet);

    /// <summary>The icons of all recipes, by their catalogue numbers.</summary>
    public static Sprite[] ReadKelu_RecipeIconAll() => [.. ReadKelu_RecipeIcon(), .. qzSprite.Load(SecondRecipeSheet)];

    public static Sprite GetKelu_RecipeIcon(Sprite[] sprReciprIcon_Array, RECIPE_NO_DEF eRecipeNo) =>
        sprReciprIcon_Array[Chg_RecipeNo.GetRecipeTrueNo(eRecipeNo)];

    public static SceneObject EntryKelu_RecipeIcon(
        Sprite[] sprReciprIcon_Array, RECIPE_NO_DEF eRecipeNo, eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_COM,
        SceneObject? objOya = null)
    {
        var icon = qzSprite.EntrySprite(GetKelu_RecipeIcon(sprReciprIcon_Array, eRecipeNo));
        qzModelUtil.SetParent(icon, objOya);
        qzSprite.SetSpriteLayer(icon, eLayer);
        return icon;
    }

    /// <summary>A holder with the icon as its only child.</summary>
    public static SceneObject EntryKelu_RecipeIcon_Oya(
        Sprite[] sprReciprIcon_Array, RECIPE_NO_DEF eRecipeNo, eSYS_LAYER_DEF eLayer, SceneObject? objOya)
    {
        var holder = new SceneObject($"RecipeOya_{(int)eRecipeNo:000}", objOya) { Layer = (int)eLayer };
        EntryKelu_RecipeIcon(sprReciprIcon_Array, eRecipeNo, eLayer, holder).LocalRotation = Quaternion.Identity;
        return holder;
    }

    public static task_SpriteButton EntryKelu_RecipeIcon_Button(
        Sprite[] sprReciprIcon_Array, RECIPE_NO_DEF eRecipeNo, eSYS_LAYER_DEF eLayer, SceneObject? objOya)
    {
        var holder = EntryKelu_RecipeIcon_Oya(sprReciprIcon_Array, eRecipeNo, eLayer, objOya);
        var icon = holder.Children[0];
        qzModel_Colider.SetCollider_Sprite(icon, eCOLIDER_TYPE_DEF.eSPHERE);
        qzModel_Colider.SetCollider_Sprite_ParaSphere(icon, RECIPEICON_SCA.X);
        var button = task_SpriteButton.EntrySpriteButton_AddComp(holder, icon);
        button.SetPara_ColorOff(true);
        return button;
    }

    /// <summary>The counter that pays the coins for a share in trial play; null when none are due.</summary>
    public static task_DispCoin? EntryCoinFBShare(
        SceneObject prefabCoin, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer)
    {
        if (!_MenuSystem.CHK_MM_MODE_OTAMESHI()) return null;
        bool onCanvas = _MenuSystem.CHK_MM_MODE_OTAMESHI_CANVAS();
        if (onCanvas ? _MenuSystem.IS_MM_FBSHARELINK_CNT_EMD() : !keluGameInfo.IsOtameshi_FBCoin()) return null;
        var reason = onCanvas ? eKELUCOIN.COIN_FB_SHARE_CANVAS : eKELUCOIN.COIN_FB_SHARE;
        return task_DispCoin.SetInit_Auto(reason, prefabCoin, objOya, vec3Pos, fScale, eLayer);
    }

    static QZ_FILE_PARA IconRequest(GAME_NO_DEF game, int variant)
    {
        int number = keluGameInfo.MG_GET_GAMENUM_TRUE(game);
        string ofVariant = MiniGameIcons.PathOf(number, variant);
        return new(Resources.Exists(ofVariant) ? ofVariant : MiniGameIcons.PathOf(number));
    }
}
