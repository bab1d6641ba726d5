/*
 * Runs one cat as a chain of steps, of which Run advances the current one once a frame: Appear,
 * Expand, Wait, then Eat and back to Wait for as long as fish are missing, and at last Fade, Exit
 * and End. SetEat starts a bite from outside, and Swallow or GetCross decides how the visit ends.
 * The timed steps share the counter _frames, while m_fWaitCnt holds the time waited and grows in
 * Wait alone. The cat doesn't remove itself: its owner looks at IsGone and then calls Leave.
 */
namespace Kelu.MiniGames.MG613;

/// <summary>
/// A cat that comes up behind the fence, says how many fish it wants, eats them one by one and leaves: happy, or in a huff when
/// it had to wait too long. Its game runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG613_FeedCat_Cat : Component
{
    const float START_HEIGHT = -85, WaitHeight = -4.2f, MOVE_FRAME = 15, APPEAR_EXPAND_FRAME = 5, FadeFrames = 5;
    const float WAIT_EAT_FRAME = 4, HAND_ANIM_FRAME = 10, HAND_ANIM_FRAME_MIN = 4, HuffFrames = 15;

    /// <summary>Arms this short don't reach over the fence, and a cat on its way keeps them behind it for so long.</summary>
    const float ShortArms = 0.45f, ArmsBehind = 0.8f;

    /// <summary>With so many fish to wait for, its head gets faster only bit by bit.</summary>
    const int BigWish = 5;

    static readonly Vector3[] CAT_LINE_POS = [new(0, 4, -5), new(40, 4, -5), new(-40, 4, -5)];

    /// <summary>
    /// Tilts the whole cat, not just its head, as the angle is set on the root.
    /// </summary>
    static readonly float[] HEAD_ANGLE = [0, -3.2f, 3.2f];

    CatBalloon _balloon = null!;
    LivingModel _figure = null!;
    SceneObject _head = null!;
    SceneObject[] _arms = [];
    CatPatience _patience;
    Vector3 _neck;
    eff_Gusha? m_tkFailed;
    Step _step;
    int m_nEatNum;
    float _frames, m_fWaitCnt, m_fWaitCntNum = 1, m_fHandCnt, m_fHandFrame = HAND_ANIM_FRAME, m_fAddHandY = 1, _bobFrom;

    /// <summary>
    /// Appear must stay first, since a new cat starts with the default value of _step.
    /// </summary>
    enum Step { Appear, Expand, Wait, Eat, Fade, Exit, End }

    public SceneObject? CrushMark { get; set; }

    public CatKind Kind { get; private set; }

    public int Line { get; private set; }

    /// <summary>Its points have been given.</summary>
    public bool IsRated { get; set; }

    public bool IsFailed { get; private set; }

    /// <summary>
    /// True from the last bite until the owner sets IsRated, so that a cat is rewarded once
    /// although it stays on for several frames.
    /// </summary>
    public bool IsServed => m_nEatNum == 0 && !IsRated;

    public bool IsWaiting => _step == Step.Wait;

    public bool IsGone => _step == Step.End;

    /// <summary>How long it will still wait.</summary>
    public float FramesLeft => _patience.Frames - m_fWaitCnt;

    /// <summary>In the world.</summary>
    public Vector3 Mouth => _figure.Object.PointToWorld(CatArt.Mouth);

    public static MG613_FeedCat_Cat Entry(
        SceneObject parent, SceneObject balloons, CatKind kind, CatPatience patience, int line)
    {
        var root = parent.AddChild("Cat", CAT_LINE_POS[line] with { Y = START_HEIGHT });
        root.LocalAngles = new(0, 0, HEAD_ANGLE[MGMaker.GetRand(HEAD_ANGLE.Length)]);
        var figure = CatArt.Build(root, kind);
        var head = figure.Object.Descendant("Head")!;
        SoundManager.playSEone(SE.SE_IKA_MAMORU_CAT);
        return root.Add(new MG613_FeedCat_Cat
        {
            Kind = kind, Line = line, _patience = patience, m_nEatNum = patience.Fish, _figure = figure,
            _arms = [figure.Object.Descendant("LeftArm")!, figure.Object.Descendant("RightArm")!],
            _head = head, _neck = head.LocalPosition, _balloon = CatBalloon.Build(balloons, patience.Fish),
        });
    }

    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Rate()
    {
        var rating = _patience.Rate(m_fWaitCnt);
        return (rating, _patience.Points(Kind, rating));
    }

    /// <summary>It will wait for as long as it takes.</summary>
    public void StopClock() => m_fWaitCntNum = 0;

    /// <summary>Follows a fish with its eyes.</summary>
    public void Watch(Vector3? fish) => _figure.LooksAt = fish;

    /// <summary>Takes a fish.</summary>
    public void SetEat()
    {
        // To be called only while IsWaiting, as the step isn't checked here. The clock stands
        // still during the bite, because only Wait advances it.
        SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
        _figure.Do(Gesture.Munch, Mood.Surprised, seconds: WAIT_EAT_FRAME / qzSysDef._FPS_UPDATE);
        (_step, _frames) = (Step.Eat, 0);
    }

    public void Leave()
    {
        // The balloon hangs under another parent than the cat, so it wouldn't go with it.
        _balloon.Object.Destroy();
        Object.Destroy();
    }

    public void Run()
    {
        switch (_step)
        {
            case Step.Appear:
                if (!Move(START_HEIGHT, WaitHeight, Ease.OutBack)) break;
                // The balloon doesn't follow the cat, so it's placed only now that the cat has
                // stopped rising.
                _balloon.MoveTo(_figure.Object.PointToWorld(CatArt.Crown));
                (_step, _frames) = (Step.Expand, 0);
                break;
            case Step.Expand:
                _frames += qzSysDef.qzCOUNT_UP();
                _balloon.Show(MathF.Min(_frames / APPEAR_EXPAND_FRAME, 1));
                if (_frames >= APPEAR_EXPAND_FRAME) _step = Step.Wait;
                break;
            case Step.Wait: Wait(); break;
            // The condition itself advances the counter. Until it's reached no case matches, and
            // the cat just goes on chewing.
            case Step.Eat when FrameCounter.Reaches(ref _frames, 2 * WAIT_EAT_FRAME): Swallow(); break;
            case Step.Fade:
                _frames += qzSysDef.qzCOUNT_UP();
                _balloon.Show(1 - MathF.Min(_frames / FadeFrames, 1));
                if (_frames >= FadeFrames) (_step, _frames) = (Step.Exit, 0);
                break;
            // Move stands first so that it runs every frame, even while the effect is still
            // playing. A happy cat has no effect: null != false is true, and it's gone as soon as
            // it is down.
            case Step.Exit when Move(WaitHeight, START_HEIGHT, Ease.InQuad) && m_tkFailed?.IsEnd() != false:
                m_tkFailed?.Release();
                _step = Step.End;
                break;
        }
    }

    /// <summary>Whether it has got there.</summary>
    bool Move(float from, float to, Ease ease)
    {
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), MOVE_FRAME);
        // The share of the way that it is up, on the way down too. The arms change length only in
        // the top fifth: 0.45 at 0.8, 0.725 at 0.9 and full at 1. So they stretch in the last 3 of
        // 15 frames when it comes, and shrink in the first 3 when it goes.
        float share = _frames / MOVE_FRAME, up = from < to ? share : 1 - share;
        Object.LocalPosition = Object.LocalPosition with { Y = float.Lerp(from, to, ease.At(share)) };
        foreach (var arm in _arms)
            arm.LocalScale = new(1, 1, float.Lerp(ShortArms, 1, Maths.InverseLerp(ArmsBehind, 1, up)));
        return _frames >= MOVE_FRAME;
    }

    void Wait()
    {
        m_fWaitCnt += m_fWaitCntNum * qzSysDef.qzCOUNT_UP();
        float share = m_fWaitCnt / _patience.Frames;
        if (share >= 1)
        {
            GetCross();
            return;
        }
        var patience = share >= 2 / 3f ? Patience.Angry : share >= 1 / 3f ? Patience.Uneasy : Patience.Calm;
        // The mood only ever gets worse: a fish sets the clock back, but not the balloon. This
        // also keeps the refusal from starting anew every frame. Of 162 frames, it's uneasy from
        // 54, nods from 81 and is angry from 108.
        if (patience > _balloon.Patience)
        {
            _balloon.Patience = patience;
            if (patience == Patience.Angry) _figure.Do(Gesture.Refuse, Mood.Grumpy, seconds: 10);
        }
        if (share >= 0.5f) BobHead();
    }

    /// <summary>Up and down, faster and faster.</summary>
    void BobHead()
    {
        m_fHandCnt = MathF.Min(m_fHandCnt + qzSysDef.qzCOUNT_UP(), m_fHandFrame);
        float height = _bobFrom + m_fAddHandY * m_fHandCnt / m_fHandFrame;
        _head.LocalPosition = _neck + new Vector3(0, height, 0);
        if (m_fHandCnt < m_fHandFrame) return;
        // Shortened only at the end of a way down, so that up and down take equally long. A wish
        // below five goes 10, 7, 4 frames, a bigger one 10, 9, 8 and so on to 4.
        if (m_fAddHandY < 0) m_fHandFrame = MathF.Max(m_fHandFrame - (_patience.Fish < BigWish ? 3 : 1), HAND_ANIM_FRAME_MIN);
        (_bobFrom, m_fHandCnt, m_fAddHandY) = (height, 0, -m_fAddHandY);
    }

    void Swallow()
    {
        _balloon.Fish = --m_nEatNum;
        if (m_nEatNum > 0)
        {
            // Gives back 54 * 0.375 = 20.25 frames. The count may fall below zero: after 10 frames
            // it's -10.25, which adds to the time left.
            m_fWaitCnt -= CatPatience.Comfort;
            _step = Step.Wait;
            return;
        }
        _figure.Do(Gesture.Cheer, Mood.Loving, seconds: 2);
        _step = Step.Fade;
    }

    void GetCross()
    {
        IsFailed = true;
        _figure.Do(Gesture.Refuse, Mood.Grumpy, seconds: 2);
        m_tkFailed = eff_Gusha.Entry(
            CrushMark, MGMaker.GetScreenPos(Mouth).WithZ(defineApl.Z_EFF), HuffFrames, eEF_GUSHA_DIRECT.UR);
        // The effect must outlive its end, since Exit still asks it whether it's over and then
        // releases it.
        m_tkFailed?.Set_AutoRelease(false);
        (_step, _frames) = (Step.Fade, 0);
    }
}
