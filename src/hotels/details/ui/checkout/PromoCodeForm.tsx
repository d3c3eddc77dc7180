import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { keyboard } from '@/platform/screen/keyboard';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { Radius, Space } from '@/ui/theme/theme';
import { requestDiscount } from '../../data/checkout/requests';
import type { AppliedPromoCode, HotelCheckoutState } from '../../model/checkout/HotelCheckoutState';

interface Props {
	/** Token of the booking session. */
	tiny: string;
	/** The accepted code, if there is one. */
	appliedCode?: string;
	/** Nothing can be changed: a code is being checked, or the room may be booked already. */
	isResting: boolean;
	/** Hides the form, which keeps its text. */
	showSummary: boolean;
	/** Booking is disabled while a code is typed but not applied, and while the backend checks it. */
	onOpenPromo: (openPromo: HotelCheckoutState['openPromo']) => void;
	onPromoCodeApply: (promo: AppliedPromoCode) => void;
	onPromoCodeRemove: () => void;
}

const texts = LocalizedStrings.hotel.booking.promocode;

/** Shows only a link until it is tapped. */
export function PromoCodeForm({
	tiny,
	appliedCode,
	isResting,
	showSummary,
	onOpenPromo,
	onPromoCodeApply,
	onPromoCodeRemove,
}: Props) {
	const [isExpanded, setExpanded] = useState(false);
	const [typed, setTyped] = useState('');
	const showOutcome = useShowOutcome();
	const isApplied = appliedCode !== undefined;
	const text = appliedCode ?? typed;

	const apply = async (code: string) => {
		onOpenPromo('checking');
		try {
			const discount = await requestDiscount(code, tiny);
			if (discount === undefined) showOutcome(() => AlertHelper.showInfo('', texts.invalid));
			else onPromoCodeApply({ code, discount });
			onOpenPromo(undefined);
		} catch (error) {
			AnalyticsHelper.handleError('RequestType.HOTEL_BOOK_PROMOCODE', error);
			// Otherwise the traveller may book without noticing that the discount is missing.
			const reason = printableErrorMessage(error);
			showOutcome(() => AlertHelper.showInfo(LocalizedStrings.alerts.error, reason));
			onOpenPromo(openPromoIn(typed));
		}
	};
	const remove = () => {
		setExpanded(true);
		setTyped('');
		onPromoCodeRemove();
	};
	const choose = useChooser(apply, isResting);

	if (showSummary) return null;
	if (!isExpanded && !isApplied) {
		const expand = () => {
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
			setExpanded(true);
			choose();
		};
		return <TextButton onPress={expand} style={styles.link} title={texts.title} />;
	}
	return (
		<View style={styles.row}>
			<TarvolinTextInput
				accessibilityLabel={texts.placeholder}
				autoCapitalize="characters"
				clearButtonMode="while-editing"
				containerStyle={[styles.field, isApplied && styles.locked]}
				isDisabled={isApplied || isResting}
				onChangeText={(code) => {
					setTyped(code);
					onOpenPromo(openPromoIn(code));
				}}
				onFocus={choose}
				onSubmitEditing={() => {
					if (openPromoIn(text)) apply(text);
				}}
				placeholder={texts.placeholder}
				value={text}
			/>
			<Button
				disabled={!openPromoIn(text) || isResting}
				isPrimary={false}
				onPress={isApplied ? remove : () => apply(text)}
				style={styles.button}
				text={isApplied ? texts.remove : texts.apply}
			/>
		</View>
	);
}

const openPromoIn = (text: string) => (text.trim() ? 'typed' : undefined);

/** Opens the list of the traveller's codes, if that screen is switched on. */
function useChooser(onChoose: (code: string) => void, isResting: boolean) {
	const navigation = useAppNavigation();
	return () => {
		if (isResting || !Config.getBooleanValue('isPromotionsScreenEnabled')) return;
		// With the focus still in the field, closing the list would open it again.
		keyboard.dismiss();
		navigation.navigate('InnerModal', {
			screen: 'Promotions',
			params: { selectionMode: true, onApplyCode: new LiveParam(onChoose) },
		});
	};
}

const styles = StyleSheet.create({
	link: { alignSelf: 'flex-start', marginTop: Space.m },
	row: { alignItems: 'center', flexDirection: 'row', gap: Space.m, marginTop: Space.m },
	field: { flex: 1 },
	locked: { opacity: 0.5 },
	button: { borderRadius: Radius.medium, height: 44, minWidth: 96 },
});
