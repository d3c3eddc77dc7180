/*
 * Card for one video: its picture, its number of views, its status and, unless it is valid, the
 * reason given for that. The picture is the part that opens the link, and it is disabled when the
 * link is empty. Status text and colour come as a pair from getPostTextAndStyles.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SponsoredPost } from '@/core/user/SponsoredProgram';
import { Localization } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { videos: texts } = LocalizedStrings.profile.tiktok;

/**
 * Has three outcomes, so it compares with true and false instead of testing truthiness: a post
 * with no verdict yet must read as pending and not as invalid.
 */
function getPostTextAndStyles(valid: SponsoredPost['valid']) {
	if (valid === true) return { status: texts.statusValid, color: Colors.low_green };
	if (valid === false) return { status: texts.statusInvalid, color: Colors.red_medium };
	return { status: texts.statusPending, color: Colors.yellow_dark };
}

/** A creator's video, which opens on TikTok when tapped. */
export function TikTokVideoPostItem({ post, width }: { post: SponsoredPost; width: number }) {
	const styles = getStyles(useTheme());
	const { link, thumbnail, valid, reason } = post;
	const { status, color } = getPostTextAndStyles(valid);
	// Formatted once and used both inside the sentence and as its search word, since the highlight
	// depends on the two strings being equal.
	const views = Localization.numberToDelimited(post.views);
	// Portrait shape of 3 to 4: a width of 300 gives a height of 400.
	const height = width / 0.75;
	// The clapperboard lies beneath the remote image, which covers the same area, so it is what
	// shows when there is no thumbnail. An empty thumbnail string becomes undefined. A reason also
	// appears for a pending post, as the test is valid !== true.
	return (
		<View style={styles.post}>
			<AnimatedTouchableOpacity
				accessibilityLabel={texts.views(views)}
				disabled={!link}
				// Ignore phones without an app that can open it.
				onPress={() => links.open(link).catch(() => {})}
				style={[styles.picture, { height, width }]}
			>
				<Picture source={Images.tiktok.clapperboard} />
				<RemoteImage
					animated
					forceHeight={false}
					height={height}
					showLoading={false}
					style={StyleSheet.absoluteFill}
					url={thumbnail || undefined}
					width={width}
				/>
			</AnimatedTouchableOpacity>
			<Highlighter
				highlightStyle={styles.bold}
				searchWords={[views]}
				style={styles.text}
				textToHighlight={texts.views(views)}
			/>
			<Highlighter
				highlightStyle={[styles.bold, { color }]}
				searchWords={[status]}
				style={styles.text}
				textToHighlight={texts.status(status)}
			/>
			{valid !== true && !!reason && <Text style={[styles.text, styles.reason]}>{reason}</Text>}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		post: { paddingBottom: 20, paddingHorizontal: 10 },
		picture: {
			alignItems: 'center',
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			justifyContent: 'center',
			marginBottom: 10,
			overflow: 'hidden',
		},
		text: { ...Typography.body2, color: colors.text, lineHeight: 22 },
		bold: { fontFamily: Fonts.bold },
		reason: { color: colors.mutedText, fontStyle: 'italic', marginTop: Space.xs },
	}),
);
