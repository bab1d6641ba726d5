namespace Kelu.Game;

/// <summary>A component that hears the messages of the <see cref="keluButton"/>s whose target is its object.</summary>
public interface IButtonReceiver
{
    void OnButtonMessage(string functionName, SceneObject button);
}
