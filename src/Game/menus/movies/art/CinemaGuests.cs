using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The animals in the first row, seen from behind. Now and then one looks over its shoulder; after a film they all hop for joy.
/// </summary>
sealed class CinemaGuests : Component
{
    const int Seats = 15;
    const float SeatWidth = 102, HeadWidth = 82, RowY = -330, HeadY = 52;
    const float SecondsOfLook = 1.8f;

    readonly List<Guest> _guests = [];

    static Sprite Seat => Painter.Sprite("CinemaSeat", 120, 130, static p => p
        .Slab(Box(96, 110, 34), new SlabColors(Palette.Rgb(0xF78AA0), Palette.Rgb(0xD9577E), Palette.Rgb(0xA23C6B)), lip: 4)
        .Pen(Box(78, 92, 26), Palette.Butter.WithAlpha(0.6f), 2.4f));

    /// <param name="aisle">How far from the middle the seats begin.</param>
    public static CinemaGuests Build(SceneObject hall, float aisle = 0)
    {
        var row = Ui.Group(hall, "Row", y: RowY, z: -7).Add<CinemaGuests>();
        for (int i = 0; i < Seats; i++)
        {
            float x = SeatWidth * (i - Seats / 2);
            if (MathF.Abs(x) < aisle) continue;
            var guest = Ui.Group(row.Object, $"Guest{i}", x, HeadY, 1);
            int kind = 5 * i % Customers.Count;
            row._guests.Add(new(guest, kind));
            Ui.Image(row.Object, Seat, x);
            if (i % 4 == 1) Ui.Picture(row.Object, "popcorn", 42, x + SeatWidth / 2, 52);
        }
        return row;
    }

    public void Cheer()
    {
        // Higher, and they would show that there is nothing below their heads.
        const float Hop = 18;
        foreach (var (i, guest) in _guests.Index())
            Tween.MoveToLocal(guest.Object, new(Y: HeadY + Hop), 0.16f, Ease.OutQuad).After(0.05f * (i % 4))
                .Then(() => Tween.MoveToLocal(guest.Object, new(Y: HeadY), 0.2f, Ease.InQuad));
    }

    protected override void OnStarted() => StartRoutine(LookAround());

    IEnumerator<Wait> LookAround()
    {
        for (int i = 7; ; i += 4)
        {
            yield return Wait.Seconds(3);
            var guest = _guests[i % _guests.Count];
            guest.Look(back: true);
            yield return Wait.Seconds(SecondsOfLook);
            guest.Look(back: false);
        }
    }

    sealed class Guest
    {
        /// <summary>
        /// How much higher the middle of each kind's head must be, ears included, for all to look over their seats.
        /// </summary>
        static readonly float[] Rises = [-8, 4, 6, 4, 14, 8];

        readonly SpriteRenderer _head;
        readonly Sprite _fromBehind, _turned;

        public Guest(SceneObject place, int kind)
        {
            Object = place;
            (_fromBehind, _turned) = (Head(kind, angle: 180), Head(kind, angle: 38));
            _head = Ui.Image(place, _fromBehind, y: Rises[kind], name: "Head");
        }

        public SceneObject Object { get; }

        public void Look(bool back) => _head.Sprite = back ? _turned : _fromBehind;

        static Sprite Head(int kind, float angle) => Photos.Of("Guest", HeadWidth, 1.5f * HeadWidth, place =>
        {
            var guest = Customers.Build(place, kind).Object.Turned(0, angle, 0);
            foreach (string hidden in (string[])["Trunk", "LeftArm", "RightArm"]) guest.Child($"Body/{hidden}")!.Active = false;
        }, (kind, angle), pitch: 0);
    }
}
