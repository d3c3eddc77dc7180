/*
 * Puts the phone and its panel side by side in the page, and fills the panel anew each time that
 * the app starts in the frame.
 */
import './panel.css';
import { controls } from './controls';
import { element } from './element';
import { faults } from './faults';
import { game } from './game';
import { home } from './home';
import { journalView } from './journalView';
import { accounts, creatorProgramme, outcomes } from './outcomes';
import { Phone } from './Phone';

const panel = element('aside', { 'aria-label': 'Device panel' });

const phone = new Phone(async (device) => {
	// The arguments are awaited first, so the old panel stays visible until the backend has
	// answered. The callback may use phone, since it runs only after the frame has loaded.
	panel.replaceChildren(
		...controls(device, phone),
		home(device, phone),
		await game(device),
		accounts(),
		outcomes(),
		creatorProgramme(phone),
		await faults(),
		journalView(device),
	);
});

document.body.append(phone.view, panel);
