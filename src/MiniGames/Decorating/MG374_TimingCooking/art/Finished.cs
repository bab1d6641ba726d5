namespace Kelu.MiniGames.MG374;

/// <summary>The last pieces that were treated, behind the place of the food, opposite to those that wait.</summary>
sealed class Finished : Component
{
    const float GoSeconds = 0.1f;

    int _count;

    public static Finished Build(SceneObject parent, SceneObject food)
    {
        var finished = new SceneObject("Finished", parent).Add<Finished>();
        foreach (var spot in Supply.Spots) food.Copy(finished.Object).At(spot.WithX(-spot.X)).Hidden();
        return finished;
    }

    /// <summary>Shows food as it is once it has been treated.</summary>
    public static void Treat(SceneObject piece)
    {
        var change = piece.GetInTree<Animator>()!;
        change.Speed = 0;
        change.Play(MG374_TimingCooking_Ingred.Change, start: 0.999f);
    }

    /// <summary>Lets the hop that takes the next piece away end here. The oldest piece makes room.</summary>
    public void Await(MG_IngredMove hop)
    {
        Tween.ScaleTo(Next, Vector3.Zero, GoSeconds, Ease.InQuad);
        hop.EndAt(Next.LocalPosition, new(Supply.Size));
    }

    /// <summary>It has arrived.</summary>
    public void Add()
    {
        var piece = Next;
        _count++;
        Tween.Stop(piece);
        piece.Scaled(Supply.Size).Active = true;
        Treat(piece);
    }

    SceneObject Next => Object.Children[_count % Object.Children.Length];
}
