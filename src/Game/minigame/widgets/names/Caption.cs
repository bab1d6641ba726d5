namespace Kelu.Game;

/// <summary>What a game says at the foot of the screen, whatever the game.</summary>
public abstract class Caption : Component
{
    /// <summary>Where its middle is when it stands on the window's edge.</summary>
    public const float Lowest = -291;

    static float s_forgivenAt = float.NegativeInfinity;

    /// <summary>The band that is seen now, named after its tip.</summary>
    public SceneObject? Band { get; protected set; }

    /// <summary>It says in red what goes wrong, or went wrong.</summary>
    public bool IsWarning { get; protected set; }

    /// <summary>It says in green that something else is to be done now.</summary>
    public bool IsCue { get; protected set; }

    /// <summary>The player has got something right: what went wrong before needs no more words.</summary>
    public static void Forgive() => s_forgivenAt = Time.Now;

    internal static bool IsForgiven(float mistakeAt) => s_forgivenAt > mistakeAt;
}

/// <summary>
/// The few words at the foot of the screen that say what to do now. A game names its tips in an enum; their words stand among
/// the games' names, as "_12_Swipe" for the tip Swipe of game 12. Like the guide arrows, they are left out in the dojo.
/// What went wrong can be read in any case, unless the player does it right meanwhile or must hurry.
/// The opening tip shows during the count-down already, or when a score game introduces itself, and until the game says more.
/// </summary>
public sealed class Caption<TTip> : Caption where TTip : struct, Enum
{
    const float Y = -286, Height = 48, TextSize = 26, Margin = 24;

    /// <summary>Leaves room for the pause button in the narrowest window.</summary>
    const float WidestText = 520;

    /// <summary>A tip outlasts shorter breaks, or it would pop up anew for every stroke.</summary>
    const float LingerSeconds = 0.5f;

    /// <summary>So long a warning stands at least.</summary>
    const float ReadingSeconds = 1.5f;

    readonly Dictionary<TTip, SceneObject> _bands = [];
    TTip[] _cues = [], _warnings = [];
    Func<TTip?> _advise = null!;
    Func<TTip> _open = null!;
    bool _hasAdvised;
    float _idleSeconds, _shownAt;

    public TTip? Shown { get; private set; }

    bool IsBeingRead => IsWarning && Time.Now - _shownAt < ReadingSeconds && !IsForgiven(_shownAt);

    /// <param name="game">The number in the keys of the texts.</param>
    /// <param name="advise">Asked in every frame of play; null while there is nothing to do.</param>
    /// <param name="cues">The tips that say "now!", in green.</param>
    /// <param name="warnings">Those that avert a mishap, in red.</param>
    /// <param name="opening">What a play begins with, if that isn't always the enum's first tip.</param>
    /// <param name="x">Where its middle is, if something else stands at the foot of the screen.</param>
    public static void Build(
        SceneObject flat, int game, Func<TTip?> advise, TTip[]? cues = null, TTip[]? warnings = null, Func<TTip>? opening = null,
        float x = 0, float y = Y)
    {
        if (MG_Line.isDispOff()) return;

        // In front of the guides, so that no arrow or hand covers the words.
        var root = FacingCamera.Group(flat, "Caption", eSYS_LAYER_DEF.eL_2D_LAST);
        var place = flat.PointToWorld(new(x, y, 0));
        root.Position = new(-place.X, place.Y, defineApl.LAST_Z_CAPTION);
        root.Add<SeeThrough>();
        var caption = root.Add(new Caption<TTip>
        {
            _advise = advise, _open = opening ?? (() => default), _cues = cues ?? [], _warnings = warnings ?? [],
        });
        foreach (var tip in Enum.GetValues<TTip>())
        {
            var colors = cues?.Contains(tip) == true ? Slabs.Good : warnings?.Contains(tip) == true ? Slabs.Over : Slabs.Violet;
            caption._bands[tip] = BuildBand(root, $"{tip}", qzTextManager.GetTextMgName($"_{game}_{tip}"), colors);
        }

        if (!MG_NumberScore.HasLetters) return;
        var letters = BuildBand(root, "Letters", keluMgNameText.Shared("Letters"), Slabs.Violet);
        root.Add(new LettersTip { Band = letters, IsFree = () => caption.Shown is null });
    }

    protected override void OnLateUpdate()
    {
        switch (keluGameInfo.GET_MG_STATE())
        {
            case < MG_STATE_DEF.START when _GameMainCommon.s_GameMainObj is ScoreGame { IsIntroducing: true }:
            case MG_STATE_DEF.START:
                Show(_open());
                break;
            case MG_STATE_DEF.RUN: Follow(_advise()); break;
            case MG_STATE_DEF.END when IsBeingRead: break;
            default: Show(null); break;
        }
    }

    void Follow(TTip? tip)
    {
        _hasAdvised |= tip is not null;
        _idleSeconds = tip is null ? _idleSeconds + Time.Delta : 0;
        if (IsBeingRead && !(tip is { } next && (_cues.Contains(next) || _warnings.Contains(next)))) return;
        if (tip is not null || (_hasAdvised && _idleSeconds >= LingerSeconds)) Show(tip);
    }

    static SceneObject BuildBand(SceneObject parent, string name, string? words, SlabColors colors)
    {
        var band = Ui.Group(parent, name);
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
        (Shown, _shownAt) = (tip, Time.Now);
        Band = tip is { } shown ? _bands[shown] : null;
        IsWarning = tip is { } said && _warnings.Contains(said);
        IsCue = tip is { } called && _cues.Contains(called);
    }
}
