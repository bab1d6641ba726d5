namespace Kelu.MiniGames.MG626;

/// <summary>Compares the tiles with the scroll, the longer the more there are. Who slips takes another one for it.</summary>
sealed class MG626_Player : MiniGamePlayer<MG626_Kanji>
{
    const float SecondsToRead = 0.25f, SecondsATile = 0.05f;

    public override string Scene => MG626_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Right != null);
            Think(SecondsToRead + SecondsATile * Game.Tiles);
            var tile = Slips() ? Game.Other ?? Game.Right : Game.Right;
            if (tile != null) Hand.Tap(Hand.PlaceOf(tile.Object.Position, tile.Object.Layer));
            Hand.Frames(2);
        }
    }
}
