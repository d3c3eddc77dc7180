/*
 * Nests the contexts that screens read and draws the app-wide views around them. The network
 * banner stands outside the safe area provider and pushes it down. Notices, the browser overlay
 * and the app switcher cover come after the payment contexts as siblings, so they don't depend on
 * what `children` draws.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PaymentMethodsProvider } from '@/booking/ui/payment/PaymentMethodsProvider';
import { LocationProvider } from '@/contexts/location';
import { UserAuthProvider, UserCurrencyProvider } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { buildSettings } from '@/core/constants/buildSettings';
import { InAppBrowserOverlay } from '@/platform/links/InAppBrowserOverlay';
import { AppSwitcherCover } from '@/platform/screen/AppSwitcherCover';
import { PaymentProvider } from '@/platform/services/PaymentProvider';
import { Notices } from '@/ui/notices/Notices';
import { NetworkErrorBanner } from './faults/NetworkErrorBanner';
import { GestureRoot } from './GestureRoot';
import { requestCache } from './requestCache';

/**
 * The live key applies unless the switch asks for the test key. A build whose live key is missing
 * or empty uses the test key as well.
 */
const { merchantId, stripeTestKey, stripeLiveKey } = buildSettings;

/** The contexts for all screens, and views that have to survive a crashed screen. */
export function Providers({ children }: PropsWithChildren) {
	// `useSwitch` is called inside a prop but belongs to this component, so it runs on each render
	// and can't read the contexts provided below.
	return (
		<View style={styles.fill}>
			<NetworkErrorBanner />
			<SafeAreaProvider>
				<LocationProvider>
					<UserAuthProvider>
						<UserCurrencyProvider>
							<GestureRoot style={styles.fill}>
								<PaymentProvider
									merchantIdentifier={merchantId}
									publishableKey={
										useSwitch('isStripeDevelopmentKeyEnabled')
											? stripeTestKey
											: stripeLiveKey || stripeTestKey
									}
								>
									<QueryClientProvider client={requestCache}>
										<PaymentMethodsProvider>{children}</PaymentMethodsProvider>
									</QueryClientProvider>
								</PaymentProvider>
								<Notices />
								<InAppBrowserOverlay />
								<AppSwitcherCover />
							</GestureRoot>
						</UserCurrencyProvider>
					</UserAuthProvider>
				</LocationProvider>
			</SafeAreaProvider>
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
});
