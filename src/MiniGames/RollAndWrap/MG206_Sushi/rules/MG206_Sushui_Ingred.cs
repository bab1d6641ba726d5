namespace Kelu.MiniGames.MG206;

/// <summary>Rice or a topping, which takes its shape between the hands.</summary>
sealed class MG206_Sushui_Ingred : Component
{
    /// <summary>From the palm's place to that of the food.</summary>
    public static readonly Vector3 DIV_COPY_PLUS_POS = new(1, 0, 1.6f);

    const float Slimming = 0.06f, Wobble = 0.35f;

    /// <summary>Its loose form, and what it becomes.</summary>
    public SceneObject p_StartObj = null!, p_AfterObj = null!;

    public Jelly Body = null!;

    /// <summary>The palm that it follows.</summary>
    public SceneObject? s_PosCopyObj;

    public void Land() => Body.Slap(Wobble);

    /// <summary>It gets slimmer with each squeeze, and has its shape after the last.</summary>
    public void Press(int number, bool isLast)
    {
        p_StartObj.Scaled(1 - Slimming * number, 1, 1 - 0.5f * Slimming * number);
        p_StartObj.Active = !isLast;
        p_AfterObj.Active = isLast;
        Body.Slap(Wobble);
    }

    protected override void OnLateUpdate()
    {
        if (s_PosCopyObj is { } palm) Object.Position = palm.Position + DIV_COPY_PLUS_POS;
    }
}
