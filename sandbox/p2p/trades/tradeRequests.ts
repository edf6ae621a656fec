/*
 * Registers the HTTP routes for one trade: opening it, reading it, reminding or reporting the
 * partner, rating them, and moving the trade with a command. Most routes first find the caller and
 * their trade, then check the request, change the trade in place and report that through the trade
 * book. What a trade looks like to the caller is left to shownTo, and who may move it from which
 * status to the trade book and its rules. Reminders and dispute reasons also go to the callbacks
 * in them, so that other code can react to them.
 */
import type { FastifyRequest } from 'fastify';
import type { OpenTradeRequest } from '@/features/p2p/opening/records';
import type { RemindChannel, TradeFeedback } from '@/features/p2p/trade-room/records';
import { proofs } from '../../account/proofs';
import { said } from '../../core/languages';
import { missing, refuse } from '../../core/refuse';
import { type Sandbox, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { knownTraders } from '../offers/traders';
import { receivingAccounts } from '../receivingAccounts';
import type { Chats } from './chats';
import { lacksCode } from './giftCards';
import { isCommand, rules } from './rules';
import { isPaidFromWallet, partnerOf, roleOf, type Trade, type TradeBook } from './tradeBook';
import { shownTo } from './views';

type OfTrade<Body = unknown> = { Params: { ref: string }; Body: Body };

/** Of what somebody says about their partner, in characters. */
const LONGEST = 500;

/**
 * Builds the sentence that the user confirms, from their own side of the trade. A seller of 0.05
 * btc reads "Release 0.05 BTC to ..." and the buyer of the same trade reads "Pay ... for 0.05
 * BTC".
 */
function wishOf(trade: Trade, user: SandboxUser) {
  const { coin_amount, fiat_amount, offer_data } = trade;
  const partner = partnerOf(trade, user).record.username;
  const coin = `${coin_amount} ${offer_data.coin_currency.toUpperCase()}`;
  const money = `${fiat_amount} ${offer_data.currency.toUpperCase()}`;
  return roleOf(trade, user) === 'seller'
    ? said(`Release ${coin} to ${partner} for ${money}`, `Mở khóa ${coin} cho ${partner} với giá ${money}`)
    : said(`Pay ${money} to ${partner} for ${coin}`, `Trả ${money} cho ${partner} để mua ${coin}`);
}

/**
 * The second argument differs between the two: reminded gets the person who is being reminded,
 * accused gets the one who complains.
 */
interface Neighbours {
  reminded(trade: Trade, user: SandboxUser): void;
  accused(trade: Trade, by: SandboxUser, reason: string): void;
}

/** One trade: opening it, reading it, and what its two people can do. */
export function tradeRequests(sandbox: Sandbox, trades: TradeBook, chats: Chats, them: Neighbours) {
  const { api, notices, operator } = sandbox;
  const traders = knownTraders(sandbox);
  // Signing in comes first because the trade is looked up on behalf of that user. Somebody outside
  // the trade is answered with 404, so the handlers below can rely on the caller having a role in
  // it.
  const asked = (request: FastifyRequest) => {
    const user = signedIn(request);
    return { user, trade: trades.find((request.params as { ref: string }).ref, user) };
  };
  const pathOf = ({ ref, offer_data }: Trade) =>
    `/${offer_data.coin_currency}/${offer_data.country_code}/trades/${ref}`;

  /** Coin, and money that is in a wallet, go to the partner for good. */
  const askForCode = (request: FastifyRequest, trade: Trade) =>
    proofs(sandbox).demand(request, wishOf(trade, signedIn(request)), trade.status !== 'unpaid');

  // The callback checks the trade while it is being opened. Payment from a wallet needs the code,
  // otherwise a taker who sells must pass the check of their receiving account. A taker who buys
  // and pays outside the wallet passes through neither.
  api.post<{ Body: OpenTradeRequest }>('/api/v1/trades', async request => ({
    ref: trades.open(signedIn(request), request.body, trade => {
      if (isPaidFromWallet(trade))
        askForCode(request, trade); // nobody is asked again before it is over
      else if (trade.taker === 'seller')
        receivingAccounts(sandbox).demand(request, trade.payment_details, trade.offer.record);
    }).ref,
  }));
  api.get<OfTrade>('/api/v1/trades/:ref', async request => {
    const { trade, user } = asked(request);
    return shownTo(trade, user, sandbox);
  });

  api.post<{ Body: { warning?: string } }>('/api/v1/users/mark_warning_as_seen', async request => {
    const { record } = signedIn(request);
    const seen = (record.settings?.seen_warnings ?? []) as string[];
    record.settings = { ...record.settings, seen_warnings: [...seen, request.body.warning] };
    return true;
  });

  api.post<OfTrade<{ channel?: RemindChannel }>>('/api/v1/trades/:ref/remind', async request => {
    const { trade, user } = asked(request);
    // This is the trade's own counter for the caller's role, not a copy, so the subtraction below
    // is kept. Any channel other than phone counts as app.
    const left = trade.reminds[roleOf(trade, user)];
    const channel = request.body.channel === 'phone' ? 'phone' : 'app';
    if (left[channel] <= 0)
      refuse(
        'You have no reminders left. If no one replies, open a dispute.',
        'Bạn đã hết lượt nhắc. Nếu không ai trả lời, hãy mở khiếu nại.',
      );
    left[channel] -= 1;
    const partner = partnerOf(trade, user);
    const message = said(
      `${user.record.username} is waiting for you in trade ${trade.ref}.`,
      `${user.record.username} đang chờ bạn trong giao dịch ${trade.ref}.`,
    );
    notices.notify(partner.id, { message, path: pathOf(trade), classification: 'trade' });
    if (channel === 'phone')
      operator.send({ kind: 'sms', to: partner.record.username, subject: said('A call', 'Cuộc gọi'), text: message });
    trades.changed(trade);
    // The partner is passed here, not the caller, since it is the partner who should now act.
    them.reminded(trade, partner);
    return true;
  });

  api.post<OfTrade<{ reason?: string }>>('/api/v1/trades/:ref/report', async request => {
    const { trade, user } = asked(request);
    // A reason made of spaces alone counts as none.
    if (!request.body.reason?.trim()) refuse('Tell us what happened.', 'Hãy cho chúng tôi biết chuyện gì đã xảy ra.');
    trade.reportedBy.add(roleOf(trade, user));
    trades.changed(trade);
    return { reported_username: partnerOf(trade, user).record.username };
  });

  api.get<OfTrade>('/api/v1/trades/:ref/feedback', async (request, reply) => {
    const { trade, user } = asked(request);
    // The value is turned into JSON by hand, so a role that has given no feedback yet gets the
    // text null as its answer.
    return reply.send(JSON.stringify(trade.feedback[roleOf(trade, user)] ?? null));
  });
  api.post<OfTrade<TradeFeedback>>('/api/v1/trades/:ref/feedback', async request => {
    const { trade, user } = asked(request);
    const { score, feedback_content: words } = request.body;
    if (trade.status !== 'released') refuse("This trade isn't finished yet.", 'Giao dịch này chưa hoàn tất.');
    if (!['positive', 'neutral', 'negative'].includes(score)) refuse('Choose a rating.', 'Hãy chọn mức đánh giá.');
    const feedback_content = typeof words === 'string' ? words.slice(0, LONGEST) : '';
    const role = roleOf(trade, user);
    const { judgements, feedbacks } = traders.historyOf(partnerOf(trade, user).id);
    const before = trade.feedback[role];
    // A second rating replaces the first. Going from positive to negative takes one from positive
    // and adds one to negative, so a trade counts once for each role that rates.
    if (before) judgements[before.score] -= 1;
    judgements[score] += 1;
    const earlier = feedbacks.findIndex(({ id, author }) => id === trade.id && author === user.record.username);
    // Earlier words about this trade go even when the new ones are empty, so sending a rating
    // without text removes the old text.
    if (earlier >= 0) feedbacks.splice(earlier, 1);
    if (feedback_content) feedbacks.unshift({ id: trade.id, feedback_content, author: user.record.username });
    const stored: TradeFeedback = { score, feedback_content, status: 'pending' };
    trade.feedback[role] = stored;
    trades.changed(trade);
    return stored;
  });

  type Command = { Params: { ref: string; command: string }; Body: { reason?: string } };
  api.post<Command>('/api/v1/trades/:ref/:command', async request => {
    const { trade, user } = asked(request);
    const { command } = request.params;
    // The command changes the status on this same object, so the old one has to be read
    // beforehand.
    const before = trade.status;
    if (!isCommand(command)) missing("This can't be done with a trade.", 'Không thể làm việc này với giao dịch.');
    if (command === 'mark_as_paid' && lacksCode(trade, chats.ofTrade(trade)))
      refuse('Send the code of the gift card first.', 'Hãy gửi mã thẻ quà tặng trước.');
    // The code is asked for only where this role could release from this status. In other cases
    // the command itself refuses, and nobody is asked for a code in vain.
    if (command === 'release' && rules.release[roleOf(trade, user)]?.[trade.status]) askForCode(request, trade);
    trades.command(trade, user, command);
    // A reason is passed on only if this request really moved the trade, so a repeated dispute
    // accuses nobody twice. An empty reason is dropped too.
    const reason = command === 'dispute' && trade.status !== before && request.body.reason;
    if (reason) them.accused(trade, user, String(reason));
    return shownTo(trade, user, sandbox);
  });
}
