/*
 * Records the game as a list of reduced screenshots and plays them back on a board. Start puts a
 * Camera component into the world, which adds pictures to the shared _film list until the
 * recording stops, a new one starts or another recorder becomes current. PlayLast hands a copy of
 * that list to a Film component, which ShowSite also uses, with no pictures. The microphone's
 * answer depends on the time since it was asked for, and TakePicture fills a given texture through
 * a component of its own.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// A service for the gallery and the tests that records play as a flip-book of small pictures, the last twenty seconds of it, and
/// shows that over the game.
/// </summary>
sealed class SampleRecorder : PlayRecorder
{
    public const string CloseButton = "CloseFilm";

    /// <summary>
    /// Twenty seconds at four pictures each make 80 pictures at most; each side of a picture is a
    /// quarter of the screen's.
    /// </summary>
    const int PicturesPerSecond = 4, MostPictures = 20 * PicturesPerSecond, Reduction = 4;
    const float SecondsToAnswer = 0.5f;

    /// <summary>Whether the player lets the game hear the microphone, once asked. Without an answer the game waits.</summary>
    public bool? AllowsMicrophone = true;

    readonly List<Texture> _film = [];

    bool _isRecording, _isPaused, _hasRecording;
    /// <summary>
    /// Infinity means not asked yet: no time ever reaches it, so IsMicrophoneAsked stays false
    /// until AskForMicrophone stores a real time.
    /// </summary>
    float _asked = float.PositiveInfinity;
    SceneObject? _faceCamera;

    /// <summary>Counted for the tests.</summary>
    public int Started { get; private set; }

    public int Played { get; private set; }

    public override bool IsSupported => true;

    public override bool IsRecording => _isRecording;

    public override bool IsPaused => _isPaused;

    public override bool HasRecording => _hasRecording;

    public override bool IsFaceCameraOn => _faceCamera != null;

    /// <summary>
    /// True once the answer is there, not merely the question: half a second after asking, and not
    /// at all while AllowsMicrophone is null.
    /// </summary>
    public override bool IsMicrophoneAsked => AllowsMicrophone is not null && Time.Now >= _asked + SecondsToAnswer;

    public override bool IsMicrophoneAllowed => AllowsMicrophone == true && IsMicrophoneAsked;

    public static SampleRecorder Attach()
    {
        var recorder = new SampleRecorder();
        Current = recorder;
        keluEveryPlay.SetRecordingSupported();
        return recorder;
    }

    public override void Start()
    {
        (_isRecording, _isPaused) = (true, false);
        // The count also serves as the number of the take: a Camera left from an earlier Start
        // sees that it has changed and stops, so two never fill the same film for long.
        Started++;
        _film.Clear();
        Host("Camera").Add(new Camera { Recorder = this });
    }

    public override void Stop()
    {
        // Must run before the flag is cleared. Stopping without a running recording leaves
        // _hasRecording as it was, and once true it stays so.
        _hasRecording |= _isRecording;
        _isRecording = false;
    }

    public override void Pause() => _isPaused = true;

    public override void Resume() => _isPaused = false;

    public override void AskForMicrophone() => _asked = Time.Now;

    public override void StartFaceCamera()
    {
        // A second call keeps the picture that is already there.
        if (IsFaceCameraOn) return;
        _faceCamera = Host("FaceCamera");
        var corner = LastLayer.Corner(qzAnchor.Side.BottomLeft, _faceCamera);
        var face = FacingCamera.Group(corner, "Face", eL_2D_LAST).At(-170, 60, defineApl.LAST_Z_PAUSE_BOARD);
        Ui.Image(face, UiSprites.Card(92, 92, Slabs.White));
        Ui.Picture(face, "slightly_smiling_face", 76);
    }

    public override void StopFaceCamera() => _faceCamera?.Destroy();

    public override void TakePicture(Texture texture) => Host("Photographer").Add(new Photographer { Target = texture });

    public override void PlayLast()
    {
        Played++;
        // Passes a copy, since a Start during playback clears the list.
        Show(_film.ToArray());
    }

    /// <summary>
    /// The empty array is what tells Film to show the site's globe.
    /// </summary>
    public override void ShowSite(string path) => Show([]);

    static SceneObject Host(string name) => new(name, _MainSystem.GetObj_MainSystem());

    static void Show(Texture[] film) => FacingCamera.Group(null, "Film", eL_2D_LAST, z: 5).Add(new Film { Pictures = film });

    static Texture Photograph(int width, int height)
    {
        var picture = ScreenCapture.Read();
        picture.Resize(width, height);
        return picture;
    }

    sealed class Camera : Component
    {
        public SampleRecorder Recorder = null!;

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            int take = Recorder.Started;
            while (Current == Recorder && Recorder.IsRecording && Recorder.Started == take)
            {
                // Waits for the frame to be drawn, so that the screenshot shows it whole.
                yield return Wait.EndOfFrame;
                if (!Recorder.IsPaused) Recorder._film.Add(Exposed());
                // Drops the oldest picture once there are more than 80, so the film always holds
                // the latest ones.
                if (Recorder._film.Count > MostPictures) Recorder._film.RemoveAt(0);
                // Unscaled, so pictures keep coming at the same pace when game time is slowed.
                yield return Wait.UnscaledSeconds(1f / PicturesPerSecond);
            }
            Object.Destroy();
        }

        // As a file a picture takes a tenth of the room.
        static Texture Exposed()
        {
            var (width, height) = World.Current.PictureSize;
            // A screen of 1280 by 720 gives a picture of 320 by 180, which then goes through JPEG
            // and back.
            return Texture.Decode("Film", Photograph(width / Reduction, height / Reduction).Encode(PictureFormat.Jpg))!;
        }
    }

    sealed class Photographer : Component
    {
        public Texture Target = null!;

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            yield return Wait.EndOfFrame;
            // The photograph is taken in the target's own size, so both pixel buffers are equally
            // long and the copy fits.
            Photograph(Target.Width, Target.Height).Pixels.CopyTo(Target.EditPixels());
            Object.Destroy();
        }
    }

    /// <summary>The film, or the service's site if there are no pictures.</summary>
    sealed class Film : Component
    {
        const float Width = 780, Height = 440, SecondsOfSite = 2;

        public Texture[] Pictures = [];

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            keluFunc_Menu.EntryKelu_BlackBoardEx_Direct(Object, Vector3.Zero, eL_2D_LAST);
            var page = Ui.Group(Object, "Page", z: -1);
            Ui.Image(page, UiSprites.Board(820, 560));
            // The smaller of the two ratios keeps the picture's shape and fits it into 780 by 440:
            // 320 by 180 grows by 2.4375 to 780 by 438.75.
            var size = Pictures.Length > 0
                ? Pictures[0].Size * Math.Min(Width / Pictures[0].Width, Height / Pictures[0].Height) : default;
            var screen = Pictures.Length > 0
                ? Ui.Image(page, new Sprite("Film", Pictures[0], size), y: 20)
                : Ui.Picture(page, "globe_with_meridians", 260);
            var bar = Ui.ProgressBar(page, y: -236, width: 600);
            var close = Buttons.Round(page, Symbol.Close, 400, 270, colors: Slabs.Over, name: CloseButton).Ready();
            page.SetLayerOfTree((int)eL_2D_LAST);
            // Plays at the pace of recording: 80 pictures last 20 seconds. The cast matters for
            // short films, as 6 pictures last 1.5 seconds and not 1.
            float start = Time.Now, length = Pictures.Length > 0 ? (float)Pictures.Length / PicturesPerSecond : SecondsOfSite;
            yield return Wait.Until(() =>
            {
                bar.Value = (Time.Now - start) / length;
                // Half way through 80 pictures this picks number 40. At the very end the index
                // equals the count and yields null, as it does at any time without pictures, and
                // the image on screen then stays as it is.
                if (Pictures.ElementAtOrDefault((int)(bar.Value * Pictures.Length)) is { } picture)
                    screen.Sprite = new Sprite("Film", picture, size);
                return close.IsButtonTouch() || bar.Value >= 1;
            });
            Object.Destroy();
        }
    }
}
