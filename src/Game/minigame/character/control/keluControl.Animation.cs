/*
 * Plays the requested face, body, eye and mouth, and remembers in Run what was applied last.
 * CollectControllers must come first, since BuildStateIds asks those controllers for the state
 * ids; the ids must exist before ApplyRequests, which looks them up by enum value. ApplyRequests
 * compares each request with its last applied value and calls the matching Apply method, which
 * plays the state and records it.
 */
using static Kelu.Game.eKELU_ANIM_TYPE_DEF;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Face = Kelu.Game.eKELU_ANIM_FACE_DEF;
using Mecanim = Kelu.Game.qzModelAnim_Mecanim;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

// Brings the requests to the animation controllers. Only what has changed is touched, so this can run in every frame.
public sealed partial class keluControl
{
    internal const string HandControllerName = "Hand_Controller";
    internal const string EyeSuffix = "_AnimEye";
    internal const string MouthSuffix = "_AnimMouth";
    internal const string FaceSuffix = "_AnimFace";

    /// <summary>
    /// Indexed by eKELU_ANIM_TYPE_DEF; entries may be null.
    /// </summary>
    public List<Animator?> m_compAnimatorList = [];

    /// <summary>The next mouth plays even if it is one of the still ones.</summary>
    bool m_bMouthStopOff;

    /// <summary>The controllers no longer show what was applied last: the body is new, or the character was hidden.</summary>
    bool _mustReplay;

    /// <summary>
    /// Gives the body applied last, so a new request shows here only after ApplyRequests has run.
    /// </summary>
    public Body GetAnim_KeluControl_Body() => Run.m_eAnim_Body_Bk;

    public Eye GetAnim_KeluControl_Eye() => Run.m_eAnim_Eye_Bk;

    public Mouth GetAnim_KeluControl_Mouth() => Run.m_eAnim_Mouth_Bk;

    public Face GetAnim_KeluControl_Face() => Run.m_eAnim_Face_Bk;

    /// <summary>
    /// NONE has to be ruled out before the lookup, as its value lies past the end of the id list.
    /// </summary>
    public bool IsAnimEnd_KeluControl() =>
        Run.m_eAnim_Body_Bk != Body.NONE
        && Mecanim.IsEnd(ControllerOf(BODY), BodyLayer, Run.m_clsAnimBodyHash_List[(int)Run.m_eAnim_Body_Bk]);

    /// <summary>
    /// Asks about the mouth that is now wanted, which may not have been applied yet.
    /// </summary>
    public bool IsAnimEnd_Mouth() =>
        m_bStartFuncOn && Mecanim.IsEnd(ControllerOf(MOUTH), MouthLayer, Run.m_clsAnimMouthHash_List[(int)MouthToShow()]);

    public void StopAnim_KeluControl() => SetPlayingSpeed(0);

    /// <summary>
    /// Sets the speed to 1 whatever it was before the stop.
    /// </summary>
    public void ResumeAnim_KeluControl() => SetPlayingSpeed(1);

    public void SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF eAnimType, float fSpd) =>
        Mecanim.SetSpeed(ControllerOf(eAnimType), fSpd);

    public void SetTask_KeluControl_AnimFrameBody(float fNormalizeTime, eKELU_LAYER_BODY_DEF eLayer) =>
        Mecanim.SetTime(ControllerOf(BODY), (int)eLayer, BodyLayer, 0, fNormalizeTime);

    public void SetTask_KeluControl_AnimFrameHead(float fNormalizeTime, eKELU_LAYER_HEAD_DEF eLayer) =>
        Mecanim.ChangeAnim_NormalizeTime(ControllerOf(eLayer), 0, 0f, fNormalizeTime);

    public void SetTask_KeluControl_AnimStop(eKELU_LAYER_HEAD_DEF eLayer) => Mecanim.SetStop(ControllerOf(eLayer));

    /// <summary>
    /// The list is empty until CollectControllers has run, so until then the result is null.
    /// </summary>
    Animator? ControllerOf(eKELU_ANIM_TYPE_DEF type) =>
        (int)type < m_compAnimatorList.Count ? m_compAnimatorList[(int)type] : null;

    /// <summary>
    /// The two enums number the parts differently: EYE is 0 as a head layer but 2 as a controller,
    /// so a plain cast would pick the body.
    /// </summary>
    Animator? ControllerOf(eKELU_LAYER_HEAD_DEF part) => ControllerOf(part switch
    {
        eKELU_LAYER_HEAD_DEF.EYE => EYE,
        eKELU_LAYER_HEAD_DEF.MOUTH => MOUTH,
        eKELU_LAYER_HEAD_DEF.FACE => FACE,
        _ => BODY,
    });

    void SetPlayingSpeed(float speed)
    {
        foreach (var type in (ReadOnlySpan<eKELU_ANIM_TYPE_DEF>)[BODY, EYE, MOUTH]) SetKeluControl_AnimSpeed(type, speed);
    }

    void CollectControllers(SceneObject body, SceneObject head)
    {
        // The order must be that of eKELU_ANIM_TYPE_DEF, since ControllerOf uses the enum value as
        // index.
        m_compAnimatorList =
        [
            Mecanim.GetComp_Animator(body, body.Name),
            Mecanim.GetComp_Animator(body, HandControllerName),
            Mecanim.GetComp_Animator(m_clsHeadObj_Oya, head.Name + EyeSuffix),
            Mecanim.GetComp_Animator(m_clsHeadObj_Oya, head.Name + MouthSuffix),
            Mecanim.GetComp_Animator(m_clsHeadObj_Oya, head.Name + FaceSuffix),
        ];
        Mecanim.SetEnable(ControllerOf(HAND), false);
    }

    void BuildStateIds()
    {
        // An id's place in its list is the enum value, so the name tables must keep the order of
        // their enums.
        List<int> Ids(eKELU_ANIM_TYPE_DEF type, int layer, IEnumerable<string> names) =>
            [.. names.Select(name => Mecanim.GetStateHashID(ControllerOf(type), layer, name))];

        Run.m_clsAnimBodyHash_List = Ids(BODY, BodyLayer, s_strAnimBodyName.Take((int)Body.MAX));
        Run.m_clsAnimEyeHash_List = Ids(EYE, EyeLayer, s_strAnimEyeName.Take((int)Eye.MAX));
        Run.m_clsAnimMouthHash_List = Ids(MOUTH, MouthLayer, s_clsMouthTbl.Select(row => row.m_strAnimMouthName));
        Run.m_clsAnimFaceHash_List = Ids(FACE, FaceLayer, s_strAnimFaceName.Take((int)Face.MAX));
    }

    void ApplyRequests()
    {
        if (_mustReplay || m_eFace != Run.m_eAnim_Face_Bk) ApplyFace();
        if (_mustReplay || m_eBody != Run.m_eAnim_Body_Bk) ApplyBody();
        if (_mustReplay || m_eEye != Run.m_eAnim_Eye_Bk) ApplyEye();
        // A change of face alone can get here: with the mouth at NORMAL, a request for KOGE_IN00
        // makes MouthToShow give NORMAL_NO_AGO, which differs from the mouth applied last.
        if (_mustReplay || MouthToShow() != Run.m_eAnim_Mouth_Bk) ApplyMouth(MouthToShow());
        // Cleared only after all four checks, so that one replay covers every layer.
        _mustReplay = false;
    }

    Mouth MouthToShow()
    {
        if (m_eFace is not (Face.KOGE_IN00 or Face.KOGE_OUT00)) return m_eMouth;
        // On a sooty face, NONE falls back to the mouth applied last, so that this one too is
        // exchanged for its NO_AGO form.
        return (m_eMouth == Mouth.NONE ? Run.m_eAnim_Mouth_Bk : m_eMouth) switch
        {
            Mouth.NORMAL => Mouth.NORMAL_NO_AGO,
            Mouth.RESULT_GOOD => Mouth.RESULT_GOOD_NO_AGO,
            Mouth.RESULT_BAD => Mouth.RESULT_BAD_NO_AGO,
            var other => other,
        };
    }

    void ApplyFace()
    {
        Mecanim.SetTime(ControllerOf(FACE), Run.m_clsAnimFaceHash_List[(int)m_eFace], FaceLayer, 0, 0);
        Run.m_eAnim_Face_Bk = m_eFace;
    }

    void ApplyBody()
    {
        var controller = ControllerOf(BODY);
        Mecanim.SetTime(controller, Run.m_clsAnimBodyHash_List[(int)m_eBody], BodyLayer, Run.m_fBlendSpd, 0);
        // Only a change without blending cuts the Puppet.
        if (Run.m_fBlendSpd == 0) controller?.Object.Get<Puppet>()?.Cut();
        // The hand has no request of its own here: it is derived from the body and played at the
        // body controller's speed.
        Run.m_eAnim_Hand_Bk = keluControl_Hand.HandFor(m_eBody);
        m_compControl_Hand?.Play(m_eBody, Run.m_eAnim_Hand_Bk, Mecanim.GetSpeed(controller));
        Run.m_eAnim_Body_Bk = m_eBody;
    }

    void ApplyEye()
    {
        Mecanim.SetTime(ControllerOf(EYE), Run.m_clsAnimEyeHash_List[(int)m_eEye], EyeLayer, 0, 0);
        // Released on every change of eye and on a replay, so HEART applied twice does not leave
        // two effects.
        Run.m_clsEffectComp?.Release(Run.m_clsEffectObj);
        Run.m_clsEffectObj = m_eEye == Eye.HEART
            ? Attach(Run.m_clsEffectComp?.Entry(eKELU_EFFECT_DEF.HEART, (eSYS_LAYER_DEF)Object.Layer), m_clsEffectPos)
            : null;
        Run.m_eAnim_Eye_Bk = m_eEye;
    }

    void ApplyMouth(Mouth mouth)
    {
        Mecanim.SetTime(ControllerOf(MOUTH), Run.m_clsAnimMouthHash_List[(int)mouth], MouthLayer, 0, 0);
        // A still mouth is held at its start by speed 0, unless m_bMouthStopOff is set; that flag
        // counts for one mouth only and is cleared below.
        SetKeluControl_AnimSpeed(MOUTH, m_bMouthStopOff || !s_clsMouthTbl[(int)mouth].m_bAnimStop ? 1 : 0);
        m_bMouthStopOff = false;
        Run.m_eAnim_Mouth_Bk = mouth;
    }
}
