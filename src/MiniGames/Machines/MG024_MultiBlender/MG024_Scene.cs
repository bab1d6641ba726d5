/*
 * Registers the scene and one ingredient template per mixture, and builds the stage on demand. The
 * hand is made first and given to the game, whose Advice the caption then reads through a
 * delegate.
 */
namespace Kelu.MiniGames.MG024;

/// <summary>The mixer on the table, and the hand that brings the ingredients from the player's right.</summary>
sealed class MG024_Scene : IContent
{
    public const string Name = "MG024_MultiBlender";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        // The index becomes part of the template's path, under which MG024_Main.Load looks up its
        // variant.
        foreach (var (variant, build) in Mixtures.All.Index()) catalogue.Template(MG024_Ingred.Path(variant), build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-1, 4.4f, 1.2f), pitch: 38, distance: 124);
        var game = stage.Add(new MG024_Main { m_cmpLinkedHand = PouringHand(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 24, () => game.Advice, cues: [Tip.Now], warnings: [Tip.Splash]);
    }

    static MG024_Hand PouringHand(SceneObject root)
    {
        var holder = root.AddChild("Pouring hand", MG024_Hand.c_vec3OutPosition).AsMover();
        var hand = PlayerHand.Right(holder, HandPose.Cupped);
        hand.Object.Turned(20, -100, -90).Scaled(0.95f);
        // The trigger box sits on the holder, so turning or scaling the hand's own object doesn't
        // call for new numbers here.
        holder.Add(new BoxCollider { Center = new(-2, 2.5f, 2), Size = new(14, 11, 12), IsTrigger = true });
        return holder.Add(new MG024_Hand { m_objLinkedHand = hand });
    }
}
