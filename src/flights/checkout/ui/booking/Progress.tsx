import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { BookingStatusTrace } from '../../model/bookingEnding';

/** Covers the checkout while it books, and says how far that is. */
export function Progress({ traces }: { traces: readonly BookingStatusTrace[] }) {
	const styles = getStyles(useTheme());
	return (
		<LoadingScreen
			childrenContainerStyle={styles.lines}
			testID="FlightsBook.progress"
			title={LocalizedStrings.flights.booking.progressTitle}
		>
			{traces.map(
				({ message }, index) =>
					!!message && (
						// biome-ignore lint/suspicious/noArrayIndexKey: lines only join at the end
						<Text accessibilityLiveRegion="polite" key={index} style={styles.line}>
							{message}
						</Text>
					),
			)}
		</LoadingScreen>
	);
}

const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		lines: { gap: Space.s, paddingHorizontal: Space.l },
		line: { ...Typography.body2, color: text, textAlign: 'center' },
	}),
);
