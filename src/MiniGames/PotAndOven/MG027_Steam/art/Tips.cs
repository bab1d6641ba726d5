using static Kelu.MiniGames.MG027.MG027_MOVE_;

namespace Kelu.MiniGames.MG027;

enum Tip { Heat, Fold, Wait, Done, TooEarly, Lid, Burnt }
