/*
 * Shows four amounts from one summary query as a wrapping group of tiles. `BalanceTiles` owns the
 * query and refetches it through the focus hook, while `Tile` only draws what it is given. Until
 * the first reply arrives every amount is undefined and each tile shows a spinner.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useRefreshOnFocus } from '@/navigation/navigation';
import { rewardsSummaryQuery } from '@/queries/rewardsBalance';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Spinner } from '@/ui/screen/Spinner';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { askUntilKnown } from '../../data/askUntilKnown';
import { AmountText } from '../AmountText';

const { rewards: texts } = LocalizedStrings;
const { summaryIcon1, summaryIcon2, summaryIcon3, summaryIcon4 } = Images.rewards;

/** The state of the user's travel credit. */
export function BalanceTiles() {
	// The later spread wins, so `askUntilKnown` overrides options of the same name in the summary
	// query.
	const { data, refetch } = useQuery({ ...rewardsSummaryQuery(true), ...askUntilKnown });
	// A refetch keeps the earlier `data` meanwhile, so the tiles go on showing their amounts
	// instead of returning to spinners.
	useRefreshOnFocus(refetch);
	// The asterisk added to the first description points to the disclaimer that `RewardsSummary`
	// prints below the tiles.
	return (
		<View style={styles.tiles}>
			<Tile
				amount={data?.available_balance}
				description={`${texts.availableBalanceDesc}*`}
				icon={summaryIcon1}
				isHighlighted
				title={texts.availableBalance}
			/>
			<Tile
				amount={data?.total_payout}
				description={texts.totalPayoutDesc}
				icon={summaryIcon2}
				title={texts.totalPayout}
			/>
			<Tile
				amount={data?.locked_balance}
				description={texts.lockedBalanceDesc}
				icon={summaryIcon3}
				title={texts.lockedBalance}
			/>
			<Tile
				amount={data?.credit_spent}
				description={texts.creditSpentDesc}
				icon={summaryIcon4}
				title={texts.creditSpent}
			/>
		</View>
	);
}

interface TileProps {
	title: string;
	/** US dollars; undefined while loading. */
	amount: number | undefined;
	icon: PictureSource;
	description: string;
	/**
	 * Shows the amount in the success colour; when left out, it has the normal text colour.
	 */
	isHighlighted?: boolean;
}

/**
 * Tests the amount against undefined rather than for truthiness, so a balance of 0 is shown as an
 * amount and not as endless loading.
 */
function Tile({ title, amount, icon, description, isHighlighted }: TileProps) {
	const themed = getTileStyles(useTheme());
	return (
		<View
			{...keptForScreenReaders}
			style={[themed.tile, DeviceProfile.isPad ? styles.tabletTile : styles.phoneTile]}
		>
			<FittedText style={themed.title}>{title}</FittedText>
			<View style={styles.amount}>
				{amount === undefined ? (
					<Spinner size={30} />
				) : (
					<AmountText
						amount={amount}
						fontSize={33}
						smallFontSize={23}
						style={[themed.amount, isHighlighted && themed.highlight]}
					/>
				)}
			</View>
			<Picture size={50} source={icon} />
			<Text style={themed.description}>{description}</Text>
		</View>
	);
}

/**
 * Two bases of 40% leave a fifth of the row for the gap, while a third tile would need 120% and
 * wraps; `flexGrow` then shares out the rest. `amount` has a fixed height so that a tile doesn't
 * jump when the spinner gives way to the number.
 */
const styles = StyleSheet.create({
	tiles: {
		flexDirection: 'row',
		flexWrap: 'wrap',
		gap: Space.m,
		justifyContent: 'center',
		padding: Space.l,
	},
	/** Two tiles fill a row. */
	phoneTile: { flexBasis: '40%', flexGrow: 1 },
	tabletTile: { minHeight: 240, width: 160 },
	amount: { alignItems: 'center', alignSelf: 'stretch', height: 44, justifyContent: 'center' },
});

/**
 * `highlight` sets nothing but the colour and is applied after `amount`, so the bold font and the
 * alignment remain.
 */
const getTileStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		tile: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			gap: Space.s,
			padding: Space.m,
		},
		title: { ...Typography.body, color: colors.text, textAlign: 'center' },
		amount: { color: colors.text, fontFamily: Fonts.bold, textAlign: 'center' },
		highlight: { color: colors.success },
		description: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
