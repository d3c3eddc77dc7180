/*
 * Shows the form controls in their various states: plain, wrong and disabled fields, a country
 * picker, radio buttons and an agreement. The fields of the first sample keep their own text,
 * while the other samples are controlled: a control reports a choice to a setter, and the new
 * state comes back as its props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Countries } from '@/core/countries';
import { CaptionedContainer } from '../forms/CaptionedContainer';
import { CountryPicker } from '../forms/CountryPicker';
import { GenericToggleSwitchForm } from '../forms/GenericToggleSwitchForm';
import { RadioButton } from '../forms/RadioButton';
import { TarvolinTextInput } from '../forms/TarvolinTextInput';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Sample, Section } from './Section';

/**
 * Each string is key, label and reported name of its radio button at once, so they must differ
 * from each other.
 */
const cards = ['Visa ending in 4242', 'Mastercard ending in 5100'];

export function FormsSection() {
	// The buttons hold no selection themselves. Comparing each label with this one value keeps at
	// most one of them selected.
	const [card, setCard] = useState(cards[0]);
	// A country code, not a name: the field looks up its text in `Countries`. That field is only
	// the face of the picker. It is neither editable nor touchable, so that a press goes to the
	// picker around it.
	const [country, setCountry] = useState('FR');
	const [hasAgreed, setHasAgreed] = useState(true);
	return (
		<Section title="Forms">
			<Sample name="Fields">
				<View>
					<CaptionedContainer caption="First name">
						<TarvolinTextInput placeholder="As in your passport" />
					</CaptionedContainer>
					<CaptionedContainer caption="Email" hasError>
						<TarvolinTextInput defaultValue="ada@" isError />
					</CaptionedContainer>
					<CaptionedContainer caption="Country">
						<TarvolinTextInput defaultValue="United States" isDisabled />
					</CaptionedContainer>
					<TarvolinTextInput
						leftAccessory={
							<Picture size={20} source={Images.navigation.searchGrey} style={{ marginLeft: 12 }} />
						}
						placeholder="Search for Address"
					/>
				</View>
			</Sample>
			<Sample name="Choice of a country">
				<CountryPicker country={country} label="Country" onCountryChange={setCountry}>
					<TarvolinTextInput
						editable={false}
						rightAccessory={
							<Picture size={12} source={Images.rewards.chartChevronDown} style={{ margin: 12 }} />
						}
						style={{ pointerEvents: 'none' }}
						value={Countries[country]}
					/>
				</CountryPicker>
			</Sample>
			<Sample name="Single choice">
				<View>
					{cards.map((label) => (
						<RadioButton
							key={label}
							isSelected={label === card}
							label={label}
							name={label}
							onPress={setCard}
						/>
					))}
					<RadioButton
						isEnabled={false}
						isSelected={false}
						label="Expired"
						name=""
						onPress={setCard}
					/>
				</View>
			</Sample>
			<Sample name="Agreement">
				<GenericToggleSwitchForm
					hasAgreed={hasAgreed}
					linkText={['Terms and Conditions', 'Privacy Policy']}
					onToggle={setHasAgreed}
					text="I agree to the Terms and Conditions and the Privacy Policy."
				/>
			</Sample>
		</Section>
	);
}
