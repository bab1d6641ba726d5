/*
 * Runs a result and its bonus for two ranks in turn, in a coroutine that starts itself anew after
 * the second. The medal and the coins are not fixed here but worked out from the rank by
 * `MENU_SelectChallenge_Ranking`, as the two ranks are meant to show different results.
 */
namespace Kelu.Game;

/// <summary>Presents last week's result with a medal, and then without one. A bonus follows each.</summary>
sealed class ContestGallery : Component, IContent
{
    const int Contest = 3, Score = 12450;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Contest", () =>
        {
            Fairground.Build();
            Ui.Group(null, "Page").Add<ContestGallery>();
        });

    protected override void OnStarted()
    {
        Launch.StartServices();
        keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, -7), eSYS_LAYER_DEF.eL_2D_COM);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        foreach (int rank in (int[])[7, 1250])
        {
            var medal = MENU_SelectChallenge_Ranking.GetMedalKind_Ranking(rank);
            var kelu = ContestKelu.JumpIn(Object);
            var coins = MENU_SelectChallenge_Ranking.GetCoinNum(rank);
            // The third value is a third of the rank in whole numbers: 2 for rank 7, and 416 for
            // rank 1250.
            var result = task_RankingResult.Entry(Object, task_SelectChallenge_StartFunc.POS_RANKING_RESULT,
                new(Contest, rank, rank / 3, Score, medal, coins, default), kelu);
            yield return Wait.Until(result.CheckEnd);
            result.Release();
            var bonus = task_ContestBonus.Entry(Object, task_SelectChallenge_StartFunc.POS_CONTEST_BONUS, rank, kelu);
            yield return Wait.Until(bonus.IsEnd);
            bonus.Release();
            // The result and the bonus share this character, so it leaves and is released only
            // after both of them are gone.
            yield return kelu.Leave();
            kelu.Release();
        }
        StartRoutine(ShowAll());
    }
}
