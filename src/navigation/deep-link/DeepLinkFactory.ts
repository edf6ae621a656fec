import type { Action } from '@/core/store';
import { invitationActions, loginActions } from './loginService';
import { navigateActions } from './navigateService';
import { type LinkParts, takeApart } from './parts';

export interface DeepLinkService extends LinkParts {
  /** Login and logout links change who is signed in; asking one for its actions uses its token up. */
  changesSession: boolean;
  /** What the link stands for, to be put in this order. */
  createActions(): Action[];
}

export const DeepLinkFactory = {
  /**
   * Understands a link into the app; null when it is none. Without a list every host counts, so whoever opens a link
   * names the exchange's own: a stranger's login link would sign the reader into the stranger's account.
   */
  build(link: string | undefined, allowedHosts: string[] = []): DeepLinkService | null {
    const parts = link ? takeApart(link) : undefined;
    if (!parts || parts.pathComponents.length === 0) return null;
    if (parts.protocol && allowedHosts.length > 0 && !allowedHosts.includes(parts.host)) return null;

    const kind = parts.pathComponents[2];
    const changesSession = kind === 'login' || kind === 'logout';
    return {
      ...parts,
      changesSession,
      createActions() {
        if (changesSession) return loginActions(parts);
        return kind === 'join' ? invitationActions(parts) : navigateActions(parts);
      },
    };
  },
};
