/*
 * Sets the header of the current screen from inside it and replaces the options whenever the busy
 * state, the sign-in state or the handler changes. The sign-in button also disappears once the
 * user is signed in.
 */
import { useLayoutEffect } from 'react';
import { useUserAuth } from '@/contexts/session';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { NavigationBarLeftButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Space } from '@/ui/theme/theme';

/** The header's buttons to close and to sign in. Both are hidden while the checkout is busy. */
export function useCheckoutHeader(isBusy: boolean, onSignIn: () => void) {
	const navigation = useAppNavigation();
	const isSignedIn = useUserAuth().isLoggedIn;
	// A layout effect updates the header before the screen is painted. An `onSignIn` that is new
	// on each render would set the options each time.
	useLayoutEffect(() => {
		navigation.setOptions({
			gestureEnabled: !isBusy,
			headerLeft: () =>
				!isBusy && <NavigationBarLeftButton _testID={TestIDGenerator.FlightDetails.button.back} />,
			headerRight: () =>
				!isBusy &&
				!isSignedIn && (
					<TextButton
						onPress={onSignIn}
						style={{ paddingHorizontal: Space.m }}
						textStyle={{ color: Colors.white }}
						title={LocalizedStrings.flights.booking.navigationBar.signIn}
					/>
				),
		});
	}, [navigation, isBusy, isSignedIn, onSignIn]);
}
