import { useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Config } from '@/core/config/Config';
import { useEverySecond } from '@/ui/countdown/Countdown';
import { PagedStrip } from '@/ui/lists/PagedStrip';
import { PagingDots } from '@/ui/lists/PagingDots';
import { Roles, Space, useTheme } from '@/ui/theme/theme';
import { TravelTuesdayPromo } from '@/ui/travelTuesday/TravelTuesdayPromo';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import type { SectionProps } from '../dashboard/SectionProps';
import { DashboardTiktokBanner } from './DashboardTiktokBanner';
import { GuaranteeDashboardBanner } from './GuaranteeDashboardBanner';

/** Alternates between the creator programme, the yearly offer and the booking guarantee. */
export function DashboardBannerNews({
	autoscrollInterval = 5000,
	data,
}: Pick<SectionProps, 'autoscrollInterval' | 'data'>) {
	const { width } = useWindowDimensions();
	const { accent, line } = Roles[useTheme()];
	const [scrollX] = useState(() => new Animated.Value(0));
	const lastTurn = useRef(0);
	const due = useEverySecond(dueCards);
	const cards = data ?? due.split(' ').filter(Boolean);
	// Automatic paging has its own order, regardless of the page that the user has swiped to.
	const nextPage = () => {
		lastTurn.current = (lastTurn.current + 1) % cards.length;
		return lastTurn.current;
	};
	return (
		<View style={styles.band}>
			<PagedStrip
				autoscrollInterval={cards.length > 1 ? autoscrollInterval : undefined}
				items={cards}
				keyOf={(name, place) => `${name} ${place}`}
				nextPage={nextPage}
				pageWidth={width}
				renderPage={renderCard}
				scrollX={scrollX}
			/>
			{cards.length > 1 && (
				<PagingDots
					activeDotColor={accent}
					data={cards}
					inActiveDotColor={line}
					inActiveDotOpacity={1}
					scrollX={scrollX}
					style={styles.dots}
					width={width}
				/>
			)}
		</View>
	);
}

/** The names of the cards to show. The yearly offer may begin or end while the app is open. */
function dueCards() {
	return [
		Config.getBooleanValue('isTikTokEnabled') && 'tiktok',
		shouldShowTravelTuesdayPromo() && 'travel_tuesday',
		// Also beside the offer: nothing else leads to the guarantee's claims, which are due in a day.
		Config.getBooleanValue('isGuaranteeBannerEnabled') && 'guarantee',
	]
		.filter(Boolean)
		.join(' ');
}

function renderCard(name: string) {
	if (name === 'tiktok') return <DashboardTiktokBanner />;
	if (name === 'travel_tuesday') return <TravelTuesdayPromo viewType="dashboard" />;
	return name === 'guarantee' && <GuaranteeDashboardBanner />;
}

const styles = StyleSheet.create({
	band: { minHeight: Space.l + 187 },
	dots: { bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
