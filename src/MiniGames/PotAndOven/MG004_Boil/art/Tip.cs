namespace Kelu.MiniGames.MG004;

enum Tip { Watch, Stir, HeatUp, HeatDown, Put, Wrong, Burnt, Spilt }
