/*
 * Provides the texts of the tarvguesser game, from the dashboard and intro through play, results
 * and statistics to the popups and tutorial. Fixed texts are resolved once when the module loads.
 * Point counts are formatted through formattedNumber on each call, while prices and the percentile
 * go to t as the caller supplies them.
 */
import { formattedNumber, inCapitals, Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const tarvguesser = {
	pushNotificationPromptTitle: t('tarvguesser_push_notification_prompt_title'),
	dashboard: {
		play_line_1: t('tarvguesser_dashboard_play_line_1'),
		// inCapitals wraps the finished message, not the template, so the inserted price passes
		// through it too.
		play_line_2: (price: MessageValue) =>
			inCapitals(t('tarvguesser_dashboard_play_line_2', { price })),
		looser_line_1: t('tarvguesser_dashboard_looser_line_1'),
		looser_line_2: t('tarvguesser_dashboard_looser_line_2'),
		play_now: t('tarvguesser_dashboard_play_now'),
		play_again: t('tarvguesser_dashboard_play_again'),
		game_ends_in: t('tarvguesser_dashboard_game_ends_in'),
		playHighlight: t('tarvguesser_dashboard_play_highlight'),
		wait: t('tarvguesser_dashboard_wait'),
		selectingWinner: t('tarvguesser_dashboard_selecting_winner'),
		// Takes a price as play_line_2 does, but returns the message without the inCapitals step.
		winner: (price: MessageValue) => t('tarvguesser_dashboard_winner', { price }),
		redeem: t('tarvguesser_dashboard_redeem'),
	},
	intro: {
		title1: t('tarvguesser_intro_title1'),
		title1Highlight: t('tarvguesser_intro_title1_highlight'),
		title2: t('tarvguesser_intro_title2'),
		play: t('tarvguesser_intro_play'),
		buttonPlay: t('tarvguesser_intro_button_play'),
	},
	results: {
		winnerHeader: t('tarvguesser_results_winner_header'),
		nextGame: t('tarvguesser_results_next_game'),
		youWonTitle: t('tarvguesser_results_you_won_title'),
		youLostTitle: t('tarvguesser_results_you_lost_title'),
		youLostSubtitle: t('tarvguesser_results_you_lost_subtitle'),
		youWonSubtitle: t('tarvguesser_results_you_won_subtitle'),
		youWonSignin: t('tarvguesser_results_you_won_signin'),
		buttonPlayAgain: t('tarvguesser_results_button_play_again'),
		shareTitle: t('tarvguesser_results_share_title'),
		buttonShare: t('tarvguesser_results_button_share'),
		buttonSignIn: t('tarvguesser_results_button_signin'),
		buttonSignUp: t('tarvguesser_results_button_signup'),
		you: t('tarvguesser_results_you'),
		location: t('tarvguesser_results_location'),
	},
	game: {
		whichSide: t('tarvguesser_game_which_side'),
		username: t('tarvguesser_game_username'),
		progressTitle: t('tarvguesser_game_progress_title'),
		// The running score is passed in on each call; no points are stored or added up here.
		progressPoints: (count: number) =>
			t('tarvguesser_game_progress_points', formattedNumber(count)),
		answerCorrect1: t('tarvguesser_game_answer_correct1'),
		// Second part of the feedback for a correct answer. answerCorrect1 is a fixed text, and
		// only this part depends on the count.
		answerCorrect2: (count: number) =>
			t('tarvguesser_game_answer_correct2', formattedNumber(count)),
		answerWrong1: t('tarvguesser_game_answer_wrong1'),
		// Mirrors answerCorrect2 under a separate key. The caller decides whether the answer was
		// right and picks the matching pair.
		answerWrong2: (count: number) => t('tarvguesser_game_answer_wrong2', formattedNumber(count)),
	},
	stats: {
		header: t('tarvguesser_stats_header'),
		chances: t('tarvguesser_stats_chances'),
		// The count is formatted as part of the message. dictPoints and dictPoint are bare words
		// without a number, and choosing between them is left to the caller.
		points: (count: number) => t('tarvguesser_stats_points', formattedNumber(count)),
		dictPoints: t('tarvguesser_stats_dict_points'),
		dictPoint: t('tarvguesser_stats_dict_point'),
		shareTitle: t('tarvguesser_stats_share_title'),
		shareHeader: t('tarvguesser_stats_share_header'),
		shareContent: t('tarvguesser_stats_share_content'),
		streakHeader: t('tarvguesser_stats_streak_header'),
		streakContent: t('tarvguesser_stats_streak_content'),
		percentileHeader: t('tarvguesser_stats_percentile_header'),
		// Passes the percentile on unchanged: no rounding, range check or percent sign is added
		// here.
		percentile: (percentile: MessageValue) => t('tarvguesser_stats_percentile', { percentile }),
		buttonPlay: t('tarvguesser_stats_button_play'),
		buttonShare: t('tarvguesser_stats_button_share'),
	},
	popup: {
		// The price must be ready for display, as it is not formatted here.
		youWon: (price: MessageValue) => t('tarvguesser_popup_you_won', { price }),
		// Variant of youWon with its own key. Neither function checks whether the player is signed
		// in, so the caller has to choose between them.
		youWonSignIn: (price: MessageValue) => t('tarvguesser_popup_you_won_sign_in', { price }),
		buttonRedeem: t('tarvguesser_popup_button_redeem'),
		buttonSignIn: t('tarvguesser_popup_button_sign_in'),
		buttonSkip: t('tarvguesser_popup_button_skip'),
	},
	share: {
		title: t('tarvguesser_share_title'),
	},
	tutorial: {
		title: t('tarvguesser_tutorial_title'),
		timer: t('tarvguesser_tutorial_timer'),
	},
};
