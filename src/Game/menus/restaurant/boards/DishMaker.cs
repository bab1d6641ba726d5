using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;
using static Kelu.Game.Menu_RecipeStockBoard;

namespace Kelu.Game;

/// <summary>The small board on which the player turns ingredient items into more of a dish.</summary>
sealed class DishMaker : Component
{
    const float Width = 470, Height = 340, Depth = -20, SwaySpeed = 100, SwayAngle = 15;

    static readonly float GrowFrames = qzSysDef.qzCHG_FPS60(30);

    SceneObject _picture = null!;
    task_SpriteButton _make = null!, _close = null!, _list = null!;

    public static DishMaker Build(SceneObject parent, Sprite picture, SceneObject icons, RECIPE_NO_DEF recipe)
    {
        var root = FacingCamera.Group(parent, "make", eSYS_LAYER_DEF.eL_2D_LAST, Depth);
        root.LocalPosition = root.LocalPosition with { Y = 28 };
        var board = Ui.Image(root, UiSprites.Board(Width, Height)).Object;
        Ui.Image(board, UiSprites.Well(300, 84), y: -62);
        var maker = root.Add(new DishMaker
        {
            _picture = Ui.Image(board, picture, y: 68).Object.Scaled(1.5f),
            _make = Buttons.Pill(board, "Make", eKELU_TEXT.RMN_MAKE, 0, -164, 210, 60).Shown(),
            _close = Buttons.Close(board, 226, 152).Shown(),
            _list = Buttons.Tile(board, "Ingredients", 66, 62, -180, 108, corner: 24).Shown(),
        });
        Ui.Picture(maker._list.Content, "basket", 46);
        IngredientRow.Build(board, icons, recipe, 0, -62, 92, 1.3f);
        if (CanMake(recipe)) task_ModelEffect_Yureru.Change_Yureru(
            maker._picture, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, -SwayAngle, SwayAngle, bRand: false, bInit: false);
        else maker._make.Disable(IsFull(recipe) ? eKELU_TEXT.TIPS_REST_OKYAKU : keluMgNameText.Shared("DishesBring"));
        root.SetLayerOfTree(root.Layer);
        return maker;
    }

    /// <summary>What was touched in this frame. Nothing can be made while an ingredient is lacking.</summary>
    public int isButtonTouchStock() => _close.IsButtonTouch() ? RESULT_CLOSE
        : _make.IsButtonTouch() ? RESULT_MAKE
        : _list.IsButtonTouch() ? RESULT_FOOD
        : RESULT_NONE;

    public void setButtonStockTouchOn(bool on)
    {
        foreach (var button in (task_SpriteButton[])[_make, _close, _list]) button.SetButtonTouchOn(on);
    }

    /// <summary>The dish flies towards the player.</summary>
    public Wait Celebrate()
    {
        task_ModelEffect_Yureru.Release(_picture);
        task_CellFade.EntryTask_Kill(_picture, SCALE, IN, GrowFrames, 1, 3, 1, useBase: true);
        _picture.FadeOnce(ALPHA, OUT, GrowFrames);
        return FrameCounter.Frames(GrowFrames);
    }
}
