namespace Kelu.Game;

/// <summary>Does what the arrows show. For fewer stars it stops before a part that counts.</summary>
public abstract class FilletingPlayer<TGame> : MiniGamePlayer<TGame> where TGame : FishFilleting
{
    /// <summary>By stars, what is left undone.</summary>
    static readonly FilletTip[] Undone = [FilletTip.Head, FilletTip.Fillet, FilletTip.Bones];

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Guide != null);
            if (Stars < Undone.Length && Game.Step == Undone[Stars]) return;
            Think(0.1f);
            if (Guide is { } guide) Follow(guide);
            Hand.Frames(2);
        }
    }
}
