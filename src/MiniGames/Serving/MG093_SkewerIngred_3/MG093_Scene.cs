namespace Kelu.MiniGames.MG093;

/// <summary>A thick chopping block, seen from above its front.</summary>
sealed class MG093_Scene : IContent
{
    public const string Name = "MG093_SkewerIngred_3";

    /// <summary>Pieces roll on its top.</summary>
    public const float BoardHeight = 2.3f;

    const float TouchWidth = 42;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Skewer.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 2.2f), pitch: 50, distance: 135);
        var touch = stage.Root.AddChild("Touch plane", new(0, MG093_Ingred.c_fPosY_Com, 15)).Scaled(TouchWidth, 1, 1);
        touch.Add(new BoxCollider { Size = new(1, 0.02f, 70), IsTrigger = true });
        SceneObject[][] pieces = [Pieces.ForChickenSkewers(), [], Pieces.RiceBalls()];
        Supply(stage.Root, pieces[MG093_Main.ChosenVariant()]);
        var game = stage.Add(new MG093_Main
        {
            m_resIngreds = pieces,
            m_objLinkedGuideObject = AimingLine(stage.Root),
            m_objLinkedMoveColliderObject = touch,
            c_fPosX_CircleKira = 0,
            c_fPosY_CircleKira = 80,
        });
        Caption<Tip>.Build(stage.Root2D, game: 93, () => game.Advice, cues: [Tip.LetGo]);
    }

    /// <summary>Bowls of the same pieces at both sides, from where they come.</summary>
    static void Supply(SceneObject root, SceneObject[] kinds)
    {
        SceneObject[] bowls =
        [
            Tools.Bowl.Build(root, Palette.Sky).At(30, 0, -4).Scaled(0.8f),
            Tools.Bowl.Build(root, Palette.Rose).At(-30, 0, -4).Scaled(0.8f),
        ];
        for (int i = 0; i < 10; i++)
        {
            var piece = kinds[i % kinds.Length].Copy(bowls[i / 5]).Turned(40 * i, 70 * i, 30);
            piece.At(3.2f * (i % 5 % 3 - 1), 5.5f + 2.2f * (i % 5 / 3), 3 * (i % 2) - 1.5f).Get<SphereCollider>()!.Remove();
        }
    }

    /// <summary>Chevrons on the board, in line with the skewer.</summary>
    static SceneObject AimingLine(SceneObject root) =>
        root.Part("Aiming line", Materials.Glow, () => Shape.Many(7, i => Shape.Extrude(
                [(0, -0.9f), (1.1f, 0.3f, 0.1f), (1.1f, 1, 0.1f), (0, -0.2f), (-1.1f, 1, 0.1f), (-1.1f, 0.3f, 0.1f)], 0.1f)
            .Paint(Palette.Enamel).Move(0, BoardHeight + 0.05f, 6 - 2.9f * i))).WithoutShadow().AsMover().Hidden();
}
