import { Router } from '@/core/backend/Router';
import { Images } from '../images/Images';
import { RemoteImage } from '../remoteImages/RemoteImage';

/** The airline's logo, or a plane when there is none. */
export function AirlineIcon({ code }: { code: string }) {
	return (
		<RemoteImage
			defaultImage={Images.flights.airlines.placeholder}
			forceHeight={false}
			height={20}
			resizeMode="contain"
			showLoading={false}
			url={`${Router.cdnAddress().replace(/\/$/, '')}/img/airlines-favicon/${code}.png`}
			width={25}
		/>
	);
}
