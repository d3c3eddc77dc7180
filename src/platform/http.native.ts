/*
 * On phones, requests go through `sendRequest` with nothing added.
 */
import type { Http } from './contracts/Http';
import { sendRequest } from './sendRequest';

export const http: Http = { send: sendRequest };
