import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { PictureSource, ShapePicture } from './PictureSource';

export type PictureFit = 'contain' | 'cover' | 'fill';

/**
 * The style of a picture behind the other content of a view. With a size of "100%" phones would
 * leave out the view's padding.
 */
export const behindContent = {
	...StyleSheet.absoluteFill,
	height: 'auto',
	width: 'auto',
} as const;

type Props = {
	/** An entry of `Images`; undefined leaves the space empty. */
	source: PictureSource | undefined;
	tint?: string;
	/** Side of the square that the picture has to fit in; by default it has its own size. */
	size?: number;
	style?: StyleProp<ViewStyle>;
	/** `cover` fills the box and crops the rest. */
	fit?: PictureFit;
	/** For screen readers; a picture without a label is decoration. */
	label?: string;
	testID?: string;
};

/** Renders a picture that ships with the app. */
export function Picture({ source, tint, size, style, fit = 'contain', label, testID }: Props) {
	const ground = source && 'ground' in source ? source.ground : undefined;
	return (
		<View
			accessibilityLabel={label}
			accessibilityRole={label === undefined ? undefined : 'image'}
			accessible={label !== undefined}
			aria-hidden={label === undefined}
			style={[
				styles.box,
				{
					backgroundColor: ground,
					height: size ?? source?.height,
					width: size ?? source?.width,
				},
				style,
			]}
			testID={testID}
		>
			{source && 'file' in source && (
				// The surrounding view has the label.
				<Image
					accessibilityLabel=""
					contentFit={fit}
					source={source.file}
					style={styles.fill}
					tintColor={tint}
				/>
			)}
			{source && 'shape' in source && <Drawing {...source} fit={fit} tint={tint} />}
		</View>
	);
}

const aspect = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', fill: 'none' };

function Drawing({
	shape,
	color,
	tint = color,
	fit,
}: ShapePicture & { tint?: string; fit: PictureFit }) {
	return (
		<Svg height="100%" preserveAspectRatio={aspect[fit]} viewBox={shape.box.join(' ')} width="100%">
			{shape.parts.map(({ d, fill = tint, opacity }) => (
				<Path key={d} d={d} fill={fill} fillOpacity={opacity} />
			))}
		</Svg>
	);
}

const styles = StyleSheet.create({
	box: { overflow: 'hidden' },
	// Not 100%: in a box without a fixed height, phones would take the height of the whole page.
	fill: StyleSheet.absoluteFill,
});
