import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import type { FareKind } from '../../model/cell/fare';
import { BadgeText } from './BadgeText';
import { fareColors } from './fareColors';
import { showFareInfo } from './showFareInfo';

interface Props {
	kind: FareKind;
	/** Whole US dollars. */
	saving?: number;
	/** Its trip lies beneath the returns. */
	isCovered: boolean;
}

/** Names the trick behind a fare, and explains it on a tap where the trip itself doesn't. */
export function FareBadge({ kind, saving, isCovered }: Props) {
	const theme = useTheme();
	const color = fareColors[theme][kind];
	const texts = LocalizedStrings.flights;
	switch (kind) {
		case 'hiddenCity':
			return (
				<Tab>
					<BadgeText
						color={color}
						describeSaving={texts.tarvolinRateOff}
						saving={saving}
						text={texts.tarvolinRate.toLowerCase()}
					/>
				</Tab>
			);
		case 'separateTickets':
			return (
				<Tab
					isCovered={isCovered}
					onPress={() =>
						showFareInfo(texts.separateTicketsInfo, Constants.SEPARATE_TICKETS_FAQ_URL)
					}
				>
					<BadgeText
						color={color}
						describeSaving={texts.separateTicketsSave}
						saving={saving}
						text={texts.separateTickets}
					/>
				</Tab>
			);
		case 'selfTransfer':
			return (
				<Tab
					isCovered={isCovered}
					onPress={() => showFareInfo(texts.selfTransferTip, Constants.SELF_TRANSFER_FAQ_URL)}
				>
					<Picture size={12} source={Images.flights.tourist} tint={color} />
					<BadgeText color={color} text={texts.selfTransfer} />
					<Picture size={12} source={Images.flights.info2} tint={color} />
				</Tab>
			);
	}
}

interface TabProps {
	isCovered?: boolean;
	onPress?: () => void;
	children: ReactNode;
}

function Tab({ isCovered, onPress, children }: TabProps) {
	const styles = getStyles(useTheme());
	if (!onPress) return <View style={styles.tab}>{children}</View>;
	return (
		<Pressable
			accessibilityRole="button"
			aria-hidden={isCovered}
			disabled={isCovered}
			hitSlop={{ bottom: 14, right: 14 }}
			onPress={onPress}
			style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
		>
			{children}
		</Pressable>
	);
}

const palette = {
	light: { border: Colors.pinkishGreySeven, pressed: Colors.whitePressed },
	dark: { border: DarkColors.pinkishGreySeven, pressed: DarkColors.whitePressed },
};

const getStyles = themedStyle(palette, ({ border, pressed }) =>
	StyleSheet.create({
		tab: {
			alignItems: 'center',
			alignSelf: 'flex-start',
			borderBottomRightRadius: 8,
			borderBottomWidth: StyleSheet.hairlineWidth,
			borderColor: border,
			borderRightWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: 4,
			paddingHorizontal: 10,
			paddingVertical: 3,
		},
		pressed: { backgroundColor: pressed },
	}),
);
