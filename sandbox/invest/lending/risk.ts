import type Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import { liquidationPrices } from '@/features/invest/lending/maths/liquidationPrices';
import { isLiquidated, weigh } from '@/features/invest/lending/maths/weigh';
import type { LendingPosition, LendingTransaction } from '@/features/invest/lending/records';
import { said } from '../../core/languages';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { cut, Exact } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { lendingAccounts, POOL } from './accounts';
import { lendingRequests } from './requestList';
import { terms } from './terms';

/** Nobody may lose their collateral at another price than the one that they were shown. */
export const lendingRisk = service(sandbox => {
  const { clock, notices } = sandbox;
  const market = marketPrices(sandbox);
  const accounts = lendingAccounts(sandbox);
  const requests = lendingRequests(sandbox);
  const priceOf = (coin: string) => new Exact(market.usd(coin)).div(market.usd('usdt'));
  const reserves = () => Object.fromEntries(accounts.reserves().map(one => [one.currency, one]));
  const weightOf = (position: LendingPosition) => weigh(position, reserves(), priceOf);
  const pricesNow = () => new Map(Object.keys(terms).map(coin => [coin, priceOf(coin)]));
  /** As they were when everybody was last looked at. */
  let seen = pricesNow();

  /**
   * A price that jumps has passed the announced one on its way, and that one holds. Of several that moved, one after the
   * other is followed until the collateral has to be sold.
   */
  function pricesAtSale(user: SandboxUser) {
    const prices = new Map(seen);
    const priceThen = (coin: string) => prices.get(coin) ?? priceOf(coin);
    for (const [coin, now] of pricesNow()) {
      const before = priceThen(coin);
      prices.set(coin, now);
      const weight = weigh(accounts.position(user, clock.seconds()), reserves(), priceThen);
      if (before.eq(now) || !weight || !isLiquidated(weight)) continue;
      const announced = liquidationPrices(accounts.position(user), reserves(), priceThen).find(
        one => one.coin === coin,
      );
      const isPassed = announced?.price.minus(before).times(announced.price.minus(now)).lte(0);
      if (announced && isPassed) prices.set(coin, announced.price);
      break;
    }
    return priceThen;
  }
  const warned = new Set<SandboxUser>();

  const tell = (user: SandboxUser, message: string, page: string) =>
    notices.notify(user.id, { message, path: `/lending/${user.record.country_code}/${page}` });

  /** Whoever fills books and pools takes over collateral that lies in the pool, and pays in what was owed. */
  function sell(user: SandboxUser, collateral: string, sold: Big, borrowed: string, repaid: Big) {
    const paid = cut(repaid, borrowed);
    if (paid.gt(0)) makers(sandbox).pay(POOL, borrowed, paid, { type: 'liquidity' });
    accounts.change(user, 'deposits', collateral, sold.neg());
    accounts.change(user, 'borrows', borrowed, repaid.neg());
  }

  /** Repays each loan with as much of the collateral as it takes. What is left stays its owner's. */
  function liquidate(user: SandboxUser, priceAtSale = pricesAtSale(user)) {
    const sales: LendingTransaction[] = [];
    for (const { currency: borrowed } of accounts.position(user).borrows ?? [])
      for (const { currency: collateral } of accounts.position(user).deposits ?? []) {
        const debt = accounts.of(user, 'borrows', borrowed);
        if (debt.eq(0)) continue;
        const price = priceAtSale(collateral).div(priceAtSale(borrowed)).round(20);
        const held = accounts.of(user, 'deposits', collateral);
        const isEnough = held.times(price).gte(debt);
        const [sold, repaid] = isEnough ? [debt.div(price), debt] : [held, held.times(price)];
        sell(user, collateral, sold, borrowed, repaid);
        const amount = cut(repaid, borrowed).toFixed();
        const sale = requests.add(user, {
          request_type: 'LendingLiquidationRequest',
          status: 'processed',
          currency: borrowed,
          amount,
          processed_amount: amount,
          liquidation_info: {
            collateral_currency: collateral,
            collateral_amount: cut(sold, collateral).toFixed(),
            price: price.toFixed(),
          },
        });
        sales.push(sale);
        const coin = displayCurrency(collateral);
        tell(
          user,
          said(
            `Your collateral was no longer worth enough for your loan: we sold ${coin} from it to repay the loan.`,
            `Tài sản thế chấp không còn đủ giá trị cho khoản vay: chúng tôi đã bán ${coin} thế chấp để trả khoản vay.`,
          ),
          `transaction-detail/${sale.ref}`,
        );
      }
    if (accounts.position(user).deposits?.length === 0)
      for (const { liquidation_info } of sales) if (liquidation_info) liquidation_info.is_all = true;
    // Where all collateral is gone, the pool bears the rest.
    for (const { currency } of accounts.position(user).borrows ?? [])
      accounts.change(user, 'borrows', currency, accounts.of(user, 'borrows', currency).neg());
  }

  function warn(user: SandboxUser) {
    if (warned.has(user)) return;
    warned.add(user);
    const text = said(
      'Your collateral is close to being sold. Repay a part of your loan or add collateral.',
      'Tài sản thế chấp của bạn sắp bị bán. Hãy trả bớt nợ hoặc thêm tài sản thế chấp.',
    );
    tell(user, text, 'my-assets');
  }

  return {
    priceOf,
    weightOf,
    sell,
    /** Nobody bought before the collateral was worth less than the loan: all of it goes. */
    sellAll(user: SandboxUser) {
      const weight = weightOf(accounts.position(user, clock.seconds()));
      if (!weight?.borrowed.gt(0)) return false;
      const owed = new Set(accounts.position(user).borrows?.map(({ currency }) => currency));
      const left = weight.borrowed.div(weight.supplied).times(0.99);
      liquidate(user, coin => (owed.has(coin) ? priceOf(coin) : priceOf(coin).times(left)));
      return true;
    },
    watch() {
      for (const user of accounts.borrowers()) {
        const weight = weightOf(accounts.position(user, clock.seconds()));
        if (!weight) continue;
        if (isLiquidated(weight)) liquidate(user);
        else if (weight.borrowed.gte(weight.marginCall)) warn(user);
        else warned.delete(user);
      }
      seen = pricesNow();
    },
  };
});
