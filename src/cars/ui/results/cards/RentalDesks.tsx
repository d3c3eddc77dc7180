/*
 * Draws the place lines of a car card: one block if both ends of the rental are at the same
 * location, otherwise one for each end. `RentalDesks` makes that choice and passes the shared
 * props to `Desk`, which turns the address into a map link where a map can be shown. There is no
 * state, so everything follows from the offer and the theme.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { canDrawMaps } from '@/platform/maps/canDrawMaps';
import { buttonIf } from '@/ui/buttons/buttonIf';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarOffer, OfferedLocation } from '../../../model/CarOffer';
import { getCarLocationAddress, isSameLocation } from '../../../model/RentalLocation';

interface Props {
	offer: CarOffer;
	testIDs: { pickup: string; dropoff: string };
	/** Allows two lines if there is only one place. */
	hasRoom?: boolean;
}

const texts = LocalizedStrings.cars.card;

/** The pick-up place, and the drop-off place if it is another one. */
export function RentalDesks({ offer, testIDs, hasRoom }: Props) {
	const { pickup, dropoff, company } = offer;
	const isSame = isSameLocation(pickup, dropoff);
	// Two lines need both conditions. With `hasRoom` and JFK at both ends the address may take 2
	// lines; with JFK and LAX each address gets 1, whatever `hasRoom` says.
	const desk = { company: company.name, numberOfLines: hasRoom && isSame ? 2 : 1 };
	return (
		<View style={styles.desks}>
			<Desk
				{...desk}
				label={isSame ? texts.pickupAndDropoff : texts.pickup}
				location={pickup}
				testID={testIDs.pickup}
			/>
			{!isSame && (
				<Desk {...desk} label={texts.dropoff} location={dropoff} testID={testIDs.dropoff} />
			)}
		</View>
	);
}

interface DeskProps {
	label: string;
	location: OfferedLocation;
	company: string;
	numberOfLines: number;
	testID: string;
}

/** Opens the map if the coordinates are known. */
function Desk({ label, location, company, numberOfLines, testID }: DeskProps) {
	const themed = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { lat, lng, airport } = location;
	// This one value decides the press handler, the link role and the underlined style, so they
	// can't disagree. Without it the address is plain text. The map's title falls back to the
	// company when the airport is missing or empty.
	const open =
		lat && lng && canDrawMaps()
			? () => navigation.navigate('CarMap', { lat, lng, title: airport || company })
			: undefined;
	return (
		<View>
			<Text numberOfLines={1} style={themed.label}>
				{label}
			</Text>
			<TouchableOpacity
				{...buttonIf(!!open)}
				accessibilityRole={open && 'link'}
				activeOpacity={0.7}
				hitSlop={{ bottom: 6, top: 6 }}
				onPress={open}
				style={styles.link}
				testID={testID}
			>
				<Text numberOfLines={numberOfLines} style={[themed.place, open && themed.link]}>
					{getCarLocationAddress(location)}
				</Text>
			</TouchableOpacity>
		</View>
	);
}

const styles = StyleSheet.create({
	desks: { gap: Space.s },
	link: { alignSelf: 'flex-start', maxWidth: '100%' },
});

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		label: { ...Typography.label, color: colors.mutedText },
		place: { ...Typography.body, color: colors.text, marginTop: 2 },
		link: { color: colors.accent, textDecorationLine: 'underline' },
	}),
);
