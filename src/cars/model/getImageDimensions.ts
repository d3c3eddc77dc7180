interface Wanted {
	/** A URL that may contain the size of the picture: "…?width=400&height=200". */
	image?: string | null;
	desiredHeight: number;
	/** Used if the URL doesn't contain a width. */
	desiredWidth: number;
}

/** The size of a picture on the screen, and its URL for twice that size. */
export function getImageDimensions({ image, desiredHeight, desiredWidth }: Wanted) {
	const [base, query] = (image ?? '').split('?', 2);
	const params = new URLSearchParams(query);
	const side = (name: string) => Number.parseInt(params.get(name) ?? '', 10);
	const ratio = side('width') / side('height');
	if (!(ratio > 0 && ratio < Number.POSITIVE_INFINITY)) {
		return { height: desiredHeight, width: desiredWidth, source: image || undefined };
	}
	const height = Math.round(desiredHeight);
	const width = Math.round(ratio * desiredHeight);
	params.set('width', String(2 * width));
	params.set('height', String(2 * height));
	return { height, width, source: `${base}?${params}` };
}
