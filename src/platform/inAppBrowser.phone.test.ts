import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import { inAppBrowser } from './inAppBrowser';

const look = { headers: {}, isTablet: false, controlColor: 'white', barColor: 'black' };

test('two quick taps open one page, a later tap opens the next', async () => {
	const open = jest.spyOn(SystemBrowser, 'open').mockResolvedValue({ type: 'cancel' });
	const now = jest.spyOn(Date, 'now');
	for (const time of [10_000, 10_200, 15_000]) {
		now.mockReturnValue(time);
		await inAppBrowser.open(`https://partner.example/${time}`, look);
	}
	expect(open.mock.calls.map(([url]) => url)).toEqual([
		'https://partner.example/10000',
		'https://partner.example/15000',
	]);
});
