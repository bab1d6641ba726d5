using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG368.MG368_MOVE;

namespace Kelu.MiniGames.MG368;

// What the player's hand does.
sealed partial class MG368_PanHozi
{
    public const int HOZIKURI_MAX = 30;

    const float OPEN_ANIM_CNT = 30, ONE_WAVE_CNT = 10, EFF_INTERVAL_CNT = 20;
    const float HOTYO_MOVE_X_RATO = 0.25f, ITEM_START_X = -9.35f, ITEM_END_X = 8, ITEM_MAX_Z = 5, ITEM_MIN_Z = -0.7f;
    const float DIV_X_FUTA_MOVE = 50, DIV_Y_FUTA_MOVE = 30, SIBUKI_DIV_Z = 5, WAVE_DIV = 1;

    /// <summary>The rubbing that brings out one scoop.</summary>
    const float GAME_STATUS_CHECK_HOZI_DIV = 30;

    const float SpoonHeight = 13.5f, SpoonDepth = 5, SpoonReach = 3;

    /// <summary>So far sideways in vain, and the player is told how to saw.</summary>
    const float InVain = 9;

    /// <summary>
    /// Who stays beside the pumpkin for longer is told so. A stroke that goes too far is back sooner, and so is a finger that was
    /// still where the knife had been.
    /// </summary>
    const float FramesBeside = 30;

    static readonly ParticleColors Pulp = new((Color32)Palette.Tangerine, ParticleColors.White);
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(85.68073f, new(0, 1.3f, -1.7f), new(290, 0, 0));

    bool s_TouchFlag, _isAcross;
    float s_EffCnt, s_DivZ, _sideways, _besideFrames;
    int s_PreSign;
    Vector3 s_PrePos, s_CommandDiv;
    task_ModelWarning? s_WaveTask;

    /// <summary>Whether the top is off. Only the way to and fro counts.</summary>
    bool Saw()
    {
        s_EffCnt = MathF.Max(s_EffCnt - qzSysDef.qzCOUNT_UP(), 0);
        if (Finger() is not { } finger)
        {
            s_TouchFlag = false;
            return false;
        }

        var knife = Knife.LocalPosition;
        if (!s_TouchFlag)
        {
            if (!qzCommon.chkTPcell_Camera(Knife, p_Camera)) return false;
            (s_TouchFlag, s_DivZ, s_PrePos) = (true, knife.Z - finger.Z, finger);
            return false;
        }

        // At each end the finger slips along the knife, which comes back with it at once.
        float z = Math.Clamp(finger.Z + s_DivZ, ITEM_MIN_Z, ITEM_MAX_Z), travel = MathF.Abs(z - knife.Z);
        s_DivZ = z - finger.Z;
        float aside = MathF.Abs(finger.X - s_PrePos.X), advance = travel * HOTYO_MOVE_X_RATO;
        _sideways = travel > aside ? 0 : _sideways + aside;
        _isAcross = _sideways > InVain;
        s_PrePos = finger;
        if (travel == 0) return false;

        Knife.LocalPosition = new(knife.X + advance, knife.Y, z);
        s_IngredData.SetCutAnimRatio(Maths.InverseLerp(ITEM_START_X, ITEM_END_X, knife.X + advance));
        Splash(z > knife.Z ? 1 : -1);
        return knife.X + advance >= ITEM_END_X;
    }

    void Splash(int sign)
    {
        if (sign != s_PreSign || s_EffCnt == 0)
        {
            var place = new Vector3(0, 0, Chance.Range(-SIBUKI_DIV_Z, SIBUKI_DIV_Z));
            effPT_Sibuki_EX.Entry(s_SibukiParticle, Knife, eEFF_SIBUKI_TYPE._03_00, default, default, place, true);
            SoundManager.playSEone(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO);
            s_EffCnt = EFF_INTERVAL_CNT;
        }

        s_PreSign = sign;
    }

    /// <summary>The lid flies off to one side, the knife after it, and the camera looks in.</summary>
    IEnumerator<Wait> Open()
    {
        s_MoveFlag = OPEN_ANIM;
        s_IngredData.ChangeOutFutaObj();
        p_EffectTask.EntryPTLightEx(s_IngredData.p_ItemLocator);
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA, OPEN_ANIM_CNT);
        var lid = s_IngredData.p_FutaObj;
        for (float count = 0; count < OPEN_ANIM_CNT;)
        {
            count = MathF.Min(count + qzSysDef.qzCOUNT_UP(), OPEN_ANIM_CNT);
            float share = count / OPEN_ANIM_CNT;
            lid.LocalPosition = new(DIV_X_FUTA_MOVE * share, DIV_Y_FUTA_MOVE * Maths.Sin(90 * share), lid.LocalPosition.Z);
            Knife.LocalPosition = Knife.LocalPosition.WithX(ITEM_END_X - DIV_X_ITEM_OUT * share);
            yield return Wait.Frame;
        }

        lid.Active = Knife.Active = false;
        Spoon.At(0, SpoonHeight, 0);
        s_YajiZigData.Line360_MdlPosOfs_3D(_food, ZIG_YAJI_POS, MG_LINE_PAT_ZIGZAG, Vector3.Zero);
        (s_MoveFlag, s_TouchFlag) = (HOZI_COMMAND, false);
    }

    /// <summary>Whether all of the inside is out.</summary>
    bool Scoop()
    {
        bool isOnFood = qzCommon.chkTPcell_Camera(_food, p_Camera);
        Dig(isOnFood);
        _besideFrames = !isOnFood && qzInput.IsTpDat() ? _besideFrames + qzSysDef.qzCOUNT_UP() : 0;
        if (!isOnFood || Finger() is not { } finger)
        {
            s_TouchFlag = false;
            return false;
        }

        if (!s_TouchFlag)
        {
            (s_TouchFlag, s_PrePos) = (true, finger);
            return false;
        }

        // What counts is how far the finger is from where the last scoop ended, and for how long.
        s_CommandDiv += Vector3.Abs(finger - s_PrePos) * qzSysDef.qzCOUNT_UP();
        if (s_CommandDiv.Length() < GAME_STATUS_CHECK_HOZI_DIV) return false;
        s_CommandDiv = Vector3.Zero;
        s_HozikuriNum++;
        ThrowOut(s_PrePos.AngleTo(finger));
        s_PrePos = finger;
        return s_HozikuriNum == HOZIKURI_MAX;
    }

    /// <summary>
    /// The spoon waits over the opening. It goes where the finger is, as far as the opening lets it, and deeper and deeper.
    /// </summary>
    void Dig(bool isOnFood)
    {
        Spoon.Active = isOnFood || !qzInput.IsTpDat();
        if (Finger(SpoonHeight) is not { } finger) return;
        float reach = finger.WithY(0).Length();
        Spoon.LocalPosition = (finger * MathF.Min(SpoonReach / MathF.Max(reach, 0.01f), 1))
            .WithY(SpoonHeight - SpoonDepth * s_HozikuriNum / HOZIKURI_MAX);
    }

    void ThrowOut(float angle)
    {
        s_IngredData.SetIngredAnim(Object);
        s_IngredData.SetHoziAnimRatio((float)s_HozikuriNum / HOZIKURI_MAX);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        Pulp.ApplyTo(effPT_Powder_EX.Entry(
            s_PowderParticle, _food, eEFF_POWDER_TYPE._26_00, default, default, Spoon.LocalPosition.WithY(ZIG_YAJI_POS.Y), true));
        s_WaveTask ??= task_ModelWarning.Entry(_food);
        s_WaveTask!.Set_SE(SE.SE_MAX);
        s_WaveTask.Set_MoveLen(WAVE_DIV * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle)));
        s_WaveTask.Set_Frame(ONE_WAVE_CNT, 1);
        s_WaveTask.Set_Mode(eMODELWARNING_MODE.START);
    }

    /// <summary>Where a finger is on the table, or so high above it.</summary>
    Vector3? Finger(float height = 0)
    {
        if (!qzInput.IsTpDat()) return null;
        var touch = qzInput.GetTpDat().Point;
        var hit = qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.X, touch.Y, new(0, height, 0));
        return hit.m_bResult ? hit.m_vec3HitPosition : null;
    }
}
