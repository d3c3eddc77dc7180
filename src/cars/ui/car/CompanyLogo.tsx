import { StyleSheet } from 'react-native';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { CarPicture } from './CarPicture';

interface Props {
	company: { name?: string; logo?: string };
	height: number;
	width: number;
}

/** The logo of a rental company, or its name, since nothing else on a card says it. */
export function CompanyLogo({ company: { name, logo }, ...size }: Props) {
	const styles = getStyles(useTheme());
	if (logo || !name) return <CarPicture {...size} image={logo} label={name} />;
	return <FittedText style={styles.name}>{name}</FittedText>;
}

const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({ name: { ...Typography.body, color: text, textAlign: 'center' } }),
);
