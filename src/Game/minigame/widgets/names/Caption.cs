namespace Kelu.Game;

/// <summary>What a game says at the foot of the screen, whatever the game.</summary>
public abstract class Caption : Component
{
    /// <summary>Where its middle is when it stands on the window's edge.</summary>
    public const float Lowest = -291;

    /// <summary>As long as a few words about a mistake take to be read.</summary>
    const float SecondsToRead = 2.5f;

    static Enum? s_said;
    static float s_saidAt;

    /// <summary>The band that is seen now, named after its tip.</summary>
    public SceneObject? Band { get; protected set; }

    /// <summary>It says in red what goes wrong, or went wrong.</summary>
    public bool IsWarning { get; protected set; }

    /// <summary>It says in green that something else is to be done now.</summary>
    public bool IsCue { get; protected set; }

    /// <summary>What has gone wrong, while it is worth reading.</summary>
    public static Enum? Said => Time.Now < s_saidAt + SecondsToRead ? s_said : null;

    /// <summary>Says what has gone wrong, until the next success, unless the player must hurry meanwhile.</summary>
    public static void Say<TTip>(TTip tip) where TTip : struct, Enum => (s_said, s_saidAt) = (tip, Time.Now);

    /// <summary>The same for what just happens again and again, and must not cut short what is said about a click.</summary>
    public static void Mention<TTip>(TTip tip) where TTip : struct, Enum
    {
        if (Said is null || Said.Equals(tip)) Say(tip);
    }

    /// <summary>Combos and counters report what they count. A game reports any other success, on the way there or too late.</summary>
    public static void ReportSuccess() => Forget();

    private protected static void Forget() => s_said = null;
}

/// <summary>
/// The few words at the foot of the screen that say what to do now, or what went wrong. A game names its tips in an enum; their
/// words stand among the games' names, as "_12_Swipe" for the tip Swipe of game 12. Like the guide arrows, they are left out in
/// the dojo.
/// The opening tip shows during the count-down already, or when a score game introduces itself, and until the game says more.
/// </summary>
public sealed class Caption<TTip> : Caption where TTip : struct, Enum
{
    const float Y = -286, Height = 48, TextSize = 26, Margin = 24;

    /// <summary>Leaves room for the pause button in the narrowest window.</summary>
    const float WidestText = 520;

    /// <summary>What to do outlasts shorter breaks, or it would pop up anew for every stroke.</summary>
    const float LingerSeconds = 0.5f;

    readonly Dictionary<TTip, SceneObject> _bands = [];
    TTip[] _cues = [], _warnings = [];
    Func<TTip?> _advise = null!, _open = null!;
    bool _hasAdvised;
    float _idleSeconds;

    public TTip? Shown { get; private set; }

    /// <param name="game">The number in the keys of the texts.</param>
    /// <param name="advise">What to do now, asked in every frame of play; null for nothing.</param>
    /// <param name="cues">The tips that say "now!", in green.</param>
    /// <param name="warnings">Those that avert a mishap or name one, in red.</param>
    /// <param name="opening">What a play begins with, if that isn't always the enum's first tip; null for nothing yet.</param>
    /// <param name="x">Where its middle is, if something else stands at the foot of the screen.</param>
    public static void Build(
        SceneObject flat, int game, Func<TTip?> advise, TTip[]? cues = null, TTip[]? warnings = null, Func<TTip?>? opening = null,
        float x = 0, float y = Y)
    {
        if (MG_Line.isDispOff()) return;

        // In front of the guides, so that no arrow or hand covers the words.
        var root = FacingCamera.Group(flat, "Caption", eSYS_LAYER_DEF.eL_2D_LAST);
        var place = flat.PointToWorld(new(x, y, 0));
        root.Position = new(-place.X, place.Y, defineApl.LAST_Z_CAPTION);
        var caption = root.Add(new Caption<TTip>
        {
            _advise = advise, _open = opening ?? (() => default(TTip)), _cues = cues ?? [], _warnings = warnings ?? [],
        });
        foreach (var tip in Enum.GetValues<TTip>())
        {
            var colors = cues?.Contains(tip) == true ? Slabs.Good : warnings?.Contains(tip) == true ? Slabs.Over : Slabs.Violet;
            // Aside, it is nearer to the pause button.
            float room = WidestText - MathF.Abs(x);
            caption._bands[tip] = BuildBand(root, $"{tip}", qzTextManager.GetTextMgName($"_{game}_{tip}"), colors, room);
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
            case MG_STATE_DEF.RUN: Show(Choose(_advise())); break;
            // A dish may have ended by a mistake, but a game for points only by its time.
            case MG_STATE_DEF.END when !keluGameInfo.CHK_MENU_MODE_CHALLENGE(): Show(Said as TTip?); break;
            default: Show(null); break;
        }
    }

    TTip? Choose(TTip? advice)
    {
        _hasAdvised |= advice is not null;
        _idleSeconds = advice is null ? _idleSeconds + Time.Delta : 0;
        if (IsUrgent(advice))
        {
            // What it cuts short doesn't come back.
            if (Said is TTip said && Nullable.Equals(said, Shown) && !Nullable.Equals(said, advice)) Forget();
            return advice;
        }
        if (Said is TTip mistake) return mistake;
        return advice ?? (!_hasAdvised || (!IsUrgent(Shown) && _idleSeconds < LingerSeconds) ? Shown : null);
    }

    bool IsUrgent(TTip? tip) => tip is { } what && (_cues.Contains(what) || _warnings.Contains(what));

    static SceneObject BuildBand(SceneObject parent, string name, string? words, SlabColors colors, float room = WidestText)
    {
        var band = Ui.Group(parent, name);
        var slab = Ui.Group(band, "Slab");
        var label = Ui.Label(band, words, TextStyles.On(colors, TextSize), width: room);
        Ui.Image(slab, UiSprites.Band(MathF.Ceiling(label.Area.Width + 2 * Margin), Height, colors));
        return band.Popping().Hidden();
    }

    void Show(TTip? tip)
    {
        if (Nullable.Equals(tip, Shown)) return;

        if (Shown is { } old) _bands[old].Active = false;
        if (tip is { } next) _bands[next].Active = true;
        Shown = tip;
        Band = tip is { } shown ? _bands[shown] : null;
        IsWarning = tip is { } said && _warnings.Contains(said);
        IsCue = tip is { } called && _cues.Contains(called);
    }
}
