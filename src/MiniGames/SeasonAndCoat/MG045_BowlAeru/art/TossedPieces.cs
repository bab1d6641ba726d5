namespace Kelu.MiniGames.MG045;

/// <summary>Loose pieces in a bowl, which fly up at each toss and come down in other places.</summary>
sealed class TossedPieces : Component
{
    const float Height = 6.5f, LongestDelay = 0.22f, MostTilt = 30;

    /// <summary>How many lie in each layer of the pile, from below, how far out, and how high.</summary>
    static readonly (int Count, float Radius, float Height)[] Layers = [(12, 4.9f, 2.1f), (17, 7, 3.8f), (12, 5, 5.4f)];

    readonly List<Piece> _pieces = [];
    Color _dressing;
    float _from, _mixed, _floor;
    int _toss;

    public static TossedPieces Build(SceneObject parent, Mixture mixture)
    {
        var root = parent.AddChild("Pieces");
        var all = root.Add(new TossedPieces { _dressing = mixture.Dressing?.Color ?? Color.White });
        foreach (var kind in mixture.Pieces)
        {
            for (int i = 0; i < kind.Count; i++)
            {
                var model = root.Part("Piece", Materials.Wet, kind.Shapes[i % kind.Shapes.Length]).AsMover().WithoutShadow();
                model.Active = !kind.IsPoured;
                int number = all._pieces.Count;
                all._pieces.Add(new() { Model = model, Kind = kind, To = PlaceOf(number), ToAngles = Lying(number, 0) });
            }
        }

        all.Fly(1);
        return all;
    }

    /// <summary>Those that have waited for it drop in.</summary>
    public void Pour()
    {
        foreach (var piece in _pieces)
        {
            if (piece.Model.Active) continue;
            piece.Model.Active = true;
            Tween.ScaleTo(piece.Model.Scaled(0.2f), Vector3.One, 0.35f, Ease.OutBack);
        }
    }

    /// <summary>None lies deeper than this.</summary>
    public void Rise(float surface)
    {
        _floor = surface;
        if (_toss == 0) Fly(1);
    }

    public void Begin(float mixed)
    {
        (_from, _mixed) = (_mixed, mixed);
        _toss++;
        int[] order = [.. Enumerable.Range(0, _pieces.Count).OrderBy(i => Shape.Jitter(i, _toss))];
        foreach (var (place, i) in order.Index())
        {
            var piece = _pieces[i];
            (piece.From, piece.FromAngles) = (piece.To, piece.ToAngles);
            piece.To = PlaceOf(place);
            piece.ToAngles = Lying(i, _toss) + new Vector3(360 * (i % 2 == 0 ? 1 : -1), 0, 0);
            var coated = Color.Lerp(Color.White, _dressing, 0.28f * MathF.Round(4 * mixed) / 4);
            piece.Model.Get<MeshRenderer>()!.SharedMaterial = Materials.Wet.Tinted(coated);
        }
    }

    public void Fly(float share)
    {
        float mixed = float.Lerp(_from, _mixed, share);
        for (int i = 0; i < _pieces.Count; i++)
        {
            var piece = _pieces[i];
            float own = Maths.Clamp01((share - LongestDelay * Shape.Jitter(i, 5)) / (1 - LongestDelay));
            var place = Vector3.Lerp(piece.From, piece.To, own);
            float height = Math.Max(place.Y, _floor) + Height * (0.6f + 0.6f * Shape.Jitter(i, _toss)) * 4 * own * (1 - own);
            piece.Model.At(place.WithY(_toss == 0 ? Math.Max(place.Y, _floor) : height));
            piece.Model.LocalAngles = Vector3.Lerp(piece.FromAngles, piece.ToAngles, own);
            if (piece.Kind.Left < 1) piece.Model.Scaled(Math.Max(float.Lerp(1, piece.Kind.Left, mixed), 0.01f));
        }
    }

    static Vector3 PlaceOf(int number)
    {
        foreach (var (count, radius, height) in Layers)
        {
            if (number < count) return Shape.Spread(number, count, radius).WithY(height);
            number -= count;
        }

        return new(0, Layers[^1].Height + 1.2f, 0);
    }

    static Vector3 Lying(int number, int toss) => new(
        MostTilt * (2 * Shape.Jitter(number, 3 * toss) - 1), 360 * Shape.Jitter(number, 3 * toss + 1),
        MostTilt * (2 * Shape.Jitter(number, 3 * toss + 2) - 1));

    sealed class Piece
    {
        public SceneObject Model = null!;
        public Loose Kind = null!;
        public Vector3 From, To, FromAngles, ToAngles;
    }
}
