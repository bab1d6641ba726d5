/*
 * Builds the stage for rolling three lumps into ropes: table, tray, baker, captions and the game
 * component with everything it works on. Register only hands Build to the catalogue. Dough is
 * passed on as a template, from which the game copies a fresh lump for each round.
 */
namespace Kelu.MiniGames.MG177;

/// <summary>A bakery's table: a floured mat, and behind it a tray with the lumps to come and the ropes that are done.</summary>
sealed class MG177_Scene : IContent
{
    public const string Name = "MG177_HandNobasu";

    /// <summary>
    /// Sizes Waiting and Ropes as well as p_LumpMax. The game indexes both arrays by the lumps
    /// done, so the three must agree.
    /// </summary>
    const int Lumps = 3;
    const float MatSize = 1.16f;

    /// <summary>The dough falls to a little above its parent.</summary>
    const float DoughFloor = MatSize * PastryMat.Thickness - 0.4f;

    static readonly Vector3 Lump = new(0.46f, 1.25f, 1.25f), Rope = new(1.06f, 0.66f, 0.66f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        float distance = float.Lerp(124, 111, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 1, -4.7f), pitch: 62, distance);
        PastryMat.Build(stage.Root).At(0, 0, 3).Scaled(MatSize);
        var tray = BakeryTable.Tray(stage.Root).At(0, 0, -14.2f);
        var baker = BakeryTable.Surround(stage.Root);
        // Lumps wait at -10, 0 and 10 across the tray. The ropes lie in rows at depths -1.7, 0.5
        // and 2.7, hidden until their lump is done.
        var game = stage.Add(new MG177_HandNobasu
        {
            p_FileData = [SceneObject.Template(Dough)],
            p_StartBowl = tray,
            Baker = baker,
            p_Parent3D = stage.Root.AddChild("Dough", new(0, DoughFloor, 0)),
            Waiting = [.. Enumerable.Range(0, Lumps).Select(i =>
                tray.Part("Lump", RolledDough.DustedPicture, SmallLump)
                    .At(10 * (i - 1), BakeryTable.TrayFloor, 1.9f + 0.2f * i).Turned(0, 8 - 8 * i, 0))],
            Ropes = [.. Enumerable.Range(0, Lumps).Select(i =>
                tray.Part("Rope", RolledDough.DustedPicture, () => DoughRoll.Model(Rope))
                    .At(0, BakeryTable.TrayFloor, 0.5f + 2.2f * (i - 1)).Scaled(0.86f, 0.72f, 0.72f).Hidden())],
        });
        Caption<Tip>.Build(stage.Root2D, game: 177, () => game.Advice, warnings: [Tip.Back, Tip.Sideways]);
    }

    static SceneObject Dough()
    {
        var root = new SceneObject("Dough").AsMover();
        // The main object must be set before p_RotateObj, because its Build call is what yields
        // the turning part. A length of 98 means seven full strokes, each going 14 from -7 to 7.
        return root.Add(new MG177_HandNobasu_Ingred
        {
            p_IngredMainObj = DoughRoll.Build(root, out var turning),
            p_RotateObj = turning,
            p_LumpMax = Lumps,
            p_CommandMaxLen = 98,
            p_MinScale = Lump,
            p_MaxScale = Rope,
        }).Object;
    }

    /// <summary>
    /// About 7 long at this scale, so lumps that stand 10 apart do not touch.
    /// </summary>
    static Shape SmallLump() => DoughRoll.Model(Lump).Scale(0.48f);
}
