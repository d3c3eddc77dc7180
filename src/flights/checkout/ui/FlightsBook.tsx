import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { UserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { useAppNavigation } from '@/navigation/navigation';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors } from '@/ui/theme/Colors';
import { defaultContainerHorizontalPadding } from '@/ui/theme/Style';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { chargeSummaryOf, currencyOf } from '../model/charges';
import { isLastStepOpen } from '../model/steps';
import type { FlightCheckoutRoutes } from '../routes';
import { BookingControls, CurrencyNote } from './booking/BookingControls';
import { Progress } from './booking/Progress';
import { useBooking } from './booking/useBooking';
import { CheckoutSteps } from './CheckoutSteps';
import { CheckoutTop } from './CheckoutTop';
import { ChargeSummary } from './charges/ChargeSummary';
import { useCheckout } from './useCheckout';
import { useCheckoutHeader } from './useCheckoutHeader';

/** The checkout of one flight booking, from the fare class to the book button. */
export function FlightsBook({ route }: { route: RouteProp<FlightCheckoutRoutes, 'FlightsBook'> }) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const window = useWindowDimensions();
	const { checkout, state, user } = useCheckout(route.params);
	const { progress, book } = useBooking(checkout);
	const signIn = () => {
		AnalyticsHelper.addTapButtonEvent('signin', 'FlightsBook');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};
	useCheckoutHeader(progress !== undefined, signIn);

	const hasTwoColumns = DeviceProfile.isPad && DeviceProfile.isAndroid;
	const currency = currencyOf(state);
	const shared = { checkout, state, user, onSignIn: signIn };
	return (
		<UserCurrencyContext value={{ currency_code: currency, currency_rate: 1 }}>
			<AdjustedKeyboardAvoidingView style={styles.screen}>
				<View
					aria-hidden={progress !== undefined}
					style={[styles.columns, progress && styles.outOfReach]}
				>
					<ScrollView
						contentContainerStyle={[
							styles.content,
							!hasTwoColumns && {
								paddingHorizontal: defaultContainerHorizontalPadding(Space.m, 0, window),
							},
						]}
						keyboardShouldPersistTaps="handled"
						style={{ flex: window.width > window.height ? 2 : 1 }}
					>
						<CheckoutTop {...shared} hasTripBeside={hasTwoColumns} />
						<CheckoutSteps {...shared} />
						{isLastStepOpen(state) && (
							<>
								<BookingControls checkout={checkout} onBook={book} state={state} />
								{!hasTwoColumns && <CurrencyNote currency={currency} />}
							</>
						)}
					</ScrollView>
					{hasTwoColumns && (
						<ScrollView contentContainerStyle={styles.content} style={styles.side}>
							<ChargeSummary {...chargeSummaryOf(state, route.params)} />
							<CurrencyNote currency={currency} />
						</ScrollView>
					)}
				</View>
				{state.isReloadingPrice && (
					<LoadingScreen spinnerColor={Colors.white} style={styles.dimmed} />
				)}
				{progress && <Progress traces={progress} />}
			</AdjustedKeyboardAvoidingView>
		</UserCurrencyContext>
	);
}

const unseen = { visibility: 'hidden' };

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		columns: { flex: 1, flexDirection: 'row' },
		/** The Tab key of browsers finds what lies beneath. */
		outOfReach: { ...unseen },
		content: { padding: Space.m },
		side: { flex: 1 },
		dimmed: { backgroundColor: Colors.black60 },
	}),
);
