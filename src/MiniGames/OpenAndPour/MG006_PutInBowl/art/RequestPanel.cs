using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG006;

/// <summary>A stand, and tiles with question marks in front of what is on it.</summary>
static class RequestPanel
{
    const int Side = 3;
    const float TileSize = 3.55f, Gap = 0.15f, Seconds = 0.5f;

    /// <summary>The tiles float above the food, and a little towards the middle: straight over it for the player.</summary>
    const float Distance = 8, Tilt = 30;

    static readonly Vector3 Place = new(-24, 0, -8.8f), Outside = new(0, 0, -26);

    public static SceneObject Build()
    {
        var root = new SceneObject("Request panel").AsMover();
        root.Part("Stand", Materials.Enamel, () => Shape.Cylinder(5.2f, 1, 0.4f).Paint(Enamel)
            .Add(Shape.Torus(5, 0.35f).Move(0, 0.7f, 0).Paint(Coral))).At(0, -0.5f, 0);
        var tiles = root.AddChild("Tiles", new(1.1f, 2, 0.5f)).Turned(Tilt, 0, 0);
        return root.Add(new scr006_panel
        {
            m_comAnim = [.. Enumerable.Range(0, Side * Side).Select(i => Tile(tiles, i))],
            POS_START = Place + Outside,
            POS_SET = Place,
            POS_RELEASE = Place + Outside,
        }).Object;
    }

    static Animator Tile(SceneObject parent, int number)
    {
        var place = new Vector3(number % Side - 1, 0, number / Side - 1) * (TileSize + Gap);
        var tile = parent.AddChild("Tile", place.WithY(Distance));
        var face = tile.AddChild("Face");
        face.Part("Slab", Materials.Enamel.Tinted(number % 2 == 0 ? Lilac : Rose), () =>
            Detail.Coarse(() => Shape.Box(TileSize, 0.7f, TileSize, 0.34f).Paint(Color.White)));
        face.Part("Mark", Material.Flat.Pictured(Pictures.Texture("red_question_mark")), () => Shape.Sheet(2.5f, 2.5f))
            .At(0, 0.38f, 0).Turned(-90, 0, 0).WithoutShadow();
        return tile.Animate(Clip.Once(scr006_panel.ANIM_NAME, Seconds)
            .TurnX("Face", 0, (0.2f, -30), (Seconds, 150, Ease.InQuad))
            .MoveY("Face", 0, (0.2f, 1.2f, Ease.OutQuad), (Seconds, 2.5f))
            .Scale("Face", 1, (0.2f, 1.1f), (Seconds, 0, Ease.InBack)));
    }
}
