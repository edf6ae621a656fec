/*
 * Turns changes of trades and chat messages into notices for people who may not have the trade in
 * view. `tradeNews` listens to both and sends through `tellElsewhere`, which stays silent if the
 * user has switched that kind off or is listening to the trade's chat. For a change of status it
 * looks at `paid` first, then at a decision by support, then at release and cancellation. The
 * wording depends on what the bank has reported and on the decision, so both have to be on the
 * trade before its status moves.
 */
import type { NotificationSetting } from '@/features/account/settings/notification/records';
import { said } from '../../core/languages';
import type { Sandbox } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import type { Chats } from './chats';
import { isPaidFromWallet, partnerOf, type Trade, type TradeBook } from './tradeBook';

export const tradeNotices = service(({ notices, rooms }) => {
  // Sends without asking for settings or open rooms; `tellElsewhere` adds those two checks.
  const tell = ({ ref, offer_data: { coin_currency, country_code } }: Trade, user: SandboxUser, message: string) =>
    notices.notify(user.id, {
      message,
      path: `/${coin_currency}/${country_code}/trades/${ref}`,
      classification: 'trade',
    });
  return {
    tell,
    /** Whoever has the trade in front of them, or its card among their trades, listens to its chat and sees it there. */
    tellElsewhere(trade: Trade, user: SandboxUser, message: string, about: NotificationSetting = 'trades') {
      // Only an explicit `false` silences: a user without settings is told.
      if (user.record.notification_settings?.[about] === false) return;
      if (!rooms.isHeard(`${user.id}:trade_messages_${trade.ref}`)) tell(trade, user, message);
    },
  };
});

/** Tells people what happens in their trades while they look at something else. */
export function tradeNews(sandbox: Sandbox, trades: TradeBook, chats: Chats) {
  const { users } = sandbox;
  const { tellElsewhere } = tradeNotices(sandbox);

  /** Neither of the two has done it, and both have to know. */
  const tellDecision = (trade: Trade) => {
    const { buyer, seller, decision } = trade;
    const { username } = buyer.record;
    // `tellDecision` runs only when decision and status agree, so anything but `released` means
    // cancelled here.
    const isFound = decision === 'released';
    tellElsewhere(
      trade,
      buyer,
      isFound
        ? said(
            'Our support team found your payment. The trade is done.',
            'Bộ phận hỗ trợ đã tìm thấy khoản thanh toán của bạn. Giao dịch đã hoàn tất.',
          )
        : said(
            "Our support team couldn't find your payment. The trade is cancelled.",
            'Bộ phận hỗ trợ không tìm thấy khoản thanh toán của bạn. Giao dịch đã bị hủy.',
          ),
    );
    tellElsewhere(
      trade,
      seller,
      isFound
        ? said(
            `Our support team found the payment from ${username}. The trade is done.`,
            `Bộ phận hỗ trợ đã tìm thấy khoản thanh toán của ${username}. Giao dịch đã hoàn tất.`,
          )
        : said(
            `Our support team couldn't find a payment from ${username}. The trade is cancelled.`,
            `Bộ phận hỗ trợ không tìm thấy khoản thanh toán của ${username}. Giao dịch đã bị hủy.`,
          ),
    );
  };

  trades.onChange((trade, before) => {
    const { status, buyer, seller } = trade;
    // `trades.changed` and a trade that opens waiting report the same status twice. Without this
    // line, a new delivery on a released trade would announce the release again.
    if (status === before) return;
    const [buys, sells] = [buyer.record.username, seller.record.username];
    const isSeenByBank = trade.payment_arrival !== undefined;
    // Promises an automatic release, so it needs a trade that can release itself and no report
    // from the bank so far. Once the awaited payment has been reported, neither branch for `paid`
    // says anything.
    if (status === 'paid' && trades.releasesItself(trade) && !isSeenByBank && trade.similar_vtxes.length === 0)
      tellElsewhere(
        trade,
        seller,
        said(
          `${buys} says they've sent the money. Your coins are released as soon as your bank reports it.`,
          `${buys} báo đã chuyển tiền. Coin sẽ được mở khóa ngay khi ngân hàng của bạn báo có tiền.`,
        ),
      );
    else if (status === 'paid' && !isSeenByBank)
      tellElsewhere(
        trade,
        seller,
        // What a bank has reported marks a trade as paid, too: then its buyer may have said nothing.
        trade.similar_vtxes.length > 0
          ? said(
              `Your trade with ${buys} is marked as paid. Check your account.`,
              `Giao dịch với ${buys} đã được báo là đã trả tiền. Hãy kiểm tra tài khoản.`,
            )
          : said(
              `${buys} says they've sent the money. Check your account.`,
              `${buys} báo đã chuyển tiền. Hãy kiểm tra tài khoản.`,
            ),
      );
    // Has to come before the branches below, or the buyer would read that the seller has released
    // the coins or the seller that the buyer has cancelled.
    if (trade.decision === status) return tellDecision(trade);
    // The bank's report brought this about, so both are told. In the next branch only the buyer
    // is.
    if (status === 'released' && isSeenByBank) {
      tellElsewhere(
        trade,
        buyer,
        said('Your payment has arrived. The coins are yours.', 'Tiền của bạn đã đến. Coin đã là của bạn.'),
      );
      tellElsewhere(
        trade,
        seller,
        said(
          `The money from ${buys} is in your account, and they have the coins.`,
          `Tiền của ${buys} đã vào tài khoản của bạn và họ đã nhận coin.`,
        ),
      );
    } else if (status === 'released')
      tellElsewhere(
        trade,
        buyer,
        isPaidFromWallet(trade)
          ? said(`Your trade with ${sells} is done.`, `Giao dịch với ${sells} đã hoàn tất.`)
          : said(`${sells} has released your coins.`, `${sells} đã mở khóa coin cho bạn.`),
      );
    // Among the commands in `rules`, only the buyer's lead to `cancelled`, so the seller is the
    // one to tell. A trade that runs out of time becomes `cancelled_automatically` or `aborted`
    // and brings no notice here.
    if (status === 'cancelled')
      tellElsewhere(trade, seller, said(`${buys} has cancelled the trade.`, `${buys} đã hủy giao dịch.`));
  });
  // Messages have a setting of their own: switching off `trades` doesn't silence them. An author
  // id that belongs to no user is passed over.
  chats.onTradeMessage((trade, { user_id }) => {
    const author = users.byId(user_id);
    if (author)
      tellElsewhere(
        trade,
        partnerOf(trade, author),
        said(`${author.record.username} wrote to you.`, `${author.record.username} đã nhắn cho bạn.`),
        'messages',
      );
  });
}
