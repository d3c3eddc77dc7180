/*
 * Shows one switch for newsletters as a whole and one for each newsletter. The query's data goes
 * through `newsletterRows`, which splits it into the master entry and the rest, and a flipped
 * switch goes back out through `useNewsletterChange`. If the first load fails, an alert appears
 * and a row with the reason and a retry button is shown.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { failureText } from '@/core/backend/ApiResponse';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { systemAlert } from '@/platform/screen/systemAlert';
import { TextButton } from '@/ui/buttons/TextButton';
import { ToggleSwitch } from '@/ui/forms/ToggleSwitch';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography } from '@/ui/theme/theme';
import { newslettersQuery, useNewsletterChange } from '../../data/profile/newsletters';
import { newsletterRows } from '../../model/profile/newsletters';

const { alerts, errors, profile } = LocalizedStrings;

/** Switches for the user's newsletters. */
export function SubscriptionPreferences() {
	const showOutcome = useShowOutcome();
	// The empty default lets the rows be computed before anything has loaded. `isLoadingError` is
	// about a first load that fails; a failed refresh keeps the data and the switches.
	const { data = [], error, isLoadingError, refetch } = useQuery(newslettersQuery);
	const { mutate, isPending } = useNewsletterChange();
	// Without a master entry the header has no switch. While `isEnabled` is false, the single
	// newsletters stay visible but cannot be changed.
	const { master, newsletters, isEnabled } = newsletterRows(data);

	// Depends on the flag alone, so other renders do not repeat the alert. A retry resets the flag
	// while loading, so a second failure alerts again.
	useEffect(() => {
		if (isLoadingError) systemAlert(alerts.error, alerts.serverError);
	}, [isLoadingError]);

	// Takes the key first and returns the switch's handler: `change('news')(true)` sends `{ key:
	// 'news', isSubbed: true }`. Callbacks given to `mutate` are skipped once the component has
	// unmounted, so a failure after leaving shows no popup from here.
	const change = (key: string) => (isSubbed: boolean) =>
		mutate(
			{ key, isSubbed },
			{ onError: () => showOutcome(() => AlertHelper.showInfo(alerts.error, alerts.serverError)) },
		);
	return (
		// Allows only one change at a time.
		<View style={isPending && styles.untouchable}>
			<View style={[styles.row, styles.header]}>
				<Text accessibilityRole="header" style={[styles.texts, styles.title]}>
					{profile.preferences.marketing.title}
				</Text>
				{master && (
					<ToggleSwitch
						color={Colors.green}
						label={profile.preferences.marketing.title}
						onChange={change(master.key)}
						value={master.isSubbed}
					/>
				)}
			</View>
			{isLoadingError && (
				<View style={styles.row}>
					<Text style={[styles.texts, styles.description]}>
						{failureText(error, alerts.serverError)}
					</Text>
					<TextButton onPress={refetch} title={errors.retry} />
				</View>
			)}
			{newsletters.map(({ key, title, description, isSubbed }) => (
				<View key={key} style={styles.row}>
					<View style={styles.texts}>
						<Text style={styles.title}>{title}</Text>
						<Text style={styles.description}>{description}</Text>
					</View>
					<ToggleSwitch
						color={isEnabled || !DeviceProfile.isAndroid ? Colors.green : Colors.green50}
						disabled={!isEnabled}
						label={title}
						onChange={change(key)}
						value={isSubbed}
					/>
				</View>
			))}
		</View>
	);
}

/** Always light, like the screen around it. */
const { text, mutedText } = Roles.light;

/**
 * `untouchable` also covers everything inside the view, so the retry button is blocked together
 * with the switches.
 */
const styles = StyleSheet.create({
	untouchable: { pointerEvents: 'none' },
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: Space.m,
		paddingHorizontal: Space.l,
		paddingVertical: Space.m,
	},
	header: { backgroundColor: Colors.whiteTwo },
	texts: { flex: 1, gap: Space.xs },
	title: { ...Typography.body, color: text, fontFamily: Fonts.bold },
	description: { ...Typography.label, color: mutedText },
});
