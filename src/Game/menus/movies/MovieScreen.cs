namespace Kelu.Game;

/// <summary>
/// What the two theaters' screens share: one thing happens at a time, a film
/// is announced for tomorrow, and an advert may earn coins.
/// </summary>
public abstract class MovieScreen : Component
{
    private protected const float StampLookFrames = 30;

    const float FRAME_OUT = 10, c_fFrm_GetAf = 2 * qzSysDef._FPS_UPDATE, SpeedOfEntrance = 0.7f, AD_BOARD_Z = -17;

    static readonly Vector3 NEW_COMING_POS = new(0, 0, -20), NEW_COMING_SCL = new(1.5f, 1.5f, 1),
        TAP_SCREEN_POS = new(0, -160, 0);
    static readonly Vector3 DarknessPlace = new(0, 0, -15);

    bool _isResting, _isOver;

    /// <summary>The message box of a page that can't be reached.</summary>
    public SceneObject? m_fileError { get; private protected set; }

    /// <summary>Called when a film has been watched for the first time.</summary>
    public Action? Applause { get; set; }

    /// <summary>Whether the player has chosen something that keeps the way out closed.</summary>
    public abstract bool isSceneLock();

    public abstract void setButtonTouchOn(bool bOn);

    /// <summary>Listens to the player, until something has been chosen.</summary>
    public void Resume()
    {
        if (_isOver) return;
        setButtonTouchOn(true);
        _isResting = true;
    }

    /// <summary>The player leaves.</summary>
    public void Close()
    {
        setButtonTouchOn(false);
        (_isResting, _isOver) = (false, true);
    }

    protected override void OnUpdate()
    {
        if (_isResting) Listen();
        // Meanwhile the back key doesn't lead out either.
        else BackKey.IsFor(this);
    }

    private protected abstract void Listen();

    private protected static T Entry<T>(SceneObject template, SceneObject oya, SceneObject? errFile) where T : MovieScreen
    {
        var screen = Placing.Copy<T>(template, oya);
        screen.m_fileError = errFile;
        return screen;
    }

    /// <summary>A corner for buttons that come and go, in front of the darkening.</summary>
    private protected static SceneObject Anchor(SceneObject screen) =>
        Ui.Group(FrontStage.Corner(screen, qzAnchor.Side.TopRight, z: -46), "Anchor").Scaled(0.8f);

    /// <summary>Deaf to everything else meanwhile.</summary>
    private protected void Do(IEnumerator<Wait> sequence)
    {
        setButtonTouchOn(false);
        _isResting = false;
        StartRoutine(ThenResume(sequence));
    }

    private protected Wait Play(IEnumerator<Wait> sequence) => Wait.For(StartRoutine(sequence));

    private protected SceneObject Darken() =>
        keluFunc_Menu.EntryKelu_BlackBoardEx(Object, DarknessPlace, eSYS_LAYER_DEF.eL_2D_COM);

    private protected static IEnumerator<Wait> Lighten(SceneObject darkness)
    {
        keluFunc_Menu.CloseKelu_BlackBoard(darkness);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        darkness.Destroy();
    }

    /// <summary>Presents a film that opens tomorrow until the player taps, and lets it fly to its place.</summary>
    /// <param name="build">Builds its framed picture under an object, at a place and in a size.</param>
    /// <param name="home">Where its place is on the screen.</param>
    private protected IEnumerator<Wait> Present(Func<SceneObject, Vector3, Vector3, SceneObject> build, Vector3 home)
    {
        SoundManager.playSE(SE.MGCOM_JINGLE_BOUNS);
        var show = Ui.Group(Object, "ComingAp");
        MovieSlot.Announce(build(show, NEW_COMING_POS, NEW_COMING_SCL));
        var entrance = task_ModelEffect_In.EntrySingle(show, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(SpeedOfEntrance);
        yield return Wait.Until(entrance.Finish);

        float frames = 0;
        bool isPrompted = false;
        yield return Wait.Until(() =>
        {
            if (!isPrompted && FrameCounter.Reaches(ref frames, c_fFrm_GetAf))
            {
                isPrompted = true;
                task_DispTapTheScreen.SetInit(task_DispTapTheScreen.Template, show).SetPosition(TAP_SCREEN_POS);
            }
            return qzInput.IsTpDatJust_Ended() || BackKey.IsFor(this);
        });

        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        task_ModelCircleJump.Entry(show, home, 0, FRAME_OUT, in_bAutoRelease: true);
        yield return Wait.Until(show.PopWatched(eCELLFADE_MODE.OUT, FRAME_OUT)!.Get_End);
        show.Destroy();
    }

    /// <summary>Lets the player earn something for an advert. The offer goes once it has been used.</summary>
    private protected IEnumerator<Wait> Earn(keluCoinGetBoard board, TheaterAdvert advert, Action? show = null)
    {
        advert.Hide();
        advert.Report(KELU_GAI_LABEL.eLABEL_POPUP);
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        board.Object.At(0, 0, AD_BOARD_Z);
        yield return Wait.Until(() =>
        {
            show?.Invoke();
            return board.IsProcEnd();
        });
        if (board.IsAdKoukou())
        {
            advert.Report(KELU_GAI_LABEL.eLABEL_YES);
            advert.Remove();
        }
        else advert.Show();
        board.Release();
    }

    IEnumerator<Wait> ThenResume(IEnumerator<Wait> sequence)
    {
        yield return Play(sequence);
        Resume();
    }
}
