/*
 * Shows a coin picture with an amount and pays that amount into the save on request. SetInit and
 * SetInit_DispOff lead to SetInitDirect, which builds the counter hidden; then SetInAnim shows it,
 * SetChangeAnim pays, SetOutAnim hides it and Release destroys it. CheckAnimEnd is true
 * throughout, so no step has to be waited for.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the coin counter: it shows its amount and pays it at once, without animation or ceiling.</summary>
public sealed class task_DispCoin : Component
{
    /// <summary>
    /// Coins that SetChangeAnim pays; it stays 0 in a counter made by SetInit_Auto.
    /// </summary>
    int _amount;

    public static SceneObject Template => SceneObject.Template(() => Ui.Image(null, Symbols.Coin(70), name: "Coins").Object);

    public static task_DispCoin SetInit_Auto(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, float fScale, eSYS_LAYER_DEF eLayer) =>
        new SceneObject("Coins", objOya).Add<task_DispCoin>();

    /// <summary>
    /// eCoin is a kind of reward, so the table turns it into a number of coins first.
    /// </summary>
    public static task_DispCoin SetInit_DispOff(
        eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer) =>
        SetInitDirect(task_DispCoinTbl.GetCoin(eCoin), template, objOya, vec3Pos, eLayer, false);

    public static task_DispCoin SetInitDirect(
        int iCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer, bool bScaleWithParent)
    {
        var counter = template.Copy(objOya).At(vec3Pos).Hidden();
        Ui.Label(counter, $"+{iCoin}", TextStyles.Score with { Size = 40 }, y: 50);
        // Label and payment take the same iCoin: 30 shows +30 and later pays 30.
        return counter.Add(new task_DispCoin { _amount = iCoin });
    }

    public bool CheckAnimEnd() => true;

    public const FONTTEXT_COLOR DISP_COIN_MINUS_FONT_COLOR = FONTTEXT_COLOR.RED_WHITE;

    public float s_BaseScale;

    public static task_DispCoin SetInit(eKELUCOIN eCoin, SceneObject template, SceneObject? objOya, Vector3 vec3Pos) =>
        SetInit_DispOff(eCoin, template, objOya, vec3Pos, eSYS_LAYER_DEF.eL_2D_COM);

    public void SetBaseSize(float fScale) => Object.Scaled(fScale, fScale, 1);

    public void SetInAnim(bool bSe = true) => Object.Active = true;

    public void SetZeroDisp() { }

    /// <summary>
    /// Adds on each call: with 100 saved and an amount of 30 it hands 130 to the save, so call it
    /// once per counter.
    /// </summary>
    public void SetChangeAnim() => keluSaveData.SET_SAVE_PLAY_KELUCOIN(keluSaveData.GET_SAVE_PLAY_KELUCOIN() + _amount);

    public void SetOutAnim() => Object.Active = false;

    public void Release() => Object.Destroy();
}
