/*
 * Shows one of three page layouts in a scroll view and brings a requested heading into view. The
 * route parameters choose the layout and the starting position. The screen owns the refs, a layout
 * attaches those it has headings for, and scrolling measures the attached heading. A delayed jump
 * runs after mounting and again on new parameters, while the coverage button scrolls with
 * animation.
 */
import type { RouteProp } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, type Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import type { HomeModalRoutes } from '../../routes';
import { CompactLayout, FullLayout, PushLayout, recordTap } from './layouts';

const layouts = new Map([
	['full', FullLayout],
	['compact', CompactLayout],
	['push', PushLayout],
]);

/** Milliseconds until the layout is complete. */
const SETTLING_TIME = 100;

/** Explains the booking guarantee. */
export function GuaranteeLanding({
	route,
}: {
	route: RouteProp<HomeModalRoutes, 'GuaranteeLanding'>;
}) {
	const { mode = 'full', location } = route.params ?? {};
	const { bottom } = useSafeAreaInsets();
	const page = useRef<ScrollView>(null);
	const content = useRef<View>(null);
	const coverage = useRef<Text>(null);
	const questions = useRef<Text>(null);

	// Distances are taken from the content view, the scroll view's direct child, so y can serve as
	// the scroll offset. A ref without a mounted heading leaves the page where it is.
	const scrollTo = (heading: RefObject<Text | null>, animated: boolean) => {
		if (!content.current) return;
		heading.current?.measureLayout(content.current, (_, y) =>
			page.current?.scrollTo({ y, animated }),
		);
	};
	const openAt = useEffectEvent(() => {
		if (location === 'coverage-long') scrollTo(coverage, false);
		else if (location === 'faq') scrollTo(questions, false);
		else page.current?.scrollTo({ y: 0, animated: false });
	});
	// biome-ignore lint/correctness/useExhaustiveDependencies: another link to the open page has new parameters
	useEffect(() => {
		const timer = setTimeout(() => openAt(), SETTLING_TIME);
		// Drops a pending jump when the parameters change within the delay or the page unmounts.
		return () => clearTimeout(timer);
	}, [route.params]);
	useEffect(() => {
		AnalyticsHelper.addGuaranteeLandingVisitedUserProperty();
	}, []);

	// An unknown mode finds no entry and leaves the page empty.
	const Layout = layouts.get(mode);
	return (
		<ScrollView ref={page} style={{ backgroundColor: Roles[useTheme()].surface }}>
			<View ref={content} style={[styles.content, { paddingBottom: bottom + Space.xl }]}>
				{Layout && (
					<Layout
						coverage={coverage}
						onSeeCoverage={() => {
							recordTap('scroll_faq');
							// Some layouts don't have the coverage table.
							scrollTo(coverage.current ? coverage : questions, true);
						}}
						questions={questions}
					/>
				)}
			</View>
		</ScrollView>
	);
}

const styles = StyleSheet.create({ content: { gap: 48, paddingTop: Space.l } });
