import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Colors } from '@/ui/theme/Colors';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { HotelDetailsResponse } from '../../model/HotelDetails';

interface Props {
	/** From 0, over the photos, to 1, when they have gone. */
	progress: Animated.AnimatedInterpolation<number>;
	/** As soon as something is known of it. */
	hotel?: HotelDetailsResponse;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
}

/** Without the status bar above it: as high as the headers of other screens. */
const BAR_HEIGHT = DeviceProfile.isIOS ? 44 : 64;

/** Of the photos' block, what follows the photos: it has gone beneath the bar when that is solid. */
const REST_OF_BLOCK = 48;

/** How much of the block with the photos is still to be seen when the bar is solid. */
export const useHeaderFadeMargin = () => useSafeAreaInsets().top + BAR_HEIGHT + REST_OF_BLOCK;

/** Lies over the top of the screen: two buttons on the photos, and a solid bar with the hotel's name above all that follows. */
export function HotelDetailsHeaderAnimated({ progress, hotel, checkin, checkout }: Props) {
	const { top } = useSafeAreaInsets();
	const { headerBar: backgroundColor } = Roles[useTheme()];
	const close = useCloseScreen();
	const share = useSharing(hotel);
	const rest = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
	const { navigation } = Images;
	return (
		<View style={[styles.bar, { height: top + BAR_HEIGHT, paddingTop: top }]}>
			<Animated.View style={[styles.ground, { backgroundColor, opacity: progress }]} />
			<Animated.View style={[styles.ground, { opacity: rest }]}>
				<LinearGradient colors={shade} style={styles.fill} />
			</Animated.View>
			<FadingButton
				label={LocalizedStrings.flights.booking.seatSelection.info.back}
				onPress={close}
				progress={progress}
				rest={rest}
				source={navigation.back}
			/>
			<Animated.View style={[styles.title, { opacity: progress }]}>
				{hotel && (
					<HeaderTitle
						subtitle={DateFormatter.hotelSearchFormat(checkin, checkout)}
						title={hotel.name}
					/>
				)}
			</Animated.View>
			{hotel ? (
				<FadingButton
					label={LocalizedStrings.moreMenu.share}
					onPress={share}
					progress={progress}
					rest={rest}
					source={navigation.share}
				/>
			) : (
				<View style={styles.button} />
			)}
		</View>
	);
}

/** Milliseconds. Android says that its sheet is done when it has only just opened. */
const SHEET_TIME = DeviceProfile.isAndroid ? 500 : 0;

/** Absent while the sheet is open. */
function useSharing(hotel?: HotelDetailsResponse) {
	const [isOpen, setOpen] = useState(false);
	if (!hotel || isOpen) return undefined;
	return async () => {
		setOpen(true);
		AnalyticsHelper.addTapButtonEvent('share', 'HotelDetails');
		const { shareText, shareEmailSubject } = LocalizedStrings.hotel;
		const city = hotel.city ?? '';
		await showShareSheet(
			{ message: shareText(city), subject: shareEmailSubject(city), url: hotel.link },
			{ shorten: false },
		);
		setTimeout(() => setOpen(false), SHEET_TIME);
	};
}

interface ButtonProps {
	label: string;
	source: PictureSource;
	progress: Animated.AnimatedInterpolation<number>;
	/** What `progress` lacks to 1. */
	rest: Animated.AnimatedInterpolation<number>;
	/** Absent while the button rests. */
	onPress?: () => void;
}

/** Stands out from the photos, and belongs to the bar once that is solid. */
function FadingButton({ label, source, progress, rest, onPress }: ButtonProps) {
	const { ground: backgroundColor, symbol } = buttonColors[useTheme()];
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			aria-hidden={!onPress}
			disabled={!onPress}
			hitSlop={5}
			onPress={onPress}
			style={({ pressed }) => [styles.button, pressed && styles.pressed]}
		>
			<Animated.View style={[styles.ground, styles.square, { backgroundColor, opacity: rest }]} />
			<Animated.View style={{ opacity: progress }}>
				<Picture size={24} source={source} tint={Colors.white} />
			</Animated.View>
			<Animated.View style={[styles.ground, styles.square, { opacity: rest }]}>
				<Picture size={24} source={source} tint={symbol} />
			</Animated.View>
		</Pressable>
	);
}

const shade = ['rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0)'] as const;

const buttonColors = {
	light: { ground: Colors.white, symbol: Colors.black },
	dark: { ground: 'rgb(30, 30, 30)', symbol: Colors.white },
};

const styles = StyleSheet.create({
	bar: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: Space.s,
		left: 0,
		paddingHorizontal: Space.l,
		// Between the buttons the photos can be drawn aside.
		pointerEvents: 'box-none',
		position: 'absolute',
		right: 0,
		top: 0,
	},
	ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
	fill: { flex: 1 },
	title: { flex: 1, pointerEvents: 'none' },
	button: { alignItems: 'center', height: 36, justifyContent: 'center', width: 36 },
	square: {
		alignItems: 'center',
		borderRadius: DeviceProfile.isIOS ? 4 : 0,
		justifyContent: 'center',
	},
	pressed: { opacity: 0.75 },
});
