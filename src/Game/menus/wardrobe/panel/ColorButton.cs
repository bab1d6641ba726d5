using Kind = Kelu.Game.task_ColorChangeOne.OPEN_ICON_KIND;

namespace Kelu.Game;

/// <summary>The button of one colour, and if that is locked, the sign of how it is opened.</summary>
sealed record ColorButton(task_SpriteButton Button, Kind OpenKind = Kind.NONE, SceneObject? Sign = null)
{
    const float ChipLock = 0.5f, SmallLock = 0.28f, PictureShare = 0.86f;

    static readonly SlabColors Card = new(Color.White, Palette.Rgb(0xEAF4FF), Palette.Rgb(0x9CBBDF));

    /// <summary>A slab in the colour itself.</summary>
    public static task_SpriteButton Chip(SceneObject panel, int color, Vector2 place, Vector2 size, Color paint) => Buttons
        .Tile(panel, NameOf(color), size.X, size.Y, place.X, place.Y, paint, corner: size.Y / 2).Shown();

    /// <summary>A card with a picture of the item in the colour, which sways a little.</summary>
    public static task_SpriteButton Pictured(
        SceneObject panel, int color, Vector2 place, Vector2 size, Sprite? picture, bool sways)
    {
        var button = Buttons.Tile(panel, NameOf(color), size.X, size.Y, place.X, place.Y, Card, corner: 22).Shown();
        if (picture == null) return button;
        var image = Ui.Image(button.Content, picture, name: "Picture").Object;
        if (sways) task_ModelEffect_Yureru.Change_YureruRotZ_Slow(image);
        return button;
    }

    /// <summary>How large a picture fits on a button of that size.</summary>
    public static float PictureSize(Vector2 size) => PictureShare * Math.Min(size.X, size.Y);

    /// <summary>Locks a button, and tells by a small sign at its corner how the colour can be had.</summary>
    public static ColorButton Locked(task_SpriteButton button, Kind kind, int season)
    {
        var size = button.m_objSprite.Get<ButtonLook>()!.Size;
        float height = Math.Min(size.X, size.Y);
        button.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, SE.SE_NONE, SE.KELU4_MGCOM_FUKU);
        // What can be bought is to be seen.
        var place = kind == Kind.ITEM_STORE ? new(size.X / 2 - 20, 22 - size.Y / 2) : Vector2.Zero;
        Ui.Image(button.Content, Symbols.Sticker(kind == Kind.QUEST ? Symbol.Question : Symbol.Lock,
            kind == Kind.ITEM_STORE ? SmallLock * height : ChipLock * height), place.X, place.Y);
        if (kind == Kind.NONE) return new(button, kind);
        float signSize = Math.Clamp(0.36f * height, 26, 44);
        var corner = (size - new Vector2(signSize)) / 2;
        var sign = Ui.Image(button.Content, WardrobeMarks.Of(kind, season, signSize), corner.X, corner.Y, name: "HowToOpen");
        return new(button, kind, sign.Object);
    }

    static string NameOf(int color) => $"Color_{color:00}";
}
