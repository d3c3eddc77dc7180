import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebFrameProps } from '../contracts/WebFrame';
import { type FrameMessage, framePage } from './framePage';

/** Some browsers say whether the user has just touched the page that sends the message. */
type FrameEvent = MessageEvent<FrameMessage | string> & {
	userActivation?: UserActivation | null;
};

/**
 * The page may send messages right after a tap on the app, such as the one that has opened it. In
 * browsers that only know of taps anywhere, these count too. Older ones know of none.
 */
function isTouched({ userActivation }: FrameEvent): boolean {
	if (userActivation !== undefined) return userActivation?.isActive ?? false;
	return navigator.userActivation?.isActive ?? true;
}

/** The last two names of the host, which all hosts that can share cookies have in common. */
const siteOf = (host: string) => host.split('.').filter(Boolean).slice(-2).join('.');

/** Whether the page of this address can't read what the app has stored, nor its cookies. */
function isOnAnotherSite(address: string): boolean {
	// Reads the address as the frame does, and never throws.
	const { protocol, hostname } = Object.assign(document.createElement('a'), { href: address });
	return /^https?:$/.test(protocol) && siteOf(hostname) !== siteOf(location.hostname);
}

/**
 * A web page inside a screen. The frame is sandboxed: with the app's origin, a foreign page could
 * read the session and everything that the app has stored. Only pages of other sites keep their own
 * origin, since a bank's page may need its cookies.
 */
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
	scale,
	showsLoading = false,
}: WebFrameProps) {
	const frame = useRef<HTMLIFrameElement>(null);
	const [isLoaded, setIsLoaded] = useState(false);

	const runScript = (script: string) =>
		frame.current?.contentWindow?.postMessage({ kind: 'script', script }, '*');
	useImperativeHandle(ref, () => ({ runScript }));

	useEffect(() => {
		const receive = (event: FrameEvent) => {
			const { source: sender, data } = event;
			if (sender === null || sender !== frame.current?.contentWindow) return;
			if (typeof data === 'string') onMessage?.(data, isTouched(event));
			else if (data?.kind === 'message') onMessage?.(data.text, isTouched(event));
			else if (data?.kind === 'link' && isTouched(event)) onLinkPress?.(data.url);
		};
		window.addEventListener('message', receive);
		return () => window.removeEventListener('message', receive);
	}, [onMessage, onLinkPress]);

	const hasOwnOrigin = 'url' in source && isOnAnotherSite(source.url);
	const page =
		'url' in source
			? { src: source.url }
			: {
					srcDoc: framePage({
						...source,
						scriptBeforeLoad,
						catchesLinks: onLinkPress !== undefined,
						isScrollable,
					}),
				};

	return (
		<View style={style} testID={testID}>
			<iframe
				// Comes first: a new page starts to load as soon as its address is set.
				sandbox={`allow-forms allow-scripts${hasOwnOrigin ? ' allow-same-origin' : ''}`}
				{...page}
				ref={frame}
				title={title}
				onLoad={() => {
					if (showsLoading) setIsLoaded(true);
					if (scriptAfterLoad) runScript(scriptAfterLoad);
					onLoad?.();
				}}
				style={{ border: 0, background: 'transparent', ...(scale ? scaled(scale) : filling) }}
			/>
			{showsLoading && !isLoaded && (
				<View style={[StyleSheet.absoluteFill, styles.loading]}>
					<ActivityIndicator />
				</View>
			)}
		</View>
	);
}

const filling = { flex: 1, width: '100%' };

const scaled = (scale: number) => ({
	height: `${100 / scale}%`,
	left: 0,
	position: 'absolute' as const,
	top: 0,
	transform: `scale(${scale})`,
	transformOrigin: '0 0',
	width: `${100 / scale}%`,
});

const styles = StyleSheet.create({
	loading: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
