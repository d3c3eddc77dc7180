import type { ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { HotelRatings } from '@/core/hotels/HotelResult';
import { HotelPhoto } from '@/ui/hotels/HotelPhoto';

interface Props {
	/** Addresses. */
	photos: readonly string[];
	ratings: HotelRatings;
	/** Views with the same id are on the same photo. */
	gallerySyncId: string;
	/** Told the photos that are left by then. */
	onOpenGallery: (index: number, photos: readonly string[]) => void;
	/** Of the whole block. */
	onLayout: (event: LayoutChangeEvent) => void;
	/** Stands below the photos. */
	children: ReactNode;
}

/** A hotel's photos, one beside the other, with what guests think over them. */
export const PhotoHeader = ({ photos, children, onLayout }: Props) => (
	<View onLayout={onLayout}>
		<HotelPhoto height={292} photos={photos} />
		{children}
	</View>
);
