import { askPerson } from './askPerson';
import { journal } from './journal';

/** Shows a plain alert of the system, outside the app's own popups. */
export function systemAlert(title: string, message?: string) {
	journal.write('systemAlert', 'show', { title, message });
	askPerson(title, [message], ['OK']);
}
