namespace Kelu.Game;

/// <summary>One of the pictures that tell side by side what an advert earns, and the room that it takes.</summary>
readonly record struct Prize(SceneObject Picture, float Width)
{
    public static Prize Arrow => new(Ui.Image(null, Symbols.Sticker(Symbol.Next, 34)).Object, 40);

    public static Prize Plus => new(Ui.Image(null, Symbols.Sticker(Symbol.Plus, 22)).Object, 24);

    public static Prize Or => new(Ui.Image(null, Symbols.Sticker(Symbol.Question, 44)).Object, 60);

    /// <summary>The cook's card, whose stars earn coins too.</summary>
    public static Prize Card
    {
        get
        {
            var holder = Ui.Group(null, "Card");
            Menu_StatusCard.Entry(Menu_StatusCard.Template, holder, Vector3.Zero, Menu_StatusCard.MODE.CARD_ICON)
                .Object.Scaled(0.46f);
            return new(holder, 100);
        }
    }

    /// <summary>A picture of the set, which swings.</summary>
    public static Prize Of(string picture, float size) => Of(Pictures.Shadowed(picture, size), size);

    /// <param name="size">The width of what the picture shows, without its shadow.</param>
    public static Prize Of(Sprite picture, float size)
    {
        var icon = Ui.Image(null, picture).Object;
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon);
        return new(icon, size + 6);
    }
}
