/*
 * Shows a built-in icon or a picture from the CDN in front of a place. The icon wins if a row has
 * both.
 */
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import type { SuggestionProps } from '@/core/searches/SuggestionProps';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';

const ownPictures = {
	anywhere: Images.flights.anywhereSuggestionIcon,
	home: Images.flights.homeSuggestionIcon,
};

/** Continents differ in shape: these widths make them look equally large. */
const continentWidths: Record<string, number> = { as: 20, eu: 24, na: 24, oc: 22, sa: 24 };

/**
 * For "continents/eu.png" the extension is dropped and the last two letters, "eu", give 24. Other
 * pictures, and continents without an entry, get 18.
 */
const widthOf = (path: string) =>
	(path.includes('continents') && continentWidths[path.replace(/\.\w+$/, '').slice(-2)]) || 18;

type Props = Pick<SuggestionProps, 'customIcon' | 'image'>;

/** The small picture before a place. */
export function SuggestionImage({ customIcon, image }: Props) {
	// Without a picture there is no column either, so no gap remains before the text.
	if (!customIcon && !image) return null;
	return (
		<View style={styles.column}>
			{customIcon ? (
				<Picture size={20} source={ownPictures[customIcon]} />
			) : (
				image && (
					<RemoteImage
						forceHeight={false}
						height={24}
						resizeMode="contain"
						showLoading={false}
						url={Constants.URLS_CDN_SERVER_URL + image}
						width={widthOf(image)}
					/>
				)
			)}
		</View>
	);
}

/**
 * As wide as the widest picture, so that titles line up whether it measures 18 or 24.
 */
const styles = StyleSheet.create({
	column: { alignItems: 'center', marginRight: 14, width: 24 },
});
