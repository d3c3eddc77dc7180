import isEqual from 'fast-deep-equal';
import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { useReadOut } from '@/ui/text/LiveText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useTravelers } from '../../data/travelers';
import { keepOwnData } from '../../model/keepOwnData';
import type { Traveler } from '../../model/Traveler';
import {
	followInputs,
	groupErrors,
	needsConfirmation,
	type TravelerRow as Row,
	readForm,
	startForm,
	type TravelerInformationData,
	type TravelerInputs,
} from '../../model/travelerInformation';
import { ContactDetails } from './ContactDetails';
import { TravelerInformationSummary } from './TravelerInformationSummary';
import { TravelerRow } from './TravelerRow';

type Props = Omit<TravelerInputs, 'savedTravelers'> & {
	/** The data of an earlier attempt at the same booking. */
	cached?: Partial<TravelerInformationData>;
	showSummary: boolean;
	/** Only asks for the guests' names. */
	isHotels?: boolean;
	/** Called with the data for the booking, or undefined while anything is missing or wrong. */
	onChangeData: (data?: TravelerInformationData) => void;
	/** Makes all rows but the first removable. The owner has to reduce the number of adults. */
	onRemove?: (index: number) => void;
	/** Allows to add a guest. The owner has to increase the number of adults. */
	onAddMore?: () => void;
};

const texts = LocalizedStrings.flights.booking.travelers;

/** The travellers and their contact details. Needs a `FrequentFlyerProvider` around it. */
export function TravelerInformation({
	cached,
	showSummary,
	isHotels = false,
	onChangeData,
	onRemove,
	onAddMore,
	currentUserData: user,
	...given
}: Props) {
	const styles = getStyles(useTheme());
	const savedTravelers = useTravelers().data;
	const currentUserData = user && {
		first_name: user.first_name,
		last_name: user.last_name,
		email: user.email,
	};
	const inputs: TravelerInputs = { ...given, currentUserData, savedTravelers };
	const [form, setForm] = useState(() => startForm(inputs, cached));
	if (!isEqual(inputs, form.inputs)) setForm(followInputs(form, inputs));

	const changeRow = (id: string, change: (row: Row) => Partial<Row>) =>
		setForm((now) => ({
			...now,
			rows: now.rows.map((row) => (row.id === id ? { ...row, ...change(row) } : row)),
		}));
	const updateRow = (id: string, fields: Partial<Traveler>) =>
		changeRow(id, ({ traveler, filledIn }) => ({
			traveler: keepOwnData(traveler, { ...traveler, ...fields }, filledIn),
		}));
	const replaceRow = (id: string, traveler: Traveler) =>
		changeRow(id, () => ({ traveler, filledIn: traveler }));
	const removeRow = (id: string, index: number) => {
		setForm((now) => ({ ...now, rows: now.rows.filter((row) => row.id !== id) }));
		onRemove?.(index);
	};

	const { rows } = form;
	// The given days are new at each change of the checkout, and would render every row again.
	const { flightDays } = form.inputs;
	useReport(readForm(form, isHotels, cached?.email), onChangeData);
	const errors = groupErrors(
		rows.map(({ traveler, type }) => ({ ...traveler, type })),
		isHotels,
		flightDays,
	);
	useReadOut(errors.join(' '));
	if (showSummary) return <TravelerInformationSummary form={form} isHotels={isHotels} />;

	return (
		<View>
			{rows.map((row, index) => (
				<Fragment key={row.id}>
					{index > 0 && <View style={styles.line} />}
					<TravelerRow
						flightDays={flightDays}
						index={index}
						isHotels={isHotels}
						onRemove={onRemove && index > 0 ? removeRow : undefined}
						onReplace={replaceRow}
						onUpdate={updateRow}
						row={row}
						savedTravelers={savedTravelers}
					/>
				</Fragment>
			))}
			{onAddMore && <TextButton onPress={onAddMore} style={styles.link} title={texts.addGuest} />}
			<View style={styles.line} />
			<ContactDetails
				asksForConfirmation={needsConfirmation(form, cached?.email)}
				email={form.email}
				emailConfirmation={form.emailConfirmation}
				onChange={(contact) => setForm((now) => ({ ...now, ...contact }))}
				phone={form.phone || undefined}
			/>
			{/* Screen readers only announce what appears in a region that was there before. */}
			<View {...keptForScreenReaders} accessibilityLiveRegion="polite">
				{errors.length > 0 && (
					<View style={styles.errors}>
						{errors.map((error) => (
							<Text key={error} style={styles.error}>
								{error}
							</Text>
						))}
					</View>
				)}
			</View>
		</View>
	);
}

/** Reports the initial data and each change. */
function useReport(
	data: TravelerInformationData | undefined,
	report: (data?: TravelerInformationData) => void,
) {
	const told = useRef<{ data?: TravelerInformationData }>(undefined);
	const tell = useEffectEvent(() => {
		if (told.current && isEqual(told.current.data, data)) return;
		told.current = { data };
		report(data);
	});
	useEffect(() => tell());
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		line: { backgroundColor: colors.line, height: 1, marginBottom: Space.l, marginTop: Space.s },
		link: { alignSelf: 'flex-start', marginVertical: Space.s },
		errors: {
			borderColor: colors.danger,
			borderRadius: Radius.medium,
			borderWidth: 1,
			gap: Space.xs,
			padding: Space.m,
		},
		error: { ...Typography.body, color: colors.danger },
	}),
);
