import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Refreshes a screen each time the user comes back to it; its first showing loads by itself. */
export function useRefreshOnFocus(refresh: () => void) {
	const isFirst = useRef(true);
	const onFocus = useEffectEvent(() => {
		if (isFirst.current) isFirst.current = false;
		else refresh();
	});
	useFocusEffect(useCallback(() => onFocus(), []));
}
