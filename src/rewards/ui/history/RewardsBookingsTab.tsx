/*
 * Shows the user's history of bookings with travel credit, below a link to all bookings. The
 * history query drives the whole tab: its data fills the list, an empty result gives a plain
 * message, and a failure gives a message with a button that runs the query again. The same
 * `refetch` also runs when the screen gets the focus. The column headers sit outside the list, so
 * they stay in place while the rows scroll.
 */
import { FlashList } from '@shopify/flash-list';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useRefreshOnFocus } from '@/navigation/navigation';
import { OrderedRow } from '@/platform/views/OrderedRow';
import { Images } from '@/ui/images/Images';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useAffiliateHistory } from '../../data/history';
import { columns, RewardsBooking } from './RewardsBooking';

const { errors, rewards: texts } = LocalizedStrings;

/** The bookings that earned or used travel credit. */
export function RewardsBookingsTab() {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding();
	const { data, error, isFetching, refetch } = useAffiliateHistory();
	useRefreshOnFocus(refetch);
	// Only the first load, or a retry after a failure, fills the screen with the loader. A refresh
	// with data at hand leaves the list in place.
	if (!data && isFetching) return <LoadingScreen />;
	return (
		<SafeAreaView edges={['bottom']} style={styles.screen}>
			<AllBookings />
			{data?.length ? (
				<>
					<View style={{ paddingHorizontal }}>
						<ColumnHeader />
					</View>
					<PausedWhileCovered>
						<FlashList
							CellRendererComponent={OrderedRow}
							contentContainerStyle={{ paddingHorizontal }}
							data={data}
							ItemSeparatorComponent={Separator}
							keyExtractor={(_, index) => String(index)}
							renderItem={({ item }) => <RewardsBooking item={item} />}
							// Focusable, since arrow keys only scroll a focused list and no row can have the focus.
							tabIndex={0}
						/>
					</PausedWhileCovered>
				</>
			) : (
				<NoResultsScreen
					buttonAction={refetch}
					buttonTitle={errors.retry}
					fetchError={error}
					image={data ? undefined : Images.shared.noResults}
					message={data ? texts.noBookings : errors.somethingWentWrong}
					showButton={!data}
					style={styles.empty}
				/>
			)}
		</SafeAreaView>
	);
}

/** Leads to all of the user's bookings. */
function AllBookings() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { bookingsTopHeaderHighlight: here } = texts;
	// The sentence is cut around its last `here` to colour that word alone. With "ici" and "ici ou
	// ici." the index is 7, which gives "ici ou ", the link and ".". Translations must contain the
	// word unchanged, since an index of -1 would cut the sentence in the wrong places.
	const sentence = texts.bookingsTopHeader(here);
	// In many languages the sentence also begins with this word.
	const link = sentence.lastIndexOf(here);
	const openBookings = () => {
		// The target is built from the inside out: Tab, TripsTab, Trips, then TripsBookings. `pop`
		// at each level goes back to a screen that is already open instead of adding a second one.
		const bookings = { screen: 'TripsBookings', params: {}, pop: true } as const;
		const trips = { screen: 'Trips', params: bookings, pop: true } as const;
		navigation.navigate('Tab', { screen: 'TripsTab', params: trips, pop: true }, { pop: true });
	};
	return (
		<Pressable accessibilityRole="link" onPress={openBookings} style={styles.above}>
			<Text numberOfLines={3} style={styles.text}>
				{sentence.slice(0, link)}
				<Text style={styles.link}>{here}</Text>
				{sentence.slice(link + here.length)}
			</Text>
		</Pressable>
	);
}

/**
 * Aligned with the amounts in the rows by sharing their `columns`, gap and side padding, and by
 * starting from the right. Changing one of these here means changing it in `RewardsBooking` too.
 */
function ColumnHeader() {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.header}>
			<FittedText style={[styles.column, columns.cost]}>{texts.bookingsCost}</FittedText>
			<FittedText style={[styles.column, columns.credits]}>{texts.bookingsCredits}</FittedText>
		</View>
	);
}

const Separator = () => <View style={getStyles(useTheme()).separator} />;

/**
 * On iPads the separator needs no margin of its own and spans the list's content; elsewhere it
 * lines up with the padding of the rows.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.plainPage, flex: 1 },
		above: { paddingHorizontal: Space.l, paddingVertical: Space.m },
		text: {
			...Typography.label,
			color: colors.mutedText,
			fontSize: 13,
			lineHeight: 18,
			textAlign: 'center',
		},
		link: { color: colors.accent },
		header: {
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			flexDirection: 'row',
			gap: Space.s,
			justifyContent: 'flex-end',
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
		},
		column: { ...Typography.caption, color: colors.mutedText, textAlign: 'right' },
		separator: {
			backgroundColor: colors.line,
			height: 1,
			marginHorizontal: DeviceProfile.isPad ? 0 : Space.l,
		},
		empty: { flex: 1, minHeight: 0 },
	}),
);
