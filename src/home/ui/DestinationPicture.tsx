import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images/Images';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Shimmer } from '@/ui/screen/Shimmer';
import { Radius } from '@/ui/theme/theme';

interface Props {
	/** Undefined while the card loads. */
	url?: string;
	/** Has to set the height. */
	style: StyleProp<ViewStyle>;
}

/** The destination's picture at the top of a card. */
export function DestinationPicture({ url, style }: Props) {
	const look = [styles.picture, style];
	if (!url) {
		return (
			<View style={look}>
				<Shimmer />
			</View>
		);
	}
	return (
		<RemoteImage
			animated
			defaultImage={Images.shared.noResultsBig}
			defaultImageResizeMode="contain"
			forceHeight={false}
			loader={<Shimmer />}
			style={look}
			url={url}
		/>
	);
}

const styles = StyleSheet.create({
	picture: {
		borderTopLeftRadius: Radius.large,
		borderTopRightRadius: Radius.large,
		overflow: 'hidden',
	},
});
