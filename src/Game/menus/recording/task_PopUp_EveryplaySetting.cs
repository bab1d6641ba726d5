namespace Kelu.Game;

/// <summary>
/// The settings button of the recording board. After a touch it waits until the board has stepped aside and has it open the
/// settings. It pulses until it has been pressed for the first time.
/// </summary>
public sealed class task_PopUp_EveryplaySetting : Component
{
    enum Step { WaitForTouch, WaitForBoard, Open }

    static readonly Vector3 SIZE_START_BUTTON = new(1.5f, 1.5f, 1);

    Step s_MoveFlag;
    Vector3 s_PopUpPos;
    SceneObject? s_oBBoardData;
    SceneObject s_PopUpObj = null!;
    task_EveryplayButton s_EveryplayButton = null!;

    task_SpriteButton Button => s_EveryplayButton.m_compSPButton_SignIn;

    /// <param name="in_oBBoardData">The template of what darkens the screen, unless the owner does that.</param>
    public static task_PopUp_EveryplaySetting SetInit(
        SceneObject in_OyaObj, SceneObject? in_oBBoardData, Vector3 in_ButtonPos, Vector3 in_PopUpPos)
    {
        var settings = Ui.Group(in_OyaObj, "Settings").Add(new task_PopUp_EveryplaySetting
        {
            s_oBBoardData = in_oBBoardData,
            s_PopUpPos = in_PopUpPos,
        });
        settings.AddIcon(in_ButtonPos);
        return settings;
    }

    public void SetButtonTouchOn(bool in_Flag)
    {
        Button.SetButtonTouchOn(in_Flag && s_MoveFlag == Step.WaitForTouch);
        if (CheckPopUpIn()) s_PopUpObj.Get<PopUp_EveryplaySetting>()!.SetButtonTouchOn(in_Flag);
    }

    /// <summary>Whether the button was touched and the settings can open.</summary>
    public bool CheckStartPopUpWait() => s_MoveFlag == Step.WaitForBoard;

    public bool CheckPopUpIn() => s_PopUpObj != null;

    public void SetStartPopUp()
    {
        if (!CheckStartPopUpWait()) return;
        // Not below the board, which has shrunk to nothing.
        s_PopUpObj = PopUp_EveryplaySetting.SetInit(PopUp_EveryplaySetting.Template, null, s_PopUpPos);
        task_PopUpCom.SetBlackBoardData(s_PopUpObj, s_oBBoardData);
        if (!keluSaveData.GET_SAVE_EVERYPLAY_FIRST_PUSH_FLAG_ON())
        {
            Button.SetButtonAnimActionStop();
            keluSaveData.SET_SAVE_EVERYPLAY_FIRST_PUSH_FLAG_ON();
        }
        s_MoveFlag = Step.Open;
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag == Step.WaitForTouch && Button.IsButtonTouch())
        {
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_EVERY, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_NONE);
            Button.SetButtonTouchOn(false);
            s_MoveFlag = Step.WaitForBoard;
        }
        else if (s_MoveFlag == Step.Open && task_PopUpCom.CheckEnd(s_PopUpObj))
        {
            task_PopUpCom.Release(s_PopUpObj);
            s_MoveFlag = Step.WaitForTouch;
        }
    }

    void AddIcon(Vector3 place)
    {
        s_EveryplayButton = task_EveryplayButton.Entry(task_EveryplayButton.Template, Object);
        s_EveryplayButton.Object.At(place).Scaled(SIZE_START_BUTTON.X, SIZE_START_BUTTON.Y, 1);
        Button.Shown();
        if (!keluSaveData.GET_SAVE_EVERYPLAY_FIRST_PUSH_FLAG_ON()) Button.SetButtonAnimAction();
    }
}
