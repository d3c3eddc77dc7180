import { useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PushPermission } from '@/platform/contracts/Notifications';
import { links } from '@/platform/links/links';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

type Answer = 'accept' | 'cancel' | 'goToSettings';

const { button } = TestIDGenerator.NotificationPermission;

export const logAnswer = (answer: Answer) =>
	AnalyticsHelper.addTapButtonEvent(answer, 'NotificationPermission');

/**
 * The two answers to the question about notifications. Each is reported once, keeps the app from
 * asking again, and calls `finish` to close the question.
 */
export function useNotificationAnswers(
	status: PushPermission,
	allowTitle: string,
	finish: (answer: Answer) => void,
) {
	const isAnswered = useRef(false);
	const answer = async (given: Answer, act?: () => void | Promise<void>) => {
		if (isAnswered.current) return;
		isAnswered.current = true;
		logAnswer(given);
		LocalDataStorage.setPushNotificationDismiss(true);
		await act?.();
		finish(given);
	};

	const openSettings = () =>
		links.openSettings().catch((error) => AnalyticsHelper.handleError('openSettings', error));

	return {
		notNow: { onPress: () => answer('cancel'), _testID: button.notNow },
		// The system asks only once. After a refusal, open its settings instead.
		allow:
			status === 'denied'
				? {
						text: LocalizedStrings.notificationPermission.openSettings,
						onPress: () => answer('goToSettings', openSettings),
						_testID: button.openSettings,
					}
				: {
						text: allowTitle,
						onPress: () => answer('accept', NotificationHelper.requestPushPermission),
						_testID: button.allow,
					},
	};
}
