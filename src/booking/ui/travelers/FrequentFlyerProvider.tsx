import { useQuery } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, use } from 'react';
import { travelersQuery } from '../../data/travelers';

type FrequentFlyerSettings = {
	/** Whether to ask for known-traveller numbers. */
	isKnownTravelerNumberEnabled?: boolean;
	/** Whether to ask for frequent-flyer numbers. */
	isFrequentFlyerEnabled?: boolean;
	/** The programmes that the booking accepts. Absent: all of them. */
	frequentFlyerCodesToShow?: readonly string[];
};

const FrequentFlyerContext = createContext<FrequentFlyerSettings>({});

/** Decides which numbers the traveller forms inside it ask for. */
export const FrequentFlyerProvider = ({
	children,
	...settings
}: PropsWithChildren<FrequentFlyerSettings>) => (
	<FrequentFlyerContext value={settings}>{children}</FrequentFlyerContext>
);

/** The settings and the available programmes, which are loaded with the saved travellers. */
export function useFrequentFlyer() {
	// The screen around the forms has already requested the travellers.
	const { data } = useQuery({ ...travelersQuery, enabled: false });
	return { ...use(FrequentFlyerContext), frequentFlyerMap: data?.ff_map };
}
