/*
 * Shows a button for each of three advert networks and flips that network's setting in qzAdManager
 * when it is touched. Init copies the given object into the scene and remembers the component;
 * OnStarted then creates and labels the buttons, and OnUpdate polls them. A button's place in
 * s_ButtonTask is the number that getUse, setUse and the label texts go by, so these orders must
 * agree.
 */
namespace Kelu.Game;

/// <summary>Switches three advert networks on and off. There is one at a time.</summary>
public sealed class AdsDebug : Component
{
    const string FileName = "AdsDebug";
    /// <summary>
    /// The first two updates are only counted, and touches are looked at from the third on.
    /// </summary>
    const int SettlingFrames = 2;

    static readonly string[] onString = ["Lov ON", "Col ON", "Engix ON"], offString = ["Lov OFF", "Col OFF", "Engix OFF"];

    static AdsDebug? instance;

    public SceneObject btnAppLovin = null!, btnAdColony = null!, btnEngixAds = null!;
    public Vector3 VEC_POS_BUTTON_APP_LOVIN = new(0, 110, 0), VEC_SCA_BUTTON_APP_LOVIN = Vector3.One;
    public Vector3 VEC_POS_BUTTON_AD_COLONY = Vector3.Zero, VEC_SCA_BUTTON_AD_COLONY = Vector3.One;
    public Vector3 VEC_POS_BUTTON_ENGIX_ADS = new(0, -110, 0), VEC_SCA_BUTTON_ENGIX_ADS = Vector3.One;

    task_SpriteButton[] s_ButtonTask = [];
    int state;

    public static SceneObject? Load() => qzFileIO.Load(_Qv_Folder._DEBUG + FileName) as SceneObject;

    /// <summary>Null while there already is one.</summary>
    public static AdsDebug? Init(SceneObject? pAtObj, SceneObject pDebugObj) =>
        instance != null ? null : instance = pDebugObj.Copy(pAtObj).Get<AdsDebug>();

    public static task_SpriteButton SetButton(SceneObject in_ButtonData, SceneObject p_Main, Color in_FontColor)
    {
        var button = task_SpriteButton.EntrySpriteButton(
            in_ButtonData, p_Main, Vector3.Zero, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM).Ready();
        button.GetFontText()?.SetColor(in_FontColor);
        return button;
    }

    /// <summary>
    /// Numbers other than 0 and 1 all mean the third network, here and in setUse; nothing is
    /// rejected.
    /// </summary>
    public static bool getUse(int idx) => idx switch
    {
        0 => qzAdManager.GetUseAppLovin(),
        1 => qzAdManager.GetUseAdColony(),
        _ => qzAdManager.GetUseEngixAds(),
    };

    public static void setUse(int idx, bool bSet)
    {
        if (idx == 0) qzAdManager.SetUseAppLovin(bSet);
        else if (idx == 1) qzAdManager.SetUseAdColony(bSet);
        else qzAdManager.SetUseEngixAds(bSet);
    }

    protected override void OnStarted()
    {
        s_ButtonTask =
        [
            Place(btnAppLovin, VEC_POS_BUTTON_APP_LOVIN, VEC_SCA_BUTTON_APP_LOVIN),
            Place(btnAdColony, VEC_POS_BUTTON_AD_COLONY, VEC_SCA_BUTTON_AD_COLONY),
            Place(btnEngixAds, VEC_POS_BUTTON_ENGIX_ADS, VEC_SCA_BUTTON_ENGIX_ADS),
        ];
        // Runs after the array is assigned, since Label looks its button up there and would find
        // it empty from within Place.
        for (int i = 0; i < s_ButtonTask.Length; i++) Label(i);
    }

    protected override void OnUpdate()
    {
        if (state < SettlingFrames)
        {
            state++;
            return;
        }
        for (int i = 0; i < s_ButtonTask.Length; i++)
        {
            if (!s_ButtonTask[i].IsButtonTouch()) continue;
            setUse(i, !getUse(i));
            // Label asks the manager again, so the text shows the setting it now reports and not
            // merely the one asked for.
            Label(i);
        }
    }

    task_SpriteButton Place(SceneObject template, Vector3 position, Vector3 scale)
    {
        // SetButton enters the button at zero with scale one, so position and scale are set
        // afterwards.
        var button = SetButton(template, Object, Color.White);
        (button.Object.LocalPosition, button.Object.LocalScale) = (position, scale);
        return button;
    }

    void Label(int index) => s_ButtonTask[index].SetText((getUse(index) ? onString : offString)[index]);
}
