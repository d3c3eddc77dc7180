/*
 * Draws the block in which the user edits the name in a personal link and shares it, over a
 * background picture. The state and the rules for saving come from `useOwnLink`: typing goes to
 * `change`, while the button and the keyboard's done key both call `saveAndShare`. Focus on the
 * field is reported to the parent, which can then scroll it into view.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Images } from '@/ui/images/Images';
import { behindContent, Picture } from '@/ui/images/Picture';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { LiveText } from '@/ui/text/LiveText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space, ThemeContext, Typography } from '@/ui/theme/theme';
import { referralLinkStart } from '../../model/referralLink';
import { useOwnLink } from './useOwnLink';

const { rewards: texts } = LocalizedStrings;

function openHelp() {
	AnalyticsHelper.addTapButtonEvent('faq', 'Summary');
	InAppBrowser.open(Constants.HELP_CENTER_URL);
}

/** Lets the user choose and share a personal link. */
export function OwnLink({ onFocus }: { onFocus: () => void }) {
	// This hook renders again when the window changes, so the minimum height follows a rotation.
	const { width, height } = useWindowDimensions();
	const { username, change, isNew, isTaken, isSaving, canShare, saveAndShare } = useOwnLink();
	// Pads fill the window except for a fixed part: 1024 by 768 gives 768 - 250 = 518, and upright
	// 1024 - 350 = 674. Phones take 1.4 times the width, at most 550: a width of 375 gives 525,
	// and from 393 on the limit holds. Taller content can still stretch the block.
	const minHeight = DeviceProfile.isPad
		? height - (width > height ? 250 : 350)
		: Math.min(Math.floor(1.4 * width), 550);
	// Without a refusal its line holds a blank, which keeps the height so that the form doesn't
	// move when the message appears. The field is white whatever the app's theme, hence the light
	// theme around the form.
	return (
		<View style={[styles.block, { minHeight }]}>
			<Picture
				fit="cover"
				source={Images.rewards.summaryRefLinkBackground()}
				style={styles.background}
			/>
			<View style={styles.texts}>
				<FittedText accessibilityRole="header" style={styles.title}>
					{texts.shareLinkHeader}
				</FittedText>
				<Text style={styles.text}>{texts.shareLinkContent}</Text>
			</View>
			<View style={styles.form}>
				<LiveText style={styles.refusal}>
					{isTaken ? inCapitals(texts.urlAlreadyTaken) : ' '}
				</LiveText>
				<ThemeContext value="light">
					<TarvolinTextInput
						accessibilityLabel={texts.shareLinkHeader}
						autoCapitalize="none"
						containerStyle={styles.field}
						enablesReturnKeyAutomatically
						isError={isTaken}
						leftAccessory={
							<Text numberOfLines={1} style={styles.start}>
								{referralLinkStart}
							</Text>
						}
						onChangeText={change}
						onFocus={onFocus}
						onSubmitEditing={saveAndShare}
						placeholder="username"
						returnKeyType="done"
						style={styles.input}
						value={username}
					/>
					<Button
						disabled={!canShare}
						onPress={saveAndShare}
						style={ButtonShape.big}
						text={isNew ? texts.saveAndShare : texts.share}
					>
						{isSaving && <Spinner color={Colors.white} size={36} />}
					</Button>
				</ThemeContext>
			</View>
			<Text style={styles.help}>
				{`${texts.seeFAQ} `}
				<Text accessibilityRole="link" onPress={openHelp} style={styles.link}>
					FAQ
				</Text>
			</Text>
		</View>
	);
}

/**
 * `marginTop: 'auto'` pushes the help line to the bottom when the minimum height leaves room.
 * `input` has no left padding, so the typed name directly follows the start of the link, and
 * `start` may shrink to leave space for it.
 */
const styles = StyleSheet.create({
	block: { alignItems: 'center', gap: Space.l, padding: Space.xl },
	background: behindContent,
	texts: { gap: Space.m, maxWidth: 500, width: '100%' },
	title: {
		color: Colors.white,
		fontFamily: Fonts.black,
		fontSize: 30,
		lineHeight: 38,
		textAlign: 'center',
	},
	text: { ...Typography.body, color: Colors.white, lineHeight: 22, textAlign: 'center' },
	form: { gap: Space.m, maxWidth: 420, width: '100%' },
	refusal: { ...Typography.body, color: Colors.white, textAlign: 'center' },
	field: { backgroundColor: Colors.white, borderRadius: Radius.medium },
	start: { ...Typography.body2, color: Colors.battleshipGrey, flexShrink: 1, paddingLeft: 12 },
	input: { paddingLeft: 0 },
	help: { ...Typography.body2, color: Colors.white, marginTop: 'auto' },
	link: { textDecorationLine: 'underline' },
});
