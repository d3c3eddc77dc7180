/*
 * Leads through the warnings of a trip one step at a time and ends with a list of notes and their
 * shared consent. The step, the direction of the last move and the consent live in the screen
 * component, and the pieces below are drawn from them. The bar at the bottom moves between steps;
 * on the list it offers the proceed button, which calls what `useProceed` returned.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { hiddenCityWarnings } from '@/flights/details/model/hiddenCity';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FlightDetailsModalRoutes } from '../../../routes';
import { ProceedButton } from '../ProceedButton';
import { useProceed } from '../useProceed';
import { Content } from './Content';
import { ContentList } from './ContentList';
import { SlideIn } from './SlideIn';
import { Statistics } from './Statistics';
import { StepButton } from './StepButton';

const { hiddenCityCheckboxes, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** The warnings of a hidden-city trip one by one, and at last the notes to accept. */
export function HiddenCityCheckboxesNew({
	route: { params },
}: {
	route: RouteProp<FlightDetailsModalRoutes, 'HiddenCityCheckboxesNew'>;
}) {
	const styles = getStyles(useTheme());
	const proceed = useProceed(params);
	const { warnings, notes } = hiddenCityWarnings(params, 'brief');
	// Step and direction change in one update, so the new page starts from the matching side. The
	// direction is 0 at first, so the first page appears without sliding.
	const [{ step, from }, setStep] = useState({ step: 0, from: 0 });
	// Kept here and not in the list, which is unmounted when the traveller steps back, so the
	// consent is still there on return.
	const [isAccepted, setAccepted] = useState(false);
	const page = useRef<ScrollView>(null);
	// Makes a press handler: from step 1, `move(-1)` leads to step 0, entering from the left. All
	// steps share one scroll view, so it jumps to the top, or the next page would open where the
	// last one was left.
	const move = (by: 1 | -1) => () => {
		setStep({ step: step + by, from: by });
		page.current?.scrollTo({ y: 0, animated: false });
	};
	// Undefined after the last warning: with three of them, steps 0 to 2 show a warning and step 3
	// the list. Without warnings, the list comes first.
	const warning = warnings[step];
	// The key on `SlideIn` mounts it anew for each step; without it the animation would run just
	// once.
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
				{step > 0 && <StepButton onPress={move(-1)} text={hiddenCityCheckboxesNew.back} />}
				{warning ? (
					<StepButton onPress={move(1)} text={hiddenCityCheckboxesNew.next} />
				) : (
					<ProceedButton
						isReady={isAccepted}
						onProceed={proceed}
						onShowMissing={() => page.current?.scrollToEnd()}
					/>
				)}
			</View>
		</SafeAreaView>
	);
}

const palette = {
	light: { background: Colors.white, title: Colors.marine, divider: Colors.whiteSix },
	dark: {
		background: DarkColors.white,
		title: DarkColors.marine,
		divider: DarkColors.pinkishGreySeven,
	},
};

const getStyles = themedStyle(palette, ({ background, title, divider }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		content: {
			alignSelf: 'center',
			flexGrow: 1,
			gap: 16,
			maxWidth: 600,
			paddingBottom: 24,
			paddingHorizontal: 20,
			width: '100%',
		},
		header: { alignItems: 'center', gap: 8 },
		title: {
			color: title,
			fontFamily: Fonts.bold,
			fontSize: 20,
			lineHeight: 26,
			textAlign: 'center',
		},
		bar: {
			alignSelf: 'center',
			borderTopColor: divider,
			borderTopWidth: 1,
			flexDirection: 'row',
			gap: 12,
			maxWidth: 600,
			paddingHorizontal: 20,
			paddingVertical: 14,
			width: '100%',
		},
	}),
);
