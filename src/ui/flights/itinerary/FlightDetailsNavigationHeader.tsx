import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '../../theme/Colors';
import { Fonts } from '../../theme/theme';

interface Props {
	title: string;
	srcCode?: string;
	dstCode?: string;
}

/** The title of the screens that lead from an itinerary to its booking. */
export function FlightDetailsNavigationHeader({ title, srcCode, dstCode }: Props) {
	return (
		<View style={styles.titles}>
			<Text accessibilityRole="header" numberOfLines={1} style={[styles.line, styles.title]}>
				{title}
			</Text>
			{!!srcCode && !!dstCode && (
				<Text
					numberOfLines={1}
					style={[styles.line, styles.route]}
				>{`${srcCode} - ${dstCode}`}</Text>
			)}
		</View>
	);
}

/** The header of a screen on which a flight is booked: it names the trip as soon as the route does. */
export const tripHeader = (title: string): NativeStackNavigationOptions => ({
	headerTitle: () => <Title title={title} />,
});

export const BookingNavigationOptions = tripHeader(LocalizedStrings.flights.booking.title);

function Title({ title }: { title: string }) {
	const { params } = useRoute();
	const codes: { srcCode?: string; dstCode?: string } | undefined = params;
	return <FlightDetailsNavigationHeader title={title} {...codes} />;
}

const styles = StyleSheet.create({
	titles: { alignItems: 'center', gap: 2 },
	line: { color: Colors.white, textAlign: 'center' },
	title: { fontFamily: Fonts.medium, fontSize: 15 },
	route: { fontFamily: Fonts.light, fontSize: 12 },
});
