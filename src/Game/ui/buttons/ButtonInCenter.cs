using System.Reflection;

namespace Kelu.Game;

/// <summary>Makes its object fly to its own place when it starts, from a point given in shares of the screen's size.</summary>
public sealed class ButtonInCenter : Component
{
    const float BeyondTheEdge = 1.1f;

    public float startX, startY;

    /// <summary>Added to the object's own place.</summary>
    public float endX, endY;

    public float duration = 1;
    public float delay;
    public Ease ease = Ease.Linear;

    /// <summary>
    /// While it is set, the arrival calls the public method <see cref="funcName"/> of the moving object's components.
    /// </summary>
    public SceneObject? target;

    public string? funcName;

    protected override void OnStarted()
    {
        var home = Object.Position;
        Object.Position = (new Vector2(startX, startY) * Screen.Area.Size * BeyondTheEdge).WithZ(home.Z);
        Tween.MoveToLocal(Object, new Axes(home.X + endX, home.Y + endY), duration, ease).After(delay).Then(Arrive);
    }

    void Arrive()
    {
        if (target == null || string.IsNullOrEmpty(funcName)) return;
        foreach (var component in Object.Components.ToArray())
            component.GetType().GetMethod(funcName, BindingFlags.Instance | BindingFlags.Public,
                [typeof(SceneObject)])?.Invoke(component, [Object]);
    }
}
