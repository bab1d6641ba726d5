namespace Kelu.MiniGames.MG177;

/// <summary>A floured board, and behind it a cloth with the lumps to come and the ropes that are done.</summary>
sealed class MG177_Scene : IContent
{
    public const string Name = "MG177_HandNobasu";

    const int Lumps = 3;
    const float BoardTop = 1;

    /// <summary>The dough falls to a little above its parent.</summary>
    const float DoughFloor = BoardTop - 0.4f;

    static readonly Vector3 Lump = new(0.42f, 1, 1), Rope = new(1.06f, 0.56f, 0.56f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 1, -4.7f), pitch: 62, distance: 111);
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(stage.Root).Scaled(1, 1, 0.86f);
        board.Part("Flour", Materials.Glow, Foods.FlourDusting).At(0, BoardTop, 0).WithoutShadow();
        var cloth = stage.Root.Part("Cloth", Materials.Clay, Cloth).At(0, 0, -14.2f).WithoutShadow();
        var game = stage.Add(new MG177_HandNobasu
        {
            p_FileData = [SceneObject.Template(Dough)],
            p_StartBowl = cloth,
            p_Parent3D = stage.Root.AddChild("Dough", new(0, DoughFloor, 0)),
            Waiting = [.. Enumerable.Range(0, Lumps).Select(i =>
                cloth.Part("Lump", Materials.Clay, SmallLump).At(11 * (i - 1), 0.2f, 0.8f + 0.8f * i).Turned(0, 8 - 8 * i, 0))],
            Done = [.. Enumerable.Range(0, Lumps - 1).Select(i =>
                cloth.Part("Rope", Materials.Clay, () => DoughRoll.Model(Rope)).At(0, 0.2f, 3.9f * i - 1.6f).Scaled(0.88f).Hidden())],
        });
        Caption<Tip>.Build(stage.Root2D, game: 177, () => game.Advice, warnings: [Tip.Back, Tip.Sideways]);
    }

    static SceneObject Dough()
    {
        var root = new SceneObject("Dough").AsMover();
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

    static Shape SmallLump() => DoughRoll.Model(Lump).Scale(0.54f);

    static Shape Cloth() => Shape.Extrude(Outline.Rectangle(37, 8.8f, 1.5f), 0.12f, 0.04f).Move(0, 0.06f, 0).Paint(Palette.Sky.Lighter(0.3f))
        .Add(Shape.Extrude(Outline.Rectangle(35.6f, 7.4f, 1), 0.12f, 0.04f).Move(0, 0.09f, 0).Paint(Palette.Sky.Lighter(0.6f)));
}
