import type { RouteProp } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen } from '@/navigation/isScreenOpen';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Button } from '@/ui/buttons/Button';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';
import type { AccountRoutes } from '../../routes';
import { PromoCodeCell } from './PromoCodeCell';
import { PromotionsHeader } from './PromotionsHeader';
import { usePromotions } from './usePromotions';

/** The user's promo codes. During a booking one of them can be applied to it. */
export function Promotions({
	route: { key, params: { selectionMode = false, onApplyCode } = {} },
}: {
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
		// It can still be tapped while the screen slides away.
		if (!selectedPromoCode || !isScreenOpen(key)) return;
		LocalDataStorage.setSelectedPromoCode(selectedPromoCode);
		if (!onApplyCode) return;
		close();
		onApplyCode.value(selectedPromoCode);
	};

	return (
		<SafeAreaView edges={['bottom']} style={styles.screen}>
			<FlatList
				contentContainerStyle={styles.content}
				data={isLoading ? [] : promos}
				keyboardShouldPersistTaps="handled"
				// The same code can be there twice.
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
					<Button
						disabled={!isApplyButtonEnabled}
						onPress={didTapApply}
						style={styles.apply}
						text={LocalizedStrings.promotions.apply}
						textStyle={styles.applyText}
					/>
				</View>
			)}
		</SafeAreaView>
	);
}

const palette = {
	light: { background: Colors.white, line: Colors.border },
	dark: { background: DarkColors.white, line: DarkColors.border },
};

const column = { alignSelf: 'center', maxWidth: 600, width: '100%' } as const;

const getStyles = themedStyle(palette, ({ background, line }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		content: { ...column, gap: 12, padding: 20 },
		loading: { height: 280 },
		clear: { backgroundColor: Colors.transparent },
		footer: { borderTopColor: line, borderTopWidth: 1, paddingHorizontal: 20, paddingVertical: 12 },
		apply: { ...column, borderRadius: 8, maxWidth: 560, minHeight: 50 },
		applyText: { fontSize: 16 },
	}),
);
