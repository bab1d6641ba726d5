namespace Kelu.MiniGames.MG141;

public enum Tip { Rub, Slower, Back }
