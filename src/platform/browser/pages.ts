import { create } from 'zustand';

type OpenedPage = { readonly url: string; readonly close: () => void };

/** The page that lies over the app, if any. */
export const useOpenedPage = create<{ readonly page: OpenedPage | null }>(() => ({ page: null }));

/** Completes when the page is closed, or when another one takes its place. */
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

/** A link from outside must not run a script in the page: only well-known kinds are opened. */
export function openTab(url: string) {
	if (!openable.test(url)) throw new Error(`No app opens ${url.split(':')[0]} links.`);
	const anchor = document.createElement('a');
	anchor.href = url;
	anchor.target = '_blank';
	anchor.rel = 'noopener noreferrer';
	anchor.click();
}
