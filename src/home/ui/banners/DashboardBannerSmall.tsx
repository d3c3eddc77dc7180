/*
 * Draws a compact rewards card with a picture, a title and one trailing element. The showCashback
 * flag is looked at first; without it, the login state decides between the balance and an
 * invitation to join. The balance is a component of its own, so its hook runs just when there is a
 * signed-in user to show it to.
 */
import { StyleSheet, Text } from 'react-native';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useBalance } from '../../data/useBalance';
import type { SectionProps } from '../dashboard/SectionProps';

const { bannerSmall: texts } = LocalizedStrings.dashboard;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'DashboardBannerSmall');

/** The rewards in one line. */
export function DashboardBannerSmall({ showCashback = false }: Pick<SectionProps, 'showCashback'>) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { isLoggedIn } = useUserAuth();

	const didPress = () => {
		if (showCashback) return recordTap('cashback');
		// The login state picks both the event's name and the screen: 'rewards' goes with Rewards,
		// 'join' with Auth. Change them together.
		recordTap(isLoggedIn ? 'rewards' : 'join');
		navigation.navigate('InnerModal', { screen: isLoggedIn ? 'Rewards' : 'Auth' });
	};
	// The three conditions at the end exclude each other, so one trailing element is chosen at a
	// time.
	return (
		<AnimatedTouchableOpacity onPress={didPress} style={styles.banner}>
			<Picture
				size={32}
				source={showCashback ? Images.dashboard.moneyHandOutline : Images.dashboard.moneyHand}
			/>
			<FittedText numberOfLines={2} style={styles.title}>
				{showCashback ? texts.cashbackTitle : texts.rewardsTitle}
			</FittedText>
			{showCashback && <Text style={styles.text}>❯</Text>}
			{!showCashback && isLoggedIn && <Balance />}
			{!showCashback && !isLoggedIn && (
				<FittedText numberOfLines={2} style={styles.join}>
					{texts.rewardsJoin}
				</FittedText>
			)}
		</AnimatedTouchableOpacity>
	);
}

function Balance() {
	const styles = getStyles(useTheme());
	const { balance, isLoading } = useBalance();
	// Compares with undefined because 0 is a real balance and has to appear as "Balance: $0.00".
	// Once loading ends without a balance, this returns false and nothing is drawn.
	if (balance === undefined) return isLoading && <Spinner size={30} />;
	// Trimming and then adding one space gives the same gap whether or not a translation ends in a
	// space. Label and amount share one text, so they wrap together.
	return (
		<PriceWithCurrencyText
			options={DefaultPriceTextOptionsWithCents}
			price={balance}
			transformPrice={(price) => (
				<FittedText numberOfLines={2} style={styles.text}>
					<Text>{`${texts.rewardsBalance.trimEnd()} `}</Text>
					<Text style={styles.amount}>{price}</Text>
				</FittedText>
			)}
		/>
	);
}

/**
 * The title takes the free width, and the percentage limits on the trailing texts keep a long
 * translation from squeezing it out.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		banner: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			gap: Space.m,
			marginHorizontal: Space.l,
			marginTop: Space.l,
			minHeight: 64,
			padding: Space.m,
		},
		title: { ...Typography.body, color: colors.text, flex: 1 },
		text: { ...Typography.body2, color: colors.text, maxWidth: '42%', textAlign: 'right' },
		amount: { fontFamily: Fonts.bold },
		join: { ...Typography.body, color: colors.accent, maxWidth: '50%', textAlign: 'right' },
	}),
);
