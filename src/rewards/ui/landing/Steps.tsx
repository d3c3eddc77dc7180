/*
 * Shows three cards in a row that scrolls sideways, each with a title, an icon, what is earned and
 * on which condition. The cards are plain data in `steps`, so changing one needs no change to the
 * layout.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { rewards: texts } = LocalizedStrings;

/**
 * Made once, when the module loads, so the texts are those of the language at that time. The
 * titles serve as keys and must differ from each other.
 */
const steps = [
	{
		title: texts.landingHowToTitle1,
		icon: Images.rewards.iconEarth,
		earning: texts.landingHowToTopDesc1,
		condition: texts.landingHowToBottomDesc1,
	},
	{
		title: texts.landingHowToTitle2,
		icon: Images.rewards.iconShare,
		earning: texts.landingHowToTopDesc2,
		condition: texts.landingHowToBottomDesc2,
	},
	{
		title: texts.landingHowToTitle3,
		icon: Images.rewards.iconEarn,
		earning: texts.landingHowToTopDesc3,
		condition: texts.landingHowToBottomDesc3,
	},
];

/** How credit is earned and spent, in three cards. */
export function Steps({ isWide }: { isWide: boolean }) {
	// The cards need 3 * 240 + 2 * 18 + 2 * 18 = 792 in width, and a narrower view scrolls. In a
	// wider one `flexGrow` stretches the content to the full width; without it there would be no
	// free space for centring the cards.
	const styles = getStyles(useTheme());
	return (
		<ScrollView
			alwaysBounceHorizontal
			contentContainerStyle={[styles.row, isWide && styles.wideRow]}
			horizontal
			showsHorizontalScrollIndicator={false}
			// Focusable, since arrow keys only scroll a focused list and no card can have the focus.
			tabIndex={0}
		>
			{steps.map(({ title, icon, earning, condition }) => (
				<View {...keptForScreenReaders} key={title} style={styles.card}>
					<Text accessibilityRole="header" style={styles.title}>
						{title}
					</Text>
					<Picture size={60} source={icon} />
					<View style={styles.texts}>
						<Text style={styles.earning}>{earning}</Text>
						<Text style={styles.condition}>{condition}</Text>
					</View>
				</View>
			))}
		</ScrollView>
	);
}

/**
 * Cards stretch to the height of the tallest one, at least 290 less the padding of 18 above and
 * below, and spread their three parts over it.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { gap: 18, minHeight: 290, padding: 18 },
		wideRow: { flexGrow: 1, justifyContent: 'center' },
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			boxShadow: '0 2px 10px rgba(0, 0, 0, 0.1)',
			justifyContent: 'space-between',
			padding: Space.l,
			width: 240,
		},
		title: { ...Typography.title, color: colors.text },
		texts: { gap: Space.s },
		earning: { ...Typography.heading, color: colors.success, textAlign: 'center' },
		condition: {
			...Typography.body2,
			color: colors.mutedText,
			lineHeight: 20,
			textAlign: 'center',
		},
	}),
);
