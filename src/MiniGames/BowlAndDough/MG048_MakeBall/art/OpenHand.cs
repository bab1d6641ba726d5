namespace Kelu.MiniGames.MG048;

/// <summary>The player's left hand with its palm up. What lies in it is at its origin.</summary>
static class OpenHand
{
    const float Size = 1.25f;

    public static SceneObject Build(SceneObject parent)
    {
        var hand = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_16)!.Copy(parent);
        hand.Child(HandTemplates.ModelName)!.At(0, -1.6f, 1).Turned(0, 0, 180).Scaled(Size);
        return hand;
    }
}
