/*
 * Defines the navigation bars of the booking flow and of the pages opened over it. The options are
 * plain objects or functions of the theme, so whatever depends on the route, the window or the
 * session sits in small components that call hooks when the header renders. The title of a step
 * and the sign-in link share the width of the bar, so their conditions and sizes belong together.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useWindowDimensions, View } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { closeFlow, useAppNavigation } from '@/navigation/navigation';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { TextButton } from '@/ui/buttons/TextButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import {
	NavigationBarBackButton,
	NavigationBarCloseButton,
} from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { getLightHeaderOptions, getThemeHeaderOptions } from '@/ui/theme/navigationOptions';
import { Space } from '@/ui/theme/theme';
import type { CarBookRoutes, CarOverlayRoutes } from '../routes';

const texts = LocalizedStrings.cars.booking.header.title;
const { back, close } = TestIDGenerator.Cars.navigation.button;

/**
 * Shared by the steps before the confirmation. With the swipe turned off, the button in the header
 * is the way back that the bar offers.
 */
const step: NativeStackNavigationOptions = {
	gestureEnabled: false,
	headerLeft: () => <NavigationBarBackButton _testID={back} />,
};

export const CarsBookNavigationOptions: NativeStackNavigationOptions = {
	...step,
	// A component and not a string, because the second line comes from the route's params, which
	// `CarsBook` may still fill in after the contract has loaded.
	headerTitle: () => <StepTitle title={texts.booking} />,
	headerRight: () => <SignInButton />,
};

export const TripDetailsNavigationOptions: NativeStackNavigationOptions = {
	...step,
	headerTitle: () => <StepTitle title={texts.tripDetails} />,
};

export const CarsBookConfirmationNavigationOptions: NativeStackNavigationOptions = {
	gestureEnabled: false,
	headerLeft: () => <CloseBookingButton />,
	headerTitle: () => <ConfirmationTitle />,
};

/** A modal page over the booking. */
export const BookingConditionsNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light', {
		headerStyle: { backgroundColor: theme.colors.background },
	}),
	gestureEnabled: false,
	// The tint is passed on so that the button matches the header's own colours.
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Cars.booking.conditions.button.close}
			tintColor={tintColor}
		/>
	),
	presentation: 'modal',
	title: '',
});

export const CarMapNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getThemeHeaderOptions(theme.dark ? 'dark' : 'light'),
	gestureEnabled: false,
	headerBackVisible: false,
	headerLeft: () => <NavigationBarCloseButton _testID={close} />,
	headerShown: true,
	headerTitle: () => <PlaceTitle />,
});

/**
 * Its length sets the room reserved below: 7 letters give 50 + 105 = 155, which is raised to 160,
 * and 10 letters give 200.
 */
const signIn = LocalizedStrings.flights.booking.navigationBar.signIn;

/** The width needed beside the title, on both sides together, without and with the link. */
const besideTitle = { arrow: 100, link: Math.max(160, 50 + 15 * signIn.length) };

/** The second line shows the pick-up place. */
function StepTitle({ title }: { title: string }) {
	const { name, params } = useRoute<RouteProp<CarBookRoutes, 'CarsBook' | 'TripDetails'>>();
	// Must match the cases in which `SignInButton` is drawn: signed out, and on `CarsBook`, the
	// one step with that button. Otherwise a long title would run under the link or be cut too
	// early.
	const hasLink = !useUserAuth().isLoggedIn && name === 'CarsBook';
	const { width } = useWindowDimensions();
	// In a window 390 wide, the title gets 290 beside the arrow alone and 230 beside a link of
	// 160.
	return (
		<View style={{ maxWidth: width - besideTitle[hasLink ? 'link' : 'arrow'] }}>
			<HeaderTitle subtitle={params.subtitle} title={title} />
		</View>
	);
}

/** If opened from the list of bookings, the title is the name of the booking. */
function ConfirmationTitle() {
	// A new booking keeps the fixed title with the place below it. Without `isNew`, a subtitle
	// moves up and becomes the only line; without a subtitle, the fixed title remains.
	const { subtitle, isNew } = useRoute<RouteProp<CarBookRoutes, 'CarsBookConfirmation'>>().params;
	return subtitle && !isNew ? (
		<HeaderTitle title={subtitle} />
	) : (
		<HeaderTitle subtitle={subtitle} title={texts.bookingConfirmation} />
	);
}

const PlaceTitle = () => (
	<HeaderTitle title={useRoute<RouteProp<CarOverlayRoutes, 'CarMap'>>().params.title} />
);

/** Closes the whole flow, because the screens below belong to the same booking. */
function CloseBookingButton() {
	// The key of this screen's own route tells `closeFlow` which flow to close. `goBackAfter` is
	// off because the action already does the leaving.
	const { key } = useRoute();
	return (
		<NavigationBarCloseButton _testID={close} action={() => closeFlow(key)} goBackAfter={false} />
	);
}

function SignInButton() {
	const navigation = useAppNavigation();
	if (useUserAuth().isLoggedIn) return null;
	return (
		<TextButton
			onPress={() => {
				AnalyticsHelper.addTapButtonEvent('signin', 'CarsBook');
				navigation.navigate('InnerModal', { screen: 'Auth' });
			}}
			style={{ paddingHorizontal: Space.m }}
			textStyle={{ color: Colors.white }}
			title={signIn}
		/>
	);
}
