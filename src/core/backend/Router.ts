import { buildFlightURL } from '@/core/links/buildFlightURL';
import { backendAddress } from './backendAddress';
import { printableErrorMessage } from './backendErrors';
import { buildUrl, encodeData } from './encodeData';
import { getURL, request, requestRedirect } from './request';
import { requestJSON, setUser } from './requestJSON';
import { defaultHeaders, requestMainWebsite, requestURL } from './requestURL';
import { cancelHandOver, handOverSession } from './sessionHandOver';

/** The one way to the backend. */
export const Router = {
	setUser,
	handOverSession,
	cancelHandOver,
	request,
	requestJSON,
	requestRedirect,
	requestURL,
	requestMainWebsite,
	getURL,
	buildUrl,
	buildFlightURL,
	encodeData,
	defaultHeaders,
	backendAddress,
	/** The app's own web pictures come from the same server. */
	cdnAddress: backendAddress,
	printableErrorMessage,
};
