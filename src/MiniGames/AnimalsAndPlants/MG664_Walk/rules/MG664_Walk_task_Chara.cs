/*
 * Moves a girl and her dog through three states: walking, jumping and stumbling. The state is not
 * stored by itself but follows from m_cmpJump and m_cmpGusha: while both are null, the pair walks.
 * Jump and Stumble start an effect, and Run, called regularly, notices its end, releases it and
 * lets both walk on. Run also drives the flowers and, during a walk over moving land, the dust.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG664;

/// <summary>The girl and her dog, who jump for joy or stumble. Flowers bloom around them in a long combo.</summary>
sealed class MG664_Walk_task_Chara : Component
{
    const float F_HEIGHT_JUMP = 50, F_TIME_JUMP = 60, F_TIME_BAD_EFF = 60, F_TIME_SMOKE = 20, F_TIME_SMOKE_RATIO = 1.5f;

    static readonly Vector2 VEC_POS_NADREL = new(65, 0), VEC_POS_MAX = new(-50, 0);
    static readonly Vector3 VEC_OFS_GUSHA = new(0, 145, -10);

    SceneObject _pair = null!;
    Walker m_cmpNadrel = null!, m_cmpMax = null!;
    ParticleEmitter _dust = null!;
    ComboFlowers _flowers = null!;
    SceneObject? m_prefabGusha;
    [NullIfNeverSet] task_ModelCircleJump? m_cmpJump;
    [NullIfNeverSet] eff_Gusha? m_cmpGusha;
    float m_fAnimSpeed = 1, m_fTime;
    bool m_bSetSmoke;

    public bool IsWalking => m_cmpJump is null && m_cmpGusha is null;

    public static MG664_Walk_task_Chara Entry(SceneObject parent, Vector3 place)
    {
        var root = Ui.Group(parent, "Chara", place.X, place.Y, place.Z);
        // The shades hang on the root and not on the pair, so they stay on the ground while a jump
        // lifts the two.
        foreach (var (x, width) in ((float, float)[])[(VEC_POS_NADREL.X, 104), (VEC_POS_MAX.X + 8, 116)])
            Ui.Image(root, Walker.Shade(width), x);
        var pair = Ui.Group(root, "Pair");
        var dog = WalkingDog.Build(pair);
        var girl = WalkingGirl.Build(pair);
        dog.Object.LocalPosition = new(VEC_POS_MAX, 0);
        girl.Object.LocalPosition = new(VEC_POS_NADREL, -1);
        Lead.Build(pair, WalkingGirl.HandOf(girl), WalkingDog.CollarOf(dog));
        dog.Pace = girl.Pace = 1;
        return root.Add(new MG664_Walk_task_Chara
        {
            _pair = pair, m_cmpNadrel = girl, m_cmpMax = dog,
            _dust = Ui.Group(root, "Dust", VEC_POS_NADREL.X, 6, -2).Add(Dust()),
            _flowers = new(root),
            m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha),
        });
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_EVENT_CHARA_TOBIDASU);

    public void LookAt(Vector3 place) => m_cmpNadrel.Face.LooksAt = m_cmpMax.Face.LooksAt = place;

    /// <param name="fSpeed">1 is usual; at 0 they stand.</param>
    /// <param name="bSetSmoke">Whether the land passes by.</param>
    public void SetChangeSpeed(float fSpeed, bool bSetSmoke)
    {
        (m_fAnimSpeed, m_bSetSmoke) = (fSpeed, bSetSmoke);
        m_cmpNadrel.Pace = m_cmpMax.Pace = fSpeed;
    }

    /// <summary>Only from a walk: joy and tears are not cut short by it.</summary>
    public void Jump()
    {
        // A jump or a stumble under way makes this call do nothing, not even a sound.
        if (!IsWalking) return;
        SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
        m_cmpNadrel.Rejoice();
        m_cmpMax.Rejoice();
        m_cmpJump = task_ModelCircleJump.Entry(_pair, Vector3.Zero, F_HEIGHT_JUMP, F_TIME_JUMP);
    }

    public void Stumble()
    {
        // A stumble may interrupt a jump. Ending the jump first puts the pair back on the ground
        // and keeps the two effects from running side by side.
        EndJump();
        m_cmpNadrel.FallDown();
        m_cmpMax.FallDown();
        m_cmpGusha = eff_Gusha.Entry(
            m_prefabGusha, Object.Position + VEC_OFS_GUSHA, F_TIME_BAD_EFF, eEF_GUSHA_DIRECT.UL);
        // Run has to ask the effect whether it has ended, so it must not release itself before
        // that; Run releases it.
        m_cmpGusha?.Set_AutoRelease(false);
    }

    public void Run()
    {
        _flowers.Run(m_fAnimSpeed > 0);
        // Comparing with true also covers null, when there is no jump.
        if (m_cmpJump?.IsEnd() == true)
        {
            EndJump();
            WalkOn();
        }
        if (m_cmpGusha?.IsEnd() == true)
        {
            m_cmpGusha.Release();
            m_cmpGusha = null;
            WalkOn();
        }
        // Checked last, so that dust can rise again in the same call in which a jump or a stumble
        // ends.
        if (IsWalking && m_bSetSmoke) KickUpDust();
    }

    void WalkOn()
    {
        m_cmpNadrel.WalkOn();
        m_cmpMax.WalkOn();
    }

    void EndJump()
    {
        m_cmpJump?.Release();
        m_cmpJump = null;
        // The jump moves _pair, and one that is cut short would otherwise leave it in mid-air.
        _pair.LocalPosition = Vector3.Zero;
    }

    void KickUpDust()
    {
        // At pace 1 a count adds 1.5, so a puff comes after 14 single counts, when 21 passes 20.
        // The excess is dropped. A faster pace brings puffs more often, and at pace 0 none come.
        m_fTime += m_fAnimSpeed * F_TIME_SMOKE_RATIO * qzSysDef.qzCOUNT_UP();
        if (m_fTime < F_TIME_SMOKE) return;
        m_fTime = 0;
        _dust.Emit(1);
    }

    /// <summary>It stays behind with the land.</summary>
    static ParticleEmitter Dust() => new()
    {
        Sprites = [ParticleSprites.Puff], PlaysAtOnce = false, MaxParticles = 12, Direction = new(1, 0.15f, 0),
        Shape = EmitterShape.Cone(8), Speed = (130, 190), Drag = 1.5f, Lifetime = (0.5f, 0.7f), Size = (34, 46),
        Rotation = (-20, 20), SizeOverLife = [0.4f, (0.3f, 1), 1.1f], AlphaOverLife = [0.85f, (0.5f, 0.7f), 0],
    };
}
