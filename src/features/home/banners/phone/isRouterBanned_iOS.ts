import { getServerEnvFromStore, isPublishedFeature } from '@/core/env';
import { DeepLinkFactory } from '@/navigation/deep-link';
import { isIos } from '@/platform/target';

const KEYWORDS = ['pellucor', 'lucky-draw'];
const GAMES = ['root.gamehub.items', 'root.spinWheel.home', 'root.gameInApp.home'];

/** Whether a link leads to something that Apple's store doesn't allow in the app. */
export function isRouterBanned_iOS(link: string | null | undefined): boolean {
  if (!isIos || !link) return false;
  const more = getServerEnvFromStore<string>('ios_banned_banner_keywords');
  // A word at the very beginning does not count.
  if ([...KEYWORDS, ...(more ? more.split(',') : [])].some(word => word && link.indexOf(word) > 0)) return true;
  if (isPublishedFeature('gamehub_ios')) return false;
  const service = DeepLinkFactory.build(link);
  // To ask a login link where it leads would use it up.
  if (!service || service.changesSession) return false;
  return service
    .createActions()
    .some(({ payload }) => GAMES.includes((payload as { type?: string } | undefined)?.type ?? ''));
}
