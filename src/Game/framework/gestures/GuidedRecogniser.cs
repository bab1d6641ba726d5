namespace Kelu.Game;

/// <summary>What the swipe, sawing and stirring recognisers share: a guide arrow.</summary>
public abstract class GuidedRecogniser : Component
{
    /// <summary>Who has held on for so long without making the gesture sees the arrow again.</summary>
    const float PatienceSeconds = 2;

    /// <summary>The guide arrow ("yaji") that shows the gesture and reacts to it.</summary>
    public MG_Line? s_YajiTask;

    public MGMULTI_NO_DEF s_MultiNo;

    /// <summary>The template of the arrow, when the recogniser made the arrow itself and so must release it.</summary>
    SceneObject? s_YajiPrefab;

    /// <summary>How long the arrow has been pale, because a finger is making the gesture.</summary>
    float? paleSeconds;

    protected static bool IsGameOver => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END);

    public MG_Line? GetYajiTask() => s_YajiTask;

    public void SetMultiNo(MGMULTI_NO_DEF in_MultiNo)
    {
        s_MultiNo = in_MultiNo;
        s_YajiTask?.EntryMultiNo(in_MultiNo);
    }

    /// <summary>Links an arrow that the game has placed, and shows it.</summary>
    public void qzPassLineCommandYaji(MG_Line? YajiTask)
    {
        s_YajiTask = YajiTask;
        Guide(INST_CHANGE_COMMAND.INST_IN);
    }

    protected sealed override void OnUpdate()
    {
        Step();
        if (paleSeconds < PatienceSeconds && (paleSeconds += Time.Delta) >= PatienceSeconds
            && s_YajiTask?.pat == INST_CHANGE_TYP.INST_LINE_OUT_HALF)
        {
            s_YajiTask.Change(INST_CHANGE_COMMAND.INST_IN);
        }
    }

    protected abstract void Step();

    protected void Guide(INST_CHANGE_COMMAND command)
    {
        bool fades = command == INST_CHANGE_COMMAND.INST_OUT_HALF;
        if (fades && paleSeconds >= PatienceSeconds)
        {
            return;
        }

        paleSeconds = fades ? paleSeconds ?? 0 : null;
        s_YajiTask?.Change(command);
    }

    /// <summary>The gesture has been made, though its arrow stays: the patience begins anew.</summary>
    protected void StayPale() => paleSeconds = paleSeconds is null ? null : 0;

    protected MG_Line CreateArrow(SceneObject? parent, SceneObject template)
    {
        s_YajiPrefab = template;
        return MG_Line.EntryWithObject(parent, template, eSYS_LAYER_DEF.eL_DEFALUT);
    }

    protected void ReleaseWithArrow()
    {
        Guide(INST_CHANGE_COMMAND.INST_OUT);
        if (s_YajiPrefab != null)
        {
            s_YajiTask?.Release();
        }

        Remove();
    }
}
