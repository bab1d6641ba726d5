namespace Kelu.Game;

/// <summary>A guest's model: it waddles along, sits on chairs, and shows how it likes the food.</summary>
sealed class RestaurantGuest : RestaurantFigure
{
    const float SeatHeight = 2.6f, StepsASecond = 3.2f, Sway = 7, StepHeight = 0.7f, SecondsABite = 1.6f,
        SecondsAHop = 0.45f, SecondsBetweenHops = 1.5f, HopHeight = 5;

    LivingModel _model = null!;
    int _act;
    float _seconds;

    public static SceneObject Template(ModelledFigure look, float size) => SceneObject.Template(() =>
    {
        var root = new SceneObject("RR_Guest");
        var model = LivingModel.Build(root, "Figure", look);
        model.Object.Scaled(size);
        return root.Add(new RestaurantGuest { _model = model }).Object;
    });

    public override void Act(int no)
    {
        (_act, _seconds) = (no, 0);
        _model.Object.At(0, no is 6 or 7 or 8 ? SeatHeight : 0, 0).LocalAngles = Vector3.Zero;
        switch (no)
        {
            case 0: _model.Do(Gesture.Cheer, Mood.Happy); break;
            case 2: _model.Do(Gesture.Refuse, Mood.Grumpy, 3); break;
            case 8: _model.Do(Gesture.Cheer, Mood.Laughing, 2.5f); break;
            default: _model.Do(Gesture.Rest, Mood.Happy); break;
        }
    }

    protected override void OnUpdate()
    {
        _seconds += Time.Delta;
        if (_act is 1 or 2)
        {
            float phase = 180 * StepsASecond * _seconds;
            _model.Object.LocalAngles = new(0, 0, Sway * Maths.Sin(phase));
            _model.Object.LocalPosition = new(0, StepHeight * MathF.Abs(Maths.Sin(phase)), 0);
        }
        else if (_act == 3)
        {
            float share = _seconds % SecondsBetweenHops / SecondsAHop;
            _model.Object.LocalPosition = new(0, HopHeight * Maths.Sin(180 * MathF.Min(share, 1)), 0);
        }
        else if (_act == 7 && _seconds >= SecondsABite)
        {
            _seconds = 0;
            _model.Do(Gesture.Munch, Mood.Dreamy, 0.9f);
        }
    }
}
