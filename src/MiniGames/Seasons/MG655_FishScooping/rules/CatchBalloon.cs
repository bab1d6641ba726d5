/*
 * Pops up a number, holds it and shrinks it away, all on one frame clock. Show restarts that clock
 * and Run, called every frame, turns it into a size until the time is up; while hidden, Run does
 * nothing.
 */
namespace Kelu.MiniGames.MG655;

/// <summary>Says for a moment how many fish were in the scoop.</summary>
sealed class CatchBalloon
{
    const float F_TIME_BALLOON_IN_OUT = 10, F_TIME_BALLOON_STOP = 30, F_POS_BALLOON_Z = -20, Swelling = 1.2f;

    readonly SceneObject _root;
    readonly TextRenderer _number;
    float _frames;

    public CatchBalloon(SceneObject parent)
    {
        _root = Ui.Image(parent, ScoopArt.Balloon).Object;
        _number = Ui.Label(_root, "", TextStyles.On(Slabs.Over, 40));
        _root.Active = false;
    }

    public void Show(int count, Vector3 place)
    {
        _number.Text = $"{count}";
        _root.Position = place.XY.WithZ(_root.Parent!.Position.Z + F_POS_BALLOON_Z);
        (_frames, _root.Active) = (0, true);
    }

    public void Hide() => _root.Active = false;

    public void Run()
    {
        if (!_root.Active) return;
        _frames += qzSysDef.qzCOUNT_UP();
        float left = F_TIME_BALLOON_IN_OUT + F_TIME_BALLOON_STOP + F_TIME_BALLOON_IN_OUT - _frames;
        // Size goes from 1 to 1.2 at frame 5 and back to 1 at frame 10, stays there until 40, then
        // falls to 0 at 50.
        float size = left < F_TIME_BALLOON_IN_OUT
            ? left / F_TIME_BALLOON_IN_OUT
            : 1 + (Swelling - 1) * Maths.Sin(180 * Maths.Clamp01(_frames / F_TIME_BALLOON_IN_OUT));
        _root.LocalScale = new(size, size, 1);
        _root.Active = left > 0;
    }
}
