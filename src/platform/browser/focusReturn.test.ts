/*
 * Loads the focus listeners and checks where Tab leads once no control has the focus.
 */
import { fireEvent } from '@testing-library/react';
import './focusReturn';

const addButton = () => document.body.appendChild(document.createElement('button'));

test('after a screen closes, Tab returns to the control that opened it', () => {
	const opener = addButton();
	const closing = addButton();
	opener.focus();
	closing.focus();
	closing.remove();
	fireEvent.keyDown(document.body, { key: 'Tab' });
	expect(document.activeElement).toBe(opener);
	// The user taps outside of all controls.
	opener.blur();
	// The opener is still in the page, so the focus doesn't count as lost and Tab leaves it alone.
	fireEvent.keyDown(document.body, { key: 'Tab' });
	expect(document.activeElement).toBe(document.body);
});
