namespace Kelu.Game;

/// <summary>Leads on to another scene, with the state that it expects.</summary>
sealed class Passage : Component
{
    public string Target = "";

    protected override void OnStarted()
    {
        Launch.Prepare(Target);
        Scenes.Load(Target);
    }
}
