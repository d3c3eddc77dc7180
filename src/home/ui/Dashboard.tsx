import { useEffect } from 'react';
import { AppTrackingTransparencyHelper } from '@/core/tracking/AppTrackingTransparencyHelper';
import { PlaceholderScreen } from '@/navigation/PlaceholderScreen';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { useScriptUpdates } from '@/ui/updates/useScriptUpdates';

/** The home tab's first screen, which also keeps the app's scripts up to date. */
export function Dashboard() {
	const isDownloading = useScriptUpdates();
	useEffect(() => {
		AppTrackingTransparencyHelper.showATTPromptIfNeeded('Dashboard');
	}, []);
	return (
		<>
			{isDownloading && <AnimatedProgressBar />}
			<PlaceholderScreen />
		</>
	);
}
