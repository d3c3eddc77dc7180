interface Wanted {
	/** An address that may say how large its picture is: "…?width=400&height=200". */
	image?: string | null;
	desiredHeight: number;
	/** For a picture that doesn't say how wide it is. */
	desiredWidth: number;
}

/** How large to draw a picture, and where to get it in twice that size and no larger. */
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
