import { useLayoutEffect, useState } from 'react';
import { useUserAuth } from '@/contexts/session';
import { Config } from '@/core/config/Config';
import { type DashboardSection, DefaultDashboardSections } from '@/core/config/dashboardSections';
import { User } from '@/core/user/User';
import { shouldShowTravelTuesdayPromo } from '@/ui/travelTuesday/travelTuesdaySchedule';
import { updateConfig } from '../../model/dashboard/dashboardRules';
import { sections } from './sections';

/** The sections to show. They change only with the login: a list that is being read stays as it is. */
export function useDashboardSections(): readonly DashboardSection[] {
	const [listed, setListed] = useState<readonly DashboardSection[]>(DefaultDashboardSections);
	const { isLoggedIn } = useUserAuth();
	// Before anything is seen of the built-in list.
	// biome-ignore lint/correctness/useExhaustiveDependencies: the rules ask for the login themselves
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
	}, [isLoggedIn]);
	return listed.filter(({ name }) => sections.has(name));
}
