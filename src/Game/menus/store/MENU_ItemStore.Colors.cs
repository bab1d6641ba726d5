using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Game;

// The view in which one of the goods is bought colour by colour.
public sealed partial class MENU_ItemStore
{
    const float SampleSize = 176, ColorSize = 56;

    static readonly Vector3 POS_SELECT_ICON_OBJ = new(0, 66, -1), POS_SELECT_ICON_TAG = new(-172, 30, -2);
    static readonly Vector2 POS_CLOSE_BUTTON = new(222, 164);

    /// <summary>The goods, large, with the price of each colour.</summary>
    SceneObject? _sample;

    /// <summary>That price, and how to buy. Whoever has every colour is told neither.</summary>
    SceneObject? _offer;

    task_SpriteButton? _close;

    IEnumerator<Wait> ShowColors()
    {
        yield return Wait.For(StartRoutine(ClearDresser(SIKIRI_COLOR_POS)));
        _view = View.Colors;
        AddColors();
        _sample!.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, SCALE_ANIM_CNT);
    }

    void AddColors()
    {
        _sample = Ui.Group(_board.Object, "IconOya").At(POS_SELECT_ICON_OBJ);
        var picture = Ui.Image(_sample, StorePictures.Of(Selected, size: SampleSize)).Object;
        Sway(picture);
        _offer = Ui.Group(_sample, "Offer");
        task_PriceTag.SetInit(task_PriceTag.Template, _offer, GetPrice(Selected), IsSale(Selected), POS_SELECT_ICON_TAG);
        Texts.Body(_offer, keluMgNameText.Shared("ClickColor"), 22, 174, -34, 170, 90);
        _offer.Active = !CheckItemHaveAll(Selected);
        _close = Buttons.Close(_board.Object, POS_CLOSE_BUTTON.X, POS_CLOSE_BUTTON.Y, 58).Staying();
        _close.SetButtonAnimIn();

        int colors = GetColorNum(Selected), columns = colors == 6 ? 3 : 5;
        for (int color = 0; color < colors; color++)
            _wares.Add(AddColor(color, (color % columns - (columns - 1) / 2f) * 80, -98 - 67 * (color / columns)));
    }

    Ware AddColor(int color, float x, float y)
    {
        var button = Buttons.Tile(_board.Object, $"Color{color}", 72, 60, x, y, Slabs.White, corner: 18).Staying();
        button.Object.LocalPosition = button.Object.LocalPosition.WithZ(-3);
        Ui.Image(button.Content, StorePictures.Of(Selected, color, ColorSize), x: -6, y: 2);
        Ui.Image(button.Content, StoreSprites.Swatch(StorePictures.ColorOf(Selected, color)), 24, -16);
        button.SetButtonAnimIn();
        var ware = new Ware(button);
        if (CheckItemHave(Selected, color)) ShowOwnedColor(ware);
        else if (IsInDraw(s_NowSelectNo, color)) AddGiftMark(ware, -22, 14);
        return ware;
    }

    static SceneObject ShowOwnedColor(Ware ware)
    {
        ware.Button.Refuse();
        return AddOwnedMark(ware.Button, 24, -16);
    }
}
