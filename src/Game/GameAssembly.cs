namespace Kelu.Game;

/// <summary>Names the assembly of the game.</summary>
public static class GameAssembly;
