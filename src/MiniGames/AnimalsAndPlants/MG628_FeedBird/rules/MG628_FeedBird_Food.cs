namespace Kelu.MiniGames.MG628;

/// <summary>A berry that flies to a house, higher and faster the farther that is.</summary>
sealed class MG628_FeedBird_Food : Component
{
    const int RandomTurn = 180;

    /// <summary>By row.</summary>
    static readonly (float Height, float Frames)[] Jumps = [(10, 50), (20, 45), (30, 40)];

    task_ModelCircleJump m_compJumpingTask = null!;

    public MG628_FeedBird_House Target { get; private set; } = null!;

    /// <summary>It has landed.</summary>
    public bool m_bIsEnd => m_compJumpingTask.IsEnd();

    public static MG628_FeedBird_Food Entry(SceneObject template, SceneObject hill, Vector3 from, MG628_FeedBird_House target)
    {
        var food = template.Copy(hill).At(from).Turned(0, 90, 0);
        var berry = food.Child("Roll/Berry")!;
        berry.LocalAngles = new(qzRand.qzGetRand(RandomTurn), qzRand.qzGetRand(RandomTurn), qzRand.qzGetRand(RandomTurn));
        var roll = task_ModelRolling.Entry(food.Child("Roll")!, 2);
        roll.SetRollIncrease(RandomTurn);
        roll.AddSpeed(90);
        var (height, frames) = Jumps[target.Row];
        return food.Add(new MG628_FeedBird_Food
        {
            Target = target,
            m_compJumpingTask = task_ModelCircleJump.Entry(food, target.Object.LocalPosition, height, frames),
        });
    }

    /// <summary>Into a beak.</summary>
    public void Vanish() => Object.Child("Roll")!.Active = false;
}
