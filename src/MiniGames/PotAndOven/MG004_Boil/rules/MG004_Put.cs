/*
 * Runs one put-in task as a chain of steps; each update moves it on by one step at most.
 * BringCandidates shuffles the three and brings them in along with the sample, then Ask, TakeHold,
 * Drag and LetGo repeat until the right one is dropped at the pot. Success goes through Pour,
 * Celebrate and PutAway to the end, a wrong choice through Reject and OfferAgain back to Ask. On
 * failure GiveUp leaves the loop. Index 0 is the right ingredient in both arrays of ingredients;
 * m_iPositionNumber alone says where it stands.
 */
using static Kelu.MiniGames.MG004.MG004_Put.Step;

namespace Kelu.MiniGames.MG004;

/// <summary>
/// Putting the right ingredient in. It is shown beside the pot; the player drags the same one of three into the pot. A wrong
/// one bounces off and only costs time.
/// </summary>
sealed class MG004_Put : MG004_Action
{
    /// <summary>
    /// The order counts: Advice takes every step up to c_iProc_Move as the time for Tip.Put, so a
    /// step added among the first four shows that tip as well.
    /// </summary>
    internal enum Step
    {
        c_iProc_IngredReady, c_iProc_IngredIntoWait, c_iProc_TouchWait, c_iProc_Move, c_iProc_DirectionOk_Pre,
        c_iProc_DirectionOk_In, c_iProc_DirectionOk_EfApp, c_iProc_DirectionOk_Wait, c_iProc_DirectionNg_Pre,
        c_iProc_DirectionNg, c_iProc_DirectionNg_Return, c_iProc_WaitCorrectIn, c_iProc_WaitCorrectIn2, c_iProc_End,
    }

    /// <summary>
    /// NoneSelected has to stay -1, which is what Array.FindIndex returns in TakeHold when nothing
    /// is touched.
    /// </summary>
    const int sc_iIngredMax = 3, NoneSelected = -1, Swaps = 10;
    const float c_fIngredAppFrame = 12, c_fIngredAppHeight = 0, c_fInputOkLength = 10, c_fHeightIngredReturn = 5;
    const float NearestZ = 1;

    /// <summary>What is let go on the rim of the pot goes in, too.</summary>
    const float RimWidth = 1;
    public const float c_fInIngredAnimSpd = 2;
    const SE c_seMove = SE.SE_SASAGAKI, c_seOku = SE.SE_JYOUCHU_SOZAI_OKU, c_seMotsu = SE.SE_1ST_FINGER_TEST;

    public static readonly Vector3 c_vec3IntoPosition = new(-5, 15, 2);

    /// <summary>Where the three are offered, seen from the stove.</summary>
    public static readonly Vector3[] t_IngredAppPositionTbl = [new(10, 15, 15), new(0, 15, 17), new(-10, 15, 15)];

    static readonly Vector3[] t_IngredInitPositionTbl = [new(20, 15, 45), new(0, 15, 50), new(-20, 15, 45)];

    /// <summary>The right one comes first.</summary>
    public SceneObject[] m_resIngreds = [];

    /// <summary>The game is lost, so that nothing goes in any more.</summary>
    public bool m_bFailureAllEnd;

    /// <summary>
    /// Maps each ingredient to its slot in the two place tables. With [2, 0, 1] the right one,
    /// index 0, stands in slot 2 at (-10, 15, 15).
    /// </summary>
    readonly int[] m_iPositionNumber = [0, 1, 2];
    readonly MG_InIngredAnim[] m_cmpInIngreds = new MG_InIngredAnim[sc_iIngredMax];
    Step m_iProc;
    int m_iSelectNumber = NoneSelected;
    MG004_Put_CorrectIngred m_cmpCorrectIngred = null!;
    task_ModelCircleJump m_cmpMove = null!;

    public override Tip? Advice => m_iProc switch
    {
        <= c_iProc_Move => Tip.Put,
        c_iProc_DirectionNg_Pre or c_iProc_DirectionNg or c_iProc_DirectionNg_Return => Tip.Wrong,
        _ => null,
    };

    public bool IsWaiting => m_iProc == c_iProc_TouchWait;

    public bool IsDragging => m_iProc == c_iProc_Move;

    /// <summary>The three on offer, the right one first.</summary>
    public IReadOnlyList<MG_InIngredAnim> Candidates => m_cmpInIngreds;

    /// <summary>
    /// Works only while something is selected; with NoneSelected the index would be -1 and throw.
    /// </summary>
    SceneObject Held => m_cmpInIngreds[m_iSelectNumber].Object;

    public override bool IsEnd() => m_iProc == c_iProc_End;

    public override void Release()
    {
        m_cmpCorrectIngred.Release();
        foreach (var candidate in m_cmpInIngreds) candidate.Release();
        base.Release();
    }

    protected override void OnUpdate()
    {
        // The or-pattern belongs to m_iProc as a whole, so each of these steps needs m_bFailure
        // too. While the three are still coming in, a failure waits for c_iProc_TouchWait; once
        // the right one is let go in the pot, it no longer counts here.
        if (m_bFailure && m_iProc is c_iProc_TouchWait or c_iProc_Move or c_iProc_DirectionNg_Pre or c_iProc_DirectionNg
            or c_iProc_DirectionNg_Return)
        {
            m_iProc = GiveUp();
            return;
        }

        // Repeats on each update of the pouring once something has come out, including the one in
        // which the animation ends, since the step changes only below.
        if (m_iProc == c_iProc_DirectionOk_In && m_cmpInIngreds[0].Poured > 0) Game.TakeIn();
        m_iProc = m_iProc switch
        {
            c_iProc_IngredReady => BringCandidates(),
            c_iProc_IngredIntoWait when m_cmpCorrectIngred.IsWait() => Ask(),
            c_iProc_TouchWait => TakeHold(),
            c_iProc_Move => Drag(),
            c_iProc_DirectionOk_Pre when m_cmpMove.IsEnd() => Pour(),
            c_iProc_DirectionOk_In when m_cmpInIngreds[0].IsEnd() => Celebrate(),
            c_iProc_DirectionOk_EfApp when HasWaited(c_fAppEfPtFrame) => PutAway(),
            c_iProc_DirectionOk_Wait when HasWaited(c_fIngredAppFrame) => c_iProc_End,
            c_iProc_DirectionNg_Pre => Reject(),
            c_iProc_DirectionNg when HasWaited(eff_Gusha.EFF_FRAME_DEF) => OfferAgain(),
            c_iProc_DirectionNg_Return when HasWaited(c_fIngredAppFrame) => Ask(),
            c_iProc_WaitCorrectIn when HasWaited(4 * c_fIngredAppFrame) => TakeIn(),
            c_iProc_WaitCorrectIn2 when m_cmpCorrectIngred.IsWait() => c_iProc_End,
            _ => m_iProc,
        };
    }

    /// <summary>
    /// Swapping in place keeps every slot number exactly once, so no two ingredients share a place.
    /// Swapping a slot with itself changes nothing.
    /// </summary>
    static void Shuffle(int[] slots)
    {
        for (int i = 0; i < Swaps; i++)
        {
            var (one, other) = (Chance.Range(0, slots.Length), Chance.Range(0, slots.Length));
            (slots[one], slots[other]) = (slots[other], slots[one]);
        }
    }

    static task_ModelCircleJump Move(
        SceneObject model, Vector3 place, float height = c_fIngredAppHeight, bool removesItself = true) =>
        task_ModelCircleJump.Entry(model, place, height, c_fIngredAppFrame, Upwards, removesItself);

    Step BringCandidates()
    {
        Shuffle(m_iPositionNumber);
        for (int i = 0; i < sc_iIngredMax; i++)
        {
            m_cmpInIngreds[i] = MG_InIngredAnim.Hold(
                m_resIngreds[i], Game.Stove, t_IngredInitPositionTbl[m_iPositionNumber[i]], c_fInIngredAnimSpd);
            m_cmpInIngreds[i].MakeTouchable();
        }

        SendAll(t_IngredAppPositionTbl);
        m_cmpCorrectIngred = MG004_Put_CorrectIngred.Entry(m_resIngreds[0], Game.m_resDai, Game.m_resPtLight_Circle, Game.Stove);
        // Has to come before the wait on IsWait(): a new sample rests outside, which already
        // counts as waiting. Its move takes 12 frames like those of the three, so one check serves
        // for all.
        m_cmpCorrectIngred.SetGo2In();
        SoundManager.playSE(c_seMove);
        return c_iProc_IngredIntoWait;
    }

    void SendAll(Vector3[] places)
    {
        for (int i = 0; i < sc_iIngredMax; i++) Move(m_cmpInIngreds[i].Object, places[m_iPositionNumber[i]]);
    }

    Step Ask()
    {
        m_iSelectNumber = NoneSelected;
        return c_iProc_TouchWait;
    }

    Step TakeHold()
    {
        m_iSelectNumber = Array.FindIndex(m_cmpInIngreds, static candidate => qzCommon.chkTPcell(candidate.Object));
        if (m_iSelectNumber == NoneSelected)
        {
            // What is shown beside the pot can't be taken itself.
            if (qzCommon.chkTPcellJust(m_cmpCorrectIngred.Object)) Caption.Say(Tip.Wrong);
            return c_iProc_TouchWait;
        }

        // The held one changes layer for the drag; LetGo and GiveUp, the two ways out of it, set
        // the default layer again.
        Held.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        for (int i = 0; i < sc_iIngredMax; i++)
            if (i != m_iSelectNumber) Move(m_cmpInIngreds[i].Object, t_IngredInitPositionTbl[m_iPositionNumber[i]]);

        SoundManager.playSE(c_seMotsu);
        return c_iProc_Move;
    }

    Step Drag()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return LetGo();

        var hit = qzScreenUtil.qzGetPointOnSquare(m_cmpCamera, touch.Point.X, touch.Point.Y, Game.m_objLinkedPutIngredMove);
        if (!hit.m_bResult) return c_iProc_Move;

        // The stove's offset is taken off because the ingredients are placed relative to it. Z is
        // held at 1 or more, so -4 becomes 1.
        var place = hit.m_vec3HitPosition - Game.Stove.LocalPosition;
        Held.LocalPosition = place with { Z = MathF.Max(place.Z, NearestZ) };
        return c_iProc_Move;
    }

    Step LetGo()
    {
        Held.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        // Height is ignored and the limit is 10 + 1. At (6, 15, 8) the distance is 10 and it goes
        // in; the offered places lie 17 to 18 away, so one let go there is put down.
        if (Held.LocalPosition.WithY(0).Length() > c_fInputOkLength + RimWidth) return PutDown();
        if (m_iSelectNumber != 0) return c_iProc_DirectionNg_Pre;

        Game.m_cmpLinkedCommandBar.keluSetCurrentCmdOK();
        Caption.ReportSuccess();
        m_cmpMove = Move(Held, c_vec3IntoPosition, removesItself: false);
        m_cmpCorrectIngred.SetGo2Out();
        return c_iProc_DirectionOk_Pre;
    }

    Step PutDown()
    {
        SoundManager.playSE(c_seOku);
        for (int i = 0; i < sc_iIngredMax; i++)
        {
            // The two not held may still be on their way out, and a running jump would carry them
            // off again after their place is set.
            foreach (var move in m_cmpInIngreds[i].Object.GetAll<task_ModelCircleJump>()) move.Release();
            m_cmpInIngreds[i].Object.LocalPosition = t_IngredAppPositionTbl[m_iPositionNumber[i]];
        }

        return Ask();
    }

    Step Pour()
    {
        m_cmpMove.Release();
        m_cmpInIngreds[0].Set_AnimStart(true);
        MG_IngredName.SetIngredName_RecpeTbl();
        return c_iProc_DirectionOk_In;
    }

    Step Celebrate()
    {
        Praise();
        return c_iProc_DirectionOk_EfApp;
    }

    /// <summary>
    /// Only the way through GiveUp comes here, after a fixed 4 * 12 = 48 frames;
    /// c_iProc_WaitCorrectIn2 then waits until the sample has left.
    /// </summary>
    Step TakeIn()
    {
        Game.TakeIn();
        return c_iProc_WaitCorrectIn2;
    }

    Step PutAway()
    {
        Move(m_cmpInIngreds[0].Object, t_IngredInitPositionTbl[m_iPositionNumber[0]], c_fHeightIngredReturn);
        m_cmpCorrectIngred.SetGo2Out();
        return c_iProc_DirectionOk_Wait;
    }

    Step Reject()
    {
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        var seen = qzModel_Matrix.Get_ScreenTranse(m_cmpCamera, flatCamera, Held.Position);
        eff_Gusha.Entry(Game.m_resEfBad, seen.WithZ(defineApl.Z_EFF), eff_Gusha.UntilTakenAway, eEF_GUSHA_DIRECT.AUTO);
        return c_iProc_DirectionNg;
    }

    Step OfferAgain()
    {
        // All three go back, also the two that TakeHold sent away. The next step waits 12 frames,
        // as long as the jump takes, before anything can be touched.
        SendAll(t_IngredAppPositionTbl);
        return c_iProc_DirectionNg_Return;
    }

    Step GiveUp()
    {
        // In c_iProc_TouchWait nothing is selected, and Held would fail.
        if (m_iSelectNumber != NoneSelected) Held.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        // Failure can cut a wait short, so the counter starts afresh for the next one.
        m_fCounter = 0;
        SendAll(t_IngredInitPositionTbl);
        if (m_bFailureAllEnd)
        {
            m_cmpCorrectIngred.SetGo2Out();
            return c_iProc_End;
        }

        m_cmpCorrectIngred.SetInto();
        MG_IngredName.SetIngredName_RecpeTbl();
        return c_iProc_WaitCorrectIn;
    }
}
