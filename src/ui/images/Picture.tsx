import { Image } from 'expo-image';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { PictureSource } from './PictureSource';

export type PictureFit = 'contain' | 'cover' | 'fill';

type Props = {
	/** An entry of `Images`; without one the place stays empty. */
	source: PictureSource | undefined;
	tint?: string;
	/** Side of the square that the picture is fitted into; by default it has its own size. */
	size?: number;
	style?: StyleProp<ImageStyle>;
	/** `cover` fills the box and cuts what stands out. */
	fit?: PictureFit;
	/** What a screen reader says; a picture without one is decoration. */
	label?: string;
	testID?: string;
};

const aspect = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', fill: 'none' };

/** Draws a picture that ships with the app. */
export function Picture({ source, tint, size, style, fit = 'contain', label, testID }: Props) {
	const box = StyleSheet.flatten([
		{ width: size ?? source?.width, height: size ?? source?.height },
		style,
	]);
	const identity = {
		testID,
		accessible: label !== undefined,
		accessibilityLabel: label,
		accessibilityRole: label === undefined ? undefined : ('image' as const),
	};
	if (!source) return <View style={box} {...identity} />;
	if ('file' in source) {
		return (
			<Image source={source.file} tintColor={tint} contentFit={fit} style={box} {...identity} />
		);
	}
	const { shape, color } = source;
	return (
		<Svg
			viewBox={shape.box.join(' ')}
			preserveAspectRatio={aspect[fit]}
			style={[box]}
			{...identity}
		>
			{shape.parts.map(({ d, fill, opacity }) => (
				<Path key={d} d={d} fill={fill ?? tint ?? color} fillOpacity={opacity} />
			))}
		</Svg>
	);
}
