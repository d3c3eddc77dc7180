import { buildFlightURL } from '@/core/links/buildFlightURL';
import { backendAddress } from './backendAddress';
import { printableErrorMessage } from './backendErrors';
import { buildUrl, encodeData } from './encodeData';
import { getURL, request, requestRedirect } from './request';
import { requestJSON, setUser } from './requestJSON';
import { defaultHeaders, requestMainWebsite, requestURL } from './requestURL';
import { cancelHandOver, handOverSession, holdRequests } from './sessionHandOver';

/** Sends requests to the backend. */
export const Router = {
	setUser,
	handOverSession,
	cancelHandOver,
	holdRequests,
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
	/** The image server has the same address as the backend. */
	cdnAddress: backendAddress,
	printableErrorMessage,
};
