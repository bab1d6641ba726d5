/*
 * Exercises the character control: poses, timed returns, slides, lip movement, soot and cost per
 * frame. The base class supplies Cook, the lasting Kelu, already entered and a few frames old. The
 * tests make a request on her, let a counted number of frames pass, and then read her state, the
 * visible model parts or the picture on a part. Requests take effect as frames run, so the frame
 * counts are part of what is checked.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Category = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Variant = Kelu.Game.eCHARA_POSE_TYPE_DEF;

namespace Kelu.Tests;

public sealed class CharacterControlTests : CharacterTest
{
    /// <summary>
    /// Measured from her own root, so a slide that moves the whole figure does not change it.
    /// </summary>
    float HandHeight => Cook.m_objRHand!.Position.Y - Cook.Object.Position.Y;

    [Fact]
    public void ALaterCopyHandsOverItsPoseAndPlaceAndGoes()
    {
        var copy = Enter(() =>
        {
            var kelu = Characters.Kelu(eSYS_LAYER_DEF.eL_3D_01);
            kelu.m_eCharPose_Category = Category.BAD;
            kelu.Object.At(5, 6, 7);
            return kelu;
        });
        // Brom enters beside the lasting Kelu and must not be merged into her as the copy is.
        var brom = Enter(() => Characters.Brom());
        Hand.Frames(2);

        Assert.True(copy == null);
        Assert.Same(Cook, keluControl.Get_compKeluControl());
        // UDEKUMI_WAIT is the body that category BAD leads to, so the pose came from the copy
        // along with its place.
        Assert.Equal((Body.UDEKUMI_WAIT, new Vector3(5, 6, 7)), (Cook.GetAnim_KeluControl_Body(), Cook.Object.Position));
        Assert.All(Cook.Object.Tree(), part => Assert.Equal((int)eSYS_LAYER_DEF.eL_3D_01, part.Layer));
        Assert.True(Shows(brom, "Moustache"));
    }

    [Fact]
    public void EveryAnimationPlaysOnBothCharactersAndEnds()
    {
        foreach (var character in new[] { Cook, Enter(() => Characters.Brom()) })
        {
            for (int i = 0; i < (int)Body.MAX; i++)
            {
                // The remainders wrap the eyes and mouths round while the bodies count on; the
                // mouth stays below NONE, so a real mouth is requested with every body.
                character.SetAnim_KeluControl_Restart((Body)i, (Eye)(i % (int)Eye.MAX), (Mouth)(i % (int)Mouth.NONE));
                Hand.Frames(3);
                // Catches an animation that counts as finished as soon as it starts, which the
                // wait below would let through.
                Assert.False(character.IsAnimEnd_KeluControl());
                Hand.WaitUntil(character.IsAnimEnd_KeluControl);
                Assert.InRange(character.m_objRHand!.Position.Y, 5, 110);
            }
        }
    }

    [Fact]
    public void HerRightHandIsOnThePlayersLeftAndThumbsUpAfterItsFrames()
    {
        Cook.SetAnim_KeluControl(Body.SINGLE_GOOD, Eye.NONE, Mouth.NONE);
        // The big hand must still be hidden after 22 frames and shown after 28, so the swap falls
        // between the two.
        Hand.Frames(22);
        Assert.False(Shows(Cook, "a_bigHand_R_00"));
        Hand.Frames(6);
        Assert.Equal((true, false), (Shows(Cook, "a_bigHand_R_00"), Shows(Cook, "a_bigHand_L_00")));
        Assert.True(Cook.m_objRHand!.Position.X > 15);

        Cook.SetAnim_KeluControl(Category.WAIT, Variant.NO1);
        Hand.Frames(1);
        Assert.False(Shows(Cook, "a_bigHand_R_00"));
    }

    [Fact]
    public void APoseMayLeaveTheFaceAloneAndAnUnknownOneChangesNothing()
    {
        Cook.SetAnim_KeluControl(Category.VERYGOOD, Variant.NO2);
        Cook.SetAnim_KeluControl(Category.BROM_GOOD, Variant.NO4);
        // The last request has no pose and is only logged. What remains is a mixture: the body of
        // the second request with the heart eyes left from the first.
        Cook.SetAnim_KeluControl(Category.VERYGOOD, Variant.NO3);
        Hand.Frames(1);
        AssertLogged("not buffer");
        Assert.Equal((Body.BROM_GOOD, Eye.HEART), (Cook.GetAnim_KeluControl_Body(), Cook.GetAnim_KeluControl_Eye()));
        Assert.True(Shows(Cook, "Hearts"));

        // Setting the field is itself a request, picked up as frames run, and unlike the second
        // pose above it clears the hearts.
        Cook.m_eCharPose_Category = Category.BAD;
        Hand.Frames(2);
        Assert.Equal(Body.UDEKUMI_WAIT, Cook.GetAnim_KeluControl_Body());
        Assert.False(Shows(Cook, "Hearts"));
    }

    [Theory]
    [InlineData(false, Body.WAIT)]
    [InlineData(true, Body.GATTU)]
    public void SheReturnsToWaitingUnlessAnotherRequestComesFirst(bool interrupted, Body expected)
    {
        Cook.SetKeluAnim_RetAnim(Body.SHOCK, Eye.BIKKURI, Mouth.SHOCK, true, 30);
        Hand.Frames(20);
        Assert.Equal(Body.SHOCK, Cook.GetAnim_KeluControl_Body());
        // The return is set for 30 frames. Checks fall at 20 and 40: a request of NONE does not
        // count, so she is back at WAIT by 40, while GATTU cancels the return and stays.
        Cook.SetAnim_KeluControl(interrupted ? Body.GATTU : Body.NONE, Eye.NONE, Mouth.NONE);
        Hand.Frames(20);
        Assert.Equal(expected, Cook.GetAnim_KeluControl_Body());
    }

    [Fact]
    public void SheSlidesOutHidesAndComesBackInHerPose()
    {
        Cook.SetAnim_KeluControl(Body.RESULT_VERYGOOD, Eye.NONE, Mouth.NONE);
        Hand.Frames(40);
        Cook.SetKeluAnim_Out();
        Hand.Frames(14);
        Assert.Equal((false, -240), (Cook.Object.Active, Cook.Object.Position.Y));

        Cook.SetKeluAnim_In();
        Hand.WaitUntil(Cook.IsAnimEnd_KeluControl);
        Assert.Equal(-34, Cook.Object.Position.Y);
        // Her root is back at its place, so a raised hand shows that the pose from before the
        // slide was restored.
        Assert.True(HandHeight > 40);
    }

    [Fact]
    public void HerLipsMoveUntilStoppedAndKeepAMouthThatIsAskedForMeanwhile()
    {
        // The spread runs the query at once, so calling this advances the game by that many frames
        // and gathers the distinct pictures seen.
        HashSet<string> MouthsIn(int frames) => [.. Enumerable.Range(0, frames).Select(_ => NextMouth())];
        string NextMouth()
        {
            Hand.Frames(1);
            return PictureOn("Mouth");
        }

        Assert.Single(MouthsIn(30));
        Cook.SetTask_KeluControl_Mouth(keluControl.KELU_MOUTH_FRAME_NO_END);
        Assert.Equal(3, MouthsIn(60).Count);

        // Asked for while the lips are moving, this mouth must not be lost: it is the one left
        // when the movement is stopped.
        Cook.SetAnim_KeluControl(Body.NONE, Eye.NONE, Mouth.RESULT_BAD);
        Cook.SetAnim_KeluControl_Mouth();
        Cook.DelTask_KeluControl_Mouth();
        Hand.Frames(20);
        Assert.Equal(["Mouth Frown"], MouthsIn(30));
    }

    [Fact]
    public void SootChangesTheMouthThatIsShownButNotTheOneAskedFor()
    {
        Cook.SetAnim_KeluControl(Body.NONE, Eye.NONE, Mouth.RESULT_GOOD);
        Cook.SetAnim_KeluControl_Face(eKELU_ANIM_FACE_DEF.KOGE_IN00);
        Hand.Frames(40);
        // The mouth in use is swapped for a variant to go with the soot, while the field keeps the
        // request.
        Assert.Equal((Mouth.RESULT_GOOD_NO_AGO, Mouth.RESULT_GOOD), (Cook.GetAnim_KeluControl_Mouth(), Cook.m_eMouth));
        Assert.Equal($"Complexion {FaceStyle.SootStages}", PictureOn("face"));
    }

    [Fact]
    public void SheKeepsToHerBudget()
    {
        var meshes = Cook.Object.GetAllInTree<MeshRenderer>();
        // The lower bounds of 1 keep an empty model from passing.
        Assert.InRange(meshes.Sum(part => part.Mesh!.TriangleCount), 1, 11_000);
        Assert.InRange(meshes.Count, 1, 22);

        // The first 700 frames let one-time allocations happen, so that the next 700 must allocate
        // nothing at all on this thread.
        Hand.Frames(700);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Hand.Frames(700);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
