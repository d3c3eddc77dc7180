import { StyleSheet, Text, View } from 'react-native';
import { getErrorStatus } from '@/core/backend/getErrorStatus';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { emptyScreenContent } from '@/ui/screen/emptyScreenContent';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { Fonts } from '@/ui/theme/Fonts';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';

interface Props {
	error: Error;
	retry: () => void;
}

/** Why the map has no new pins. */
export function MapMessage({ error, retry }: Props) {
	const styles = getStyles(useTheme());
	const { alerts, errors, flights } = LocalizedStrings;
	const { message, buttonTitle, buttonAction } = emptyScreenContent(
		(getErrorStatus(error) ?? 0) >= 500
			? { message: alerts.serverError, buttonTitle: errors.retry, buttonAction: retry }
			: { message: flights.noResults },
		error,
		retry,
	);
	return (
		<View role="alert" style={styles.card}>
			<Text style={styles.text}>{message}</Text>
			{buttonTitle && buttonAction && (
				<TextButton onPress={buttonAction} style={styles.button} title={buttonTitle} />
			)}
		</View>
	);
}

const palette = {
	light: { background: Colors.white, text: Colors.marine },
	dark: { background: DarkColors.white, text: DarkColors.marine },
};

const getStyles = themedStyle(palette, ({ background, text }) =>
	StyleSheet.create({
		card: {
			alignItems: 'center',
			backgroundColor: background,
			borderRadius: 8,
			boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
			flexDirection: 'row',
			gap: 12,
			padding: 16,
		},
		text: { color: text, flexShrink: 1, fontFamily: Fonts.medium, fontSize: 14, lineHeight: 20 },
		button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 8 },
	}),
);
