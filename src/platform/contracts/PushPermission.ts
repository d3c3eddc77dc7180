/**
 * Keeps a permission not yet decided apart from a refused one.
 */
export type PushPermission = 'notDetermined' | 'denied' | 'authorized' | 'provisional';
