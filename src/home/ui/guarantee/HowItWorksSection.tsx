/*
 * Draws three numbered steps as a vertical timeline, with an optional claim button underneath.
 * Each step is a row of circle and text, and the steps before the last also carry a line that runs
 * down to the next circle. Without a press handler the button is left out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { startClaim, step1, step2, step3 } = LocalizedStrings.guarantee.howItWorks;
const steps = [step1.header, step2.header, step3.header];

/** The steps from booking to reimbursement. The button appears where a claim can be started. */
export function HowItWorksSection({ onCtaPress }: { onCtaPress?: () => void }) {
	const styles = getStyles(useTheme());
	return (
		<View>
			<View style={styles.steps}>
				{steps.map((text, place) => {
					// The last step gets neither line nor growth, so the line ends at its circle
					// and spare height goes to the steps above.
					const isLast = place === steps.length - 1;
					return (
						<View key={text} style={[styles.step, !isLast && styles.joined]}>
							{!isLast && <View style={styles.connector} />}
							<View style={styles.circle} />
							<View style={styles.texts}>
								<Text style={styles.number}>{String(place + 1).padStart(2, '0')}</Text>
								<Text style={styles.text}>{text}</Text>
							</View>
						</View>
					);
				})}
			</View>
			{onCtaPress && (
				<Button
					onPress={onCtaPress}
					style={[ButtonShape.normal, styles.button]}
					text={startClaim}
				/>
			)}
		</View>
	);
}

/**
 * Diameter in points. Half of it, 17, rounds the circle and places the line at its centre; the
 * number's line height matches it so both sit level.
 */
const CIRCLE = 34;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		steps: { minHeight: 444 },
		step: { flexDirection: 'row', gap: 20 },
		joined: { flexGrow: 1, paddingBottom: 72 },
		connector: {
			backgroundColor: colors.accent,
			bottom: 0,
			left: CIRCLE / 2,
			position: 'absolute',
			top: 0,
			width: 1,
		},
		circle: {
			backgroundColor: colors.accent,
			borderRadius: CIRCLE / 2,
			height: CIRCLE,
			width: CIRCLE,
		},
		texts: { flex: 1, gap: 6 },
		number: { color: colors.accent, fontFamily: Fonts.bold, fontSize: 24, lineHeight: CIRCLE },
		text: { ...Typography.heading, color: colors.text },
		button: { alignSelf: 'center', marginTop: 20 },
	}),
);
