/*
 * Checks a word puzzle whose letters slide over a tray of two rows, first through Slots,
 * SpellingPlan and the quest alone, then by hand in the opened game. Slots run from 0 to 5 in the
 * upper row and from 6 to 11 in the lower one, and places[i] is the slot of letter i. The played
 * tests open the scene, wait for play and then for IsSpelling before they touch
 * Game.Tray.m_nWordPosNo. That array is the game's live state: writing to it moves letters, and a
 * finished slide shows up in it.
 */
using Kelu.MiniGames.MG611;

namespace Kelu.Tests;

/// <summary>How letters slide, what they spell, and which words come.</summary>
public class MG611_Tests : MiniGameTest
{
    static MG611_Vocablary Game => (MG611_Vocablary)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(3), InlineData(4), InlineData(5)]
    public void EveryArrangementOfLettersLeadsToTheWord(int letters) => AssertAllSolvable(letters);

    [Fact, Trait("Speed", "Slow")]
    public void EveryArrangementOfSixLettersLeadsToTheWord() => AssertAllSolvable(6);

    /// <summary>
    /// The corner is the slot where the way turns, or -1 if there is no way. From 1 to 10 the turn
    /// is at 4; a B on 3 bars the upper row, so it moves to 7; a C on 8 bars the lower row as well.
    /// </summary>
    [Theory]
    [InlineData("....../.A....", 7, 4, 10, "along the lower row, then up")]
    [InlineData(".A..../......", 1, 10, 4, "along the row, then down")]
    [InlineData(".A.B../......", 1, 10, 7, "down first, past the other letter")]
    [InlineData(".A.B../..C...", 1, 10, -1, "both ways are blocked")]
    [InlineData(".AB.../......", 1, 3, -1, "past a letter in the row")]
    [InlineData(".AB.../......", 1, 7, 7, "straight down")]
    public void LettersTurnOnceAndPassNoOthers(string tray, int from, int to, int corner, string why)
    {
        // Sets bit i for a letter on slot i, the moving one included: A on 1 and B on 3 give 2 + 8
        // = 10.
        int taken = tray.Replace("/", "").Select((slot, i) => slot == '.' ? 0 : 1 << i).Sum();

        Assert.True(Slots.HasRoot(from, to, taken, out int turn) == corner >= 0, why);
        if (corner >= 0) Assert.Equal(corner, turn);
    }

    /// <summary>
    /// Letters are read in slot order, not in index order: CAT on 8, 7, 9 has A on 7 and C on 8,
    /// hence ACT. A gap gives an empty word, and so do 4, 5, 6, because 5 and 6 lie in different
    /// rows.
    /// </summary>
    [Theory]
    [InlineData("CAT", new[] { 7, 8, 9 }, "CAT")]
    [InlineData("CAT", new[] { 8, 7, 9 }, "ACT")]
    [InlineData("CAT", new[] { 7, 8, 10 }, "")]
    [InlineData("CAT", new[] { 4, 5, 6 }, "")]
    [InlineData("EGG", new[] { 0, 2, 1 }, "EGG")]
    [InlineData("BANANA", new[] { 6, 11, 10, 9, 8, 7 }, "BANANA")]
    public void LettersSpellWhenTheyStandSideBySide(string letters, int[] places, string word) =>
        Assert.Equal(word, Slots.Read(letters, places));

    [Fact]
    public void WordsGrowLongerAndDontRepeat()
    {
        var quest = new MG611_Vocablary_Quest();
        var recent = new List<string>();
        for (int i = 0; i < 400; i++)
        {
            quest.SetQuest();
            // The step rises after four words and stops at 3. Shorter words may be mixed in, but
            // not those just one step below: step 2 allows lengths 2 and 0, step 3 allows 3, 1 and
            // 0.
            int step = Math.Min(i / 4, 3), length = quest.m_nLvRand;
            Assert.Contains(quest.GetAnswer, MG611_Vocablary_Quest.Words[length]);
            Assert.True(length == step || length < Math.Max(step - 1, 1), $"Word {i}: {quest.GetAnswer}");
            // A word may return once the length has changed or the whole list of that length has
            // been used up.
            if (recent.Count > 0
                && (recent[0].Length != length + 3 || recent.Count == MG611_Vocablary_Quest.Words[length].Length))
                recent.Clear();
            Assert.DoesNotContain(quest.GetAnswer, recent);
            recent.Add(quest.GetAnswer);
            quest.Count();
        }
    }

    [Fact]
    public void ALetterLetGoInHasteStillArrives()
    {
        Launch.Open(MG611_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsSpelling);
        int[] places = Game.Tray.m_nWordPosNo;
        var (letter, to) = new SpellingPlan(places.Length).Next(places)!.Value;

        Hand.Swipe(PlaceOf(places[letter]), PlaceOf(to), 0.05f);
        Hand.WaitUntil(() => !Game.Tray.isTouch);

        Assert.Equal(to, places[letter]);
    }

    [Theory]
    [InlineData(0.08f), InlineData(1.2f)]
    public void ALetterIsPushedUpToTheNextOneHoweverQuick(float seconds)
    {
        Launch.Open(MG611_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsSpelling);
        // The second letter stands in the way on 4 and the third right below it on 10, so the
        // first can get no further than 3.
        int[] places = Game.Tray.m_nWordPosNo;
        (places[0], places[1], places[2]) = (0, 4, 10);

        Hand.Press(PlaceOf(0));
        Hand.MoveTo(PlaceOf(4), seconds);
        Hand.Wait(0.5f);

        Assert.Equal(3, places[0]);
        Assert.True(Game.Tray.IsBlocked);
    }

    [Fact]
    public void WhoTakesTheFirstLetterLearnsThatItCantJump()
    {
        Launch.Open(MG611_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsSpelling);
        Assert.Equal(Tip.Drag, Game.Advice);

        Hand.Press(PlaceOf(Game.Tray.m_nWordPosNo[0]));
        Hand.Frames(3);
        Assert.Equal(Tip.Blocked, Game.Advice);
    }

    [Theory]
    [InlineData("CAT", new[] { 0, 3, 5 }, true)]
    [InlineData("EGG", new[] { 6, 10, 8 }, true)]
    [InlineData("CAT", new[] { 3, 0, 5 }, false)]
    [InlineData("CAT", new[] { 0, 3, 11 }, false)]
    public void LettersCanBeInOrderThoughApart(string word, int[] places, bool areInOrder) =>
        Assert.Equal(areInOrder, Slots.AreInOrder(word, places));

    [Fact]
    public void WhoLeavesTheLettersApartIsToldToLookAtTheCard()
    {
        Launch.Open(MG611_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsSpelling);
        string first = Game.Word;
        // The pattern fails on null, so the loop ends when the plan has no move left.
        while (new SpellingPlan(first.Length).Next(Game.Tray.m_nWordPosNo) is var (letter, to))
        {
            Hand.Swipe(PlaceOf(Game.Tray.m_nWordPosNo[letter]), PlaceOf(to));
            Hand.WaitUntil(() => !Game.Tray.isTouch);
        }
        Hand.WaitUntil(() => Game.IsSpelling && Game.Word != first);
        (Game.Tray.m_nWordPosNo[0], Game.Tray.m_nWordPosNo[1], Game.Tray.m_nWordPosNo[2]) = (0, 3, 5);

        Hand.Wait(2.5f);
        Assert.Null(Game.Advice);
        Hand.Wait(1);
        Assert.Equal(Tip.OtherOrder, Game.Advice);
    }

    static Vector2 PlaceOf(int slot) => Hand.PlaceOf(Game.Tray.WorldPlaceOf(slot), Game.Tray.Object.Layer);

    /// <summary>
    /// Tries the letters on all free slots by recursion, which for three letters on twelve slots
    /// makes 12 * 11 * 10 = 1320 arrangements. The bit mask is passed by value and places[letter]
    /// is overwritten, so nothing has to be undone on the way back.
    /// </summary>
    static void AssertAllSolvable(int letters)
    {
        var plan = new SpellingPlan(letters);
        int[] places = new int[letters];
        Place(0, 0);

        void Place(int letter, int taken)
        {
            if (letter == letters)
            {
                if (!plan.CanSolve(places)) Assert.Fail(string.Join(' ', places));
                return;
            }
            for (int slot = 0; slot < Slots.Count; slot++)
            {
                if ((taken & (1 << slot)) != 0) continue;
                places[letter] = slot;
                Place(letter + 1, taken | (1 << slot));
            }
        }
    }
}
