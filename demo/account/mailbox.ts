/*
 * Collects the mails that the demo's backend sends and shows them on a web page, since none is
 * really delivered. Other code calls `sendMail`; the `mailbox` routes render the list and run the
 * action behind a mail's button. Mails live only in this process's memory, so a restart empties
 * the mailbox. Links to the app work through the window that opened the page, where the script
 * looks for the phone.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { standInPage } from '../pages';

interface Mail {
	to: string;
	subject: string;
	text: string;
	/** The user types it into the app. */
	code?: string;
	/** A link that opens the app. */
	appLink?: string;
	/** The mail's button, which works once. */
	action?: { title: string; run: () => void };
}

/**
 * The oldest mails beyond this number are dropped, and their buttons stop working with them.
 */
const capacity = 100;
const mails: (Mail & { id: string })[] = [];

/** Puts the mail into the demo's mailbox, which everyone can read. */
export function sendMail(mail: Mail) {
	// The latest mail comes first, which the page relies on to show it opened. The random id lets
	// the button's form name its mail even after newer ones have moved it down.
	mails.unshift({ ...mail, id: crypto.randomUUID() });
	// Cutting the length drops the oldest mail: 101 become 100. Without `Math.min`, a shorter list
	// would be stretched with holes.
	mails.length = Math.min(mails.length, capacity);
}

/**
 * The `html` tag escapes the inserted values and prints nothing for undefined, so absent parts
 * leave no trace.
 */
const contentOf = ({ id, text, code, appLink, action }: (typeof mails)[number]) => html`
<p>${text}</p>
${code && html`<p class="code">${code}</p>`}
${appLink && html`<button data-link="${appLink}">Open the app</button>`}
${
	action &&
	html`<form method="post" action="/demo/mailbox/${id}"><button>${action.title}</button></form>`
}`;

/**
 * An empty `to` shows all mails; otherwise the address must match exactly, capitals included. The
 * page reloads whenever its window gets the focus, so that new mails appear.
 */
const page = (to: string) => html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Mailbox</title>
<style>
:root { color-scheme: light dark; font: 15px/1.5 system-ui, sans-serif; }
body { max-width: 44rem; margin: 0 auto; padding: 1.5rem 1rem; }
details { border-top: 1px solid #8885; }
summary { display: grid; grid-template-columns: 1fr auto; gap: 0 1rem; padding: .75rem .25rem; cursor: pointer; }
summary b { grid-column: 1 / 3; }
summary span { opacity: .7; }
details > div { padding: 0 .25rem 1rem; }
.code { font: 600 2rem/1 ui-monospace, monospace; letter-spacing: .2em; }
button { padding: .6rem 1.25rem; border: 0; border-radius: 8px; background: #2268c7; color: #fff; font: inherit; cursor: pointer; }
</style>
</head>
<body>
<h1>Mailbox</h1>
<p>All e-mails of the app's backend arrive here, regardless of their address.</p>
${mails
	.filter((mail) => !to || mail.to === to)
	.map(
		(mail, place) => html`<details ${place === 0 ? 'open' : ''}>
<summary><b>${mail.subject}</b><span>Tarvolin</span><span>to ${mail.to}</span></summary>
<div>${contentOf(mail)}</div>
</details>`,
	)}
<script>
// Opened from the panel, this window finds the phone in its opener.
addEventListener('click', ({ target }) => {
	const { link } = target.dataset;
	if (!link) return;
	const phone = opener && opener.frames[0] && opener.frames[0].device;
	if (phone) phone.events.linkOpened.emit(link);
	else alert('This works in the mailbox that the panel beside the phone opens.');
});
addEventListener('focus', () => location.reload());
</script>
</body>
</html>`;

export const mailbox = new Hono()
	/** `?to=` filters by address. */
	.get('/', (context) => context.html(page(context.req.query('to') ?? '')))
	.post('/:id', (context) => {
		const mail = mails.find(({ id }) => id === context.req.param('id'));
		// Also reached when the page is older than the list and the mail has since been dropped.
		if (!mail?.action) return context.notFound();
		mail.action.run();
		return context.html(standInPage('Thank you', ['You can go back to the app.']));
	});
