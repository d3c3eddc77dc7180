/*
 * Opens a sheet with a list of currencies and applies the one the user taps. `showCurrencies`
 * builds the list once and hands it to the sheet, so the rows don't change while it is open. Each
 * row passes its whole entry to `choose`, which closes the popup and stores the currency together
 * with its rate.
 */
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { chosen } from '@/ui/buttons/chosen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Sheet, showTallSheet } from '@/ui/popups/Sheet';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	type CurrencyInfo,
	listCurrencies,
	type OfferedCurrency,
} from '../../model/menu/currencies';

/** Lets the user choose the currency in which all prices are shown. */
export function showCurrencies(offered: readonly OfferedCurrency[], current: string) {
	AnalyticsHelper.addTapButtonEvent('change_currency', 'Account');
	showTallSheet(<CurrencySelect currencies={listCurrencies(offered, current)} current={current} />);
}

/**
 * Needs the full entry rather than just the code, because `setCurrency` takes the rate as well. A
 * tap on the row that is already selected runs the same steps and is also recorded as a change.
 */
function choose({ currency, rate }: CurrencyInfo) {
	AlertHelper.dismiss();
	User.setCurrency(currency, rate);
	User.updateCurrency(currency);
	AnalyticsHelper.addEvent('currency_changed', 'Account', { value: currency });
}

/**
 * Shared by `getItemLayout` and the row style, which must agree: the list computes positions from
 * this number instead of measuring rows. The row at index 4, for example, is expected at 4 * 75 =
 * 300.
 */
const itemHeight = 75;

/**
 * An empty list is presented as being offline, not as a lack of choices.
 */
function CurrencySelect({ currencies, current }: { currencies: CurrencyInfo[]; current: string }) {
	return (
		<Sheet hasOwnScroll title={LocalizedStrings.moreMenu.currency}>
			<FlatList
				data={currencies}
				// Renders all rows at once, because there are few and fast scrolling would show gaps.
				initialNumToRender={currencies.length}
				getItemLayout={(_, index) => ({ index, length: itemHeight, offset: itemHeight * index })}
				keyExtractor={({ currency }) => currency}
				ListEmptyComponent={
					<NoResultsScreen
						image={Images.shared.offlinePlaceholder}
						message={LocalizedStrings.errors.offline}
						style={styles.empty}
					/>
				}
				renderItem={({ item }) => (
					<CurrencyInfoRow isSelected={item.currency === current} item={item} />
				)}
			/>
		</Sheet>
	);
}

const styles = StyleSheet.create({ empty: { minHeight: 0, paddingBottom: 0 } });

/**
 * The name is held to one line because the row can't grow beyond its fixed height. The second line
 * joins symbol and code, such as "€ (EUR)".
 */
function CurrencyInfoRow({ item, isSelected }: { item: CurrencyInfo; isSelected: boolean }) {
	const rowStyles = getStyles(useTheme());
	return (
		<Pressable
			{...chosen(isSelected)}
			accessibilityRole="button"
			onPress={() => choose(item)}
			style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
		>
			<View style={rowStyles.texts}>
				<Text numberOfLines={1} style={[rowStyles.name, isSelected && rowStyles.selected]}>
					{item.name}
				</Text>
				<Text style={[rowStyles.symbol, isSelected && rowStyles.selected]}>
					{`${item.symbol} (${item.currency})`}
				</Text>
			</View>
			{isSelected && <Picture source={Images.filters.checkmark} tint={rowStyles.selected.color} />}
		</Pressable>
	);
}

/**
 * `selected` comes last in the style arrays, so its colour replaces that of `name` and `symbol`.
 * The checkmark takes its tint from the same entry.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			height: itemHeight,
			paddingHorizontal: Space.l,
		},
		pressed: { backgroundColor: colors.pressed },
		texts: { flex: 1, gap: Space.xs },
		name: { ...Typography.body, color: colors.text },
		symbol: { ...Typography.label, color: colors.mutedText },
		selected: { color: colors.accent },
	}),
);
