namespace Kelu.MiniGames.MG113;

enum Tip { Keep, Hot, Cold, Wait, Spilt }
