import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type WebFrameSource =
	| { readonly url: string }
	| {
			readonly html: string;
			/** Where the page's relative addresses lead. */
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
	/** Pages from another server run scripts of the app on phones only. */
	readonly scriptBeforeLoad?: string;
	readonly scriptAfterLoad?: string;
	/**
	 * What the page posts to `window.ReactNativeWebView.postMessage`. `isTouched`: somebody has just tapped or
	 * typed, so that it may be an answer. Phones say so of each message: a screen reader or a keyboard answers a
	 * page there without a touch that the app could see.
	 */
	readonly onMessage?: (text: string, isTouched: boolean) => void;
	readonly onLoad?: () => void;
	/** A link was tapped in the page. When given, the page itself never goes anywhere. */
	readonly onLinkPress?: (url: string) => void;
	/** Default true. */
	readonly isScrollable?: boolean;
	/** How large the page is drawn. Phones read that from its viewport tag, which browsers ignore. */
	readonly scale?: number;
	/** Covers the page with a spinner until it has loaded. */
	readonly showsLoading?: boolean;
};
