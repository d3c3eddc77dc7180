/*
 * The native web view is replaced by an empty component. The tests read the props that WebFrame
 * gives it and call them as the phone would, to see which addresses load, which are reported and
 * when a page is opened anew.
 */
import { act } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { create } from 'react-test-renderer';
import { WebFrame } from './WebFrame';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const isIOS = Platform.OS === 'ios';

test('the page follows its server’s redirects, and a tapped link is only reported', async () => {
	const pressed: string[] = [];
	const frame = await act(() =>
		create(
			<WebFrame
				title="Rules"
				source={{ url: 'http://a.example' }}
				onLinkPress={(url) => pressed.push(url)}
			/>,
		),
	);
	const view = frame.root.findByType(WebView).props;
	// Android sends neither of them.
	const mayLoad = (url: string, navigationType = 'other', isTopFrame = true) =>
		view.onShouldStartLoadWithRequest({ url, ...(isIOS && { navigationType, isTopFrame }) });

	// Before the first load ends, a request that isn't a tap counts as the page itself or its
	// redirect.
	expect(mayLoad('http://a.example/')).toBe(true);
	expect(mayLoad('https://www.a.example/')).toBe(true);
	// From here on, requests of the top frame are reported and no longer loaded. On Android this
	// must come before the tap below, which can't be told from a redirect there.
	view.onLoadEnd();
	if (isIOS) expect(mayLoad('https://frame.example/', 'other', false)).toBe(true);
	expect(mayLoad('https://b.example/', 'click')).toBe(false);
	view.onOpenWindow({ nativeEvent: { targetUrl: 'https://c.example/' } });
	expect(pressed).toEqual(['https://b.example/', 'https://c.example/']);
});

test('a page that the phone has ended opens again, and may follow redirects again', async () => {
	const onLinkPress = jest.fn();
	const source = { url: 'http://a.example' };
	const frame = await act(() =>
		create(<WebFrame title="Rules" source={source} onLinkPress={onLinkPress} />),
	);
	const ended = frame.root.findByType(WebView);
	const { onLoadEnd, onContentProcessDidTerminate, onRenderProcessGone } = ended.props;
	// Marks the old page as loaded, so the redirect below can only pass if the new page starts
	// with its own state.
	onLoadEnd();
	const end = isIOS ? onContentProcessDidTerminate : onRenderProcessGone;
	act(end);
	// Props of an unmounted element can't be read, which proves that the view was replaced.
	expect(() => ended.props).toThrow(/unmounted/);
	const next = frame.root.findByType(WebView);
	// The old view's callback still counts from opening 0 and sets 1 again, so the new page stays.
	act(end);
	expect(next.props.onShouldStartLoadWithRequest({ url: 'https://www.a.example/' })).toBe(true);
	expect(onLinkPress).not.toHaveBeenCalled();
});

test('a page that crashes at each load is given up', async () => {
	const frame = await act(() => create(<WebFrame title="Rules" source={{ url: 'a' }} />));
	const crash = () => {
		const page = frame.root.findByType(WebView);
		const { onContentProcessDidTerminate, onRenderProcessGone } = page.props;
		act(isIOS ? onContentProcessDidTerminate : onRenderProcessGone);
		return page;
	};
	for (let load = 0; load < 50; load++) crash();
	// After ten reopenings the key stays at 10. The crashed view is then kept, and its props can
	// still be read.
	expect(crash().props).toMatchObject({ source: { uri: 'a' } });
});

test('a link to another app leaves the page as it is', async () => {
	const frame = await act(() =>
		create(<WebFrame title="Verification" source={{ url: 'https://bank.example' }} />),
	);
	const mayLoad = frame.root.findByType(WebView).props.onShouldStartLoadWithRequest;
	expect(mayLoad({ url: 'https://bank.example/code' })).toBe(true);
	expect(Linking.openURL).not.toHaveBeenCalled();
	for (const url of [
		'bank-app://confirm',
		'intent://confirm#Intent;package=com.bank;scheme=bank-app;end',
	]) {
		// The intent has the path "//confirm" and the scheme "bank-app", which are joined to the
		// same address as the first link.
		expect(mayLoad({ url })).toBe(false);
		expect(Linking.openURL).toHaveBeenLastCalledWith('bank-app://confirm');
	}
	expect(Linking.openURL).toHaveBeenCalledTimes(2);
});
