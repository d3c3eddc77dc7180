import { Hono } from 'hono';
import { html } from 'hono/html';
import { standInPage } from '../pages';

/** What the traveller has told the bank, by the booking's job. */
export const bankAnswers = new Map<string, string>();

/** The page on which a bank asks who pays. It comes from outside, so it knows the app only by one word. */
export const bank = new Hono()
	.get('/:job', (context) =>
		context.html(
			standInPage('Is it you who pays?', [
				html`<form method="post">
<button name="answer" value="yes">Yes, it is me</button>
<button name="answer" value="no">No</button>
</form>`,
			]),
		),
	)
	.post('/:job', async (context) => {
		const { answer } = await context.req.parseBody();
		bankAnswers.set(context.req.param('job'), String(answer));
		return context.html(
			standInPage('Thank you', [
				html`Back to your booking.<script>
// Phones listen once the page has loaded; in a browser the app is the page around this one.
addEventListener('load', function () {
	setTimeout(function () {
		postMessage('3dsecure-finished', '*');
		if (parent !== window) parent.postMessage('3dsecure-finished', '*');
	}, 500);
});
</script>`,
			]),
		);
	});
