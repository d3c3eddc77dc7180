import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { hotelRatesOf } from '@/core/prices/priceBreakdown';
import { plainText } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { HotelPhoto } from '@/ui/hotels/HotelPhoto';
import { Price } from '@/ui/hotels/Price';
import { ScrollingBody } from '@/ui/popups/ScrollingBody';
import { Spinner } from '@/ui/screen/Spinner';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useRoomRules } from '../../data/useRoomRules';

import { displayRateOf, type RoomInformation, roomPhotoOf } from '../../model/RoomRate';
import type { HotelDetailsRoutes } from '../../routes';
import { Amenities, RewardsInfo } from './RoomFacts';

interface Props {
	route: RouteProp<HotelDetailsRoutes, 'RoomDetails'>;
}

/** A room that a partner sells, with the rules of its booking. */
export function RoomDetails({ route }: Props) {
	const { rate, didSelectRoom } = route.params;
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	const { bottom } = useSafeAreaInsets();
	const { rules, isLoading } = useRoomRules(rate);
	const photo = roomPhotoOf(rate);
	return (
		<View style={[styles.screen, { paddingBottom: bottom }]}>
			<ScrollingBody contentContainerStyle={styles.content} style={styles.scroll}>
				<HotelPhoto height={221} photos={photo ? [photo] : []} style={styles.photo} />
				<Text accessibilityRole="header" style={styles.name}>
					{rate.title}
				</Text>
				{!!rate.description && <Text style={styles.text}>{plainText(rate.description)}</Text>}
				{isLoading && (
					<View style={styles.spinner}>
						<Spinner />
					</View>
				)}
				<InformationSection information={rules} />
			</ScrollingBody>
			<View style={styles.foot}>
				<View style={styles.facts}>
					<Amenities rate={rate} />
					<Price price={hotelRatesOf(displayRateOf(rate))} />
				</View>
				{rate.credits != null && <RewardsInfo credits={rate.credits} style={styles.rewards} />}
				<Button
					disablePressAnimation
					onPress={() => {
						close();
						didSelectRoom.value();
					}}
					style={ButtonShape.big}
					text={LocalizedStrings.hotel.selectRoom}
				/>
			</View>
		</View>
	);
}

/** Tablets have room for two columns. */
function InformationSection({ information }: { information: readonly RoomInformation[] }) {
	const styles = getStyles(useTheme());
	const half = Math.floor(information.length / 2);
	const columns = DeviceProfile.isPad
		? [information.slice(0, half), information.slice(half)]
		: [information];
	return (
		<View style={styles.columns}>
			{columns.map((rules, place) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: the columns stay where they are
				<View key={place} style={styles.column}>
					{rules.map(({ title, paragraph }) => (
						<View key={title} style={styles.rule}>
							<Text style={styles.title}>{plainText(title)}</Text>
							<Text style={styles.text}>{plainText(paragraph)}</Text>
						</View>
					))}
				</View>
			))}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface, flex: 1 },
		scroll: { flex: 1 },
		content: { gap: Space.s, padding: Space.l },
		photo: { borderRadius: Radius.small, marginBottom: Space.s },
		name: { ...Typography.heading, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		spinner: { alignItems: 'center' },
		columns: { columnGap: Space.l, flexDirection: 'row' },
		column: { flex: 1 },
		rule: { gap: 2, marginTop: Space.m },
		title: { ...Typography.body, color: colors.text },
		foot: {
			borderTopColor: colors.line,
			borderTopWidth: StyleSheet.hairlineWidth,
			gap: Space.m,
			padding: Space.l,
		},
		facts: {
			alignItems: 'flex-end',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
		},
		rewards: { justifyContent: 'center' },
	}),
);
