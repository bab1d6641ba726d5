/*
 * Checks a game in which stacked boxes have to be counted and the right number picked from three.
 * BoxStack, BoxChoices and BoxProgress are drawn from directly, to show that a stack can be
 * counted by sight, that one offered number is right and how answers move the level. The first
 * test still opens the scene, because what can be seen depends on the place of its camera. Answer
 * plays whole questions through the buttons.
 */
using Kelu.MiniGames.MG652;

namespace Kelu.Tests;

/// <summary>What a question shows and offers, and where the answers lead.</summary>
public class MG652_Tests : MiniGameTest
{
    static MG652_HowMany Game => (MG652_HowMany)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryQuestionCanBeSolvedByLooking()
    {
        Launch.Open(MG652_Scene.Name);
        WaitForPlay();
        var eye = SceneCameras.Main!.Object.Position;
        foreach (var level in BoxLevel.All)
        {
            for (int draw = 0; draw < 150; draw++)
            {
                var stack = BoxStack.Draw(level);
                var boxes = Boxes(stack).ToArray();

                Assert.Equal(stack.Count, boxes.Length);
                Assert.InRange(boxes.Count(box => box.Y == 1), level.Upper.Min, level.Upper.Max);
                foreach (var box in boxes)
                {
                    // A box below another need not be seen, since the one on top gives it away;
                    // the test above rules out floating boxes.
                    bool isCovered = boxes.Contains(box + Vector3.UnitY);
                    Assert.True(box.Y == 0 || boxes.Contains(box - Vector3.UnitY), "A box floats.");
                    Assert.True(
                        isCovered || IsTopSeen(box, boxes, stack.Side, eye), $"{box} is hidden among {string.Join(' ', boxes)}.");
                }
            }
        }
    }

    [Fact]
    public void EveryQuestionOffersOneRightNumber()
    {
        foreach (var level in BoxLevel.All)
        {
            for (int draw = 0; draw < 300; draw++)
            {
                int count = BoxStack.Draw(level).Count;
                // No number may fall below 1. So with a count of 2 only 1 lies beneath it, and at
                // least one of the two wrong numbers must be larger.
                int[] numbers = BoxChoices.Draw(count, level.Apart, out int right);

                Assert.Equal(count, numbers[right]);
                Assert.Equal(3, numbers.Distinct().Count());
                Assert.All(numbers, number => Assert.InRange(number, 1, count + level.Apart.Max));
                if (count == 1) Assert.DoesNotContain(numbers, number => number < count);
                if (count == 2) Assert.Contains(numbers, number => number > count);
            }
        }
    }

    /// <summary>
    /// Answers are applied from left to right, starting at level 0 with 0 rights. Sixteen right
    /// ones reach (7, 0). A mistake straight after leads to (6, -1), from where five right ones
    /// return to (7, 0), while two more right ones beforehand keep the level at (7, 1).
    /// </summary>
    [Theory]
    [InlineData("+", 1, 0)]
    [InlineData("-", 0, 0)]
    [InlineData("+-", 0, 1)]
    [InlineData("+++++++++", 5, 0)]
    [InlineData("++++++++++++++++", 7, 0)]
    [InlineData("++++++++++++++++++-", 7, 1)]
    [InlineData("++++++++++++++++-", 6, -1)]
    [InlineData("++++++++++++++++-+++++", 7, 0)]
    public void AnswersLeadToOtherLevels(string answers, int level, int rights) => Assert.Equal(
        new BoxProgress(level, rights),
        answers.Aggregate(default(BoxProgress), (progress, answer) => progress.After(answer == '+')));

    [Fact]
    public void AMistakeCostsTheComboAndNoPoints()
    {
        Launch.Open(MG652_Scene.Name);
        WaitForPlay();
        Answer(() => Game.RightButton);
        Answer(() => Game.RightButton);
        int score = keluGameInfo.GET_CHALLENGE_SCORE();
        Assert.Equal(2, task_ChallengeCombo.GetNowCombo());

        Answer(() => Game.WrongButton);

        Assert.Equal((score, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    static IEnumerable<Vector3> Boxes(BoxStack stack) =>
        from x in Enumerable.Range(0, stack.Side)
        from y in Enumerable.Range(0, BoxStack.Layers)
        from z in Enumerable.Range(0, stack.Side)
        where stack[x, y, z]
        select new Vector3(x, y, z);

    /// <summary>Whether a good part of a box's top is seen past the others. Places are counted in boxes.</summary>
    static bool IsTopSeen(Vector3 box, Vector3[] boxes, int side, Vector3 eye)
    {
        // Samples the top at 100 points, of which 8 must be visible.
        const int Steps = 10, LeastSeen = 8;
        var middle = new Vector3(side / 2f, 0, side / 2f);
        int seen = 0;
        for (int i = 0; i < Steps * Steps; i++)
        {
            // Starts slightly above the top, as a point on or below it could be counted as inside
            // the box itself.
            var place = box + new Vector3((i % Steps + 0.5f) / Steps, 1.001f, (i / Steps + 0.5f) / Steps);
            // Brings the camera into box units, with the middle of the stack at the origin of the
            // scene.
            var way = Vector3.Normalize(eye / 6 + middle - place);
            // Follows the line of sight for 60 steps of 0.05, three boxes far. Rounding down names
            // the box a point is in: (1.3, 1.2, 0.7) lies in (1, 1, 0).
            bool isHidden = Enumerable.Range(1, 60).Select(step => place + 0.05f * step * way)
                .Any(point => boxes.Contains(new(MathF.Floor(point.X), MathF.Floor(point.Y), MathF.Floor(point.Z))));
            if (!isHidden) seen++;
        }
        return seen >= LeastSeen;
    }

    /// <summary>
    /// Takes a function because the button is looked up only once the game is asking, when it
    /// belongs to the current question.
    /// </summary>
    void Answer(Func<SceneObject> button)
    {
        Hand.WaitUntil(() => Game.IsAsking);
        Hand.Tap(Hand.PlaceOf(button().Position, button().Layer));
        Hand.WaitUntil(() => !Game.IsAsking);
    }
}
