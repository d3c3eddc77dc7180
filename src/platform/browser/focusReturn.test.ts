import { fireEvent } from '@testing-library/react';
import './focusReturn';

const addButton = () => document.body.appendChild(document.createElement('button'));

test('after a screen has closed, Tab goes on from where it was opened', () => {
	const opener = addButton();
	const closing = addButton();
	opener.focus();
	closing.focus();
	closing.remove();
	fireEvent.keyDown(document.body, { key: 'Tab' });
	expect(document.activeElement).toBe(opener);
	// Somebody has tapped beside all controls.
	opener.blur();
	fireEvent.keyDown(document.body, { key: 'Tab' });
	expect(document.activeElement).toBe(document.body);
});
