/*
 * Keeps the sign-in mode in the route's params and records an analytics event at each change made
 * through it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { AccountModalRoutes, SignInMode } from '../../routes';

const taps: Record<SignInMode, string> = {
	landing: 'show_landing',
	email: 'show_signin_email',
	signup: 'show_signup_email',
};

/** The mode of the sign-in screen, which shares it with its header through the route's params. */
export function useSignInMode(): [SignInMode, (mode: SignInMode) => void] {
	const { params } = useRoute<RouteProp<AccountModalRoutes, 'Auth'>>();
	const navigation = useNavigation<NativeStackNavigationProp<AccountModalRoutes, 'Auth'>>();
	const changeMode = (mode: SignInMode) => {
		AnalyticsHelper.addTapButtonEvent(taps[mode], 'Auth');
		// `setParams` merges into the existing params, so `onClose` survives a change of mode.
		navigation.setParams({ mode });
	};
	// A screen opened without a mode starts at the landing choice.
	return [params?.mode ?? 'landing', changeMode];
}
