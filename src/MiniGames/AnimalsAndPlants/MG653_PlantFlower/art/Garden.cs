namespace Kelu.MiniGames.MG653;

/// <summary>What moves behind the flowers: landscapes that follow one another, the bed, and the gardener.</summary>
sealed class Garden : Component
{
    const float PanelWidth = GardenArt.PanelWidth;
    const float GardenerHeight = -246;

    /// <summary>The one in view, and the one to the right of it.</summary>
    readonly SpriteRenderer[] _panels = new SpriteRenderer[2];
    LivingFigure _gardener = null!;
    int _next = 2;

    public SceneObject Bed { get; private set; } = null!;

    public static Garden Build(SceneObject root)
    {
        var place = Ui.Group(root, "Garden");
        var garden = place.Add<Garden>();
        for (int i = 0; i < garden._panels.Length; i++)
        {
            garden._panels[i] = Ui.Image(place, GardenArt.Panel(i), i * PanelWidth, GardenArt.PanelHeight);
            Place(garden._panels[i].Object, 58);
        }
        task_BG_Cloud.Entry(SceneObject.Template(static () => Ui.Image(null, GardenArt.Cloud).Object), place);
        float x = float.Lerp(372, 470, MiniGameStage.RoomAtSides);
        garden._gardener = Guests.Build(Ui.Group(place, "Gardener", x, GardenerHeight, 50), Guest.Rabbit);
        Place(Ui.Image(garden._gardener.Object.Child("Body/Head"), GardenArt.Hat, 0, 62).Object, -1);

        garden.Bed = Ui.Group(root, "Bed");
        Place(Ui.Image(garden.Bed, GardenArt.BedBack, y: GardenArt.BedHeight).Object, 40);
        Place(Ui.Image(garden.Bed, GardenArt.BedFront, y: GardenArt.BedHeight).Object, -6);
        return garden;
    }

    public void Enjoy(Vector3 place)
    {
        _gardener.Face.LooksAt = place;
        _gardener.Do(Gesture.Munch, Mood.Laughing);
    }

    public void Regret() => _gardener.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    public void Celebrate() => _gardener.Do(Gesture.Cheer, Mood.Singing, 1.5f);

    /// <param name="bed">Where the bed is.</param>
    /// <param name="share">How far the landscape has moved on to its next panel.</param>
    public void Scroll(float bed, float share)
    {
        Bed.LocalPosition = new(bed, 0, 0);
        if (share >= 1)
        {
            Array.Reverse(_panels);
            _panels[1].Sprite = GardenArt.Panel(_next++ % GardenArt.Panels);
            share = 0;
        }
        for (int i = 0; i < _panels.Length; i++)
            _panels[i].Object.LocalPosition = _panels[i].Object.LocalPosition with { X = (i - share) * PanelWidth };
    }

    static SceneObject Place(SceneObject thing, float depth)
    {
        thing.LocalPosition = thing.LocalPosition with { Z = depth };
        return thing;
    }
}
