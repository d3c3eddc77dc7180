/*
 * Offers two screens that prepare the user for the system's question about tracking, one with
 * plain text under a banner and one with illustrated points in the shared template. Both get the
 * function that asks the question through their route parameters and give it to the same hook. The
 * hook returns the button's handler, which asks, waits for the answer and then closes the screen.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Space, useTheme } from '@/ui/theme/theme';
import { PermissionTemplate } from './PermissionTemplate';
import { getPermissionStyles } from './permissionStyles';

const texts = LocalizedStrings.attPrompt;
/**
 * Blank lines separate the three paragraphs, so a single Text can show them all. The illustrated
 * screen shows the same three descriptions, each under its own heading.
 */
const explanation = [texts.description1, texts.description2, texts.description3].join('\n\n');

/** Explains the system's question about tracking with a short text. */
export function ATTPermission({ route }: { route: RouteProp<ShellModalRoutes, 'ATTPermission'> }) {
	const shared = getPermissionStyles(useTheme());
	// In spite of its name, the onClose parameter runs while the screen is still open, and the
	// screen closes after its promise has resolved.
	const goOn = useContinue(route.params.onClose.value);
	return (
		<SafeAreaView edges={['bottom']} style={shared.screen}>
			<Picture
				fit="cover"
				source={DeviceProfile.isPad ? Images.att.bannerTablet : Images.att.banner}
				style={styles.banner}
			/>
			<View style={shared.column}>
				<ScrollView contentContainerStyle={styles.texts}>
					<Text accessibilityRole="header" style={shared.title}>
						{texts.title}
					</Text>
					<Text style={shared.text}>{explanation}</Text>
				</ScrollView>
				<View style={styles.footer}>
					<Button
						onPress={goOn}
						style={shared.button}
						text={texts.button}
						textStyle={shared.buttonText}
					/>
				</View>
			</View>
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	banner: { height: 200, width: '100%' },
	texts: { gap: Space.l, paddingHorizontal: Space.l, paddingVertical: Space.xl },
	footer: { padding: Space.l, paddingTop: Space.m },
});

/**
 * The order here is the order on the screen. PermissionTemplate uses the titles as list keys, so
 * they have to differ from each other in every language.
 */
const points = [
	{
		icon: Images.att.customize,
		title: texts.descriptionHeader1,
		description: texts.description1,
	},
	{
		icon: Images.att.priceTag,
		title: texts.descriptionHeader2,
		description: texts.description2,
	},
	{
		icon: Images.att.shield,
		title: texts.descriptionHeader3,
		description: texts.description3,
	},
];

/** Explains the system's question about tracking with illustrated points. */
export function ATTPermissionColor({
	route,
}: {
	route: RouteProp<ShellModalRoutes, 'ATTPermissionColor'>;
}) {
	const goOn = useContinue(route.params.onClose.value);
	return (
		<PermissionTemplate
			header={<Picture source={Images.att.magicWand} style={{ marginVertical: 35 }} />}
			points={points}
			primaryButton={{ text: texts.button, onPress: goOn }}
			subtitle={texts.subtitle}
			title={texts.title}
		/>
	);
}

/**
 * The button of a screen that explains a system question. The screen closes after the user has
 * answered it.
 */
function useContinue(ask: () => Promise<void>): () => Promise<void> {
	const close = useCloseScreen();
	// Keeps a second tap from asking again while the first question is pending. A ref does this
	// without a render, and it stays true because the screen closes after the answer.
	const isAsking = useRef(false);
	return async () => {
		if (isAsking.current) return;
		isAsking.current = true;
		// Without this await the explanation would close while the system's question is still
		// waiting for an answer.
		await ask();
		close();
	};
}
