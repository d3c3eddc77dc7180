/*
 * Lists sample popups as buttons, so that alerts, sheets, a notice and selection dialogs can be
 * opened by hand. A table pairs a button's text with a function that opens one popup, and the
 * component turns the entries into buttons in the order they are written. Nothing opens while
 * rendering: the calls wait inside the functions until a tap.
 */
import { Text } from 'react-native';
import { Passengers } from '@/core/passengers/Passengers';
import { Button, ButtonShape } from '../buttons/Button';
import { showNotice } from '../notices/showNotice';
import { AlertHelper, ModalHelper } from '../popups/AlertHelper';
import { Sheet, showSheet, showTallSheet } from '../popups/Sheet';
import { Spinner } from '../screen/Spinner';
import { Roles, Space, Typography, useTheme } from '../theme/theme';
import { showRoomAndGuestNumberSelection } from '../travelers/RoomAndGuestNumberSelection';
import { showTravelersClassSelection } from '../travelers/TravelersClassSelection';
import { Section } from './Section';

/**
 * A component of its own because the theme comes from a hook, while `sheet` is built once as the
 * module loads. 90 sentences of 25 characters make 2250.
 */
const Filler = () => (
	<Text style={[Typography.body2, { color: Roles[useTheme()].text, padding: Space.l }]}>
		{'The fare can be changed. '.repeat(90)}
	</Text>
);

const sheet = (
	<Sheet
		foot={
			<Button
				onPress={AlertHelper.dismiss}
				style={[ButtonShape.big, { margin: Space.l }]}
				text="Done"
			/>
		}
		title="Conditions"
	>
		<Filler />
	</Sheet>
);

const popups: Record<string, () => void> = {
	Information: () =>
		AlertHelper.showInfo(
			'Taxes & Fees',
			'Paid <b>at the hotel</b>:<ul><li>City tax, <i>per night</i></li><li>Resort fee</li></ul>',
		),
	Question: () => AlertHelper.showOkCancel('Log out?', 'You can always come back.', {}),
	// Besides the texts only a button title is passed, so confirming runs no handler from here.
	Destructive: () =>
		AlertHelper.showOkDestructiveCancel('Delete account?', 'Your travel credit will be lost.', {
			okButtonTitle: 'Delete',
		}),
	'Long text': () => AlertHelper.showInfo('Conditions', 'The fare can be changed. '.repeat(90)),
	Notice: () => showNotice('You will hear from us when the price changes.'),
	Sheet: () => showSheet(sheet),
	'Tall sheet': () => showTallSheet(sheet),
	'Full screen': () => ModalHelper.show('Verify your card', <Spinner />),
	Travelers: () => showTravelersClassSelection({ onDone: () => {} }),
	Rooms: () =>
		showRoomAndGuestNumberSelection({
			numberOfRooms: 1,
			onDone: () => {},
			passengers: new Passengers(2),
		}),
};

/**
 * The name is both React key and visible text, so it has to be unique.
 */
export const Popups = () => (
	<Section title="Popups">
		{Object.entries(popups).map(([name, open]) => (
			<Button key={name} isPrimary={false} onPress={open} style={ButtonShape.normal} text={name} />
		))}
	</Section>
);
