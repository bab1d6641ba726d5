/*
 * Names the advice that the captions show and the automatic player waits for.
 */
namespace Kelu.MiniGames.MG027;

enum Tip { Heat, Fold, Wait, UntilDone, Done, TooEarly, Lid, Burnt }
