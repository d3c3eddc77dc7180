import { Constants } from '@/core/constants/Constants';
import { stripTags } from '@/core/text/markup';
import type { NewsletterItem } from './NewsletterItem';

const highlightNumbers = [1, 2, 3, 4] as const;
const entryNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** Converts the catalogue's "\n" to line breaks and removes its markup. */
export const cleanText = (text: string | null | undefined) =>
	stripTags((text ?? '').replaceAll('\\n', '\n')).trim();

/** Pictures with a caption; a picture or caption alone is left out. */
export const highlightsOf = (item: NewsletterItem) =>
	highlightNumbers.flatMap((number) => {
		const image = item[`section_Image_${number}`];
		const text = cleanText(item[`section_Para_${number}`]);
		return image && text ? [{ image, text }] : [];
	});

/** The items of a listicle. */
export const entriesOf = (item: NewsletterItem) =>
	entryNumbers.flatMap((number) => {
		const title = item[`item${number}_header`];
		const text = cleanText(item[`item${number}_description`]);
		return title && text ? [{ icon: item[`item${number}_icon`], title, text }] : [];
	});

/** Where the user would leave from. */
export interface Origin {
	/** Of an airport or a city. */
	code: string;
	city: string;
}

export interface Destination {
	/** Undefined if there is no place to search for. */
	code?: string;
	name: string;
	/** The numeric id of the city in hotel searches. */
	cityId?: string;
}

/** The destination of articles that fit any place. */
export const ANYWHERE = 'ANY';

/** Users who live at the article's destination get another one. A city may have several codes. */
export function destinationOf(item: NewsletterItem, origin: Origin): Destination {
	const isHome = origin.code === item.airport_Id || origin.city === item.city_Name;
	const [code, name, cityId] = isHome
		? [item.airport_Id_2, item.city_Name_2, item.city_Id_2]
		: [item.airport_Id, item.city_Name, item.city_Id];
	return { code: code || undefined, name: name || code || '', cityId: cityId || undefined };
}

/** The place for a hotel search; undefined for "anywhere" and for cities without an id. */
export const hotelPlaceOf = ({ code, cityId = '' }: Destination) =>
	code !== ANYWHERE && /^\d+$/.test(cityId) ? { city_id: Number(cityId) } : undefined;

const ownLink = (...segments: string[]) =>
	Constants.TARVOLIN_CUSTOM_PREFIX + segments.map(encodeURIComponent).join('/');

/** A one-way search; without a destination it searches everywhere. */
export const flightLink = (from: string, to: string | undefined, departureDate: string) =>
	ownLink('flights', from, ...(to ? [to] : []), departureDate);

export const hotelLink = (
	cityId: string,
	cityName: string,
	stay: { departureDate: string; returnDate: string },
) => ownLink('hotels', cityId, cityName.replaceAll(' ', '-'), stay.departureDate, stay.returnDate);
