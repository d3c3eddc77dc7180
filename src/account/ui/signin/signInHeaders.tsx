/*
 * Sets up two navigation headers: a transparent one with a leave button on the left, and a plain
 * one with a close button on the right. The first button depends on the mode in the route's
 * params, so it follows the form without any state of its own.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import {
	NavigationBarBackButton,
	NavigationBarCloseButton,
} from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';
import { Roles, useTheme } from '@/ui/theme/theme';
import type { AccountModalRoutes } from '../../routes';
import { useSignInMode } from './useSignInMode';

export const SigninNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light', { headerTransparent: true }),
	headerTransparent: true,
	title: '',
	// Rendered as a component, not called as a function, because it uses hooks.
	headerLeft: () => <LeaveButton />,
});

/** Goes back from the form to the choice of services, and closes the screen from there. */
function LeaveButton() {
	const { params } = useRoute<RouteProp<AccountModalRoutes, 'Auth'>>();
	const [mode, changeMode] = useSignInMode();
	const { text, textOnColor } = Roles[useTheme()];
	const { landing, default: form } = TestIDGenerator.SignIn;
	if (mode !== 'landing') {
		return (
			<NavigationBarBackButton
				_testID={form.navigation.back}
				action={() => changeMode('landing')}
				tintColor={text}
			/>
		);
	}
	return (
		<NavigationBarCloseButton
			_testID={landing.navigation.back}
			action={() => {
				AnalyticsHelper.addTapButtonEvent('close', 'Auth');
				// Both steps are optional, as the screen can be opened without params, which the
				// bookings list does for guests.
				params?.onClose?.value();
			}}
			// Readable on the banner's picture.
			tintColor={textOnColor}
		/>
	);
}

export const EmailInputPopupNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	// Rendering nothing here replaces the default back button, so the close button on the right
	// remains.
	headerLeft: () => null,
	headerRight: () => <DarkCloseButton />,
});

function DarkCloseButton() {
	return <NavigationBarCloseButton tintColor={Roles[useTheme()].text} />;
}
