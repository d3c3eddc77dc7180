/*
 * Shows the billing address as one pressable line, with a chevron that unfolds the fields for its
 * parts. The address, its parts and the parsing state all come from `billing`; only the unfolded
 * state is kept here. A press on the line opens the search, and the place chosen there returns
 * through `didPick` to `billing.pick`. Edits in the part fields go to `changePart` instead, so
 * both ways change the same record.
 */
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { join } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TurningChevron } from '@/ui/motion/TurningChevron';
import { Spinner } from '@/ui/screen/Spinner';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { BillingAddress } from '../../model/BillingAddress';
import type { AddressAutocompleteParams } from '../../routes';
import { ShownValue } from '../ShownValue';
import { AddressFields } from './AddressFields';
import type { useBillingAddress } from './useBillingAddress';

type Props = {
	/**
	 * The caller runs the hook and owns the address, so this component holds no copy that could go
	 * stale.
	 */
	billing: ReturnType<typeof useBillingAddress>;
	/** Opens the address search, see `useAddressSearch`. */
	onAddressAutocomplete: (params: AddressAutocompleteParams) => void;
	/** Whether to show the parts after a search. */
	expandOnAutocomplete?: boolean;
};

const texts = LocalizedStrings.flights.booking.paymentInformation.address;
const ids = TestIDGenerator.FlightsBook.payment;

/** A billing address, found by the address search or typed in parts. */
export function Address({ billing, onAddressAutocomplete, expandOnAutocomplete = true }: Props) {
	const styles = getStyles(useTheme());
	const { address, parts, stateField, isParsing, pick, changePart } = billing;
	const [isExpanded, setExpanded] = useState(false);

	// Shared by the chevron, which toggles, and `didPick`, which sets a fixed state.
	const expand = (isIt: boolean) => {
		// The animation applies to the next layout change, so it has to be configured before the
		// state is set.
		if (DeviceProfile.isIOS) {
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		}
		setExpanded(isIt);
	};
	const didPick = (place: BillingAddress) => {
		// "Done" in the empty search only closes it, since the payment needs an address.
		if (!place.formatted_address.trim()) return;
		// Picking clears the old parts, which makes `isParsing` true until the backend has
		// answered. The spinner covers the container meanwhile.
		pick(place);
		// With `expandOnAutocomplete` false, a pick also folds parts that were open before.
		expand(expandOnAutocomplete);
	};
	return (
		<CaptionedContainer caption={texts.summary} style={isExpanded && styles.expanded}>
			<View style={styles.line}>
				<Pressable
					accessibilityLabel={join([texts.summary, address.formatted_address], ': ')}
					accessibilityRole="button"
					onPress={() => onAddressAutocomplete({ onSelectPlace: new LiveParam(didPick) })}
					style={styles.address}
					testID={ids.address}
				>
					<ShownValue hasPicker={false} value={address.formatted_address} />
				</Pressable>
				<Pressable
					accessibilityLabel={texts.manualInfo}
					accessibilityRole="button"
					aria-expanded={isExpanded}
					onPress={() => expand(!isExpanded)}
					style={styles.expand}
					testID={ids.expand}
				>
					<TurningChevron isTurned={isExpanded} />
				</Pressable>
			</View>
			{isExpanded && (
				<View>
					<Text style={styles.info}>{texts.manualInfo}</Text>
					<AddressFields onChange={changePart} parts={parts} stateField={stateField} />
				</View>
			)}
			{isParsing && (
				<View style={styles.loading}>
					<Spinner size={40} />
				</View>
			)}
		</CaptionedContainer>
	);
}

/**
 * The loading layer is positioned absolutely, so it covers the fields without moving them, and its
 * opacity leaves them visible underneath.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		line: { alignItems: 'center', flexDirection: 'row' },
		address: { flex: 1 },
		expand: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
		// The last fields have their own margin.
		expanded: { marginBottom: 0 },
		info: { ...Typography.label, color: colors.mutedText, marginVertical: Space.m },
		loading: {
			...StyleSheet.absoluteFill,
			alignItems: 'center',
			justifyContent: 'center',
			opacity: 0.75,
			backgroundColor: colors.surface,
		},
	}),
);
