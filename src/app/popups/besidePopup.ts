import type {
	NavigationAction,
	NavigationState,
	ParamListBase,
	Router,
	StackNavigationState,
} from '@react-navigation/native';
import { hasOnePlaceAbove } from '@/platform/screen/aboveApp';

type Route = NavigationState['routes'][number];

/** Whether this is a popup whose content slides out. */
export const isLeavingPopup = ({ name, params }: Pick<Route, 'name' | 'params'>) =>
	name === 'PubSubModal' && !!params && 'isLeaving' in params && params.isLeaving === true;

type StackState = StackNavigationState<ParamListBase>;

const keysOf = ({ routes }: StackState) => routes.map(({ key }) => key).join();

/**
 * For the outermost navigator. On iPhones, a screen that opens or closes beside a leaving popup
 * would close with it. So this lets such an action remove the popup, too: `PubSubModal` holds it
 * then, and runs it right after the popup has left.
 */
export const holdBesidePopup = hasOnePlaceAbove
	? <Action extends NavigationAction>(router: Router<StackState, Action>) => ({
			getStateForAction(...[state, action, options]: Parameters<typeof router.getStateForAction>) {
				const next = router.getStateForAction(state, action, options);
				const popup = state.routes.find(isLeavingPopup);
				if (next?.stale !== false || !popup || keysOf(next) === keysOf(state)) return next;
				const routes = next.routes.filter(({ key }) => key !== popup.key);
				return { ...next, index: routes.length - 1, routes };
			},
		})
	: undefined;
