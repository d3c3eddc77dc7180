/*
 * Lays out a loaded booking: a strip with its status, then the itinerary, with the contact details
 * as its header and the cancellation as its footer. It changes nothing itself. Taps go to the
 * callbacks of the parent, apart from calling the support number, and cancelling passes through a
 * question first. What is offered depends on the booking: the status decides about sending the
 * confirmation again, and two flags decide about cancelling.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { reportError } from '@/core/errors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { links } from '@/platform/links/links';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { FlightDetailsBody } from '@/ui/flights/itinerary/Itinerary';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { type FlightConfirmation, statusInWords } from '../../model/trips/FlightConfirmation';

const { alerts, flights } = LocalizedStrings;
const { confirmation: texts } = flights;
const ids = TestIDGenerator.FlightConfirmation;

interface Props {
	confirmation: FlightConfirmation;
	/** Absent if the booking has no web page. */
	onOpenPage?: () => void;
	onResend: () => void;
	onCancel: () => void;
}

/** Status, support contact and flights of a booking. */
export function FlightsConfirmationBody({ confirmation, onOpenPage, onResend, onCancel }: Props) {
	const styles = getStyles(useTheme());
	const { status, locator, phoneNumber, fareClass, passengers, trip } = confirmation;
	const isConfirmed = status === 'confirmed';
	// Built once and placed in one of two spots. A confirmed booking has the resend button beside
	// the locator, so the contact goes below; otherwise the contact takes the button's place.
	// Without a phone number this is `false`, which React renders as nothing.
	const support = phoneNumber !== undefined && <SupportContact phoneNumber={phoneNumber} />;
	// An unknown status hides the strip altogether. Any status other than `confirmed` gets the
	// colours of `waiting`, a cancelled booking included. Without `onOpenPage`, the locator stays
	// readable but its button is disabled.
	return (
		<View style={styles.screen}>
			{status !== 'unknown' && (
				<Text style={[styles.status, isConfirmed ? styles.confirmed : styles.waiting]}>
					{`${texts.ticketStatus}: `}
					<Text style={styles.bold}>{statusInWords(status)}</Text>
				</Text>
			)}
			<FlightDetailsBody
				disableSectionToggle
				fareClass={fareClass}
				footerComponent={<CancellationBlock confirmation={confirmation} onCancel={onCancel} />}
				headerComponent={
					<View style={styles.header}>
						<View style={styles.buttons}>
							<Button
								_testID={ids.locator}
								disabled={!onOpenPage}
								isPrimary={false}
								onPress={onOpenPage}
								style={[ButtonShape.normal, !onOpenPage && styles.plain]}
							>
								<Text style={styles.locator}>
									{`${texts.locator} `}
									<Text style={styles.bold}>{locator}</Text>
								</Text>
							</Button>
							{isConfirmed ? (
								<Button
									_testID={ids.resend}
									isPrimary={false}
									onPress={onResend}
									style={ButtonShape.normal}
									text={texts.sendConfirmation}
								/>
							) : (
								support
							)}
						</View>
						{isConfirmed && support}
					</View>
				}
				passengers={passengers}
				trip={trip}
			/>
		</View>
	);
}

function SupportContact({ phoneNumber }: { phoneNumber: string }) {
	const styles = getStyles(useTheme());
	// A device that can't open `tel:` links rejects, for instance one without a phone app. That is
	// reported, and the number remains on the screen to be read.
	const call = () =>
		links
			.open(`tel:${phoneNumber}`)
			.catch((error) => reportError('FlightConfirmation call', error));
	return (
		<Pressable
			accessibilityRole="link"
			onPress={call}
			style={({ pressed }) => [styles.support, pressed && styles.pressed]}
			testID={ids.phone}
		>
			<Text style={styles.supportText}>{`${texts.customerSupport}:`}</Text>
			<Text style={[styles.supportText, styles.link]}>{phoneNumber}</Text>
		</Pressable>
	);
}

/**
 * The keys are the values of `freeUntil`, so a new value there needs an entry here. `never` maps
 * to `undefined`, which leaves out the note below the button.
 */
const freeCancellationNotes = {
	never: undefined,
	midnight: flights.booking.confirmation.description.refund.today,
	'24 hours': texts.cancelButtonDescription,
};

/**
 * Renders nothing unless at least one of the flags is set. If both are, `isAlwaysCancelable` wins
 * and its wording is used.
 */
function CancellationBlock({ confirmation, onCancel }: Pick<Props, 'confirmation' | 'onCancel'>) {
	const styles = getStyles(useTheme());
	const { isCancelable, isAlwaysCancelable, freeUntil } = confirmation;
	const note = freeCancellationNotes[freeUntil];
	if (!isCancelable && !isAlwaysCancelable) return null;
	// Opens the question; `onCancel` runs only from its OK action. The two wordings differ in
	// their answers, too: a booking that is always cancelable offers to send a request, the other
	// asks for yes or no. Neither labels an answer “Cancel”, which could mean the flight as well
	// as the question. `showHTML` belongs to the first wording, because `asList` returns markup.
	const ask = () =>
		isAlwaysCancelable
			? AlertHelper.showOkDestructiveCancel(
					texts.cancellableAlwaysTitle,
					asList(texts.cancellableAlwaysMessage),
					{
						okButtonTitle: texts.send,
						okAction: onCancel,
						cancelButtonTitle: flights.booking.seatSelection.info.back,
						showHTML: true,
					},
				)
			: AlertHelper.showOkDestructiveCancel(texts.cancellationTitle, texts.cancellationMessage, {
					okButtonTitle: alerts.yes,
					okAction: onCancel,
					cancelButtonTitle: alerts.no,
				});
	return (
		<View style={styles.cancellation}>
			<Button
				_testID={ids.cancel}
				onPress={ask}
				style={[ButtonShape.big, styles.cancel]}
				text={texts.cancelButton}
			/>
			{note && <Text style={styles.note}>{note}</Text>}
		</View>
	);
}

/**
 * Turns each line into an item of an HTML list: a text of `A`, a line break and `B` gives a list
 * of two items. Joining with an empty string matters, since an array put into a template would get
 * commas between its items.
 */
const asList = (text: string) =>
	`<ul>${text
		.split('\n')
		.map((line) => `<li>${line}</li>`)
		.join('')}</ul>`;

/**
 * The strip combines `status` with `confirmed` or `waiting`, and the later style wins: `waiting`
 * replaces the white text with a dark one for its light background. These colours come from
 * `Colors` rather than the theme, so the strip looks the same in each theme. `bold` sets just the
 * font family, because a nested `Text` inherits size and colour from the one around it.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		status: {
			...Typography.body2,
			color: Colors.white,
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
			textAlign: 'center',
		},
		confirmed: { backgroundColor: Colors.dezivuvidUvavi },
		waiting: { backgroundColor: Colors.creamCan, color: Colors.marine },
		bold: { fontFamily: Fonts.bold },
		header: {
			backgroundColor: colors.surface,
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			gap: Space.s,
			padding: Space.m,
		},
		buttons: {
			alignItems: 'center',
			flexDirection: 'row',
			flexWrap: 'wrap',
			gap: Space.s,
			justifyContent: 'space-between',
		},
		/** Looks like plain text, because there is no page to open. */
		plain: { backgroundColor: undefined },
		locator: { ...Typography.caption, color: colors.text, paddingHorizontal: Space.l },
		support: { alignItems: 'center', borderRadius: Radius.small, padding: Space.s },
		supportText: { ...Typography.body, color: colors.text },
		link: { color: colors.accent },
		pressed: { backgroundColor: colors.pressed },
		cancellation: { gap: Space.m, padding: Space.l },
		cancel: { backgroundColor: colors.danger },
		note: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
