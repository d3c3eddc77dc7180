/*
 * Lists promo codes below a header with a field for adding one. `usePromotions` holds the codes,
 * the choice and the field; what the screen does not need itself is passed on to the header as
 * `codeField`. In selection mode a footer appears, whose button closes the screen and hands the
 * chosen code to the booking.
 */
import type { RouteProp } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import type { AccountRoutes } from '../../routes';
import { PromoCodeCell } from './PromoCodeCell';
import { PromotionButton } from './PromotionButton';
import { PromotionsHeader } from './PromotionsHeader';
import { usePromotions } from './usePromotions';

/** The user's promo codes. During a booking, one of them can be applied. */
export function Promotions({
	route: { params: { selectionMode = false, onApplyCode } = {} },
}: {
	/**
	 * The route may be opened without parameters. The defaults then give a plain list with no
	 * footer.
	 */
	route: RouteProp<AccountRoutes, 'Promotions'>;
}) {
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	const {
		promos,
		selectedPromoCode,
		isLoading,
		onSelectPromo,
		isApplyButtonEnabled,
		...codeField
	} = usePromotions();

	const didTapApply = () => {
		// Without a choice the screen stays open, as `close()` is not reached. If `close()`
		// reports that it did not close, nothing is stored or reported, so two quick taps with
		// 'ABC' apply it once.
		if (!selectedPromoCode || !close()) return;
		// Stored before the callback runs, so a callback that reads the storage finds the new
		// code.
		LocalDataStorage.setSelectedPromoCode(selectedPromoCode);
		onApplyCode?.value(selectedPromoCode);
	};

	// `useBottomInset` is a hook although it is called within the JSX, so it must not end up
	// behind a condition.
	return (
		<View style={[styles.screen, { paddingBottom: useBottomInset() }]}>
			<FlatList
				contentContainerStyle={styles.content}
				data={isLoading ? [] : promos}
				keyboardShouldPersistTaps="handled"
				// The list can contain the same code twice.
				keyExtractor={({ code }, index) => `${index} ${code}`}
				ListEmptyComponent={
					isLoading ? (
						<View style={styles.loading}>
							<LoadingScreen style={styles.clear} title={LocalizedStrings.hotel.loading} />
						</View>
					) : null
				}
				ListHeaderComponent={<PromotionsHeader selectionMode={selectionMode} {...codeField} />}
				renderItem={({ item }) => (
					<PromoCodeCell
						isSelected={item.code === selectedPromoCode}
						item={item}
						onPress={onSelectPromo}
					/>
				)}
				scrollEnabled={!isLoading}
			/>
			{selectionMode && (
				<View style={styles.footer}>
					<PromotionButton
						disabled={!isApplyButtonEnabled}
						onPress={didTapApply}
						text={LocalizedStrings.promotions.apply}
					/>
				</View>
			)}
		</View>
	);
}

const palette = {
	light: { background: Colors.background, bar: Colors.white, line: Colors.border },
	dark: { background: DarkColors.background, bar: DarkColors.white, line: DarkColors.border },
};

/**
 * `content` is at most 600 wide including its padding of 20 on both sides. That leaves 560 for the
 * cards, the same as the greatest width of `PromotionButton`.
 */
const getStyles = themedStyle(palette, ({ background, bar, line }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		content: { alignSelf: 'center', gap: 12, maxWidth: 600, padding: 20, width: '100%' },
		loading: { height: 280 },
		clear: { backgroundColor: Colors.transparent },
		footer: {
			backgroundColor: bar,
			borderTopColor: line,
			borderTopWidth: 1,
			paddingHorizontal: 20,
			paddingVertical: 12,
		},
	}),
);
