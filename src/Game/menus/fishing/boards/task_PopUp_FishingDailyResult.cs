/*
 * Tells the exchange in one routine, Present, which OnStarted starts and which waits for each
 * scene before it begins the next. Two of these scenes wait for the player to press a button.
 * Entry hands over the harvest, while SetChara and SetKira add what the truck scene and the ring
 * of stars use. The owner learns of the end in two steps, first from m_bIsOutPopup and then from
 * m_bReleaseFlag. The board doesn't remove itself; that takes a call of Release.
 */
using static Kelu.Game.Menu_Fishing_Tbl;

namespace Kelu.Game;

/// <summary>
/// Shows how the catch of an earlier day was exchanged: the fish are weighed, a truck takes them away, and in their place there
/// are ingredients and coins. All of it is in the save already, so the board only tells the story.
/// </summary>
public sealed partial class task_PopUp_FishingDailyResult : Component
{
    public const string ExchangeButton = "Exchange", ReceiveButton = "Receive";

    const int I_WEIGHT_CNT = 24;
    const float BoardWidth = 680, BoardHeight = 430, CharacterScale = 0.8f;

    /// <summary>
    /// Load goes through this list alone, so a sound that is newly played in any scene has to be
    /// entered here too.
    /// </summary>
    static readonly SE[] SE_ARRAY =
    [
        SE.SE_GOCHISOU_DRUM_ROLL, SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_1ST_FINGER_TEST, SE.SE_WD1_MG088_BALLOON_TOBU,
        SE.SE_PASTA_MACHINE,
        SE.MENU_WIPE_IN, SE.SE_JIN_EVENT_SUCCESS, SE.GARDEN_RAINBOW, SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI, SE.SHOP_JINGLE_MANY,
    ];

    static readonly float F_TIME_TASK_OUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector2 VEC_POS_BUTTON = new(0, -236), VEC_POS_WEIGHT_BOARD = new(0, -138);
    /// <summary>
    /// The character stands at the first place; the second, 320 lower, is where TakeAway sends it.
    /// </summary>
    static readonly Vector3 VEC_POS_CHARA_STOP = new(330, -200, -5), VEC_POS_CHARA_INIT = new(330, -520, -5);

    /// <summary>Give the icons of the fish and of the ingredients, and the coin.</summary>
    public SceneObject m_prefaFishIconTbl = null!, m_prefabFoodData = null!, m_prefabGetCoin = null!;

    public Sprite m_spTruck = null!;

    Harvest _harvest = null!;
    SceneObject m_objParent = null!;
    SceneObject? m_objChara, m_prefabKira;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishingDailyResult").Add(new task_PopUp_FishingDailyResult
        {
            m_prefaFishIconTbl = Menu_Fishing_Prefab_Tbl.Template,
            m_prefabFoodData = Data_Foodon.Template,
            m_prefabGetCoin = task_DispCoin.Template,
            m_spTruck = FishingPictures.Truck,
        }).Object);

    /// <summary>Whether the player has taken everything: the board closes.</summary>
    public bool m_bIsOutPopup { get; private set; }

    /// <summary>
    /// Becomes true only after the closing shrink, so a Release that waits for it doesn't cut the
    /// shrink off.
    /// </summary>
    public bool m_bReleaseFlag { get; private set; }

    public static void Load()
    {
        foreach (var sound in SE_ARRAY) SoundManager.loadSE(sound);
    }

    public static task_PopUp_FishingDailyResult Entry(SceneObject objPrefab, SceneObject objParent, Vector3 vecPos,
        Harvest harvest)
    {
        var board = objPrefab.Copy(objParent).At(vecPos).Get<task_PopUp_FishingDailyResult>()!;
        // Present reads the harvest for the first time in BuildFish, after the board has appeared,
        // so it has to be set by then.
        board._harvest = harvest;
        return board;
    }

    /// <summary>Somebody who stands beside the board, until the truck needs the place.</summary>
    public void SetChara(SceneObject objChara)
    {
        m_objChara = objChara;
        // Hangs under the component's own object and not under m_objParent, which is made only in
        // OnStarted. The character therefore takes no part in the closing shrink.
        objChara.SetParent(Object, keepWorldPose: false);
        objChara.At(VEC_POS_CHARA_STOP).Scaled(CharacterScale, CharacterScale, 1);
    }

    /// <summary>The ring of stars around the reward.</summary>
    public void SetKira(SceneObject? objKira) => m_prefabKira = objKira;

    public bool IsOutPopup() => m_bIsOutPopup;

    public bool IsEnd() => m_bReleaseFlag;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        // Holds all that the scenes build, so that one ScaleOut at the end closes everything
        // together.
        m_objParent = Ui.Group(Object, "Object", z: -1);
        StartRoutine(Present());
    }

    static void Play(SE sound) => SoundManager.playSEone(sound);

    IEnumerator<Wait> Present()
    {
        Play(SE.SE_JIN_EVENT_SUCCESS);
        var board = Ui.Board(m_objParent, BoardWidth, BoardHeight, keluTextTable.Get(eKELU_TEXT.VILLAGE_HARVEST_RESULT),
            band: Slabs.Fair);
        AfterTitleTag.Show(board.Child("Band")!);
        Texts.Body(board, keluTextTable.Get(eKELU_TEXT.VILLAGE_MESS_RESULT), 28, y: 136, width: BoardWidth - 90);
        Ui.Image(board, UiSprites.Well(BoardWidth - 70, 170, task_FishingResult.Water, corner: 34), y: 14);
        var weight = BuildNumber(board, "");
        weight.SetText(WeightText(0));
        yield return Wait.For(StartRoutine(Appear(board)));
        var fish = BuildFish();
        yield return Wait.For(StartRoutine(ShowFish(fish)));
        yield return Wait.For(StartRoutine(CountWeight(weight)));
        yield return Wait.For(StartRoutine(WaitForPress(ExchangeButton, eKELU_TEXT.VILLAGE_MESS_FOOD_CHANGE, SE.GARDEN_RAINBOW)));
        // Takes the board along because it has to be gone before the reward appears: the plate
        // with the coins uses the same place as the weight.
        yield return Wait.For(StartRoutine(TakeAway(fish, board)));
        var coin = ShowReward();
        yield return Wait.For(StartRoutine(Sparkle()));
        yield return Wait.For(StartRoutine(WaitForPress(ReceiveButton, eKELU_TEXT.BTN_PRE_GET,
            SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI)));
        // The amount paid comes from the harvest and is set before the animation that shows it
        // starts.
        coin.SetPaid(_harvest.Coins);
        coin.Object.Parent!.Children[0].Active = false;   // the counter tells the number
        coin.SetChangeAnim();
        yield return Wait.Until(coin.CheckAnimEnd);

        // Set before the shrink, so that the owner can already react while the board is closing.
        m_bIsOutPopup = true;
        Play(SE.SHOP_JINGLE_MANY);
        yield return Wait.For(StartRoutine(ScaleOut(m_objParent)));
        m_bReleaseFlag = true;
    }

    /// <summary>Under a drum roll any weight may show, and then the true one.</summary>
    IEnumerator<Wait> CountWeight(qzFontText text)
    {
        Play(SE.SE_GOCHISOU_DRUM_ROLL);
        for (int i = 0; i < I_WEIGHT_CNT; i++)
        {
            // Draws five digits and adds 1 to each, which keeps zeros out of the leading place.
            // Draws of 3, 0, 4, 1 and 2 give 4 + 10 + 500 + 2000 + 30000 = 32514.
            float weight = Enumerable.Range(0, 5).Sum(static digit => (qzRand.qzGetRand(9) + 1) * MathF.Pow(10, digit));
            text.SetText(WeightText(weight));
            yield return FrameCounter.Frames(2);
        }
        Play(SE.SE_GOCHISOU_DRUM_CRASH);
        text.SetText(WeightText(_harvest.Weight));
        // Only started, not waited for: the number still settles from 1.4 to its normal size when
        // the routine ends and the button comes.
        task_Bofun.Entry_Relative(Object, text.Object, new(1.4f, 1.4f, 1), Vector3.One, 0.1f, SE.SE_NONE, 0, bKill: true);
    }

    /// <summary>
    /// Serves both stops of the story. It returns on the press and doesn't wait until the button
    /// has gone, so the next scene begins while it leaves.
    /// </summary>
    IEnumerator<Wait> WaitForPress(string name, eKELU_TEXT caption, SE sound)
    {
        var button = Buttons.Pill(m_objParent, name, caption, VEC_POS_BUTTON.X, VEC_POS_BUTTON.Y, 236, 60);
        button.Object.LocalPosition = button.Object.LocalPosition.WithZ(-6);
        button.SetEscKeyOn(in_SEChange: false);
        button.SetButtonAnimIn();
        Play(sound);
        yield return Wait.Until(button.IsButtonAnimEnd);
        // Touch is switched on only after the button has come in, and off again right after the
        // press, so that one press counts once.
        button.SetButtonTouchOn(true);
        yield return Wait.Until(button.IsButtonTouch);
        button.SetButtonTouchOn(false);
        button.SetButtonAnimOut();
    }

    static IEnumerator<Wait> Appear(SceneObject model)
    {
        var effect = task_ModelEffect_In.Entry(model, eME_IN_MODE._001_002);
        yield return Wait.Until(effect.IsAnimEnd);
        // This effect doesn't go by itself as the fades started with EntryTask_Kill do, so it is
        // released once its animation is over.
        effect.Release();
    }

    static IEnumerator<Wait> ScaleOut(SceneObject model)
    {
        task_CellFade.EntryTask_Kill(model, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_TIME_TASK_OUT, useBase: true);
        // Waits longer than the fade takes; hiding the model sooner would cut the shrink short.
        yield return FrameCounter.MoreThan(F_TIME_TASK_OUT);
        model.Active = false;
    }

    /// <summary>
    /// The plate is a child of the board and so disappears with it, when TakeAway shrinks the
    /// board.
    /// </summary>
    static qzFontText BuildNumber(SceneObject parent, string words)
    {
        var plate = Ui.Image(parent, UiSprites.Well(290, 62, corner: 31), VEC_POS_WEIGHT_BOARD.X, VEC_POS_WEIGHT_BOARD.Y,
            name: "Number");
        return Texts.Body(plate.Object, words, 36, width: 250);
    }
}
