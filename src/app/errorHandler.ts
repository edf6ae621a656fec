import { crashReports } from '@/platform/crashReports';

/** For errors that nobody caught: a developer hears of each, the user of those that end the app. */
export function errorHandler(error: unknown, isFatal: boolean) {
  if (typeof error === 'string') crashReports.message(error);
  else crashReports.exception(error);
  // None is fatal to the website, which need not wait for this.
  if (isFatal) void import('./tellOfEnd').then(({ tellOfEnd }) => tellOfEnd(error));
}
