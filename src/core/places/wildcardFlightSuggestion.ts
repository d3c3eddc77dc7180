import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { FlightSuggestion } from './FlightSuggestion';

const { flightWildcardName, flightWildcardCode } = LocalizedStrings.suggestions;

/** The destination of those who only want to get away. */
export const wildcardFlightSuggestion = {
	title: flightWildcardName,
	subtitle: '',
	image: '/img/flights/world.svg',
	code: flightWildcardCode,
	_slug: 'anywhere',
} satisfies FlightSuggestion;

/** The code is a word of the app's language, and a stored place may keep it from another one. */
export const isAnywhere = ({ code, _slug }: Pick<FlightSuggestion, 'code' | '_slug'>) =>
	_slug === wildcardFlightSuggestion._slug || code === flightWildcardCode;
