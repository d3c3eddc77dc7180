/*
 * Shows the form for one traveller and saves it through a mutation. The route's item fills the
 * form at first; after that the fields live in local state until they are saved. Whether that item
 * has a hash decides between editing and adding, in the title as well as in the request. A success
 * closes the screen, while a failure shows the reason and keeps what was entered.
 */
import type { RouteProp } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { nameError } from '@/booking/model/nameError';
import { Traveler } from '@/booking/model/Traveler';
import { EditTravelerForm } from '@/booking/ui/travelers/EditTravelerForm';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { KeyboardDismissWithCallback } from '@/core/device/KeyboardDismissWithCallback';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { Space } from '@/ui/theme/theme';
import { useMutateTraveler } from '../../data/travelers/savedTravelers';
import type { AccountRoutes } from '../../routes';
import { FormFrame } from '../FormFrame';

const { alerts, profile } = LocalizedStrings;
const texts = profile.travelers;

const recordSave = (parameters?: { reason: string }, result?: string) =>
	AnalyticsHelper.addTapButtonEvent('save', 'EditTraveler', parameters, result);

/** Adds a saved traveller or changes one. */
export function EditTraveler({
	route: { params },
}: {
	route: RouteProp<AccountRoutes, 'EditTraveler'>;
}) {
	const hash = params?.item?.hash;
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const { mutate, isPending } = useMutateTraveler('edit');
	// The item is read at the first render only, so a later change of the params doesn't overwrite
	// what the user has typed.
	const [traveler, setTraveler] = useState<Traveler>(params?.item ?? {});
	/** Whether anything has changed since the form was opened or last refused. */
	const [isChanged, setChanged] = useState(false);
	// A second tap can arrive before the button is disabled or while the screen closes.
	const isSaving = useRef(false);
	useCloseOnSignOut();

	const title = hash ? texts.titleEdit : texts.titleNew;
	useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

	const didUpdate = (fields: Partial<Traveler>) => {
		// Merges into the latest state instead of the rendered one. Two updates before the next
		// render, say a first name and then a birthday, are both kept.
		setTraveler((now) => ({ ...now, ...fields }));
		setChanged(true);
	};
	const save = () => {
		// A ref changes at once, whereas state would still show its old value to a second tap
		// before the next render.
		if (isSaving.current) return;
		isSaving.current = true;
		recordSave();
		// The converted traveller goes into the request but not back into the state.
		const saved = Traveler.asOnTicket(traveler);
		mutate(hash ? { type: 'edit', traveler: saved, hash } : { type: 'add', traveler: saved }, {
			onSuccess() {
				recordSave(undefined, 'ok');
				close();
			},
			onError(reason) {
				// Unlocks saving after a failure. A success leaves the lock on, because the screen
				// is closing.
				isSaving.current = false;
				// Disables the button until a field changes, so the refused data isn't simply sent
				// again.
				setChanged(false);
				const message = Router.printableErrorMessage(reason);
				showOutcome(() => AlertHelper.showInfo(alerts.error, message));
				AnalyticsHelper.handleError('RequestType.USER_PROFILE_TRAVELERS_EDIT', reason);
				recordSave({ reason: reason.message }, 'fail');
			},
		});
	};

	return (
		<FormFrame
			button={
				<Button
					disablePressAnimation
					disabled={!isChanged || !Traveler.isValid(traveler) || isPending}
					onPress={() => KeyboardDismissWithCallback(save)}
					style={ButtonShape.big}
					text={texts.form.save}
				>
					{isPending && <ActivityIndicator />}
				</Button>
			}
		>
			<EditTravelerForm
				didUpdate={didUpdate}
				nameError={nameError}
				style={styles.form}
				traveler={traveler}
			/>
		</FormFrame>
	);
}

const styles = StyleSheet.create({ form: { padding: Space.l } });
