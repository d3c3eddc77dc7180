/** An entry of the menu that a long press on the app's icon opens. */
export type QuickAction = {
	readonly type: string;
	readonly title: string;
	readonly subtitle?: string;
	readonly icon?: string;
	readonly userInfo: { readonly url: string };
};
