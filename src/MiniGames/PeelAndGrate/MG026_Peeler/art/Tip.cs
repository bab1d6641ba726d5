/*
 * Names the advice that the game's caption shows, Above as a warning.
 */
namespace Kelu.MiniGames.MG026;

public enum Tip { Drag, Above, Rest }
