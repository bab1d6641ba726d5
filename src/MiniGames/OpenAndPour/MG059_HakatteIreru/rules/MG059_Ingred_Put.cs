namespace Kelu.MiniGames.MG059;

/// <summary>What has been poured onto the dish. It grows once.</summary>
sealed class MG059_Ingred_Put : Component
{
    public const string Growing = "Grow";

    public Animator m_cmpLinkedAnimator = null!;

    public void SetIncrease() => m_cmpLinkedAnimator.Speed = 1;

    protected override void OnCreated() => m_cmpLinkedAnimator.Speed = 0;
}
