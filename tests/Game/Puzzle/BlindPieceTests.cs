using static Kelu.Game.keluSaveData;
using static Kelu.Game.task_BlindPieces;

namespace Kelu.Tests;

public sealed class BlindPieceTests : BookTest
{
    const int Picture = 2;

    [Fact]
    public void ABlindGoesForGoodForTenCoinsAndStaysWithoutThem()
    {
        StartGame();
        SET_SAVE_PLAY_KELUCOIN(19);
        for (int piece = 2; piece < SAVE_EAWASE_PIECE_MAX; piece++) SET_SAVE_EAWASE_PIECE_CLEAR(Picture, piece);
        var blinds = Cover();
        Assert.Equal(BLIND_STAT.NORMAL, blinds.CheckBlindStatus());
        Tap(0);
        Assert.Equal(0, Opened(0));
        blinds.SetCommand(BLIND_CMD.TCH_CHECK);
        Tap(0);
        // Paid and saved in one step.
        Assert.Equal((9, 1, BLIND_STAT.COIN_ANIM), (GET_SAVE_PLAY_KELUCOIN(), Opened(0), blinds.CheckBlindStatus()));
        Hand.WaitUntil(() => blinds.CheckBlindStatus() == BLIND_STAT.NORMAL);

        Tap(1);
        Hand.WaitUntil(() => blinds.CheckBlindStatus() == BLIND_STAT.NORMAL);
        Assert.Equal((9, 0), (GET_SAVE_PLAY_KELUCOIN(), Opened(1)));
        SET_SAVE_PLAY_KELUCOIN(10);
        Hand.Wait(0.5f);
        Tap(1);
        Hand.WaitUntil(() => blinds.CheckBlindStatus() == BLIND_STAT.FULL_OPEN);
        Assert.Equal((0, BLIND_STAT.FULL_OPEN), (GET_SAVE_PLAY_KELUCOIN(), Cover().CheckBlindStatus()));
    }

    static int Opened(int piece) => GET_SAVE_EAWASE_PIECE_CLEAR(Picture, piece);

    static task_BlindPieces Cover() => Entry(task_BlindPieces.Template, Ui.Group(null, "Page"), Vector3.Zero, Picture);

    void Tap(int piece)
    {
        Hand.Frames(12);
        Hand.Tap(Hand.PlaceOf(new Vector3(128 * piece - 192, 192, 0), Ui.Layer));
        Hand.Frames(3);
    }
}
