/*
 * Gives named access to stored values about campaigns and the game. Each setting joins a key to a
 * check, setters are handed on unchanged, and getters fix the fallback, so callers get the same
 * answer for a missing value.
 */
import { isFlag, isText, setting } from './setting';

const adTokenSaved = setting('AD_TOKEN_SAVED', isFlag);
const referrerLink = setting('LS_KEY_REFERRER_LINK', isText);
const promoCode = setting('SELECTED_PROMO_CODE', isText);
const gameEnabled = setting('TARVGUESSER_ENABLED', isFlag);
/**
 * Checked only to be text, so a caller that needs a date must parse it.
 */
const noNegativePointsFrom = setting('TARVGUESSER_DISABLE_NEGATIVE_POINTS_DATE', isText);
const gameLocationHidden = setting('TARVGUESSER_DISABLE_LOCATION_IN_SUMMARY', isFlag);
const gameTutorialShown = setting('TARVGUESSER_TUTORIAL_SHOWN', isFlag);
const travelTuesdayLastShown = setting('TRAVEL_TUESDAY_OVERLAY_LAST_SHOWN', isText);

export const featureSettings = {
	getAdTokenSaved: () => adTokenSaved.get(),
	setAdTokenSaved: adTokenSaved.set,
	getReferrerLink: () => referrerLink.get(),
	setReferrerLink: referrerLink.set,
	getSelectedPromoCode: () => promoCode.get(),
	setSelectedPromoCode: promoCode.set,

	// The game is on until false is stored; a missing value counts as true.
	getTarvguesserEnabled: () => gameEnabled.get(true),
	setTarvguesserEnabled: gameEnabled.set,
	getTarvguesserDisableNegativatePointsDate: () => noNegativePointsFrom.get(),
	setTarvguesserDisableNegativatePointsDate: noNegativePointsFrom.set,
	// Here a missing value means false, so the location is shown.
	getTarvGuesserDisableShowLocationInSummary: () => gameLocationHidden.get(false),
	setTarvGuesserDisableShowLocationInSummary: gameLocationHidden.set,
	getTarvguesserTutorialShown: () => gameTutorialShown.get(false),
	setTarvguesserTutorialShown: gameTutorialShown.set,

	getTravelTuesdayOverlayLastShown: () => travelTuesdayLastShown.get(),
	setTravelTuesdayOverlayLastShown: travelTuesdayLastShown.set,
};
