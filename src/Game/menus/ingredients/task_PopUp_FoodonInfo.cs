/*
 * Lists the saved count of each item kind on a board, with a tip below and room for an advert
 * above. SetInit copies the template and has the SDK fill the advert area; OnStarted runs Show,
 * which lets Fill lay out the board and then waits for the close button. ChooseTip stores its draw
 * in _MenuSystem, so that the next opening can show another. Once CheckEnd is true the owner has
 * to call Release, which also takes the advert back.
 */
using static Kelu.Game.eKELU_TEXT;
using Kind = Kelu.Game.keluFoodon.eFOODON_TYPE;

namespace Kelu.Game;

/// <summary>The pop-up that lists how many of each ingredient item the player holds, with a tip.</summary>
public sealed class task_PopUp_FoodonInfo : Component
{
    const string AdvertPlace = "load_msg";
    const int Columns = 2;
    const float BoardY = -14;

    static readonly Vector2 FirstCell = new(-240, 92);

    /// <summary>
    /// The choice while HasLittleRecipes is true. The entries must differ from each other, or
    /// ChooseTip could repeat a tip.
    /// </summary>
    static readonly eKELU_TEXT[] TEXT_TBL = [LIT_MESS_FIRST, TIPS_HAPPY_FOOD, TIPS_AD_FOOD, TIPS_MAKE_FOOD];

    /// <summary>For players who have every recipe that the items could open.</summary>
    static readonly eKELU_TEXT[] TipsWithoutRecipes = [TIPS_HAPPY_FOOD, TIPS_AD_FOOD, TIPS_REST_RECIPESTOCK];

    public SceneObject p_Data_FoodonIcon = null!;

    /// <summary>For the publisher's advert, above the board.</summary>
    public SceneObject rect = null!;

    SceneObject? s_oBBoardData;
    Routine? _show;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "IngredientList");
        return root.Add(new task_PopUp_FoodonInfo
        {
            p_Data_FoodonIcon = Data_Foodon.Template,
            rect = AdvertArea.Reserve(root, 400, 66, new(0, 280, 0)),
        }).Object;
    });

    public static task_PopUp_FoodonInfo SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Vector3 in_Pos, SceneObject? in_oBBoardData)
    {
        var popUp = in_Data.Copy().Put(in_OyaObj, in_Pos).Get<task_PopUp_FoodonInfo>()!;
        popUp.s_oBBoardData = in_oBBoardData;
        SDKManager.OnShowMSG(popUp.rect, AdvertPlace);
        return popUp;
    }

    public bool CheckEnd() => _show is { IsDone: true };

    public void Release()
    {
        Object.Destroy();
        SDKManager.OnHideMSG(rect, AdvertPlace);
    }

    protected override void OnStarted() => _show = StartRoutine(Show());

    static string ChooseTip()
    {
        // This fixed answer and the next one leave the remembered tip as it was.
        if (_MenuSystem.GET_MENU_CHOICE_MODE() != MENUCHOICE_MODE.MN_COMBI) return keluTextTable.Get(TIPS_REST_RECIPESTOCK);
        if (keluFoodon.IsHave_FoodonAll()) return keluTextTable.Get(LIT_MESS_FOOD);
        // Nothing is promised for a video where there is none.
        eKELU_TEXT[] tips = [.. (keluFoodon.HasLittleRecipes ? TEXT_TBL : TipsWithoutRecipes)
            .Where(tip => tip != TIPS_AD_FOOD || keluGameInfo.IsAbleToShow(eAdType.PICTURE))];
        int draw = qzRand.qzGetRand(tips.Length);
        // A draw that hits the last tip moves on by one and wraps at the end: with four tips, draw
        // 3 becomes (3 + 1) % 4 = 0. Both lists keep at least two different tips after the filter,
        // so the step leads to another one.
        var tip = tips[tips[draw] == _MenuSystem.GET_LAST_FOODON_DISP() ? (draw + 1) % tips.Length : draw];
        _MenuSystem.SET_LAST_FOODON_DISP(tip);
        return tip == LIT_MESS_FIRST ? keluTextTable.Get(tip).Split('\n')[0] : keluTextTable.Get(tip);
    }

    IEnumerator<Wait> Show()
    {
        var dark = s_oBBoardData == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(s_oBBoardData, Object, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM);
        var main = Ui.Group(Object, "MainBoard", z: -1);
        task_PopUpCom.AddInit(main);
        task_PopUpCom.SetCancelButton(main, Fill(main));
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        yield return Wait.Until(() => task_PopUpCom.CheckPushCancel(main));
        task_PopUpCom.SetOut(main);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(main));
    }

    /// <summary>Lays out the items and the tip, and gives the close button.</summary>
    task_SpriteButton Fill(SceneObject main)
    {
        var board = Ui.Board(main, 660, 432, keluTextTable.Get(FDN_TITLE), y: BoardY, band: Slabs.Good);
        Texts.Body(board, keluMgNameText.Shared("DishesBring"), 20, y: 158, width: 560);
        for (var kind = Kind.NONE + 1; kind < Kind.MAX; kind++)
        {
            // Kinds count from 1, two to a row: kind 4 gives 3, so row 1 and column 1, at x = -240
            // + 310 = 70. Taking BoardY off cancels the board's own shift: y is 92 + 14 - 70 = 36
            // on the board, 22 in main.
            var (row, column) = Math.DivRem((int)kind - 1, Columns);
            var cell = Ui.Group(board, "FoodonData", FirstCell.X + 310 * column, FirstCell.Y - BoardY - 70 * row, -1);
            Data_Foodon.GetIconDataObj(p_Data_FoodonIcon, kind)!.Put(cell, Vector3.Zero, 1.25f);
            Ui.Image(cell, UiSprites.Well(150, 48), 130, -2);
            Texts.Body(cell, $"{keluSaveData.GET_SAVE_FOODON_COUNT(kind)}", size: 28, x: 130, y: -2, width: 120);
        }
        // A child of main, so the board's shift doesn't apply. The board ends at -14 - 216 = -230
        // and the strip begins at -278 + 33 = -245, a gap of 15.
        var strip = Ui.Image(main, UiSprites.Flat(660, 66, corner: 30), y: -278);
        strip.Color = Slabs.Good.Bottom;
        Texts.On(strip.Object, ChooseTip(), Slabs.Good, 22, width: 610, height: 58);
        var close = Buttons.Round(board, Symbol.Close, 316, 204, colors: Slabs.Over);
        close.SetButtonAnimIn();
        return close;
    }
}
