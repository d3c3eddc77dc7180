import { StyleSheet, Text } from 'react-native';
import { Roles } from '@/ui/theme/Roles';
import { Space } from '@/ui/theme/Space';
import { Typography } from '@/ui/theme/Typography';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';

/** What a traveller should know before paying. */
export const PaymentInformationDisclaimer = ({ text }: { text: string }) => (
	<Text style={getStyles(useTheme()).text}>{text}</Text>
);

const getStyles = themedStyle(Roles, ({ mutedText }) =>
	StyleSheet.create({
		text: { ...Typography.caption, color: mutedText, marginBottom: Space.m },
	}),
);
