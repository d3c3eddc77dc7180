import ExpoConstants from 'expo-constants';

/**
 * Whether this build belongs to the demo: it has no web site of its own, and stand-ins answer in
 * place of the outside services.
 */
export const isDemo = !ExpoConstants.expoConfig?.extra?.settings.webSiteOrigin;
