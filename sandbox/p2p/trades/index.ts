/*
 * Wires the trades together: makes the book and the chats, registers what must happen when a trade
 * opens or changes or when a user's standing changes, and then adds the requests that work on the
 * same book. A change flows from the book to the listeners here, which update the histories, send
 * both people their view and, if one of them is stopped, may move the trade on.
 */
import Big from 'big.js';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { knownTraders } from '../offers/traders';
import { isStopped, standing } from '../whoTrades';
import { tradeChats } from './chats';
import { followedTrades } from './followedTrades';
import { inhabitants } from './inhabitants';
import { messageRequests } from './messageRequests';
import { tabOf } from './rules';
import { tradeSwitches } from './switches';
import { partnerOf, type Trade, tradeBook } from './tradeBook';
import { tradeLists } from './tradeLists';
import { tradeNews, tradeNotices } from './tradeNews';
import { tradeRequests } from './tradeRequests';
import { shownTo } from './views';

/** Trades between people: the coin is locked while the money is on its way, whatever happens. */
export const trades: SandboxFeature = sandbox => {
  const { rooms } = sandbox;
  const traders = knownTraders(sandbox);
  const book = tradeBook(sandbox);
  const chats = tradeChats(sandbox);

  tradeNews(sandbox, book, chats);

  const tellBoth = (trade: Trade) => {
    for (const user of [trade.buyer, trade.seller]) {
      const trade_with_role = shownTo(trade, user, sandbox);
      rooms.send(`${user.id}:trade_${trade.ref}`, 'updated', { trade_with_role });
      // Counted anew from the book rather than stepped up or down, so repeated calls for one
      // change do no harm. If the count is unchanged, no message goes out.
      const active_trades_count = book.of(user).filter(({ status }) => tabOf(status) === 'active').length;
      if (user.record.active_trades_count === active_trades_count) continue;
      user.record.active_trades_count = active_trades_count;
      rooms.send(`${user.id}:user_${user.id}`, 'active_trades_count_changed', { active_trades_count });
    }
  };

  book.onOpen(trade => {
    // The owner is whoever didn't take the offer: with a buyer as taker, it is the seller.
    const owner = trade.taker === 'buyer' ? trade.seller : trade.buyer;
    const taker = partnerOf(trade, owner).record.username;
    tradeNotices(sandbox).tell(
      trade,
      owner,
      said(`${taker} has taken your offer.`, `${taker} đã nhận quảng cáo của bạn.`),
    );
  });
  // The helpers remember and goOnWithout are constants defined further down, so this listener must
  // not be called before the setup has passed them.
  book.onChange((trade, before) => {
    // Without the look at the status before, each later change of a released trade, such as
    // following it, would count it again.
    if (trade.status === 'released' && before !== 'released') remember(trade);
    tellBoth(trade);
    if (trade.status !== before) goOnWithout(trade);
  });
  // A user who is stopped may have trades under way, so each of theirs is looked at again, not
  // just those that change by themselves.
  standing(sandbox).onChange(user => {
    for (const trade of book.of(user)) {
      if (['unpaid', 'picked'].includes(trade.status)) tellBoth(trade); // whether to pay has changed
      goOnWithout(trade);
    }
  });
  /** Who can't act any more holds nobody up: what hasn't begun ends, and the support team decides about what is paid. */
  const goOnWithout = (trade: Trade) => {
    // The status is read once, so at most one of the moves below happens in a call. A paid trade
    // goes to dispute only for a stopped seller; with just the buyer stopped it stays, as the
    // seller can still release.
    const { buyer, seller, status } = trade;
    if (status === 'paid' && isStopped(seller)) book.move(trade, 'disputed');
    if (!isStopped(seller) && !isStopped(buyer)) return;
    if (status === 'awaiting') book.move(trade, 'aborted');
    if (status === 'awaiting_fiat') book.move(trade, 'aborted_fiat');
  };
  /** A finished trade speaks for both of them from now on. */
  const remember = (trade: Trade) => {
    const coin = trade.offer_data.coin_currency;
    for (const user of [trade.buyer, trade.seller]) {
      const history = traders.historyOf(user.id);
      history.releasedTrades += 1;
      // Volumes are kept as decimal text and added with Big, so 0.1 and 0.2 make 0.3 and not
      // 0.30000000000000004.
      history.volume[coin] = new Big(history.volume[coin] ?? 0).plus(trade.coin_amount).toFixed();
    }
  };

  // As an argument, inhabitants runs before tradeRequests does, and its result lets the requests
  // pass on reminders and accusations.
  tradeRequests(sandbox, book, chats, inhabitants(sandbox, book, chats));
  tradeLists(sandbox, book);
  followedTrades(sandbox, book);
  messageRequests(sandbox, book, chats);
  tradeSwitches(sandbox, book);
};
