/*
 * Provides the two ways into the sign-in screen for the landing page, and the line that asks
 * existing members to sign in. `useJoin` makes both handlers, which differ only in the tap they
 * report.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Fonts } from '@/ui/theme/theme';

const { rewards: texts } = LocalizedStrings;

/** Both open the same screen, which offers to register and to sign in. */
export function useJoin() {
	const navigation = useAppNavigation();
	// Returns a handler instead of acting at once, as `useJoin` runs on every render.
	const openAuth = (tap: string) => () => {
		AnalyticsHelper.addTapButtonEvent(tap, 'RewardsLanding');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};
	return { register: openAuth('register'), signIn: openAuth('signin') };
}

/**
 * `style` goes to both parts so they look alike; the link style comes last to keep its bold font
 * and underline.
 */
export function SignInLine({ style }: { style: StyleProp<TextStyle> }) {
	const { signIn } = useJoin();
	return (
		<View style={styles.line}>
			<Text style={style}>{`${texts.landingAlreadyHaveAnAccount} `}</Text>
			<TextButton onPress={signIn} textStyle={[style, styles.link]} title={texts.landingSignIn} />
		</View>
	);
}

const styles = StyleSheet.create({
	line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
	link: { fontFamily: Fonts.bold, textDecorationLine: 'underline' },
});
