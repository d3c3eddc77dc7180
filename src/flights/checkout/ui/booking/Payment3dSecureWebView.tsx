import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { WebFrame } from '@/platform/views/WebFrame';

type Props = {
	url: string;
	/** Called when the bank's check is over. */
	onFinish: () => void;
	onTimeout: () => void;
	/** Called when the page appears and disappears. */
	onPresence: (isPresent: boolean) => void;
};

/** Milliseconds after which the page is closed. */
const PATIENCE = 300_000;

const FINISHED = '3dsecure-finished';

/** On phones the app only receives messages that the page posts to `ReactNativeWebView`. */
const passOn = `
	window.addEventListener('message', function (event) {
		if (event.data === '${FINISHED}') window.ReactNativeWebView.postMessage('${FINISHED}');
	});`;

export function Payment3dSecureWebView({ url, onFinish, onTimeout, onPresence }: Props) {
	const giveUp = useEffectEvent(onTimeout);
	useEffect(() => {
		if (!url) return;
		const timer = setTimeout(giveUp, PATIENCE);
		return () => clearTimeout(timer);
	}, [url]);

	const tell = useEffectEvent(onPresence);
	useEffect(() => {
		tell(true);
		return () => tell(false);
	}, []);

	return (
		<WebFrame
			onMessage={(text) => text === FINISHED && onFinish()}
			scriptAfterLoad={passOn}
			showsLoading
			source={{ url }}
			style={styles.page}
			title={LocalizedStrings.flights.booking.paymentVerification}
		/>
	);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
