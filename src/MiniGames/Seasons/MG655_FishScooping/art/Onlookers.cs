/*
 * Seats three animal heads behind the tank's rim. Watch points their eyes at the scoop, while
 * Cheer and Regret go through Act, which starts the same clip and the same passing mood for all of
 * them.
 */
namespace Kelu.MiniGames.MG655;

/// <summary>Guests of the festival, who look over the rim of the tank and follow the scoop with their eyes.</summary>
sealed class Onlookers
{
    const float Height = 250, Size = 0.78f, Outwards = 62, Seconds = 1.3f, Jump = 16;

    static readonly (Guest Guest, float X)[] Places = [(Guest.Bear, -268), (Guest.Rabbit, 272), (Guest.Cat, 372)];

    static readonly AnimationController Moves = new(
        Clip.Once("Watch"),
        Clip.Once("Cheer", 0.9f).MoveY("", 0, (0.15f, Jump, Ease.OutQuad), (0.3f, 0, Ease.InQuad), (0.45f, Jump, Ease.OutQuad),
            (0.6f, 0, Ease.InQuad), 0),
        Clip.Once("Regret", 0.9f).MoveY("", 0, (0.2f, -14), (0.7f, -14), 0));

    readonly (LivingFace Face, Animator Motion)[] _guests;

    public Onlookers(SceneObject parent)
    {
        // The depth lies between the edges at 6 and the festival at 7, so the rim hides what is
        // below it.
        var row = Ui.Group(parent, "Onlookers", z: 6.5f);
        _guests = Array.ConvertAll(Places, place =>
        {
            float x = place.X + MathF.Sign(place.X) * Outwards * MiniGameStage.RoomAtSides;
            // The outer group holds the place and the inner one moves, so the clips can start from
            // y = 0.
            var guest = Ui.Group(Ui.Group(row, $"{place.Guest}", x, Height), "Guest");
            return (Guests.BuildHead(guest, place.Guest, Size), guest.Animate(Moves));
        });
    }

    public void Watch(Vector3 scoop)
    {
        foreach (var (face, _) in _guests) face.LooksAt = scoop;
    }

    public void Cheer() => Act("Cheer", Mood.Laughing);

    public void Regret() => Act("Regret", Mood.Surprised);

    void Act(string act, Mood mood)
    {
        foreach (var (face, motion) in _guests)
        {
            motion.Play(act);
            face.Feel(mood, Seconds);
        }
    }
}
