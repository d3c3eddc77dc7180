/**
 * Builds the HTML page that a web view shows for the captcha. The page answers through
 * `window.ReactNativeWebView.postMessage` with a token or a fixed message, so a receiver must
 * compare the text with `captchaMessages` before using it as a token. With a site key, the
 * reCAPTCHA script calls the functions named in the `data-` attributes; without one, buttons post
 * the messages.
 */
type CaptchaPage = {
	/** If empty, the page has the demo's buttons instead of the captcha. */
	siteKey: string;
	languageCode: string;
	cancelButtonText: string;
};

/**
 * A single pass replaces all five characters, so the ampersands it inserts aren't escaped again.
 * Quotes are included because the site key stands inside an attribute.
 */
const escapeMarkup = (text: string) =>
	text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** Messages that the page posts instead of a token. */
export const captchaMessages = { cancelled: 'cancel', expired: 'expired', failed: 'error' };

const { cancelled, expired, failed } = captchaMessages;

/**
 * Only the label is escaped. The message lands in a quoted script string as it is, so it must be a
 * constant without quotes.
 */
const button = (message: string, label: string) =>
	`<button onclick="say('${message}')">${escapeMarkup(label)}</button>`;

/** The web page with the captcha. It posts a token or one of `captchaMessages`. */
export function captchaPage({ siteKey, languageCode, cancelButtonText }: CaptchaPage) {
	const service = `https://www.google.com/recaptcha/api.js?explicit&hl=${encodeURIComponent(languageCode)}`;
	// The `data-` attributes refer to `say`, `expire` and `fail` by name, so these must stay
	// global functions.
	return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html { background: transparent; }
body { margin: 0; padding: 48px 12px; font: 500 15px/1.4 Roboto, system-ui, sans-serif; text-align: center; }
main { display: inline-block; padding: 20px; border-radius: 12px; background: #fff; color: #062543; }
button { display: block; box-sizing: border-box; width: 100%; min-height: 44px; margin-top: 12px; border: 0; border-radius: 8px; background: #f4f4f4; color: #505050; font: inherit; }
/* The service adds the captcha to the body, on an overlay of its own. */
body > div { top: 12px !important; }
body > div > div:first-child { background: transparent !important; }
</style>
<script>
function say(text) { window.ReactNativeWebView.postMessage(text); }
function expire() { say('${expired}'); }
function fail() { say('${failed}'); }
</script>
${siteKey && `<script src="${service}" async defer></script>`}
</head>
<body>
<main>
${
	siteKey
		? `<div class="g-recaptcha" data-sitekey="${escapeMarkup(siteKey)}" data-callback="say" data-expired-callback="expire" data-error-callback="fail"></div>`
		: `Are you a person?${button('demo-captcha-token', 'Solve')}${button(expired, 'Expire')}${button(failed, 'Error')}`
}
${button(cancelled, cancelButtonText)}
</main>
</body>
</html>`;
}
