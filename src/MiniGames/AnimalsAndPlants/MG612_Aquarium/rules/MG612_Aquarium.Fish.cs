namespace Kelu.MiniGames.MG612;

sealed partial class MG612_Aquarium
{
    /// <summary>Sends the fish, from before the count-down until the scene ends: the faster the better they are fed.</summary>
    public sealed partial class Fish : Component
    {
        const int FISH_FOOD_BONUS_IN_WAIT_NUM = 6, SP_COMBO_MAX = 30, SP_COMBO_MIN = 15;
        const float FISH_FOOD_FISH_IN_WAIT_CNT_MAX = 240, FISH_FOOD_FISH_IN_WAIT_CNT_MIN = 60;

        /// <summary>So many fish of each depth come before the next round.</summary>
        static readonly int[] FishFoodSetPointTbl = [3, 2, 1];

        readonly int[] FishSetTbl = new int[3];
        readonly List<One> _swimming = [];

        MG612_Aquarium oya = null!;
        int BonusWaitCnt = FISH_FOOD_BONUS_IN_WAIT_NUM;
        float FishInCnt;
        bool _hasSentFirst;

        public IReadOnlyList<One> Swimming => _swimming;

        public static Fish entry(MG612_Aquarium game) => game.p_oField.AddChild("fish").Add(new Fish { oya = game });

        protected override void OnUpdate()
        {
            if (FishInCnt > 0) FishInCnt -= qzSysDef.qzCOUNT_UP();
            if (FishInCnt > 0 && _hasSentFirst) return;
            int depth = DrawDepth();
            if (depth != (int)SET_POS.MID || !IsBonusTurn()) _swimming.Add(One.entry(this, depth, isBonus: false));
            else SendBonus();
            _hasSentFirst = true;
            FishInCnt = float.Lerp(
                FISH_FOOD_FISH_IN_WAIT_CNT_MAX, FISH_FOOD_FISH_IN_WAIT_CNT_MIN, oya.m_fishLv / (float)FISH_LV_MAX);
        }

        /// <summary>The very first fish swims near the surface, where it is the easiest to feed.</summary>
        int DrawDepth()
        {
            if (!IsAnyLeft()) Array.Clear(FishSetTbl);
            int depth = 0;
            if (_hasSentFirst)
            {
                int[] left = [.. Enumerable.Range(0, FishSetTbl.Length).Where(IsLeft)];
                depth = left[qzRand.qzGetRand(left.Length)];
            }
            FishSetTbl[depth]++;
            return depth;

            bool IsLeft(int depth) => FishSetTbl[depth] < FishFoodSetPointTbl[depth];
            bool IsAnyLeft() => Enumerable.Range(0, FishSetTbl.Length).Any(IsLeft);
        }

        bool IsBonusTurn()
        {
            if (BonusWaitCnt > 0) BonusWaitCnt--;
            if (BonusWaitCnt > 0) return false;
            BonusWaitCnt = FISH_FOOD_BONUS_IN_WAIT_NUM;
            return true;
        }

        /// <summary>A golden fish, or a whole school of them for who has fed many others in a row.</summary>
        void SendBonus()
        {
            int combo = task_ChallengeCombo.GetNowCombo();
            SET_POS? end = oya.m_fishLv < FISH_LV_MAX ? null
                : combo >= SP_COMBO_MAX ? SET_POS.SP_MAX
                : combo >= SP_COMBO_MIN ? SET_POS.NIMO_4 : null;
            if (end is null)
            {
                _swimming.Add(One.entry(this, (int)SET_POS.MID, isBonus: true));
                return;
            }
            int direction = DrawDirection();
            for (int row = (int)SET_POS.NIMO_1; row < (int)end; row++) _swimming.Add(One.entry_Super(this, row, direction));
            oya.Onlooker.Do(Gesture.Startle, Mood.Surprised, seconds: 2);
        }

        static int DrawDirection() => qzRand.qzGetRand(2) == 0 ? -1 : 1;
    }
}
