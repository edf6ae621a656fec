import { serverSeconds } from '@/core/clock';
import { parseMoment } from '@/core/dates';

type Presence = 'online' | 'away' | 'offline';

const HOUR = 3600;
/** In seconds. A phone tells more seldom that it is in use. */
const PHONE = { online: 12 * HOUR, away: 24 * HOUR };
const COMPUTER = { online: 300, away: 600 };

/** Whether somebody is here, by when they were last seen and with which kind of device. */
export function getOnlineStatus(lastOnline: string | null = new Date().toISOString(), device?: string): Presence {
  const seen = parseMoment(lastOnline);
  if (!seen) return 'offline';
  const elapsed = serverSeconds() - seen.unix();
  const { online, away } = device === 'mobile' ? PHONE : COMPUTER;
  if (elapsed < online) return 'online';
  return elapsed < away ? 'away' : 'offline';
}
