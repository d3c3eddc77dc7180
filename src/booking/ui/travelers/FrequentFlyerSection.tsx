/*
 * Edits a traveller's frequent-flyer numbers, either for one fixed programme or for several, one
 * after the other. With several, the user picks a programme, types its number, and on leaving the
 * field the number turns into a pill and the picker is free again. The numbers belong to the
 * owner; only the code of the chosen programme is kept here. Each edit passes through store, which
 * hands a whole new list to onChange.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { keyboard } from '@/platform/screen/keyboard';
import { SelectionList } from '@/platform/views/SelectionList';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	type FrequentFlyerNumber,
	type FrequentFlyerRow,
	withFrequentFlyerNumber,
} from '../../model/Traveler';
import { PickedValue } from '../ShownValue';
import { TrimmedTextInput } from './TrimmedTextInput';

export type FrequentFlyerHandle = {
	/** Focuses the next field to fill in. */
	focus: () => void;
};

type Props = {
	/** The programmes to choose from. */
	rows: readonly FrequentFlyerRow[];
	/** All frequent-flyer numbers of the traveller. */
	numbers?: readonly FrequentFlyerNumber[];
	/** Only the first programme is accepted. Otherwise each can have a number. */
	isProgramFixed: boolean;
	/**
	 * Gets the complete list and not only the changed number, so the owner can replace the old one
	 * with it.
	 */
	onChange: (numbers: FrequentFlyerNumber[]) => void;
	/**
	 * Has to be called by the fields here, since the section around them stays open while one has
	 * the focus.
	 */
	typing: { onFocus: () => void; onBlur: () => void };
	ref?: Ref<FrequentFlyerHandle>;
};

const texts = LocalizedStrings.profile.travelers.form;
const caption = texts.frequentFlyerDefaultLabel;

export function FrequentFlyerSection({
	rows,
	numbers,
	isProgramFixed,
	onChange,
	typing,
	ref,
}: Props) {
	const styles = getStyles(useTheme());
	const [chosenCode, setChosenCode] = useState<string>();
	// A fixed programme ignores the chosen code and needs at least one row. Otherwise this is
	// undefined until something is chosen, and the number field isn't shown.
	const program = isProgramFixed ? rows[0] : rows.find(({ code }) => code === chosenCode);
	// The current programme stays in the list although it gets a number while the user types. With
	// A numbered and B chosen out of A, B and C, the picker offers B and C; after the blur B is a
	// pill and only C is left.
	const free = rows.filter((row) => !row.number || row === program);
	// Once every programme has a number, a disabled field takes the picker's place.
	const canChoose = !isProgramFixed && free.length > 0;

	const picker = useRef<SelectionListHandle>(null);
	const input = useRef<TextInput>(null);
	// Without a dependency list the handle is renewed on each render, so focus follows the current
	// canChoose and doesn't act on an old one.
	useImperativeHandle(ref, () => ({
		focus: () => (canChoose ? picker.current?.open() : input.current?.focus()),
	}));
	// Removing a pill also comes through here, with an empty number.
	const store = (code: string, number: string) =>
		onChange(withFrequentFlyerNumber(numbers, { code, number }));
	const didOpen = () => {
		keyboard.dismiss();
		// The wheel on iOS shows its first row from the start, so that row is chosen.
		if (!program && DeviceProfile.isIOS) setChosenCode(free[0]?.code);
	};
	return (
		<View>
			{!isProgramFixed && (
				<Pills
					onRemove={(code) => store(code, '')}
					// The number being typed is already in the field.
					rows={rows.filter((row) => row.number && row !== program)}
				/>
			)}
			<View style={styles.row}>
				{canChoose ? (
					<PickedValue
						caption={caption}
						onOpen={didOpen}
						picker={(place) => (
							<SelectionList
								{...place}
								label={caption}
								onChange={setChosenCode}
								rows={free.map(({ code, name }) => ({ value: code, label: name }))}
								value={program?.code}
							/>
						)}
						ref={picker}
						style={styles.half}
						value={program?.name}
					/>
				) : (
					<CaptionedContainer caption={caption} style={styles.half}>
						<TarvolinTextInput
							{...typing}
							editable={false}
							isDisabled
							value={program?.name ?? ''}
						/>
					</CaptionedContainer>
				)}
				{program && (
					<CaptionedContainer caption="" style={styles.half}>
						<TrimmedTextInput
							key={program.code}
							accessibilityLabel={texts.frequentFlyerPlaceholder}
							autoCapitalize="characters"
							clearButtonMode="while-editing"
							onBlur={() => {
								// This handler takes the place of the one in typing, so that one
								// has to be called explicitly, or the section would go on assuming
								// that the user is typing.
								typing.onBlur();
								// Ends the choice only if a number was entered. A programme left
								// without one stays selected, so the user can return to its field.
								if (program.number) setChosenCode(undefined);
							}}
							onChangeText={(number) => store(program.code, number)}
							onFocus={typing.onFocus}
							placeholder={texts.frequentFlyerPlaceholder}
							ref={input}
							returnKeyType="done"
							value={program.number}
						/>
					</CaptionedContainer>
				)}
			</View>
		</View>
	);
}

type PillsProps = { rows: readonly FrequentFlyerRow[]; onRemove: (code: string) => void };

/** The traveller's numbers, each with a button to remove it. */
function Pills({ rows, onRemove }: PillsProps) {
	const styles = getStyles(useTheme());
	// Leaves out the container too, whose bottom margin would otherwise show as a gap.
	if (rows.length === 0) return null;
	return (
		<View style={styles.pills}>
			{rows.map(({ code, name, number }) => {
				// Also part of the button's label, so that a screen reader can tell the otherwise
				// identical × buttons apart.
				const text = `${name} - ${number}`;
				return (
					<View key={code} style={styles.pill}>
						<Text adjustsFontSizeToFit numberOfLines={1} style={styles.pillText}>
							{text}
						</Text>
						<Pressable
							accessibilityLabel={`${LocalizedStrings.profile.travelers.button.delete}: ${text}`}
							accessibilityRole="button"
							hitSlop={8}
							onPress={() => onRemove(code)}
						>
							<Text style={styles.pillText}>×</Text>
						</Pressable>
					</View>
				);
			})}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignItems: 'flex-end', columnGap: Space.s, flexDirection: 'row', flexWrap: 'wrap' },
		// In narrower fields the names of airlines would be cut off.
		half: { flexBasis: 145, flexGrow: 1 },
		pills: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.s, marginBottom: Space.m },
		pill: {
			alignItems: 'center',
			backgroundColor: colors.page,
			borderRadius: 16,
			flexDirection: 'row',
			gap: Space.s,
			maxWidth: '100%',
			minHeight: 32,
			paddingHorizontal: Space.m,
		},
		pillText: { ...Typography.body, color: colors.text, flexShrink: 1 },
	}),
);
