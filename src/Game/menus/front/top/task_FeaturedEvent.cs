using static Kelu.Game.FEATURED_EVENT_MODE;

namespace Kelu.Game;

/// <summary>
/// What the top menu's banner points to: a new version, the weekly contest or logging in to the social network.
/// </summary>
public enum FEATURED_EVENT_MODE { NONE = -1, UPDATE = 3, CONTEST, FACEBOOK }

/// <summary>
/// The banner of the top menu, with Kelu swaying on it. Its owner turns its touch on, asks in each frame whether it was touched,
/// and acts on it.
/// </summary>
public sealed class task_FeaturedEvent : Component
{
    const float Width = 356, Height = 50, IconSize = 66, IconX = 36 - Width / 2;
    const float OutFrames = 45;

    static readonly SlabColors Colors = Slabs.Pink;

    public task_SpriteButton Button = null!;
    public SceneObject KeluIcon = null!;

    FEATURED_EVENT_MODE m_eMode = NONE;
    Routine? _leave;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, nameof(task_FeaturedEvent));
        var button = Buttons.Tile(root, "Featured", Width, Height, colors: Colors, corner: Height / 2).Shown();
        var kelu = KeluFace.Place(button.Content, IconSize, IconX, 4).Object;
        button.m_compFontText = Texts.On(button.Content, "", Colors, 23, x: 30, width: Width - 88, height: Height - 2);
        return root.Add(new task_FeaturedEvent { Button = button, KeluIcon = kelu }).Object;
    });

    public static task_FeaturedEvent Entry(
        SceneObject template, SceneObject objOya, FEATURED_EVENT_MODE eMode, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        var banner = Placing.Copy<task_FeaturedEvent>(template, objOya, vec3Pos);
        (banner.Object.LocalScale, banner.m_eMode) = (vec3Sca, eMode);
        return banner;
    }

    public FEATURED_EVENT_MODE GetMode() => m_eMode;

    /// <summary>True for the one frame in which a touch on the banner ends.</summary>
    public bool isTouch() => Button.IsButtonTouch();

    /// <summary>Whether the banner has been sent out and is gone.</summary>
    public bool isEnd() => _leave is { IsDone: true };

    public void SetButtonTouch(bool bOn) => Button.SetButtonTouchOn(bOn && _leave == null);

    /// <param name="bAutoRelease">Destroys the banner once it has shrunk away.</param>
    public void SetAnimOut(bool bAutoRelease)
    {
        _leave ??= StartRoutine(Leave(bAutoRelease));
        SetButtonTouch(false);
    }

    protected override void OnStarted()
    {
        Button.SetText(keluTextTable.Get(m_eMode switch
        {
            CONTEST => eKELU_TEXT.MMS_CONTEST,
            FACEBOOK => eKELU_TEXT.MMS_FB_LOGIN,
            _ => eKELU_TEXT.MMS_NEW_VER,
        }));
        task_ModelEffect_Yureru.EntryRand(KeluIcon, eMODELEFFECT_MODE_DEF.ROT_Z, 30, 20);
    }

    IEnumerator<Wait> Leave(bool release)
    {
        yield return Wait.Until(Object.PopWatched(eCELLFADE_MODE.OUT, OutFrames)!.Get_End);
        if (release) Object.Destroy();
    }
}
