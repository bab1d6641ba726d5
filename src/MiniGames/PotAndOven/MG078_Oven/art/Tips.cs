namespace Kelu.MiniGames.MG078;

enum Tip { Open, Push, Close, Start, Stop, TooShort, Baking, Burnt }
