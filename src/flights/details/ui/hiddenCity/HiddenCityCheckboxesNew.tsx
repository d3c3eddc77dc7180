/*
 * Walks through the warnings one step at a time and ends with the notes, which must be accepted
 * before the booking goes on. `step` selects both the content and the buttons, while the title and
 * the statistics stay above. The buttons keep `step` in range: there is no Back on the first step
 * and no Next on the notes.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { hiddenCityWarnings } from '../../model/hiddenCity';
import type { FlightDetailsModalRoutes } from '../../routes';
import { ProceedButton, useBlockedBackButton } from './ProceedButton';
import { Statistics } from './Statistics';
import { Content, ContentList, SlideIn } from './steps';

const { hiddenCityCheckboxes, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** The hidden-city warnings one by one, followed by the notes. */
export function HiddenCityCheckboxesNew({
	route: { params },
}: {
	route: RouteProp<FlightDetailsModalRoutes, 'HiddenCityCheckboxesNew'>;
}) {
	const styles = getStyles(useTheme());
	useBlockedBackButton();
	const { warnings, notes } = hiddenCityWarnings(params, 'brief');
	// `step` runs from 0 to `warnings.length`: with three warnings, 0 to 2 show a warning and 3
	// shows the notes. `from` is the direction of the last move, 1 for Next and -1 for Back, or 0
	// before any move. Both are set together, so `SlideIn` gets the direction that belongs to its
	// step.
	const [{ step, from }, setStep] = useState({ step: 0, from: 0 });
	// Kept here because the notes unmount when the traveller goes back; this way the acceptance
	// survives Back and Next.
	const [isAccepted, setAccepted] = useState(false);
	const page = useRef<ScrollView>(null);
	const move = (text: string, by: 1 | -1) => (
		<Button
			isPrimary={false}
			onPress={() => {
				setStep({ step: step + by, from: by });
				// The steps share one scroll view, so without this the next step would open at the
				// old scroll position.
				page.current?.scrollTo({ y: 0, animated: false });
			}}
			style={[ButtonShape.big, styles.step]}
			text={text}
			textStyle={styles.stepText}
		/>
	);
	// Undefined once `step` is past the last warning, which is what selects the notes and the
	// proceed button below.
	const warning = warnings[step];
	// The key makes React mount a new `SlideIn` for each step instead of updating the old one.
	return (
		<SafeAreaView edges={['bottom']} style={styles.screen}>
			<ScrollView contentContainerStyle={styles.content} ref={page}>
				<View style={styles.header}>
					<Picture size={32} source={Images.flights.info} />
					<Text accessibilityRole="header" style={styles.title}>
						{hiddenCityCheckboxes.header1}
					</Text>
				</View>
				<Statistics trip={params} />
				<SlideIn from={from} key={step}>
					{warning ? (
						<Content warning={warning} />
					) : (
						<ContentList
							isAccepted={isAccepted}
							notes={notes}
							onToggle={() => setAccepted(!isAccepted)}
						/>
					)}
				</SlideIn>
			</ScrollView>
			<View style={styles.bar}>
				{step > 0 && move(hiddenCityCheckboxesNew.back, -1)}
				{warning ? (
					move(hiddenCityCheckboxesNew.next, 1)
				) : (
					<ProceedButton
						isReady={isAccepted}
						onShowMissing={() => page.current?.scrollToEnd()}
						warnings={params}
					/>
				)}
			</View>
		</SafeAreaView>
	);
}

const getStyles = themedStyle(Roles, ({ surface, text, line }) =>
	StyleSheet.create({
		screen: { backgroundColor: surface, flex: 1 },
		content: {
			alignSelf: 'center',
			flexGrow: 1,
			gap: Space.l,
			maxWidth: 600,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
			width: '100%',
		},
		header: { alignItems: 'center', gap: Space.s },
		title: { ...Typography.title, color: text, textAlign: 'center' },
		bar: {
			alignSelf: 'center',
			borderTopColor: line,
			borderTopWidth: 1,
			flexDirection: 'row',
			gap: Space.m,
			maxWidth: 600,
			paddingHorizontal: Space.l,
			paddingVertical: Space.m,
			width: '100%',
		},
		step: { flex: 1 },
		stepText: { fontSize: 14 },
	}),
);
