namespace Kelu.MiniGames.MG328;

// The way of a piece, from the first pull until it has made room for the next.
sealed partial class MG328_MochiTearing
{
    const float PRE_NG_ANIM_CNT = 30, TEARING_INGRED_MOVE_CNT = 10, END_WAIT_CNT = 60;

    /// <summary>How far a torn piece slides, and the share of its length by which one wobbles that is pulled too far.</summary>
    const float DIV_X_INGRED_MOVE = 2, INGRED_NG_ANIM_SCALE = 0.1f;

    /// <summary>The mark of praise appears beside the piece, which is to be seen.</summary>
    static readonly Vector3 Praise = new(0, 112, 0);

    /// <summary>At last it is drawn out so far before it gives way, for so many seconds.</summary>
    const float LastStretch = 1.55f, LastStretchSeconds = 0.24f;

    /// <summary>With each piece the rice cake gets so much smaller.</summary>
    const float Shrinking = 0.07f;

    /// <summary>The mark's pictures, by second.</summary>
    const float Wanted = 0, Right = 1, Wrong = 2;

    SceneObject s_Piece = null!;
    bool s_NgFlag;

    public Tip? Advice { get; private set; }

    public PulledPiece Piece { get; private set; } = null!;

    IEnumerator<Wait> TearAll()
    {
        while (true)
        {
            SetIngred();
            yield return Wait.For(StartRoutine(PullOut()));
            yield return Wait.For(StartRoutine(s_NgFlag ? Spoil() : TearOff()));
            yield return FrameCounter.MoreThan(END_WAIT_CNT);
            var leaving = MG_IngredMove.Entry(s_Piece, eINGRED_MOVE_MODE.OUT, s_NgFlag ? null : s_IngredMoveEffect)!;
            if (s_NgFlag) SoundManager.playSEone(SE.SE_JYOUCHU_CANCEL);
            else leaving.EndAt(Served[s_ClearNum - 1], RiceCakeBoard.PiecePlace);
            s_Guide.Object.Active = false;
            yield return Wait.Until(leaving.Finish);
            s_Piece.Destroy();
            if (!s_NgFlag) Served[s_ClearNum - 1].Active = true;
            if (s_ClearNum >= CLEAR_MAX) yield break;
        }
    }

    void SetIngred()
    {
        s_Piece = p_IngredData.Copy(Object).At(0, 0, 0);
        s_HandR.Piece = Piece = s_Piece.Get<PulledPiece>()!;
        Piece.Left = 1 - Shrinking * s_ClearNum;
        (s_NgFlag, s_CommandFlag, s_CommandCnt) = (false, false, 0);
        s_Guide.Object.Active = true;
        ShowSize(Wanted);
        Advice = Tip.Pull;
    }

    void ShowSize(float second) =>
        qzModelAnim_Mecanim.ChangeAnim_Second(s_SizeAnimator, iLayer: 0, fFade: 0, second);

    IEnumerator<Wait> TearOff()
    {
        Advice = null;
        s_Guide.Object.Active = false;
        (Piece.Stretch, Piece.Sway) = (LastStretch, 0);
        yield return Wait.Seconds(LastStretchSeconds);
        s_HandR.Piece = null;
        (Piece.Stretch, Piece.Sway, Piece.IsTorn) = (1, 0, true);
        s_Block.GetInTree<Jelly>()!.Slap(0.25f);
        s_Block.LocalScale = new(1 - Shrinking * (s_ClearNum + 1));
        SoundManager.playSEone(SE.SE_HOTDOG_SAUSAGE_OCHIRU);
        float seconds = TEARING_INGRED_MOVE_CNT / qzSysDef._FPS_UPDATE;
        Tween.MoveToLocal(s_Piece, new(X: DIV_X_INGRED_MOVE), seconds, Ease.OutQuad);
        Tween.MoveToLocal(s_HandR.Object, HAND_START_POS, 2 * seconds, Ease.InQuad);
        yield return FrameCounter.MoreThan(TEARING_INGRED_MOVE_CNT);
        eff_PT_ox.EntryEff_Heart(s_MaruData, p_CommandPosData, Praise);
        MG_Count.plusMgCnt();
        Rabbit.Do(Gesture.Cheer, Mood.Laughing);
        s_ClearNum++;
    }

    IEnumerator<Wait> Spoil()
    {
        Advice = Tip.Torn;
        ShowSize(Wrong);
        s_HandR.Piece = null;
        s_Piece.Destroy();
        s_Piece = p_NGIngredData.Copy(Object).At(0, 0, 0);
        s_Piece.GetInTree<Jelly>()!.Slap(0.7f);
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        Rabbit.Do(Gesture.Startle, Mood.Surprised);
        yield return FrameCounter.MoreThan(PRE_NG_ANIM_CNT);
        eff_Gusha.Entry(s_GushaData, qzModel_Matrix.Get_ScreenTranse(p_CommandPosData), eff_Gusha.UntilTakenAway);
    }
}
