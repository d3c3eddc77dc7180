import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { BigHeader } from '@/ui/headers/BigHeader';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { SHEET_MODE, sheetFrame } from '@/ui/popups/sheetModes';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { PaymentMethodItem } from './PaymentMethodItem';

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

/** Lets the traveller pick what pays. Nothing is handed back before "Done". */
export function showPaymentMethods({ onDone, ...choice }: Props) {
	AlertHelper.showCustom(
		<PaymentMethodsPopup
			{...choice}
			onDone={(id) => {
				AlertHelper.dismiss();
				onDone(id);
			}}
		/>,
		SHEET_MODE,
		true,
	);
}

function PaymentMethodsPopup({ options, chosen, onDone }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { height } = useWindowDimensions();
	const [picked, setPicked] = useState(chosen);
	return (
		<SafeAreaView edges={['bottom']} style={[styles.sheet, sheetFrame(theme)]}>
			<BigHeader title={LocalizedStrings.flights.booking.paymentInformation.cardSelectionTitle} />
			<ScrollView
				alwaysBounceVertical={false}
				contentContainerStyle={styles.rows}
				role="radiogroup"
				style={{ flexGrow: 0, maxHeight: height / 2 }}
			>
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
			</ScrollView>
			<Button
				onPress={() => onDone(picked)}
				style={[ButtonShape.big, styles.done]}
				text={LocalizedStrings.suggestions.modal.done}
			/>
		</SafeAreaView>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		sheet: { backgroundColor: colors.surface },
		rows: { paddingHorizontal: Space.l },
		line: { borderTopColor: colors.line, borderTopWidth: 1 },
		mark: { color: colors.action },
		done: { margin: Space.l },
	}),
);
