import { journal } from '../journal';
import { askPerson } from './askPerson';

/** Shows a plain alert of the system, outside the app's own popups. */
export function systemAlert(title: string, message?: string) {
	journal.write('systemAlert', 'show', { title, message });
	askPerson(title, [message], ['OK']);
}
