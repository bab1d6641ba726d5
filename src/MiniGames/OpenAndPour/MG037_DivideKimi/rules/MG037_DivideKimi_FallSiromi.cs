namespace Kelu.MiniGames.MG037;

/// <summary>White that swells out of a shell over its lip, lets go and drops into the bowl.</summary>
sealed class MG037_DivideKimi_FallSiromi : Component
{
    const float P_Y_DIVIDE_KIMI_FALL = 10, DIVIDE_KIMI_SIROMI_SIZE_CHANGE_SPD = 0.5f, DIVIDE_KIMI_FALL_SPD = 0.25f;

    Action<float> _land = null!;
    Vector3 _lip, _place;
    float s_MaxSize, _size = 1;

    /// <param name="place">Where it lets go.</param>
    /// <param name="land">Called with the size when it arrives.</param>
    public static void SetInit(SceneObject parent, Vector3 lip, Vector3 place, float size, Action<float> land)
    {
        var drop = parent.AddChild("White", lip).AsMover();
        var ball = drop.Part("Drop", EggInShell.White, static () => Shape.Ball(0.5f, 0.62f, 0.5f, segments: 28)).WithoutShadow();
        // The camera may look straight down on it, where a shine in its middle would be taken for a tip.
        ball.Get<MeshRenderer>()!.Material.Gloss = 0;
        drop.Add(new MG037_DivideKimi_FallSiromi { _lip = lip, _place = place, s_MaxSize = size, _land = land });
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (_size < s_MaxSize)
        {
            _size = Math.Min(_size + DIVIDE_KIMI_SIROMI_SIZE_CHANGE_SPD * frames, s_MaxSize);
            Object.At(Vector3.Lerp(_lip, _place, _size / s_MaxSize)).Scaled(_size);
            return;
        }

        Object.LocalPosition -= new Vector3(0, DIVIDE_KIMI_FALL_SPD * frames, 0);
        if (Object.LocalPosition.Y > P_Y_DIVIDE_KIMI_FALL) return;
        _land(s_MaxSize);
        Object.Destroy();
    }
}
