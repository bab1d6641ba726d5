/*
 * Plays the scene after a burr lands in the basket, step by step. Making a Spill already sends the
 * camera in; Run is then called once a frame until it first answers true. Scatter makes everything
 * that jumps, RunJumps moves it from the next frame on, and _frames counts from 0 again in each
 * step.
 */
namespace Kelu.MiniGames.MG635;

/// <summary>A burr has fallen into the basket: the camera looks closer, and it jumps out again with some of the apples.</summary>
sealed class Spill
{
    const float CameraFrames = 10, CloseDistance = 100, JumpFrames = 60, GUSHA_FRAME = 30, m_fAngleSpd = 10, MostDelay = 10;

    static readonly Vector3 CloseOffset = new(0, 8, 0), GushaOffset = new(120, 170, 0), ShakeLength = new(2, 0, 0);

    readonly List<Jump> _jumps = [];
    readonly Basket _basket;
    readonly SceneObject? _crushMark;
    readonly int _apples;

    eff_Gusha? _gusha;
    Step _step;
    float _frames;

    /// <param name="apples">So many jump out.</param>
    public Spill(Basket basket, int apples, SceneObject? crushMark)
    {
        (_basket, _apples, _crushMark) = (basket, apples, crushMark);
        var place = basket.Object.Position + CloseOffset;
        qzMoveCamera.Entry_Kill(SceneCameras.Main, new(CloseDistance, place, Vector3.Zero), CameraFrames);
    }

    enum Step { LookCloser, Scatter, LookBack, Over }

    /// <summary>Answers whether it is over.</summary>
    public bool Run()
    {
        _basket.Settle();
        _frames += qzSysDef.qzCOUNT_UP();
        // Scatter is left only by RunJumps; the other steps last as long as the camera's move.
        if (_step == Step.Scatter) RunJumps();
        else if (_frames >= CameraFrames) (_step, _frames) = (_step + 1, 0);
        // The list is empty only on entering the step, as Scatter adds at least the burr.
        if (_step == Step.Scatter && _jumps.Count == 0) Scatter();
        return _step == Step.Over;
    }

    void Scatter()
    {
        task_ModelWarning.EntryPlay(_basket.Object, ShakeLength);
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        _gusha = eff_Gusha.Entry(_crushMark, MGMaker.GetScreenPos(_basket.Object) + GushaOffset, GUSHA_FRAME);
        _gusha?.Set_AutoRelease(false);
        // One more than _apples: with 3, i = 0 to 2 are apples and i = 3 is the burr.
        for (int i = 0; i <= _apples; i++)
        {
            var from = new Vector3(_basket.X, -2.5f, -2);
            var thing = _basket.Object.Parent!.AddChild("Spilled", from).AsMover();
            FallArt.Item(thing, isBurr: i == _apples);
            thing.LocalAngles = new(MGMaker.GetRand(360), 0, 0);
            _jumps.Add(new(thing, from, new(from.X + MGMaker.GetRand(15) - 5, -12, 10), MGMaker.GetRand(23, 15),
                MGMaker.GetRand((int)MostDelay)));
        }
    }

    void RunJumps()
    {
        foreach (var jump in _jumps)
        {
            // Held at 0 until its delay is over, so it waits at its start, though already turning.
            // With a delay of 4, frame 34 gives 30 / 60 = 0.5, the top of the leap.
            float share = Maths.Clamp01((_frames - jump.Delay) / JumpFrames);
            var rise = new Vector3(0, jump.Height * Maths.Sin(180 * share), 0);
            jump.Thing.LocalPosition = Vector3.Lerp(jump.From, jump.To, share) + rise;
            jump.Thing.LocalAngles += new Vector3(m_fAngleSpd * qzSysDef.qzCOUNT_UP(), 0, 0);
        }
        // 70 frames let even the longest delay run out. Without an effect, null == false doesn't
        // hold, so nothing more is waited for.
        if (_frames < JumpFrames + MostDelay || _gusha?.IsEnd() == false) return;
        foreach (var jump in _jumps) jump.Thing.Destroy();
        _gusha?.Release();
        qzMoveCamera.Entry_Kill(SceneCameras.Main, MG635_Scene.View, CameraFrames);
        (_step, _frames) = (Step.LookBack, 0);
    }

    sealed record Jump(SceneObject Thing, Vector3 From, Vector3 To, float Height, float Delay);
}
