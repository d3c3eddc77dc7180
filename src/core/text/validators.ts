import { ticketName } from './ticketName';

/** Whether a ticket can be issued with this name: at least two letters, all of them Latin. */
export const nameValidator = (text: string) => /^[A-Za-z ]{2,}$/.test(ticketName(text));

/** Like `nameValidator`, but also accepts an incomplete or missing name. */
export const fitsTicket = (text: string) => /^[A-Za-z ]*$/.test(ticketName(text));

/** Common typing errors, with which a booking's confirmation wouldn't arrive. */
const MISTYPED_ENDINGS = [
	'@gamil.com',
	'@gmial.com',
	'@gmai.com',
	'@gmail.co',
	'@gmail.comm',
	'@hotmai.com',
	'@hotmial.com',
	'@yaho.com',
	'@yahoo.co',
	'@outlok.com',
	'.com.con',
	'.con',
];

export function emailValidator(text?: string | null, optional = true) {
	if (!text) return optional;
	return (
		// Before the "@", all that browsers accept.
		/^[\w.!#$%&'*+/=?^`{|}~-]+@[A-Za-z0-9.-]+\.[A-Za-z]+$/.test(text) &&
		!MISTYPED_ENDINGS.some((ending) => text.toLowerCase().endsWith(ending))
	);
}

export const basicPhoneNumberValidator = (text: string) => /^[^A-Za-z]+$/.test(text.trim());
