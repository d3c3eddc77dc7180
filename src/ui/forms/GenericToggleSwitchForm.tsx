/*
 * Draws a switch next to the text it stands for, in which some words can be links. The owner keeps
 * the state: `hasAgreed` comes in, and a change is only reported through `onToggle`. The same
 * `text` names the switch for screen readers and is searched for the link words, so a new wording
 * or translation has to be matched in `linkText` and in the keys of `onLinkTap`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Highlighter } from '../text/Highlighter';
import { Colors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { ToggleSwitch } from './ToggleSwitch';

interface Props {
	hasAgreed: boolean;
	onToggle: (hasAgreed: boolean) => void;
	text: string;
	/** The words of `text` that are links. */
	linkText?: string | readonly string[];
	/** Tap handlers for the links, by their exact text. */
	onLinkTap?: Readonly<Record<string, () => void>>;
	/**
	 * This style and the two below are applied after the component's own, so they can override
	 * them.
	 */
	textStyle?: StyleProp<TextStyle>;
	linkTextStyle?: StyleProp<TextStyle>;
	style?: StyleProp<ViewStyle>;
	testID?: string;
}

/** A switch beside the text that the user agrees to. */
export function GenericToggleSwitchForm({
	hasAgreed,
	onToggle,
	text,
	linkText = [],
	onLinkTap,
	textStyle,
	linkTextStyle,
	style,
	testID,
}: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.row, style]}>
			<ToggleSwitch label={text} onChange={onToggle} testID={testID} value={hasAgreed} />
			<Highlighter
				highlightStyle={[styles.link, linkTextStyle]}
				onPresses={onLinkTap}
				searchWords={typeof linkText === 'string' ? [linkText] : linkText}
				style={[styles.text, textStyle]}
				textToHighlight={text}
			/>
		</View>
	);
}

const palette = {
	light: { text: Colors.greyishBrownTen, link: Colors.clearBlueTwo },
	dark: { text: Colors.white, link: Colors.white },
};

/**
 * `flex: 1` gives the text the width that the switch leaves, so a long agreement wraps beside it.
 */
const getStyles = themedStyle(palette, ({ text, link }) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', paddingVertical: 3 },
		text: { color: text, flex: 1, fontFamily: Fonts.medium, fontSize: 12, marginLeft: 8 },
		link: { color: link, fontFamily: Fonts.medium, fontSize: 12 },
	}),
);
