import type { EnvConfig } from '@/core/env/records';
import type { BuildSettings } from '@/platform/settingsRecord';
import { keeper } from './kept';
import type { PagePartners } from './pageHeaders';
import { type Exchange, NoAnswer } from './records';

/** What the page server is told when it starts. */
export interface Place {
  /** The origin of the exchange's API. */
  api: string;
  /** The origin of the website, where the API's servers don't know it by themselves. */
  address?: string;
  /** Written into every page, before what the API's servers say. */
  settings: Partial<BuildSettings>;
  partners?: PagePartners;
}

/** Nobody waits that long for a page; what comes later is of use to the next ones. */
const LONGEST = 5000;
const MOST_BYTES = 5_000_000;
/** Prices and offers in a page are that old at most, in ms. The app replaces them by live ones. */
const FRESH = 3000;
const MOST_ANSWERS = 500;
const ENV_CONFIG = '/frontend-api/betakiro/env-config';
/** The exchange's settings hardly ever change. */
const SETTLED = 60_000;

/**
 * What the API's servers are told with every request, so that they name the website in mails and pictures: its address by
 * our settings, whatever the visitor called it.
 */
export const forwarded = (address?: string): Record<string, string> => {
  if (!address) return {};
  const { protocol, host } = new URL(address);
  return { 'x-forwarded-proto': protocol.slice(0, -1), 'x-forwarded-host': host };
};

async function textOf(answer: Response) {
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of answer.body ?? []) {
    size += part.length;
    if (size > MOST_BYTES) throw new Error(`${answer.url} answers more than ${MOST_BYTES} bytes`);
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}

/** The exchange behind an API. What it answers strangers is kept for seconds, and asked once for all who wait for it. */
export function openExchange({ api, address, settings, partners }: Place) {
  const headers = { ...forwarded(address), 'x-for-page': 'yes' };
  const keep = keeper<{ status: number; text: string }>(FRESH, MOST_ANSWERS);
  let isAway = false;
  const note = (away: boolean, reason = '') => {
    if (away !== isAway) console.log(`The exchange's servers ${away ? `don't answer: ${reason}` : 'answer again'}.`);
    isAway = away;
  };
  const load = async (path: string) => {
    try {
      const answer = await fetch(api + path, { headers, signal: AbortSignal.timeout(LONGEST), redirect: 'error' });
      const text = await textOf(answer);
      // Some machine in between, or not an exchange at all.
      if (answer.status >= 500 || text.startsWith('<'))
        throw new Error(`${answer.url} sends ${answer.status >= 500 ? answer.status : 'a page'}`);
      note(false);
      return { status: answer.status, text };
    } catch (error) {
      const { message, cause } = error as Error & { cause?: { code?: string } };
      note(true, cause?.code ?? message);
      throw new NoAnswer(message);
    }
  };
  const ask = (path: string) => keep(path, () => load(path));
  const lookNow = keeper<unknown>(0, 1); // an answer from before the line broke would send the app back to where nobody is
  const record = async <Answer>(path: string): Promise<Partial<Answer>> => {
    const { status, text } = await ask(path);
    if (status === 404) return {};
    if (status !== 200) throw new Error(`${api + path} was answered with ${status}`);
    return JSON.parse(text);
  };

  let known: Exchange = { address, settings, partners, hosts: [api], ask };
  const look = keeper<void>(SETTLED, 1);
  /** Hears of the exchange anew where that is due. */
  const update = () =>
    look('', async () => {
      const [{ coinCurrencyConfig, websocketHost }, told] = await Promise.all([
        record<EnvConfig>(ENV_CONFIG),
        record<BuildSettings>('/frontend-api/page-settings'),
      ]);
      const site = coinCurrencyConfig?.domain;
      known = {
        address: address ?? site,
        settings: { ...told, ...settings },
        partners,
        hosts: [api, site, websocketHost].flatMap(host => host ?? []),
        ask,
      };
    });

  return {
    /** Whether its servers can be reached right now. */
    answers: () =>
      lookNow('', () => load(ENV_CONFIG)).then(
        () => true,
        () => false,
      ),
    /** Resolves when it is known, or nobody answers. */
    meet: () => update().catch(() => {}),
    /** As it was known last: nobody waits for its settings. */
    now: () => {
      update().catch(() => {}); // the last ones hold
      return known;
    },
  };
}
