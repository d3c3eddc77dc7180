/*
 * Shows the warnings as cards on one scrolling page, then a card for the remaining notes, with the
 * proceed button fixed below. A single `consent` state decides which cards are ticked and which
 * are open, and a tap on a card replaces it through the model's toggles. The cards report their
 * positions into a ref, so that tapping the button too early can scroll to the card still to
 * accept.
 */
import type { RouteProp } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	destinationText,
	hiddenCityWarnings,
	isOpen,
	nextToAccept,
	noConsent,
	toggleNotes,
	toggleWarning,
} from '../../model/hiddenCity';
import type { FlightDetailsModalRoutes } from '../../routes';
import { HiddenCityCheckbox } from './HiddenCityCheckbox';
import { Disclaimer } from './NoteRow';
import { ProceedButton, useBlockedBackButton } from './ProceedButton';

const texts = LocalizedStrings.flights.booking.hiddenCityCheckboxes;

/** All hidden-city warnings on one page, accepted from top to bottom. */
export function HiddenCityCheckboxes({
	route: { params },
}: {
	route: RouteProp<FlightDetailsModalRoutes, 'HiddenCityCheckboxes'>;
}) {
	const styles = getStyles(useTheme());
	useBlockedBackButton();
	const { warnings, notes } = hiddenCityWarnings(params, 'full');
	// Holds a flag for each warning, found by index, and one for the notes. The warnings must
	// therefore keep their order while the page is open.
	const [consent, setConsent] = useState(() => noConsent(warnings.length));

	// Refs rather than state: the measurements are read only when the button is tapped, and
	// storing them needs no new render.
	const list = useRef<ScrollView>(null);
	const listHeight = useRef(0);
	// Indexed like the cards: the warnings first, then the notes at `warnings.length`.
	const places = useRef<LayoutRectangle[]>([]);
	const notePlace = (index: number) => (place: LayoutRectangle) => {
		places.current[index] = place;
	};
	// With a card at y 900 that is 200 high, in a list 600 high, this scrolls to 900 + 200 - 600 +
	// 28 = 528. The card then ends 28 above the bottom of the list, clear of the fade.
	const showMissing = () => {
		const place = places.current[nextToAccept(consent)];
		// Scrolls to the bottom of the card, where its checkbox is.
		if (place) list.current?.scrollTo({ y: place.y + place.height - listHeight.current + FADE });
	};

	const destination = destinationText(params);
	return (
		<SafeAreaView edges={['bottom']} style={styles.screen}>
			<ScrollView
				contentContainerStyle={styles.content}
				onLayout={({ nativeEvent }) => {
					listHeight.current = nativeEvent.layout.height;
				}}
				ref={list}
			>
				<Highlighter
					highlightStyle={styles.strong}
					searchWords={[destination, texts.headerBold]}
					style={styles.header}
					textToHighlight={`${texts.header1}\n${texts.header2(destination)}`}
				/>
				{warnings.map((warning, index) => (
					<HiddenCityCheckbox
						isEnabled={isOpen(consent, index)}
						isSelected={consent.warnings[index] === true}
						key={warning.picture}
						label={warning.consent}
						notes={[warning]}
						onLayout={notePlace(index)}
						onPress={() => setConsent(toggleWarning(consent, index))}
					/>
				))}
				<HiddenCityCheckbox
					isEnabled={isOpen(consent, warnings.length)}
					isSelected={consent.notes}
					label={texts.masterCheckbox}
					notes={notes}
					onLayout={notePlace(warnings.length)}
					onPress={() => setConsent(toggleNotes(consent))}
				>
					<Disclaimer />
				</HiddenCityCheckbox>
			</ScrollView>
			<View style={styles.bar}>
				<LinearGradient
					colors={[`${styles.screen.backgroundColor}00`, styles.screen.backgroundColor]}
					style={styles.fade}
				/>
				<ProceedButton isReady={consent.notes} onShowMissing={showMissing} warnings={params} />
			</View>
		</SafeAreaView>
	);
}

/**
 * Shared by the gradient's height, the padding under the last card and the scroll position above.
 * They have to agree, or the gradient covers part of a card.
 */
const FADE = 28;

/**
 * `surface` has to be a six-digit hex colour, because the gradient appends `00` to it for its
 * transparent end.
 */
const getStyles = themedStyle(Roles, ({ surface, text, mutedText }) =>
	StyleSheet.create({
		screen: { backgroundColor: surface, flex: 1 },
		content: {
			alignSelf: 'center',
			gap: Space.l,
			maxWidth: 600,
			paddingBottom: FADE,
			paddingHorizontal: Space.l,
			paddingTop: Space.m,
			width: '100%',
		},
		header: { ...Typography.heading, color: mutedText, fontFamily: Fonts.light, lineHeight: 24 },
		strong: { color: text, fontFamily: Fonts.bold },
		bar: {
			alignSelf: 'center',
			flexDirection: 'row',
			maxWidth: 600,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
			width: '100%',
		},
		fade: { height: FADE, left: 0, position: 'absolute', right: 0, top: -FADE },
	}),
);
