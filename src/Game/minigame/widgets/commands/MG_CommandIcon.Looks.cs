/*
 * Shows what becomes of a command: the tail's length and colour, the picture's hop to the point,
 * its swaying, and the endings for success, miss and fade. OnUpdate and its steps call these
 * methods, and those that begin a new phase also set Stat, which decides what runs on the next
 * frame. The three endings call Rest first, because running tweens and the sway would otherwise go
 * on moving the picture.
 */
using static Kelu.Game.CMD_ICON_STAT;

namespace Kelu.Game;

public sealed partial class MG_CommandIcon
{
    const float SHAKE_ROT = 20;
    const float PopSeconds = 4 / 60f;
    const SE c_seExeBefore = SE.SE_1ST_FINGER_TEST, c_seExeAfter = SE.SE_WD1_MG052_KUTTSUKERU;

    /// <summary>The parameter with which a picture shows that its command was missed.</summary>
    internal const string MissedParameter = "bNg";

    bool isSwaying;
    float swaySeconds;

    /// <summary>What the tail shows, by the second of its clip.</summary>
    internal enum TailLook { NonActive, Active, Executed, Miss }

    /// <summary>
    /// The way covered in limitMax frames: a speed of 8 and a limit of 50 give 400, so the tail's
    /// right end reaches the point as time runs out.
    /// </summary>
    float TailLength => IsEndMark ? 0 : speed * limitMax;

    // As long as the way that it slides while the command can be carried out.
    void BuildTail()
    {
        m_objLinkedIconBar.Active = !IsEndMark;
        var tail = m_objLinkedIconBar.Get<SpriteRenderer>()!;
        tail.Size = tail.Sprite!.Size with { X = TailLength };
        ShowTail(TailLook.NonActive);
    }

    void ShowTail(TailLook look)
    {
        // The enum's value is a time in a clip that stands still: Executed jumps to second 2.
        if (!IsEndMark)
            qzModelAnim_Mecanim.ChangeAnim_Second(m_objLinkedIconBar.Get<Animator>(), 0, 0, (int)look);
    }

    void HopToPoint()
    {
        // Set before the picture is looked at, since a command without one must arrive too.
        Stat = CMD_ICON_STAT_WAIT_EXECUTE;
        PlaySound(c_seExeBefore);
        if (m_objLinkedIcon is not { } picture)
            return;
        picture.LocalPosition = picture.LocalPosition with { Z = -1 };
        Tween.MoveTo(picture, new Axes(X: m_objLinkedCmdInPoint.Position.X), PopSeconds);
        Tween.ScaleTo(picture, Vector3.UnitZ, PopSeconds).Then(() =>
        {
            // The parent changes at zero size, which hides the jump in height and angle. From here
            // the picture stays while the icon slides on.
            picture.SetParent(m_objLinkedCmdInPoint);
            (picture.LocalPosition, picture.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
            Tween.ScaleTo(picture, new Vector3(1.1f, 1.1f, 1), PopSeconds).Then(() =>
            {
                PlaySound(c_seExeAfter);
                Tween.ScaleTo(picture, Vector3.One, PopSeconds);
            });
        });
    }

    void Succeed()
    {
        Rest();
        ShowTail(TailLook.Executed);
        Stat = CMD_ICON_STAT_THROUGH;
        if (m_objLinkedIcon is { } picture)
            Tween.ScaleTo(picture, new Vector3(0.8f, 0.8f, 1), PopSeconds).Then(() =>
            {
                Tween.ScaleTo(picture, new Vector3(2, 2, 1), 3 * PopSeconds);
                Tween.FadeTo(picture, 0, 3 * PopSeconds).Then(() => picture.Destroy());
            });
    }

    void Miss()
    {
        Rest();
        ShowTail(TailLook.Miss);
        Stat = CMD_ICON_STAT_MISS;
        m_objLinkedIcon?.GetInTree<Animator>()?.Set(MissedParameter, true);
    }

    void FadeAway()
    {
        Rest();
        Stat = CMD_ICON_STAT_FADE;
        if (m_objLinkedIcon is { } picture)
        {
            // The picture may hang from the point by now, so shrinking the icon alone would leave
            // it standing.
            Tween.TurnBy(picture, new Vector3(0, 0, 360), PopSeconds);
            Tween.ScaleTo(picture, Vector3.UnitZ, PopSeconds);
        }
        Tween.ScaleTo(m_objLinkedIconBar, Vector3.UnitZ, PopSeconds);
        Tween.ScaleTo(Object, Vector3.UnitZ, PopSeconds).Then(() => Stat = CMD_ICON_STAT_END);
    }

    void Rest()
    {
        isSwaying = false;
        if (m_objLinkedIcon is not { } picture)
            return;
        Tween.Stop(picture);
        picture.LocalRotation = Quaternion.Identity;
    }

    // It rocks for as long as a command usually lasts; one that stands longer begins to roll over.
    void Sway(float frames)
    {
        if (!isSwaying || m_objLinkedIcon == null)
            return;
        const float RockingSeconds = 5;
        swaySeconds += frames / qzSysDef._FPS_UPDATE;
        float beyond = Math.Max(swaySeconds - RockingSeconds, 0);
        // The two formulas meet at 5 seconds: the sine of 450 degrees is 1, which gives 20, and
        // the second one starts from 20 as well. Each further second adds 20, so 6 seconds give
        // 40.
        float turn = beyond == 0
            ? SHAKE_ROT * Maths.Sin(90 * swaySeconds)
            : SHAKE_ROT * (1 + MathF.Floor(beyond) + Maths.Sin(90 * (beyond % 1)));
        m_objLinkedIcon.LocalAngles = new Vector3(0, 0, turn);
    }

    void PlaySound(SE sound)
    {
        if (bExecSe)
            SoundManager.playSEone(sound);
    }
}
