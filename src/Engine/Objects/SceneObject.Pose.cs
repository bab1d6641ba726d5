namespace Kelu.Engine;

public sealed partial class SceneObject
{
    Vector3 _localPosition;
    Quaternion _localRotation = Quaternion.Identity;
    Vector3 _localScale = Vector3.One;
    Matrix4x4 _matrix;
    bool _matrixIsCurrent;
    int _poseStamp;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set => Change(ref _localPosition, value);
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value) return;
            _localRotation = value.LengthSquared() > 1e-12f ? Quaternion.Normalize(value) : Quaternion.Identity;
            MarkMoved();
        }
    }

    /// <summary>Euler angles in degrees; they read back from 0 to 360 (see <see cref="Rotations"/>).</summary>
    public Vector3 LocalAngles
    {
        get => _localRotation.Angles;
        set => LocalRotation = Rotations.Euler(value);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set => Change(ref _localScale, value);
    }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = _parent?.PointFromWorld(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => _parent is null ? _localRotation : _parent.Rotation * _localRotation;
        set => LocalRotation = _parent is null ? value : _parent.Rotation.Inverted * value;
    }

    public Vector3 Angles
    {
        get => Rotation.Angles;
        set => Rotation = Rotations.Euler(value);
    }

    /// <summary>
    /// The scale along the object's own axes as it is seen; only an estimate below an unevenly scaled, turned parent.
    /// </summary>
    public Vector3 Scale
    {
        get => _localScale * InheritedScale;
        set => LocalScale = Divide(value, InheritedScale, fallback: _localScale);
    }

    public Vector3 Right => Rotation * Vector3.UnitX;
    public Vector3 Up => Rotation * Vector3.UnitY;
    public Vector3 Forward => Rotation * Vector3.UnitZ;

    /// <summary>From the object's own space to the world, for row vectors as System.Numerics uses them.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (!_matrixIsCurrent) WorkOutMatrix();
            return ref _matrix;
        }
    }

    /// <summary>Changes whenever the object or one of its parents has moved, turned or grown since it was last read.</summary>
    public int PoseStamp
    {
        get
        {
            if (!_matrixIsCurrent) WorkOutMatrix();
            return _poseStamp;
        }
    }

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, Matrix);

    public Vector3 PointFromWorld(Vector3 point)
    {
        var inParent = _parent?.PointFromWorld(point) ?? point;
        return Divide(_localRotation.Inverted * (inParent - _localPosition), _localScale, fallback: Vector3.Zero);
    }

    public Vector3 DirectionToWorld(Vector3 direction) => Rotation * direction;

    public Vector3 DirectionFromWorld(Vector3 direction) => Rotation.Inverted * direction;

    /// <summary>Turns the object about its own axes.</summary>
    public void Turn(Vector3 angles) => LocalRotation *= Rotations.Euler(angles);

    /// <summary>Carries the object round a line in the world.</summary>
    public void TurnAround(Vector3 point, Vector3 axis, float degrees)
    {
        var turn = Rotations.Around(axis, degrees);
        Position = point + turn * (Position - point);
        Rotation = turn * Rotation;
    }

    /// <summary>Points the object's +z at a place in the world.</summary>
    public void LookAt(Vector3 point, Vector3? up = null) => Rotation = Rotations.Looking(point - Position, up);

    Vector3 InheritedScale
    {
        get
        {
            if (_parent is null) return Vector3.One;
            Vector3 scale = _parent.Scale, x = _localRotation * Vector3.UnitX;
            Vector3 y = _localRotation * Vector3.UnitY, z = _localRotation * Vector3.UnitZ;
            if (scale.X == scale.Y && scale.Y == scale.Z) return scale;
            return new(Vector3.Dot(x * x, scale), Vector3.Dot(y * y, scale), Vector3.Dot(z * z, scale));
        }
    }

    static Vector3 Divide(Vector3 value, Vector3 scale, Vector3 fallback) => new(
        scale.X == 0 ? fallback.X : value.X / scale.X,
        scale.Y == 0 ? fallback.Y : value.Y / scale.Y,
        scale.Z == 0 ? fallback.Z : value.Z / scale.Z);

    void Change(ref Vector3 stored, Vector3 value)
    {
        if (stored == value) return;
        if (!float.IsFinite(value.X + value.Y + value.Z))
        {
            Log.Error($"{Path} can't take {value} as its position or scale.");
            return;
        }
        stored = value;
        MarkMoved();
    }

    // A stale parent has only stale children, so the walk may stop there.
    void MarkMoved()
    {
        if (!_matrixIsCurrent) return;
        _matrixIsCurrent = false;
        foreach (var child in Children) child.MarkMoved();
    }

    void WorkOutMatrix()
    {
        var local = Matrix4x4.CreateFromQuaternion(_localRotation);
        local.X *= _localScale.X;
        local.Y *= _localScale.Y;
        local.Z *= _localScale.Z;
        local.Translation = _localPosition;
        _matrix = _parent is null ? local : local * _parent.Matrix;
        _matrixIsCurrent = true;
        _poseStamp++;
    }
}
