import { Images } from '@/ui/images/Images';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { getImageDimensions } from '../../model/getImageDimensions';

interface Props {
	/** The address of a car or of a company's logo. */
	image?: string | null;
	height: number;
	/** For a picture that doesn't say how wide it is. */
	width: number;
}

/** A picture in its own proportions, or that of some car. */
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
