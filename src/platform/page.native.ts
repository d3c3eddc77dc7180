import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
	getConstants(): { readonly scriptURL?: string | null };
}

/** On the development server; a finished build carries its scripts and names a file or nothing. */
export const pageAddress =
	TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';

/** Phones know it from their own settings. */
export function setPageLanguage(_tag: string): void {}
