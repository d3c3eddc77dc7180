import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { FadeIn } from '@/ui/motion/FadeIn';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';
import type { StoryItem } from '../../../model/stories/StoryGroup';
import { ActivityStoryPayloadView } from './ActivityStoryPayloadView';
import { FlightStoryPayloadView, HotelStoryPayloadView } from './PriceStoryViews';
import { storyFoot } from './storyLayout';

interface Props {
	story: StoryItem;
	/** Distance from the top, below the name of the place. */
	top: number;
	isLoaded: boolean;
	/** Also called when the picture fails to load. */
	onImageLoaded: () => void;
}

/** The content of a story on its picture. Unknown types stay dark. */
export function StoryView({ story, top, ...image }: Props) {
	const { image_url: imageUrl, payload } = story;
	const picture = { ...image, imageUrl };
	switch (payload.type) {
		case 'flight':
			return (
				<StoryWithBackgroundImageContainer {...picture}>
					<FlightStoryPayloadView payload={payload} />
				</StoryWithBackgroundImageContainer>
			);
		case 'hotel':
			return (
				<StoryWithBackgroundImageContainer {...picture}>
					<HotelStoryPayloadView payload={payload} />
				</StoryWithBackgroundImageContainer>
			);
		case 'activity':
			return (
				<StoryWithBackgroundImageContainer {...picture} isBlurred>
					<ActivityStoryPayloadView imageUrl={imageUrl} payload={payload} top={top} />
				</StoryWithBackgroundImageContainer>
			);
		case 'unknown':
			return null;
	}
}

interface BackgroundProps extends Pick<Props, 'isLoaded' | 'onImageLoaded'> {
	imageUrl: string;
	/** For cards that show the same picture themselves. */
	isBlurred?: boolean;
	children: ReactNode;
}

/** Milliseconds before the spinner appears; most pictures load faster. */
const PATIENCE = 400;

function StoryWithBackgroundImageContainer({
	imageUrl,
	isLoaded,
	onImageLoaded,
	isBlurred = false,
	children,
}: BackgroundProps) {
	// A crossfade needs the same view for both pictures.
	const isFading = isBlurred && DeviceProfile.isIOS;
	return (
		<View style={styles.story}>
			{!isLoaded && (
				<FadeIn delay={PATIENCE} key={`${imageUrl} is coming`} style={styles.spinner}>
					<Spinner color={Colors.white} />
				</FadeIn>
			)}
			<Image
				accessibilityLabel=""
				blurRadius={isBlurred ? 50 : undefined}
				contentFit="cover"
				key={isFading ? 'fading' : imageUrl}
				onLoadEnd={onImageLoaded}
				source={imageUrl}
				style={StyleSheet.absoluteFill}
				transition={isFading ? 500 : null}
			/>
			<LinearGradient colors={darkBelow} style={styles.below} />
			<LinearGradient colors={darkAbove} style={styles.above} />
			<View style={styles.card}>{children}</View>
		</View>
	);
}

const darkBelow = ['transparent', Colors.black] as const;
const darkAbove = [Colors.black, 'transparent'] as const;

const styles = StyleSheet.create({
	/** Without this, browsers drag the picture instead of the page. */
	story: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
	spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
	below: { bottom: 0, height: '60%', position: 'absolute', width: '100%' },
	above: { height: '25%', position: 'absolute', top: 0, width: '100%' },
	card: {
		bottom: storyFoot,
		justifyContent: 'flex-end',
		left: 0,
		overflow: 'hidden',
		position: 'absolute',
		right: 0,
		top: 0,
	},
});
