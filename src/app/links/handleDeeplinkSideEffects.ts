import { submitCode } from '@/account/data/signin/activation';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { publish } from '@/core/bus/bus';
import { Config } from '@/core/config/Config';
import { EVENTS_ACTIVATION_CODE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { sendReferrerCode } from '../start/attribution';
import { splitAddress } from './ownLinks';

/** Runs the side effects of one of the app's links. Returns false if the link opens no screen. */
export function handleDeeplinkSideEffects(
	link: string,
	showPromotion: (code: string) => void,
): boolean {
	const [, activationCode] = /activate\/(\d+)/i.exec(link) ?? [];
	if (activationCode) {
		activate(activationCode);
		return false;
	}

	const { path, query } = splitAddress(link);
	const [, promotion = query.get('promo')] = /\/me\/promotions\/([^/]+)/i.exec(path) ?? [];
	if (promotion) {
		setTimeout(() => {
			if (!Config.getBooleanValue('isPromotionsScreenEnabled')) return;
			whenTabsAreOpen(() => showPromotion(promotion));
		}, 1000);
	}

	const referrer = query.get('ref');
	if (referrer) {
		AnalyticsHelper.addEvent('referrer', undefined, { value: referrer });
		LocalDataStorage.setReferrerLink(link);
		sendReferrerCode();
	}
	return true;
}

/**
 * The screen that asks for the code takes it from the link. When the link opens a new browser tab or
 * starts the app, that screen isn't open yet.
 */
function activate(code: string) {
	const isAsked = EVENTS_ACTIVATION_CODE.handlers.size > 0;
	if (isAsked) publish(EVENTS_ACTIVATION_CODE, { code });
	else if (LocalDataStorage.getIsLoggedInWithTarvolin()) {
		submitCode('activation', User.getEmail(true) ?? '', code).catch((error) =>
			AnalyticsHelper.handleError('activate', error),
		);
	}
}
