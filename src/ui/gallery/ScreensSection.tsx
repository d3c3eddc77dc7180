/*
 * Shows whole-screen states and waiting indicators as samples inside a scrollable-size frame:
 * loading, nothing found, offline, a progress bar and countdowns. The screens get a fixed height
 * or smaller spacing from here, as they share the page with other samples. The three countdowns
 * run to the same moment and differ in their labels and days.
 */
import { StyleSheet, View } from 'react-native';
import { Countdown } from '../countdown/Countdown';
import { Images } from '../images/Images';
import { AnimatedProgressBar } from '../screen/AnimatedProgressBar';
import { LoadingScreen } from '../screen/LoadingScreen';
import { NoResultsScreen } from '../screen/NoResultsScreen';
import { Colors } from '../theme/Colors';
import { Sample, Section } from './Section';

/**
 * 30 hours ahead, or 1 day and 6 hours, so that there is a day to count. Set once as the module
 * loads: rendering again doesn't restart the countdowns.
 */
const nextDay = Date.now() + 30 * 60 * 60 * 1000;
const inList = { minHeight: 0, paddingBottom: 20, paddingTop: 20 };

export function ScreensSection() {
	return (
		<Section title="Screens">
			<Sample name="Loading">
				<View style={styles.screen}>
					<LoadingScreen subtitle="This takes a few seconds" title="Searching" />
				</View>
			</Sample>
			<Sample name="Nothing found">
				<NoResultsScreen
					buttonTitle="Reset filters"
					image={Images.shared.noResults}
					message="No flights found. Please modify your search."
					showButton
					style={inList}
				/>
			</Sample>
			<Sample name="Offline">
				<NoResultsScreen fetchError={new Error('Timeout')} retry={() => {}} style={inList} />
			</Sample>
			<Sample name="More on the way">
				<AnimatedProgressBar />
			</Sample>
			<Sample name="Countdown">
				<View style={styles.card}>
					<Countdown endTimestamp={nextDay} />
					<Countdown endTimestamp={nextDay} labelsPosition="bottom" />
					<Countdown endTimestamp={nextDay} labelsPosition="top" showDays={false} />
				</View>
			</Sample>
		</Section>
	);
}

const styles = StyleSheet.create({
	screen: { height: 260 },
	// Countdowns bring no ground of their own, and dark figures.
	card: { backgroundColor: Colors.white, borderRadius: 4, gap: 16, padding: 12 },
});
