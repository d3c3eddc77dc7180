/**
 * What phones give every control and browsers don't. Small ones are tapped a finger's width around
 * them: `hitSlop` does nothing here. Two quick taps mark no text. And keys press those that the browser
 * has no element of its own for.
 */

// The widgets' own elements, not the pins of maps: those lie too close together.
const tapped = `:is(${['button', 'checkbox', 'radio', 'tab', 'link']
	.map((role) => `[role=${role}]`)
	.join()}):is(div, button, a)[class^=css-]:not([aria-disabled=true])`;

const style = document.createElement('style');
// The room around a control lies beneath its neighbours: what is seen there is theirs. A control
// within another one takes its room from that one.
style.textContent = `
	${tapped} {
		z-index: auto;
	}
	${tapped} ${tapped} {
		z-index: 0;
	}
	${tapped}::before {
		content: '';
		inset: min(0px, (100% - 44px) / 2);
		position: absolute;
		z-index: -1;
	}
	input[role=switch] {
		height: max(100%, 44px) !important;
		top: min(0px, (100% - 44px) / 2) !important;
	}
	#root {
		-webkit-user-select: none;
		user-select: none;
	}
	#root :is(input, textarea) {
		-webkit-user-select: text;
		user-select: text;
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
