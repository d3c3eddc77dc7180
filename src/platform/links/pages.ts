import { create } from 'zustand';

type OpenedPage = { readonly url: string; readonly close: () => void };

/** The page that is open over the app, if any. */
export const useOpenedPage = create<{ readonly page: OpenedPage | null }>(() => ({ page: null }));

/** Resolves when the page is closed or replaced by another one. */
export function openPage(url: string): Promise<void> {
	useOpenedPage.getState().page?.close();
	return new Promise((resolve) => {
		const close = () => {
			useOpenedPage.setState({ page: null });
			resolve();
		};
		useOpenedPage.setState({ page: { url, close } });
	});
}

const openable = /^(https?|mailto|tel|sms|geo|maps):/i;

/** Opens only known kinds of links, since a link from outside could run a script in the page. */
export function openTab(url: string) {
	if (!openable.test(url)) throw new Error(`No app opens ${url.split(':')[0]} links.`);
	const anchor = document.createElement('a');
	anchor.href = url;
	// The tab of a letter would stay empty.
	if (!/^mailto:/i.test(url)) anchor.target = '_blank';
	anchor.rel = 'noopener noreferrer';
	anchor.click();
}
