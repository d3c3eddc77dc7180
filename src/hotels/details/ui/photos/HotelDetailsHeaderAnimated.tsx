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
	/** From 0, over the photos, to 1, when they have scrolled away. */
	progress: Animated.AnimatedInterpolation<number>;
	/** Undefined until anything is known about the hotel. */
	hotel?: HotelDetailsResponse;
	/** "YYYY-MM-DD", like `checkout`. */
	checkin: string;
	checkout: string;
}

/** As high as the headers of other screens, not counting the status bar. */
const BAR_HEIGHT = DeviceProfile.isIOS ? 44 : 64;

/** Points of the photo block that are still visible below the bar when it turns solid. */
const REST_OF_BLOCK = 48;

/** Height of the photo block that is still visible when the bar turns solid. */
export const useHeaderFadeMargin = () => useSafeAreaInsets().top + BAR_HEIGHT + REST_OF_BLOCK;

/**
 * The header over the photos: two buttons, which become a solid bar with the hotel's name on
 * scrolling.
 */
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

/** Milliseconds. Android reports the share sheet as closed when it has only just opened. */
const SHEET_TIME = DeviceProfile.isAndroid ? 500 : 0;

/** Undefined while the share sheet is open. */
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
	/** 1 - `progress`. */
	rest: Animated.AnimatedInterpolation<number>;
	/** Undefined while the button is disabled. */
	onPress?: () => void;
}

/** Has a background of its own over the photos, which fades as the bar turns solid. */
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
		// Swipes between the buttons reach the photos.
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
