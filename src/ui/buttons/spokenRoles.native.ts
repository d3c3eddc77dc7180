import { DeviceProfile } from '@/core/device/DeviceProfile';

// React Native tells iPhones nothing of the roles "tab" and "slider": VoiceOver would read such
// views like texts, and its swipes up and down wouldn't move a slider.

/** Spread into a tab, beside `aria-selected`. */
export const asTab = { role: DeviceProfile.isIOS ? 'button' : 'tab' } as const;

/** Spread into a slider, whose `onAccessibilityAction` gets "increment" and "decrement". */
export const asSlider = DeviceProfile.isIOS
	? // Without `accessibilityActions`: iPhones would list them a second time, in English.
		({ accessibilityRole: 'adjustable' } as const)
	: ({
			accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
			role: 'slider',
		} as const);
