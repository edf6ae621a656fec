import type Big from 'big.js';
import { displayCurrency } from '@/core/amounts/currencies';
import { liquidationPrices } from '@/features/invest/lending/maths/liquidationPrices';
import { isLiquidated, weigh } from '@/features/invest/lending/maths/weigh';
import type { LendingPosition } from '@/features/invest/lending/records';
import { said } from '../../core/languages';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { cut, Exact } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { lendingAccounts, POOL } from './accounts';
import { lendingRequests } from './requestList';

/** Nobody may lose their collateral at another price than the one that they were shown. */
export const lendingRisk = service(sandbox => {
  const { clock, notices } = sandbox;
  const market = marketPrices(sandbox);
  const accounts = lendingAccounts(sandbox);
  const requests = lendingRequests(sandbox);
  const priceOf = (coin: string) => new Exact(market.usd(coin)).div(market.usd('usdt'));
  const reserves = () => Object.fromEntries(accounts.reserves().map(one => [one.currency, one]));
  const weightOf = (position: LendingPosition) => weigh(position, reserves(), priceOf);
  /** A price that jumps has passed the announced one on its way. Where one price alone decides, that one holds. */
  function pricesAtSale(user: SandboxUser) {
    const [announced, ...others] = liquidationPrices(accounts.position(user), reserves(), priceOf);
    return (coin: string) => (announced?.coin === coin && others.length === 0 ? announced.price : priceOf(coin));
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
  function liquidate(user: SandboxUser) {
    const priceAtSale = pricesAtSale(user);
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
        const { ref } = requests.add(user, {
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
        const coin = displayCurrency(collateral);
        tell(
          user,
          said(
            `The price reached your limit: we sold ${coin} from your collateral to repay your loan.`,
            `Giá đã chạm mức của bạn: chúng tôi đã bán ${coin} thế chấp để trả khoản vay.`,
          ),
          `transaction-detail/${ref}`,
        );
      }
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
    watch() {
      for (const user of accounts.borrowers()) {
        const weight = weightOf(accounts.position(user, clock.seconds()));
        if (!weight) continue;
        if (isLiquidated(weight)) liquidate(user);
        else if (weight.borrowed.gte(weight.marginCall)) warn(user);
        else warned.delete(user);
      }
    },
  };
});
