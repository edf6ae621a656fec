import { translate } from '@/i18n/translate';

const units = [
  { name: 'day', seconds: 86400, symbol: 'd' },
  { name: 'hour', seconds: 3600, symbol: 'h' },
  { name: 'minute', seconds: 60, symbol: 'm' },
  { name: 'second', seconds: 1, symbol: 's' },
] as const;
type Unit = (typeof units)[number];
const [second] = units.slice(-1) as [Unit];

/** The largest unit that is not empty and the one after it, if that is not empty either. Nothing for what is no number. */
function format(
  duration: number | string | null | undefined,
  write: (count: number, unit: Unit) => string,
  between = ' ',
) {
  const total = Number.parseInt(String(duration), 10);
  if (Number.isNaN(total)) return undefined;
  const counts = units.map((unit, at) => {
    const larger = units[at - 1]?.seconds ?? Number.POSITIVE_INFINITY;
    return { unit, count: Math.floor((Math.max(total, 0) % larger) / unit.seconds) };
  });
  const first = counts.findIndex(({ count }) => count > 0);
  if (first < 0) return write(0, second);
  return counts
    .slice(first, first + 2)
    .filter(({ count }) => count > 0)
    .map(({ unit, count }) => write(count, unit))
    .join(between);
}

/** 3900 seconds are "1h 5m". */
export const formatDurationInSymbols = (seconds: number | string | null | undefined) =>
  format(seconds, (count, unit) => `${count}${unit.symbol}`);

/** "5 minutes", in the order of the language: some say the unit first. */
export const formatTime = (count: number, unit: Unit['name']) =>
  translate('time_in_unit', { count, unit: translate(`time_format_${unit}${count === 1 ? '' : 's'}`) });

/** 3900 seconds are "1 hour 5 minutes", and "1時間5分" in a language that sets no space before a unit. */
export const formatDurationInWords = (seconds: number | string | null | undefined) =>
  format(seconds, (count, unit) => formatTime(count, unit.name), /\s/.test(formatTime(1, 'hour')) ? ' ' : '');
