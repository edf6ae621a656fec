import type { PhoneShellService } from './records';

/** The phone app itself stands in no shell. */
export const { isPageOfShell, listenShell }: PhoneShellService = { isPageOfShell: false, listenShell: () => {} };
