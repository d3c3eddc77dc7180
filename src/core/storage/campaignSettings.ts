/*
 * Pairs each stored key with a check of its value and offers the pair as a named getter and
 * setter. The getters are wrapped and take no argument, so a fallback is chosen here and not by
 * callers.
 */
import { isFlag, isText, setting } from './setting';

const adTokenSaved = setting('AD_TOKEN_SAVED', isFlag);
const referrerLink = setting('LS_KEY_REFERRER_LINK', isText);
const promoCode = setting('SELECTED_PROMO_CODE', isText);
const gameTutorialShown = setting('TARVGUESSER_TUTORIAL_SHOWN', isFlag);
const travelTuesdayLastShown = setting('TRAVEL_TUESDAY_OVERLAY_LAST_SHOWN', isText);

/** What brought the user here, and the offers and games that they have met. */
export const campaignSettings = {
	getAdTokenSaved: () => adTokenSaved.get(),
	setAdTokenSaved: adTokenSaved.set,
	getReferrerLink: () => referrerLink.get(),
	setReferrerLink: referrerLink.set,
	getSelectedPromoCode: () => promoCode.get(),
	setSelectedPromoCode: promoCode.set,
	// Unset reads as false, while the ad token flag has no fallback.
	getTarvguesserTutorialShown: () => gameTutorialShown.get(false),
	setTarvguesserTutorialShown: gameTutorialShown.set,
	getTravelTuesdayOverlayLastShown: () => travelTuesdayLastShown.get(),
	setTravelTuesdayOverlayLastShown: travelTuesdayLastShown.set,
};
