namespace Kelu.MiniGames.MG613;

/// <summary>The balloon over a cat's head that says how many fish it still wants.</summary>
sealed class CatBalloon : Component
{
    const float Width = 108, Height = 54, Middle = 47, Depth = 100;
    /// <summary>The outer balloons keep away from the combo.</summary>
    const float Outwards = 0.09f;

    const float Swell = 0.2f, Growth = 0.15f;

    PatienceBalloon _balloon = null!;
    TextRenderer _number = null!;

    public int Fish { set => _number.Text = $"{value}"; }

    public Patience Patience
    {
        get => _balloon.Patience;
        set => _balloon.Patience = value;
    }

    public static CatBalloon Build(SceneObject parent, int fish)
    {
        var balloon = PatienceBalloon.Build(parent, Width, Height, Middle, Swell, Growth);
        Ui.Image(balloon.Content, FishArt.Picture, 17, Middle);
        var number = Ui.Label(balloon.Content, $"{fish}", TextStyles.Shout(Palette.Tangerine, 44), -32, Middle);
        balloon.Object.Hidden();
        return balloon.Object.Add(new CatBalloon { _balloon = balloon, _number = number });
    }

    /// <summary>Above a place in the world.</summary>
    public void MoveTo(Vector3 place) =>
        Object.LocalPosition = MGMaker.GetScreenPos(place).WithZ(Depth) * new Vector3(1 + Outwards, 1, 1);

    /// <summary>It pops out of the head below it, and back.</summary>
    /// <param name="share">How much of it is there.</param>
    public void Show(float share)
    {
        Object.Active = share > 0;
        Object.LocalScale = new(share, share, 1);
    }
}
