namespace Kelu.MiniGames.MG001;

/// <summary>What a step may ask of the player, and why a run has failed.</summary>
enum Tip { Shake, GoOn, Press, LetGo, Tilt, Flick, HeatUp, HeatDown, Pour, Burnt, Dropped, Burst }
