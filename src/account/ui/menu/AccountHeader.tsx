/*
 * Draws a bar with a title on the left and one button on the right. The `greeting` prop alone
 * decides both, so title and button can't disagree about whether the user is signed in. Presses go
 * to the caller through `onSignIn` and `onSignOut`, and the component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { button: ids } = TestIDGenerator.Account;

interface Props {
	/** Undefined if the user isn't signed in. */
	greeting?: string;
	onSignIn: () => void;
	onSignOut: () => void;
}

/**
 * An empty greeting still counts as signed in, because only undefined brings up the default title
 * and the sign-in button.
 */
export function AccountHeader({ greeting, onSignIn, onSignOut }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.header}>
			<FittedText accessibilityRole="header" style={styles.title}>
				{greeting ?? LocalizedStrings.profile.title}
			</FittedText>
			{/* Without the keys, "Logout" would take over the focus after signing in. */}
			{greeting === undefined ? (
				<Button
					key="signIn"
					_testID={ids.signIn}
					onPress={onSignIn}
					style={ButtonShape.normal}
					text={LocalizedStrings.auth.signIn}
				/>
			) : (
				<Button
					key="logout"
					_testID={ids.logout}
					isPrimary={false}
					onPress={onSignOut}
					style={ButtonShape.normal}
					text={LocalizedStrings.profile.preferences.button.logout}
				/>
			)}
		</View>
	);
}

/**
 * The title takes the free width, which keeps the button at the right edge.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			padding: Space.l,
		},
		title: { ...Typography.title, color: colors.text, flex: 1 },
	}),
);
