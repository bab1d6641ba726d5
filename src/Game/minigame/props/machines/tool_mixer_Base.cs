/*
 * Shakes a mixer's body along X and makes its lid hop, each with its own frame counter that
 * OnUpdate moves on. SetWaveAnimON and SetWaveAnimOFF start and stop the body, which swings about
 * s_BaseX; SetFutaAnim does the same for the lid, which hops up from s_FutaBaseY. The lid has to
 * be put on with InitFutaModel before it can rattle. The switch is only a pose, so showing it on
 * or off starts neither movement: the caller combines these steps.
 */
using static Kelu.Game.TOOL_MIXER_FUTA_ANIM_KIND;

namespace Kelu.Game;

/// <summary>What a lid does while the machine runs: hop, also tilt, or what the game animates.</summary>
public enum TOOL_MIXER_FUTA_ANIM_KIND { NONE, Y_MOVE, LEFT_UP, ANIM, MAX }

/// <summary>A mixer with a switch, a body that shakes sideways and a lid ("futa") that rattles.</summary>
public sealed class tool_mixer_Base : Component
{
    // In frames.
    const float FUTA_SOUND_CNT = 10;
    const float FUTA_ANIM_CNT = 10;
    const float DIV_Y_FUTA_ANIM = 1;
    const float DIV_FUTA_ANIM_ROT = 5;

    public SceneObject p_MainModel = null!, p_SwitchModel = null!;
    public SceneObject p_IngredSetPosObj = null!, p_FutaSetPosObj = null!, p_FutaYajiPosObj = null!;
    public SceneObject? p_FutaSwitch, p_CutterModel;
    public string SWITCH_ANIM_NAME = "";
    /// <summary>
    /// Only handed out by its getter. The lid does not take it up by itself; a kind has to be
    /// passed to SetFutaAnim.
    /// </summary>
    public TOOL_MIXER_FUTA_ANIM_KIND p_BaseFutaAnimKind = Y_MOVE;

    /// <summary>How far the lid flies off.</summary>
    public float DIV_X_FUTA_FUTTOBI, P_Y_FUTA_FUTTOBI;

    /// <summary>
    /// Null until InitFutaModel. SetFutaAnim refuses to change the kind before that, which is why
    /// OnUpdate can rattle the lid without a null check.
    /// </summary>
    SceneObject? s_FutaModel;
    TOOL_MIXER_FUTA_ANIM_KIND s_FutaAnimKind;
    float s_FutaAnimCnt, s_FutaSoundCnt;
    float s_FutaBaseY;
    bool s_WaveFlag;
    float s_WaveCnt, s_WaveCntMax, s_WaveDiv;
    float s_BaseX;
    Animator? s_SwitchAnimData;

    public static tool_mixer_Base? GetMixerComponent(SceneObject obj) => obj.Get<tool_mixer_Base>();

    public SceneObject GetIngredSetPosObj() => p_IngredSetPosObj;

    public SceneObject GetSwitchObj() => p_SwitchModel;

    /// <summary>The lid, once <see cref="InitFutaModel"/> has put it on.</summary>
    public SceneObject? GetFutaObj() => s_FutaModel;

    public SceneObject? GetFutaSwitchObj() => p_FutaSwitch;

    public SceneObject GetFutaSetPosObj() => p_FutaSetPosObj;

    public SceneObject GetFutaYajiPosObj() => p_FutaYajiPosObj;

    public SceneObject? GetCutterObj() => p_CutterModel;

    public float GetDIV_X_FUTA_FUTTOBI() => DIV_X_FUTA_FUTTOBI;

    public float GetP_Y_FUTA_FUTTOBI() => P_Y_FUTA_FUTTOBI;

    public TOOL_MIXER_FUTA_ANIM_KIND GetBaseFutaAnimKind() => p_BaseFutaAnimKind;

    /// <summary>
    /// Puts the lid at height 0 in its holder, the value with which s_FutaBaseY starts too.
    /// </summary>
    public void InitFutaModel(SceneObject FutaModelData) =>
        s_FutaModel = FutaModelData.Copy(p_FutaSetPosObj, lid => lid.LocalPosition = Vector3.Zero);

    public void SetSwitchCollis()
    {
        qzModel_Colider.SetActive(p_SwitchModel, eCOLIDER_TYPE_DEF.eBOX, true);
        if (p_FutaSwitch != null) qzModel_Colider.SetActive(p_FutaSwitch, eCOLIDER_TYPE_DEF.eBOX, true);
    }

    public void SetFutaCollis() => qzModel_Colider.SetActive(s_FutaModel, eCOLIDER_TYPE_DEF.eBOX, true);

    public void SetSwitchON() => ShowSwitch(on: true);

    public void SetSwitchOFF() => ShowSwitch(on: false);

    /// <param name="in_WaveCntMax">The frames of a shake to and fro.</param>
    /// <param name="in_RestartFlag">Takes the present place for its rest, also if it shakes already.</param>
    public void SetWaveAnimON(float in_WaveCntMax, float in_WaveDiv, bool in_RestartFlag)
    {
        // A body in mid-shake is off its rest place, so a further call normally changes only the
        // period and width and keeps s_BaseX and the count.
        if (!s_WaveFlag || in_RestartFlag) (s_BaseX, s_WaveCnt) = (Object.LocalPosition.X, 0);
        (s_WaveCntMax, s_WaveDiv, s_WaveFlag) = (in_WaveCntMax, in_WaveDiv, true);
    }

    public void SetWaveAnimOFF()
    {
        // Without a running shake s_BaseX may be out of date, and writing it back would move the
        // body.
        if (!s_WaveFlag) return;
        (s_WaveCnt, s_WaveFlag) = (0, false);
        Object.LocalPosition = Object.LocalPosition.WithX(s_BaseX);
    }

    public void SetFutaAnim(TOOL_MIXER_FUTA_ANIM_KIND kind)
    {
        // Asking again for the present kind changes nothing, so repeated calls don't restart the
        // hop or the sound.
        if (kind == s_FutaAnimKind || s_FutaModel == null) return;
        (s_FutaAnimKind, s_FutaAnimCnt, s_FutaSoundCnt) = (kind, 0, 0);
        if (kind == NONE)
        {
            (s_FutaModel.LocalPosition, s_FutaModel.LocalAngles) = (s_FutaModel.LocalPosition.WithY(s_FutaBaseY), Vector3.Zero);
            return;
        }
        s_FutaBaseY = s_FutaModel.LocalPosition.Y;
        // The first rattle sounds at once, and Rattle repeats it every 10 frames. For ANIM it
        // sounds only here, since OnUpdate leaves that kind alone.
        SoundManager.playSEone(SE.SE_MIXER_FUTA_GATAGATA);
    }

    /// <summary>Raises the place on which the lid rests.</summary>
    public void AddFutaBaseY(float dy)
    {
        s_FutaBaseY += dy;
        // A hopping lid needs no move here, as Rattle adds its hop to the new base on the next
        // update. Under ANIM the new height shows only when the kind goes back to NONE.
        if (s_FutaAnimKind == NONE && s_FutaModel is { } lid) lid.LocalPosition = lid.LocalPosition.WithY(s_FutaBaseY);
    }

    public bool CheckButtonTouchJust(Camera? camera) => qzCommon.chkTPcellJust_Camera(p_SwitchModel, camera);

    public bool CheckButtonTouch(Camera? camera) => qzCommon.chkTPcell_Camera(p_SwitchModel, camera);

    public bool CheckFutaTouchJust(Camera? camera) => qzCommon.chkTPcellJust_Camera(s_FutaModel, camera);

    protected override void OnCreated()
    {
        s_BaseX = Object.LocalPosition.X;
        // May find no animator; ShowSwitch then does nothing.
        s_SwitchAnimData = p_SwitchModel.GetInTree<Animator>(includeInactive: true);
        ShowSwitch(on: false);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (s_WaveFlag)
        {
            s_WaveCnt = Wrap(s_WaveCnt + frames, s_WaveCntMax);
            // With a period of 8 frames and s_WaveDiv 2, count 2 gives X + 2 and count 6 gives X -
            // 2. The period divides, so it must be above 0.
            Object.LocalPosition = Object.LocalPosition.WithX(s_BaseX + s_WaveDiv * Maths.Sin(360 * s_WaveCnt / s_WaveCntMax));
        }
        if (s_FutaAnimKind is Y_MOVE or LEFT_UP) Rattle(s_FutaModel!, frames);
    }

    /// <summary>
    /// Keeps what runs over, so the rhythm doesn't slip: 9.5 + 1 with a max of 10 becomes 0.5. It
    /// takes max off only once, so a step must not be longer than max.
    /// </summary>
    static float Wrap(float count, float max) => count >= max ? count - max : count;

    void Rattle(SceneObject lid, float frames)
    {
        s_FutaSoundCnt += frames;
        if (s_FutaSoundCnt >= FUTA_SOUND_CNT)
        {
            s_FutaSoundCnt -= FUTA_SOUND_CNT;
            SoundManager.playSEone(SE.SE_MIXER_FUTA_GATAGATA);
        }
        s_FutaAnimCnt = Wrap(s_FutaAnimCnt + frames, FUTA_ANIM_CNT);
        // Half a sine turn, so the hop is never negative and the lid doesn't sink below its base:
        // 0 at count 0, 1 at count 5, and back towards 0 at 10.
        float hop = Maths.Sin(180 * s_FutaAnimCnt / FUTA_ANIM_CNT);
        lid.LocalPosition = lid.LocalPosition.WithY(s_FutaBaseY + DIV_Y_FUTA_ANIM * hop);
        if (s_FutaAnimKind == LEFT_UP) lid.LocalAngles = lid.LocalAngles.WithZ(DIV_FUTA_ANIM_ROT * hop);
    }

    /// <summary>
    /// Jumps to the end of the clip for on or to its start for off, and speed 0 holds it there.
    /// </summary>
    void ShowSwitch(bool on)
    {
        s_SwitchAnimData?.Play(SWITCH_ANIM_NAME, start: on ? 1 : 0);
        s_SwitchAnimData?.Speed = 0;
    }
}
