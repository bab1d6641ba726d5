namespace Kelu.Game;

/// <summary>
/// A small character that is turned like the pages of a flip book: each pose of its body and of its head is a child of the
/// model, of which one is shown. The head sits on the present body's anchor.
/// </summary>
public sealed class keluCharacter : Component
{
    /// <summary>The anchor of the head in a pose of the body.</summary>
    public const string POS_HEAD_NAME = "pos_head_00";

    const float PoseFrames = 15;

    static readonly TBL_ANIM Still = new(1, ANIM_LOOP.NONE);

    // By animation number: nothing, run, joy, cry.
    static readonly TBL_ANIM[] m_clsTblAnimList_Body00 = [default, new(3, ANIM_LOOP.GO_BACK), Still, Still];
    static readonly TBL_ANIM[] m_clsTblAnimList_Body01 = [default, new(3, ANIM_LOOP.GO), Still, Still];
    static readonly TBL_ANIM[] m_clsTblAnimList_Head00 = [default, Still, Still, Still];

    ANIM_INFO m_clsAnimInfo_Body = null!, m_clsAnimInfo_Head = null!;
    ANIM_NO_BODY m_eAnimBody;
    ANIM_NO_HEAD m_eAnimHead;
    float _bodySpeed = 1, _headSpeed = 1;
    bool _running;

    public enum CHARA_TYPE { _NONE, ICHIGO, MAX, _MAX }

    public enum ANIM_NO_BODY { NONE, RUN, JOY, CRY, MAX }

    public enum ANIM_NO_HEAD { NONE, RUN, JOY, CRY, MAX }

    /// <summary>Stay on the first pose, go round, or go forth and back.</summary>
    public enum ANIM_LOOP { NONE, GO, GO_BACK, MAX }

    public static keluCharacter Entry(SceneObject template, SceneObject? objOya) => template.Copy(objOya).Get<keluCharacter>()!;

    public void SetPos(Vector3 position) => Object.LocalPosition = position;

    public void SetRot(Vector3 angles) => Object.LocalAngles = angles;

    public void SetSca(Vector3 scale) => Object.LocalScale = scale;

    public Vector3 GetPos() => Object.LocalPosition;

    public Vector3 GetRot() => Object.LocalAngles;

    public Vector3 GetSca() => Object.LocalScale;

    public SceneObject GetObj() => Object;

    public void SetAnimBody(ANIM_NO_BODY animation) => m_eAnimBody = animation;

    /// <summary>A head needs a body that shows something.</summary>
    public void SetAnimHead(ANIM_NO_HEAD animation) => m_eAnimHead = animation;

    public void SetAnimBody_Speed(float factor) => _bodySpeed = factor;

    public void SetAnimHead_Speed(float factor) => _headSpeed = factor;

    protected override void OnStarted()
    {
        bool isDog = ReadType() == CHARA_TYPE.MAX;
        m_clsAnimInfo_Body = new(Object, "body", isDog ? m_clsTblAnimList_Body01 : m_clsTblAnimList_Body00);
        m_clsAnimInfo_Head = new(Object, "head", m_clsTblAnimList_Head00);
    }

    protected override void OnUpdate()
    {
        if (!_running)
        {
            _running = true;
            return;
        }
        if (m_eAnimBody == ANIM_NO_BODY.NONE || m_clsAnimInfo_Body.Show((int)m_eAnimBody, _bodySpeed) is not { } body) return;
        if (m_eAnimHead == ANIM_NO_HEAD.NONE || m_clsAnimInfo_Head.Show((int)m_eAnimHead, _headSpeed) is not { } head) return;
        var anchor = body.Child(POS_HEAD_NAME) ?? body;
        if (head.Parent != anchor) head.SetParent(anchor, keepWorldPose: false);
    }

    /// <summary>The number after the first underscore of the model's name: 2 is the girl, 10 the dog.</summary>
    CHARA_TYPE ReadType()
    {
        string digits = Object.Name.Split('_').ElementAtOrDefault(1) ?? "";
        if (int.TryParse(digits, out int number) && number == 10) return CHARA_TYPE.MAX;
        if (number != 2) qzDebug.Warning($"未対応値です。{number}");
        return CHARA_TYPE.ICHIGO;
    }

    readonly record struct TBL_ANIM(int m_iAnimMax, ANIM_LOOP m_eAnimLoop);

    /// <summary>The poses of a body or a head, and which of them is shown.</summary>
    sealed class ANIM_INFO
    {
        readonly TBL_ANIM[] _table;
        readonly List<SceneObject>[] _poses;
        int _animation;
        int _pose;
        float _frame;
        bool _back;

        public ANIM_INFO(SceneObject model, string part, TBL_ANIM[] table)
        {
            _table = table;
            _poses = [.. table.Select((row, animation) => Enumerable.Range(0, row.m_iAnimMax)
                .Select(pose => Find(model, $"{part}_{animation - 1:00}_{pose:00}")).OfType<SceneObject>().ToList())];
            foreach (var pose in _poses.SelectMany(poses => poses)) pose.Active = false;
        }

        /// <summary>Moves an animation on, from its start if it is another one, and returns the pose.</summary>
        public SceneObject? Show(int animation, float speed)
        {
            var before = _poses[_animation].ElementAtOrDefault(_pose);
            if (animation != _animation) (_animation, _pose, _frame, _back) = (animation, 0, 0, false);
            var poses = _poses[animation];
            if (poses.Count > 1 && IsPoseOver(speed)) Turn(_table[animation].m_eAnimLoop, poses.Count - 1);
            var now = poses.ElementAtOrDefault(_pose);
            if (now == before) return now;
            before?.Active = false;
            now?.Active = true;
            return now;
        }

        static SceneObject? Find(SceneObject model, string name)
        {
            if (model.Child(name) is { } pose) return pose;
            qzDebug.Warning($"{model.Name} has no pose {name}.");
            return null;
        }

        bool IsPoseOver(float speed)
        {
            _frame += qzSysDef.qzCOUNT_UP() * speed;
            if (_frame < PoseFrames) return false;
            _frame = 0;
            return true;
        }

        void Turn(ANIM_LOOP loop, int last)
        {
            if (loop == ANIM_LOOP.GO) _pose = _pose == last ? 0 : _pose + 1;
            if (loop != ANIM_LOOP.GO_BACK) return;
            if (_pose == last) _back = true;
            else if (_pose == 0) _back = false;
            _pose += _back ? -1 : 1;
        }
    }
}
