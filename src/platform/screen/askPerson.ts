/**
 * Builds a modal question from plain page elements with inline styles, and adds it at the end of
 * the body. The promise stays pending until an answer is pressed, since the buttons are the only
 * thing here that resolves it.
 */
const styles = {
	shade:
		'position:fixed;inset:0;z-index:2147483000;display:flex;align-items:center;justify-content:center;background:#0008;font:16px/1.4 system-ui,sans-serif',
	box: 'box-sizing:border-box;max-width:320px;width:85%;padding:20px;border-radius:16px;background:#fff;color:#111;overflow-wrap:anywhere',
	title: 'margin:0 0 8px;font-size:18px;font-weight:600',
	line: 'margin:0 0 8px;white-space:pre-line',
	buttons: 'display:flex;justify-content:flex-end;flex-wrap:wrap;gap:8px;margin-top:16px',
	button:
		'min-height:44px;padding:0 16px;border:0;border-radius:22px;background:#e8eefc;color:#0b3bb3;font:inherit;font-weight:600;cursor:pointer',
};

/**
 * The text is set as `textContent`, so markup in a title, line or answer shows as plain
 * characters.
 */
const element = (tag: string, style: string, text = '') => {
	const made = document.createElement(tag);
	made.style.cssText = style;
	made.textContent = text;
	return made;
};

/** Shows a dialog that the phone's system would show. Resolves with the pressed answer. */
export function askPerson<Answer extends string>(
	title: string,
	lines: readonly (string | undefined)[],
	answers: readonly Answer[],
): Promise<Answer> {
	return new Promise((resolve) => {
		const shade = element('div', styles.shade);
		const box = element('div', styles.box);
		box.setAttribute('role', 'alertdialog');
		box.setAttribute('aria-modal', 'true');
		box.setAttribute('aria-label', title);
		box.append(element('h2', styles.title, title));
		// Skips undefined and empty lines, which would otherwise leave a paragraph's margin
		// behind.
		for (const line of lines) if (line) box.append(element('p', styles.line, line));
		const buttons = element('div', styles.buttons);
		for (const answer of answers) {
			const button = element('button', styles.button, answer);
			button.addEventListener('click', () => {
				shade.remove();
				resolve(answer);
			});
			buttons.append(button);
		}
		box.append(buttons);
		shade.append(box);
		document.body.append(shade);
		// An element can only take the focus once it is in the document, so this comes last.
		// Without answers there is no button to find.
		buttons.querySelector('button')?.focus();
	});
}
