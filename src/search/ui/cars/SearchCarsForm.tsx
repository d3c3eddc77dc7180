/*
 * Collects what a car search needs from two places. Places and dates live in the shared form
 * store, so they outlast this component; the times, the driver's country and the visibility of the
 * drop-off field are local state and start afresh when it is mounted again. Changes to the stored
 * part go through the car actions, and the search combines both parts when the button is tapped.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useStore } from 'zustand';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { getDefaultCountryCode } from '../../data/getDefaultCountryCode';
import { CarSuggestionTitle } from '../../model/places/carPlaces';
import { AnimatedSearchFormWrapper } from '../form/AnimatedSearchFormWrapper';
import { FormField } from '../form/FormField';
import { FormSwitch } from '../form/FormSwitch';
import { getFormStyles } from '../form/getFormStyles';
import { SearchButton } from '../form/SearchButton';
import { DropIn } from './DropIn';
import { LicenseField } from './LicenseField';
import { MomentField } from './MomentField';
import { useCarActions } from './useCarActions';
import { useCarSearch } from './useCarSearch';

const { carsSourceTitle } = LocalizedStrings.suggestions;
const texts = LocalizedStrings.search;

/** Milliseconds from midnight to noon. */
const NOON = 12 * 60 * 60_000;

/** Characters of a moment in its standard form that tell the time: "HH:mm". */
const clockTime = (moment: number) => new Date(moment).toISOString().slice(11, 16);

/** Where and when a car is picked up and handed back. */
export function SearchCarsForm({ forms }: { forms: SearchForms }) {
	const styles = getFormStyles(useTheme());
	const actions = useCarActions(forms);
	const { search } = useCarSearch(forms);
	// Without a selector this subscribes to the whole store, so a change to any part of the forms
	// renders this component again.
	const form = useStore(forms.store);
	const { carsSource, carsDestination, carsFromDate, carsToDate } = form;
	// Starts open if the form already has a drop-off place. Later changes in the store don't move
	// the switch; the user's tap does.
	const [showDestination, setShowDestination] = useState(carsDestination !== undefined);
	const [fromTime, setFromTime] = useState(NOON);
	const [toTime, setToTime] = useState(NOON);
	// The function itself is passed, so React calls it for the first render and not on later ones.
	const [country, setCountry] = useState(getDefaultCountryCode);

	// The place to suggest comes from the form's own car pickup or from the hotel destination,
	// depending on the integration in use.
	const defaultSource = Config.getBooleanValue('isNewCarsIntegrationEnabled')
		? form.carPickup
		: form.hotelsDestination;
	useEffect(() => {
		// Fills the source while it is empty and never replaces one that is there. The effect runs
		// again if the default turns up late or the source is cleared.
		if (!carsSource && defaultSource) forms.fillCarsSource(defaultSource);
	}, [forms, carsSource, defaultSource]);

	const toggleDestination = () => {
		setShowDestination(!showDestination);
		// The variable still has the value from before the tap, so true means that the field is
		// being hidden. The place is then dropped from the form, or a search would still carry a
		// drop-off that the user can't see.
		if (showDestination) actions.removeDestination();
	};
	// The times are turned into text on the tap. Noon is 43,200,000 ms, which gives
	// 1970-01-01T12:00:00.000Z and, cut from 11 to 16, "12:00". The standard form is in UTC, so
	// the device's time zone doesn't shift it.
	const didTapSearch = () =>
		search({ pickupTime: clockTime(fromTime), dropoffTime: clockTime(toTime), country });
	// The source is required in any case, the drop-off place just while its field is shown. Until
	// then the button gets no handler.
	const isComplete = carsSource !== undefined && (carsDestination || !showDestination);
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
					date={carsFromDate}
					label={texts.carsPickupTime}
					onChangeDate={actions.changeDates}
					onChangeTime={setFromTime}
					time={fromTime}
				/>
			</AnimatedSearchFormWrapper>
			<AnimatedSearchFormWrapper style={styles.box}>
				<MomentField
					date={carsToDate}
					label={texts.carsDropoffTime}
					onChangeDate={actions.changeDates}
					onChangeTime={setToTime}
					time={toTime}
				/>
			</AnimatedSearchFormWrapper>
			<AnimatedSearchFormWrapper>
				<LicenseField country={country} onChange={setCountry} />
			</AnimatedSearchFormWrapper>
			<DropIn>
				<SearchButton
					onPress={isComplete ? didTapSearch : undefined}
					title={texts.button.searchCars}
				/>
			</DropIn>
		</View>
	);
}
