namespace Kelu.MiniGames.MG034;

/// <summary>The food that is still in the pot. It gets less from piece to piece.</summary>
sealed class PotLoad : Component
{
    const float Height = 3.4f, Raised = 1.4f, Slides = 4.4f, Levels = 28;

    static readonly Vector3 Place = new(0, Tools.Pot.Hollow!.Floor + Raised, 0);

    SceneObject _upper = null!;

    /// <summary>Of all that was in it. A few pieces look like fewer than they are, so that one sees the pot empty.</summary>
    public float Share
    {
        set
        {
            float wide = 0.35f + 0.65f * value;
            Object.Scaled(wide, MathF.Max(value, 0.3f), wide).Active = value > 0;
            _upper.Active = value > 0.5f;
        }
    }

    /// <summary>In the tilted pot it slides towards the lip, and lies more level than the pot.</summary>
    /// <param name="angle">The pot's, in degrees.</param>
    public void Lean(float angle)
    {
        float slope = Maths.Sin(angle);
        Object.At(Place + Slides * slope * Vector3.UnitX).Turned(0, 0, Levels * slope);
    }

    public static PotLoad Build(SceneObject pot, MG034_MoveZaru_Data food)
    {
        var load = pot.AddChild("Load", Place).AsMover();
        load.Part("Lower", Materials.Wet, Meshes.Of((food, 0), static key => key.food.Layer(0))).Scaled(1.05f);
        var upper = load.Part("Upper", Materials.Wet, Meshes.Of((food, 1), static key => key.food.Layer(1)));
        return load.Add(new PotLoad { _upper = upper.At(0, Height, 0).Scaled(1.05f) });
    }
}
