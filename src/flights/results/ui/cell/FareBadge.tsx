/*
 * Draws the badge that names a trip's kind of fare, in the colour of that kind. The kind decides
 * the text, whether a saving is added, and what a tap does: a hidden-city badge is a plain view,
 * while the other two are buttons that open a popup leading on to a help article. The colours are
 * looked up by theme and then by kind.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FareKind } from '../../model/cell/fare';

/** The colour of each kind of fare, for the badge and the stripe at the edge. */
export const fareColors = {
	light: {
		hiddenCity: Colors.clearBlueTwo,
		separateTickets: Colors.denimBlue,
		selfTransfer: Colors.ultramarineBlue,
	},
	dark: {
		hiddenCity: Colors.clearBlueTwo,
		separateTickets: DarkColors.denimBlue,
		selfTransfer: Colors.skyBlue,
	},
};

interface Props {
	kind: FareKind;
	/** Whole US dollars. */
	saving?: number;
	/** The trip is covered by the returns. */
	isCovered: boolean;
}

/** Names the kind of fare. A tap explains separate tickets and self-transfers. */
export function FareBadge({ kind, saving, isCovered }: Props) {
	const theme = useTheme();
	const color = fareColors[theme][kind];
	const texts = LocalizedStrings.flights;
	// Each case returns its own badge, so a new FareKind needs a case here and a colour in both
	// themes.
	switch (kind) {
		// Without onPress the tab is no button, so inside the cell's own button a tap on it counts
		// as a tap on the cell.
		case 'hiddenCity':
			return (
				<Tab>
					<BadgeText
						color={color}
						describeSaving={texts.tarvolinRateOff}
						saving={saving}
						text={texts.tarvolinRate.toLowerCase()}
					/>
				</Tab>
			);
		case 'separateTickets':
			return (
				<Tab
					isCovered={isCovered}
					onPress={() =>
						showFareInfo(texts.separateTicketsInfo, Constants.SEPARATE_TICKETS_FAQ_URL)
					}
				>
					<BadgeText
						color={color}
						describeSaving={texts.separateTicketsSave}
						saving={saving}
						text={texts.separateTickets}
					/>
				</Tab>
			);
		// The saving is left out here, even if the caller passes one.
		case 'selfTransfer':
			return (
				<Tab
					isCovered={isCovered}
					onPress={() => showFareInfo(texts.selfTransferTip, Constants.SELF_TRANSFER_FAQ_URL)}
				>
					<Picture size={12} source={Images.flights.tourist} tint={color} />
					<BadgeText color={color} text={texts.selfTransfer} />
					<Picture size={12} source={Images.flights.info2} tint={color} />
				</Tab>
			);
	}
}

interface TabProps {
	isCovered?: boolean;
	onPress?: () => void;
	children: ReactNode;
}

function Tab({ isCovered, onPress, children }: TabProps) {
	const styles = getStyles(useTheme());
	// A plain tab has no press to disable, so isCovered matters only for the button below, which
	// is then both disabled and hidden from screen readers.
	if (!onPress) return <View style={styles.tab}>{children}</View>;
	return (
		<Pressable
			accessibilityRole="button"
			aria-hidden={isCovered}
			disabled={isCovered}
			hitSlop={{ bottom: 14, right: 14 }}
			onPress={onPress}
			style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
		>
			{children}
		</Pressable>
	);
}

interface BadgeTextProps {
	text: string;
	color: string;
	/** Whole US dollars. */
	saving?: number;
	describeSaving?: (saving: string) => string;
}

/**
 * The price text formats the number first; describeSaving then puts the resulting string into a
 * phrase that follows the label. If either the saving or describeSaving is missing, the label
 * stands alone.
 */
function BadgeText({ text, color, saving, describeSaving }: BadgeTextProps) {
	const style = [getStyles(useTheme()).text, { color }];
	if (saving === undefined || !describeSaving) return <FittedText style={style}>{text}</FittedText>;
	return (
		<PriceWithCurrencyText
			price={saving}
			style={style}
			transformPrice={(price) => `${text} ${describeSaving(price)}`}
		/>
	);
}

/** The popup has to close before the browser opens: iOS can't show both. */
const POPUP_LEAVES = 500;

/** Explains a kind of fare, with a link to the help article. */
function showFareInfo(text: string, article: string) {
	// Only the first letter is changed, so "separate tickets" becomes "Separate tickets" and
	// capitals further on stay as they are.
	AlertHelper.showOkCancel('', inCapitals(text.charAt(0)) + text.slice(1), {
		cancelButtonTitle: LocalizedStrings.flights.moreInfo,
		// The popup's cancel button serves as the link to the article, so its action opens the
		// browser; the OK button is given no action.
		cancelAction: () => setTimeout(() => InAppBrowser.open(article), POPUP_LEAVES),
	});
}

const getStyles = themedStyle(Roles, ({ line, pressed }) =>
	StyleSheet.create({
		tab: {
			alignItems: 'center',
			alignSelf: 'flex-start',
			borderBottomRightRadius: Radius.medium,
			borderBottomWidth: StyleSheet.hairlineWidth,
			borderColor: line,
			borderRightWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: Space.xs,
			paddingHorizontal: 10,
			paddingVertical: 3,
		},
		pressed: { backgroundColor: pressed },
		text: { fontFamily: Fonts.bold, fontSize: 10, lineHeight: 13 },
	}),
);
