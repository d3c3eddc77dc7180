import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertPrice } from '@/core/prices/convertPrice';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { customCompactFormat } from '@/core/text/numbers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useNextScreen } from '@/navigation/useNextScreen';
import { initialRewardInUSD } from '@/rewards/model/initialReward';
import { Header } from '@/ui/headers/Header';
import { Images } from '@/ui/images/Images';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { signOut } from '../../data/signin/leaveSession';
import { AccountHeader } from './AccountHeader';
import { useCreatorFacts, useOffers, useUserFacts } from './accountFacts';
import { showCurrencies } from './CurrencySelect';
import { MenuItem } from './MenuItem';
import { useDeveloperAccess } from './useDeveloperAccess';

const { accounts, moreMenu, profile, promotions } = LocalizedStrings;
const { button: ids, headers } = TestIDGenerator.Account;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Account');

/** The menu of the user's account and of the app. */
export function Account() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const paddingHorizontal = useSidePadding();
	const { isLoggedIn, greeting, hasPromotions, hasPaymentMethods, hasCreatorProgram } =
		useUserFacts();
	const creator = useCreatorFacts(hasCreatorProgram);
	const { currency_code: currency, currency_rate: rate } = useUserCurrencyContext();
	const { balance, currencies } = useOffers(isLoggedIn);
	const [isSigningOut, setSigningOut] = useState(false);
	const didTapVersion = useDeveloperAccess();
	useNextScreen(isLoggedIn ? undefined : 'Auth');

	const price = (amount: number, showCents = false) =>
		convertPrice(amount, { showCents }, rate, currency);
	const confirmSignOut = () => {
		recordTap('logout');
		const { alert, button } = profile.preferences;
		AlertHelper.showOkDestructiveCancel(button.logout, alert.logoutTitle, {
			okButtonTitle: alert.logoutButtonOK,
			async okAction() {
				setSigningOut(true);
				await signOut();
				setSigningOut(false);
			},
		});
	};
	/** Reports the tap before running its action. */
	const onTap = (name: string, action: () => void) => () => {
		recordTap(name);
		action();
	};

	return (
		<View style={styles.screen}>
			<ScrollView contentContainerStyle={{ paddingHorizontal }}>
				<AccountHeader
					greeting={greeting}
					onSignIn={onTap('login', () => navigation.navigate('InnerModal', { screen: 'Auth' }))}
					onSignOut={confirmSignOut}
				/>
				{isLoggedIn && (
					<MenuItem
						icon={Images.accounts.avatarIcon}
						leadsTo="screen"
						onPress={onTap('profile', () => navigation.navigate('Preferences'))}
						testID={ids.profile}
						title={profile.preferences.title}
					/>
				)}
				{isLoggedIn && hasPromotions && (
					<MenuItem
						icon={Images.accounts.promotionIcon}
						leadsTo="screen"
						onPress={onTap('promotions', () =>
							navigation.navigate('Promotions', { selectionMode: false }),
						)}
						testID={ids.promotions}
						title={promotions.title}
					/>
				)}
				{isLoggedIn && (
					<MenuItem
						icon={Images.accounts.travelersIcon}
						leadsTo="screen"
						onPress={onTap('travelers', () => navigation.navigate('Travelers'))}
						testID={ids.travelers}
						title={profile.travelers.title}
					/>
				)}
				{isLoggedIn && hasPaymentMethods && (
					<MenuItem
						icon={Images.accounts.paymentsIcon}
						leadsTo="screen"
						onPress={onTap('PaymentMethods', () => navigation.navigate('PaymentMethods'))}
						title={profile.paymentMethods.title}
					/>
				)}
				<MenuItem
					icon={Images.accounts.currencyIcon}
					leadsTo={currencies.length > 1 ? 'choice' : undefined}
					onPress={currencies.length > 0 ? () => showCurrencies(currencies, currency) : undefined}
					testID={ids.currency}
					title={currency}
				/>
				<MenuItem
					{...(isLoggedIn
						? balance !== undefined && { detail: accounts.balance, highlight: price(balance, true) }
						: { highlight: profile.rewards.detail(price(initialRewardInUSD)) })}
					icon={Images.dashboard.moneyHandOutline}
					leadsTo="screen"
					onPress={onTap('rewards', () => navigation.navigate('InnerModal', { screen: 'Rewards' }))}
					testID={isLoggedIn ? ids.rewards_logged_in : ids.rewards_logged_out}
					title={profile.rewards.title}
				/>
				{hasCreatorProgram && (
					<MenuItem
						{...(creator.views !== undefined && {
							detail: accounts.tiktokViews,
							highlight: customCompactFormat(creator.views),
						})}
						icon={Images.tiktok.logo}
						leadsTo="screen"
						onPress={onTap('tiktok', () =>
							navigation.navigate('InnerModal', {
								screen: creator.isLinked ? 'TikTokViews' : 'TikTokLanding',
							}),
						)}
						title={profile.tiktok.title}
					/>
				)}
				<Header testID={headers.termsAndConditions} title={moreMenu.termsAndAgreements} />
				<MenuItem
					onPress={onTap('about', () => navigation.navigate('InnerModal', { screen: 'About' }))}
					testID={ids.about}
					title={moreMenu.about}
				/>
				<MenuItem
					onPress={onTap('terms', () => InAppBrowser.openBackendUrl(Constants.URLS_TERMS_GENERAL))}
					testID={ids.terms}
					title={moreMenu.terms}
				/>
				<Header title={moreMenu.app} />
				<MenuItem
					onPress={onTap('feedback', () =>
						navigation.navigate('InnerModal', { screen: 'Feedback' }),
					)}
					testID={ids.feedback}
					title={moreMenu.feedback}
				/>
				<MenuItem
					onPress={onTap('rate_app', ReviewHelper.openStorePage)}
					testID={ids.rate}
					title={moreMenu.rate}
				/>
				<MenuItem onPress={onTap('share', shareApp)} testID={ids.share} title={moreMenu.share} />
				<MenuItem
					detail={`${BuildManifest.version} (${DeviceProfile.buildNumber})`}
					onPress={didTapVersion}
					testID={ids.app_version}
					title={moreMenu.appVersion}
				/>
				<Text style={styles.disclaimer}>
					{LocalizedStrings.flights.booking.hiddenCityCheckboxes.noAffiliation}
				</Text>
			</ScrollView>
			{isSigningOut && <LoadingScreen />}
		</View>
	);
}

const shareApp = () =>
	showShareSheet(
		{
			subject: accounts.shareEmailSubject,
			message: accounts.shareText,
			url: Constants.APP_STORE_URL(),
		},
		{ shorten: false },
	);

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.plainPage, flex: 1 },
		disclaimer: {
			...Typography.label,
			color: colors.mutedText,
			padding: Space.l,
			textAlign: 'center',
		},
	}),
);
