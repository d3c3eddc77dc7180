/*
 * Draws the car rental form, along with a button that opens an external site in place of the form.
 * Most values live in the store behind forms; only the visibility of the return place and the
 * usual country are local state. The stored rental passes through possibleRental before it is
 * shown, edited or searched, so the fields and the search work from the adjusted times. A search
 * needs a pick-up place and, if the second field is open, a return place.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useSwitch } from '@/contexts/useSwitch';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { pickerMoment, timeOfDay } from '@/core/dates/timeOfDay';
import { CarSuggestionTitle } from '@/core/places/CarPlace';
import { possibleRental, type RentalEnd, withTime } from '@/core/searches/rentalTimes';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useNextScreen } from '@/navigation/useNextScreen';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { getDefaultCountryCode } from '../../data/getDefaultCountryCode';
import { LicenseField, MomentField } from './CarFields';
import { useCarActions, useCarSearch } from './carActions';
import { didTap } from './didTap';
import { AnimatedSearchFormWrapper, FormField, FormSwitch, SearchButton } from './FormFields';
import { getFormStyles } from './getFormStyles';

const { carsSourceTitle } = LocalizedStrings.suggestions;
const texts = LocalizedStrings.search;

/** Pick-up and return: places, dates and times. */
export function SearchCarsForm({ forms }: { forms: SearchForms }) {
	const styles = getFormStyles(useTheme());
	const actions = useCarActions(forms);
	const { search } = useCarSearch(forms);
	useNextScreen('CarsList');
	const form = useStore(forms.store);
	const { carsSource, carsDestination } = form;
	// The stored destination decides only the first drawing. After that, the switch alone opens or
	// closes the field, even if the store changes.
	const [showDestination, setShowDestination] = useState(carsDestination !== undefined);
	// The function is passed without being called, so React runs it once, for the first render,
	// and keeps the result.
	const [usualCountry] = useState(getDefaultCountryCode);
	// A country chosen in the form wins. The usual one is shown and sent with the search but is
	// not written to the form.
	const country = form.carsCountry ?? usualCountry;

	// The switch decides which part of the form suggests the pick-up place: carPickup when it is
	// on, the hotel's city when it is off.
	const defaultSource = useSwitch('isNewCarsIntegrationEnabled') ? form.carPickup : form.hotel.city;
	// Fills only an empty source, so a place the user chose is not overwritten. The default is
	// among the dependencies because it may arrive after the first render.
	useEffect(() => {
		if (!carsSource && defaultSource) forms.fillCarsSource(defaultSource);
	}, [forms, carsSource, defaultSource]);

	// showDestination still holds the value from before the tap here, so true means that the
	// switch is going off, and only then is the destination removed.
	const toggleDestination = () => {
		setShowDestination(!showDestination);
		if (showDestination) actions.removeDestination();
	};
	// The dates belong to the whole trip, which may start and end on the same day.
	const rental = possibleRental(form.rental);
	// Starts from the adjusted rental and not from form.rental, so any adjustment is stored
	// together with the new time. When withTime gives nothing, the form stays as it was and the
	// picker goes on showing the old time.
	const changeTime = (end: RentalEnd, moment: number) => {
		const changed = withTime(rental, end, timeOfDay(moment));
		if (changed) forms.change({ rental: changed });
	};
	// The pick-up may have passed since the form was drawn.
	const didTapSearch = () => search({ ...possibleRental(rental), initialCustCountryCode: country });
	// With a pick-up place and the second field closed, the form is complete; opening that field
	// makes it incomplete until a return place is chosen. The result may be the place itself and
	// not a boolean, so use it only as a condition.
	const isComplete = carsSource !== undefined && (carsDestination || !showDestination);
	// Both date fields call the same changeDates, while each time field names its own end of the
	// rental. pickerMoment turns a stored time into the timestamp that MomentField expects, and
	// changeTime goes the other way with timeOfDay.
	return (
		<View style={styles.form}>
			<AnimatedSearchFormWrapper>
				<FormSwitch
					label={texts.carsAddDropoff}
					onChange={toggleDestination}
					value={showDestination}
				>
					<Text style={styles.text}>{texts.carsAddDropoff}</Text>
				</FormSwitch>
			</AnimatedSearchFormWrapper>
			<View style={styles.card}>
				<AnimatedSearchFormWrapper style={styles.row}>
					<View style={[styles.box, styles.oneShare]}>
						<FormField
							label={carsSourceTitle}
							numberOfLines={3}
							onPress={actions.changeSource}
							text={CarSuggestionTitle(carsSource)}
						/>
					</View>
					{showDestination && (
						<View style={[styles.box, styles.oneShare]}>
							<FormField
								label={texts.carsSameDropoff}
								numberOfLines={3}
								onPress={actions.changeDestination}
								text={CarSuggestionTitle(carsDestination)}
							/>
						</View>
					)}
				</AnimatedSearchFormWrapper>
				<AnimatedSearchFormWrapper style={styles.box}>
					<MomentField
						date={rental.initialPickupDate}
						label={texts.carsPickupTime}
						onChangeDate={actions.changeDates}
						onChangeTime={(moment) => changeTime('pickup', moment)}
						time={pickerMoment(rental.initialPickupTime)}
					/>
				</AnimatedSearchFormWrapper>
				<AnimatedSearchFormWrapper style={styles.box}>
					<MomentField
						date={rental.initialDropoffDate}
						label={texts.carsDropoffTime}
						onChangeDate={actions.changeDates}
						onChangeTime={(moment) => changeTime('dropoff', moment)}
						time={pickerMoment(rental.initialDropoffTime)}
					/>
				</AnimatedSearchFormWrapper>
				<AnimatedSearchFormWrapper style={styles.row}>
					<LicenseField
						country={country}
						onChange={(carsCountry) => forms.change({ carsCountry })}
					/>
				</AnimatedSearchFormWrapper>
				<DropIn>
					<SearchButton
						onPress={isComplete ? didTapSearch : undefined}
						title={texts.button.searchCars}
					/>
				</DropIn>
			</View>
		</View>
	);
}

/**
 * Opens the site in the in-app browser, taking nothing from the form along.
 */
const openSite = () => {
	didTap('search_redirect', 'car');
	InAppBrowser.open(Constants.CAR_SEARCH_REDIRECT_URL);
};

/** Replaces the form while cars can be searched only on the partner's site. */
export const CarSiteButton = () => (
	<View style={getFormStyles(useTheme()).form}>
		<SearchButton onPress={openSite} title={LocalizedStrings.search.button.searchCars} />
	</View>
);

/** Animates its children into place from above. */
function DropIn({ children }: { children: ReactNode }) {
	// One number drives both effects: at 0 the children are invisible and 25 above their place, at
	// 0.5 they are half opaque and 12.5 above it, and at 1 they are opaque and in place.
	const progress = useAnimatedNumber(1, { from: 0, duration: 300 });
	const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-25, 0] });
	return (
		<Animated.View style={{ opacity: progress, transform: [{ translateY }] }}>
			{children}
		</Animated.View>
	);
}
