namespace Kelu.MiniGames.MG102;

/// <summary>
/// A trout with big scales. It lies with its head to the player's left, and leaps over to lie the other way round.
/// </summary>
static class ScaledFish
{
    public static readonly RawFish Kind = RawFish.Cod;

    /// <summary>So few that an unhurried hand has time to spare.</summary>
    const int AreasOnASide = 2;

    const float LeapHeight = 10.5f;

    public static SceneObject Build()
    {
        var root = new SceneObject("Fish").AsMover();
        var still = root.AddChild("Still").AsMover();
        Fish(still);

        var leaping = root.AddChild("Leaping").Hidden();
        var body = leaping.AddChild("Body").AsMover();
        Fish(body);
        body.Part("Below", Materials.Wet, Meshes.Of(Kind, fish => fish.Scales(0, 1))).Turned(0, 0, 180);
        leaping.Animate(Clip.Once("Leap", 1)
            .MoveY("Body", 0, (0.1f, -0.4f), (0.5f, LeapHeight, Ease.OutQuad), (0.9f, 0, Ease.InQuad), 0)
            .TurnZ("Body", 0, (0.1f, 0), (0.9f, 180), 180)
            .Squash("Body", 1, (0.1f, 0.75f), (0.25f, 1.1f), (0.5f, 1), (0.9f, 1), (0.95f, 0.85f), 1));

        var touch = root.AddChild("Touch");
        touch.Add(new BoxCollider { Size = new(2 * Kind.Trunk, 2 * Kind.Thickness, 3 * Kind.Breadth), IsTrigger = true });
        return root.Add(new MG102_Ingred
        {
            m_objIngredMain = still,
            m_objIngredAnim = leaping,
            m_resIngredSub_Front = SceneObject.Template(() => Areas(-1)),
            m_resIngredSub_Back = SceneObject.Template(() => Areas(1)),
            m_objTpCollider = touch,
            Scaler = FishScaler.Build(root),
        }).Object;
    }

    /// <summary>With its head to the left.</summary>
    static void Fish(SceneObject parent) =>
        parent.Part("Skin", FishPicture.Material, Meshes.Of(Kind, fish => fish.Whole())).Turned(0, 0, 180);

    /// <summary>The areas of the upper side. Each consists of as many patches as it takes strokes.</summary>
    /// <param name="head">Where the head is: 1 for the player's right, −1 for the left.</param>
    static SceneObject Areas(int head)
    {
        var side = new SceneObject("Side");
        for (int i = 0; i < AreasOnASide; i++)
        {
            var area = side.AddChild($"Scales {i}");
            for (int j = 0; j < MG102_IngredSub.c_iLevel_TakeMax; j++)
                area.Part($"Patch {j}", Materials.Wet, Meshes.Of((i, j, head), key => Patch(key.i, key.j).Scale(key.head, 1, 1)));
            area.Add<MG102_IngredSub>();
        }

        return side;
    }

    /// <summary>A patch is about as long as wide, so an area has two of them along the fish and four across.</summary>
    static Shape Patch(int area, int patch)
    {
        const int Across = MG102_IngredSub.c_iLevel_TakeMax / 2;
        float middle = Kind.Neck + Kind.Trunk * (area + 0.5f) / AreasOnASide;
        return Kind.Scales((float)area / AreasOnASide, (area + 1f) / AreasOnASide, place =>
        {
            float around = Maths.Atan2(place.Y / Kind.Thickness, place.Z / Kind.Breadth) / 180;
            return patch == Math.Clamp((int)(Across * around), 0, Across - 1) + (place.X < middle ? 0 : Across);
        });
    }
}
