namespace Kelu.MiniGames.MG374;

/// <summary>A tool and the hand that works with it.</summary>
abstract class MG374_TimingCooking_Item : Component
{
    protected const float TIMING_COOKING_ITEM_IN_CNT = 6;

    /// <summary>It has got to the food, which may change from now on.</summary>
    public bool HasReached { get; protected set; }

    /// <summary>For how long the food changes.</summary>
    public abstract float Frames { get; }

    public static MG374_TimingCooking_Item For(MG374_TimingCooking game, MG374_TimingCooking_Ingred food)
    {
        if (game.Ladle is { } ladle) return ladle.Serve();
        return MG374_TimingCooking_Tool.Bring(game, food);
    }

    public abstract void Act();

    /// <summary>The food goes.</summary>
    public abstract void Leave();

    protected static Wait Wait(float frames) => FrameCounter.Frames(frames);

    protected static float Seconds(float frames) => frames / qzSysDef._FPS_UPDATE;
}

/// <summary>A knife or a brush. It comes with each piece of food, works on it, and goes.</summary>
sealed class MG374_TimingCooking_Tool : MG374_TimingCooking_Item
{
    const float Outside = 18;

    float _restX;
    SE _sound;
    bool _isLeaving;

    public override float Frames => WorkMoves.Seconds * qzSysDef._FPS_UPDATE;

    public static MG374_TimingCooking_Tool Bring(MG374_TimingCooking game, MG374_TimingCooking_Ingred food)
    {
        var model = WorkMoves.Build(food.Object.Parent!, game.Tbl, food.s_IngredOkFlag);
        float rest = model.LocalPosition.X;
        model.LocalPosition -= Outside * Vector3.UnitX;
        model.GetInTree<Animator>()!.Speed = 0;
        Tween.MoveToLocal(model, new(X: rest), Seconds(TIMING_COOKING_ITEM_IN_CNT), Ease.OutSine);
        return model.Add(new MG374_TimingCooking_Tool { _restX = rest, _sound = game.Tbl.p_PlaySE });
    }

    public override void Act()
    {
        HasReached = true;
        SoundManager.playSE(_sound);
        var work = Object.GetInTree<Animator>()!;
        work.Speed = 1;
        work.Play(WorkMoves.Act);
        After(WorkMoves.Seconds, Go);
    }

    public override void Leave() => Go();

    void Go()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        Tween.MoveToLocal(Object, new(X: _restX - 2 * Outside), Seconds(2 * TIMING_COOKING_ITEM_IN_CNT), Ease.InSine)
            .Then(() => Object.Destroy());
    }
}
