namespace Kelu.MiniGames.MG037;

/// <summary>White that swells below a shell, lets go and drops into the bowl.</summary>
sealed class MG037_DivideKimi_FallSiromi : Component
{
    const float P_Y_DIVIDE_KIMI_FALL = 10, DIVIDE_KIMI_SIROMI_SIZE_CHANGE_SPD = 0.5f, DIVIDE_KIMI_FALL_SPD = 0.25f;

    Action<float> _land = null!;
    float s_MaxSize, _size = 1;

    /// <param name="land">Called with the size when it arrives.</param>
    public static void SetInit(SceneObject parent, Vector3 place, float size, Action<float> land)
    {
        var drop = parent.AddChild("White", place).AsMover();
        drop.Part("Drop", EggInShell.White, static () => Shape.Ball(0.5f, 0.62f, 0.5f, segments: 28)).WithoutShadow();
        drop.Add(new MG037_DivideKimi_FallSiromi { s_MaxSize = size, _land = land });
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (_size < s_MaxSize)
        {
            _size = Math.Min(_size + DIVIDE_KIMI_SIROMI_SIZE_CHANGE_SPD * frames, s_MaxSize);
            Object.Scaled(_size);
            return;
        }

        Object.LocalPosition -= new Vector3(0, DIVIDE_KIMI_FALL_SPD * frames, 0);
        if (Object.LocalPosition.Y > P_Y_DIVIDE_KIMI_FALL) return;
        _land(s_MaxSize);
        Object.Destroy();
    }
}
