/*
 * Sorts the used share of a limit into bands, from which both the word and the colour are taken,
 * so they agree.
 */
import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';

const bandOf = (limit?: Amount, used?: Amount) => {
  // 0, a missing value and NaN all mean no band.
  if (!Number(limit) || !Number(used)) return undefined;
  const percent = (Number(used) / Number(limit)) * 100;
  // A negative share counts as high too.
  if (percent < 0 || percent >= 70) return 'high';
  return percent < 30 ? 'good' : 'normal';
};

/** How much of a limit is used, in a word. */
export function getStatus(limit?: Amount, used?: Amount) {
  const band = bandOf(limit, used);
  return band ? translate(`lending_status_${band}`) : '-';
}

const colors = { good: 'success', normal: 'warning', high: 'danger' } as const;

export function getStatusColor(limit?: Amount, used?: Amount) {
  const band = bandOf(limit, used);
  return band ? colors[band] : ('gray' as const);
}
