namespace Kelu.MiniGames.MG374;

/// <summary>The last pieces that were treated, behind the place of the food, opposite to those that wait.</summary>
sealed class Finished : Component
{
    const float Size = 0.5f, ComeSeconds = 0.35f;

    static readonly Vector3[] Spots = [new(-12.5f, 0, -12.5f), new(-20.5f, 0, -9)];

    int _count;

    public static Finished Build(SceneObject parent, SceneObject food)
    {
        var finished = new SceneObject("Finished", parent).Add<Finished>();
        foreach (var spot in Spots) food.Copy(finished.Object).At(spot).Hidden();
        return finished;
    }

    public void Add()
    {
        var piece = Object.Children[_count++ % Spots.Length];
        piece.Scaled(0).Active = true;
        var change = piece.GetInTree<Animator>()!;
        change.Speed = 0;
        change.Play(MG374_TimingCooking_Ingred.Change, start: 0.999f);
        Tween.ScaleTo(piece, new Vector3(Size), ComeSeconds, Ease.OutBack);
    }
}
