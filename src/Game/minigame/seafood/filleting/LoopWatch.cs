namespace Kelu.Game;

/// <summary>Notices a loop that is drawn anywhere, by how far the way of the finger has turned.</summary>
sealed class LoopWatch
{
    /// <summary>Three quarters of a turn, in pieces of this length. A sharper bend than this begins anew.</summary>
    const float EnoughDegrees = 270, PieceLength = 10, SharpestBend = 90;

    Vector2? _place;
    float? _direction;
    float _turned;

    /// <summary>To be asked in every frame.</summary>
    public bool HasLooped()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn)
        {
            (_place, _direction, _turned) = (null, null, 0);
            return false;
        }

        var way = touch.Point - (_place ??= touch.Point);
        if (way.Length() < PieceLength) return false;

        float direction = Maths.Atan2(way.Y, way.X), bend = Maths.DeltaAngle(_direction ?? direction, direction);
        _turned = MathF.Abs(bend) > SharpestBend ? 0 : _turned + bend;
        (_place, _direction) = (touch.Point, direction);
        return MathF.Abs(_turned) >= EnoughDegrees;
    }
}
