/*
 * Checks the static animator helpers on a pot whose first layer opens once or boils in a loop and
 * whose second layer, the lid, can rattle. Frames moves the game on by sixtieths of a second, so
 * clip lengths turn into exact frame counts.
 */
using static Kelu.Game.qzModelAnim_Mecanim;

namespace Kelu.Tests;

public class AnimatorServiceTests : MotionTest
{
    readonly Animator _animator;

    public AnimatorServiceTests() => _animator = new SceneObject("Pot").Animate(
        new AnimationController(Clip.Once("pot_open", 1.5f), Clip.Loop("pot_boil", 2))
            .Layer("Lid", Clip.Once("still"), Clip.Once("rattle", 4)));

    [Fact]
    public void TimesAreReadInSecondsAndFramesAndStopAtTheFirstPass()
    {
        int open = GetStateHashID(_animator, 0, "pot_open"), boil = GetStateHashID(_animator, 0, "pot_boil");
        // pot_open lasts 1.5 seconds, which is 90 frames, so the 89th is the last on which it
        // still runs.
        Frames(89);
        Assert.False(IsEnd(_animator, 0, open));
        Frames(1);
        Assert.True(IsEnd(_animator, 0, open));

        SetTime(_animator, boil, 0, 0, 0);
        // 288 frames are 4.8 seconds, or 2.4 passes of the 2 second loop; the readings must stay
        // at the end of the first pass.
        Frames(288);
        Assert.Equal((2f, 120f, 1f),
            (GetNowTime(_animator, 0), GetNowFrame(_animator, 0), GetNowNormalizeTime(_animator, 0, boil)));
        Assert.Equal((false, 0f), (IsEnd(_animator, 0, open), GetNowNormalizeTime(_animator, 0, open)));
        Assert.Equal((90f, 2f, 4f),
            (MaxFrame(_animator, 1), MaxFrame_Direct(_animator, 1), MaxTime_DirectClipNeme(_animator, "att")));
    }

    [Fact]
    public void StartsAreGivenInSecondsOrSixtieths()
    {
        // With the animator stopped, times stand still between calls, so the fractions below can
        // be compared exactly.
        SetStop(_animator);
        SetTime_String(_animator, "rattle", 0, 0, 0);
        // One second into the 4 second rattle is 0.25.
        ChangeAnim_Second(_animator, 1, 0, 1);
        Assert.Equal(0.25f, GetNowNormalizeTime(_animator, 1));
        SetFrame(_animator, GetNowStateHashID(_animator, 1), 1, 0, 30);
        // The change waits 30 frames and then starts at second 3 of 4, so 0.5 holds through frame
        // 29 and 0.75 comes on the 30th.
        ChangeAnim_SecondWithCallBack(_animator, 1, 30, 3, "rattle");
        Frames(29);
        Assert.Equal(0.5f, GetNowNormalizeTime(_animator, 1));
        Frames(1);
        Assert.Equal(0.75f, GetNowNormalizeTime(_animator, 1));
    }

    [Fact]
    public void AnInactiveAnimatorReadsAsEmptyAndDropsChanges()
    {
        _animator.Object.Active = false;
        SetTime_String(_animator, "pot_boil", 0, 0, 0);
        Assert.Equal(0, GetNowStateHashID(_animator, 0));
        _animator.Object.Active = true;
        // A state that does not loop shows that pot_boil, asked for while inactive, was not kept
        // for later.
        Assert.False(IsNowStateLoop(_animator, 0));
    }

    [Fact]
    public void BackwardsPlayEndsAtZeroButCantBeAskedFor()
    {
        SetSpeed(_animator, -1);
        AssertLogged("speed");
        Assert.Equal(1, GetSpeed(_animator));

        // Half of 1.5 seconds is 0.75, so playing backwards reaches zero after 45 frames.
        ChangeAnim_NormalizeTime(_animator, 0, 0f, 0.5f);
        _animator.Speed = -1;
        Assert.False(IsEnd(_animator, 0));
        Frames(45);
        Assert.True(IsEnd(_animator, 0));
    }
}
