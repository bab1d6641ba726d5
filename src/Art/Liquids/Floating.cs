namespace Kelu.Art;

/// <summary>
/// Pieces of food in a round vessel. They lie on its floor until a liquid lifts them; then they bob, drift along with its whirl
/// and keep apart. What stirs pushes them aside, and when the liquid burns, so do they.
/// </summary>
public sealed class Floating : Component
{
    /// <summary>How readily pieces follow the whirl, and how soon those on the floor come to rest, by the second.</summary>
    const float Drift = 2.2f, Friction = 9;

    const float SpoonRadius = 1.8f, Rocking = 5, Gravity = 240;

    /// <summary>A surface that rises quickly covers them by no more than this.</summary>
    const float MostCovered = 0.3f;

    readonly List<Piece> _pieces = [];
    readonly List<(Material Own, Material Fresh)> _looks = [];
    Hollow _hollow = null!;
    Vector2? _spoon;
    float _scorch, _coat;

    /// <summary>Lifts them; null while the vessel is dry.</summary>
    public Liquid? Liquid { get; set; }

    /// <summary>How much of the liquid's colour the pieces take on once it is no longer what they were put into.</summary>
    public float Coating { get; set; }

    /// <summary>Its origin pushes the pieces while it is in the vessel.</summary>
    public SceneObject? Spoon { get; set; }

    /// <param name="vessel">Stands at the vessel's origin and doesn't turn.</param>
    public static Floating In(SceneObject vessel, Hollow hollow) =>
        vessel.AddChild("Floating").Add(new Floating { _hollow = hollow });

    /// <summary>Puts a piece where it lies at present, seen from the vessel.</summary>
    /// <param name="radius">How much room it takes.</param>
    /// <param name="rise">How high its origin floats above the surface; below 0 most of it is under.</param>
    public void Add(SceneObject model, float radius, float rise = 0)
    {
        model.SetParent(Object, keepWorldPose: false);
        model.AsMover();
        _pieces.Add(new()
        {
            Model = model, Radius = radius, Rise = rise, Place = new(model.LocalPosition.X, model.LocalPosition.Z),
            Height = model.LocalPosition.Y, Heading = model.LocalAngles.Y, Phase = 2.4f * _pieces.Count,
        });
    }

    /// <summary>Lets a piece fall in from above its place.</summary>
    public void Drop(SceneObject model, float height)
    {
        var piece = _pieces.Find(it => it.Model == model)!;
        piece.Height += height * (1.15f + 0.15f * MathF.Sin(piece.Phase));
        (piece.IsFalling, piece.Fall) = (true, 0);
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0) return;

        foreach (var piece in _pieces) Carry(piece, Time.Delta);
        KeepApart();
        GiveWay(Time.Delta);
        foreach (var piece in _pieces) Settle(piece, Time.Delta);
        if (Liquid is not { } liquid) return;

        float coat = Coating * liquid.Stage;
        if (liquid.Scorch != _scorch || coat != _coat) Dress(liquid, coat);
    }

    /// <summary>Sauce clings to them, and a burnt one chars them.</summary>
    void Dress(Liquid liquid, float coat)
    {
        if (_looks.Count == 0) TakeOwnLooks();
        (_scorch, _coat) = (liquid.Scorch, coat);
        foreach (var (own, fresh) in _looks)
        {
            var coated = Color.Lerp(fresh.Color, liquid.Color.WithAlpha(fresh.Color.A), Math.Min(coat, Coating));
            own.Color = Color.Lerp(coated, Palette.MeatBurnt, 0.85f * _scorch);
            // Dark green and dark red would still look fresh.
            own.MottleColor = Color.Lerp(fresh.MottleColor, Palette.MeatBurntSpots, _scorch);
            own.MottleShare = float.Lerp(fresh.MottleShare, 0.6f, _scorch);
            own.Gloss = float.Lerp(fresh.Gloss, 0.12f, _scorch);
        }
    }

    void TakeOwnLooks()
    {
        var owned = new Dictionary<Material, Material>();
        foreach (var renderer in Object.GetAllInTree<MeshRenderer>(includeInactive: true))
        {
            if (!owned.TryGetValue(renderer.SharedMaterial, out var own))
            {
                own = owned[renderer.SharedMaterial] = renderer.SharedMaterial.Clone();
                _looks.Add((own, renderer.SharedMaterial));
            }

            renderer.SharedMaterial = own;
        }
    }

    float SurfaceAt(Vector2 place)
    {
        if (Liquid is not { Fill: > 0 } liquid) return _hollow.Floor;
        var local = liquid.Object.PointFromWorld(Object.PointToWorld(new(place.X, 0, place.Y)));
        return Object.PointFromWorld(liquid.Object.PointToWorld(local.WithY(liquid.HeightAt(local.X, local.Z)))).Y;
    }

    void Carry(Piece piece, float seconds)
    {
        piece.Surface = SurfaceAt(piece.Place);
        piece.IsAfloat = piece.Surface + piece.Rise > _hollow.Floor + piece.Radius / 2;
        float turn = piece.IsAfloat ? Liquid!.Speed * MathF.PI / 180 : 0;
        var flow = turn * new Vector2(piece.Place.Y, -piece.Place.X) - Inwards(turn, piece);
        piece.Velocity += (flow - piece.Velocity) * (1 - MathF.Exp(-(piece.IsAfloat ? Drift : Friction) * seconds));
        piece.Place += piece.Velocity * seconds;
        piece.Heading += Maths.RadiansToDegrees * 0.6f * turn * seconds;
    }

    /// <summary>
    /// What floats gathers in the middle, most of all in a whirl, or the spoon would leave it all along the wall.
    /// </summary>
    static Vector2 Inwards(float turn, Piece piece) =>
        piece.IsAfloat ? (0.4f + 0.25f * MathF.Abs(turn)) * piece.Place : Vector2.Zero;

    void KeepApart()
    {
        for (int i = 0; i < _pieces.Count; i++)
        {
            for (int j = 0; j < i; j++)
            {
                var (one, other) = (_pieces[i], _pieces[j]);
                if (!one.Model.Active || !other.Model.Active) continue;
                var way = one.Place - other.Place;
                float distance = MathF.Max(way.Length(), 0.01f), overlap = one.Radius + other.Radius - distance;
                if (overlap <= 0) continue;
                way *= 0.25f * overlap / distance;
                one.Place += way;
                other.Place -= way;
            }
        }
    }

    void GiveWay(float seconds)
    {
        var local = Spoon == null ? default : Object.PointFromWorld(Spoon.Position);
        var spoon = new Vector2(local.X, local.Z);
        if (Spoon == null || spoon.Length() > _hollow.RimRadius || local.Y > _hollow.Rim + 2)
        {
            _spoon = null;
            return;
        }

        var velocity = (spoon - (_spoon ?? spoon)) / seconds;
        _spoon = spoon;
        foreach (var piece in _pieces)
        {
            var way = piece.Place - spoon;
            float distance = MathF.Max(way.Length(), 0.01f), overlap = piece.Radius + SpoonRadius - distance;
            if (overlap <= 0) continue;
            piece.Place += way * (MathF.Min(12 * seconds, 1) * overlap / distance);
            piece.Velocity = Vector2.Lerp(piece.Velocity, velocity, MathF.Min(6 * seconds, 1));
        }
    }

    void Settle(Piece piece, float seconds)
    {
        float share = Maths.InverseLerp(_hollow.Floor, _hollow.Rim, piece.Height);
        float reach = MathF.Max(_hollow.RadiusAt(share) - piece.Radius - 0.2f, 0), distance = piece.Place.Length();
        if (distance > reach)
        {
            var outwards = piece.Place / distance;
            piece.Place = outwards * reach;
            piece.Velocity -= outwards * MathF.Max(Vector2.Dot(piece.Velocity, outwards), 0);
        }

        float rocking = piece.IsAfloat ? MathF.Sin(2.1f * Time.Now + piece.Phase) : 0;
        float height = piece.IsAfloat ? piece.Surface + piece.Rise + 0.1f * rocking : _hollow.Floor + 0.5f * piece.Radius;
        if (piece.IsFalling) Fall(piece, height, seconds);
        else piece.Height += (height - piece.Height) * (1 - MathF.Exp(-9 * seconds));
        if (piece.IsAfloat) piece.Height = MathF.Max(piece.Height, height - MostCovered);
        piece.Model.LocalPosition = new(piece.Place.X, piece.Height, piece.Place.Y);
        piece.Model.LocalAngles = new(Rocking * rocking, piece.Heading, Rocking * MathF.Sin(1.7f * Time.Now + piece.Phase));
    }

    void Fall(Piece piece, float height, float seconds)
    {
        piece.Fall += Gravity * seconds;
        piece.Height -= piece.Fall * seconds;
        if (piece.Height > height) return;
        (piece.IsFalling, piece.Height) = (false, height);
        if (piece.IsAfloat) Liquid!.Plop(piece.Place.X, piece.Place.Y, 0.5f);
    }

    sealed class Piece
    {
        public SceneObject Model = null!;
        public float Radius, Rise, Height, Surface, Heading, Phase, Fall;
        public Vector2 Place, Velocity;
        public bool IsAfloat, IsFalling;
    }
}
