namespace Kelu.Game;

/// <summary>What a customer is served: layers that jump onto the lowest one, and then travel together.</summary>
public sealed class TreatStack : Component
{
    const float Pop = 1.25f;

    readonly List<task_ModelCircleJump> _moves = [];
    SceneObject[] _layers = [];

    public bool HasStopped => _moves.TrueForAll(static move => move.IsEnd());

    /// <param name="layers">From the lowest on, each where it is.</param>
    public static TreatStack Build(SceneObject parent, SceneObject[] layers, float depth)
    {
        var stack = Ui.Group(parent, "Treat");
        stack.Position = layers[0].Position;
        stack.LocalPosition = stack.LocalPosition.WithZ(depth);
        foreach (var (i, layer) in layers.Index())
        {
            layer.SetParent(stack);
            layer.LocalPosition = layer.LocalPosition.WithZ(-i);
        }
        return stack.Add(new TreatStack { _layers = layers });
    }

    /// <param name="heights">How far above the lowest layer each of the others goes.</param>
    public void Gather(float frames, params ReadOnlySpan<float> heights)
    {
        Stop();
        for (int i = 1; i < _layers.Length; i++)
        {
            Move(_layers[i], new(0, heights[i - 1], -i), frames);
            task_CellFade.EntryTask(
                _layers[i], eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, frames / 2, 1, Pop, 1, useBase: true);
        }
    }

    /// <summary>Takes the whole to a place below its parent.</summary>
    public void Travel(Vector2 place, float frames)
    {
        Stop();
        Move(Object, new(place, Object.LocalPosition.Z), frames);
    }

    /// <summary>Into somebody's paw, where it stays.</summary>
    public void HandTo(SceneObject owner, Vector2 paw, float size, float frames)
    {
        Stop();
        Object.SetParent(owner, keepWorldPose: true);
        Move(Object, new(paw, -2), frames);
        _moves[^1].SetScale(new(size, size, 1));
    }

    void Stop()
    {
        _moves.ForEach(static move => move.Release());
        _moves.Clear();
    }

    void Move(SceneObject thing, Vector3 place, float frames) => _moves.Add(task_ModelCircleJump.Entry(thing, place, 0, frames));
}
