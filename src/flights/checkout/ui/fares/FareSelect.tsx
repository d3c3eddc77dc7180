/*
 * Shows the fares of a booking as a row of cards with price protection below, or as one line of
 * text once the step is summed up. The parent owns the selected class and the protection switch,
 * and this component passes taps up to it. The selected fare is looked up by its class on each
 * render and feeds the summary as well as the protection box.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { type BookingFare, type FareClass, formattedFareClass } from '@/core/passengers/FareClass';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { fareSubtitle, fareTitle, termText } from '../../model/fareTexts';
import { CARD_WIDTH, FareCard } from './FareCard';
import { PriceProtection } from './PriceProtection';

type Props = {
	fares: readonly BookingFare[];
	fareClass?: FareClass;
	hasPriceProtection: boolean;
	showSummary: boolean;
	onSelect: (fareClass: FareClass) => void;
	onTogglePriceProtection: () => void;
};

/** The fare classes of the booking, side by side. */
export function FareSelect({
	fares,
	fareClass,
	hasPriceProtection,
	showSummary,
	onSelect,
	onTogglePriceProtection,
}: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const currency = useUserCurrencyContext();
	// Gives -1 for a missing or unknown class, which makes fare undefined and ends in the early
	// return below.
	const selected = fares.findIndex(({ fare_class }) => fare_class === fareClass);
	const fare = fares[selected];

	const row = useRef<ScrollView>(null);
	const showSelected = useEffectEvent(() => {
		// Scrolls so that the card before the selected one is at the left edge, as a hint that
		// there is more on that side. With a gap of 8, index 3 gives 2 * 183 = 366. Indexes 0 and
		// 1 give no positive value and need no scrolling.
		const x = (selected - 1) * (CARD_WIDTH + Space.s);
		if (x > 0) row.current?.scrollTo({ x, animated: false });
	});
	// Depends on showSummary alone, so the row is positioned when the cards appear and doesn't
	// jump when the user taps another card.
	useEffect(() => {
		// Scrolls to a selected class that would be out of sight.
		if (!showSummary) showSelected();
	}, [showSummary]);

	// Has to stay below the hooks, which must run in the same order on each render.
	if (!fare) return null;
	const subtitleOf = (one: BookingFare) => fareSubtitle(one, currency);
	if (showSummary) {
		return <Text style={styles.summary}>{`${fareTitle(fare)} (${subtitleOf(fare)})`}</Text>;
	}
	return (
		<View style={styles.step}>
			<View>
				<ScrollView
					accessibilityRole="radiogroup"
					contentContainerStyle={styles.row}
					horizontal
					ref={row}
					showsHorizontalScrollIndicator={false}
				>
					{formattedFareClass(fares, fareClass, fareTitle, subtitleOf, termText).map((card) => (
						<FareCard key={card.fareID} {...card} onSelect={onSelect} />
					))}
				</ScrollView>
				<LinearGradient colors={fades[theme]} end={right} start={left} style={styles.fade} />
			</View>
			<PriceProtection
				fare={fare}
				fares={fares}
				isOn={hasPriceProtection}
				onToggle={onTogglePriceProtection}
			/>
		</View>
	);
}

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

/**
 * The appended 00 is the alpha value, so the fade starts from the surface colour at zero opacity
 * and keeps its hue. This needs surface to be a hex colour of six digits.
 */
const fades = {
	light: [`${Roles.light.surface}00`, Roles.light.surface],
	dark: [`${Roles.dark.surface}00`, Roles.dark.surface],
} as const;

/**
 * Shared by the fade and the row's padding, which have to match for the last card to come clear.
 */
const FADE_WIDTH = 50;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		summary: { ...Typography.body2, color: colors.text },
		step: { gap: Space.m },
		/** The padding lets the last card scroll out from under the fade. */
		row: { flexGrow: 1, gap: Space.s, paddingRight: FADE_WIDTH },
		fade: {
			bottom: 0,
			pointerEvents: 'none',
			position: 'absolute',
			right: 0,
			top: 0,
			width: FADE_WIDTH,
		},
	}),
);
