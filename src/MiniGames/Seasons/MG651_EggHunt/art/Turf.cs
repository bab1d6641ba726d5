namespace Kelu.MiniGames.MG651;

/// <summary>Grass and little flowers all around the hill, which show how fast it turns. Only those in sight are drawn.</summary>
sealed class Turf : Component
{
    const int Pieces = 24, Looks = 3;
    const float PieceAngle = 360f / Pieces, FarthestSeen = -18, NearestSeen = 50;

    readonly SceneObject[] _pieces = new SceneObject[Pieces];

    public static Turf Build(SceneObject floor) => floor.AddChild("Turf").Add(new Turf());

    /// <param name="roll">How far the hill has turned, in degrees.</param>
    public void Follow(float roll)
    {
        for (int i = 0; i < Pieces; i++)
        {
            float from = Maths.Repeat(PieceAngle * i + roll + 180, 360) - 180;
            _pieces[i].Active = from > FarthestSeen - PieceAngle && from < NearestSeen;
        }
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < Pieces; i++)
            _pieces[i] = Object.Part("Grass", Materials.Clay, Meshes.Of(i % Looks, Piece)).Turned(PieceAngle * i, 0, 0)
                .WithoutShadow();
        Follow(0);
    }

    static Shape Piece(int look) => Shape.Many(22, i =>
    {
        float aside = Shape.Jitter(i, look), x = i % 2 == 0 ? 15 * aside - 7.5f : (i % 4 == 1 ? 1 : -1) * (10 + 13 * aside);
        float angle = PieceAngle * (i + 0.5f) / 22;
        return (i % 3 == 0 ? HillArt.Daisy(i / 3) : HillArt.Tuft(i)).Turn(angle, 0, 0).Move(HillArt.PointOn(x, angle));
    });
}
