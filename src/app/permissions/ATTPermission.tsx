import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useTheme } from '@/ui/theme/useTheme';
import { getPermissionStyles } from './permissionStyles';
import { useContinue } from './useContinue';

const texts = LocalizedStrings.attPrompt;
const explanation = [texts.description1, texts.description2, texts.description3].join('\n\n');

type Props = { route: RouteProp<ShellModalRoutes, 'ATTPermission'> };

/** Explains the system's question about tracking in a few sentences. */
export function ATTPermission({ route }: Props) {
	const shared = getPermissionStyles(useTheme());
	const goOn = useContinue(route.params.onClose.value);
	return (
		<SafeAreaView edges={['bottom']} style={shared.screen}>
			<Picture fit="cover" source={Images.att.banner} style={styles.banner} />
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
	texts: { gap: 24, paddingHorizontal: 30, paddingVertical: 32 },
	footer: { paddingBottom: 16, paddingHorizontal: 20, paddingTop: 12 },
});
