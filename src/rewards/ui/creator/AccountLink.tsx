/*
 * Shows which TikTok account is linked, or offers a way to link one. `useNamedAccount` reads the
 * account linked by name, and its result comes back in as the `account` prop. Without a name, the
 * component shows a button that opens the name form, or in the demo one that signs in, or nothing.
 * With a name, it shows a row whose parts depend on whether the account is verified.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { isDemo } from '@/platform/services/isDemo';
import { useTikTokFallbackAPI } from '@/queries/creatorProgram';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useTikTokAuthData } from '../../data/creator/linkState';
import type { TikTokFallbackParams } from '../../routes';

const { alerts, flights, profile } = LocalizedStrings;
const { summary: texts } = profile.tiktok;

/** The TikTok account linked by its name, when the backend requires names instead of a sign-in. */
export function useNamedAccount() {
	// The switch also controls the query, so no request is made while names aren't in use.
	const isByName = useSwitch('isTikTokFallbackEnabled');
	const { data } = useTikTokFallbackAPI({ enabled: isByName });
	// Turns false and an empty name into undefined, so callers have one value for "no name".
	// Cached data is ignored too once the switch is off.
	const username = (isByName && data?.username) || undefined;
	// False also when there is no name yet, so it doesn't mean "verified" unless `username` is
	// set.
	return { isByName, username, isUnverified: !!username && !data?.verified };
}

interface Props {
	/**
	 * Passed in rather than read here, so the parent can use the same result for its own
	 * decisions.
	 */
	account: ReturnType<typeof useNamedAccount>;
	/** False while there is no credit to unlock. */
	canVerify: boolean;
	isLinkedBySignIn: boolean;
}

/** The linked account, or a button to link one. */
export function AccountLink({ account, canVerify, isLinkedBySignIn }: Props) {
	// Hooks have to run before the early returns below, or their number would change between
	// renders.
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { isByName, username, isUnverified } = account;
	const open = (params: TikTokFallbackParams) => navigation.navigate('TikTokFallback', params);
	// Sends the present name along, so the form can start with it. It is undefined when linking
	// for the first time, which the route allows.
	const editName = () => open({ mode: 'username', username });

	if (!username) {
		if (isByName) return <ConnectButton onPress={editName} />;
		// When the condition fails this returns false, which React renders as nothing.
		return isDemo && !isLinkedBySignIn && <SignInButton />;
	}
	// The name can be pressed, and has its edit icon, until the account is verified; then a
	// checkmark takes over. The button for the code depends on `canVerify` alone, so the parent
	// must include the state of the account in it.
	return (
		<View style={styles.row}>
			<Pressable
				accessibilityRole={isUnverified ? 'button' : undefined}
				disabled={!isUnverified}
				onPress={editName}
				style={({ pressed }) => [styles.name, pressed && styles.pressed]}
			>
				<Text numberOfLines={1} style={styles.nameText}>
					{username}
				</Text>
				{isUnverified && (
					<View style={styles.edit}>
						<Picture size={18} source={Images.accounts.editIcon} />
					</View>
				)}
			</Pressable>
			{canVerify && (
				<Button
					onPress={() => open({ mode: 'code' })}
					style={ButtonShape.normal}
					text={flights.booking.confirmation.tiktok.fallback.verifyButton}
				/>
			)}
			{!isUnverified && (
				<View style={styles.verified}>
					<Text style={styles.nameText}>{texts.verified}</Text>
					<Picture size={18} source={Images.filters.checkmark} />
				</View>
			)}
		</View>
	);
}

/**
 * A component of its own, so that the sign-in hook runs just where this button is shown.
 */
function SignInButton() {
	const { refreshAuthData, isPending } = useTikTokAuthData();
	const showOutcome = useShowOutcome();
	// A failure ends here in an alert, so no rejected promise is left behind. Success shows no
	// message.
	const signIn = () =>
		refreshAuthData().catch((error) =>
			showOutcome(() =>
				AlertHelper.showInfo('', Router.printableErrorMessage(error, alerts.tryAgainMessage)),
			),
		);
	return <ConnectButton isBusy={isPending} onPress={signIn} />;
}

const ConnectButton = ({ isBusy, onPress }: { isBusy?: boolean; onPress: () => void }) => (
	<Button onPress={onPress} style={[ButtonShape.big, styles.connect]} text={texts.connect}>
		{isBusy && <Spinner color={Colors.white} size={36} />}
	</Button>
);

/**
 * Kept apart from the themed styles because it has no colors, and `ConnectButton` can use it
 * without reading the theme.
 */
const styles = StyleSheet.create({
	connect: { marginBottom: Space.l },
});

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.m, marginBottom: Space.l },
		name: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			flex: 1,
			flexDirection: 'row',
			minHeight: 44,
		},
		pressed: { backgroundColor: colors.pressed },
		nameText: { ...Typography.body, color: colors.text, flexShrink: 1, padding: Space.m },
		edit: {
			alignItems: 'center',
			alignSelf: 'stretch',
			borderColor: colors.line,
			borderLeftWidth: 1,
			justifyContent: 'center',
			marginLeft: 'auto',
			width: 40,
		},
		verified: { alignItems: 'center', flexDirection: 'row' },
	}),
);
