/**
 * Gives controls in browsers what they have on phones: a touch area of at least 44 points
 * (`hitSlop` has no effect here), no text selection by a double tap, and keys for controls that
 * aren't native elements.
 */

// Only elements of react-native-web. Map markers are too close together for larger touch areas.
const tapped = `:is(${['button', 'checkbox', 'radio', 'tab', 'link']
	.map((role) => `[role=${role}]`)
	.join()}):is(div, button, a)[class^=css-]:not([aria-disabled=true])`;

const style = document.createElement('style');
// The touch area lies beneath neighbouring controls. A control inside another one is above the
// outer one's area.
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

// While people compose a word, in Japanese for example, its keys choose among suggestions. In Safari
// the last key comes after the word, and only its code tells.
window.addEventListener(
	'keydown',
	(event) => {
		if (event.isComposing || event.keyCode === 229) event.stopPropagation();
	},
	true,
);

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
	// Capturing, since react-native-web handles its own keys on the document.
	true,
);
