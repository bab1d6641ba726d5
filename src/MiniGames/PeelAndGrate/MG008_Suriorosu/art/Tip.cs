namespace Kelu.MiniGames.MG008;

/// <summary>The first ones go with the variants, and name their food.</summary>
enum Tip { Bread, Radish, LetGo, Slower, Back, Knock, KnockAgain }
