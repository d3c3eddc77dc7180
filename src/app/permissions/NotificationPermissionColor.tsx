import type { RouteProp } from '@react-navigation/native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Images } from '@/ui/images/Images';
import { PermissionTemplate } from './PermissionTemplate';
import { SwingingBell } from './SwingingBell';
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
