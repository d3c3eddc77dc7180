/*
 * Lays out a start screen with a header, a slogan around the prize, and a button that passes taps
 * to `onPlay`. It keeps no state: the parent says through `isStarting` when the button is busy.
 * The width limit in `column` also serves the results screen.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space } from '@/ui/theme/theme';
import { GameButton } from '../GameButton';
import { Prize } from '../Prize';
import { TarvGuesserHeader } from '../TarvGuesserHeader';

const texts = LocalizedStrings.tarvguesser.intro;
/**
 * Put into the title and then searched for there, so both places need this same string for the
 * highlight to appear.
 */
const everyDay = inCapitals(texts.title1Highlight);

interface Props {
	/** Whether the game is loading. */
	isStarting: boolean;
	onPlay: () => void;
}

/** Introduces the game and its prize. */
export function TarvGuesserIntro({ isStarting, onPlay }: Props) {
	// Screens lower than 700 points get a smaller gap above the header. With a top inset of 47, a
	// height of 844 gives 47 + 50 = 97, and a height of 667 gives 67.
	const { height } = useWindowDimensions();
	const { top, bottom } = useSafeAreaInsets();
	return (
		<View
			style={[
				styles.screen,
				{ paddingBottom: bottom + Space.l, paddingTop: top + (height < 700 ? 20 : 50) },
			]}
		>
			<TarvGuesserHeader showVertical />
			<View style={styles.middle}>
				<Highlighter
					highlightStyle={styles.highlight}
					searchWords={[everyDay]}
					style={styles.title}
					textToHighlight={texts.title1.replace(texts.title1Highlight, everyDay)}
				/>
				<Prize style={styles.prize} />
				<Text style={styles.title}>{inCapitals(texts.title2)}</Text>
			</View>
			<Text style={styles.question}>{texts.play}</Text>
			<GameButton isBusy={isStarting} onPress={onPlay} text={texts.buttonPlay} />
		</View>
	);
}

/** Limits the width on tablets. */
export const column = { alignSelf: 'center', maxWidth: 560, width: '100%' } as const;

/**
 * Spreads `column` while the module loads, so that constant has to be declared above.
 */
const styles = StyleSheet.create({
	screen: { ...column, alignItems: 'center', flex: 1, paddingHorizontal: Space.l },
	middle: { alignItems: 'center', flex: 1, justifyContent: 'center', width: '100%' },
	title: { color: Colors.creamCan, fontFamily: Fonts.bold, fontSize: 24, textAlign: 'center' },
	highlight: { color: Colors.white },
	prize: { color: Colors.white, fontFamily: Fonts.black, fontSize: 110, lineHeight: 130 },
	question: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 18, marginBottom: Space.m },
});
