namespace Kelu.MiniGames.MG334;

// The skewer in the hand, and how the next one comes.
sealed partial class MG334_SoakingTare
{
    /// <summary>Which pieces are on a skewer, as far as there are places for them.</summary>
    static readonly int[][] SoaingTareIngredPatarn = [[0, 0, 0, 0], [0, 1, 0, 1], [2, 0, 1, 3]];

    MG334_SoakingTare_Ingred[] s_IngredTask = [];
    SceneObject _skewer = null!, _surface = null!;
    int[] _pattern = [];

    /// <summary>What is on the skewers that wait, in the order in which they come.</summary>
    int[][] _waiting = [];

    /// <summary>The height of the sauce.</summary>
    float s_WaterY;

    /// <summary>The middle of the food.</summary>
    SceneObject Middle => s_IngredTask[(s_IngredTask.Length - 1) / 2].Object;

    int[] DrawPattern() =>
        SoaingTareIngredPatarn[Chance.Range(0, SoaingTareIngredPatarn.Length)][..s_GameData.OneKusiIngredNum];

    void LayOutSkewers()
    {
        _waiting = Array.ConvertAll(Waiting, _ => DrawPattern());
        foreach (var (place, pattern) in Waiting.Zip(_waiting))
            Skewers.Lying(pattern, isCoated: false).SetParent(place, keepWorldPose: false);
    }

    void BringSkewer(int[] pattern)
    {
        foreach (var piece in s_IngredTask) piece.Release();
        (_pattern, _comment) = (pattern, null);
        var stick = _skewer.Get<tool_kusi_02>()!;
        s_IngredTask = [.. _pattern.Select((kind, place) => MG334_SoakingTare_Ingred.SetInit(
            s_GameData.IngredData[kind], stick.GetLocatoObj(place)!, s_WaterY, _surface, Object))];
        DippingHand.Stain(Hand, Color.White);
        _skewer.Active = Hand.Active = true;
        SetHeight(P_Y_SOAKING_TARE_HAND_START);
        s_IngredMove = MG_IngredMove.Entry(Hand, eINGRED_MOVE_MODE.IN)!;
    }

    IEnumerator<Wait> ChangeSkewer()
    {
        bool isDone = _skewer.Active;
        if (isDone)
        {
            ReturnCamera(SOAKING_TARE_OK_CAMERA_CNT);
            LayDown();
        }

        yield return Leave(MG_IngredMove.Entry(Hand, eINGRED_MOVE_MODE.OUT, isDone ? p_IngredMoveData : null)!);
        if (isDone)
        {
            if (IsOver) yield break;
            Waiting[s_PlayNum - 1].Active = false;
        }

        // One that fell into the sauce is replaced from elsewhere.
        BringSkewer(isDone ? _waiting[s_PlayNum - 1] : DrawPattern());
        yield return Leave(s_IngredMove!);
        yield return FrameCounter.Frames(SOAKING_TARE_NEXT_DATA_SET_CNT);
    }

    /// <summary>The skewer hops out of the hand onto the tray.</summary>
    void LayDown()
    {
        var skewer = Skewers.Lying(_pattern, isCoated: true).At(_skewer.Position).Turned(-90, 0, 0);
        Finished.Take(skewer).SetAutoKill();
        Tween.TurnToLocal(skewer, Vector3.Zero, MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE);
        _skewer.Active = false;
    }

    Wait Leave(MG_IngredMove hop)
    {
        return Wait.For(StartRoutine(End()));

        IEnumerator<Wait> End()
        {
            yield return Wait.Until(hop.Finish);
        }
    }
}
