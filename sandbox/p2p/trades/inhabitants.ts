import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { Refusal, type Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import type { Chats } from './chats';
import { cardOfTrade } from './giftCards';
import { inviteNeighbours } from './neighbours';
import { isPaidFromWallet, partnerOf, roleOf, type Trade, type TradeBook } from './tradeBook';

/**
 * How one of the sandbox's own traders behaves: does what is due within seconds, only after a reminder, never without a
 * dispute, or not at all.
 */
const characters = ['quick', 'slow', 'disputes', 'absent'] as const;
export type Character = (typeof characters)[number];

const SECOND = 1000;

/** How long somebody who answers takes for each step: long enough to be seen. */
const takes = { greeting: 2 * SECOND, answer: 3 * SECOND, paying: 8 * SECOND, checking: 6 * SECOND };

/** The traders without a person behind them, and the support team that decides disputes. */
export function inhabitants(sandbox: Sandbox, trades: TradeBook, chats: Chats) {
  const { clock, users, operator } = sandbox;
  operator.hint(
    'Trades',
    'slow_hai waits until you remind him, strict_nga opens a dispute once you have paid her, and asleep_tam leaves it to his bank to release.',
  );
  const chosen = new Map<SandboxUser, Character>(inviteNeighbours(sandbox));
  const characterOf = (user: SandboxUser) => chosen.get(user) ?? 'quick';
  const playedIn = ({ buyer, seller }: Trade) => [buyer, seller].filter(user => user.played);

  /** Later, if the trade still stands where it stood. */
  const later = (ms: number, trade: Trade, act: () => void) => {
    const { status } = trade;
    clock.after(ms, () => {
      if (trade.status !== status) return;
      try {
        act();
      } catch (error) {
        if (!(error instanceof Refusal)) throw error; // the other side was faster
      }
    });
  };

  const payBuyer = (trade: Trade, buyer: SandboxUser) =>
    later(takes.paying, trade, () => {
      const card = cardOfTrade(trade);
      const content = card
        ? `${said('Gift card code ·', 'Mã thẻ quà tặng ·')} ${card}: ${sandbox.random.code(12)}`
        : said('I have sent the money. Please check your account.', 'Tôi đã chuyển tiền. Bạn kiểm tra tài khoản nhé.');
      chats.writeInTrade(trade, buyer, { content });
      trades.command(trade, buyer, 'mark_as_paid');
    });
  const release = (trade: Trade, seller: SandboxUser) =>
    later(takes.checking, trade, () => {
      trades.command(trade, seller, 'release');
      chats.writeInTrade(trade, seller, {
        content: said('The money is here. Thank you!', 'Tôi đã nhận được tiền. Cảm ơn bạn!'),
      });
    });
  const dispute = (trade: Trade, user: SandboxUser) =>
    later(takes.checking, trade, () => {
      chats.writeInTrade(trade, user, {
        content: said(
          'Something is wrong here. I have asked the support team to look at it.',
          'Có gì đó không ổn. Tôi đã nhờ bộ phận hỗ trợ xem xét.',
        ),
      });
      trades.command(trade, user, 'dispute');
    });

  /** Does what is this person's turn now. */
  const act = (trade: Trade, user: SandboxUser) => {
    const isBuyer = roleOf(trade, user) === 'buyer';
    if (trade.status === 'unpaid' && isBuyer) payBuyer(trade, user);
    if (trade.status === 'paid' && !isBuyer) (characterOf(user) === 'disputes' ? dispute : release)(trade, user);
  };

  /** The support team asks for a receipt: with one the buyer gets the coin, without one the seller keeps it. */
  const decide = (trade: Trade) => {
    if (trade.proof_url) return later(5 * SECOND, trade, () => end(trade, 'released'));
    later(takes.greeting, trade, () => {
      chats.writeInTrade(trade, undefined, {
        content: said(
          'Hello, this is the support team. Buyer, please send a picture of your payment receipt here within three minutes.',
          'Xin chào, đây là bộ phận hỗ trợ. Người mua vui lòng gửi ảnh biên lai thanh toán vào đây trong ba phút.',
        ),
      });
      later(180 * SECOND, trade, () => end(trade, trade.proof_url ? 'released' : 'cancelled'));
    });
  };
  const end = (trade: Trade, decision: 'released' | 'cancelled') => {
    trade.decision = decision;
    const text =
      decision === 'released'
        ? said(
            'We found the payment. The buyer gets the coins.',
            'Chúng tôi đã tìm thấy khoản thanh toán. Người mua nhận coin.',
          )
        : said(
            "There's no proof of payment. The seller keeps the coins.",
            'Không có bằng chứng thanh toán. Người bán giữ lại coin.',
          );
    chats.writeInTrade(trade, undefined, { content: text });
    trades.move(trade, decision);
  };

  trades.onOpen(trade => {
    const { owner, record } = trade.offer;
    // By then it shows whether the trade has begun.
    const say = (user: SandboxUser, words: () => string, maker_auto_reply_message = false) =>
      clock.after(takes.greeting, () =>
        chats.writeInTrade(trade, user, { content: words(), maker_auto_reply_message }),
      );
    // What the owner of an offer has prepared is said for them, whoever they are.
    const prepared = record.auto_reply_message;
    if (prepared) say(owner, () => prepared, true);
    for (const user of playedIn(trade))
      if (characterOf(user) !== 'absent' && !(prepared && user === owner)) say(user, () => greeting(trade, user));
  });
  trades.onChange((trade, before) => {
    const isNews = trade.status !== before;
    if (trade.status === 'disputed' && (isNews || trade.proof_url)) decide(trade);
    for (const user of playedIn(trade))
      if (isNews && ['quick', 'disputes'].includes(characterOf(user))) act(trade, user);
  });

  chats.onTradeMessage((trade, message) => {
    const author = users.byId(message.user_id);
    if (!author || author.played) return;
    const partner = partnerOf(trade, author);
    if (!partner.played || characterOf(partner) !== 'quick') return;
    const content = message.attachment
      ? said("Thanks, I've got the picture.", 'Cảm ơn, tôi đã nhận được ảnh.')
      : said('Thank you for your message. I am here.', 'Cảm ơn bạn đã nhắn. Tôi đang ở đây.');
    clock.after(takes.answer, () => chats.writeInTrade(trade, partner, { content }));
  });

  operator.add({
    name: 'character',
    group: 'Trades',
    label: `How one of the sandbox's traders behaves: ${characters.join(', ')}`,
    fields: { username: 'minhanh', character: 'slow' },
    run({ username, character }) {
      const known = characters.find(one => one === character);
      if (!known) refuse(`Nobody is "${character}"`);
      chosen.set(users.named(username), known);
    },
  });

  return {
    /** Somebody was asked to go on: the slow ones do it now. */
    reminded(trade: Trade, user: SandboxUser) {
      if (user.played && characterOf(user) === 'slow') act(trade, user);
    },
    /** Both sides and the support team read what a dispute is about. */
    accused(trade: Trade, { record: { username } }: SandboxUser, reason: string) {
      const content = said(`${username} opened a dispute: ${reason}`, `${username} đã mở khiếu nại: ${reason}`);
      chats.writeInTrade(trade, undefined, { content });
    },
  };
}

/** What people of the sandbox say first. Only a trade that can be paid is spoken of so: by a card, or into an account. */
function greeting(trade: Trade, user: SandboxUser) {
  if (isPaidFromWallet(trade) || trade.status === 'awaiting')
    return said('Hello! Good to trade with you.', 'Xin chào! Rất vui được giao dịch với bạn.');
  const isSeller = roleOf(trade, user) === 'seller';
  if (cardOfTrade(trade))
    return isSeller
      ? said(
          'Hello! Please send the code of the gift card and tell me when it is done.',
          'Xin chào! Bạn gửi mã thẻ quà tặng rồi báo cho tôi nhé.',
        )
      : said('Hello! I am sending the code now.', 'Xin chào! Tôi đang gửi mã thẻ.');
  return isSeller
    ? said(
        'Hello! Please send the money to the account above and tell me when it is done.',
        'Xin chào! Bạn chuyển tiền vào tài khoản ở trên rồi báo cho tôi nhé.',
      )
    : said('Hello! I am sending the money now.', 'Xin chào! Tôi đang chuyển tiền.');
}
