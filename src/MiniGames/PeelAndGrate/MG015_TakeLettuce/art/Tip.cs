/*
 * Hints for the caption: Judge picks Weak or Strong, Advice falls back to Flick.
 */
namespace Kelu.MiniGames.MG015;

enum Tip { Flick, Weak, Strong }
