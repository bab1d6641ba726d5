namespace Kelu.MiniGames.MG374;

/// <summary>The last pieces that were treated, behind the place of the food, opposite to those that wait.</summary>
sealed class Finished : Component
{
    const float ComeSeconds = 0.35f;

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

    public void Add()
    {
        var piece = Object.Children[_count++ % Object.Children.Length];
        piece.Scaled(0).Active = true;
        Treat(piece);
        Tween.ScaleTo(piece, new Vector3(Supply.Size), ComeSeconds, Ease.OutBack);
    }
}
