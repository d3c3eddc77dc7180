import { Hono } from 'hono';
import { html } from 'hono/html';
import { standInPage } from '../pages';

/** The traveller's answer to the bank, by job id. */
export const bankAnswers = new Map<string, string>();

/** The page on which a bank asks for confirmation. It sends the app only its final message. */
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
// Phones add their listener once the page has loaded; in browsers, the app is the parent page.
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
