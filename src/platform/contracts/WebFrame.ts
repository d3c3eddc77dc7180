import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type WebFrameSource =
	| { readonly url: string }
	| {
			readonly html: string;
			/** Base of the page's relative addresses. */
			readonly baseUrl?: string;
	  };

export type WebFrameHandle = {
	/** Runs a script in the page. */
	runScript(script: string): void;
};

export type WebFrameProps = {
	readonly source: WebFrameSource;
	/** Names the page for screen readers. */
	readonly title: string;
	readonly ref?: Ref<WebFrameHandle>;
	readonly style?: StyleProp<ViewStyle>;
	readonly testID?: string;
	/**
	 * Runs before the page's own scripts. In browsers it only works for `html`, not for pages of
	 * another server.
	 */
	readonly scriptBeforeLoad?: string;
	readonly scriptAfterLoad?: string;
	/**
	 * Called for `window.ReactNativeWebView.postMessage` in the page. `isTouched` tells whether the
	 * user has just tapped or typed, so that the message may be their answer. Always true on phones,
	 * where screen readers and keyboards answer without a touch that the app could notice.
	 */
	readonly onMessage?: (text: string, isTouched: boolean) => void;
	readonly onLoad?: () => void;
	/** Called when a link is tapped. If set, the page itself never navigates. */
	readonly onLinkPress?: (url: string) => void;
	/** Default true. */
	readonly isScrollable?: boolean;
	/** Zoom of the page. Phones read it from the viewport tag, which browsers ignore. */
	readonly scale?: number;
	/** Covers the page with a spinner until it has loaded. */
	readonly showsLoading?: boolean;
};
