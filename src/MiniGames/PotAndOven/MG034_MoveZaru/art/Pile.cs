/*
 * Holds five layers of food under a jelly body, with steam beside it. Build hides the layers and
 * the steam; Show then sets the layers afresh from the share, gives the jelly a slap and lets the
 * steam appear.
 */
namespace Kelu.MiniGames.MG034;

/// <summary>The drained food, which grows in the colander layer by layer, and steams.</summary>
sealed class Pile : Component
{
    const int Layers = 5;

    SceneObject[] _layers = [];
    Jelly _jelly = null!;
    SceneObject _steam = null!;

    public static Pile Build(SceneObject colander, MG034_MoveZaru_Data food)
    {
        var root = colander.AddChild("Pile", new(0, 0.9f, 0)).AsMover();
        var jelly = root.AddChild("Body").AsMover().Add<Jelly>();
        return root.Add(new Pile
        {
            _jelly = jelly,
            _steam = root.AddChild("Steam", new(0, 5, 0)).Add(Particles.Steam()).Object.Hidden(),
            _layers = [.. Enumerable.Range(0, Layers).Select(i => jelly.Object.Part($"Layer {i}", Materials.Wet,
                Meshes.Of((food, i), static key => key.food.Layer(key.i))).Hidden())],
        });
    }

    /// <param name="share">Of all that was in the pot.</param>
    public void Show(float share)
    {
        // Rounded to whole layers, but at least one: 1 piece of 18 shows 1 layer, 14 of 18 show 4.
        for (int i = 0; i < Layers; i++) _layers[i].Active = i < Math.Max(1, (int)(Layers * share + 0.5f));
        _jelly.Slap(0.16f);
        _steam.Active = true;
    }
}
