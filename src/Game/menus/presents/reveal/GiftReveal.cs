using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// The handing over of a surprise: a dialog with a wrapped box and, once the player takes it, a question mark over the darkened
/// screen. Then the giver shows what was in the box, and ends this.
/// </summary>
public sealed class GiftReveal
{
    const float SecondPuffDelay = 0.25f, F_KELUCOIN_SIZE = 2.8f;

    static readonly float FPS_QUESTION_IN = qzSysDef.qzCHG_FPS60(10), FPS_QUESTION_ANIM = qzSysDef.qzCHG_FPS60(7.2f);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, -10), VEC_POS_QUESTION = new(0, 0, -15);
    static readonly Vector3 VEC_POS_KELUCOIN = new(0, -40, -20);
    static readonly Vector3 VEC_POS_PRESENT = new(0, -38, -5);

    readonly Component _giver;
    SceneObject? _dark, _question;
    bool _isDialogClosed;

    public GiftReveal(Component giver, Words title, Words message, Board_Common.BOARD_COL_DEF colors, SE jingle)
    {
        _giver = giver;
        Dialog = GiftDialog.Open(giver.Object, title, message, colors);
        Dialog.Hold(Ui.Picture(null, "wrapped_gift", 150).Object, VEC_POS_PRESENT);
        SoundManager.playSE(jingle);
    }

    public task_keluDialog_2DCom Dialog { get; }

    /// <summary>Waits until the player takes the box, and darkens the rest of the screen with the dialog.</summary>
    public IEnumerator<Wait> BeTaken()
    {
        yield return Wait.Until(Dialog.IsEnd);
        Dialog.SetBlackBoardAnimOut();
        _dark = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), _giver.Object, VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
    }

    /// <summary>Shows the question mark. It shrinks away as the surprise jumps out.</summary>
    public IEnumerator<Wait> Tease()
    {
        _question = Ui.Image(_giver.Object, Pictures.Shadowed("red_question_mark", 64)).Object.At(VEC_POS_QUESTION);
        yield return Wait.Until(Scale(IN, FPS_QUESTION_IN, 1, 3, 2).Get_End);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        _giver.After(SecondPuffDelay, static () => SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN));
        yield return Wait.Until(Scale(INOUT, FPS_QUESTION_ANIM, 2, 3, 2).Get_End);
        Scale(OUT, FPS_QUESTION_IN, 1, 2, 0);
    }

    /// <summary>Counts in coins that have been paid, in place of the dialog.</summary>
    public IEnumerator<Wait> CountCoins(PaidCoins paid)
    {
        CloseDialog();
        var counter = task_DispCoin.SetInitDirect(
            paid.Coins, task_DispCoin.Template, _giver.Object, VEC_POS_KELUCOIN, eSYS_LAYER_DEF.eL_2D_COM)!;
        counter.SetPaid(paid);
        counter.SetBaseSize(F_KELUCOIN_SIZE);
        yield return Wait.For(_giver.StartRoutine(counter.CountAndGo()));
    }

    /// <summary>Closes the dialog before the end.</summary>
    public void CloseDialog()
    {
        if (!_isDialogClosed) Dialog.SetOut();
        _isDialogClosed = true;
    }

    /// <summary>Closes all and leaves nothing behind.</summary>
    public IEnumerator<Wait> End()
    {
        CloseDialog();
        keluFunc_Menu.CloseKelu_BlackBoard(_dark);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        yield return Wait.Until(Dialog.IsEnd);
        Dialog.Release();
        keluFunc_Menu.ReleaseKelu_BlackBoard(_dark);
        if (_question != null) _question.Destroy();
    }

    task_CellFade Scale(eCELLFADE_MODE mode, float frames, int loops, float large, float small)
    {
        var mark = _question!;
        task_CellFade.GetComponent(mark)?.ReleaseTask();
        return task_CellFade.EntryTask(mark, eCELLFADE_TYPE.SCALE, mode, frames, loops, large, small)!;
    }
}
