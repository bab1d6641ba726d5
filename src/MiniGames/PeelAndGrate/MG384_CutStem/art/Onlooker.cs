namespace Kelu.MiniGames.MG384;

/// <summary>A chick on the rail that follows the tomatoes with its eyes.</summary>
sealed class Onlooker : Component
{
    const float Size = 0.46f;

    LivingModel _chick = null!;

    public static Onlooker Build(SceneObject parent, Vector3 place)
    {
        var chick = Detail.ShownAt(Size, () => LittleBirds.Build(parent, BirdLook.Chick));
        chick.Object.At(place).Turned(0, 24, 0).Scaled(Size);
        chick.HoldsStill = true;
        return parent.Add(new Onlooker { _chick = chick });
    }

    public void Watch(Vector3? tomato) => _chick.LooksAt = tomato;

    public void Cheer() => _chick.Do(Gesture.Cheer, Mood.Laughing, 0.9f);

    public void Regret() => _chick.Do(Gesture.Startle, Mood.Surprised, 1.2f);
}
