namespace Kelu.Game;

/// <summary>Puts the room's own "fridge", "oven" or "rice pot" away while its scene brings one that can be used.</summary>
public sealed class RoomWithout : Component
{
    public string[] Appliances = [];

    List<SceneObject> _hidden = [];

    protected override void OnStarted()
    {
        if (keluKitchen.Get_GameObj() is not { } room) return;
        _hidden = [.. Appliances.Select(name => room.Descendant(name)).OfType<SceneObject>()];
        _hidden.ForEach(appliance => appliance.Active = false);
    }

    protected override void OnDestroyed() => _hidden.ForEach(appliance => appliance.Active = true);
}
