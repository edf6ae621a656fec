/*
 * Puts the lending pool together: its settings, its routes, an operator command and the watch over
 * collateral. A new request is checked for its type, its coins and closures, its amounts are read
 * as exact numbers, and the course does the rest. The watch runs after price moves and also at a
 * fixed interval, because interest alone can push a loan past its limit while prices stand still.
 */
import type { LendingRequest } from '@/features/invest/lending/records';
import { LENDING_TYPES } from '@/features/invest/lending/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { marketPrices } from '../../market';
import { amountOf } from '../../swap/coins';
import { lendingAccounts, UPDATED_EVERY } from './accounts';
import { lendingCourse } from './course';
import { firstLoans } from './firstLoans';
import { lendingRequests } from './requestList';
import { lendingRisk } from './risk';
import { terms } from './terms';

const PATH = '/api/v1/lending_requests';

/** The pool in which coins are lent, and borrowed against. */
export const lending: SandboxFeature = sandbox => {
  const { api, clock, operator, users } = sandbox;
  const accounts = lendingAccounts(sandbox);
  const requests = lendingRequests(sandbox);
  const course = lendingCourse(sandbox);
  const { watch, sellAll } = lendingRisk(sandbox);
  const settings = serverSettings(sandbox);
  settings.bring({
    published_features: { lending: true },
    lending_withdraw_input_limit: 0.98,
    lending_supply_disabled: false,
    lending_borrow_disabled: false,
  });

  api.get('/api/v1/lending_reserves', async () => ({ lending_reserves: accounts.reserves() }));
  api.get<{ Querystring: PageQuery }>(PATH, async request => {
    const { items, meta } = pageOf(requests.of(signedIn(request)), { per_page: '10', ...request.query });
    return { lending_requests: items, meta };
  });
  // With no time given, the position is told as of the last ten-second update, the same moment the
  // reserves use.
  api.get(`${PATH}/my_assets`, async request => accounts.position(signedIn(request)));
  api.get<{ Params: { ref: string } }>(`${PATH}/:ref`, async request =>
    requests.own(signedIn(request), request.params.ref),
  );

  // A type is closed for all coins by a flag such as lending_borrow_disabled, or for single coins
  // by a list in the country's restrictions. A missing flag or list counts as open, which is why
  // withdraw and repay need no flag of their own.
  const isClosed = (type: string, coin: string, country = '') => {
    const { coin_restrictions: closed, ...all } = settings.of(country);
    const coins = closed?.[`lending_${type}` as 'lending_supply'];
    return all[`lending_${type}_disabled`] === true || (Array.isArray(coins) && coins.includes(coin));
  };
  api.post<{ Body: Partial<LendingRequest> }>(PATH, async request => {
    const user = signedIn(request);
    const { lending_type: type, currency = '', amount, collateral_currency, collateral_amount } = request.body;
    // Accounts and reserves look up rates in terms without a check of their own, so a coin that is
    // not listed there has to be stopped here. The same goes for the collateral below.
    if (!type || !LENDING_TYPES.includes(type) || !terms[currency])
      return refuse("The pool doesn't have this coin.", 'Quỹ không có coin này.');
    if (collateral_currency && !terms[collateral_currency])
      refuse("The pool doesn't have this coin.", 'Quỹ không có coin này.');
    if (isClosed(type, currency, user.record.country_code))
      refuse('This is closed for this coin now.', 'Coin này hiện đang tạm ngừng.');
    const exact = amountOf(amount, currency);
    // Without collateral the spread below adds no fields, and the course then takes a repayment
    // from the wallet.
    const sold = collateral_currency && {
      collateral_currency,
      collateral_amount: amountOf(collateral_amount, collateral_currency).toFixed(),
    };
    // The exact amount is handed on twice, as a number for moving money and as text for the
    // request.
    return course.begin({
      user,
      amount: exact,
      request: { lending_type: type, currency, amount: exact.toFixed(), ...sold },
    });
  });

  operator.add({
    name: 'sell-collateral',
    group: 'Investments',
    label: 'Sell all collateral of a borrower, as after a fall in which nobody bought in time',
    fields: { username: 'arjun' },
    // sellAll reports whether there was anything to sell, and a name without a loan is refused.
    run({ username }) {
      if (!sellAll(users.named(username))) refuse(`${username} has borrowed nothing.`);
    },
  });

  // The first loans are entered before the watch is set up, so its first round already sees them.
  firstLoans(sandbox);
  marketPrices(sandbox).onMove(watch);
  clock.every(UPDATED_EVERY * 1000, watch);
};
