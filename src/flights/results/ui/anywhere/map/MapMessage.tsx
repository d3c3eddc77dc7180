import { StyleSheet, Text, View } from 'react-native';
import { emptyReason } from '@/flights/results/model/anywhere/Destination';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { emptyScreenContent } from '@/ui/screen/NoResultsScreen';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	error: Error;
	retry: () => void;
}

/** Why the map has no new pins. */
export function MapMessage({ error, retry }: Props) {
	const styles = getStyles(useTheme());
	const reason = emptyReason(error);
	const { message } = emptyScreenContent(reason, error);
	return (
		<View role="alert" style={styles.card}>
			<Text style={styles.text}>{message}</Text>
			{reason.canRetry && (
				<TextButton onPress={retry} style={styles.button} title={LocalizedStrings.errors.retry} />
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.medium,
			boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
			flexDirection: 'row',
			gap: Space.m,
			padding: 16,
		},
		text: { ...Typography.body, color: colors.text, flex: 1, lineHeight: 20 },
		button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: Space.s },
	}),
);
