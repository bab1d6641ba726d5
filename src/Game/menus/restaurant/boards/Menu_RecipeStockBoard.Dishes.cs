using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

public sealed partial class Menu_RecipeStockBoard
{
    /// <summary>Up to six dishes.</summary>
    public sealed class PAGE : Component
    {
        public readonly List<ONE> one = [];
    }

    /// <summary>A dish with the number in stock, and the ingredient items for more of it.</summary>
    public sealed class ONE : Component
    {
        const float Width = 280, Height = 92;

        static readonly float PulseFrames = qzSysDef.qzCHG_FPS60(8);

        public RECIPE_NO_DEF rcp;
        public task_SpriteButton btn = null!;

        qzFontText num = null!;
        IngredientRow fdnIcon = null!;
        SceneObject _picture = null!;
        SpriteRenderer _mark = null!;

        internal static ONE Build(SceneObject page, RECIPE_NO_DEF recipe, Menu_RecipeStockBoard board, float x, float y)
        {
            var button = Buttons.Tile(page, $"{recipe}", Width, Height, x, y, corner: 24).Shown();
            var face = button.Content;
            var picture = Ui.Image(face, keluFunc_Menu.GetKelu_RecipeIcon(board.m_rcpIcon, recipe), -88).Object.Scaled(0.9f);
            Ui.Image(face, UiSprites.Well(78, 32), 52, 21);
            return button.Object.Add(new ONE
            {
                rcp = recipe,
                btn = button,
                num = Texts.Body(face, "", 24, 52, 21, 70),
                fdnIcon = IngredientRow.Build(face, board.m_Foodon, recipe, 52, -20, 50, 0.78f),
                _picture = picture,
                _mark = Ui.Image(face, Mark(false), -42, -26),
            });
        }

        /// <summary>Shows the stock as it is now, and whether the player could make more.</summary>
        public void Refresh()
        {
            int dishes = keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(rcp);
            bool canMake = CanMake(rcp);
            num.SetText($"{dishes}");
            num.SetColor(dishes == 0 ? FONTTEXT_COLOR.RED_WHITE2 : FONTTEXT_COLOR.B_PURPLE);
            fdnIcon.Refresh();
            _mark.Sprite = Mark(canMake);
            Pulse(_mark.Object, canMake, 1.25f, 1);
            Pulse(_picture, canMake && dishes == 0, 1, 0.75f);
        }

        static Sprite Mark(bool canMake) => Symbols.Sticker(Symbol.Plus, 30, canMake ? Slabs.Good : Slabs.Disabled);

        static void Pulse(SceneObject piece, bool on, float high, float low)
        {
            task_CellFade.GetComponent(piece)?.ReleaseTask(restore: true);
            if (on) task_CellFade.EntryTask(piece, SCALE, INOUT, PulseFrames, -1, high, low, useBase: true);
        }
    }

    /// <summary>Ingredients for one more would be gone, and no dish would come of them.</summary>
    internal static bool IsFull(RECIPE_NO_DEF recipe) =>
        keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe) >= keluSaveData.RESTAURANT_RECIPE_STOCK_MAX;

    internal static bool CanMake(RECIPE_NO_DEF recipe) => !IsFull(recipe) && keluFoodon.IsHave_FoodonNo(recipe);

    void BuildPages()
    {
        for (var recipe = RECIPE_NO_DEF.NONE + 1; recipe < RECIPE_NO_DEF.MAX; recipe++)
        {
            if (keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe) < 0) continue;
            if (m_Page is [] || m_Page[^1].one.Count == ICON_MAX)
                m_Page.Add(Ui.Group(_pages, $"page_{m_Page.Count}", PageWidth * m_Page.Count).Add<PAGE>());
            int slot = m_Page[^1].one.Count;
            m_Page[^1].one.Add(ONE.Build(m_Page[^1].Object, recipe, this, 300 * (slot % 2) - 150, 140 - 100 * (slot / 2)));
        }
        _pages.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_MGRESULT);
        foreach (var dish in m_Page.SelectMany(static page => page.one)) dish.btn.SetCamera(m_MaskCamera);
        // What the words below promise is to be seen at once.
        m_selPage = Math.Max(m_Page.FindIndex(static page => page.one.Exists(static dish => CanMake(dish.rcp))), 0);
        _pages.LocalPosition -= new Vector3(PageWidth * m_selPage, 0, 0);
        foreach (var (number, page) in m_Page.Index()) page.Object.Active = number == m_selPage;
    }

    void Refresh()
    {
        foreach (var dish in m_Page.SelectMany(static page => page.one)) dish.Refresh();
        bool canMakeAny = m_Page.Exists(static page => page.one.Exists(static dish => CanMake(dish.rcp)));
        m_Mess.SetText(keluTextTable.Get(canMakeAny ? eKELU_TEXT.REST_TUTO_07 : eKELU_TEXT.TIPS_REST_RECIPESTOCK));
    }
}
