namespace Kelu.MiniGames.MG521;

sealed class MG521_Player : FilletingPlayer<MG521_Tara>
{
    public override string Scene => MG521_Scene.Name;
}
