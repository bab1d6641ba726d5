namespace Kelu.MiniGames.MG017;

static class KnifeReach
{
    /// <summary>Lets the knife be taken anywhere on its blade or handle, and a little beside.</summary>
    public static void Widen(SceneObject knife) =>
        knife.Add(new BoxCollider { Center = new(0, 0, 3), Size = new(8, 9, 24), IsTrigger = true });
}
