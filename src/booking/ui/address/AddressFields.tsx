/*
 * Lays out the editable parts of an address: the first line, city, state, zip code and country. It
 * keeps no state, so each value is read from `parts` and each edit leaves through `onChange` with
 * the name of its part. The state is picked from a list if `stateField` is set, and typed
 * otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCountryName } from '@/core/countries';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { SelectionList } from '@/platform/views/SelectionList';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { CountryPicker } from '@/ui/forms/CountryPicker';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Space } from '@/ui/theme/theme';
import type { StateField } from '../../model/addressFields';
import { type AddressComponents, likelyCountries } from '../../model/BillingAddress';
import { PickedValue, ShownValue } from '../ShownValue';

type PartName = keyof AddressComponents;

type Props = {
	parts: AddressComponents;
	/** Set if the country has a list of states. */
	stateField?: StateField;
	/**
	 * For a picked state or country the value is its code, not the label on screen.
	 */
	onChange: (name: PartName, value: string) => void;
};

const captions = LocalizedStrings.flights.booking.paymentInformation.address;
/**
 * Computed once, from the country of the device rather than that of the address.
 */
const topCountries = likelyCountries(DeviceProfile.country);

/**
 * A picked state is stored as a code and shown by its label. A state that isn't in the list is
 * shown as stored, so an unmatched value stays visible.
 */
export function AddressFields({ parts, stateField, onChange }: Props) {
	const country = getCountryName(parts.country);
	// Called as a function, not rendered as a component: a component created on each render would
	// remount its input and lose the focus. The name is the key of both the part and its caption.
	const typed = (name: PartName) => (
		<AddressTextInput caption={captions[name]}>
			<TarvolinTextInput onChangeText={(text) => onChange(name, text)} value={parts[name] ?? ''} />
		</AddressTextInput>
	);
	return (
		<View>
			{typed('line_1')}
			<View style={styles.row}>
				{typed('city')}
				{stateField ? (
					<PickedValue
						caption={stateField.label}
						picker={(place) => (
							<SelectionList
								{...place}
								label={stateField.label}
								onChange={(code) => onChange('state', code)}
								rows={stateField.values}
								value={parts.state}
							/>
						)}
						style={styles.part}
						value={
							stateField.values.find(({ value }) => value === parts.state)?.label ?? parts.state
						}
					/>
				) : (
					typed('state')
				)}
			</View>
			<View style={styles.row}>
				{typed('zipcode')}
				<AddressTextInput caption={captions.country}>
					<CountryPicker
						country={parts.country}
						label={captions.country}
						onCountryChange={(code) => onChange('country', code)}
						topCountries={topCountries}
						value={country}
					>
						<ShownValue value={country} />
					</CountryPicker>
				</AddressTextInput>
			</View>
		</View>
	);
}

/**
 * Grows with `flex: 1`, so two of them share a row equally.
 */
const AddressTextInput = ({ caption, children }: { caption: string; children: ReactNode }) => (
	<CaptionedContainer caption={caption} style={styles.part}>
		{children}
	</CaptionedContainer>
);

const styles = StyleSheet.create({
	row: { flexDirection: 'row', gap: Space.m },
	part: { flex: 1 },
});
