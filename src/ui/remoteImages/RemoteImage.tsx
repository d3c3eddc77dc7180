import { Image, type ImageLoadEventData } from 'expo-image';
import type { ReactNode } from 'react';
import {
	Animated,
	type ImageStyle,
	type StyleProp,
	StyleSheet,
	type TextStyle,
	View,
	type ViewStyle,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Picture, type PictureFit } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { useFadeIn } from '../motion/FadeIn';
import { Spinner } from '../screen/Spinner';
import { FittedText } from '../text/FittedText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';
import { useAttempts } from './attempts';

type Props = {
	url?: string;
	/** Tried in this order when `url` fails. */
	urls?: readonly string[];
	/** Shown when every URL has failed. */
	defaultImage?: PictureSource;
	/** Shown on the default picture when every URL has failed. */
	placeholderImageText?: string;
	placeholderImageTextStyle?: StyleProp<TextStyle>;
	width?: number;
	height?: number;
	style?: StyleProp<ViewStyle>;
	imageStyle?: StyleProp<ImageStyle>;
	resizeMode?: PictureFit;
	/**
	 * This and `defaultImageResizeMode` apply only to the default picture, which otherwise looks like
	 * the others.
	 */
	defaultImageStyle?: StyleProp<ImageStyle>;
	defaultImageResizeMode?: PictureFit;
	/** Rejects pictures that are much lower than their frame. */
	forceHeight?: boolean;
	showLoading?: boolean;
	/** Milliseconds that a new picture may load before the spinner appears again. */
	displayLoaderDelay?: number;
	/** Shown instead of the spinner. */
	loader?: ReactNode;
	/** Fades the picture in. */
	animated?: boolean;
	/** The background behind the spinner. */
	spinnerColor?: string;
	spinnerDotsColor?: string;
	/** Called with `url` whenever a picture could not be used. */
	onImageURLFailure?: (url: string) => void;
	onImageLoaded?: (url: string) => void;
	/** For screen readers; a picture without a label is decoration. */
	label?: string;
};

/** A picture from the network with fallbacks: many are missing, broken or tiny. */
export function RemoteImage({
	url,
	urls = [],
	defaultImage,
	placeholderImageText,
	placeholderImageTextStyle,
	width,
	height = 0,
	style,
	imageStyle,
	resizeMode = 'cover',
	defaultImageStyle = imageStyle,
	defaultImageResizeMode = resizeMode,
	forceHeight = true,
	showLoading = true,
	displayLoaderDelay = 100,
	loader,
	animated = false,
	spinnerColor,
	spinnerDotsColor = Colors.skyBlue,
	onImageURLFailure,
	onImageLoaded,
	label,
}: Props) {
	const { current, isAccepted, isSpinning, accept, reject } = useAttempts(
		url,
		urls,
		displayLoaderDelay,
	);
	const opacity = useFadeIn(isAccepted);
	const didFail = (tried: string) => {
		if (url) onImageURLFailure?.(url);
		reject(tried);
	};
	const didLoad = (tried: string, picture: ImageLoadEventData['source']) => {
		// Measure in physical pixels: a small picture still fills its frame on a high-resolution
		// screen.
		const pictureHeight = picture.height * DeviceProfile.screen.scale;
		if (forceHeight && pictureHeight < 0.8 * height) return didFail(tried);
		onImageLoaded?.(tried);
		accept(tried);
	};
	return (
		<View style={[styles.box, { width, height }, style]}>
			{showLoading && isSpinning && (
				<View style={[styles.fill, styles.spinner, { backgroundColor: spinnerColor }]}>
					{loader ?? (
						<Spinner size={width && width < 80 ? width - 16 : 50} color={spinnerDotsColor} />
					)}
				</View>
			)}
			{current !== undefined && (
				<Animated.View style={[styles.fill, animated && { opacity }]}>
					<Image
						key={current}
						// iPhones with inverted colours would show photos as negatives.
						accessibilityIgnoresInvertColors
						// Without a label, screen readers would read the URL.
						accessibilityLabel={label ?? ''}
						accessible={label !== undefined}
						contentFit={resizeMode}
						// Browsers would not load pictures outside the window, and their spinners would run on.
						// Lists already render only what is near.
						loading="eager"
						onError={() => didFail(current)}
						onLoad={({ source }) => didLoad(current, source)}
						source={current}
						style={[styles.fill, imageStyle]}
					/>
				</Animated.View>
			)}
			{current === undefined && defaultImage && (
				<Picture
					source={defaultImage}
					fit={defaultImageResizeMode}
					label={label}
					style={[styles.fill, defaultImageStyle]}
				/>
			)}
			{current === undefined && placeholderImageText && (
				<FittedText numberOfLines={2} style={[styles.placeholder, placeholderImageTextStyle]}>
					{placeholderImageText}
				</FittedText>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
	fill: { height: '100%', left: 0, position: 'absolute', top: 0, width: '100%' },
	spinner: { alignItems: 'center', justifyContent: 'center' },
	placeholder: { color: Colors.greyishBrownSix, fontFamily: Fonts.bold, fontSize: 16 },
});
