export type FrameMessage =
	| { readonly kind: 'message'; readonly text: string }
	| { readonly kind: 'link'; readonly url: string };

const asScript = (code: string) => `<script>${code.replace(/<(?=\/script)/gi, '<\\')}</script>`;

/** Lets the browser add whether the user has just touched the page. */
const options = `{ targetOrigin: '*', includeUserActivation: true }`;

/** The page's part of the message bridge, which web views on phones have built in. */
const bridge = `
	window.ReactNativeWebView = {
		postMessage: function (text) {
			parent.postMessage({ kind: 'message', text: String(text) }, ${options});
		},
	};
	addEventListener('message', function (event) {
		if (event.source === parent && event.data && event.data.kind === 'script') (0, eval)(event.data.script);
	});`;

const linkCatcher = `
	addEventListener('click', function (event) {
		var link = event.target instanceof Element && event.target.closest('a[href]');
		if (!link || link.getAttribute('href').charAt(0) === '#') return;
		event.preventDefault();
		parent.postMessage({ kind: 'link', url: link.href }, ${options});
	}, true);`;

type FramePage = {
	readonly html: string;
	readonly baseUrl?: string;
	readonly scriptBeforeLoad?: string;
	readonly catchesLinks: boolean;
	readonly isScrollable: boolean;
};

/** Inserts the bridge before all other scripts of the page. */
export function framePage({
	html,
	baseUrl,
	scriptBeforeLoad = '',
	catchesLinks,
	isScrollable,
}: FramePage): string {
	const head = [
		baseUrl ? `<base href="${baseUrl.replaceAll('"', '&quot;')}">` : '',
		asScript(bridge + (catchesLinks ? linkCatcher : '') + scriptBeforeLoad),
		isScrollable ? '' : '<style>html{overflow:hidden}</style>',
	].join('');
	const start = html.match(/^\s*<!doctype[^>]*>\s*(<html[^>]*>\s*)?(<head[^>]*>)?/i)?.[0] ?? '';
	return start + head + html.slice(start.length);
}
