namespace Kelu.MiniGames.MG059;

/// <summary>What the ingredient comes in. It floats beside the bowl, and tips a portion out of itself into that.</summary>
sealed class PouringContainer : Component
{
    const float Height = 9.4f, Tilt = -118, Resting = -14, SecondsToTip = 0.07f, SecondsOfPouring = 0.3f, SecondsToRise = 0.25f;

    /// <summary>From the middle of the bowl's foot.</summary>
    static readonly Vector3 Place = new(-9.6f, 13.4f, 0);

    SceneObject _model = null!;
    PouredStream _stream = null!;
    float _left;

    /// <summary>Whether it has just been clicked.</summary>
    public bool IsClicked => qzCommon.chkTPcellJust(Object);

    /// <param name="foot">The place of the bowl.</param>
    public static PouringContainer Build(SceneObject parent, Vector3 foot, Ingredient kind)
    {
        var root = parent.AddChild("Container", foot + Place).AsMover();
        var model = root.AddChild("Tipping").Turned(0, 0, Resting).AsMover();
        model.Add(new BoxCollider { Size = new(7, Height, 5), IsTrigger = true });
        float size = Height / kind.ContainerHeight;
        kind.Container(model.AddChild("Model", new(0, -Height / 2, 0)).Scaled(size));
        var lip = model.AddChild("Lip", new(0, Height / 2, 0));
        return root.Add(new PouringContainer
        {
            _model = model,
            _stream = PouredStream.Build(parent, lip, kind, parent.Position.Y + foot.Y + 3, Vector3.Zero),
        });
    }

    public void Pour()
    {
        _left = SecondsOfPouring;
        Tip(Tilt, SecondsToTip, Ease.OutQuad);
        _stream.Runs = true;
    }

    protected override void OnUpdate()
    {
        if (_left <= 0 || (_left -= Time.Delta) > 0) return;
        _stream.Runs = false;
        Tip(Resting, SecondsToRise, Ease.OutBack);
    }

    protected override void OnDestroyed()
    {
        if (_stream != null) _stream.Object.Destroy();
    }

    void Tip(float angle, float seconds, Ease ease)
    {
        Tween.Stop(_model);
        Tween.TurnToLocal(_model, new(Z: angle), seconds, ease);
    }
}
