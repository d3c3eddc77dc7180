/*
 * Builds a scrolling page of numbered steps for booking elsewhere: open an address, search there
 * if needed, compare the itinerary, and read some tips. The kind of link decides which steps and
 * wordings appear, so one page serves both an address that needs a search and a checkout that does
 * not. A tap on an address goes through one handler, which records it, tells the caller and then
 * opens the address. Trips and passengers are only displayed here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FareClass } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { Direction } from '@/core/trip/Direction';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links as systemLinks } from '@/platform/links/links';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Itinerary } from '@/ui/flights/itinerary/Itinerary';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { AlternativeBookingLink } from '../../model/whereToBook';
import { BookingStep, SearchCriteriaStep } from './BookingStep';
import { PartnerLinksHeader } from './PartnerLinksHeader';

interface Props {
	links: AlternativeBookingLink;
	trip: Trip;
	tripReturn?: Trip;
	passengers: PassengerCounts;
	fareClass: FareClass;
	/**
	 * Handed on to the header as it is, which turns it into a note above the steps.
	 */
	showBookOtherFlightReminder?: Direction;
	/** Called before a page opens outside the app. */
	onBookNow: () => void;
}

/** Step-by-step instructions for booking a trip that no partner sells. */
export function PartnerLinksAlternative(props: Props) {
	const { links, trip, tripReturn, passengers, fareClass, onBookNow } = props;
	const styles = getStyles(useTheme());
	const texts = LocalizedStrings.flights.booking.partnersLinks;
	const { type, url: addresses } = links;
	// For these kinds the trip still has to be found on the other site, so a search step is put in
	// and the itinerary check becomes step 3. For other kinds, such as 'checkout', the check
	// follows directly as step 2.
	const hasToSearch = type === 'catch' || type === 'homepage';

	// The caller is told before the address is opened, because opening it can send the app to the
	// background. A failure to open is swallowed: the user stays on this page and can tap again.
	const didTapAddress = (address: string) => {
		AnalyticsHelper.addTapButtonEvent('open_url', 'PartnerLinksAlternative');
		onBookNow();
		systemLinks.open(address).catch(() => {});
	};
	// A single address gets a button, and the check for undefined narrows it to a string for the
	// handler. Several addresses become text links with the address as key, so an address must not
	// occur twice. With no address at all, step 1 consists of its text alone.
	const [only] = addresses;
	// The itinerary gets the return trip alone if there is one, since that trip carries the
	// outbound flights too; without one it gets the outbound trip. The number of addresses changes
	// the wording of step 1 only for 'catch'.
	return (
		<ScrollView contentContainerStyle={styles.steps} style={styles.page}>
			<PartnerLinksHeader
				showBookOtherFlightReminder={props.showBookOtherFlightReminder}
				style={styles.header}
				title={texts.directBookingTitle}
			/>
			<BookingStep
				badge={texts.step(1)}
				text={
					type === 'catch'
						? texts.alternateBookingStep1(addresses.length)
						: `${texts.alternateBookingStep1V2}:`
				}
			>
				{addresses.length === 1 && only !== undefined ? (
					<Button
						onPress={() => didTapAddress(only)}
						style={styles.button}
						text={LocalizedStrings.flights.bookNow}
					/>
				) : (
					addresses.map((address) => (
						<TextButton
							key={address}
							onPress={() => didTapAddress(address)}
							style={styles.address}
							textStyle={styles.addressText}
							title={address}
						/>
					))
				)}
			</BookingStep>
			{hasToSearch && (
				<BookingStep badge={texts.step(2)} text={`${texts.alternateBookingStep2.title}:`}>
					<SearchCriteriaStep passengers={passengers} trip={trip} tripReturn={tripReturn} />
				</BookingStep>
			)}
			<BookingStep
				badge={texts.step(hasToSearch ? 3 : 2)}
				text={type === 'checkout' ? texts.alternateBookingStep3V2 : texts.alternateBookingStep3}
			>
				<View style={styles.itinerary}>
					<Itinerary fareClass={fareClass} passengers={passengers} trip={tripReturn ?? trip} />
				</View>
			</BookingStep>
			<BookingStep badge={texts.tipsTitle}>
				<View style={styles.tips}>
					{[
						Passengers.getTotalPassengersNumber(passengers) > 1
							? texts.tipsText1
							: texts.tipsText1V2,
						texts.tipsText2,
						texts.tipsText3,
					].map((tip) => (
						<Text key={tip} style={styles.tip}>{`- ${tip}`}</Text>
					))}
				</View>
			</BookingStep>
		</ScrollView>
	);
}

/**
 * The itinerary's negative bottom margin cancels the bottom padding of the step's box, which is
 * also Space.l. It therefore reaches the lower edge, where the box clips it to its rounded
 * corners. A change to that padding has to be made here as well.
 */
const getStyles = themedStyle(Roles, ({ page, text, accent }) =>
	StyleSheet.create({
		page: { backgroundColor: page },
		steps: {
			alignSelf: 'center',
			gap: 10,
			maxWidth: 600,
			paddingBottom: Space.l,
			paddingHorizontal: 10,
			width: '100%',
		},
		header: { marginBottom: 10 },
		button: { borderRadius: 4, height: 40, minWidth: 160 },
		// In browsers, a long address without blanks would otherwise be cut off at both ends.
		address: {
			justifyContent: 'center',
			maxWidth: '100%',
			minHeight: 44,
			paddingHorizontal: Space.l,
		},
		addressText: { color: accent, textAlign: 'center' },
		itinerary: { alignSelf: 'stretch', marginBottom: -Space.l },
		tips: { gap: Space.s, paddingHorizontal: Space.l },
		tip: { ...Typography.body2, color: text, lineHeight: 20 },
	}),
);
