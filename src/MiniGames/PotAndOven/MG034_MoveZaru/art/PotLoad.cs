namespace Kelu.MiniGames.MG034;

/// <summary>The food that is still in the pot. It gets less from piece to piece.</summary>
sealed class PotLoad : Component
{
    const float Height = 3.4f;

    public float Share
    {
        set => Object.Scaled(0.6f + 0.4f * value, MathF.Max(value, 0.05f), 0.6f + 0.4f * value).Active = value > 0;
    }

    public static PotLoad Build(SceneObject pot, MG034_MoveZaru_Data food)
    {
        var load = pot.AddChild("Load", new(0, Tools.Pot.Hollow!.Floor, 0)).AsMover();
        load.Part("Lower", Materials.Wet, Meshes.Of((food, 0), static key => key.food.Layer(0))).Scaled(1.05f);
        load.Part("Upper", Materials.Wet, Meshes.Of((food, 1), static key => key.food.Layer(1))).At(0, Height, 0).Scaled(1.05f);
        return load.Add(new PotLoad());
    }
}
