using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG046;

// Rubbing what is in the tray over the food. Only the way that the finger goes on the food counts.
sealed partial class MG046_IroiroMabusu_Command
{
    const float MABUSI_SOUND_CNT = 6, COMMAND_SMOKE_DIV = 100;
    const float RubSquash = 0.1f, HandHeight = 3;

    /// <summary>How far one must rub.</summary>
    float s_MabusiCommandLenMax;

    Vector2 _rubbed, _rubbedSincePuff, _lastTouch;
    bool s_PreTouchFlag, _isRubbing;
    float s_SoundCnt;

    void BeginRubbing(float length)
    {
        s_MabusiCommandLenMax = length;
        (_rubbed, _isRubbing) = (Vector2.Zero, false);
        s_YajiTask ??= Reminder(s_YajiObj);
        s_YajiTask.Line360_MdlPos_3D(s_IngredObj, MG_LINE_PAT_ZIGZAG, Vector3.Zero);
    }

    void Rub()
    {
        s_SoundCnt = Math.Max(s_SoundCnt - qzSysDef.qzCOUNT_UP(), 0);
        bool isOnFood = IsTouched;
        var touch = qzInput.GetTpDat().Point;
        _isHeld = isOnFood;
        if (!_isRubbing)
        {
            if (isOnFood) Grasp(touch);
            return;
        }

        if (!qzInput.IsTpDat())
        {
            LetGo();
            return;
        }

        if (isOnFood && s_PreTouchFlag) Count(Vector2.Abs(touch - _lastTouch));
        (s_PreTouchFlag, _lastTouch) = (isOnFood, touch);
        MoveHand();
    }

    void Grasp(Vector2 touch)
    {
        (_isRubbing, s_PreTouchFlag, _lastTouch, _rubbedSincePuff, s_SoundCnt) = (true, true, touch, Vector2.Zero, 0);
        Hand!.Object.Active = true;
        MoveHand();
    }

    void LetGo() => Hand!.Object.Active = _isRubbing = false;

    void Count(Vector2 way)
    {
        _rubbed += way;
        _rubbedSincePuff += way;
        s_CommandRatio = _rubbed.LengthSquared() / (s_MabusiCommandLenMax * s_MabusiCommandLenMax);
        if (_rubbedSincePuff.Length() >= COMMAND_SMOKE_DIV)
        {
            _rubbedSincePuff = Vector2.Zero;
            PuffAtTouch();
            s_IngredObj.GetInTree<Jelly>()?.Slap(RubSquash);
            if (s_SoundCnt == 0)
            {
                SoundManager.playSE(SE.SE_KYOTSU_KONA_OCHIRU);
                s_SoundCnt = MABUSI_SOUND_CNT;
            }
        }

        if (s_CommandRatio < 1) return;

        LetGo();
        Finish();
    }

    void MoveHand() => Hand!.Object.Position = PointAtTouch(HandHeight);
}
