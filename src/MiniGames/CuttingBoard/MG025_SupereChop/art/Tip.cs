namespace Kelu.MiniGames.MG025;

public enum Tip { Click, Finer }
