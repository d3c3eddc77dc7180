/*
 * Route screen that shows one of two forms, picked by the mode in its route parameters: 'username'
 * gives the name form, filled with any name that came along, and 'code' gives the code form, which
 * takes no props. Both forms return fragments, so their parts become direct children of the view
 * here, and its space-between layout pushes their submit button to the bottom edge.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { RewardsModalRoutes } from '../../routes';
import { UsernameForm } from './UsernameForm';
import { VerifyCodeForm } from './VerifyCodeForm';

/** Links a TikTok account without a sign-in: by its name, and then by a code in its profile. */
export function TikTokFallback({
	route: { params },
}: {
	route: RouteProp<RewardsModalRoutes, 'TikTokFallback'>;
}) {
	const { surface } = Roles[useTheme()];
	return (
		<SafeAreaView edges={['bottom']} style={[styles.screen, { backgroundColor: surface }]}>
			<AdjustedKeyboardAvoidingView style={styles.screen}>
				<View style={styles.form}>
					{params.mode === 'username' && <UsernameForm initialName={params.username} />}
					{params.mode === 'code' && <VerifyCodeForm />}
				</View>
			</AdjustedKeyboardAvoidingView>
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1 },
	form: {
		alignSelf: 'center',
		flex: 1,
		gap: Space.l,
		justifyContent: 'space-between',
		maxWidth: 600,
		paddingBottom: Space.l,
		paddingHorizontal: 20,
		width: '100%',
	},
});
