/*
 * Sends app states to a handler and checks what follows: loading the user, asking for activation,
 * offering a store update or a promotion. Most services are replaced by mocks, while
 * `LocalDataStorage` and the simulated device hold the state that a test starts from. The handler
 * doesn't return its work as a promise, so each test waits with `settled` before it looks.
 */
import { showUnclaimedPromotion } from '@/account/ui/promotions/showPromotion';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { LocationObserver } from '@/core/location/LocationObserver';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { openInnerModal } from '../navigators/whenTabsAreOpen';
import { createAppStateHandler } from './createAppStateHandler';

jest.mock('@/account/ui/promotions/showPromotion', () => ({ showUnclaimedPromotion: jest.fn() }));
jest.mock('../navigators/whenTabsAreOpen', () => ({
	openInnerModal: jest.fn(),
	// Goes on at once, as if the tabs were already open.
	whenTabsAreOpen: (goOn: () => void) => goOn(),
}));

/**
 * A timer runs after the promise callbacks that are already queued, so chains of mocked replies
 * are through by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const fetchUserInfo = jest.spyOn(User, 'fetchUserInfo');
const pseudoLogin = jest.spyOn(User, 'pseudoLogin').mockResolvedValue();
const showOkCancel = jest.spyOn(AlertHelper, 'showOkCancel').mockReturnValue();
jest.spyOn(User, 'updateUserInfoIfNeeded').mockResolvedValue();
jest.spyOn(LocationObserver, 'refreshIfNeeded').mockResolvedValue();
const refreshFeatures = jest
	.spyOn(ConfigUpdateHelper, 'refreshIfNeeded')
	.mockResolvedValue(undefined);

beforeEach(() => {
	// Forgets the calls but keeps the implementations, which is why `fetchUserInfo` gets its usual
	// reply back below.
	jest.clearAllMocks();
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	fetchUserInfo.mockResolvedValue({ success: true });
});

test('the user is loaded again after each return, not while the app stays in front', async () => {
	LocalDataStorage.setSessionID('known');
	const handle = createAppStateHandler();
	// The handler begins as if in the background, so the first `active` loads the user. The second
	// changes nothing, and the returns from `inactive` and `background` make it three.
	for (const state of ['active', 'active', 'inactive', 'active', 'background', 'active'] as const) {
		handle(state);
	}
	await settled();
	expect(fetchUserInfo).toHaveBeenCalledTimes(3);
	// Without a callback for the sign-in form, which would open when an anonymous session has ended.
	expect(fetchUserInfo).toHaveBeenLastCalledWith();
	expect(pseudoLogin).not.toHaveBeenCalled();
});

test('without a session, returning requests one first', async () => {
	const handle = createAppStateHandler();
	handle('active');
	await settled();
	// The mocked sign-in resolved without storing a session, so there is no user to load.
	expect(fetchUserInfo).not.toHaveBeenCalled();

	pseudoLogin.mockImplementation(async () => LocalDataStorage.setSessionID('new'));
	handle('background');
	handle('active');
	await settled();
	expect(fetchUserInfo).toHaveBeenCalledTimes(1);
});

// The third value is the session stored when the reply arrives. With `next` instead of `known`,
// the reply no longer belongs to the user who was signed in before.
test.each([
	['is asked to activate an account that is not activated', true, 'known', 1],
	['is not asked when anonymous', false, 'known', 0],
	['is not asked after signing out meanwhile', true, 'next', 0],
])('a user %s', async (_, isSignedIn, lastSession, times) => {
	LocalDataStorage.setSessionID('known');
	if (isSignedIn) User.makeAccountActive();
	// Like the real function, stores the reply before it resolves.
	fetchUserInfo.mockImplementation(async () => {
		LocalDataStorage.setSessionID(lastSession);
		LocalDataStorage.setIsAccountActivated(false);
		return { success: true, code_length: 4 };
	});
	createAppStateHandler()('active');
	await settled();
	expect(openInnerModal).toHaveBeenCalledTimes(times);
	if (times) expect(openInnerModal).toHaveBeenCalledWith('ActivateAccount', { codeLength: 4 });
});

test('a store update is offered once, and again only after "Update"', async () => {
	LocalDataStorage.setConfigNeedsUpdate(true);
	simulatedDevice.set({ storeVersion: '99.1' });
	const handle = createAppStateHandler();
	const comeBack = async () => {
		handle('active');
		await settled();
	};
	// The second return finds the offer already made. That is remembered in the module
	// `offerStoreUpdate`, not in the handler, so `beforeEach` doesn't reset it.
	await comeBack();
	await comeBack();
	expect(showOkCancel).toHaveBeenCalledTimes(1);
	expect(showOkCancel.mock.calls[0]?.[1]).toContain('99.1');

	// Presses "Update", which allows another offer.
	showOkCancel.mock.calls[0]?.[2].okAction?.();
	// With the store failing, the offer still comes, but with the text that names no version.
	simulatedDevice.set({ failing: ['storeVersion'] });
	await comeBack();
	expect(showOkCancel).toHaveBeenCalledTimes(2);
	expect(showOkCancel.mock.calls[1]?.[1]).not.toContain('version 99.1');
	expect(console.warn).toHaveBeenCalledTimes(1);
	jest.mocked(console.warn).mockClear();
});

test('a promotion is offered when the latest reply contains one, and promotions are on', async () => {
	const handle = createAppStateHandler();
	const reply = (code: string | null) => ({ features: { unclaimed_hotel_promo_code: code } });
	// `times` is the running total. Only the last row has both a code and the setting.
	for (const [answer, isPromotionsScreenEnabled, times] of [
		[undefined, true, 0],
		[reply(null), true, 0],
		[reply('SUMMER'), false, 0],
		[reply('SUMMER'), true, 1],
	] as const) {
		LocalDataStorage.setConfigOverrides({ isPromotionsScreenEnabled });
		refreshFeatures.mockResolvedValueOnce(answer);
		// No leaving in between is needed: the features are refreshed at every `active`, unlike
		// the user.
		handle('active');
		await settled();
		expect(showUnclaimedPromotion).toHaveBeenCalledTimes(times);
	}
});
