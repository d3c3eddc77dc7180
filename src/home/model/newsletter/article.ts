import { Constants } from '@/core/constants/Constants';
import { stripTags } from '@/core/text/markup';
import type { NewsletterItem } from './NewsletterItem';

const highlightNumbers = [1, 2, 3, 4] as const;
const entryNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** The catalogue writes line breaks as "\n" and marks up some words. */
export const cleanText = (text: string | null | undefined) =>
	stripTags((text ?? '').replaceAll('\\n', '\n')).trim();

/** Pictures with a text below; one without the other is left out. */
export const highlightsOf = (item: NewsletterItem) =>
	highlightNumbers.flatMap((number) => {
		const image = item[`section_Image_${number}`];
		const text = cleanText(item[`section_Para_${number}`]);
		return image && text ? [{ image, text }] : [];
	});

/** What the article counts up. */
export const entriesOf = (item: NewsletterItem) =>
	entryNumbers.flatMap((number) => {
		const title = item[`item${number}_header`];
		const text = cleanText(item[`item${number}_description`]);
		return title && text ? [{ icon: item[`item${number}_icon`], title, text }] : [];
	});

/** Where the reader would leave from. */
export interface Origin {
	/** Of an airport or a city. */
	code: string;
	city: string;
}

export interface Destination {
	/** Absent: nothing to search for. */
	code?: string;
	name: string;
	/** Of the city in hotel searches, in digits. */
	cityId?: string;
}

/** Stands for a destination in articles that suit any place. */
export const ANYWHERE = 'ANY';

/** Readers who live where the article leads are offered another place. A city may have several codes. */
export function destinationOf(item: NewsletterItem, origin: Origin): Destination {
	const isHome = origin.code === item.airport_Id || origin.city === item.city_Name;
	const [code, name, cityId] = isHome
		? [item.airport_Id_2, item.city_Name_2, item.city_Id_2]
		: [item.airport_Id, item.city_Name, item.city_Id];
	return { code: code || undefined, name: name || code || '', cityId: cityId || undefined };
}

/** What hotels are searched by; nothing for an article about anywhere, or without a number for its city. */
export const hotelPlaceOf = ({ code, cityId = '' }: Destination) =>
	code !== ANYWHERE && /^\d+$/.test(cityId) ? { city_id: Number(cityId) } : undefined;

const ownLink = (...segments: string[]) =>
	Constants.TARVOLIN_CUSTOM_PREFIX + segments.map(encodeURIComponent).join('/');

/** One way; without a destination it leads to all places that can be flown to. */
export const flightLink = (from: string, to: string | undefined, departureDate: string) =>
	ownLink('flights', from, ...(to ? [to] : []), departureDate);

export const hotelLink = (
	cityId: string,
	cityName: string,
	stay: { departureDate: string; returnDate: string },
) => ownLink('hotels', cityId, cityName.replaceAll(' ', '-'), stay.departureDate, stay.returnDate);
