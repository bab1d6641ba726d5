namespace Kelu.Art;

/// <summary>Lets a hat's tip, a curl or a moustache lag behind the head of its <see cref="Puppet"/>.</summary>
sealed class Dangle : Component
{
    /// <summary>Its share of the sway.</summary>
    public float Swing = 1;

    protected override void OnLateUpdate()
    {
        if (Object.GetInParents<Puppet>() is { } puppet) Object.LocalAngles = new(0, 0, Swing * puppet.Sway);
    }
}
