import { create } from 'zustand';

/** Whether new users are shown what the app does; undecided until the device's memory has been read. */
export const useOnboarding = create<{ isShown?: boolean }>()(() => ({}));
