import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
	getConstants(): { readonly scriptURL?: string | null };
}

/** An address on the development server. In a finished build, a file or nothing. */
export const pageAddress =
	TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';

/** Phones use their own language setting. */
export function setPageLanguage(_tag: string): void {}

/** Phones close an app without a question. */
export const askBeforeLeaving = () => () => {};
