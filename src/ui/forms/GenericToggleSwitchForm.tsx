import {
	type StyleProp,
	StyleSheet,
	Switch,
	type TextStyle,
	View,
	type ViewStyle,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Highlighter } from '../text/Highlighter';
import { Colors } from '../theme/Colors';
import { StyleHelper } from '../theme/Style';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

interface Props {
	hasAgreed: boolean;
	onToggle: (hasAgreed: boolean) => void;
	text: string;
	/** The words of `text` that are links. */
	linkText?: string | readonly string[];
	/** What a tap on a link does, by its exact words. */
	onLinkTap?: Readonly<Record<string, () => void>>;
	textStyle?: StyleProp<TextStyle>;
	linkTextStyle?: StyleProp<TextStyle>;
	style?: StyleProp<ViewStyle>;
	/** Of the switch. */
	testID?: string;
}

/** A switch beside what it agrees to. */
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
			<Switch
				accessibilityLabel={text}
				onValueChange={onToggle}
				style={styles.switch}
				testID={testID}
				thumbColor={DeviceProfile.isAndroid ? Colors.white : undefined}
				trackColor={{ false: Colors.whiteSix, true: Colors.lightBlueThree }}
				value={hasAgreed}
				{...browserThumb}
			/>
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

/** Browsers colour the thumb of a switch that is on apart. */
const browserThumb = { activeThumbColor: Colors.white };

const palette = {
	light: { text: Colors.greyishBrownTen, link: Colors.clearBlueTwo },
	dark: { text: Colors.white, link: Colors.white },
};

const getStyles = themedStyle(palette, ({ text, link }) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', paddingVertical: 3 },
		switch: { marginHorizontal: 4, transform: [{ scale: StyleHelper.switchScale }] },
		text: { color: text, flex: 1, fontFamily: Fonts.medium, fontSize: 12, marginLeft: 8 },
		link: { color: link, fontFamily: Fonts.medium, fontSize: 12 },
	}),
);
