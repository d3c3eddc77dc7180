/*
 * Shows a wrapping row of buttons that open sample alerts, sheets, a full screen modal, two
 * selection dialogs and the app rating. The table at the top holds the calls, and the component
 * reads it in its written order, so a new popup needs just a new entry. The choices made in the
 * selection dialogs are dropped by empty callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Passengers } from '@/core/passengers/Passengers';
import { Button } from '../buttons/Button';
import { showRoomAndGuestNumberSelection } from '../guests/showRoomAndGuestNumberSelection';
import { AlertHelper } from '../popups/AlertHelper';
import { ModalHelper } from '../popups/ModalHelper';
import { SHEET_MODE, TALL_SHEET_MODE } from '../popups/sheetModes';
import { ReviewHelper } from '../review/ReviewHelper';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';
import { showTravelersClassSelection } from '../travellers/showTravelersClassSelection';
import { Sample, Section } from './Section';

/**
 * One element shared by three entries. It grows to fill a taller frame and is at least 280 high in
 * one that fits its content. Its colors are fixed, so it looks the same in both themes.
 */
const sheet = (
	<View style={{ backgroundColor: Colors.white, flexGrow: 1, minHeight: 280, padding: 24 }}>
		<Text style={{ color: Colors.marine, fontFamily: Fonts.medium }}>Anything can stand here.</Text>
	</View>
);

/**
 * A key is used three times: as React key, as button text and in the test ID. Renaming 'Tall
 * sheet' therefore also changes the ID `Gallery.popup.Tall sheet`.
 */
const popups: Record<string, () => void> = {
	Information: () => AlertHelper.showInfo('Success', 'The promotion code was added.'),
	'With markup': () =>
		AlertHelper.showInfo(
			'Taxes & Fees',
			'Paid <b>at the hotel</b>:<ul><li>City tax, <i>per night</i></li><li>Resort fee</li></ul>',
		),
	Question: () => AlertHelper.showOkCancel('Log out?', 'You can always come back.', {}),
	Destructive: () =>
		AlertHelper.showOkDestructiveCancel('Delete account?', 'Your travel credit will be lost.', {
			okButtonTitle: 'Delete',
		}),
	'Long text': () => AlertHelper.showInfo('Conditions', 'The fare can be changed. '.repeat(90)),
	Sheet: () => AlertHelper.showCustom(sheet, SHEET_MODE, true),
	'Tall sheet': () => AlertHelper.showCustom(sheet, TALL_SHEET_MODE, true),
	'Full screen': () => ModalHelper.show('Verify your card', sheet),
	Travelers: () => showTravelersClassSelection({ onDone: () => {} }),
	Rooms: () =>
		showRoomAndGuestNumberSelection({
			numberOfRooms: 1,
			onDone: () => {},
			passengers: new Passengers(2),
		}),
	// Takes no sample data, unlike the entries above: a tap calls the helper just as it is.
	Review: () => ReviewHelper.rateTheApp(),
};

export function PopupsSection() {
	return (
		<Section title="Popups">
			<Sample name="Tap to open">
				<View style={styles.buttons}>
					{Object.entries(popups).map(([name, open]) => (
						<Button
							key={name}
							isPrimary={false}
							onPress={open}
							style={styles.button}
							text={name}
							_testID={`Gallery.popup.${name}`}
						/>
					))}
				</View>
			</Sample>
		</Section>
	);
}

const styles = StyleSheet.create({
	buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
	button: { borderRadius: 4, height: 44 },
});
