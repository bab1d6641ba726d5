namespace Kelu.Art;

/// <summary>Enlarges a backdrop on screens that are wider than it is.</summary>
sealed class CoversScreen : Component
{
    protected override void OnStarted() => Cover();

    protected override void OnUpdate() => Cover();

    void Cover()
    {
        float scale = Math.Max(Screen.Width / Object.Get<SpriteRenderer>()!.Sprite!.Size.X, 1);
        Object.LocalScale = new(scale, scale, 1);
    }
}
