import { launchProperties } from '@/platform/launchProperties';
import { App } from './App';
import { connectServices } from './start/connectServices';

// Also without a view to draw: the system may have started the app only to take a message.
connectServices();

export const HeadlessCheck = () => !launchProperties.isHeadless && <App />;
