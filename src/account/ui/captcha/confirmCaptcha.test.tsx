import { act, render } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { WebFrame } from '@/platform/views/WebFrame';
import { captchaPage } from '../../model/signin/captchaPage';
import { ConfirmGoogleCaptcha } from './confirmCaptcha';

jest.mock('@/platform/views/WebFrame', () => ({ WebFrame: jest.fn(() => null) }));

const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const ask = (onEnd: () => void) =>
	render(
		<SafeAreaInsetsContext value={insets}>
			<ConfirmGoogleCaptcha onEnd={onEnd} />
		</SafeAreaInsetsContext>,
	);

const say = (message: string) =>
	act(() => jest.mocked(WebFrame).mock.lastCall?.[0].onMessage?.(message, true));

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test.each([
	['solved', ['token'], 0, 'token'],
	['given up', ['cancel'], 0, undefined],
	['expired', ['expired'], 3000, undefined],
	['expired and solved again', ['expired', 'token'], 0, 'token'],
])('a captcha that is %s', (_, messages, time, answer) => {
	jest.useFakeTimers();
	const onEnd = jest.fn();
	ask(onEnd);
	for (const message of messages) {
		expect(onEnd).not.toHaveBeenCalled();
		say(message);
		wait(1000);
	}
	if (time) {
		expect(onEnd).not.toHaveBeenCalled();
		wait(time);
	}
	expect(onEnd.mock.calls).toEqual([answer === undefined ? [undefined] : [answer]]);
	wait(5000);
	expect(onEnd).toHaveBeenCalledTimes(1);
	jest.mocked(console.warn).mockClear();
});

test('unmounting the captcha ends it without a token', () => {
	const onEnd = jest.fn();
	ask(onEnd).unmount();
	expect(onEnd).toHaveBeenCalledWith();
});

test('texts are escaped in the page', () => {
	const page = captchaPage({ siteKey: '"><b>', languageCode: 'en', cancelButtonText: "<i>Don't" });
	expect(page).toContain('&#60;i&#62;Don&#39;t');
	expect(page).not.toMatch(/<[bi]>/);
});
