/*
 * Makes one pressable place of the village and decorates it by its status. Build is for ordinary
 * places: StatusOf reads the save, the button is made, then ShowStatus adds ribbon, badge or
 * marks. BuildRestaurant makes the restaurant from a button template and settles status and
 * decoration itself. The status is read once while building, so a change in the save shows only
 * when the village is built again.
 */
using FarmMode = Kelu.Game.qzSaveData.KELU_SAVE_HAPPY_FARM._MODE;

namespace Kelu.Game;

/// <summary>A place of the village that can be pressed, with marks that tell what is to be had there.</summary>
sealed class HappyFarmBuilding : Component
{
    /// <summary>NONE: it is still to come. GET: something waits to be fetched.</summary>
    public enum BTN_STATUS { NONE, NEW, NORMAL, CLOSE, GET }

    /// <summary>
    /// The village also takes its photos at this size, so picture and button stay equal.
    /// </summary>
    public const float Width = 284, Height = 192;

    const float SwaySpeed = 4, SwayAngle = 2, BTN_OPTION_GET_ITEM_CELLFADE_FRAME = 10, BTN_OPTION_COMINGSOON_ROT = 8;

    /// <summary>
    /// Things on offer go to the left and the exclamation mark to the right, so they don't cover
    /// each other. The coin lies lower than the basket because the restaurant has its badge for
    /// open or closed at (-112, 56).
    /// </summary>
    static readonly Vector3 NewPlace = new(-104, 52, -2), ItemPlace = new(-104, 36, -3), CoinPlace = new(-112, -10, -3),
        MarkPlace = new(104, 62, -3);

    public task_SpriteButton Button { get; private set; } = null!;

    /// <summary>NONE as long as there is nothing to go to.</summary>
    public MENUCHOICE_MODE Destination { get; private set; }

    public BTN_STATUS Status { get; private set; }

    public static HappyFarmBuilding Build(SceneObject village, string name, Sprite picture, Vector2 place, FarmMode mode,
        MENUCHOICE_MODE destination = MENUCHOICE_MODE.NONE)
    {
        // The component comes before its button, as the button is built as a child of its object.
        // Until the next statement Button is null, and ShowStatus needs it.
        var building = Ui.Group(village, "ButtonParent", place.X, place.Y).Add(new HappyFarmBuilding
        {
            Destination = destination, Status = StatusOf(mode, destination),
        });
        building.Button = Buttons.Of(building.Object, name, picture, size: new(Width, Height)).Shown();
        building.ShowStatus();
        return building;
    }

    /// <summary>
    /// The restaurant knows only GET, when the daily bonus waits, and NORMAL; StatusOf and
    /// ShowStatus are not used, so its swaying and its coin are set up here.
    /// </summary>
    public static HappyFarmBuilding BuildRestaurant(SceneObject village, SceneObject template, Vector2 place)
    {
        var building = Ui.Group(village, "ButtonParent", place.X, place.Y).Add(new HappyFarmBuilding
        {
            Destination = MENUCHOICE_MODE.RESTAURANT,
            Status = Menu_Restaurant.IsRestaurant_DailyBonus() ? BTN_STATUS.GET : BTN_STATUS.NORMAL,
        });
        var button = taskButton_Restaurant.Entry(template, building.Object, eSYS_LAYER_DEF.eL_2D_COM, Vector3.Zero, Vector3.Zero,
            Vector3.One);
        button.SetPos_OpenClose(new(-112, 56, -3));
        button.SetSca_OpenClose(new(0.7f, 0.7f, 1));
        button.SetButtonShake(SwaySpeed, SwayAngle);
        building.Button = button.GetSpriteButton().Shown();
        if (building.Status == BTN_STATUS.GET) building.Offer(Symbols.Coin(62), CoinPlace);
        return building;
    }

    /// <summary>Puts the name below a place that can be visited.</summary>
    public HappyFarmBuilding Named(eKELU_TEXT name)
    {
        Ui.Title(Object, keluTextTable.Get(name), 200, y: -94, colors: Slabs.Title).Object.Parent!.Scaled(0.85f);
        // The name is centered at -94, while a picture of 192 ends at -96, so about half of the
        // name hangs out below. The button is extended to take presses there too.
        Button.ReachingDown(20);
        return this;
    }

    /// <summary>
    /// The first match wins. A place without a destination never asks the save, and a waiting catch
    /// outranks both NEW and CLOSE, so even a place not yet opened shows GET. Catch and closing
    /// time belong to fishing, the only place the village builds here with a destination.
    /// </summary>
    static BTN_STATUS StatusOf(FarmMode mode, MENUCHOICE_MODE destination)
    {
        if (destination == MENUCHOICE_MODE.NONE) return BTN_STATUS.NONE;
        if (keluSaveData.IS_SAVE_FISHING_YESTERDAY_WEIGHT()) return BTN_STATUS.GET;
        if (!keluSaveData.IS_SAVE_HAPPY_FARM_MODE_OPEN(mode, qzSaveData.OPEN_FLG.ON)) return BTN_STATUS.NEW;
        return Menu_Fishing_Tbl.IsTimeEnd() ? BTN_STATUS.CLOSE : BTN_STATUS.NORMAL;
    }

    void ShowStatus()
    {
        switch (Status)
        {
            case BTN_STATUS.NONE:
                // MENU_HappyFarm takes the destination of a pressed button as its next scene, so a
                // place whose destination is NONE must not count as pressed.
                Button.Refuse();
                Button.SetColor(new Color(0.82f, 0.84f, 0.9f));
                var ribbon = Ui.Image(Object, UiSprites.Card(168, 38, Slabs.Violet, corner: 19), 0, -66,
                    BTN_OPTION_COMINGSOON_ROT, "Ribbon");
                Texts.On(ribbon.Object, eKELU_TEXT.IST_SOON, Slabs.Violet, 21, width: 150);
                // Leaves before the swaying below, so a place still to come stands still.
                return;
            case BTN_STATUS.NEW:
                task_NewDisp.Entry(task_NewDisp.Template, Object, NewPlace, Vector3.Zero, Vector3.One);
                CallForAttention();
                break;
            case BTN_STATUS.CLOSE:
                Ui.Image(Object, RestaurantSigns.Badge(Slabs.Violet, "crescent_moon")).Object.At(NewPlace).Scaled(0.7f);
                break;
            case BTN_STATUS.GET: Offer(Pictures.Shadowed("basket", 74), ItemPlace); break;
        }
        // Reached by each status but NONE; a NORMAL place gets only this.
        task_ModelEffect_Yureru.EntryRand(Button.Object, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle);
    }

    /// <summary>Something waits here, and pulses.</summary>
    void Offer(Sprite thing, Vector3 place)
    {
        var item = Ui.Image(Object, thing, name: "Waiting").Object.At(place);
        task_CellFade.EntryTask(item, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, BTN_OPTION_GET_ITEM_CELLFADE_FRAME, -1, 1, 0.8f,
            useBase: true).SetTask_FrameRand();
        // What is offered also gets the exclamation mark, so callers must not add it themselves.
        CallForAttention();
    }

    void CallForAttention()
    {
        var mark = Ui.Image(Object, TargetArt.Exclamation, name: "Mark").Object.At(MarkPlace);
        task_CellFade.EntryTask_DefInOut(mark, useBase: true);
    }
}
