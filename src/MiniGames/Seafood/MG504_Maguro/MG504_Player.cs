/*
 * Plays the MG504_Maguro scene, inheriting its actual play from FilletingPlayer.
 */
namespace Kelu.MiniGames.MG504;

sealed class MG504_Player : FilletingPlayer<MG504_Maguro>
{
    public override string Scene => MG504_Scene.Name;
}
