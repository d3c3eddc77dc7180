import { Fragment, useDeferredValue, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { DashboardSection } from '@/core/config/dashboardSections';
import { AppTrackingTransparencyHelper } from '@/core/tracking/AppTrackingTransparencyHelper';
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { Column } from '@/ui/screen/Column';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Space } from '@/ui/theme/theme';
import { useScriptUpdates } from '@/ui/updates/useScriptUpdates';
import { keyOfSection } from '../../model/dashboard/dashboardRules';
import { readSettings } from '../../model/dashboard/SectionSettings';
import { DashboardNavigationHeader } from './DashboardNavigationHeader';
import { columnSections, sections } from './sections';
import { useDashboardSections } from './useDashboardSections';
import { useTravelTuesdayOverlay } from './useTravelTuesdayOverlay';

export const DashboardNavigationOptions = { header: () => <DashboardNavigationHeader /> };

/** Milliseconds until more sections are rendered. */
const RENDERING_TIME = 100;

/** The home screen: offers and the user's searches, in a remotely configured order. */
export function Dashboard() {
	const list = useRef<FlatList<DashboardSection>>(null);
	const isDownloading = useScriptUpdates();
	// Render the tab bar before the sections.
	const shown = useDeferredValue(useDashboardSections(), none);
	useTravelTuesdayOverlay();
	useEffect(() => {
		AppTrackingTransparencyHelper.showATTPromptIfNeeded('Dashboard');
	}, []);

	const scrollToSection = (sought: string) => {
		const index = shown.findIndex(({ name }) => name === sought);
		if (index >= 0) list.current?.scrollToIndex({ index });
	};
	return (
		<View style={styles.screen}>
			<FlatList
				contentContainerStyle={styles.content}
				data={shown}
				initialNumToRender={2}
				keyExtractor={(_, index) => keyOfSection(shown, index)}
				// Sections that appear above must not move the ones in view. Browsers handle this
				// themselves.
				maintainVisibleContentPosition={firstRow}
				// Sections far below are only rendered when the list comes near them.
				onScrollToIndexFailed={({ index, highestMeasuredFrameIndex }) => {
					list.current?.scrollToIndex({ index: highestMeasuredFrameIndex });
					setTimeout(() => list.current?.scrollToIndex({ index }), RENDERING_TIME);
				}}
				ref={list}
				renderItem={({ item }) => <Section {...item} onScrollToSection={scrollToSection} />}
				testID={TestIDGenerator.Dashboard.list}
			/>
			{isDownloading && (
				<View style={styles.progress}>
					<AnimatedProgressBar />
				</View>
			)}
		</View>
	);
}

type SectionRowProps = DashboardSection & { onScrollToSection: (name: string) => void };

/** A section that is unknown or fails to render is left out. */
function Section({ name, props, onScrollToSection }: SectionRowProps) {
	const Content = sections.get(name);
	const Frame = columnSections.has(name) ? Column : Fragment;
	return (
		Content && (
			<ErrorBoundary>
				<Frame>
					<Content {...readSettings(props)} onScrollToSection={onScrollToSection} />
				</Frame>
			</ErrorBoundary>
		)
	);
}

const none: readonly DashboardSection[] = [];

const firstRow = { minIndexForVisible: 0 };

const styles = StyleSheet.create({
	screen: { flex: 1 },
	content: { paddingBottom: Space.xl },
	progress: { left: 0, position: 'absolute', right: 0, top: 0 },
});
