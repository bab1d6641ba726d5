/*
 * Builds the stations that a piece of food goes through, each a model with a command component
 * that holds its task, count, camera view and resting height for the food. The public factories
 * choose look and task and leave the rest to Tray or Bowl. Row wraps the factories of a recipe in
 * templates and places them, and Overview gives the camera for that row. Bed and Strewn share
 * InTray and DuneAt, so loose bits rise and sink where the powder does.
 */
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TOOL_TYPE;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

/// <summary>Trays with powder, crumbs or seeds, and bowls with egg or batter.</summary>
static class Stations
{
    /// <summary>
    /// Row centres the stations on 0 and gives the first the highest x: three stand at 21.4, 0 and
    /// -21.4. The row thus runs towards lower x, and code that places things past its end must
    /// subtract.
    /// </summary>
    const float Distance = 82, Pitch = 58, Spacing = 21.4f;
    const float BedHeight = 1.1f, Level = 0.62f, Buoyancy = 0.6f;

    /// <summary>Warm, as grey powder looks like dust.</summary>
    static readonly Color Shade = Color.Hex(0xE9C6A8);

    public static SceneObject Flour() => Tray(
        MG046_Tool_00_00, MABUSU, 0, Sky, PowderHeap.Powder, () => Bed(Coat.Flour.Color, 0.32f), Dust());

    /// <summary>
    /// One tray for two tasks. The recipes use it with KOROGASU and with BEAT, and of these only
    /// BEAT gets a hand from Tray.
    /// </summary>
    public static SceneObject Starch(MG046_COMMAND_TYPE task, int count = 0) => Tray(
        MG046_Tool_00_01, task, count, Coral, PowderHeap.Powder, () => Bed(Color.White, 0.22f), Dust());

    public static SceneObject Crumbs(int count) => Tray(MG046_Tool_02_00, KOROGASU, count, Mint, Materials.Clay,
        () => Bed(Garnish.Golden.Lighter(0.3f), 0.3f).Add(Strewn(420, i => Shape.Ball(0.3f, 0.2f, 0.24f, segments: 5)
            .Paint(Color.Lerp(Coat.Crumbed.Color, Garnish.Crust.Lighter(0.2f), Shape.Jitter(i, 8))))),
        Particles.Chips(ParticleSprites.Crumb, Coat.Crumbed.Spots));

    /// <summary>
    /// Even numbers are cream and odd ones dark, so the 520 seeds are half of each kind.
    /// </summary>
    public static SceneObject Sesame(int count) => Tray(MG046_Tool_04_00, KOROGASU, count, Coral, Materials.Clay,
        () => Bed(Garnish.Golden.Lighter(0.45f), 0.16f).Add(Strewn(520, i =>
            Shape.Ball(0.34f, 0.13f, 0.19f, segments: 5).Paint(i % 2 == 0 ? Garnish.Cream : Cocoa.Darker(0.45f)))),
        Particles.Chips(ParticleSprites.Crumb, Garnish.Cream));

    public static SceneObject Batter(int strokes) => Bowl(MG046_Tool_01_00, strokes, Liquids.Batter, eEFF_SIBUKI_COLOR.CREAM);

    public static SceneObject Egg(int strokes) => Bowl(MG046_Tool_03_00, strokes, Liquids.Egg, eEFF_SIBUKI_COLOR.EGG);

    /// <summary>Side by side from the left to the right.</summary>
    public static MG046_COMMAND_TBL[] Row(Func<SceneObject>[] stations) => [.. stations.Select((station, i) =>
        new MG046_COMMAND_TBL(SceneObject.Template(station), new(Spacing * ((stations.Length - 1) / 2f - i), 0, 0)))];

    /// <summary>Of so many stations, from far enough to see them all.</summary>
    public static MOVE_CAMERA_PARA Overview(int count) => View(Distance + 30 * (count - 1), 2);

    /// <summary>
    /// The pitch comes to 302 degrees, the same turn as -58. Overview adds 30 to the distance for
    /// each station after the first, so two are seen from 112.
    /// </summary>
    static MOVE_CAMERA_PARA View(float distance, float height) => new(distance, new(0, height, 0), new(360 - Pitch, 0, 0));

    /// <summary>
    /// The hand depends on the task: it trickles for MABUSU, pats for BEAT and is null otherwise.
    /// Only the bed is scaled by TraySize and not the root, so the resting height of the food has
    /// to be multiplied by it too.
    /// </summary>
    static SceneObject Tray(
        MG046_COMMAND_TOOL_TYPE tool, MG046_COMMAND_TYPE task, int count, Color paint, Material material, Func<Shape> bed,
        ParticleEmitter puff)
    {
        var root = new SceneObject("Tray");
        root.Part("Bed", material, bed).Scaled(MG046_IroiroMabusu_Command.TraySize);
        return root.Add(new MG046_IroiroMabusu_Command
        {
            p_ToolType = tool,
            p_CommandType = task,
            p_RollCommandNum = count,
            Paint = paint,
            p_IngredMoveX = 4.5f,
            p_IngredOyaObj = root,
            p_IngredSetDiv = new(0, MG046_IroiroMabusu_Command.TraySize * BedHeight, 0),
            p_CommandCameraData = View(Distance, 2.6f),
            p_MabusiPartData = SceneObject.Template(() => Puff(puff)),
            Hand = task switch
            {
                MABUSU => FlouringHand.Trickling(root, Coat.Flour.Color),
                BEAT => FlouringHand.Pat(root),
                _ => null,
            },
        }).Object;
    }

    static ParticleEmitter Dust()
    {
        var dust = Particles.Puffs(count: 3, size: 4, speed: 6);
        dust.Sprites = [ParticleSprites.Mist];
        return dust;
    }

    static SceneObject Puff(ParticleEmitter particles)
    {
        var root = new SceneObject("Puff");
        return root.Add(new eff_PT_smoke_13 { p_SmokeData = Particles.Effect("Bits", particles) }).Object;
    }

    /// <summary>
    /// The task is ROLL for each bowl. The food's height is read from the hollow at Level, the same
    /// level the liquid is filled to, plus Buoyancy. Change the constant and both follow; a number
    /// in one place only would let the food hover or sink.
    /// </summary>
    static SceneObject Bowl(MG046_COMMAND_TOOL_TYPE tool, int strokes, LiquidLook look, eEFF_SIBUKI_COLOR splash)
    {
        var root = new SceneObject("Bowl");
        var liquid = Liquid.In(root, Tools.Bowl, Level, look).Object;
        return root.Add(new MG046_IroiroMabusu_Command
        {
            p_ToolType = tool,
            p_CommandType = ROLL,
            p_RollCommandNum = strokes,
            p_RollSuimenObj = liquid,
            p_IngredOyaObj = liquid,
            p_IngredSetDiv = new(0, Tools.Bowl.Hollow!.HeightAt(Level) + Buoyancy, 0),
            p_CommandCameraData = View(Distance, 4),
            SplashColor = splash,
        }).Object;
    }

    /// <summary>Fills the foot of a tray, with soft dunes.</summary>
    static Shape Bed(Color color, float dunes) =>
        Shape.Lathe(64, [.. Enumerable.Range(0, 14).Select(i => new Corner(8.95f * (1 - i / 13f), BedHeight))])
            .Deform(InTray)
            .Deform(point => point + new Vector3(0, dunes * DuneAt(point), 0))
            .Paint(point => Color.Lerp(color, Color.Lerp(color, Shade, 0.35f), Maths.SmoothStep(0.5f, -0.7f, DuneAt(point))));

    /// <summary>
    /// The place is jittered first, then fitted to the tray, and only then is the height read, as
    /// DuneAt must get the final x and z. The jitter depends on nothing but the number, so a tray
    /// looks the same each time it is built.
    /// </summary>
    static Shape Strewn(int count, Func<int, Shape> bit) => Shape.Many(count, i =>
    {
        var jitter = new Vector3(Shape.Jitter(i, 5) - 0.5f, 0, Shape.Jitter(i, 6) - 0.5f);
        var place = InTray(Shape.Spread(i, count, 8.3f) + 0.9f * jitter);
        return bit(i).Turn(0, 360 * Shape.Jitter(i), 0).Move(place.WithY(BedHeight + 0.1f + 0.3f * DuneAt(place)));
    });

    /// <summary>
    /// Bed and bits are laid out round; this squares them and stretches x by 1.4 to fill a tray
    /// that is broader than deep. The height passes through the factor 1.
    /// </summary>
    static Vector3 InTray(Vector3 point) => Shape.Squared(point) * new Vector3(1.4f, 1, 1);

    /// <summary>
    /// Only x and z count, so Bed gets the same value for a point before and after lifting it, and
    /// the paint matches the dunes. The three waves weigh 1, 0.7 and 0.4, so after halving the
    /// result stays within 1.05 of zero.
    /// </summary>
    static float DuneAt(Vector3 place) =>
        (MathF.Sin(0.4f * place.X + 0.5f * place.Z + 1 + MathF.Sin(0.5f * place.Z))
            + 0.7f * MathF.Sin(0.8f * place.Z - 0.6f * place.X) + 0.4f * MathF.Sin(1.4f * place.X + 0.9f * place.Z + 2)) / 2;
}
