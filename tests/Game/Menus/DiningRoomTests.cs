/*
 * Furnishes a dining room by hand and counts the models that end up at each spot. Enter opens the
 * scene and comes first, because Room and its locators are looked up in the running scene. Touch
 * then selects a spot, which brings up the board of patterns that Choose taps on, so the two go in
 * that order. ModelsAt looks at the result in the scene itself, and the last test drags the camera
 * instead.
 */
using static Kelu.Game.Menu_GochiRoom.KIND;

namespace Kelu.Tests;

public class DiningRoomTests : GameTest
{
    static Menu_GochiRoom Room => Scenes.Find<Menu_GochiRoom>()!;

    [Fact]
    public void APartIsChosenReplacedAndTakenAway()
    {
        Enter();
        Touch(_CEILING);
        Choose(1);
        Assert.Single(ModelsAt(_CEILING));
        Choose(0);
        Assert.Single(ModelsAt(_CEILING));
        Touch(_CHAIR);
        Choose(1);
        // With the chair selected the face of Remove is out of sight, so the ceiling is touched
        // again before Remove is tapped.
        Assert.False(Hand.CanSee(Scenes.Find("Remove")!.Child("Face")));

        Touch(_CEILING);
        Hand.Tap("Remove");
        Hand.Wait(0.5f);
        Assert.Empty(ModelsAt(_CEILING));
    }

    [Fact]
    public void WhatWasChosenLastsForTheRun()
    {
        Enter();
        Touch(_F_ITM_L);
        Choose(0);
        Hand.Tap("Return");
        Hand.WaitUntil(() => Scenes.Current == "Menu_TopMenu2");
        Enter();
        Assert.Single(ModelsAt(_F_ITM_L));
        Assert.Empty(ModelsAt(_F_ITM_R));

        // Leaving for the top menu kept the choice, but a new run begins without it.
        Restart();
        Enter();
        Assert.Empty(ModelsAt(_F_ITM_L));
    }

    [Fact]
    public void TheTableHasPlacesOfItsOwn()
    {
        Enter();
        Hand.Tap("Table");
        Hand.Wait(1.5f);
        Touch(_PUT_POS, 3);
        Choose(2);
        Assert.Single(ModelsAt(_PUT_POS, 3));
        Assert.Empty(ModelsAt(_PUT_POS, 2));

        Hand.Tap("Return");
        Hand.Wait(1.5f);
        Assert.Equal(Menu_DesignGochiRoom.movCamDat[0].m_fDistance, SceneCameras.Main!.Object.LocalPosition.Z, 0.1f);
    }

    [Fact]
    public void AfterALongListAShortOneBeginsAtItsFirstPage()
    {
        Enter();
        Hand.Tap("Table");
        Hand.Wait(1.5f);
        Touch(_PUT_POS);
        var board = Scenes.Find<task_CustomBoardTabs>()!;
        Hand.Tap("Arrow");
        Hand.WaitUntil(() => board.m_selPage == 1, 2);
        Hand.Wait(0.5f);

        Touch(_CLOTH);
        Choose(0);
        // The board was left at page 1, and a touch on the cloth has to set it back to 0 before
        // its pattern is tapped.
        Assert.Equal(0, board.m_selPage);
        Assert.Single(ModelsAt(_CLOTH));

        Touch(_PUT_POS);
        Hand.Tap("Arrow");
        Hand.WaitUntil(() => board.m_selPage == 1, 2);
    }

    [Fact]
    public void ADragTurnsTheViewWithinItsLimits()
    {
        Enter();
        Hand.Tap("View");
        Hand.Wait(1.5f);
        // No button means the view that is shown first. The second view faces the other way, so
        // its limits are the same 30 degrees to either side of 180.
        foreach (var (button, least, most) in ((string?, float, float)[])[(null, -30, 30), ("ViewFeast", 150, 210)])
        {
            if (button != null) Hand.Tap(button);
            Hand.Wait(0.5f);
            Assert.Equal(most, TurnAfter(new(700, 0)), 0.1f);
            Assert.Equal(least, TurnAfter(new(-700, 0)), 0.1f);
        }
        Assert.Null(Scenes.Find(nameof(ShareButtons)));
    }

    static float TurnAfter(Vector2 way)
    {
        var middle = Screen.Middle;
        var hand = new Hand();
        // Three long swipes push the camera against its limit, so the angle read afterwards is the
        // limit itself.
        for (int i = 0; i < 3; i++) hand.Swipe(middle - way / 2, middle + way / 2);
        float turn = qzMoveCamera.GetCameraData(SceneCameras.Main!).m_Vec3Rot.Y;
        // Angles past 270 become negative: 330 is read as -30, while 210 stays as it is.
        return turn > 270 ? turn - 360 : turn;
    }

    /// <summary>
    /// Counts the direct children with a mesh somewhere in their tree, so other helper objects at
    /// the locator don't count.
    /// </summary>
    static IEnumerable<SceneObject> ModelsAt(Menu_GochiRoom.KIND kind, int place = 0) =>
        Room.GetLocator(kind, typmodel: true, place).Children.ToArray().Where(child => child.GetInTree<MeshRenderer>() != null);

    void Enter()
    {
        Launch.Open(Menu_DesignGochiRoom.SceneName);
        Hand.Wait(2);
    }

    void Touch(Menu_GochiRoom.KIND kind, int place = 0)
    {
        Hand.Tap(Hand.PlaceOf(Room.GetLocator(kind, typmodel: false, place)));
        Hand.Wait(1);
    }

    void Choose(int pattern)
    {
        Hand.Tap(Scenes.FindAll<task_CustomBoardTabs.PAGE_DATA>()[0].m_btn[pattern].Object);
        Hand.Wait(0.5f);
    }
}
