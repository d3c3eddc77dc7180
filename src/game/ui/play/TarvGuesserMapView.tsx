/*
 * Shows the map as a web page and translates between the page and the game. Towards the page,
 * `tapMapHalf` runs a script with the tapped side; from the page, text messages arrive that are
 * read as either the end of loading or an answer. The buttons that cover the map are native and
 * know nothing of the page: their taps go to the caller, which reaches the page through the ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
	Animated,
	Pressable,
	type StyleProp,
	useWindowDimensions,
	type ViewStyle,
} from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { WebFrameHandle } from '@/platform/contracts/WebFrame';
import { WebFrame } from '@/platform/views/WebFrame';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';
import type { TarvGuesserMap } from '../../data/GameSession';
import type { GuesserAnswer } from '../../model/gameRules';
import type { Game } from '../../model/games';
import { mapPage, pageWidth, readMapMessage } from '../../model/pages';

const { whichSide } = LocalizedStrings.tarvguesser.game;

interface Props {
	mapPosition: Game['location'];
	onLoad: () => void;
	onMessage: (answer: GuesserAnswer) => void;
	ref: Ref<TarvGuesserMap>;
	style?: StyleProp<ViewStyle>;
}

/** The satellite map. Its page knows the place and judges the taps. */
export function TarvGuesserMapView({ mapPosition, onLoad, onMessage, ref, style }: Props) {
	const page = useRef<WebFrameHandle>(null);
	// The page is laid out at a fixed width and scaled to the window: if `pageWidth` were 800, a
	// window of 400 would give 0.5. This relies on the map being as wide as the window.
	const { width } = useWindowDimensions();
	// The caller gets this single method instead of the whole web frame. Without a mounted page,
	// the tap does nothing.
	useImperativeHandle(ref, () => ({
		tapMapHalf: (direction) => page.current?.runScript(`tapDirection('${direction}')`),
	}));
	const receive = (text: string) => {
		const message = readMapMessage(text);
		// Has to be tested first, because 'loaded' is truthy as well and would otherwise be passed
		// on as an answer. A message that reads as nothing is dropped.
		if (message === 'loaded') onLoad();
		else if (message) onMessage(message);
	};
	return (
		<WebFrame
			isScrollable={false}
			onMessage={receive}
			ref={page}
			scale={width / pageWidth}
			source={{ html: mapPage(mapPosition) }}
			style={style}
			title={whichSide}
		/>
	);
}

interface ButtonProps {
	label: string;
	onTap: () => void;
	style?: StyleProp<ViewStyle>;
}

/** Covers one half of the map, and lights up when pressed. */
export function MapButton({ label, onTap, style }: ButtonProps) {
	const [opacity] = useState(() => new Animated.Value(0));
	// Returns a handler instead of starting the animation at once. Each fade begins at the current
	// opacity, so a quick release goes back from wherever the press had come to, without a jump.
	const fade = (toValue: number, duration: number) => () =>
		Animated.timing(opacity, { toValue, duration, ...onUILayer }).start();
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			onPress={onTap}
			onPressIn={fade(0.3, 100)}
			onPressOut={fade(0, 200)}
			style={style}
		>
			<Animated.View style={{ backgroundColor: Colors.white, flex: 1, opacity }} />
		</Pressable>
	);
}
