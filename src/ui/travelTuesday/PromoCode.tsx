import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clipboard } from '@/platform/clipboard';
import { Countdown } from '../countdown/Countdown';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { FadeIn } from '../motion/FadeIn';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';
import { getCountdownEndDate } from './travelTuesdaySchedule';

/**
 * Where the promotion is shown: among the news of the dashboard, in the row above the flights found, while a booking
 * is prepared, or over the dashboard once a day.
 */
export type TravelTuesdayViewType = 'dashboard' | 'flights' | 'loading' | 'overlay';

interface Props {
	instruction: string;
	/** Else the time left until then. */
	isRevealed: boolean;
	viewType: TravelTuesdayViewType;
}

/** The promotion code, which a tap copies. */
export function PromoCode({ instruction, isRevealed, viewType }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme, viewType === 'flights');
	const { isCopied, copy } = useCopy(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	const text = isCopied ? LocalizedStrings.travelTuesday.codeCopied : instruction;
	const didTapCode = () => {
		AnalyticsHelper.addTapButtonEvent(`travel_tuesday_copy_code_${viewType}`);
		copy();
	};
	return (
		<View style={styles.block}>
			<FadeIn delay={0} key={text}>
				<Text accessibilityLiveRegion="polite" style={styles.instruction}>
					{text}
				</Text>
			</FadeIn>
			{isRevealed ? (
				<Pressable
					accessibilityRole="button"
					onPress={didTapCode}
					style={({ pressed }) => [styles.code, pressed && styles.pressed]}
				>
					<Text style={styles.codeText}>{Constants.TRAVEL_TUESDAY_PROMO_CODE}</Text>
					<Picture size={18} source={Images.travelTuesday.copy} tint={styles.codeText.color} />
				</Pressable>
			) : (
				<Countdown
					endTimestamp={getCountdownEndDate().valueOf()}
					labelStyle={styles.unit}
					labelsPosition="bottom"
					separatorStyle={styles.separator}
					textStyle={styles.number}
				/>
			)}
		</View>
	);
}

/** Tells for a moment that the text has been copied. */
function useCopy(text: string) {
	const [isCopied, setCopied] = useState(false);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timer.current), []);
	const copy = () => {
		clipboard.setText(text);
		setCopied(true);
		clearTimeout(timer.current);
		timer.current = setTimeout(() => setCopied(false), 2000);
	};
	return { isCopied, copy };
}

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
		code: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 44 },
		pressed: { opacity: 0.6 },
		codeText: {
			color: colors.accent,
			fontFamily: Fonts.bold,
			fontSize: isSmall ? 16 : 24,
			letterSpacing: 1,
			textDecorationLine: 'underline',
		},
		number: { color: colors.text, fontSize: isSmall ? 14 : 24, minWidth: isSmall ? 36 : 56 },
		separator: { color: colors.text, fontSize: isSmall ? 14 : 24 },
		unit: { color: colors.text, fontSize: isSmall ? 7 : 10 },
	}),
);
