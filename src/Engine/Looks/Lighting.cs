namespace Kelu.Engine;

/// <summary>The light that all lit materials share.</summary>
public static class Lighting
{
    /// <summary>The grey of <see cref="Ambient"/> under which colours show as they were chosen.</summary>
    public const float NeutralAmbient = 0.78f;

    public static Color Ambient
    {
        get => World.Current.Service<State>().Ambient;
        set => World.Current.Service<State>().Ambient = value;
    }

    sealed class State : WorldService
    {
        public Color Ambient { get; set; } = new(NeutralAmbient, NeutralAmbient, NeutralAmbient, 1);
    }
}
