namespace Kelu.MiniGames.MG113;

/// <summary>Widens the stove's ring of flames while its scene is open, for a pan that would hide them.</summary>
sealed class WideFlames : Component
{
    const float Width = 1.3f;

    protected override void OnStarted() => Scale(Width);

    protected override void OnDestroyed() => Scale(1);

    static void Scale(float width)
    {
        if (keluKitchen.Get_GameObj() is not { } room) return;
        foreach (var flames in room.GetAllInTree<Flames>(includeInactive: true)) flames.Object.Scaled(width, 1, width);
    }
}
