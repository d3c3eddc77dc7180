/**
 * What phones give every control and browsers don't. Small ones are tapped a finger's width around
 * them: `hitSlop` does nothing here. And keys press those that the browser has no element of its own for.
 */

const tapped = ['button', 'checkbox', 'radio', 'tab', 'link']
	.map((role) => `:is(button, div, a)[role=${role}]:not([aria-disabled=true])`)
	.join();

const style = document.createElement('style');
style.textContent = `
	:is(${tapped})::before {
		content: '';
		inset: min(0px, (100% - 44px) / 2);
		position: absolute;
	}
	input[role=switch] {
		height: max(100%, 44px) !important;
		top: min(0px, (100% - 44px) / 2) !important;
	}`;
document.head.append(style);

const pressed: Record<string, string> = {
	' ': '[role=checkbox], [role=radio], [role=tab]',
	Enter: '[role=link]:not(a)',
};

document.addEventListener(
	'keydown',
	(event) => {
		const { key, repeat, target } = event;
		const controls = pressed[key];
		if (repeat || !controls || !(target instanceof HTMLElement) || !target.matches(controls))
			return;
		event.preventDefault();
		target.click();
	},
	// The widgets keep the keys that they know from the document.
	true,
);
