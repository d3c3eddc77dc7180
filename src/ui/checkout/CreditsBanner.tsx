/*
 * Shows a banner with a picture, a title with highlighted words and a subtitle, all worded by
 * `creditsBannerTexts`. Whether the traveller is signed in decides both the wording and whether
 * the banner can be tapped.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Highlighter } from '../text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { type BookingMoney, creditsBannerTexts } from './bannerTexts';

/**
 * The `BookingMoney` fields are gathered into `money` by the rest parameter, so a field added to
 * that type reaches `creditsBannerTexts` without a change here. A new prop of the banner itself
 * must be named in the parameters, or it ends up in `money` too.
 */
type Props = BookingMoney & {
	isSignedIn: boolean;
	user?: Pick<UserPreferences, 'first_name' | 'email'> | null;
	/** The destination city. */
	destination: string;
	onSignIn: () => void;
};

/**
 * Greets the traveller in a checkout and says what the booking earns. Signed-out users can sign in
 * here.
 */
export function CreditsBanner({ isSignedIn, user, destination, onSignIn, ...money }: Props) {
	const styles = getStyles(useTheme());
	// `highlights` are the words to color within `title`, so the two have to come from the same
	// call.
	const { title, highlights, subtitle } = creditsBannerTexts(money, destination, isSignedIn, user);
	const { bannerMoney, bannerAvatar } = Images.flightsBook;
	// Once signed in, the banner has no button role and is disabled, so `onSignIn` can't be
	// called. The picture depends on the credits alone: 0 shows the avatar, even for someone
	// signed in.
	return (
		<Pressable
			accessibilityRole={isSignedIn ? undefined : 'button'}
			disabled={isSignedIn}
			onPress={onSignIn}
			style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
		>
			<Picture size={48} source={money.credits > 0 ? bannerMoney : bannerAvatar} />
			<View style={styles.texts}>
				<Highlighter
					highlightStyle={styles.highlight}
					searchWords={highlights}
					style={styles.title}
					textToHighlight={title}
				/>
				<Text style={styles.subtitle}>{subtitle}</Text>
			</View>
		</Pressable>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		banner: {
			alignItems: 'center',
			backgroundColor: colors.guarantee,
			borderRadius: Radius.large,
			flexDirection: 'row',
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.m,
		},
		pressed: { opacity: 0.8 },
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold, lineHeight: 19 },
		highlight: { color: colors.accent },
		subtitle: { ...Typography.label, color: colors.text },
	}),
);
