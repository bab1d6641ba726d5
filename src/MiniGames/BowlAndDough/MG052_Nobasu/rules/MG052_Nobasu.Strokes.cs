namespace Kelu.MiniGames.MG052;

// The rolling pin follows the finger that holds the dough. Strokes alternate, and each goes over half the dough at least.
sealed partial class MG052_Nobasu
{
    const float ONE_COMMAND_ANIM_CNT = 5;

    /// <summary>A stroke that turns back after this share of its way was too short; less is a tremble.</summary>
    const float Noticeable = 0.3f;

    bool s_TouchFlag, _wasShort;
    float s_CommandStartZ, _reach;

    /// <summary>How far the finger has been both ways since it took the pin.</summary>
    float _least, _most;

    /// <summary>The finger's whole way, to and fro, before the first stroke.</summary>
    float _wayToFirst;

    /// <summary>The way of the last stroke that counted, or 0.</summary>
    int s_PreCommandSign;

    float Along { set => _pin.Object.LocalPosition = _pin.Object.LocalPosition.WithZ(value); }

    void CommandFunc()
    {
        var touch = qzInput.GetTpDat();
        if (!s_TouchFlag) TryGrab(touch);
        else if (touch.m_bTouchOn) Follow(touch);
        else s_TouchFlag = false;
    }

    void TryGrab(TPData touch)
    {
        if (!touch.m_bTouchOn || !qzCommon.chkTPcell_Camera(s_IngredObj, p_Camera)) return;

        (s_TouchFlag, s_PreCommandSign, _reach, _wayToFirst) = (true, 0, 0, 0);
        _pin.Object.Active = true;
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        Along = _least = _most = PlaceOf(touch).Z;
    }

    void Follow(TPData touch)
    {
        float half = s_IngredTask.GetNowCommandDiv(), place = PlaceOf(touch).Z;
        if (!qzCommon.chkTPcell_Camera(s_IngredObj, p_Camera)) place = place < s_IngredObj!.LocalPosition.Z ? -half : half;
        if (s_PreCommandSign == 0)
        {
            StartFurthestFrom(place);
            _wayToFirst += MathF.Abs(place - _pin.Object.LocalPosition.Z);
            _wasShort |= _wayToFirst > 2 * half;
        }

        Along = place;
        float way = s_CommandStartZ - place;
        int sign = way < 0 ? -1 : 1;
        if (sign == s_PreCommandSign)
        {
            // It turns back here, or goes on beyond what has counted.
            _wasShort |= _reach > Noticeable * half;
            (s_CommandStartZ, _reach) = (place, 0);
        }
        else if (MathF.Abs(way) < half) _reach = Math.Max(_reach, MathF.Abs(way));
        else CountStroke(sign, place);
    }

    /// <summary>The first stroke may begin with a swing in the other way: it counts from where that ended.</summary>
    void StartFurthestFrom(float place)
    {
        (_least, _most) = (Math.Min(_least, place), Math.Max(_most, place));
        s_CommandStartZ = place - _least > _most - place ? _least : _most;
    }

    void CountStroke(int sign, float place)
    {
        (s_PreCommandSign, s_CommandStartZ, _reach, _wasShort) = (sign, place, 0, false);
        s_OneCommandCnt++;
        s_MeterCnt++;
        p_MeterTask?.Set(s_MeterCnt, 2);
        SoundManager.playSE(SE.SE_KIJI_NOBASU);
        s_IngredTask.SetSizeChangeAnim(s_OneCommandCnt / (float)s_OneCommandMax, ONE_COMMAND_ANIM_CNT);
    }

    /// <summary>Where a touch meets the table, from the game's origin.</summary>
    Vector3 PlaceOf(TPData touch) => Object.PointFromWorld(
        qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, Object.Position).m_vec3HitPosition);
}
