import { decodeCharacterReferences, stripAnchors } from '@/core/text/markup';
import { inCapitals } from '@/l10n/Localization';
import type { CarBookInfo } from './CarBookInfo';

/** Conditions with a title, which the first ones don't have. The texts contain HTML. */
interface Clause {
	title?: string;
	points: readonly string[];
}

/** All conditions that the traveller agrees to. */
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

/** Removes duplicates, empty texts, and anchors such as "#RULES#". */
export const pointsOf = (texts: readonly string[]) => [
	...new Set(texts.map((text) => stripAnchors(text).trim()).filter(Boolean)),
];
