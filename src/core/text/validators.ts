/** A name as airlines take it: Latin letters and blanks. */
export const nameValidator = (text: string) => /^[A-Za-z ]{2,30}$/.test(text.trim());

/** Also for a name that has only been begun, or that not everybody has. */
export const fitsTicket = (text: string) => /^[A-Za-z ]{0,30}$/.test(text.trim());

/** Slips that would send a booking's confirmation to nobody. */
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
		/^[A-Za-z0-9._+-]+@[A-Za-z0-9.-]+\.[A-Za-z]+$/.test(text) &&
		!MISTYPED_ENDINGS.some((ending) => text.toLowerCase().endsWith(ending))
	);
}

export const basicPhoneNumberValidator = (text: string) => /^[^A-Za-z]+$/.test(text.trim());
