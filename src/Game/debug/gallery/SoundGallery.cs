/*
 * Lists the game's sounds as keys on pages and plays them on a tap. OnStarted makes a Key for each
 * tune, voice line and effect, lays them out with AddPage and adds the Back and Next buttons to
 * the same list. From then on OnUpdate passes new touches to Press, which runs the action of the
 * button under the finger, and lights each button whose sound is playing. Show decides which page
 * is active, and Press passes over buttons on the others.
 */
namespace Kelu.Game;

/// <summary>Every tune, line and effect behind a button. A tune or a loop plays until it is tapped again.</summary>
sealed class SoundGallery : Component, IContent
{
    const int Columns = 4;
    /// <summary>
    /// Seven rows reach from y 220 down to 220 - 6 * 68 = -188, which leaves room for the arrows at
    /// -268.
    /// </summary>
    const int KeysOnPage = Columns * 7;

    sealed record Key(string Name, SlabColors Colors, Action Play, Func<bool> IsPlaying);

    readonly List<(ButtonLook Look, Action Act, Func<bool> IsLit)> _buttons = [];
    readonly List<SceneObject> _pages = [];
    /// <summary>
    /// Set only if no manager existed at the start. Only then does OnUpdate run it, as a manager
    /// made elsewhere is not this scene's to run.
    /// </summary>
    SoundManager? _ownManager;
    int _page;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Sounds", () => GalleryPage.Flat("Sounds", Palette.Trim).Add<SoundGallery>());

    protected override void OnStarted()
    {
        if (!SoundManager.isCreateSoundManager()) (_ownManager = Object.Add<SoundManager>()).Initialize();
        Ui.Backdrop(Object, BackdropPattern.Dots, Palette.Sky);

        // Only the effects are split into pages. Tunes and lines share the first one uncut, so
        // together they must stay within KeysOnPage: an eighth row would lie at -256, over the
        // arrows.
        Key[][] pages = [[.. Tunes(), .. Lines()], .. Effects().Chunk(KeysOnPage)];
        foreach (var (index, keys) in pages.Index()) AddPage(keys, $"{index + 1} / {pages.Length}");
        _buttons.Add((Ui.Button(Object, "Back", "Back", -170, -268, 160, 50), () => Show(_page - 1), () => false));
        _buttons.Add((Ui.Button(Object, "Next", "Next", 170, -268, 160, 50), () => Show(_page + 1), () => false));
        Show(0);
    }

    protected override void OnUpdate()
    {
        _ownManager?.Run();
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began) Press(touch.Position);
        // The look is worked out anew each frame from what is playing, so a key goes dark by
        // itself when its sound ends.
        foreach (var (look, _, isLit) in _buttons) look.State = isLit() ? ButtonState.Pressed : ButtonState.Normal;
    }

    static IEnumerable<Key> Tunes() => Enum.GetValues<BGM>().Where(bgm => bgm < BGM.MAX).Select(bgm => new Key(
        $"{bgm}", Slabs.Good, () =>
        {
            if (SoundManager.m_NowBGM == bgm) SoundManager.stopBGM();
            else SoundManager.playBGM(bgm);
        },
        () => SoundManager.m_NowBGM == bgm));

    static IEnumerable<Key> Lines() => Enum.GetValues<VOICE>().Where(voice => voice < VOICE.MAX).Select(voice => new Key(
        $"{voice}", Slabs.Pink, () =>
        {
            SoundManager.stopVoiceAll();
            SoundManager.playVOICE(voice);
        },
        () => SoundManager.IsPlayVOICE(voice)));

    static IEnumerable<Key> Effects() => Enum.GetValues<SE>().Where(se => se < SE.SE_MAX).Select(se => new Key(
        $"{se}", Slabs.Secondary, () =>
        {
            // Both values are read before stopSeAll, after which a running loop could no longer be
            // told from a silent one. A tap on a running loop only stops it; a tap on a plain
            // effect starts it afresh.
            bool loops = SoundEffects.RecipeOf(se).IsLoop;
            bool ends = loops && SoundManager.IsPlay(se);
            SoundManager.stopSeAll();
            if (!ends) SoundManager.playSE(se, loops);
        },
        () => SoundManager.IsPlay(se)));

    void AddPage(Key[] keys, string number)
    {
        var page = Ui.Group(Object, "Keys");
        Ui.Label(page, number, TextStyles.Caption with { Size = 24 }, y: -268);
        foreach (var (i, key) in keys.Index())
        {
            // Drops a leading "SE_" and turns underscores into spaces, so SE_A_B reads "a b".
            string caption = key.Name[(key.Name.StartsWith("SE_") ? 3 : 0)..].Replace('_', ' ').ToLowerInvariant();
            var look =
                Ui.Button(page, key.Name, caption, (i % Columns - 1.5f) * 272, 220 - i / Columns * 68, 262, 52, key.Colors);
            _buttons.Add((look, key.Play, key.IsPlaying));
        }

        _pages.Add(page);
    }

    void Show(int page)
    {
        // Adding the count first keeps Back from going below zero: with 3 pages, page -1 becomes
        // (-1 + 3) % 3 = 2, the last.
        _page = (page + _pages.Count) % _pages.Count;
        foreach (var (index, shown) in _pages.Index()) shown.Active = index == _page;
    }

    void Press(Vector2 finger)
    {
        var place = Camera.Showing(Object.Layer)!.ScreenToWorld(new(finger, 0));
        // An action runs while the list is being walked, so it must not add or remove buttons.
        foreach (var (look, act, _) in _buttons)
        {
            var offset = Vector3.Abs(place - look.Object.Position);
            if (look.Object.ActiveInTree && offset.X < look.Size.X / 2 && offset.Y < look.Size.Y / 2) act();
        }
    }
}
