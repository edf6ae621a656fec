/*
 * Turns a swap between USDT and project pieces into an order. The common checks come first; then a
 * market order takes its pieces from the book at once and is filled in later steps, while any
 * other order waits for its price. Every refusal comes before the book is touched, so a refused
 * order leaves it as it was.
 */
import type Big from 'big.js';
import type { SwapOrder } from '@/features/swap/orders/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { amountOf } from '../../swap/coins';
import { course } from '../../swap/orders/course';
import { priceHasChanged } from '../../swap/orders/keepsPromise';
import type { NewSwap } from '../../swap/orders/newOrder';
import { orderList } from '../../swap/orders/orderList';
import { waitForPrice } from '../../swap/orders/waitForPrice';
import { projectBook } from '../projectBook';
import { nftBooks } from './books';

interface Terms {
  order_type?: unknown;
  limit_price?: unknown;
  estimated_destination_amount?: unknown;
}

/** In USDT. */
const LEAST_PRICE = 1;

/**
 * Pieces of projects for USDT, and back. Only whole ones are traded, and nobody takes a fee: what somebody confirmed is
 * what they pay and what they get.
 */
export function placeNftOrder(sandbox: Sandbox, user: SandboxUser, swap: NewSwap, terms: Terms): SwapOrder {
  const isSale = swap.destination === 'usdt';
  const nft = isSale ? swap.source : swap.destination;
  // Owners trade among themselves only once the project's own sale is over.
  const isTraded = projectBook(sandbox).projects.some(
    ({ nft_name, status }) => nft_name === nft && (status === 'sold_out' || status === 'closed'),
  );
  if (!isTraded) refuse("These NFTs aren't traded yet.", 'NFT này chưa được giao dịch.', 'pair_not_supported');
  if (isSale && sandbox.ledger.available(user.id, swap.source).lt(swap.paid))
    refuse("You don't have that many NFTs.", 'Bạn không có đủ số NFT này.', 'not_enough_balance');
  // Whatever isn't exactly 'market', even an absent type, is handled as an order with its own
  // price.
  return terms.order_type === 'market'
    ? atMarket(sandbox, user, swap, terms, isSale)
    : atOwnPrice(sandbox, user, swap, terms, isSale);
}

function atOwnPrice(sandbox: Sandbox, user: SandboxUser, swap: NewSwap, { limit_price }: Terms, isSale: boolean) {
  const price = amountOf(limit_price);
  if (price.lt(LEAST_PRICE))
    refuse(`An NFT costs at least ${LEAST_PRICE} USDT.`, `Giá một NFT tối thiểu là ${LEAST_PRICE} USDT.`);
  // A purchase names money and price, so the pieces follow from them: 72 USDT at 36 buys two,
  // while 90 at 36 gives 2.5 and is refused.
  if (!isSale) wholePieces(swap.paid.div(price));
  course(sandbox).mayBegin();
  return waitForPrice(sandbox).place(user, swap, limit_price, { is_amm_order: false }).record;
}

/** The best offers are theirs as soon as the order is placed; the money follows. */
function atMarket(sandbox: Sandbox, user: SandboxUser, swap: NewSwap, terms: Terms, isSale: boolean) {
  const { source, destination, paid } = swap;
  const books = nftBooks(sandbox);
  const promised = amountOf(terms.estimated_destination_amount, destination);
  const pieces = wholePieces(isSale ? paid : promised);
  // A seller is served by the book's buyers and a buyer by its sellers, hence the opposite side.
  const [nft, side] = isSale ? ([source, 'buy'] as const) : ([destination, 'sell'] as const);
  const most = books.piecesOn(nft, side);
  if (pieces > most)
    refuse(`Only ${most} NFTs can be traded right now.`, `Hiện chỉ có thể giao dịch ${most} NFT.`, 'too_many');
  const total = books.totalOf(nft, side, pieces);
  // A sale may bring more than promised and a purchase may cost less; an equal amount passes.
  if (isSale ? total.lt(promised) : total.gt(paid)) refuse(priceHasChanged, undefined, 'price_changed');

  course(sandbox).mayBegin();
  // The book's total replaces the user's own figure: with 166 USDT offered for pieces that cost
  // 161, the order is recorded with 161.
  const [given, got] = isSale ? [paid, total] : [total, promised];
  // Any part of the payment is worth the same part of the result. Multiplying first keeps it
  // exact: 161 × 4 / 161 is 4, whereas 4 / 161 would already be rounded.
  const worth = (amount: Big) => {
    const gross = amount.times(got).div(given);
    return { gross, got: gross, fees: [] };
  };
  const order = orderList(sandbox).place(
    user,
    { order_type: 'market', source_coin: source, destination_coin: destination, source_amount: given.toFixed() },
    worth,
  );
  // Nothing is awaited between pricing and taking, so no other order can get these pieces in
  // between.
  books.take(nft, side, pieces);
  course(sandbox).begin(order, ['placing', 'executing'], () => orderList(sandbox).fill(order));
  return order.record;
}

function wholePieces(pieces: Big) {
  if (!pieces.eq(pieces.round())) refuse('NFTs are traded whole.', 'NFT chỉ được giao dịch nguyên chiếc.');
  return pieces.toNumber();
}
