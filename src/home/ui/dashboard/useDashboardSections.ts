import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useUserAuth } from '@/contexts/session';
import { Config } from '@/core/config/Config';
import { type DashboardSection, DefaultDashboardSections } from '@/core/config/dashboardSections';
import { User } from '@/core/user/User';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import { updateConfig } from '../../model/dashboard/dashboardRules';
import { sections } from './sections';

/**
 * The sections to show. They only change with the login and when the first remote settings arrive,
 * so that the list doesn't change while the user reads.
 */
export function useDashboardSections(): readonly DashboardSection[] {
	const [listed, setListed] = useState<readonly DashboardSection[]>(DefaultDashboardSections);
	const { isLoggedIn } = useUserAuth();
	const hasRemoteValues = useSyncExternalStore(Config.subscribe, Config.hasRemoteValues);
	// A layout effect, so that the built-in list is never visible first.
	// biome-ignore lint/correctness/useExhaustiveDependencies: run again after a login and with the first settings
	useLayoutEffect(() => {
		const configured = Config.getDashboardSections();
		if (!configured) return;
		setListed(
			updateConfig(configured, {
				isLoggedIn: User.isLoggedIn(),
				hasGame: Config.getBooleanValue('isTarvguesserEnabled'),
				hasNews:
					shouldShowTravelTuesdayPromo() ||
					Config.getBooleanValue('isGuaranteeBannerEnabled') ||
					Config.getBooleanValue('isTikTokEnabled'),
			}),
		);
	}, [isLoggedIn, hasRemoteValues]);
	return listed.filter(({ name }) => sections.has(name));
}
