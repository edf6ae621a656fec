import { refuse } from './refuse';
import type { SandboxFeature } from './sandbox';

/** Fields that hold an amount, in every request: "fiat_amount", "limit_price", "coinAmount". */
const AMOUNT = /(amount|price|quantity)$/i;
/** A plain decimal, also a tiny one as programs write it: "1e-7". More than fifteen digits are no money. */
const PLAIN = /^-?\d{0,15}(\.\d*)?(e-\d+)?$/;

const isWrong = ([name, value]: [string, unknown]): boolean => {
  if (value && typeof value === 'object') return Object.entries(value).some(isWrong);
  return AMOUNT.test(name) && value !== null && value !== undefined && !PLAIN.test(String(value));
};

/** No request gets any further with an amount that isn't one: "Infinity", "0x10", "1,000". A page opens, and says so itself. */
export const plainAmounts: SandboxFeature = ({ api }) => {
  api.addHook('preHandler', async ({ url, headers, body, query }) => {
    if (!url.split('?')[0]?.includes('/api/')) return;
    const record = headers['content-type']?.includes('json') ? body : undefined; // files are no records
    if (isWrong(['body', record]) || isWrong(['query', query]))
      refuse('Enter a valid amount.', 'Vui lòng nhập số tiền hợp lệ.');
  });
};
