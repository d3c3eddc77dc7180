/*
 * Asks for the known-traveller number and frequent-flyer numbers under one heading, depending on
 * the settings from useFrequentFlyer. It renders nothing when neither kind applies. When the
 * booking limits the programmes, the heading becomes a button that folds the fields, and
 * useOpenState decides when they are open. The fields report focus and blur to that hook, so a
 * section isn't folded away under the user's fingers.
 */
import { startTransition, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FadeIn } from '@/ui/motion/FadeIn';
import { TurningChevron } from '@/ui/motion/TurningChevron';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { Traveler } from '../../model/Traveler';
import { useFrequentFlyer } from './FrequentFlyerProvider';
import { type FrequentFlyerHandle, FrequentFlyerSection } from './FrequentFlyerSection';
import { TrimmedTextInput } from './TrimmedTextInput';

type Props = {
	traveler: Traveler;
	onChange: (fields: Pick<Traveler, 'tsa_number' | 'ff_numbers'>) => void;
};

const texts = LocalizedStrings.profile.travelers.form;

/** The known-traveller number and the frequent-flyer numbers. */
export function ExtraInfo({ traveler, onChange }: Props) {
	const styles = getStyles(useTheme());
	const {
		frequentFlyerMap,
		frequentFlyerCodesToShow: codes,
		isFrequentFlyerEnabled,
		isKnownTravelerNumberEnabled: hasKnownTraveler = false,
	} = useFrequentFlyer();
	const tsaNumber = Traveler.tsaNumber(traveler) ?? '';
	// Without a list of codes all programmes stay. An empty list, however, lets none through,
	// which leaves no rows and hides the frequent-flyer part.
	const rows = Traveler.frequentFlyersData(traveler.ff_numbers, frequentFlyerMap).filter(
		({ code }) => codes?.includes(code) ?? true,
	);
	const hasFrequentFlyer = Boolean(isFrequentFlyerEnabled) && rows.length > 0;
	// A number counts only if its field is shown, so a saved one of a disabled kind doesn't open
	// the section.
	const hasNumber =
		(hasFrequentFlyer && rows.some(({ number }) => number)) ||
		(hasKnownTraveler && tsaNumber !== '');

	const frequentFlyer = useRef<FrequentFlyerHandle>(null);
	// The hooks have to run before the early return below, because their order must be the same on
	// every render.
	const { isOpen, toggle, typing } = useOpenState(hasNumber);
	if (!hasKnownTraveler && !hasFrequentFlyer) return null;

	// Only a booking with limited programmes can fold the section. Otherwise it is always shown
	// and the heading isn't a button.
	const canClose = codes !== undefined;
	const isShown = isOpen || !canClose;
	// Accepts an empty text or 9 to 10 letters, digits or underscores, so 8 characters are marked.
	// The mark doesn't hold back onChange.
	const isMalformed = !/^(\w{9,10})?$/.test(tsaNumber);
	return (
		<View>
			<Pressable
				accessibilityRole={canClose ? 'button' : 'header'}
				aria-expanded={canClose ? isShown : undefined}
				disabled={!canClose}
				onPress={toggle}
				style={styles.heading}
			>
				<Text style={styles.title}>
					{texts.ffSectionTitle(sectionTitle(hasKnownTraveler, hasFrequentFlyer))}
				</Text>
				{canClose && <TurningChevron isTurned={!isShown} />}
			</Pressable>
			{isShown && (
				<FadeIn delay={0}>
					{hasKnownTraveler && (
						<View style={styles.field}>
							<TrimmedTextInput
								{...typing}
								accessibilityLabel={texts.knownTraveler}
								autoCapitalize="characters"
								blurOnSubmit={false}
								clearButtonMode="while-editing"
								isError={isMalformed}
								maxLength={10}
								onChangeText={(tsa_number) => onChange({ tsa_number })}
								onSubmitEditing={() => frequentFlyer.current?.focus()}
								returnKeyType="next"
								value={tsaNumber}
							/>
							<Text style={styles.note}>{texts.knownTravelerDescription}</Text>
						</View>
					)}
					{hasFrequentFlyer && (
						<FrequentFlyerSection
							isProgramFixed={canClose}
							numbers={traveler.ff_numbers}
							onChange={(ff_numbers) => onChange({ ff_numbers })}
							ref={frequentFlyer}
							rows={rows}
							typing={typing}
						/>
					)}
				</FadeIn>
			)}
		</View>
	);
}

function sectionTitle(hasKnownTraveler: boolean, hasFrequentFlyer: boolean) {
	// The caller has returned already if both are false, so the known-traveller number is certain
	// here.
	if (!hasFrequentFlyer) return 'Known Traveler Number';
	return hasKnownTraveler ? 'Known Traveler & Frequent Flyer' : 'Frequent Flyer Number';
}

/**
 * Open while there are numbers, unless the user has toggled it. After the last number is deleted,
 * it closes only when the focus leaves its fields: the user may type another one.
 */
function useOpenState(hasNumber: boolean) {
	const [isTyping, setTyping] = useState(false);
	const [state, setState] = useState({ hadNumber: hasNumber, isOpen: hasNumber });
	// Setting state while rendering makes React render again at once, before the children. It
	// can't loop, as hadNumber then equals hasNumber. If the last number is deleted while typing,
	// hadNumber stays true and the section open; the blur then makes the condition true and closes
	// it. A first number opens it even while typing.
	if (state.hadNumber !== hasNumber && (hasNumber || !isTyping)) {
		setState({ hadNumber: hasNumber, isOpen: hasNumber });
	}
	return {
		isOpen: state.isOpen,
		// Keeps hadNumber, so the user's choice holds until the numbers appear or disappear.
		toggle: () => setState({ ...state, isOpen: !state.isOpen }),
		typing: {
			onFocus: () => setTyping(true),
			// Not at once: a tapped field gets the focus only after this, and would have vanished.
			onBlur: () => startTransition(() => setTyping(false)),
		},
	};
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		heading: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			justifyContent: 'space-between',
			minHeight: 44,
		},
		title: {
			...Typography.caption,
			color: colors.text,
			flexShrink: 1,
			fontFamily: Fonts.bold,
			textTransform: 'uppercase',
		},
		field: { gap: Space.xs, marginBottom: Space.m },
		note: { ...Typography.label, color: colors.mutedText },
	}),
);
