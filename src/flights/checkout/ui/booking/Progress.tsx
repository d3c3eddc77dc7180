import { StyleSheet, Text } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useReadOut } from '@/ui/text/LiveText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { BookingStatusTrace } from '../../model/bookingEnding';

interface Props {
	traces: readonly BookingStatusTrace[];
	/** Opens the bank's page again. Absent if the bank isn't waiting for the traveller. */
	onVerify?: () => void;
}

const texts = LocalizedStrings.flights.booking;

/** Covers the checkout during the booking and shows its progress. */
export function Progress({ traces, onVerify }: Props) {
	const styles = getStyles(useTheme());
	useReadOut(traces.at(-1)?.message);
	return (
		<LoadingScreen
			childrenContainerStyle={styles.lines}
			testID="FlightsBook.progress"
			title={texts.progressTitle}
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
			{onVerify && (
				<Button onPress={onVerify} style={ButtonShape.normal} text={texts.paymentVerification} />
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
