using static Kelu.Game._MG_ICON_TYPE_DEF;

namespace Kelu.Tests;

public class TapIconTests : WidgetTest
{
    static SceneObject Template => MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon);

    static Vector2 Middle => Screen.Middle;

    [Theory]
    [InlineData(_MG_ICON_TYPE_PUSH_TO_CLOSE, 1, true)]
    [InlineData(_MG_ICON_TYPE_ONLY_PUSH, 3, false)]
    [InlineData(_MG_ICON_TYPE_NOT_PUSH, 0, false)]
    [InlineData(_MG_ICON_TYPE_PUSH_AND_WAIT, 1, false)]
    [InlineData(_MG_ICON_TYPE_SWITCH, 1, false)]
    [InlineData(_MG_ICON_TYPE_PUSH_TO_REVIVE, 3, false)]
    public void OfThreeTapsItAcceptsWhatItsTypeAllows(_MG_ICON_TYPE_DEF type, int accepted, bool isGone)
    {
        var game = Open(type);
        for (int i = 0; i < 3; i++)
        {
            Hand.Tap(Middle);
            Hand.Frames(25);
        }
        Assert.Equal((accepted, isGone), (game.Accepted, game.Icon == null));
    }

    [Fact]
    public void APressThatSlidesOffCountsForNothing()
    {
        var game = Open(_MG_ICON_TYPE_PUSH_TO_CLOSE);
        Hand.Press(Middle);
        Hand.MoveTo(Middle / 2, 0.1f);
        Hand.MoveTo(Middle, 0.1f);
        Hand.Release();
        Hand.Frames(2);
        Assert.Equal(0, game.Accepted);
    }

    [Fact]
    public void ItStaysShutWhileTheGameIsNotRunning()
    {
        var icon = MG_Icon.GetComponentSub(MG_Icon.Entry(Template, Page, Vector3.Zero));
        Hand.Frames(30);
        Assert.False(icon.GetCheckTouchIntoIcon());
    }

    [Fact]
    public void ANewIconInASlotClosesTheOldOne()
    {
        MG_Icon.Entry(3, Template, Vector3.Zero);
        Hand.Frames();
        MG_Icon.Entry(3, Template, Vector3.Zero);
        MG_Icon.SetType(3, _MG_ICON_TYPE_SWITCH);
        Hand.Frames(12);
        Assert.Equal(_MG_ICON_TYPE_SWITCH, MG_Icon.GetIconType(3));
        MG_Icon.CloseIntoIcon(3);
        Hand.Frames(12);
        Assert.True(MG_Icon.IsIntoIconBufferFree(3));
    }

    IconGame Open(_MG_ICON_TYPE_DEF type)
    {
        var icon = MG_Icon.GetComponentSub(MG_Icon.Entry(Template, Page, Vector3.Zero));
        icon.m_ifreepassF = 1;
        icon.SetType(type);
        icon.SetJustTouch();
        Hand.WaitUntil(icon.GetCheckTouchIntoIcon);
        return Page.Add(new IconGame { Icon = icon });
    }

    sealed class IconGame : Component
    {
        public MG_Icon Icon = null!;
        public int Accepted;

        protected override void OnUpdate() => Accepted += Icon != null && Icon.pCheckIntoIcon() ? 1 : 0;
    }
}
