import { decodeCharacterReferences, stripAnchors } from '@/core/text/markup';
import { inCapitals } from '@/l10n/Localization';
import type { CarBookInfo } from './CarBookInfo';

/** Points under a title, which the first ones do without. They hold markup. */
interface Clause {
	title?: string;
	points: readonly string[];
}

/** All that the traveller agrees to. */
export const conditionsOf = ({
	important_information,
	booking_conditions,
	policies,
}: CarBookInfo): Clause[] =>
	[
		{ points: important_information },
		{ points: booking_conditions },
		...policies.map(({ title, text }) => ({
			title: inCapitals(decodeCharacterReferences(stripAnchors(title))),
			points: text.split('<br><br>'),
		})),
	]
		.map((clause) => ({ ...clause, points: pointsOf(clause.points) }))
		.filter(({ points }) => points.length > 0);

/** Each once, and without what only other programs read in them. */
export const pointsOf = (texts: readonly string[]) => [
	...new Set(texts.map((text) => stripAnchors(text).trim()).filter(Boolean)),
];
