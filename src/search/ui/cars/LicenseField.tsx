/*
 * Shows the country of the driver's licence and lets the user pick another one. The country is
 * owned by the parent: a pick goes out through onChange, and the text follows when the prop
 * changes.
 */
import { getCountryName } from '@/core/countries';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { CountryPicker } from '@/ui/forms/CountryPicker';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { useTheme } from '@/ui/theme/theme';
import { getFormStyles } from '../form/getFormStyles';

type Props = { country: string; onChange: (country: string) => void };

/** Prices depend on who drives. */
export function LicenseField({ country, onChange }: Props) {
	const styles = getFormStyles(useTheme());
	// The fallback affects the wording alone; the country prop stays as it is. The same text is
	// shown and serves as the picker's label.
	const text = LocalizedStrings.search.carsDriversLicense(getCountryName(country) ?? 'US');
	return (
		<CountryPicker
			country={country}
			label={text}
			onCountryChange={onChange}
			style={[styles.box, styles.field]}
		>
			<FittedText minimumFontScale={0.7} style={[styles.text, styles.growing]}>
				{text}
			</FittedText>
			<Picture size={12} source={Images.rewards.chartChevronDown} />
		</CountryPicker>
	);
}
