/*
 * Shows merchants the charges made out to them, as pages, as a CSV by mail or one at a time. The
 * page and the mail share `wantedOf`, so the same filters pick the same charges in the same order.
 * Charges are filtered as stored and pass through `charges.read` only on their way out.
 */
import type { ChargePage, Timeline } from '@/features/merchant/dashboard/records';
import type { MerchantCharge } from '@/features/merchant/payment/records';
import { said } from '../../core/languages';
import { mailList } from '../../core/mailList';
import { type PageQuery, pageOf } from '../../core/paging';
import { missing } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { isIn } from '../charges/charge';
import { chargeList } from '../charges/chargeList';

const PATH = '/api/v1/merchant/merchant_charges';
/**
 * In seconds, like the timestamps of the charges.
 */
const DAY = 86_400;

interface Wanted extends PageQuery {
  status?: string;
  category?: string;
  timeline?: Timeline;
}

/**
 * Both the header after `time` and the keys read from a charge, so header and cells keep the same
 * order.
 */
const columns = ['ref', 'status', 'coin_amount', 'coin_currency', 'description', 'payer_username'] as const;
/** A cell may hold commas and quotation marks. What a customer wrote there is no formula for the merchant's program. */
const cell = (value: unknown) =>
  `"${String(value ?? '')
    .replaceAll('"', '""')
    .replace(/^(?=[=+\-@\t\r])/, "'")}"`;

/** A list as the file that merchants get by mail. */
const csvOf = (charges: MerchantCharge[]) =>
  [
    ['time', ...columns].join(','),
    ...charges.map(one =>
      [new Date(one.created_at_timestamp * 1000).toISOString(), ...columns.map(column => one[column])]
        .map(cell)
        .join(','),
    ),
  ].join('\n');

/** What came in for a merchant, or was to come: at the till, for products and by invoice. */
export const receivedCharges: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const charges = chargeList(sandbox);

  const wantedOf = (merchant: SandboxUser, { status, category, timeline }: Wanted) => {
    // `parseInt` takes the leading number as days: a timeline that starts with 7 reaches back 7 ×
    // 86,400 = 604,800 seconds. Without a timeline the limit is 0, which lets every past charge
    // through.
    const since = timeline ? clock.seconds() - Number.parseInt(timeline, 10) * DAY : 0;
    // The newest come first. `filter` has made a new array by the time `sort` runs, so sorting in
    // place doesn't disturb the list behind it.
    return charges
      .ofMerchant(merchant)
      .filter(({ facts }) => facts.created_at_timestamp >= since)
      .filter(({ facts }) => isIn(status, facts))
      .filter(({ facts }) => !category || facts.category === category)
      .sort((one, other) => other.facts.created_at_timestamp - one.facts.created_at_timestamp);
  };

  api.get<{ Querystring: Wanted }>(PATH, async (request): Promise<ChargePage> => {
    const { items, meta } = pageOf(wantedOf(signedIn(request), request.query), request.query);
    return { merchant_charges: items.map(charges.read), meta };
  });
  api.get<{ Querystring: Wanted }>(`${PATH}/download`, async request => {
    const merchant = signedIn(request);
    // No `pageOf` here: the mail holds all that match, even if the query names a page.
    const text = csvOf(wantedOf(merchant, request.query).map(charges.read));
    mailList(sandbox)(merchant, said('Your payments', 'Các khoản thanh toán của bạn'), text);
    return true;
  });
  api.get<{ Params: { id: string } }>(`${PATH}/:id`, async request => {
    // The id in the address is text, so the number is turned into text to compare. The search
    // covers this merchant's charges alone, and somebody else's id ends as not found.
    const found = charges.ofMerchant(signedIn(request)).find(({ facts }) => String(facts.id) === request.params.id);
    if (!found) missing("We can't find this payment.", 'Không tìm thấy khoản thanh toán này.');
    return charges.read(found);
  });
};
