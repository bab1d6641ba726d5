namespace Kelu.Game;

/// <summary>A sheet of paper that swings about the book's spine while the recipes change under it.</summary>
public sealed class TurningLeaf : Component
{
    const float Seconds = 0.34f;

    /// <summary>How much taller the sheet looks when it stands up towards the player.</summary>
    const float Lift = 0.1f;

    static readonly Color Shade = Palette.Rgb(0xF8E4D6);

    public SpriteRenderer Paper = null!;

    float _progress = 1;
    float _startSide;

    public void Turn(bool forwards) => (_progress, _startSide) = (0, forwards ? 1 : -1);

    protected override void OnUpdate()
    {
        _progress = Math.Min(_progress + Time.Delta / Seconds, 1);
        Paper.Object.Active = _progress < 1;
        if (_progress >= 1) return;
        float upright = Maths.Sin(180 * _progress);
        Paper.Object.LocalScale = new(_startSide * Maths.Cos(180 * _progress), 1 + Lift * upright, 1);
        Paper.Color = Color.Lerp(Color.White, Shade, upright).WithAlpha(Math.Min(upright * 2.5f, 1));
    }
}
