import { StyleSheet, View } from 'react-native';
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { didTap } from './didTap';
import { TypeButton } from './TypeButton';

type Props = { selected: SuggestionsViewType; onSelect: (type: SuggestionsViewType) => void };

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
const { icoFlights, icoHotel, icoCars } = Images.search;

/** Flights, hotels or cars. */
export function SearchTypes({ selected, onSelect }: Props) {
	const { typeFlights, typeStays, typeHotels, typeCards } = LocalizedStrings.search;
	const isOn = Config.getBooleanValue;
	const flights = { type: FLIGHTS, name: 'flight', icon: icoFlights, title: typeFlights } as const;
	const hotels = {
		type: HOTELS,
		name: 'hotel',
		icon: icoHotel,
		title: isOn('isStaysLabelEnabled') ? typeStays : typeHotels,
	} as const;
	const cars = { type: CARS, name: 'car', icon: icoCars, title: typeCards } as const;
	const types = [
		...(isOn('isHotelSearchTabDefault') ? [hotels, flights] : [flights, hotels]),
		...(isOn('isCarsSearchEnabled') ? [cars] : []),
	];
	return (
		<View style={styles.row}>
			{types.map(({ type, name, icon, title }) => (
				<TypeButton
					key={type}
					icon={icon}
					isSelected={type === selected}
					onTap={() => {
						didTap('change_type', name);
						onSelect(type);
					}}
					title={title}
				/>
			))}
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: 'row', justifyContent: 'center', paddingBottom: 12, paddingTop: 20 },
});
