import { plainText } from '@/ui/base/html/parseHtml';
import { firstPrices } from './home/firstPrices';
import { firstOffers } from './p2p/firstOffers';
import type { First } from './records';
import { fillTemplate, type Values } from './template';
import type { Reader } from './visit';

/**
 * Loads the figures of a front door, and gives what fills its template of `public`; nothing where the app begins with
 * something else. `mode` is the area that the door leads to.
 */
export type FiguresOf = (reader: Reader, mode: string) => Promise<(() => Values & { template: string }) | undefined>;

/**
 * The first screen of the front doors, written into the page for those who wait for its code. It knows no more than the
 * exchange's own answers. Nothing comes of it where the app begins with something else: with another page, or for who is
 * signed in and has figures of their own.
 */
export const firstFigures: First = async visit => {
  const { mode = 'home', country, rest, hasQuery, isSignedIn, isInPhoneShell } = visit;
  const isFrontDoor = !rest && !hasQuery && (country !== undefined || mode === 'home');
  if (!isFrontDoor || isSignedIn || isInPhoneShell) return;

  const reader = await visit.reader();
  const fill = reader && (await (mode === 'home' ? firstPrices : firstOffers)(reader, mode));
  if (!fill) return;
  return templateOf => {
    const { serverEnv, region, language } = reader;
    // Several take turns.
    const notice = serverEnv.notice_msgs?.find(({ place }) => place === 'global');
    const notices = notice ? [{ notice: plainText(notice.message) }] : [];
    // The browser may remember another market. A region without one is served by this one.
    const places = `${reader.country} ${region in (serverEnv.country_names ?? {}) ? '' : region}`;
    const figures = fill();
    const template = templateOf('firstFigures').replace('<!--page-->', () => templateOf(figures.template));
    return { body: fillTemplate(template, { ...figures, notices, language, places }) };
  };
};
