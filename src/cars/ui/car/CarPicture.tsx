import { Images } from '@/ui/images/Images';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { getImageDimensions } from '../../model/getImageDimensions';

interface Props {
	/** The URL of a car's picture or a company's logo. */
	image?: string | null;
	height: number;
	/** Used if the URL doesn't contain a width. */
	width: number;
}

/** A picture in its own proportions, or a placeholder. */
export function CarPicture({ image, height, width }: Props) {
	const { source, ...size } = getImageDimensions({
		image,
		desiredHeight: height,
		desiredWidth: width,
	});
	return (
		<RemoteImage
			{...size}
			defaultImage={Images.cars.car}
			forceHeight={false}
			resizeMode="contain"
			showLoading={false}
			style={{ maxWidth: '100%' }}
			url={source}
		/>
	);
}
