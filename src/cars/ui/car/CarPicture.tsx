import { Images } from '@/ui/images/Images';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { getImageDimensions } from '../../model/getImageDimensions';

interface Props {
	/** The URL of a car's picture or a company's logo. */
	image?: string | null;
	height: number;
	/** Used if the URL doesn't contain a width. */
	width: number;
	/** For screen readers, when no text says what the picture shows. */
	label?: string;
}

/** A picture in its own proportions, or a placeholder. */
export function CarPicture({ image, height, width, label }: Props) {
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
			label={label}
			resizeMode="contain"
			showLoading={false}
			style={{ maxWidth: '100%' }}
			url={source}
		/>
	);
}
