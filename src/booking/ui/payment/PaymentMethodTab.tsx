/*
 * Renders the two-part switch between paying by card and paying with travel credit. It keeps no
 * state: the owner passes which half is selected and gets `onSelect` without an argument. That is
 * enough because only the unselected half can be pressed, so a press means switching to the other
 * way to pay.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { asTab } from '@/ui/buttons/spokenRoles';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Style } from '@/ui/theme/Style';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	/**
	 * True marks the travel credit half as selected, false the card half.
	 */
	selectedTravelCardPayment: boolean;
	/** Absent if it is too late for another choice. */
	onSelect?: () => void;
};

const texts = LocalizedStrings.flights.booking.paymentInformation.tab;

/** Selects between a card and travel credit. */
export function PaymentMethodTab({ selectedTravelCardPayment, onSelect }: Props) {
	const styles = getStyles(useTheme());
	// Without `onSelect` both halves are disabled, but only the unselected one is dimmed, so the
	// current choice stays fully readable.
	const half = (title: string, isSelected: boolean, isCredit: boolean) => {
		// The later entry wins, so the selected colour replaces the muted one.
		const label = [styles.label, isSelected && styles.selectedLabel];
		return (
			<Pressable
				{...asTab}
				aria-selected={isSelected}
				disabled={isSelected || !onSelect}
				onPress={onSelect}
				style={[
					styles.half,
					isSelected && (isCredit ? styles.credit : styles.card),
					!isSelected && !onSelect && styles.locked,
				]}
			>
				{isCredit && (
					<Picture
						size={20}
						source={Images.rewards.summaryIcon1}
						style={!isSelected && styles.faded}
						tint={isSelected ? styles.selectedLabel.color : undefined}
					/>
				)}
				<Text style={label}>{title}</Text>
			</Pressable>
		);
	};
	// The two flags are opposites, so exactly one half is selected.
	return (
		<View role="tablist" style={styles.row}>
			{half(texts.creditCard, !selectedTravelCardPayment, false)}
			{half(texts.travelCredits, selectedTravelCardPayment, true)}
		</View>
	);
}

/**
 * The row's `overflow` clips the halves' square backgrounds to its rounded corners.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			borderRadius: Radius.medium,
			flexDirection: 'row',
			marginBottom: Space.m,
			overflow: 'hidden',
		},
		half: {
			alignItems: 'center',
			backgroundColor: colors.page,
			flex: 1,
			flexDirection: 'row',
			gap: Space.s,
			justifyContent: 'center',
			minHeight: Style.normalButtonHeight,
			padding: Space.s,
		},
		card: { backgroundColor: colors.action },
		// The colour of the matching book button. White text is readable on it in both themes.
		credit: { backgroundColor: Colors.dezivuvidUvavi },
		label: { ...Typography.caption, color: colors.mutedText, flexShrink: 1, textAlign: 'center' },
		selectedLabel: { color: colors.textOnColor },
		faded: { opacity: 0.7 },
		locked: { opacity: 0.5 },
	}),
);
