/*
 * Shows the travellers and contact details as plain text in place of the form. Each complete row
 * becomes a block with the traveller's name and numbers, and incomplete rows are left out, while
 * the email and phone entries appear either way. Both kinds of data end in the same view of a
 * label over its lines. Nothing can be edited here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { Traveler } from '../../model/Traveler';
import { isComplete, type TravelerInformationForm } from '../../model/travelerInformation';
import { useFrequentFlyer } from './FrequentFlyerProvider';

type Props = { form: TravelerInformationForm; isHotels: boolean };

const { booking } = LocalizedStrings.flights;
const texts = LocalizedStrings.profile.travelers.form;

/** The completed step in a few lines. */
export function TravelerInformationSummary({ form, isHotels }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.list}>
			{form.rows.map(({ id, traveler }) =>
				isComplete(traveler, isHotels) ? <TravelerSummaryRow key={id} traveler={traveler} /> : null,
			)}
			<Fact lines={[form.email]} name={booking.travelers.email} />
			<Fact lines={[form.phone]} name={booking.travelers.phone} />
		</View>
	);
}

function TravelerSummaryRow({ traveler }: { traveler: Traveler }) {
	const styles = getStyles(useTheme());
	const {
		frequentFlyerMap,
		frequentFlyerCodesToShow: codes = [],
		isFrequentFlyerEnabled,
		isKnownTravelerNumberEnabled,
	} = useFrequentFlyer();
	const tsaNumber = Traveler.tsaNumber(traveler);
	// A number is shown if it isn't empty and its programme is among the codes to show. With the
	// codes ['BB'], the number 12 at Bee Air becomes "Bee Air - 12", and a number for AA is
	// dropped.
	const numbers = Traveler.frequentFlyersData(traveler.ff_numbers, frequentFlyerMap)
		.filter(({ code, number }) => number && codes.includes(code))
		.map(({ name, number }) => `${name} - ${number}`);
	return (
		<View style={styles.traveler}>
			<Text style={styles.text}>{Traveler.formattedName(Traveler.asOnTicket(traveler))}</Text>
			{isKnownTravelerNumberEnabled && tsaNumber && (
				<Fact lines={[tsaNumber]} name={texts.knownTraveler} />
			)}
			{isFrequentFlyerEnabled && numbers.length > 0 && (
				<Fact lines={numbers} name={texts.frequentFlyer} />
			)}
		</View>
	);
}

/**
 * The text of a line is also its key, so the lines of one fact have to differ. The programme name
 * in front keeps equal numbers of two programmes apart.
 */
function Fact({ name, lines }: { name: string; lines: readonly string[] }) {
	const styles = getStyles(useTheme());
	return (
		<View>
			<Text style={styles.name}>{name}</Text>
			{lines.map((line) => (
				<Text key={line} style={styles.text}>
					{line}
				</Text>
			))}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		list: { gap: Space.s },
		traveler: { gap: Space.xs },
		text: { ...Typography.body, color: colors.text },
		name: { ...Typography.label, color: colors.mutedText },
	}),
);
