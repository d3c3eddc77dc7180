/*
 * Shows the payment options as a radio list in a sheet and hands the picked id back to the caller.
 * Tapping a row only changes local state and moves the checkmark, so a sheet that goes away
 * without the button leaves the caller's choice as it was.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { BigHeader } from '@/ui/headers/Header';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Sheet, showSheet } from '@/ui/popups/Sheet';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { PaymentMethodItem } from './PaymentMethodItem';

/**
 * Apart from `id`, the fields are spread into `PaymentMethodItem`, so a field added here is passed
 * to it as well.
 */
export type PaymentOption = {
	/** "credits", "new" or the id of a saved card. */
	id: string;
	icon: PictureSource;
	title: string;
	badgeTitle?: string;
};

type Props = {
	options: readonly PaymentOption[];
	chosen: string;
	onDone: (id: string) => void;
};

/** Opens the list of payment methods. The choice is only reported on "Done". */
export function showPaymentMethods({ onDone, ...choice }: Props) {
	showSheet(
		<PaymentMethodsPopup
			{...choice}
			onDone={(id) => {
				// Comes first, because a popup that `onDone` opens could otherwise be the one that
				// gets dismissed.
				AlertHelper.dismiss();
				onDone(id);
			}}
		/>,
	);
}

function PaymentMethodsPopup({ options, chosen, onDone }: Props) {
	const styles = getStyles(useTheme());
	// `chosen` is only the starting value. If it matches none of the options, no row is marked and
	// the button reports it unchanged until a row is tapped.
	const [picked, setPicked] = useState(chosen);
	useCloseOnSignOut();
	return (
		<Sheet
			foot={
				<Button
					onPress={() => onDone(picked)}
					style={[ButtonShape.big, styles.done]}
					text={LocalizedStrings.suggestions.modal.done}
				/>
			}
			header={
				<BigHeader title={LocalizedStrings.flights.booking.paymentInformation.cardSelectionTitle} />
			}
		>
			<View role="radiogroup" style={styles.rows}>
				{options.map(({ id, ...option }, place) => (
					<Pressable
						key={id}
						aria-checked={id === picked}
						onPress={() => setPicked(id)}
						role="radio"
						style={place > 0 && styles.line}
					>
						<PaymentMethodItem {...option}>
							{id === picked && (
								<Picture source={Images.filters.checkmark} tint={styles.mark.color} />
							)}
						</PaymentMethodItem>
					</Pressable>
				))}
			</View>
		</Sheet>
	);
}

/**
 * `line` is applied from the second row on, so three rows get two lines.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		rows: { paddingHorizontal: Space.l },
		line: { borderTopColor: colors.line, borderTopWidth: 1 },
		mark: { color: colors.action },
		done: { margin: Space.l },
	}),
);
