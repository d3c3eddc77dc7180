/*
 * Shows a scrolling page of texts from the localized strings, with a sample fare and two
 * illustrated examples. `About` lays out the sections from top to bottom and leaves the
 * illustrated ones to `Example`. Both take their styles from the current theme, so the sections
 * share one column width and set of text styles. The page holds no state and loads no data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FlightPromo } from '@/ui/flights/FlightPromo';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { ScrollingBody } from '@/ui/popups/ScrollingBody';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { about } = LocalizedStrings;

/** Explains what the app offers, with examples of possible savings. */
export function About() {
	const styles = getStyles(useTheme());
	// The sample fare drops from 885.31 to 416.09, which saves 469.22 or about 53%. The discount
	// text is passed separately from the strings, so the prices and the text have to be changed
	// together. The second example is wrapped in a tinted view, because its own column is limited
	// in width and the tint should reach both edges.
	return (
		<ScrollingBody contentContainerStyle={{ paddingBottom: useBottomInset() }} style={styles.page}>
			<View style={styles.band}>
				<Text accessibilityRole="header" style={styles.title}>
					{about.sectionHeader1}
				</Text>
				<Text style={styles.text}>{about.sectionContent1}</Text>
				<FlightPromo
					discount={about.section1ImageDiscount}
					originalPrice={885.31}
					title={about.section1FlightHeader}
					totalPrice={416.09}
				/>
				<Text accessibilityRole="header" style={styles.heading}>
					{about.sectionHeader2}
				</Text>
				<Text style={styles.text}>{about.sectionContent2}</Text>
			</View>
			<View style={styles.tinted}>
				<Example
					header={about.sectionHeader3}
					picture={Images.about.image2}
					text={about.sectionContent3}
				/>
			</View>
			<Example
				header={about.sectionHeader4}
				picture={Images.about.image3}
				testID={TestIDGenerator.Account.About.section.four.content}
				text={about.sectionContent4}
			/>
		</ScrollingBody>
	);
}

interface ExampleProps {
	header: string;
	picture: PictureSource;
	text: string;
	/**
	 * Ends up on the text below the picture, not on the whole section.
	 */
	testID?: string;
}

/**
 * The picture fills the width and its height is automatic, so the ratio of its own size decides
 * the height: a picture of 800 by 400 has the ratio 2 and is 150 high when drawn 300 wide.
 */
function Example({ header, picture, text, testID }: ExampleProps) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.band}>
			<Text accessibilityRole="header" style={styles.title}>
				{header}
			</Text>
			<Picture
				source={picture}
				style={[styles.picture, { aspectRatio: picture.width / picture.height }]}
			/>
			<Text style={styles.text} testID={testID}>
				{text}
			</Text>
		</View>
	);
}

/**
 * A band takes the full width up to 440 and is centred beyond that: on a screen 800 wide, 180 stay
 * free on either side.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		page: { backgroundColor: colors.surface },
		band: {
			alignSelf: 'center',
			gap: Space.l,
			maxWidth: 440,
			paddingHorizontal: Space.l,
			paddingVertical: Space.xl,
			width: '100%',
		},
		tinted: { backgroundColor: colors.note },
		title: { ...Typography.title, color: colors.text, textAlign: 'center' },
		heading: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.text, lineHeight: 21, textAlign: 'center' },
		picture: { height: 'auto', width: '100%' },
	}),
);
