import { getCurrentPosition } from './getCurrentPosition';
import { Options } from './Options';
import { requestLocationPermission } from './requestLocationPermission';

export const Geolocation = { Options, getCurrentPosition, requestLocationPermission };
