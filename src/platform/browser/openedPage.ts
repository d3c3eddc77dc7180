import { create } from 'zustand';

export type OpenedPage = { readonly url: string; readonly close: () => void };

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
