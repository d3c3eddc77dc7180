import { buildFlightURL } from '@/core/links/buildFlightURL';
import { backendAddress } from './backendAddress';
import { buildUrl } from './buildUrl';
import { defaultHeaders } from './defaultHeaders';
import { encodeData } from './encodeData';
import { getURL } from './getURL';
import { printableErrorMessage } from './printableErrorMessage';
import { request, requestRedirect, waitForSignIn } from './request';
import { requestJSON } from './requestJSON';
import { requestMainWebsite } from './requestMainWebsite';
import { requestURL } from './requestURL';
import { setUser } from './validateAuthenticatedResponse';

/** The one way to the backend. */
export const Router = {
	setUser,
	waitForSignIn,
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
