const openable = /^(https?|mailto|tel|sms|geo|maps):/i;

/** A link from outside must not run a script in the page: only well-known kinds are opened. */
export function openTab(url: string) {
	if (!openable.test(url)) throw new Error(`No app opens ${url.split(':')[0]} links.`);
	const anchor = document.createElement('a');
	anchor.href = url;
	anchor.target = '_blank';
	anchor.rel = 'noopener noreferrer';
	anchor.click();
}
