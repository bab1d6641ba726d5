namespace Kelu.MiniGames.MG267;

/// <summary>A peeled potato that lies in the machine, and the bundle of fries that it becomes.</summary>
static class Potatoes
{
    const float Size = 1.5f, Spacing = 2.05f, Thickness = 1.75f;
    const int Rows = 5;

    static readonly PhysicsMaterial Slippery = new(Friction: 0.5f, Bounciness: 0.1f);

    /// <param name="machine">Where the machine stands.</param>
    public static SceneObject Build(SceneObject machine)
    {
        var root = new SceneObject("Potato").AsMover();
        var place = root.AddChild("Place").At(machine.LocalPosition).Scaled(machine.LocalScale.X);
        place.LocalAngles = machine.LocalAngles;
        var potato = place.AddChild("Whole", new(FryCutter.PotatoAt, FryCutter.Axis, 0));
        Foods.Whole(potato, Foods.PeeledPotato).At(0, -Size * Foods.PeeledPotato.Radius, 0).Scaled(Size);
        return root.Add(new scr267_Food { OBJ_FOOD = potato, m_scrFry = Fries(place) }).Object;
    }

    /// <summary>A square bundle without its corners, the longest in the middle.</summary>
    static scr267_Fry Fries(SceneObject parent)
    {
        var bundle = parent.AddChild("Fries");
        for (int i = 0; i < Rows * Rows; i++)
        {
            var (y, z) = (i / Rows - Rows / 2, i % Rows - Rows / 2);
            int outwards = y * y + z * z;
            if (outwards == 8) continue;
            float length = 12 - 0.9f * outwards;
            bundle.Part("Fry", Materials.Vegetable, Meshes.Of(length, it => Foods.PeeledPotato.Stick(it, Thickness)))
                .At(0, Spacing * y, Spacing * z).AsMover().Hidden().Add(new BoxCollider { Material = Slippery });
        }
        return bundle.Add<scr267_Fry>();
    }
}
