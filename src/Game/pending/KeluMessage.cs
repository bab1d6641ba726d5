namespace Kelu.Game;

/// <summary>Stand-in for the character's message board.</summary>
public sealed partial class KeluMessage : Component
{
    public static void Load() { }
}
