import { useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from '../contracts/WebFrame';
import { deviceFacts } from '../device/deviceFacts';
import { links } from '../links/links';

/**
 * Web pages have these schemes. Links to other apps, such as the bank's, can't load in a page and
 * would replace it with an error.
 */
const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url);

/**
 * On Android, pages link to apps with "intent://path#Intent;scheme=name;end". React Native can't open
 * that, only "name://path".
 */
function appLinkOf(url: string): string {
	const [, path, scheme] = /^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+)/i.exec(url) ?? [];
	return scheme ? `${scheme}:${path}` : url;
}

/** A page that crashes at each load must not keep the phone busy for ever. */
const MAX_REOPENINGS = 10;

/**
 * Phones that run out of memory end pages, also those in view, and leave them blank. The page then
 * opens again in a new view, since Android can't use the old one any more.
 */
export function WebFrame(props: WebFrameProps) {
	const [opening, setOpening] = useState(0);
	// The old view may report its end again when it is removed. That must not open the page once more.
	const openAgain = () => setOpening(Math.min(opening + 1, MAX_REOPENINGS));
	return <Page {...props} key={opening} onEnded={openAgain} />;
}

function Page({
	source,
	title,
	ref,
	style,
	testID,
	scriptBeforeLoad,
	scriptAfterLoad,
	onMessage,
	onLoad,
	onLinkPress,
	isScrollable = true,
	showsLoading = false,
	onEnded,
}: WebFrameProps & { onEnded: () => void }) {
	const view = useRef<WebView>(null);
	useImperativeHandle(ref, () => ({
		runScript: (script) => view.current?.injectJavaScript(`${script};true;`),
	}));
	// Until the page has loaded, the system also asks about the page itself and its redirects.
	const hasLoaded = useRef(false);
	const didLoad = () => {
		hasLoaded.current = true;
		onLoad?.();
	};

	return (
		<WebView
			ref={view}
			accessibilityLabel={title}
			testID={testID}
			source={'html' in source ? { ...source } : { uri: source.url }}
			style={[styles.page, style]}
			originWhitelist={['*']}
			injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
			injectedJavaScript={scriptAfterLoad && `${scriptAfterLoad};true;`}
			onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, true)}
			onLoadEnd={didLoad}
			onContentProcessDidTerminate={onEnded}
			onRenderProcessGone={onEnded}
			onShouldStartLoadWithRequest={({ url, navigationType, isTopFrame }) => {
				if (!onLinkPress) {
					if (!isPage(url)) links.open(appLinkOf(url)).catch(() => {});
					return isPage(url);
				}
				const isTap = navigationType === 'click';
				// Android only asks about the top frame and leaves `isTopFrame` undefined.
				const isInFrame = isTopFrame === false;
				if (isInFrame || !(isTap || hasLoaded.current)) return true;
				// Android doesn't distinguish taps from navigation by the page.
				if (isTap || Platform.OS === 'android') onLinkPress(url);
				return false;
			}}
			// Links that ask for a new window. Android doesn't ask `onShouldStartLoadWithRequest` about them.
			onOpenWindow={onLinkPress && (({ nativeEvent }) => onLinkPress(nativeEvent.targetUrl))}
			scrollEnabled={isScrollable}
			allowsBackForwardNavigationGestures={false}
			startInLoadingState={showsLoading}
			renderLoading={() => <ActivityIndicator style={StyleSheet.absoluteFill} />}
			// Android versions before 8.1 draw a hardware layer with holes.
			androidLayerType={deviceFacts.androidApiLevel >= 27 ? 'hardware' : 'none'}
		/>
	);
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
