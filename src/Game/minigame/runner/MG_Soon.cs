namespace Kelu.Game;

/// <summary>Stands in for a mini-game that has no scene: one touch wins it.</summary>
public sealed class MG_Soon : Component
{
    public const string SceneName = "MG_Soon";

    enum Step { Begin = 0, WaitForTouch = 10, Done = 99 }

    Step m_sProc;

    protected override void OnCreated()
    {
        _GameMainCommon.SetGameMain_Obj(this);
        _GameMainCommon.SetGameMain_GameMainFunc(_ => MainFunc());
        _GameMainCommon.SetGameMain_ResultSetFunc(_ => _GameMainCommon.GameResult(MINIGAMESCORE.GOOD));
        _GameMainCommon.SetGameMain_GameStatusFlag(GAME_COMMON_TASK_TBL.F_GAME_STATUS_NONE);
    }

    void MainFunc()
    {
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) return;
        bool isTouched = m_sProc == Step.WaitForTouch && qzInput.IsTpDatJust();
        m_sProc = isTouched || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END) ? Step.Done : Step.WaitForTouch;
        if (m_sProc == Step.Done) _GameMainCommon.GameEndInit();
    }

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue) => catalogue.Scene(SceneName, Build);

        static void Build()
        {
            var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 2, 2), pitch: 50, distance: 125);
            Tools.Board.Build(stage.Root).Turned(0, -6, 0);
            Foods.Whole(stage.Root, Foods.Carrot).At(7, 1, 2).Turned(0, 25, 0);
            Foods.Whole(stage.Root, Foods.Tomato).At(-7, 1, 3);
            Foods.Whole(stage.Root, Foods.Pepper).At(-12, 1, -3);
            Ui.Picture(stage.Root2D, "backhand_index_pointing_up", 130, 30, -150).Object
                .Animate(Clip.Loop("Tap", 0.9f).Scale("", 1, 0.82f, 1));
            Ui.Title(Ui.Group(stage.Root2D, "Notice", y: 262), keluMgNameText.Shared("Soon"), 520);
            stage.Add(new MG_Soon());
        }
    }
}
