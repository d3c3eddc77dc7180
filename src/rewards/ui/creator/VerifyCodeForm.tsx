/*
 * Fetches a code, shows it symbol by symbol with a copy button, and on request asks the backend to
 * verify it. useVerify runs that request inside notifyOnLinkedStateChange, records its outcome
 * and, on success, resets the navigation to the dashboard. Failures end in alerts through
 * useShowOutcome: useWarning covers loading the code, and the catch block in useVerify covers
 * checking it. The screen stays open after either, so the user can try again.
 */
import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen, useAppNavigation } from '@/navigation/navigation';
import { clipboard } from '@/platform/links/clipboard';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { notifyOnLinkedStateChange } from '../../data/creator/linkState';
import {
	useTikTokFallbackGetCodeAPI,
	useTikTokFallbackVerifyCodeAPI,
} from '../../data/creator/tikTokFallback';

const { alerts, flights } = LocalizedStrings;
const { fallback: texts } = flights.booking.confirmation.tiktok;

/**
 * Called without a result for the tap itself and then again with 'ok' or 'fail', so one attempt
 * normally leaves two events.
 */
const recordVerify = (result?: 'ok' | 'fail') =>
	AnalyticsHelper.addTapButtonEvent('verify', 'TikTokFallback', undefined, result);

/**
 * Passes the verification text along as the fallback message, for loading the code as well as for
 * checking it.
 */
const reasonOf = (error: unknown) => Router.printableErrorMessage(error, texts.verificationError);

/** Shows a code for the TikTok profile, and asks the backend to look for it there. */
export function VerifyCodeForm() {
	const styles = getStyles(useTheme());
	const { data, isPending: isLoading, error } = useTikTokFallbackGetCodeAPI();
	const { verify, isPending } = useVerify();
	// Undefined until the code has loaded: no boxes are drawn and the copy button does nothing.
	// Array.from walks the string by code points, so an emoji stored as two UTF-16 units fills one
	// box, where an index loop would cut it in half.
	const code = data?.code;
	useWarning(error);
	// While a check runs, the verify button loses its handler instead of being disabled, so
	// further taps send nothing and the spinner shows on a button that keeps its normal look.
	return (
		<>
			<ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
				<Text accessibilityRole="header" style={styles.heading}>
					{texts.addTemporaryVerificationCode}
				</Text>
				<View style={styles.code}>
					{Array.from(code ?? '', (symbol, place) => (
						// biome-ignore lint/suspicious/noArrayIndexKey: the same symbol may come twice
						<View key={place} style={styles.box}>
							<Text style={styles.symbol}>{symbol}</Text>
						</View>
					))}
					{isLoading && <LoadingScreen />}
				</View>
				<Button
					isPrimary={false}
					onPress={() => code && clipboard.setText(code)}
					style={ButtonShape.normal}
					text={texts.copyCodeButton}
				/>
				<Instructions />
			</ScrollView>
			<Button
				onPress={isPending ? undefined : verify}
				style={ButtonShape.big}
				text={texts.verifyButton}
			>
				{isPending && <Spinner color={Colors.white} size={36} />}
			</Button>
		</>
	);
}

function useVerify() {
	// Remembers which screen started the check, because the user may leave it before the answer
	// arrives.
	const { key } = useRoute();
	const navigation = useAppNavigation();
	const showOutcome = useShowOutcome();
	const { mutateAsync: send, isPending } = useTikTokFallbackVerifyCodeAPI();
	const verify = async () => {
		recordVerify();
		try {
			// The request and the navigation both happen inside this callback, and errors from
			// send pass through to the catch block below.
			await notifyOnLinkedStateChange(async () => {
				await send();
				recordVerify('ok');
				// Reset the stack, so that the dashboard has no back button.
				if (isScreenOpen(key)) {
					// Puts a single route in place of the whole stack. It is skipped when this
					// screen has been closed meanwhile, so a late success does not pull the user
					// away from where they are.
					navigation.dispatch(CommonActions.reset({ routes: [{ name: 'TikTokViews' }] }));
				}
				return true;
			});
		} catch (error) {
			recordVerify('fail');
			const reason = reasonOf(error);
			showOutcome(() => AlertHelper.showInfo('', reason));
		}
	};
	return { verify, isPending };
}

/** Shows an alert each time that loading the code fails. */
function useWarning(error: Error | null) {
	const showOutcome = useShowOutcome();
	// An effect event sees the latest showOutcome without being a dependency. The effect thus runs
	// when the error changes and not on other renders, which would repeat the alert.
	const warn = useEffectEvent((reason: Error) =>
		showOutcome(() => AlertHelper.showInfo(alerts.warningTitle, reasonOf(reason))),
	);
	useEffect(() => {
		if (error) warn(error);
	}, [error]);
}

/** Shows where in the profile the code belongs. */
function Instructions() {
	const styles = getStyles(useTheme());
	// The arrow is positioned absolutely against this view, so its offset from the bottom counts
	// from below the text and not from the picture's edge.
	return (
		<View style={styles.instructions}>
			<Picture source={Images.tiktok.emojiInstructions} style={styles.picture} />
			<Text style={styles.text}>{texts.pasteEmojis}</Text>
			<Picture source={Images.tiktok.upArrow} style={styles.arrow} />
		</View>
	);
}

/**
 * The scroll area may shrink but not grow, so on small screens it scrolls and the verify button
 * stays in view. The picture takes its height from its width: 335 wide gives 210 high. The arrow's
 * left is a share of the width, 289 / 672 or about 43%, so it keeps its horizontal place as the
 * picture scales.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		scroll: { flexGrow: 0, flexShrink: 1 },
		content: { gap: Space.l, paddingTop: Space.l },
		heading: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		code: {
			alignContent: 'center',
			// Phones would make the boxes higher than their symbols.
			alignItems: 'center',
			flexDirection: 'row',
			flexWrap: 'wrap',
			gap: 10,
			justifyContent: 'center',
			minHeight: 90,
		},
		box: {
			alignItems: 'center',
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			justifyContent: 'center',
			padding: Space.xs,
		},
		symbol: { color: colors.text, fontSize: 40, lineHeight: 52 },
		instructions: { gap: Space.s },
		picture: {
			aspectRatio: 335 / 210,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			height: 'auto',
			width: '100%',
		},
		text: { ...Typography.body, color: colors.text, textAlign: 'center' },
		/** Points to the profile's bio in the picture. */
		arrow: { bottom: 28, left: `${(289 / 672) * 100}%`, position: 'absolute' },
	}),
);
