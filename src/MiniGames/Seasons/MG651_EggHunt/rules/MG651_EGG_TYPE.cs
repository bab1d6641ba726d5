/*
 * Kinds of egg, of which HidingPlaces draws all but GOLD.
 */
namespace Kelu.MiniGames.MG651;

enum MG651_EGG_TYPE { RED, BLUE, GREEN, GOLD }
