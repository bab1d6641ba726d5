namespace Kelu.MiniGames.MG058;

public enum Tip { Circle, Smaller, Further }
