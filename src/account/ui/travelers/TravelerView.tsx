/*
 * Shows one traveller as a card with a name, a set of captioned fields and two buttons. Known
 * traveller number and frequent flyer programs appear only if there is something to show, whereas
 * birth date and gender keep their captions even when empty. The card changes nothing itself: it
 * hands the traveller to the callbacks of its parent. Width decides the layout, with one row of
 * fields on wide screens and wrapped lines on narrow ones.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GenderMapping, Traveler } from '@/booking/model/Traveler';
import { useFrequentFlyer } from '@/booking/ui/travelers/FrequentFlyerProvider';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { button, form } = LocalizedStrings.profile.travelers;

interface Props {
	traveler: Traveler;
	onChange: (traveler: Traveler) => void;
	/** Absent while the traveller is being deleted. */
	onDelete?: (traveler: Traveler) => void;
}

/** A saved traveller, which can't be changed until the backend has stored it. */
export function TravelerView({ traveler, onChange, onDelete }: Props) {
	const styles = getStyles(useTheme());
	const isWide = useHasTabletWidth();
	// On narrow screens two short fields share a line: each starts at 40% and grows, and a third
	// would not fit.
	const short = isWide ? styles.column : styles.half;
	// On wide screens a long field gets twice the share of a short one. With both long fields
	// present the shares are 1, 1, 2 and 2, so the birth date gets a sixth of the width left by
	// the gaps.
	const long = isWide ? styles.wideColumn : styles.line;
	const { frequentFlyerMap } = useFrequentFlyer();
	const name = Traveler.formattedName(traveler);
	const tsaNumber = Traveler.tsaNumber(traveler);
	// Stays undefined if no entry has the traveller's code, which leaves the field blank.
	const gender = GenderMapping.find(({ code }) => code === traveler.gender)?.label;
	// Programs without a number are dropped here, so a traveller who has none with a number
	// doesn't get an empty block.
	const programs = Traveler.frequentFlyersData(traveler.ff_numbers, frequentFlyerMap).filter(
		({ number }) => number,
	);
	// The hash comes from the backend, and both changing and deleting refer to it, so neither
	// button works before it exists.
	const isSaved = Boolean(traveler.hash);
	// The parent withdraws `onDelete` during a deletion. That disables this button and takes away
	// its danger colour, while the change button stays enabled.
	const canDelete = isSaved && onDelete !== undefined;
	return (
		<View style={styles.card}>
			{!!name && (
				<Text accessibilityRole="header" style={styles.name}>
					{name}
				</Text>
			)}
			<View style={[styles.fields, !isWide && styles.wrapped]}>
				<CaptionedContainer caption={form.birthDate} style={short}>
					<Text style={styles.value}>
						{traveler.birthday && DateFormatter.birthDateFormat(traveler.birthday)}
					</Text>
				</CaptionedContainer>
				<CaptionedContainer caption={form.gender} style={short}>
					<Text style={styles.value}>{gender}</Text>
				</CaptionedContainer>
				{!!tsaNumber && (
					<CaptionedContainer caption={form.knownTraveler} style={long}>
						<Text style={styles.value} testID={TestIDGenerator.TravelerView.TsaNumber}>
							{tsaNumber}
						</Text>
					</CaptionedContainer>
				)}
				{programs.length > 0 && (
					<CaptionedContainer caption={form.frequentFlyer} style={long}>
						{programs.map(({ code, name, number }) => (
							<Text key={code} style={styles.value}>{`${name} ${number}`}</Text>
						))}
					</CaptionedContainer>
				)}
			</View>
			<View style={styles.buttons}>
				<Button
					disabled={!isSaved}
					isPrimary={false}
					onPress={() => onChange(traveler)}
					style={[ButtonShape.normal, styles.button]}
					text={button.change}
				/>
				<Button
					disabled={!canDelete}
					isPrimary={false}
					onPress={() => onDelete?.(traveler)}
					style={[ButtonShape.normal, styles.button]}
					text={button.delete}
					textStyle={canDelete && styles.delete}
				/>
			</View>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			marginBottom: Space.m,
			padding: Space.l,
		},
		name: { ...Typography.heading, color: colors.text, marginBottom: Space.m },
		fields: { columnGap: Space.l, flexDirection: 'row' },
		column: { flexBasis: 0, flexGrow: 1 },
		wideColumn: { flexBasis: 0, flexGrow: 2 },
		wrapped: { flexWrap: 'wrap' },
		half: { flexBasis: '40%', flexGrow: 1 },
		line: { width: '100%' },
		value: { ...Typography.body, color: colors.text, lineHeight: 20 },
		buttons: { flexDirection: 'row', gap: Space.m },
		button: { flex: 1 },
		delete: { color: colors.danger },
	}),
);
