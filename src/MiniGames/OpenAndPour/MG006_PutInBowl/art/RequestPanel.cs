/*
 * Builds the stand that shows the wanted ingredient, with nine tiles hiding it. Build puts a fixed
 * place in the scene, sized by the room at the sides, and under it a moving root with a
 * scr006_panel that gets the tiles' animators and its positions. Since the root moves inside the
 * place, those positions are relative to it, and zero means in place. Tile builds one tile and its
 * opening clip, which the panel starts and stops.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG006;

/// <summary>A stand, and tiles with question marks in front of what is on it.</summary>
static class RequestPanel
{
    const int Side = 3;
    const float TileSize = 2.9f, Gap = 0.12f, Seconds = 0.5f;

    /// <summary>The tiles float above the food, and a little towards the middle: straight over it for the player.</summary>
    const float Distance = 6.4f, Tilt = 30;

    static readonly Vector3 Outside = new(0, 0, -24);

    /// <summary>Where the time bar belongs, above the panel.</summary>
    public static Vector3 TimerPlace => new(float.Lerp(316, 424, MiniGameStage.RoomAtSides), 298, 0);

    /// <summary>As large as the window allows.</summary>
    public static SceneObject Build()
    {
        float room = MiniGameStage.RoomAtSides;
        var place = new SceneObject("Place of the panel")
            .At(Vector3.Lerp(new(-24, 0, -8.8f), new(-28.5f, 0, -4), room)).Scaled(float.Lerp(1.25f, 1.8f, room));
        var root = place.AddChild("Request panel").AsMover();
        root.Part("Stand", Materials.Enamel, () => Shape.Cylinder(4.2f, 0.8f, 0.3f).Paint(Enamel)
            .Add(Shape.Torus(4, 0.3f).Move(0, 0.6f, 0).Paint(Coral))).At(0, -0.5f, 0);
        var tiles = root.AddChild("Tiles", new(float.Lerp(0.9f, 1.3f, room), 1.6f, 0.4f)).Turned(Tilt, 0, 0);
        root.Add(new scr006_panel
        {
            m_comAnim = [.. Enumerable.Range(0, Side * Side).Select(i => Tile(tiles, i))],
            POS_START = Outside,
            POS_SET = Vector3.Zero,
            POS_RELEASE = Outside,
        });
        return place;
    }

    static Animator Tile(SceneObject parent, int number)
    {
        // Columns and rows run from -1 to 1 around the middle. Tile 5 has column 5 % 3 - 1 = 1 and
        // row 5 / 3 - 1 = 0, and so lies at x = 3.02, z = 0.
        var place = new Vector3(number % Side - 1, 0, number / Side - 1) * (TileSize + Gap);
        var tile = parent.AddChild("Tile", place.WithY(Distance));
        var face = tile.AddChild("Face");
        face.Part("Slab", Materials.Enamel.Tinted(number % 2 == 0 ? Lilac : Rose), () =>
            Detail.Coarse(() => Shape.Box(TileSize, 0.6f, TileSize, 0.28f).Paint(Color.White)));
        face.Part("Mark", Material.Flat.Pictured(Pictures.Texture("red_question_mark")), () => Shape.Sheet(2.1f, 2.1f))
            .At(0, 0.32f, 0).Turned(-90, 0, 0).WithoutShadow();
        // Only the face moves, so the tile keeps its place in the grid. The clip ends at scale 0,
        // which is what uncovers the food.
        return tile.Animate(Clip.Once(scr006_panel.ANIM_NAME, Seconds)
            .TurnX("Face", 0, (0.2f, -30), (Seconds, 150, Ease.InQuad))
            .MoveY("Face", 0, (0.2f, 1.2f, Ease.OutQuad), (Seconds, 2.5f))
            .Scale("Face", 1, (0.2f, 1.1f), (Seconds, 0, Ease.InBack)));
    }
}
