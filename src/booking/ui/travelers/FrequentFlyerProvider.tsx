import { useQuery } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, use } from 'react';
import { travelersQuery } from '../../data/travelers';

type FrequentFlyerSettings = {
	/** Whether travellers are asked for their known-traveller number. */
	isKnownTravelerNumberEnabled?: boolean;
	/** Whether they are asked for their frequent-flyer numbers. */
	isFrequentFlyerEnabled?: boolean;
	/** The programmes that count for a booking. Without them travellers keep numbers of all programmes. */
	frequentFlyerCodesToShow?: readonly string[];
};

const FrequentFlyerContext = createContext<FrequentFlyerSettings>({});

/** Says what the traveller forms inside it ask for beside the person. */
export const FrequentFlyerProvider = ({
	children,
	...settings
}: PropsWithChildren<FrequentFlyerSettings>) => (
	<FrequentFlyerContext value={settings}>{children}</FrequentFlyerContext>
);

/** The settings, and the programmes there are: they come with the saved travellers. */
export function useFrequentFlyer() {
	// Whoever shows the forms has asked for the travellers already.
	const { data } = useQuery({ ...travelersQuery, enabled: false });
	return { ...use(FrequentFlyerContext), frequentFlyerMap: data?.ff_map };
}
