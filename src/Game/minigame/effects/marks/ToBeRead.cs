namespace Kelu.Game;

/// <summary>What the player reads in a game: words, gauges, rows of jobs, the clock and the score. A mark must not hide it.</summary>
public static class ToBeRead
{
    const float Step = 8, Farthest = 400;
    const int Ways = 16;

    static IEnumerable<Component> Widgets => Scenes.FindAll<Component>().Where(static part => part
        is Caption or MG_Bonus or MG_IngredName or MG_Count or MG_UpperIcon or MG_ProgressIcon or MG_CommandBar or MG_TapBar
        or MG_Meter or MoveClock or keluTimer or MG_NumberScore or MG_keluPause);

    /// <summary>All that is seen of it now.</summary>
    public static List<Plate> Plates =>
    [
        .. from widget in Widgets
           from sprite in widget.Object.GetAllInTree<SpriteRenderer>()
           where sprite.IsRunning && sprite.Color.A > 0
           let plate = Plate.Of(sprite)
           where plate.Radius > 1
           select plate,
    ];

    /// <summary>The nearest place for a disc at which it is seen whole and hides nothing, in design units from the middle.</summary>
    public static Vector2 ClearPlace(Vector2 wanted, float radius)
    {
        var plates = Plates;
        var room = new Vector2(Screen.Width, Screen.Height) / 2 - new Vector2(radius);
        for (float away = 0; away < Farthest; away += Step)
        {
            for (int way = 0; way < Ways; way++)
            {
                var place = wanted - new Vector2(0, away).Rotated(360f / Ways * way);
                if (Vector2.Clamp(place, -room, room) == place && !plates.Exists(plate => plate.Touches(place, radius))) return place;
            }
        }
        return wanted;
    }

    /// <summary>A plate with round ends, in design units from the middle.</summary>
    public readonly record struct Plate(Vector2 Start, Vector2 End, float Radius)
    {
        /// <summary>What a plate's picture has around it. A small one has less, and shows at least this share of its size.</summary>
        const float Margin = 24, LeastShown = 0.6f;

        public static Plate Of(SpriteRenderer sprite)
        {
            var (area, half) = (sprite.Area, sprite.Area.Size / 2);
            float radius = MathF.Min(half.X, half.Y);
            var toEnd = half - new Vector2(radius);
            return new(Seen(area.Center - toEnd), Seen(area.Center + toEnd),
                MathF.Max(radius - Margin, LeastShown * radius) * MathF.Abs(sprite.Object.Scale.Y));

            Vector2 Seen(Vector2 place) => Camera.Showing(sprite.Object.Layer)!
                .WorldToScreen(sprite.Object.PointToWorld(new(place, 0))).XY - Screen.Middle;
        }

        public bool Touches(Vector2 place, float radius) => place.DistanceToWay(Start, End) < Radius + radius;
    }
}
