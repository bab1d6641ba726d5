namespace Kelu.Game;

/// <summary>The state of a sound channel: free, reserved or playing.</summary>
public enum MNG
{
    NONE = 0,
    RESURVE = 1,
    USE = 2,
}
