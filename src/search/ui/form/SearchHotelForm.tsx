import { View } from 'react-native';
import { useStore } from 'zustand';
import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { isInCityOf } from '../../model/places/pickedPlaces';
import { PartyField } from '../hotels/PartyField';
import { AnimatedSearchFormWrapper, FormField, SearchButton } from './FormFields';
import { getFormStyles } from './getFormStyles';
import { useHotelActions, useHotelSearch } from './hotelActions';

type Props = { forms: SearchForms; nearestAirport?: AirportInfo };

const { button, hotelCityPlaceholder } = LocalizedStrings.search;

/** In which city, when, and for whom. */
export function SearchHotelForm({ forms, nearestAirport }: Props) {
	const styles = getFormStyles(useTheme());
	const actions = useHotelActions(forms);
	const { search } = useHotelSearch(forms);
	const form = useStore(forms.store);
	const { hotelsDestination: city, hotelsFromDate, hotelsToDate } = form;
	return (
		<View style={styles.form}>
			<View style={styles.card}>
				<AnimatedSearchFormWrapper style={styles.box}>
					<FormField
						isHere={!!nearestAirport && !!city && isInCityOf(nearestAirport, city)}
						label={hotelCityPlaceholder}
						onPress={actions.changeDestination}
						testID={TestIDGenerator.Search.hotels.destination}
						text={city?.city}
					/>
				</AnimatedSearchFormWrapper>
				<AnimatedSearchFormWrapper style={styles.row}>
					<View style={[styles.box, styles.twoShares]}>
						<FormField
							label={LocalizedStrings.suggestions.selectDates}
							onPress={actions.changeDates}
							picture={Images.search.calendar}
							text={DateFormatter.suggestionsFormat(hotelsFromDate, hotelsToDate)}
						/>
					</View>
					<PartyField
						guests={Passengers.getTotalPassengersNumber(form.hotelsPassengers)}
						onPress={actions.changeRoomsAndGuests}
						rooms={form.numberOfRooms}
					/>
				</AnimatedSearchFormWrapper>
				<SearchButton
					onPress={city && search}
					title={
						Config.getBooleanValue('isStaysLabelEnabled') ? button.searchStays : button.searchHotels
					}
				/>
			</View>
		</View>
	);
}
