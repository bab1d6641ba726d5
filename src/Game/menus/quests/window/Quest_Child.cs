/*
 * Shows one sub-quest of a quest window and ticks it off when it is done. Entry or EntryEmpty
 * copies the template and colours it by category, then Initialize fills in the text, dishes,
 * picture and gauge. OnStarted adds the coin, but only for an entry with a category that isn't
 * ticked yet, so an earlier success has to be marked with SetAppCheckObjectFirst, and Paid has to
 * be set, before it runs. SetProcAppCheckObject plays the ticking off as a routine, and IsEnd
 * tells when that is over. The check mark's Active is the record of success that IsDone and
 * OnStarted read.
 */
using static Kelu.Game.FONTTEXT_COLOR;
using Category = Kelu.Game.Quest_Main.eQUEST_CATEGORY;

namespace Kelu.Game;

/// <summary>One sub-quest in a quest window: what to do, with which dishes, how often, and the coin that it pays.</summary>
public sealed class Quest_Child : Component
{
    const SE c_seApp = SE.SE_WD1_MG088_BALLOON_TOBU, c_seArrive = SE.MGCOM_PRIZE_GIVE;
    const FONTTEXT_COLOR c_eNumberColor = W_ORANGE;
    const float c_fFrm_AppCheckObject = 30, CheckStartScale = 4;
    const float RecipeIconScale = 0.9f, BadgeScale = 0.6f;

    static readonly Vector3 c_vec3Pos_RecipeIconMain = new(170, 0, -3), c_vec3Pos_RecipeIconSub = new(300, 0, -3);
    static readonly Vector3 c_vec3Pos_RecipeIconOne = new(235, 0, -3), c_vec3Pos_TextPlus = new(305, 0, -3);
    static readonly Vector3 VEC_POS_ICON = new(180, -18, -4), c_vec3Pos_Coin = new(-308, 0, -5);
    static readonly Color c_col_ChgEnmptyIn = new(0.9f, 0.9f, 0.9f);

    // Both by category.
    static readonly uint[] t_clBoardColorTbl = [0, 0x78C8FF, 0xFFA5C8, 0x3CE69B, 0xBE82FF, 0xFF649B, 0x6EA0D7];
    /// <summary>
    /// Entry indexes both tables with the category's number, 0 to 6, so a new category needs a
    /// colour at the same place in each.
    /// </summary>
    static readonly FONTTEXT_COLOR[] t_eFontColorTbl = [NONE, W_BLUE, W_RED, W_GREEN, W_PURPLE, W_PINK, W_BLUEGARY];

    /// <summary>Leads to the dish that is asked for.</summary>
    public task_SpriteButton Button = null!;

    public SceneObject m_resCoin = null!, m_objCheckObject = null!;
    public SpriteRenderer m_objLinkedChgColorIn = null!;
    public qzFontText m_cmpLinkedText_Quest = null!, m_cmpLinkedText_Max = null!, m_cmpLinkedText_Plus = null!, DishNames = null!;
    public GaugeLook Gauge = null!;
    public Sprite m_spriteDiary = null!, m_spriteGochi = null!, m_spriteBromGochi = null!, AnyDish = null!, Medal = null!;

    /// <summary>What the quest has paid for it already.</summary>
    public PaidCoins Paid;

    /// <summary>The first dish that is asked for, or NONE where any will do.</summary>
    public RECIPE_NO_DEF Dish { get; private set; }

    Category m_iCategory;
    /// <summary>
    /// Stays null for an entry without a category or one that was ticked before it started; TickOff
    /// then ends without a coin.
    /// </summary>
    task_DispCoin? m_cmpCoin;
    Routine? _ticking;

    /// <summary>Which picture an entry has beside its dishes.</summary>
    public enum eQUEST_CHILD_TYPE { NONE, DIARY, GOCHI, BROMGOCHI, MAX }

    public static Quest_Child Entry(SceneObject res, SceneObject parent, Vector3 pos, int iCategory)
    {
        var child = Placing.Copy<Quest_Child>(res, parent, pos);
        child.m_iCategory = (Category)iCategory;
        // The template's own colours stay, and neither table is read.
        if (child.m_iCategory == Category.NONE) return child;
        child.m_objLinkedChgColorIn.Color = Palette.Rgb(t_clBoardColorTbl[iCategory]).Lighter(0.45f);
        child.m_cmpLinkedText_Quest.SetColor(t_eFontColorTbl[iCategory]);
        child.m_cmpLinkedText_Max.SetColor(c_eNumberColor);
        child.m_cmpLinkedText_Plus.SetColor(c_eNumberColor);
        return child;
    }

    public static Quest_Child EntryEmpty(SceneObject res, SceneObject parent, Vector3 pos)
    {
        var child = Entry(res, parent, pos, (int)Category.NONE);
        child.m_objLinkedChgColorIn.Color = c_col_ChgEnmptyIn;
        return child;
    }

    public static eQUEST_CHILD_TYPE TypeOf(Category category) => category switch
    {
        Category.BROMGOCHI => eQUEST_CHILD_TYPE.BROMGOCHI,
        Category.SEAL => eQUEST_CHILD_TYPE.DIARY,
        Category.GOCHISOU => eQUEST_CHILD_TYPE.GOCHI,
        _ => eQUEST_CHILD_TYPE.NONE,
    };

    public void Initialize(
        string text, Sprite[] resRecipeIcons, RECIPE_NO_DEF eRecipeMain, RECIPE_NO_DEF eRecipeSub, int now, int max,
        eQUEST_CHILD_TYPE bChildMode = eQUEST_CHILD_TYPE.NONE)
    {
        m_cmpLinkedText_Quest.SetText(text);
        m_cmpLinkedText_Max.SetText(max > 1 ? $"×{max}" : "");
        // NONE is dropped, so a lone eRecipeSub moves up to be the first dish and gets the single
        // place.
        RECIPE_NO_DEF[] dishes = [.. new[] { eRecipeMain, eRecipeSub }.Where(recipe => recipe != RECIPE_NO_DEF.NONE)];
        Dish = dishes.FirstOrDefault();
        ShowDishes(resRecipeIcons, dishes);

        var picture = PictureOf(bChildMode);
        // Beside dishes the picture is a small badge; without any it takes the dish's own place,
        // and AnyDish stands in if there is no picture.
        if (dishes.Length > 0) picture?.Put(Button.Content, VEC_POS_ICON, BadgeScale);
        else (picture ?? AnyDish).Put(Button.Content, c_vec3Pos_RecipeIconOne);

        // The dishes' names take the gauge's place: a sub-quest that names any is done with one play.
        Gauge.Object.Active = dishes.Length == 0;
        // The cast keeps the fraction: 3 of 4 gives 0.75. A max of 0 or less counts as full, which
        // also avoids a division by zero.
        Gauge.Value = max > 0 ? (float)now / max : 1;
    }

    public void SetAppCheckObjectFirst() => m_objCheckObject.Active = true;

    public void SetDisAppPlayNum() => m_cmpLinkedText_Max.Object.Active = false;

    /// <summary>Stamps the check mark and shows the coin, which the quest has paid already.</summary>
    public void SetProcAppCheckObject() => _ticking ??= StartRoutine(TickOff());

    public bool IsDone => m_objCheckObject.Active;

    /// <summary>
    /// Stays false for an entry that was only marked with SetAppCheckObjectFirst, and turns true
    /// later than IsDone, which holds from the first step of TickOff.
    /// </summary>
    public bool IsEnd() => _ticking is { IsDone: true };

    protected override void OnStarted()
    {
        Button.SetButtonTouchOn(false);
        if (m_iCategory == Category.NONE || m_objCheckObject.Active) return;
        m_cmpCoin = task_DispCoin.SetInit(eKELUCOIN.COIN_CLEAR_QUEST, m_resCoin, Object, c_vec3Pos_Coin);
        m_cmpCoin?.SetPaid(Paid);
    }

    /// <summary>
    /// Only a type without a picture of its own falls back on the category: RESULT shows the medal.
    /// </summary>
    Sprite? PictureOf(eQUEST_CHILD_TYPE type) => type switch
    {
        eQUEST_CHILD_TYPE.BROMGOCHI => m_spriteBromGochi,
        eQUEST_CHILD_TYPE.DIARY => m_spriteDiary,
        eQUEST_CHILD_TYPE.GOCHI => m_spriteGochi,
        _ => m_iCategory == Category.RESULT ? Medal : null,
    };

    void ShowDishes(Sprite[] icons, RECIPE_NO_DEF[] dishes)
    {
        if (dishes.Length == 0) return;
        Vector3[] places = dishes.Length > 1 ? [c_vec3Pos_RecipeIconMain, c_vec3Pos_RecipeIconSub] : [c_vec3Pos_RecipeIconOne];
        foreach (var (dish, place) in dishes.Zip(places))
            keluFunc_Menu.GetKelu_RecipeIcon(icons, dish).Put(Button.Content, place, RecipeIconScale);
        DishNames.SetText(string.Join(" + ", dishes.Select(dish => RecipeTbl.GetName((int)dish))));
        // The plus goes by category, not by the count of dishes: a COMBI with one dish shows it
        // behind the lone icon, at x 305 against 235.
        m_cmpLinkedText_Plus.Object.Active = m_iCategory == Category.COMBI;
        if (dishes.Length == 1) m_cmpLinkedText_Plus.SetPosition(c_vec3Pos_TextPlus);
    }

    IEnumerator<Wait> TickOff()
    {
        SetAppCheckObjectFirst();
        SoundManager.playSE(c_seApp);
        for (float frames = 0; frames < c_fFrm_AppCheckObject; frames += qzSysDef.qzCOUNT_UP())
        {
            ShowCheck(frames / c_fFrm_AppCheckObject);
            yield return Wait.Frame;
        }

        // The loop ends before it has shown the full 30 frames, so this sets the exact size and
        // opacity.
        ShowCheck(1);
        SoundManager.playSE(c_seArrive);
        if (m_cmpCoin == null) yield break;
        m_cmpCoin.SetChangeAnimOut();
        yield return Wait.Until(m_cmpCoin.CheckAnimEnd);
    }

    void ShowCheck(float arrived)
    {
        // Shrinks as it fades in: halfway, at 15 of 30 frames, the scale is 2.5 and the alpha 0.5.
        float scale = float.Lerp(CheckStartScale, 1, arrived);
        m_objCheckObject.Scaled(scale, scale, 1).Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(arrived);
    }
}
