/*
 * Shows a single room rate on a screen of its own, with a scrolling part and a foot that stays in
 * place. The rate, the check-in day and the selection callback arrive as route parameters, while
 * the booking rules are loaded here. The screen can end in two ways: it closes itself when the
 * check-in day has passed, or the button closes it and then selects the room.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { IsDateFromPast } from '@/core/dates/dayPredicates';
import { hotelRatesOf } from '@/core/prices/priceBreakdown';
import { plainText } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { HotelPhoto } from '@/ui/hotels/HotelPhoto';
import { Price } from '@/ui/hotels/Price';
import { ScrollingBody } from '@/ui/popups/ScrollingBody';
import { Spinner } from '@/ui/screen/Spinner';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useRoomRules } from '../../data/useRoomRules';
import { displayRateOf, roomPhotoOf } from '../../model/RoomRate';
import type { HotelDetailsRoutes } from '../../routes';
import { InformationSection } from './InformationSection';
import { Amenities, RewardsInfo } from './RoomFacts';

interface Props {
	route: RouteProp<HotelDetailsRoutes, 'RoomDetails'>;
}

/** Details and booking rules of a room that a partner sells. */
export function RoomDetails({ route }: Props) {
	// The callback is wrapped in an object and has to be called through its value field.
	const { rate, checkin, didSelectRoom } = route.params;
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	// Returns to the hotel's screen, which loads the rooms for today.
	useDateRenewal(() => {
		// A renewal of the date alone doesn't close the screen. It stays open as long as the
		// check-in day isn't in the past.
		if (IsDateFromPast(checkin)) close();
	});
	// Title, photo and price come from the rate and are drawn at once. Only the rules wait for
	// loading, with a spinner in their place.
	const { rules, isLoading } = useRoomRules(rate);
	const photo = roomPhotoOf(rate);
	// The scrolling content and the foot both use this padding, so their edges line up.
	const paddingHorizontal = useSidePadding(Space.l, Space.l);
	// The bottom inset is read by a hook inside the markup. An early return above this line would
	// change the order of hooks between drawings, which React doesn't allow.
	return (
		<View style={[styles.screen, { paddingBottom: useBottomInset() }]}>
			<ScrollingBody
				contentContainerStyle={[styles.content, { paddingHorizontal }]}
				style={styles.scroll}
			>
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
			<View style={[styles.foot, { paddingHorizontal }]}>
				<View style={styles.facts}>
					<View {...keptForScreenReaders} style={styles.amenities}>
						<Amenities rate={rate} />
					</View>
					<Price price={hotelRatesOf(displayRateOf(rate))} />
				</View>
				{rate.credits != null && <RewardsInfo credits={rate.credits} style={styles.rewards} />}
				<Button
					disablePressAnimation
					onPress={() => {
						// The room is selected only if close gives a truthy result, so a tap that
						// closes nothing selects nothing. Keep the order: the screen is told to
						// close before the callback runs.
						if (close()) didSelectRoom.value();
					}}
					style={ButtonShape.big}
					text={LocalizedStrings.hotel.selectRoom}
				/>
			</View>
		</View>
	);
}

/**
 * Both the screen and the scrolling part have a flex of 1. The scroller thus takes the height that
 * the foot leaves over, and long rules scroll without pushing the button away.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface, flex: 1 },
		scroll: { flex: 1 },
		content: { gap: Space.s, paddingVertical: Space.l },
		photo: { borderRadius: Radius.small, marginBottom: Space.s },
		name: { ...Typography.heading, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		spinner: { alignItems: 'center' },
		foot: {
			borderTopColor: colors.line,
			borderTopWidth: StyleSheet.hairlineWidth,
			gap: Space.m,
			paddingVertical: Space.l,
		},
		facts: {
			alignItems: 'flex-end',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
		},
		amenities: { flexShrink: 1 },
		rewards: { justifyContent: 'center' },
	}),
);
