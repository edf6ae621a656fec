import { type Action, createAppStore, type Feature } from '@/core/store';
import { crashReports } from '@/platform/crashReports';
import { shellSlice } from './shellSlice';

/** A store with what the shell knows, and with the given routines. */
export const makeShellStore = (routines: Feature['routines'] = {}) =>
  createAppStore({ features: [{ slices: [shellSlice], routines }], report: crashReports.exception });

const { appStore, rehydrateStore } = makeShellStore();

/** The shell's own store, apart from that of the newer app: it has to work when the other does not. */
export const LegacyShellStore = appStore;
/** Reads back what the device kept. Whatever starts the shell has to wait for it. */
export const rehydrateShell = rehydrateStore;
export type ShellAction = Action;
