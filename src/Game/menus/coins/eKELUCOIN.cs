namespace Kelu.Game;

/// <summary>Why coins or tickets change hands. task_DispCoinTbl gives the amounts.</summary>
public enum eKELUCOIN
{
    NONE,
    COIN_DAYRY_GIFTS, // daily present
    COIN_UPDATE_USER, // gift to players of an updated version (title screen)
    COIN_GO_CHALLENGE, // gift for going to the challenges, from the top menu and its notice
    COIN_CLEAR_EASY, // a recipe's easy difficulty cleared
    COIN_CLEAR_NORMAL, // normal difficulty cleared
    COIN_CLEAR_HARD, // hard difficulty cleared
    COIN_BROM_EAT, // Brom's tasting result
    COIN_CLEAR_QUEST, // one quest cleared
    COIN_CLEAR_QUESTALL, // all quests cleared
    COIN_GOCHI_MODE, // treat mode
    COIN_PLAY_RECIPE, // recipe result by difficulty and score
    COIN_PLAY_TRAIAL, // result of a trial play
    COIN_PACK_BUY, // reward by open packs
    COIN_CHALLENGE_01, // weekly ranking reward, first tier
    COIN_CHALLENGE_02,
    COIN_CHALLENGE_03,
    COIN_CHALLENGE_04,
    COIN_CHALLENGE_05,
    COIN_CHALLENGE_BONUS_01,
    COIN_CHALLENGE_BONUS_02,
    COIN_CHALLENGE_BONUS_03,
    COIN_CHALLENGE_BONUS_04,
    COIN_CHALLENGE_BONUS_05,
    COIN_CHALLENGE_BONUS_06,
    COIN_CHALLENGE_BONUS_07,
    COIN_RANKING_OWABI, // apology gift for the ranking
    COIN_FB_LOGIN_PRESENT, // social-network sign-in present
    COIN_FB_SHARE, // share reward
    COIN_FB_SHARE_CANVAS, // share reward of the canvas edition
    COIN_AD_MOVIE, // movie advert watched
    COIN_AD_MOVIE_FIRST, // first movie advert
    COIN_AD_IMG, // picture advert
    COIN_AD_PACK_MOVIE, // movie advert, per open default pack
    COIN_AD_PACK_IMG, // picture advert, per open default pack
    COIN_AD_MOVIE_TICKET_COIN, // coin reward of a trial advert offer, movie
    COIN_AD_IMG_TICKET_COIN, // coin reward of a trial advert offer, picture
    COIN_AD_IMG_MGRESULT, // advert button of the mini-game result
    COIN_AD_IMG_MGRESULT_RETRY, // advert button of the mini-game result's retry
    COIN_AD_TICKET, // one trial ticket earned (a ticket, not coins)
    COIN_SUB_CHALLENGE, // price of playing a challenge
    COIN_SUB_RECIPE_RETRY, // price of retrying a recipe
    COIN_SUB_OTAMESHI, // price of a trial play
    COIN_BLIND_PIECE, // price of uncovering one blind piece
    COIN_SUB_CHALLENGE_CONTINUE, // price of continuing a challenge (the pop-up before time ends)
    COIN_SUB_AD_TICKET, // one trial ticket used (a ticket, not coins)
    COIN_SUB_KELU_MOVIE, // price of watching a character movie
    COIN_KELU_MOVIE_FIN, // character movie watched to the end
    COIN_KELU_MOVIE_BOOST, // character movie bonus
    COIN_ZORV_MOVIE_FIN, // partner recipe movie watched to the end
    COIN_ITEM_GIFT_MISS, // consolation of the item-gift lottery
    COIN_FISHING_BAIT, // fishing bait
    COIN_FISHING_AREA_01,
    COIN_FISHING_AREA_02,
    COIN_FISHING_AREA_03,
    COIN_FISHING_DAILY_01,
    COIN_FISHING_DAILY_02,
    COIN_FISHING_DAILY_03,
    COIN_FISHING_DAILY_04,
    COIN_FISHING_DAILY_05,
    MAX,
}
