/*
 * Sells pieces straight from a project's stock. All checks run first, then the ledger moves money
 * and pieces, and last the stock is reduced. The whole purchase runs without a pause, so when many
 * press at once each buyer finds the stock as the one before left it.
 */
import Big from 'big.js';
import type { PresalePurchase } from '@/features/launchpad/nft/trading/records';
import type { Cause } from '../../core/ledger';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { amountOf } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { projectBook } from '../projectBook';

/** Pieces of a project, sold by itself at its own price: first come, first served. */
export const presale = service(sandbox => {
  const { ledger } = sandbox;
  const projects = projectBook(sandbox);
  // Numbers the purchases for the ledger, starting with NFT1. It is raised after the checks, so
  // refusals use up no number.
  let sales = 0;

  // Before the release only users with the testing feature get through; any other status is
  // refused to them too.
  const mayBuy = (user: SandboxUser, status: string) =>
    status === 'ongoing' || (status === 'coming_soon' && user.record.testing_features?.buy_nft_before_release_date);

  return {
    buy(user: SandboxUser, id: string, wanted: unknown): PresalePurchase {
      const project = projects.named(id) ?? refuse('There is no such project.', 'Không có dự án này.');
      const { nft_name: nft, status, available_quantity: left, price } = project;
      if (status === 'sold_out') refuse('All NFTs of this project are sold.', 'Dự án này đã bán hết NFT.', 'sold_out');
      if (!mayBuy(user, status)) refuse("This project isn't on sale.", 'Dự án này hiện không mở bán.', 'not_on_sale');
      const quantity = amountOf(wanted, nft);
      // An order is never cut down: three wanted with two left gets nothing.
      if (quantity.gt(left)) refuse(`Only ${left} NFTs are left.`, `Chỉ còn ${left} NFT.`, 'too_many');
      const total = new Big(price).times(quantity);
      if (ledger.available(user.id, 'usdt').lt(total))
        refuse(
          `You need ${total.toFixed()} USDT for this.`,
          `Bạn cần ${total.toFixed()} USDT để mua.`,
          'not_enough_balance',
        );

      sales += 1;
      const cause: Cause = { type: 'nft_purchase', ref: `NFT${sales}` };
      if (user.played) {
        // They bring their money from outside: what people here own together does not change.
        ledger.withdraw(user.id, 'usdt', total, cause);
        ledger.deposit(user.id, nft, quantity, cause);
      } else {
        // Other buyers deal with the makers, who take the money and pay out the pieces under the
        // same cause.
        ledger.freeze(user.id, 'usdt', total, cause);
        makers(sandbox).take(user.id, 'usdt', total, cause);
        makers(sandbox).pay(user.id, nft, quantity, cause);
      }
      // Applies to both kinds of buyer. Without it the next one would find the same pieces still
      // on offer.
      projects.hand(id, quantity.toNumber());
      return { quantity: quantity.toFixed(), total_price: total.toFixed() };
    },
  };
});
