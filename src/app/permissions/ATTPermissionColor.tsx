/*
 * Fills the shared permission template with the texts and pictures that explain tracking. The
 * single button runs the handler from useContinue, which is built from the function in the route
 * parameters.
 */
import type { RouteProp } from '@react-navigation/native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PermissionTemplate } from './PermissionTemplate';
import { useContinue } from './useContinue';

const texts = LocalizedStrings.attPrompt;

/**
 * The titles double as list keys in PermissionTemplate and must be unique. The position in the
 * array also sets how late a point fades in.
 */
const points = [
	{
		icon: Images.att.customize,
		title: texts.descriptionHeader1,
		description: texts.description1,
	},
	{
		icon: Images.att.priceTag,
		title: texts.descriptionHeader2,
		description: texts.description2,
	},
	{
		icon: Images.att.shield,
		title: texts.descriptionHeader3,
		description: texts.description3,
	},
];

type Props = { route: RouteProp<ShellModalRoutes, 'ATTPermissionColor'> };

/** Explains the system's question about tracking with illustrated points. */
export function ATTPermissionColor({ route }: Props) {
	// The parameter holds a wrapper, so the function itself has to be taken out through value.
	const goOn = useContinue(route.params.onClose.value);
	return (
		<PermissionTemplate
			header={<Picture source={Images.att.magicWand} style={{ marginVertical: 35 }} />}
			points={points}
			primaryButton={{ text: texts.button, onPress: goOn }}
			subtitle={texts.subtitle}
			title={texts.title}
		/>
	);
}
