namespace Kelu.Game;

/// <summary>Stretches a board that covers the screen when the window changes its shape.</summary>
sealed class ScreenCover : Component
{
    Vector2 _covered;

    protected override void OnCreated() => _covered = qzSysDef.GetScreenRect_2D().Size;

    // Late, when the cameras have taken the new shape.
    protected override void OnLateUpdate()
    {
        var size = qzSysDef.GetScreenRect_2D().Size;
        if (size == _covered || size.X * size.Y == 0) return;
        if (_covered != Vector2.Zero) Object.LocalScale *= (size / _covered).WithZ(1);
        _covered = size;
    }
}
