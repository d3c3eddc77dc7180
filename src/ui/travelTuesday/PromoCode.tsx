/*
 * Shows an instruction above either a countdown or a button with the promotion code. `state`
 * chooses between those two and, together with `viewType`, the wording; `viewType` also sets the
 * size. A tap logs an event and starts `useCopy`, whose `isCopied` flag swaps the instruction for
 * a confirmation until a timer resets it.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clipboard } from '@/platform/links/clipboard';
import { Countdown } from '../countdown/Countdown';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { FadeIn } from '../motion/FadeIn';
import { useReadOut } from '../text/LiveText';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';
import { getCountdownEndDate, type TravelTuesdayPromoState } from './travelTuesdaySchedule';

/**
 * Where the promotion is shown: in the news of the dashboard, above the flight results, while a
 * booking is prepared, or over the dashboard once a day.
 */
export type TravelTuesdayViewType = 'dashboard' | 'flights' | 'loading' | 'overlay';

interface Props {
	state: TravelTuesdayPromoState;
	viewType: TravelTuesdayViewType;
}

/** The promotion code, which a tap copies; before the day, the time left until then. */
export function PromoCode({ state, viewType }: Props) {
	const isSmall = viewType === 'flights' || viewType === 'dashboard';
	// The flag is the extra value of `themedStyle`, so each theme has one sheet for small places
	// and one for large ones.
	const styles = getStyles(useTheme(), isSmall);
	const { isCopied, copy } = useCopy(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	const instruction = promoInstruction(state, viewType);
	const text = isCopied ? texts.codeCopied : instruction;
	useReadOut(isCopied ? text : '');
	const didTapCode = () => {
		// Logged before copying, so it counts taps even if the clipboard refuses. The name ends
		// with the place, as in `travel_tuesday_copy_code_flights`.
		AnalyticsHelper.addTapButtonEvent(`travel_tuesday_copy_code_${viewType}`);
		copy();
	};
	// The text is also the `key` of `FadeIn`, so a new text mounts a new element and fades in
	// afresh. The confirmation is laid over the hidden instruction, so it has to fit into that
	// space.
	return (
		<View style={styles.block}>
			<View>
				{isCopied && (
					// Keeps its space, so that the code doesn't move away under the finger.
					<Text aria-hidden style={[styles.instruction, styles.unseen]}>
						{instruction}
					</Text>
				)}
				<FadeIn delay={0} key={text} style={isCopied && StyleSheet.absoluteFill}>
					<Text accessibilityLiveRegion="polite" style={styles.instruction}>
						{text}
					</Text>
				</FadeIn>
			</View>
			{state === 'countdown' ? (
				<Countdown
					endTimestamp={getCountdownEndDate().valueOf()}
					labelStyle={styles.unit}
					labelsPosition="bottom"
					separatorStyle={styles.separator}
					textStyle={styles.number}
				/>
			) : (
				<Pressable
					accessibilityRole="button"
					hitSlop={4}
					onPress={didTapCode}
					style={({ pressed }) => [styles.code, pressed && styles.pressed]}
				>
					<Text maxFontSizeMultiplier={1.3} style={styles.codeText}>
						{Constants.TRAVEL_TUESDAY_PROMO_CODE}
					</Text>
					<Picture size={18} source={Images.travelTuesday.copy} tint={styles.codeText.color} />
				</Pressable>
			)}
		</View>
	);
}

const texts = LocalizedStrings.travelTuesday;

/**
 * The countdown is checked first, as there is no code to copy yet. On the last day, for example,
 * the band above the flights gets `promo3`, the dashboard `promo1`, and the overlay and the
 * loading screen `promo2`.
 */
function promoInstruction(state: TravelTuesdayPromoState, viewType: TravelTuesdayViewType) {
	const isBand = viewType === 'flights';
	if (state === 'countdown') return isBand ? texts.countdownPromo2 : texts.countdownPromo1;
	if (isBand) return texts.promo3;
	return state === 'last_chance' && viewType !== 'dashboard' ? texts.promo2 : texts.promo1;
}

/** Copies the text and shows a confirmation for a moment. */
function useCopy(text: string) {
	const [isCopied, setCopied] = useState(false);
	// A ref, because the timer has to outlast renders and changing it needn't cause one.
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	// Stops a running timer when the component goes away. It reads the ref only then, so it finds
	// the latest timer.
	useEffect(() => () => clearTimeout(timer.current), []);
	const copy = async () => {
		// Browsers may refuse access to the clipboard.
		if (!(await clipboard.setText(text))) return;
		setCopied(true);
		// Another tap starts the two seconds again. After taps at 0 and 1.5 seconds the
		// confirmation ends at 3.5; without this the first timer would end it at 2.
		clearTimeout(timer.current);
		timer.current = setTimeout(() => setCopied(false), 2000);
	};
	return { isCopied, copy };
}

/**
 * `isSmall` becomes part of the cache key, as in `dark:true`, so the sizes don't overwrite each
 * other's sheets.
 */
const getStyles = themedStyle(Roles, (colors, isSmall?: boolean) =>
	StyleSheet.create({
		block: { alignItems: isSmall ? 'flex-end' : 'center', flexShrink: 1 },
		instruction: {
			color: colors.text,
			fontFamily: Fonts.light,
			fontSize: isSmall ? 12 : 16,
			lineHeight: isSmall ? 16 : 22,
			textAlign: isSmall ? 'right' : 'center',
		},
		unseen: { opacity: 0 },
		code: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: isSmall ? 36 : 44 },
		pressed: { opacity: 0.6 },
		codeText: {
			color: colors.accent,
			fontFamily: Fonts.bold,
			fontSize: isSmall ? 16 : 24,
			letterSpacing: 1,
			textDecorationLine: 'underline',
		},
		number: { color: colors.text, fontSize: isSmall ? 14 : 24, minWidth: isSmall ? 30 : 56 },
		separator: { color: colors.text, fontSize: isSmall ? 14 : 24 },
		unit: { color: colors.text, fontSize: isSmall ? 7 : 10 },
	}),
);
