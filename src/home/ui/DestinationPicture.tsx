import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images/Images';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Shimmer } from '@/ui/screen/Shimmer';
import { Radius } from '@/ui/theme/theme';

interface Props {
	/** Absent while its card is on its way. */
	url?: string;
	/** Says how high it is. */
	style: StyleProp<ViewStyle>;
}

/** Where one flies to, at the top of a card. */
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
