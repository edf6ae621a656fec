import { NativeAppActions } from '@/core/app-state/actions';
import { dispatchAction } from '@/core/store/current';
import type { PressHandler } from './props';

/** Asks the phone's shell to open an address: its own pages in the app, all others in the browser. */
export const openLink = (address: string) => dispatchAction(NativeAppActions.openLinkInApp(address));

export function addressClick(_event: Parameters<PressHandler>[0], href: string | undefined) {
  if (href) openLink(href);
}
