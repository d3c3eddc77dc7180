/*
 * Registers Launcher as the app's root component, once playPhone has been loaded.
 */
import '@/platform/browser/playPhone';
import { registerRootComponent } from 'expo';
import { Launcher } from '@/app/Launcher';

registerRootComponent(Launcher);
