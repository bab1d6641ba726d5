namespace Kelu.Game;

/// <summary>
/// The few words at the foot of the screen that say what to do now. A game names its tips in an enum; their words stand among
/// the games' names, as "_12_Swipe" for the tip Swipe of game 12. Like the guide arrows, they are left out in the dojo.
/// </summary>
public sealed class Caption<TTip> : Component where TTip : struct, Enum
{
    const float Y = -286, Height = 48, TextSize = 26, Margin = 24;

    /// <summary>Leaves room for the pause button in the narrowest window.</summary>
    const float WidestText = 520;

    /// <summary>A tip outlasts shorter breaks, or it would pop up anew for every stroke.</summary>
    const float LingerSeconds = 0.5f;

    readonly Dictionary<TTip, SceneObject> _bands = [];
    Func<TTip?> _advise = null!;
    float _idleSeconds;

    public TTip? Shown { get; private set; }

    /// <param name="game">The number in the keys of the texts.</param>
    /// <param name="advise">Asked in every frame of play; null while there is nothing to do.</param>
    /// <param name="cues">The tips that say "now!", in green.</param>
    /// <param name="warnings">Those that avert a mishap, in red.</param>
    public static void Build(SceneObject flat, int game, Func<TTip?> advise, TTip[]? cues = null, TTip[]? warnings = null)
    {
        if (MG_Line.isDispOff()) return;

        var root = Ui.Group(flat, "Caption", 0, Y);
        var caption = root.Add(new Caption<TTip> { _advise = advise });
        foreach (var tip in Enum.GetValues<TTip>())
        {
            var colors = cues?.Contains(tip) == true ? Slabs.Good : warnings?.Contains(tip) == true ? Slabs.Over : Slabs.Violet;
            caption._bands[tip] = Band(root, qzTextManager.GetTextMgName($"_{game}_{tip}"), colors);
        }
    }

    protected override void OnLateUpdate()
    {
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE))
        {
            Show(null);
            return;
        }

        var tip = _advise();
        _idleSeconds = tip is null ? _idleSeconds + Time.Delta : 0;
        if (tip is not null || _idleSeconds >= LingerSeconds) Show(tip);
    }

    static SceneObject Band(SceneObject parent, string? words, SlabColors colors)
    {
        var band = Ui.Group(parent, "Band");
        var slab = Ui.Group(band, "Slab");
        var label = Ui.Label(band, words, TextStyles.On(colors, TextSize), width: WidestText);
        Ui.Image(slab, UiSprites.Band(MathF.Ceiling(label.Area.Width + 2 * Margin), Height, colors));
        return band.Popping().Hidden();
    }

    void Show(TTip? tip)
    {
        if (Nullable.Equals(tip, Shown)) return;

        if (Shown is { } old) _bands[old].Active = false;
        if (tip is { } next) _bands[next].Active = true;
        Shown = tip;
    }
}
