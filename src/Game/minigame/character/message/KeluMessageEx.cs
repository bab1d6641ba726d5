namespace Kelu.Game;

/// <summary>
/// A <see cref="KeluMessage"/> as menus need it: it closes by itself after a time, and a wish to close it waits until the board
/// is at rest.
/// </summary>
public sealed class KeluMessageEx : Component
{
    public enum Step { Opening = 0, Shown = 1, Closing = 10, Closed = 20 }

    /// <summary>The usual seconds until a board closes by itself.</summary>
    public const float CloseTime = 3;

    const float Never = -1;

    public Step Stat;
    public float s_Cnt;

    /// <summary>The seconds after which the board closes by itself; −1 for never.</summary>
    public float s_Max;

    public KeluMessage s_KeluMessage = null!;

    bool s_bAutoKill;
    bool s_MakeObject;
    bool s_bClosed;
    bool s_bCloseRequest;

    bool IsAnimating => s_KeluMessage.getStatus() != (int)eKELUMES_FLAG.REQ_NONE;

    /// <param name="bAutoKill">Whether board and wrapper go away when the board has closed.</param>
    public static KeluMessageEx Entry(
        SceneObject? oya, eKELUCOMMENT messNo, float x, float y, float duration, Ease ease, Color tColor, float wait,
        bool bAutoKill)
    {
        var holder = oya == null ? new SceneObject(nameof(KeluMessageEx)) : oya;
        return holder.Add(new KeluMessageEx
        {
            s_MakeObject = oya == null,
            s_KeluMessage = KeluMessage.Entry(holder, messNo, x, y, duration, ease, tColor),
            s_Max = wait,
            s_bAutoKill = bAutoKill,
        });
    }

    public static KeluMessageEx Entry(SceneObject? oya, eKELUCOMMENT messNo, float x, float y) =>
        Entry_Wait(oya, messNo, x, y, CloseTime);

    /// <param name="fFrame_Wait">In seconds, despite its name.</param>
    public static KeluMessageEx Entry_Wait(SceneObject? oya, eKELUCOMMENT messNo, float x, float y, float fFrame_Wait) =>
        Entry(oya, messNo, x, y, KeluMessage.GrowSeconds, Ease.OutElastic, Color.White, fFrame_Wait, bAutoKill: false);

    public static void Entry_Kill(SceneObject? oya, eKELUCOMMENT messNo, float x, float y) =>
        Entry(oya, messNo, x, y).s_bAutoKill = true;

    /// <summary>Replaces a board, if there is one, by a new one.</summary>
    public static KeluMessageEx SetKeluMessageEx(
        KeluMessageEx? clsKeluMessage, SceneObject? objOya, eKELUCOMMENT eComment, float fX = defineApl.KELU_MESSAGE_X,
        float fY = defineApl.KELU_MESSAGE_Y, eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_LAST) =>
        SetKeluMessageEx(clsKeluMessage, objOya, eComment, fX, fY, CloseTime, eLayer);

    public static KeluMessageEx SetKeluMessageEx(
        KeluMessageEx? clsKeluMessage, SceneObject? objOya, eKELUCOMMENT eComment, float fX, float fY, float fFrame_Wait,
        eSYS_LAYER_DEF eLayer)
    {
        if (clsKeluMessage != null) clsKeluMessage.Release();
        var message = Entry_Wait(objOya, eComment, fX, fY, fFrame_Wait);
        message.setLayer(eLayer);
        return message;
    }

    public bool Close()
    {
        if (IsAnimating) return s_bCloseRequest = true;
        if (!s_KeluMessage.Close()) return false;
        (s_bClosed, Stat) = (true, Step.Closing);
        return true;
    }

    /// <summary>Whether the board is growing or shrinking.</summary>
    public bool getStatus() => Stat is not (Step.Shown or Step.Closed);

    public bool isClosed() => s_bClosed && !getStatus();

    public void SetNoClosed() => s_Max = Never;

    public void SetPosion(Vector3 vec3Pos) => s_KeluMessage.Object.LocalPosition = vec3Pos;

    public void setLayer(eSYS_LAYER_DEF eLayer) => s_KeluMessage.setLayer(eLayer);

    public void shadowOff() => s_KeluMessage.shadowOff();

    public void shadowOn() => s_KeluMessage.shadowOn();

    public void useMenuBack() => s_KeluMessage.useMenuBack();

    public void useBackBelowKelu() => s_KeluMessage.useBackBelowKelu();

    public void useMgBack() => s_KeluMessage.useMgBack();

    public void Release()
    {
        s_KeluMessage.Release();
        if (s_MakeObject) Object.Destroy();
        else Remove();
    }

    protected override void OnUpdate()
    {
        if (IsAnimating) return;
        switch (Stat)
        {
            case Step.Opening:
                Stat = Step.Shown;
                break;
            case Step.Shown when s_bCloseRequest || (s_Max != Never && (s_Cnt += Time.Delta) >= s_Max):
                s_bCloseRequest = false;
                Close();
                break;
            case Step.Closing:
                (s_bCloseRequest, Stat) = (false, Step.Closed);
                if (s_bAutoKill) Release();
                break;
        }
    }
}
