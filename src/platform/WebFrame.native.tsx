/*
 * Shows an address or given HTML in a `WebView`. Scripts go in through props and `runScript`, and
 * messages come out through `onMessage`.
 */
import { useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebFrameProps } from './contracts/WebFrame';
import { deviceFacts } from './deviceFacts';

/**
 * HTML without a base address loads under `about:blank`, which must not be taken for a link.
 */
const isOwnPage = (url: string) => url === '' || url.startsWith('about:');

export function WebFrame({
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
}: WebFrameProps) {
	const view = useRef<WebView>(null);
	useImperativeHandle(ref, () => ({
		// Ending in `true` keeps the script's own last value, which may be of a kind that cannot
		// be handed back, from becoming the result.
		runScript: (script) => view.current?.injectJavaScript(`${script};true;`),
	}));
	const isHtml = 'html' in source;

	return (
		<WebView
			ref={view}
			accessibilityLabel={title}
			testID={testID}
			source={isHtml ? { html: source.html, baseUrl: source.baseUrl } : { uri: source.url }}
			style={[styles.page, style]}
			originWhitelist={['*']}
			injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
			injectedJavaScript={scriptAfterLoad && `${scriptAfterLoad};true;`}
			onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
			onLoadEnd={onLoad}
			onShouldStartLoadWithRequest={({ url, navigationType }) => {
				// Without `onLinkPress` every load goes ahead. With it, only the frame's own HTML
				// does.
				if (!onLinkPress || isOwnPage(url) || (isHtml && url === source.baseUrl)) return true;
				// A load of unknown kind counts as a press; one of another kind, such as
				// 'formsubmit', is refused without a call.
				if (navigationType === undefined || navigationType === 'click') onLinkPress(url);
				return false;
			}}
			scrollEnabled={isScrollable}
			allowsBackForwardNavigationGestures={false}
			startInLoadingState={showsLoading}
			renderLoading={() => <ActivityIndicator style={StyleSheet.absoluteFill} />}
			// Older systems draw a hardware layer with holes.
			androidLayerType={deviceFacts.androidApiLevel >= 27 ? 'hardware' : 'none'}
		/>
	);
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
