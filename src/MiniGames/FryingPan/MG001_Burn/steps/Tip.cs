namespace Kelu.MiniGames.MG001;

/// <summary>What a step may ask of the player.</summary>
enum Tip { Shake, Press, LetGo, Tilt, Flick, HeatUp, HeatDown, Pour }
