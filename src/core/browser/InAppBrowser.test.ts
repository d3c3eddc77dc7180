/*
 * Checks which address and headers `InAppBrowser` hands to the platform's browser, and where a
 * page goes when that fails. Both platform `open` functions are spies, so no page is shown and the
 * tests read the recorded calls. Each test starts with no calls, a reset device and a session id
 * whose plus sign reveals missing encoding.
 */
import '@/core/analytics/AnalyticsHelper';
import { buildSettings } from '@/core/constants/buildSettings';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { inAppBrowser } from '@/platform/links/inAppBrowser';
import { links } from '@/platform/links/links';
import { InAppBrowser } from './InAppBrowser';

const openPage = jest.spyOn(inAppBrowser, 'open').mockResolvedValue();
const openOutside = jest.spyOn(links, 'open').mockResolvedValue();
const { webSiteOrigin, webDomain } = buildSettings;

beforeEach(() => {
	// Clears the recorded calls but keeps the resolved values set above.
	jest.clearAllMocks();
	simulatedDevice.reset();
	LocalDataStorage.setSessionID('s+1');
});

test('pages of the web site get the session and hide their app banner', async () => {
	await InAppBrowser.open(`${webSiteOrigin}/a?x=1&smart_banner=true#part`);
	// Must arrive unchanged: a query rebuilt by `URLSearchParams` would have + for %20.
	await InAppBrowser.open('https://partner.example/a?x=%20');

	expect(openPage.mock.calls).toMatchObject([
		[`${webSiteOrigin}/a?x=1&smart_banner=false#part`, { headers: { sessionId: 's+1' } }],
		['https://partner.example/a?x=%20', {}],
	]);
	// `toMatchObject` ignores additional properties, so the {} above doesn't prove that the header
	// is absent.
	expect(openPage.mock.calls[1]?.[1].headers).not.toHaveProperty('sessionId');
});

// The second row ends with the domain but has no dot before it, so it is a different host.
test.each([
	['https:', 'https://m.', true],
	['https:', 'https://not', false],
	['https:', 'http://m.', false],
	['http:', 'http://m.', true],
])(
	'where the web site is at %s, a page at %s… may know the session: %s',
	(site, start, mayKnow) => {
		const build = jest.replaceProperty(buildSettings, 'webSiteOrigin', `${site}//${webDomain}`);
		expect(InAppBrowser.isTarvolinUrl(`${start}${webDomain}/`)).toBe(mayKnow);
		build.restore();
	},
);

test('a redirect link carries its target whole, and on phones the session', async () => {
	// Without shared cookies the link has to carry the id; once this is restored, the second link
	// has an empty session.
	const phone = jest.replaceProperty(inAppBrowser, 'hasAppCookies', false);
	await InAppBrowser.openTarvolinRedirect('/łódź?a=b&c');
	phone.restore();
	await InAppBrowser.openTarvolinRedirect('/');

	const link = new URL(openPage.mock.calls[0]?.[0] ?? '');
	expect(link.searchParams.get('session')).toBe('s+1');
	// `btoa` alone would throw at ł, and an unencoded & would cut the target short.
	expect(Buffer.from(link.searchParams.get('next') ?? '', 'base64').toString()).toBe(
		`${webSiteOrigin}/łódź?a=b&c`,
	);
	expect(openPage.mock.calls[1]?.[0]).toContain('?session=&');
});

test('without the in-app browser the page opens outside; the report hides its query', async () => {
	simulatedDevice.set({ failing: ['inAppBrowser'] });
	await InAppBrowser.open('https://a.example/?session=s1');
	simulatedDevice.set({ failing: [] });
	// `new URL` throws for this address while the headers are built, so the fallback is reached
	// even though the in-app browser is available.
	await InAppBrowser.open('https://[/?session=s1');

	expect(openOutside.mock.calls).toEqual([
		['https://a.example/?session=s1'],
		['https://[/?session=s1'],
	]);
	expect(String(jest.mocked(console.warn).mock.calls)).not.toContain('s1');
	jest.mocked(console.warn).mockClear();
});
