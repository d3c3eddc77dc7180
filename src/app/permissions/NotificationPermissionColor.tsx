/*
 * Asks for notifications with three illustrated reasons in the shared permission template, under a
 * bell that swings. Both buttons get their props from useNotificationAnswers, and either answer
 * closes the screen before the optional callback of the opener runs. The bell keeps its own state
 * and has no part in the answer.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';
import { isShortScreen, PermissionTemplate } from './PermissionTemplate';
import { useNotificationAnswers } from './useNotificationAnswers';

const texts = LocalizedStrings.notificationPermission.color;

const points = [
	{
		icon: Images.permissionsColor.like,
		title: texts.favoritesTitle,
		description: texts.favoritesDesc,
	},
	{
		icon: Images.permissionsColor.growth,
		title: texts.priceUpdatesTitle,
		description: texts.priceUpdatesDesc,
	},
	{
		icon: Images.permissionsColor.shuttle,
		title: texts.bestDealsTitle,
		description: texts.bestDealsDesc,
	},
];

type Props = { route: RouteProp<ShellModalRoutes, 'NotificationPermissionColor'> };

/** Asks for notifications with illustrated reasons. */
export function NotificationPermissionColor({ route }: Props) {
	const { pushPermissionStatus, title, onClose } = route.params.question.value;
	const close = useCloseScreen();
	const { allow, notNow } = useNotificationAnswers(pushPermissionStatus, texts.accept, () => {
		close();
		onClose?.();
	});
	return (
		<PermissionTemplate
			header={<SwingingBell />}
			points={points}
			primaryButton={allow}
			secondaryButton={{ ...notNow, text: texts.cancel }}
			title={title ?? texts.title}
		/>
	);
}

/** Rings once at the start, and again on each touch. */
function SwingingBell() {
	const isShort = isShortScreen(useWindowDimensions().height);
	// The count itself is never shown. Each touch changes it, which makes the effect below run
	// again, and zero marks the first ring.
	const [touches, setTouches] = useState(0);
	const [swing] = useState(() => new Animated.Value(0));

	// Before a new ring starts, React runs the cleanup of the last one, so the old spring has
	// stopped when the value goes back to 0. The first ring waits 500 ms, those after a touch
	// start at once.
	useEffect(() => {
		swing.setValue(0);
		// With a mass of 1 and a stiffness of 70, critical damping is about 16.7. At 25 the spring
		// creeps up to 1 without overshooting, so the bell swings once to each side and comes to
		// rest.
		const ring = Animated.spring(swing, {
			toValue: 1,
			delay: touches === 0 ? 500 : 0,
			stiffness: 70,
			damping: 25,
			mass: 1,
			...onUILayer,
		});
		ring.start();
		return () => ring.stop();
	}, [swing, touches]);

	// Progress becomes an angle: 0.125 gives -15 degrees, 0.25 gives -30, and 1 is upright again.
	const rotate = swing.interpolate({
		inputRange: [0, 0.25, 0.5, 0.75, 1],
		outputRange: ['0deg', '-30deg', '0deg', '30deg', '0deg'],
	});
	// The disc uses this size as its radius too. A bell of 50 with a padding of 20 makes 90
	// across, so a radius of 50 is more than half and the disc is round.
	const size = isShort ? 50 : 70;
	const room = isShort ? 20 : 30;
	return (
		<Pressable
			accessible={false}
			tabIndex={-1}
			onPressIn={() => setTouches(touches + 1)}
			style={[bellStyles.disc, { borderRadius: size, padding: room }]}
		>
			<Animated.View style={[bellStyles.hanging, { transform: [{ rotate }] }]}>
				<Picture size={size} source={Images.permissionsColor.bell} />
			</Animated.View>
		</Pressable>
	);
}

/**
 * The appended 1f is an alpha of 31 out of 255, about 12%, and works only with a colour in
 * six-digit hex form. The top origin makes the bell hang from its upper edge instead of turning
 * about its middle.
 */
const bellStyles = StyleSheet.create({
	disc: { backgroundColor: `${Colors.clearBlueTwo}1f`, marginVertical: 12 },
	hanging: { transformOrigin: 'top' },
});
