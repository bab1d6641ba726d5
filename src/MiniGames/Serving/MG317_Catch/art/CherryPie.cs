/*
 * Builds the templates that the game copies: a pie that catches, a cherry to click, and the tray.
 * The pie carries numbered places and a trigger box, whose object must bear the name that a
 * falling or rising cherry looks for. The cherry's root is what jumps, while a child at its middle
 * is spun and squashed.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG317;

/// <summary>The baked pie under its jam, and the cherries for its top.</summary>
static class CherryPie
{
    /// <summary>The cherries on the tray have this radius.</summary>
    const float Radius = 2;

    /// <summary>A click may miss them a little.</summary>
    const float TouchRadius = 2.3f;

    const float PieSize = 1.16f, PlateSize = 0.93f, PlateHeight = 0.6f, Surface = 3.9f;
    const string Model = "Model";

    public static MG317_Catch_Data Data() => new()
    {
        p_GoalObj = SceneObject.Template(Pie),
        p_IngredObj = SceneObject.Template(Cherry),
        p_StartToolObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!,
    };

    static SceneObject Pie()
    {
        var root = new SceneObject("Pie").AsMover();
        Ware.Plate(Sky).Tinted.Build(root, "Plate").Scaled(PlateSize, 1, PlateSize);
        root.Part("Shell", Materials.Wet, () => Detail.Coarse(() => Bakery.PieShell(EggCream)
            .Add(Disc(Custard, 7, 0.4f).Move(0, 2.6f, 0)).Scale(PieSize, 1, PieSize))).At(0, PlateHeight, 0);
        root.WithoutShadow();

        var places = root.AddChild("Places", new(0, Surface, 0));
        // Caught cherries take the places in this order, so the outer ring fills first; the 21st
        // catch starts over at place 0.
        for (int i = 0; i < MG317_Catch.CLEAR_MAX; i++) places.AddChild(MG317_Catch_Goal.PlaceName(i), PlaceOf(i));

        var feeler = root.AddChild(MG317_Catch_Goal.Name);
        feeler.Add(new RigidBody { IsKinematic = true });
        // Reaches 10 to the front and back, beyond the tray's outer rows at z -7 and 7.
        feeler.Add(new BoxCollider { Center = new(0, Surface / 2, 0), Size = new(17, Surface, 20), IsTrigger = true });
        return root.Add(new MG317_Catch_Goal { p_LocatorObj = places }).Object;
    }

    /// <summary>A ring of twelve, one of seven, and the middle last: a lone cherry there would look like a breast.</summary>
    static Vector3 PlaceOf(int number) => number switch
    {
        < 12 => Ring(number / 12f + 0.25f, 6.7f, 0),
        < 19 => Ring((number - 12) / 7f, 3.4f, 0.3f),
        _ => new(0, 0.5f, 0),
    };

    /// <summary>
    /// A turn of 0 points along z and 0.25 along x, so place 0 lies at (6.7, 0, 0).
    /// </summary>
    static Vector3 Ring(float turn, float radius, float height) =>
        new(radius * Maths.Sin(360 * turn), height, radius * Maths.Cos(360 * turn));

    static SceneObject Cherry()
    {
        var root = new SceneObject("Cherry").AsMover();
        root.Add(new SphereCollider { Center = new(0, Radius, 0), Radius = TouchRadius, IsTrigger = true });
        var center = root.AddChild("Center", new(0, Radius, 0));
        // Lowered by as much as the center is raised, so that it turns about its middle.
        center.Part(Model, Materials.Wet, () => Preparations.PieCherry(1, Radius / 1.2f).Move(0, -Radius, 0));
        center.Animate(
            Clip.Once("Wait"),
            Clip.Once(MG317_Catch_Ingred.Landing, 0.35f).Squash(Model, 0.7f, 1.15f, 0.95f, 1).MoveY(Model, -0.5f, 0.2f, 0),
            Clip.Once(MG317_Catch_Ingred.Bumping, 0.3f).Squash(Model, 0.36f, (0.1f, 0.4f), 1.1f, 1)
                .MoveY(Model, -1.4f, (0.1f, -1.3f), 0));
        // The order of the names counts: the cherry plays 0 when it lands and 1 when it bumps.
        return root.Add(new MG317_Catch_Ingred
        {
            p_RotCenterObj = center,
            p_AnimData = root.Add(new func_SaveAnimID
            {
                p_Model = center, p_AnimName = [MG317_Catch_Ingred.Landing, MG317_Catch_Ingred.Bumping],
            }),
        }).Object;
    }
}
