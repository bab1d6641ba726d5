namespace Kelu.MiniGames.MG058;

public enum Tip { Circle, Beside, Smaller, Further }
