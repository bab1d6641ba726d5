namespace Kelu.MiniGames.MG502;

/// <summary>The ice behind the board, where the parts of the squid gather that are good to eat.</summary>
sealed class IcedParts : Component
{
    /// <summary>The parts by number: the head with its arms, and the two fins.</summary>
    public const int Head = 0, Fins = 1;

    const float Size = 0.6f;

    readonly SceneObject[] _parts = new SceneObject[Fins + 2];

    public static IcedParts Build(SceneObject parent, RawSquid squid) => Detail.ShownAt(Size, () =>
    {
        var tray = IceTray.Build(parent, width: 62, depth: 10.5f).At(0, 0, -13.2f).Add(new RoomWith()).Object;
        tray.Part("Lemons", Materials.Vegetable, IceTray.Lemons).At(-15.6f, IceTray.Top, 1.4f);
        var parts = new IcedParts();
        squid.BuildHead(parts._parts[Head] = Place("Head", -5, 4));
        for (int i = 0; i < 2; i++)
            squid.BuildFin(parts._parts[Fins + i] = Place("Fin", 5.2f - 5.2f * i, 14), "Fin").Scaled(1.25f);
        return tray.Add(parts);

        SceneObject Place(string name, float x, float yaw) =>
            tray.AddChild(name, new(x, IceTray.Top + 0.5f, 1.8f)).Turned(0, yaw, 0).Scaled(Size).AsMover().Hidden();
    });

    /// <summary>It hops here from where it came off.</summary>
    public void Lay(int number, SceneObject from) => Gathering.Hop(_parts[number], from);
}
