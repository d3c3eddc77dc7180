import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { PaymentReport } from '@/booking/model/payment';
import { stepAt } from '@/booking/model/steps';
import type { TravelerInformationData } from '@/booking/model/travelerInformation';
import { useAddressSearch } from '@/booking/ui/address/useAddressSearch';
import { PaymentInformation } from '@/booking/ui/payment/PaymentInformation';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { FlightsBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import { CollapseSection } from '@/booking/ui/steps/CollapseSection';
import { FrequentFlyerProvider } from '@/booking/ui/travelers/FrequentFlyerProvider';
import { TravelerInformation } from '@/booking/ui/travelers/TravelerInformation';
import { UserCurrencyContext, useUserAuth } from '@/contexts/session';
import { Config } from '@/core/config/Config';
import { FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Itinerary } from '@/ui/flights/itinerary/Itinerary';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { defaultContainerHorizontalPadding } from '@/ui/theme/Style';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { FlightCheckoutRoutes } from '../routes';

interface Props {
	route: RouteProp<FlightCheckoutRoutes, 'FlightsBook'>;
}

const { booking } = LocalizedStrings.flights;
const steps = ['traveler_information', 'payment_information'] as const;

/** Stands in for the checkout: its forms are there, and what they gather goes nowhere. */
export function FlightsBook({ route: { params } }: Props) {
	const { details, trip, tripReturn } = params;
	const { chargeData, ffEnabled, ffCodesToShow, ktnEnabled, rewards } = details.misc;
	const { currency_code } = chargeData.currency;
	const theme = useTheme();
	const navigation = useAppNavigation();
	const openAddressSearch = useAddressSearch('FlightsBook');
	const isSignedIn = useUserAuth().isLoggedIn;
	const user = User.getPreferences();
	const [showsTrip, setShowsTrip] = useState(false);
	const [openStep, setOpenStep] = useState(0);
	const [travelers, setTravelers] = useState<TravelerInformationData>();
	const [payment, setPayment] = useState<PaymentReport>();
	const [affiliateMode, setAffiliateMode] = useState(false);

	const stepOf = (name: (typeof steps)[number], isValid: boolean) => ({
		...stepAt(steps, name, openStep, isValid),
		onChange: setOpenStep,
		onContinue: () => setOpenStep(openStep + 1),
	});
	const travelerStep = stepOf('traveler_information', travelers !== undefined);
	const paymentStep = stepOf('payment_information', payment?.isValid ?? false);
	return (
		<UserCurrencyContext value={{ currency_code, currency_rate: 1 }}>
			<AdjustedKeyboardAvoidingView
				style={[styles.screen, { backgroundColor: Roles[theme].page }]}
				testID="Placeholder.FlightsBook"
			>
				<ScrollView
					contentContainerStyle={{
						paddingHorizontal: defaultContainerHorizontalPadding(Space.m, 0, useWindowDimensions()),
						paddingVertical: Space.m,
					}}
					keyboardShouldPersistTaps="handled"
				>
					<FlightsBookingDetailsBanner
						dstCode={params.dstCode}
						fromDate={trip.getDepartureDate()}
						onPress={() => setShowsTrip(!showsTrip)}
						srcCode={params.srcCode}
						toDate={tripReturn?.getDepartureDate()}
					/>
					{showsTrip && (
						<Itinerary
							disableSectionToggle
							fareClass={details.misc.fareClass ?? FareClassDefaultForBooking}
							passengers={
								new Passengers(
									chargeData.numAdults,
									chargeData.numChildren,
									chargeData.numInfantsLap,
									chargeData.numInfantsSeat,
								)
							}
							trip={tripReturn ?? trip}
						/>
					)}
					<FrequentFlyerProvider
						frequentFlyerCodesToShow={ffCodesToShow}
						isFrequentFlyerEnabled={ffEnabled}
						isKnownTravelerNumberEnabled={ktnEnabled}
					>
						<CollapseSection {...travelerStep} title={booking.travelers.title}>
							<TravelerInformation
								currentUserData={user ?? undefined}
								initialEmail={User.getEmail()}
								initialPhone={String(user?.phone ?? '')}
								numAdults={chargeData.numAdults}
								numChildren={chargeData.numChildren}
								numInfantsLap={chargeData.numInfantsLap}
								numInfantsSeat={chargeData.numInfantsSeat}
								onChangeData={setTravelers}
								showSummary={travelerStep.displayState === 'summary'}
							/>
						</CollapseSection>
					</FrequentFlyerProvider>
					<CollapseSection {...paymentStep} title={booking.paymentInformation.title}>
						<PaymentInformation
							{...payment}
							affiliateMode={affiliateMode}
							bookingType="flights"
							isSignedIn={isSignedIn}
							onAddressAutocomplete={openAddressSearch}
							onSignIn={() => navigation.navigate('InnerModal', { screen: 'Auth' })}
							onToggleAffiliateMode={setAffiliateMode}
							onUpdatePaymentInformation={setPayment}
							price={chargeData.cost}
							rewardsEnabled={rewards.enabled}
							rewardsMessage={rewards.message}
							showSavedMethods={Config.getBooleanValue('isPaymentMethodsEnabled')}
							showSummary={paymentStep.displayState === 'summary'}
						/>
					</CollapseSection>
					{openStep === steps.length - 1 && (
						<BookButton
							affiliateMode={affiliateMode}
							currencyCode={currency_code}
							currencyRate={1}
							disabled={!travelers || !payment?.isValid}
							onPress={() => AlertHelper.showInfo('', 'Booking a flight here is on its way.')}
							price={chargeData.cost}
						/>
					)}
				</ScrollView>
			</AdjustedKeyboardAvoidingView>
		</UserCurrencyContext>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
