namespace Kelu.MiniGames.MG141;

/// <summary>The first ones go with the variants, and name their food.</summary>
public enum Tip { Cheese, Ginger, Garlic, Slower, Back }
