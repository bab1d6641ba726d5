namespace Kelu.MiniGames.MG078;

/// <summary>The oven sizzles while it is hot, shakes when something burns in it, and in the end coughs out the soot.</summary>
sealed class OvenLife : Component
{
    const SE SizzlingSound = SE.SE_KYOTSU_YAKU_LOOP_JYAKU;
    const float Trembling = 0.22f, TremblesASecond = 9;

    MG078_Oven _game = null!;
    SceneObject _body = null!;
    ParticleEmitter _soot = null!;
    bool _isHot;

    public static void Build(SceneObject oven, MG078_Oven game)
    {
        var soot = Particles.Cough();
        soot.PlaysAtOnce = false;
        oven.Add(new OvenLife
        {
            _game = game,
            _body = oven.Get<tool_oven_00>()!.p_MainModel,
            _soot = oven.AddChild("Soot", new(0, 10, 6)).AsMover().Add(soot),
        });
    }

    protected override void OnUpdate()
    {
        bool isHot = _game.Baked is not null;
        if (isHot != _isHot) Switch(isHot);
        if (isHot && _game.IsBurnt)
            _body.LocalPosition = new(Trembling * _game.Baked!.Value * Maths.Sin(360 * TremblesASecond * Time.Now), 0, 0);
    }

    void Switch(bool isHot)
    {
        _isHot = isHot;
        _body.LocalPosition = Vector3.Zero;
        if (isHot) SoundManager.playLoopSE(SizzlingSound, 0.6f);
        else SoundManager.stopSE(SizzlingSound, fade: 0.3f);
        if (!isHot && _game.IsBurnt) _soot.Play();
    }
}
