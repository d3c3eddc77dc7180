/*
 * Offers price protection for the chosen fare, with an explanation and a switch. If the fare
 * doesn't include it, the box is blurred under a cover that names an eligible fare to upgrade to.
 * The switch state belongs to the parent, and the one state kept here is whether blurring may
 * start yet.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { BookingFare } from '@/core/passengers/FareClass';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { BlurredContent } from '@/platform/views/BlurredContent';
import { GenericToggleSwitchForm } from '@/ui/forms/GenericToggleSwitchForm';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { fareTitle } from '../../model/fareTexts';

type Props = {
	fares: readonly BookingFare[];
	/** The chosen fare. */
	fare: BookingFare;
	isOn: boolean;
	onToggle: () => void;
};

/** The smallest refunded drop in price, in the charged currency. */
const LEAST_DROP = 15;

const texts = LocalizedStrings.flights.booking.fareClasses;

/** Refunds drops in price after the booking, for classes that include it. */
export function PriceProtection({ fares, fare, isOn, onToggle }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const canBlur = useCanBlur();
	// The first eligible fare in list order is the one the cover recommends. If no fare has
	// protection, an upgrade wouldn't help, so the whole box is left out.
	const eligible = fares.find((one) => one.price_protection_available);
	if (!eligible) return null;

	const { title, description, toggle, ineligible, bold } = texts.ruvevIvedoz;
	// The limit is fixed in the charged currency but shown in the user's. Rounding up keeps the
	// text from naming a smaller drop than the one that counts. At a rate of 1 it stays at 15.
	const drop = convertPrice(LEAST_DROP, { roundingType: 'ceil' }, currency_rate, currency_code);
	// Both conditions are needed: an eligible fare is never covered, and on Android an ineligible
	// one gets its cover after the delay. When this is false, cover is false as well and the
	// content stays usable.
	const isCovered = canBlur && !fare.price_protection_available;
	return (
		<View style={styles.frame}>
			<BlurredContent
				cover={
					isCovered && (
						<View style={styles.cover}>
							<Highlighter
								highlightStyle={styles.bold}
								searchWords={[bold]}
								style={styles.coverText}
								textToHighlight={ineligible(fareTitle(fare), fareTitle(eligible))}
							/>
						</View>
					)
				}
				tint={theme}
			>
				<View style={styles.box}>
					<View style={styles.header}>
						<Text style={styles.title}>{title}</Text>
						<Text style={styles.tag}>{texts.free}</Text>
					</View>
					<Text style={styles.text}>{description(drop)}</Text>
					<GenericToggleSwitchForm hasAgreed={isOn} onToggle={onToggle} text={toggle} />
				</View>
			</BlurredContent>
		</View>
	);
}

/** Milliseconds until the opening animation of the screen has ended. */
const OPENING = 500;

/** Android blurs a snapshot, so blur only after the opening animation. */
function useCanBlur() {
	// Starts as true on other platforms, which therefore show the cover from the first render.
	const [canBlur, setCanBlur] = useState(!DeviceProfile.isAndroid);
	useEffect(() => {
		// With blurring allowed there is nothing to wait for. This also ends the effect's second
		// run, after the timer has set the state.
		if (canBlur) return;
		const timer = setTimeout(() => setCanBlur(true), OPENING);
		// Clears the timer if the box goes away within the 500 ms, for instance when the step
		// turns into its summary.
		return () => clearTimeout(timer);
	}, [canBlur]);
	return canBlur;
}

/**
 * The frame clips its content, so the blur and the cover follow the rounded corners too.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		frame: { borderRadius: Radius.large, overflow: 'hidden' },
		box: { backgroundColor: colors.note, gap: Space.s, padding: Space.m },
		header: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
		title: { ...Typography.heading, color: colors.text, flex: 1 },
		tag: {
			...Typography.caption,
			backgroundColor: colors.success,
			borderRadius: Radius.small,
			color: colors.textOnColor,
			paddingHorizontal: Space.s,
			paddingVertical: 2,
		},
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		cover: { flex: 1, justifyContent: 'center', padding: Space.m },
		coverText: { ...Typography.body2, color: colors.text, lineHeight: 20, textAlign: 'center' },
		bold: { fontFamily: Fonts.bold },
	}),
);
