namespace Kelu.Game;

/// <summary>The points of one sale: they grow in, stay, and rise while they shrink away.</summary>
public sealed class task_DispShopChallengeScore_One : Component
{
    const eSYS_LAYER_DEF PopUpLayer = eSYS_LAYER_DEF.eL_2D_COM;
    const float IN_CNT = 10, WAIT_CNT = 20, OUT_CNT = 20, DIV_Y_OUT = 150;

    static readonly Vector3 POS_BOARD = Vector3.Zero, POS_ICON = new(-66, 2, -2), POS_NUMBER = new(12, 0, -1);

    public Vector3 SIZE_BOARD = new(1.5f, 1, 1), SIZE_ICON = Vector3.One, SIZE_NUMBER = Vector3.One;
    public SceneObject p_BoardData = null!, p_NumberData = null!;
    public Sprite p_RegisterIconData = null!;

    Step s_MoveFlag;
    float s_Cnt, s_BaseY;
    task_CellFade? s_FadeTask;
    bool s_NotWaitOutFlag;

    enum Step { Grow, Stay, Leave, Finished = 99 }

    internal float Depth
    {
        get => Object.LocalPosition.Z;
        set => Object.LocalPosition = Object.LocalPosition with { Z = value };
    }

    public static task_DispShopChallengeScore_One SetInit(SceneObject template, SceneObject? parent, Vector3 position, int score)
    {
        var popUp = Widget.Put(template, parent, position).Get<task_DispShopChallengeScore_One>()!;
        popUp.Build(score);
        return popUp;
    }

    public static void LoadSE() => SoundManager.loadSE(SE.CLOSE_MONEY_MOVE);

    public void SetNotWaitOutFlag() => s_NotWaitOutFlag = true;

    public bool CheckEnd() => s_MoveFlag == Step.Finished;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        switch (s_MoveFlag)
        {
            case Step.Grow when s_FadeTask!.Get_End():
                Scaling.Stop(ref s_FadeTask);
                (s_MoveFlag, s_Cnt) = (Step.Stay, 0);
                break;
            case Step.Stay when s_Cnt >= WAIT_CNT || s_NotWaitOutFlag:
                Scaling.Once(Object, eCELLFADE_MODE.OUT, OUT_CNT);
                (s_MoveFlag, s_Cnt, s_BaseY) = (Step.Leave, 0, Object.LocalPosition.Y);
                break;
            case Step.Leave:
                Object.LocalPosition = Object.LocalPosition with { Y = s_BaseY + DIV_Y_OUT * Maths.Clamp01(s_Cnt / OUT_CNT) };
                s_MoveFlag = s_Cnt >= OUT_CNT ? Step.Finished : Step.Leave;
                break;
        }
    }

    void Build(int score)
    {
        Widget.Put(p_BoardData, Object, POS_BOARD, SIZE_BOARD, PopUpLayer);
        Widget.Put(p_RegisterIconData, Object, POS_ICON, SIZE_ICON, PopUpLayer);
        var points = task_Number.EntryAuto(score, p_NumberData, Object, POS_NUMBER, eNUMBER_LAYOUT_DEF._CENTER);
        points?.SetScale(SIZE_NUMBER);
        points?.SetLayer(PopUpLayer);
        s_FadeTask = Scaling.Start(Object, eCELLFADE_MODE.IN, IN_CNT);
        SoundManager.playSEone(SE.CLOSE_MONEY_MOVE);
    }
}
