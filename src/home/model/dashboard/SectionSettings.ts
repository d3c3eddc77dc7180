import type { FormRecord } from '@/core/backend/encodeData';
import { fieldsOf, numberOf, textOf } from '@/core/backend/sentValues';
import { isFlag, isList, isRecord } from '@/core/storage/setting';

/** A remotely configured page of the large banner. */
export interface ExtraPage {
	title?: string;
	description?: string;
	buttonTitle?: string;
	buttonUrl?: string;
	theme?: string;
}

/** The remote settings of a section, which has its own defaults for missing ones. */
export type SectionSettings = ReturnType<typeof readSettings>;

/** Values of the wrong type count as missing. */
export function readSettings(sent: unknown) {
	const props = fieldsOf(sent);
	return {
		/** Sent with the section's own request. */
		queryParams: checked(props.queryParams, isRecord<FormRecord>()),
		maxItems: numberOf(props.maxItems),
		maxGroupedRows: numberOf(props.maxGroupedRows),
		/** Milliseconds, as `autoscrollInterval`. */
		storyDuration: numberOf(props.storyDuration),
		autoscrollInterval: numberOf(props.autoscrollInterval),
		/** Names of the cards in the news section. */
		data: checked(props.data, isList<string>()),
		extraPages: checked(props.extraPages, isList())?.flatMap(readPage),
		showCashback: checked(props.showCashback, isFlag),
	};
}

function readPage(sent: unknown): ExtraPage[] {
	const fields = fieldsOf(sent);
	const page = {
		title: textOf(fields.title),
		description: textOf(fields.description),
		buttonTitle: textOf(fields.buttonTitle),
		buttonUrl: textOf(fields.buttonUrl),
		theme: textOf(fields.theme),
	};
	return page.title || page.description || page.buttonTitle ? [page] : [];
}

const checked = <Value>(value: unknown, isValue: (value: unknown) => value is Value) =>
	isValue(value) ? value : undefined;
