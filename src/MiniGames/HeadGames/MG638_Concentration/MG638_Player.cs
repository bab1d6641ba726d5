/*
 * Plays through the game's public state: it looks at the open cards for a time that grows with
 * their number, closes them with a tap, and then taps one free card after another. The loop has no
 * end of its own.
 */
namespace Kelu.MiniGames.MG638;

/// <summary>Looks until it knows the cards, and then pins the pairs by heart.</summary>
sealed class MG638_Player : MiniGamePlayer<MG638_Concentration>
{
    const float SecondsACard = 0.22f, SecondsToRecall = 0.2f;

    public override string Scene => MG638_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsMemorising || Game.IsAsking);
            if (Game.IsMemorising)
            {
                // For 12 cards this is 2.64 seconds. The stop watch may close them meanwhile, so
                // the state is read again before the tap.
                Think(SecondsACard * Game.Cards.Count);
                if (Game.IsMemorising) Hand.Tap(Hand.PlaceOf(Game.Cards[0].Object.Position, Game.Cards[0].Object.Layer));
                Hand.WaitUntil(() => Game.IsAsking);
            }
            Think(SecondsToRecall);
            bool slips = Slips();
            // Read as (kind is the wanted one) != slips: a slip takes the first free card of
            // another kind. If none fits, the first free card is taken.
            var card = Game.Cards.FirstOrDefault(card => IsFree(card) && card.GetKind == Game.Wanted != slips)
                ?? Game.Cards.First(IsFree);
            Hand.Tap(Hand.PlaceOf(card.Object.Position, card.Object.Layer));
        }
    }

    static bool IsFree(MG638_Concentration_Card card) => !card.IsEnd && !card.IsSetPin;
}
