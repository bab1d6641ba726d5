namespace Kelu.MiniGames.MG093;

/// <summary>A thick chopping block, seen from above its front.</summary>
sealed class MG093_Scene : IContent
{
    public const string Name = "MG093_SkewerIngred_3";

    /// <summary>Pieces roll on its top.</summary>
    public const float BoardHeight = 2, BoardWidth = 0.92f;

    const float TouchWidth = 42;

    static readonly Material Track = new("Track")
        { Blended = true, Gloss = 0, Glow = 0.3f, Color = Palette.Enamel.WithAlpha(0.3f) };

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Skewer.Register(catalogue);
    }

    static void Build()
    {
        // Far enough that a skewer with food rests above the caption.
        float distance = float.Lerp(158, 136, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 6.8f), pitch: 50, distance);
        var touch = stage.Root.AddChild("Touch plane", new(0, MG093_Ingred.c_fPosY_Com, 15)).Scaled(TouchWidth, 1, 1);
        touch.Add(new BoxCollider { Size = new(1, 0.02f, 70), IsTrigger = true });
        SceneObject[][] pieces = [Pieces.ForChickenSkewers(), [], Pieces.RiceBalls()];
        var game = stage.Add(new MG093_Main
        {
            m_resIngreds = pieces,
            m_objLinkedGuideObject = AimingLine(stage.Root),
            m_objLinkedMoveColliderObject = touch,
            Supply = Supply(stage.Root, pieces[MG093_Main.ChosenVariant()]),
            Finished = Finished(stage.Root),
            c_fPosX_CircleKira = -190,
            c_fPosY_CircleKira = 60,
        });
        Seasoning(stage.Root, MG093_Main.ChosenVariant() == 0);
        Caption<Tip>.Build(stage.Root2D, game: 93, () => game.Advice, warnings: [Tip.Missed], y: Caption.Lowest);
    }

    /// <summary>Floury tracks on the board, each with the way that its pieces roll.</summary>
    public static void MarkLanes(SceneObject board) =>
        board.Part("Lanes", Track, static () => Shape.Many(MG093_Tbl.Lanes, Lane))
            .At(0, 0, -board.LocalPosition.Z).Scaled(1 / BoardWidth, 1 / BoardHeight, 1).WithoutShadow();

    static Shape Lane(int lane)
    {
        float way = MG093_Tbl.sc_bIsRightTbl[lane] ? 1 : -1;
        return Shape.Extrude(Outline.Rectangle(33.6f, 3.7f, 1.8f), 0.04f, 0.01f)
            .Add(Shape.Many(3, i => Shape.Extrude([(-0.9f, -1, 0.2f), (0.9f, 0, 0.2f), (-0.9f, 1, 0.2f)], 0.04f, 0.01f)
                .Scale(way, 1, 1).Move(9.5f * (i - 1), 0.05f, 0)))
            .Move(0, BoardHeight + 0.03f, MG093_Tbl.sc_fPositionZTbl[lane]);
    }

    /// <summary>What waits at the player's left: the same pieces.</summary>
    static SceneObject Supply(SceneObject root, SceneObject[] kinds)
    {
        var plate = SidePlate(root, "Supply", 1, Palette.Sky);
        for (int i = 0; i < 8; i++)
        {
            var piece = kinds[i % kinds.Length].Copy(plate).Turned(60, 25 * i, 0).Scaled(0.64f);
            piece.At(3.8f * (i % 2) - 1.9f, 2.6f, 4.3f * (i / 2) - 6.4f).Get<SphereCollider>()!.Remove();
        }

        return plate;
    }

    /// <summary>What comes onto the skewers next, behind the board.</summary>
    static void Seasoning(SceneObject root, bool isChicken)
    {
        var bowl = root.AddChild("Seasoning", new(-21.5f, 0, -16.5f)).Scaled(0.78f);
        Tools.SmallBowl.Build(bowl, Palette.Coral);
        if (isChicken) bowl.Part("Sauce", Materials.Wet, static () => Garnish.Disc(Palette.Sauce, 4, 0.4f)).At(0, 2.6f, 0);
        else PowderHeap.In(bowl, Tools.SmallBowl, Palette.Buckwheat, amount: 0.9f);
    }

    /// <summary>A plate at the player's right, for whole skewers side by side.</summary>
    static FinishedRow Finished(SceneObject root) => SidePlate(root, "Finished", -1, Palette.Lilac).Add(new FinishedRow
    {
        Places = [.. Enumerable.Range(0, 5).Select(i => new Vector3(3.8f - 1.9f * i, 2.3f, 1.4f))], Size = 0.37f,
    });

    static SceneObject SidePlate(SceneObject root, string name, int side, Color glaze)
    {
        float room = MiniGameStage.RoomAtSides;
        var place = root.AddChild(name, new(side * float.Lerp(22.6f, 23.8f, room), 0, -1)).Scaled(float.Lerp(0.8f, 1, room));
        Ware.Oblong(glaze).Tinted.Build(place, "Plate").Turned(0, 90, 0).Scaled(0.72f, 0.8f, 0.58f);
        return place;
    }

    /// <summary>Chevrons on the board, in line with the skewer.</summary>
    static SceneObject AimingLine(SceneObject root) =>
        root.Part("Aiming line", Materials.Glow, () => Shape.Many(7, i => Shape.Extrude(
                [(0, -0.9f), (1.1f, 0.3f, 0.1f), (1.1f, 1, 0.1f), (0, -0.2f), (-1.1f, 1, 0.1f), (-1.1f, 0.3f, 0.1f)], 0.1f)
            .Paint(Palette.Enamel).Move(0, BoardHeight + 0.05f, 6 - 2.9f * i))).WithoutShadow().AsMover().Hidden();
}
