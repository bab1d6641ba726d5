/*
 * Builds the animation controllers that move a character's body, eyes, mouth and soot. ActOf,
 * EyeClip and MouthClip turn a state's number into an act or a picture, and the clip gets the name
 * that keluControl's tables hold at that same number, so enums and tables must keep one order.
 * Clips for eyes, mouth and soot don't draw; they write picture numbers into a TPanim. The static
 * initialisers run from top to bottom, so the Animated fields must stay above the controllers that
 * use them.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>The animation controllers of the characters: which act and which drawings each state shows.</summary>
static class CharacterClips
{
    /// <summary>
    /// The last key in Lips lies at 0.18 s, so a shorter time would cut off the return to the mouth
    /// at rest.
    /// </summary>
    const float LipSeconds = 0.2f;
    const float SootSeconds = 0.4f;

    /// <summary>
    /// CharacterTemplates gives DecalTex the right eyes and DecalTex3 the left ones, so a look is
    /// written to both numbers to keep the eyes a pair. Reading one of them is then enough.
    /// </summary>
    static readonly Animated<EyeLook> EyePicture = Animated.Of<TPanim, EyeLook>(
        driver => (EyeLook)driver.DecalAnim, (driver, look) => driver.DecalAnim = driver.DecalAnim3 = (int)look);

    static readonly Animated<MouthLook> MouthPicture =
        Animated.Of<TPanim, MouthLook>(driver => (MouthLook)driver.DecalAnim2, (driver, look) => driver.DecalAnim2 = (int)look);

    /// <summary>
    /// MainAnim belongs to the complexions that CharacterTemplates sets as MainTex. As a float it
    /// can be eased through the stages by a clip.
    /// </summary>
    static readonly Animated<float> Soot =
        Animated.Of<TPanim, float>(driver => driver.MainAnim, (driver, stage) => driver.MainAnim = stage);

    /// <summary>
    /// Pallor belongs to the FaceSurface above the driver and not to the TPanim, hence the search
    /// through the parents; a driver outside a face would fail here. Reading gives 0 whatever the
    /// face shows.
    /// </summary>
    static readonly Animated<float> Pallor = new(_ => 0, (driver, pallor) => driver.GetInParents<FaceSurface>()!.Pallor = pallor);

    /// <summary>
    /// Each number from 0 up to but not including MAX gets a clip, so the name table needs at least
    /// MAX entries. With fewer, this initialiser throws and the whole class becomes unusable.
    /// </summary>
    public static AnimationController Bodies { get; } =
        new([.. Enumerable.Range(0, (int)Body.MAX).Select(i => ActOf((Body)i).ToClip(keluControl.s_strAnimBodyName[i]))]);

    public static AnimationController Eyes { get; } =
        new([.. Enumerable.Range(0, (int)Eye.MAX).Select(i => EyeClip((Eye)i, keluControl.s_strAnimEyeName[i]))]);

    /// <summary>
    /// The table decides how many clips there are: its last row is left out, and row i becomes the
    /// clip of Mouth i. A new mouth therefore goes before the last row, at the same place as in the
    /// enum.
    /// </summary>
    public static AnimationController Mouths { get; } = new AnimationController().Layer(
        "Mouth", [.. keluControl.s_clsMouthTbl[..^1].Select((row, i) => MouthClip((Mouth)i, row.m_strAnimMouthName))]);

    /// <summary>
    /// The clips sit in the second layer, behind an empty one named Mouth. The first sets nothing,
    /// the second raises the soot from stage 1 to SootStages in 0.4 s, and the third takes it from
    /// there down to 0.
    /// </summary>
    public static AnimationController Faces { get; } = new AnimationController().Layer("Mouth").Layer(
        "Face",
        Clip.Once(keluControl.s_strAnimFaceName[0]),
        Clip.Once(keluControl.s_strAnimFaceName[1], SootSeconds, Ease.Linear).Set("", Soot, 1, FaceStyle.SootStages),
        Clip.Once(keluControl.s_strAnimFaceName[2], SootSeconds, Ease.Linear).Set("", Soot, FaceStyle.SootStages, 0));

    /// <summary>
    /// States may share an act, as GATTU and RESULT_BAD do. One without a case falls back to Wait,
    /// so a forgotten entry shows as a character who just stands there, not as an error.
    /// </summary>
    static Act ActOf(Body body) => body switch
    {
        Body.WAIT_MG => Acts.Point,
        Body.RESULT_VERYGOOD or Body.GOCHISOU_GOOD => Acts.Cheer,
        // Despite its name, this is how she cheers the player on.
        Body.RESULT_BAD => Acts.Fists,
        // The tasting's name for it comes from the lowest score; it is her everyday dance.
        Body.GOCHISOU_BAD => Acts.Dance,
        Body.RECOVRY_SUCCESS => Acts.BothThumbs,
        Body.SHOCK => Acts.Shock,
        Body.SINGLE_GOOD => Acts.OneThumb,
        Body.GATTU_SMALL => Acts.SmallFists,
        Body.GATTU => Acts.Fists,
        Body.SMISS1 => Acts.HandsOnCheeks,
        Body.YAREYARE => Acts.Shrug,
        Body.UDEKUMI_WAIT => Acts.ArmsFolded,
        Body.TAIKO => Acts.Drum,
        Body.SHISHOKU_OISHII => Acts.Taste,
        Body.BROM_SHISHOKU => Acts.Spoonful,
        Body.BROM_SHISHOKU_WAIT => Acts.AwaitDish,
        Body.BROM_CLOCHE_OPEN => Acts.Peer,
        Body.BROM_GOKKUN => Acts.Gulp,
        Body.BROM_R_GOOD => Acts.Approve,
        Body.BROM_FREEZE_LOOP => Acts.Freeze,
        Body.BROM_KIRAKIRA_LOOP => Acts.Delight,
        Body.BROM_KAKIKOMU_LOOP => Acts.Gobble,
        Body.BROM_JUMP => Acts.Jump,
        Body.BROM_FURUFURU => Acts.Shiver,
        Body.BROM_HIKITURI => Acts.Wince,
        Body.BROM_KYOROKYORO_LOOP => Acts.LookAbout,
        Body.BROM_GOOD => Acts.Praise,
        Body.GOCHISOU_NORMAL => Acts.Thanks,
        _ => Acts.Wait,
    };

    /// <summary>
    /// Some looks also set Pallor, from 0.22 for the startled eyes to 0.55 for the blank ones. A
    /// state without a case gets open eyes that blink.
    /// </summary>
    static Clip EyeClip(Eye eye, string name) => eye switch
    {
        Eye.BECHA => Still(name, EyeLook.Tearful),
        Eye.RESULT_VERYGOOD => Still(name, EyeLook.Resolute),
        Eye.RESULT_GOOD => Blinking(name, EyeLook.Bright),
        Eye.HEART => Clip.Loop(name, 0.5f).Set("", EyePicture, EyeLook.Heart, EyeLook.BigHeart),
        Eye.RECOVRY_SUCCESS => Still(name, EyeLook.Laughing),
        Eye.MG_FAIL => Still(name, EyeLook.Screwed),
        Eye.BIKKURI => Still(name, EyeLook.Startled).Set("", Pallor, 0.22f),
        Eye.SMISS2_FUSHIME => Still(name, EyeLook.Downcast),
        Eye.TENME => Still(name, EyeLook.Dot).Set("", Pallor, 0.3f),
        Eye.BROM_SHISHOKU => Still(name, EyeLook.Savouring),
        Eye.BROM_FREEZE_LOOP => Still(name, EyeLook.Blank).Set("", Pallor, 0.55f),
        Eye.BROM_KIRAKIRA_LOOP => Clip.Loop(name, 0.4f).Set("", EyePicture, EyeLook.Sparkling, EyeLook.Twinkling),
        Eye.BROM_JUMP => Still(name, EyeLook.Gleeful),
        Eye.BROM_HIKITURI => Still(name, EyeLook.Twitching).Set("", Pallor, 0.3f),
        Eye.BROM_KYOROKYORO_LOOP => Clip.Loop(name, 1.6f).Set("", EyePicture, EyeLook.LookingLeft, EyeLook.LookingRight),
        _ => Blinking(name, EyeLook.Open),
    };

    static Clip Still(string name, EyeLook look) => Clip.Once(name).Set("", EyePicture, look);

    /// <summary>
    /// The pauses between blinks are uneven: 4.7 s, 3.1 s, and 3.2 s across the end of the loop.
    /// The last blink ends at 10.433 s, so the eyes are open when the loop starts over; one that
    /// began after about 10.86 s would be cut off.
    /// </summary>
    static Clip Blinking(string name, EyeLook open)
    {
        // Blink(2.5f) gives half shut at 2.5, closed at 2.533, half shut at 2.6 and open at 2.633.
        // The last key must be the clip's own open look, or the eyes would stay half shut until
        // the next blink.
        CurveKey<EyeLook>[] Blink(float at) =>
            [(at, EyeLook.Half), (at + 0.033f, EyeLook.Closed), (at + 0.1f, EyeLook.Half), (at + 0.133f, open)];
        return Clip.Loop(name, 11).Set("", EyePicture, [open, .. Blink(2.5f), .. Blink(7.2f), .. Blink(10.3f)]);
    }

    /// <summary>
    /// Speaking mouths go through Lips, whose first look is the mouth at rest. The two eating
    /// states loop over two pictures, and BROM_GOKKUN keeps the lips pursed for 1.1 s and smiles
    /// for the last 0.2 s.
    /// </summary>
    static Clip MouthClip(Mouth mouth, string name) => mouth switch
    {
        Mouth.NORMAL_NO_AGO => Lips(name, MouthLook.EdgedSmile, MouthLook.Ajar, MouthLook.EdgedHappy),
        Mouth.RESULT_VERYGOOD => Lips(name, MouthLook.Laugh, MouthLook.Bite, MouthLook.Ajar),
        Mouth.RESULT_GOOD => Lips(name, MouthLook.Happy, MouthLook.Ajar, MouthLook.Smile),
        Mouth.RESULT_GOOD_NO_AGO => Lips(name, MouthLook.EdgedHappy, MouthLook.Ajar, MouthLook.EdgedSmile),
        Mouth.RESULT_BAD => Lips(name, MouthLook.Frown, MouthLook.Whistle, MouthLook.Oh),
        Mouth.RESULT_BAD_NO_AGO => Lips(name, MouthLook.EdgedFrown, MouthLook.Whistle, MouthLook.Oh),
        Mouth.SHOCK => Lips(name, MouthLook.Gasp, MouthLook.Oh, MouthLook.Whistle),
        Mouth.BROM_SHISHOKU => Clip.Loop(name, 0.4f).Set("", MouthPicture, MouthLook.Munch, MouthLook.Pursed),
        Mouth.BROM_SHISHOKU_WAIT => Held(name, MouthLook.Smile),
        Mouth.BROM_CLOCHE_OPEN => Held(name, MouthLook.Oh),
        Mouth.BROM_GOKKUN => Clip.Once(name, 1.3f).Set("", MouthPicture, MouthLook.Pursed, (1.1f, MouthLook.Smile)),
        Mouth.BROM_R_GOOD => Held(name, MouthLook.Grin),
        Mouth.BROM_FREEZE_LOOP => Held(name, MouthLook.Clenched),
        Mouth.BROM_KIRAKIRA_LOOP => Held(name, MouthLook.Delighted),
        Mouth.BROM_KAKIKOMU_LOOP => Clip.Loop(name, 0.4f).Set("", MouthPicture, MouthLook.Bite, MouthLook.Munch),
        Mouth.BROM_JUMP => Held(name, MouthLook.Laugh),
        Mouth.BROM_FURUFURU => Held(name, MouthLook.Wobbly),
        Mouth.BROM_HIKITURI => Held(name, MouthLook.Grimace),
        Mouth.BROM_KYOROKYORO_LOOP => Held(name, MouthLook.Whistle),
        _ => Lips(name, MouthLook.Smile, MouthLook.Ajar, MouthLook.Happy),
    };

    static Clip Held(string name, MouthLook look) => Clip.Once(name, LipSeconds).Set("", MouthPicture, look);

    /// <summary>One cycle of speech, which starts and ends on the mouth at rest.</summary>
    static Clip Lips(string name, MouthLook rest, MouthLook between, MouthLook farthest) =>
        Clip.Once(name, LipSeconds)
            .Set("", MouthPicture, rest, (0.04f, between), (0.08f, farthest), (0.14f, between), (0.18f, rest));
}
