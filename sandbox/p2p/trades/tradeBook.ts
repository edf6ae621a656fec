import Big from 'big.js';
import { releasesItself } from '@/features/p2p/offers/offerKind';
import type { OpenTradeRequest } from '@/features/p2p/opening/records';
import type {
  PaymentArrival,
  TradeCommand,
  TradeFeedback,
  TradeRecord,
  TradeRole,
  TradeStatus,
} from '@/features/p2p/trade-room/records';
import type { FiatWithdrawal } from '@/features/wallet/fiat/withdrawal/records';
import { said } from '../../core/languages';
import { NotEnoughMoney } from '../../core/ledger';
import type { Random } from '../../core/random';
import { missing, refuse } from '../../core/refuse';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { depositAddress } from '../../wallet/depositAddress';
import { type LinkedAccount, linkedAccounts, placeOf } from '../../wallet/linked-accounts/linkedAccounts';
import { checkAccount } from '../checkAccount';
import { offerBook, type PublishedOffer } from '../offers/offerBook';
import { knownTraders } from '../offers/traders';
import { checkMayTrade, isStopped } from '../whoTrades';
import { amountsOf } from './amounts';
import { checkDailyLimit } from './dailyLimit';
import { holdsCoin, rules, whenLate } from './rules';

type Amounts = ReturnType<typeof amountsOf>;

/** Money that has reached a seller. */
export type Arrival = Omit<PaymentArrival, 'seconds_to_release'>;

/** The very payment that a trade waited for. */
interface MatchedArrival extends Arrival {
  /** In ms since the epoch; nothing when the seller has to release. */
  release_at?: number;
}

/** A trade as the exchange holds it; each of its people is shown their own view. */
export interface Trade extends Amounts {
  id: number;
  ref: string;
  status: TradeStatus;
  offer: PublishedOffer;
  /** As it was when the trade opened. */
  offer_data: TradeRecord['offer_data'];
  buyer: SandboxUser;
  seller: SandboxUser;
  taker: TradeRole;
  payment_details: Record<string, string | undefined>;
  /** The bank that the buyer wants to pay from. */
  from_bank_name?: string;
  /** When the present status ends by itself, in ms since the epoch. */
  deadline?: number;
  /** The coin is set aside. It always agrees with the status. */
  isLocked: boolean;
  picking: boolean;
  created_at: number;
  paid_at?: number;
  released_at?: number;
  cancel_reason?: string;
  proof_url?: string;
  /** Where the money goes, when its bank tells us of payments. */
  linked_account?: LinkedAccount;
  /** The payment, as the seller's bank has reported it. */
  payment_arrival?: MatchedArrival;
  /** What else the seller's bank has reported. */
  similar_vtxes: Arrival[];
  /** Who decided a dispute, and how. */
  decision?: 'released' | 'cancelled';
  /** So often its buyer has brought it back. */
  reopened?: number;
  reminds: Record<TradeRole, { app: number; phone: number }>;
  feedback: Partial<Record<TradeRole, TradeFeedback>>;
  reportedBy: Set<TradeRole>;
  followedBy: Set<number>;
  /** Where the seller can send the coin. */
  deposit_address: string;
  delivery?: { address: string; at: number; isSent: boolean };
  /** The buyer's investment that the coin is for: the one asked for, and its ref if there is such a one. */
  investment_id?: number | string;
  investment_ref?: string;
  /** The charge of a merchant that the buyer pays with the coin. */
  tradable_ref?: string;
  /** From the seller's money wallet, which the buyer pays out. */
  withdrawal?: FiatWithdrawal;
}

export interface TradeBook {
  all(): Trade[];
  of(user: SandboxUser): Trade[];
  /** The trade, for one of its two people; for anybody else there is none. */
  find(ref: string, reader: SandboxUser): Trade;
  named(ref?: string): Trade;
  /** `approve` sees it last, and can still refuse it. */
  open(taker: SandboxUser, request: OpenTradeRequest, approve?: (trade: Trade) => void): Trade;
  /** Enters a trade that was over before the exchange's time began. Its coin and money have moved on since. */
  recall(taker: SandboxUser, request: OpenTradeRequest, past: PastTrade): Trade;
  /** Carries out what somebody asks. Asked once more, it changes nothing. */
  command(trade: Trade, user: SandboxUser, command: TradeCommand): void;
  /** The exchange itself moves a trade: money follows all the same. */
  move(trade: Trade, status: TradeStatus): void;
  /** The word of the seller's bank is enough for releasing the coin. */
  releasesItself(trade: Trade): boolean;
  /** Something else about the trade has changed. */
  changed(trade: Trade): void;
  onOpen(listener: (trade: Trade) => void): void;
  /** Told with the status before; it is the same when something else has changed. */
  onChange(listener: (trade: Trade, before: TradeStatus) => void): void;
}

export interface PastTrade {
  status: 'released' | 'cancelled';
  /** In ms since the epoch. */
  at: number;
  /** A chance of its own, so that the past changes nothing in what comes. */
  random: Random;
}

const MINUTE = 60_000;
/** After the time to pay, in ms. */
const TIME_TO_RETURN = 120 * MINUTE;
const MOST_REOPENINGS = 2;
/** Under which the changes of balances are found. */
const CAUSE = 'trade';

export const roleOf = (trade: Trade, user: SandboxUser): TradeRole => (trade.buyer === user ? 'buyer' : 'seller');
export const partnerOf = (trade: Trade, user: SandboxUser) => (trade.buyer === user ? trade.seller : trade.buyer);
/** The buyer pays from the money wallet: nobody has to wait for a bank. */
export const isPaidFromWallet = ({ offer_data }: Trade) => offer_data.payment_method === 'fiat_wallet';

export const tradeBook = service((sandbox): TradeBook => {
  const { clock, random, ledger } = sandbox;
  const offers = offerBook(sandbox);
  const traders = knownTraders(sandbox);
  const trades = new Map<string, Trade>();
  const openListeners: ((trade: Trade) => void)[] = [];
  const listeners: ((trade: Trade, before: TradeStatus) => void)[] = [];
  const tell = (trade: Trade, before: TradeStatus) => {
    for (const listener of listeners) listener(trade, before);
  };

  const leaveOffer = ({ offer: { record }, coin_amount }: Trade, sign: 1 | -1) => {
    record.total_amount = new Big(record.total_amount).plus(new Big(coin_amount).times(sign)).toFixed();
  };

  /**
   * The one place where a trade's coin and money move: what is set aside, paid out or given back follows from the status.
   * Refuses before anything has moved.
   */
  const settle = (trade: Trade, next: TradeStatus) => {
    const { ref, seller, buyer, offer_data, fiat_amount, isLocked } = trade;
    const { seller_sending_coin_amount: sending, buyer_receiving_coin_amount: received } = trade;
    const cause = { type: CAUSE, ref };
    const coin = offer_data.coin_currency;
    const token = `${offer_data.currency.toLowerCase()}k`;
    const isEnd = next === 'released';
    const paysFromWallet = isEnd && isPaidFromWallet(trade);
    if (paysFromWallet && ledger.available(buyer.id, token).lt(fiat_amount)) throw new NotEnoughMoney(token);

    const isNeeded = holdsCoin(next) || isEnd;
    if (isNeeded && !isLocked) ledger.freeze(seller.id, coin, sending, cause);
    if (!isNeeded && isLocked) ledger.unfreeze(seller.id, coin, sending, cause);
    if (isEnd) ledger.settle(seller.id, buyer.id, coin, sending, cause, new Big(sending).minus(received));
    if (paysFromWallet) {
      ledger.freeze(buyer.id, token, fiat_amount, cause);
      ledger.settle(buyer.id, seller.id, token, fiat_amount, cause);
    }
    trade.isLocked = holdsCoin(next);
  };

  const timeFor = ({ offer_data, picking }: Trade, status: TradeStatus) => {
    if (status === 'awaiting' || status === 'awaiting_fiat' || status === 'paid') return 30 * MINUTE;
    if (status === 'unpaid' && picking) return 5 * MINUTE;
    return status === 'unpaid' || status === 'picked' ? (offer_data.payment_time ?? 15) * MINUTE : undefined;
  };

  const enter = (trade: Trade, status: TradeStatus) => {
    settle(trade, status);
    trade.status = status;
    const time = timeFor(trade, status);
    trade.deadline = time && clock.now() + time;
    if (status === 'paid') trade.paid_at = clock.now();
    if (status === 'released') trade.released_at = clock.now();
    if (!time) return;
    const { deadline } = trade;
    clock.after(time, () => {
      const next = whenLate[status];
      if (next && trade.status === status && trade.deadline === deadline) move(trade, next);
    });
  };

  const isOver = ({ status }: Trade) => !holdsCoin(status) && status !== 'awaiting' && status !== 'awaiting_fiat';

  const move = (trade: Trade, status: TradeStatus) => {
    const before = trade.status;
    const wasOver = isOver(trade);
    enter(trade, status);
    // Only a buyer brings one back. Whoever hears that it runs again has to know it: it may be paid already.
    if (wasOver && !isOver(trade)) trade.reopened = (trade.reopened ?? 0) + 1;
    if (status !== 'released' && isOver(trade) !== wasOver) leaveOffer(trade, isOver(trade) ? 1 : -1);
    tell(trade, before);
  };

  /** Begins when the coin, or the money, is there. */
  const tryStart = (trade: Trade) => {
    try {
      move(trade, isPaidFromWallet(trade) ? 'released' : 'unpaid');
      return true;
    } catch (error) {
      if (error instanceof NotEnoughMoney) return false;
      throw error;
    }
  };

  /** What a trade lacks: the seller's coin first, and then the money in the buyer's wallet. */
  const waitsFor = (trade: Trade) => {
    const { seller, offer_data, seller_sending_coin_amount: needed } = trade;
    const hasCoin = ledger.available(seller.id, offer_data.coin_currency).gte(needed);
    return isPaidFromWallet(trade) && hasCoin ? 'awaiting_fiat' : 'awaiting';
  };

  ledger.onChange(({ userId, type, amount }) => {
    if (type === CAUSE || amount.startsWith('-')) return;
    for (const trade of trades.values()) {
      const isWaiting = ['awaiting', 'awaiting_fiat'].includes(trade.status);
      if (!isWaiting || ![trade.buyer.id, trade.seller.id].includes(userId) || tryStart(trade)) continue;
      if (trade.status === 'awaiting' && waitsFor(trade) === 'awaiting_fiat') move(trade, 'awaiting_fiat');
    }
  });

  /** The trade that comes of taking an offer. Nobody knows of it yet. */
  const drawUp = (taker: SandboxUser, request: OpenTradeRequest, chance = random): Trade => {
    const offer = offers.byId(request.offer_id);
    const { owner, record } = offer;
    const takerSells = record.offer_type === 'buy';
    const from_bank_name = request.transfer_bank || request.buyer_sending_bank_name || undefined;
    const linked_account = releasesItself(record)
      ? linkedAccounts(sandbox).namedIn(owner, offer.payment_details)
      : undefined;
    return {
      ...amountsOf(offer, offers.prices(offer).withFee, request),
      id: trades.size + 1,
      ref: chance.code(8),
      status: 'awaiting',
      offer,
      offer_data: offers.shownTo(offer, taker),
      buyer: takerSells ? owner : taker,
      seller: takerSells ? taker : owner,
      taker: takerSells ? 'seller' : 'buyer',
      payment_details: takerSells
        ? { ...request.payment_details }
        : {
            ...accountFor(offer, from_bank_name),
            // Its owner may have chosen another account at that bank since.
            ...(linked_account && placeOf(linked_account)),
            payment_method: request.payment_details?.payment_method,
            gift_card_type: request.payment_details?.gift_card_type,
          },
      linked_account,
      from_bank_name: from_bank_name === 'Other' ? undefined : from_bank_name,
      investment_id: request.investment_id,
      tradable_ref: request.tradable_ref,
      deposit_address: depositAddress(record.coin_currency, chance),
      isLocked: false,
      picking: false,
      created_at: clock.now(),
      similar_vtxes: [],
      reminds: { buyer: { app: 3, phone: 1 }, seller: { app: 3, phone: 1 } },
      feedback: {},
      reportedBy: new Set(),
      followedBy: new Set(),
    };
  };

  /** Trades that came to nothing don't count. */
  const boughtToday = (user: SandboxUser) =>
    book
      .of(user)
      .filter(({ buyer, created_at }) => buyer === user && created_at > clock.now() - 24 * 3600_000)
      .filter(({ status, isLocked }) => isLocked || status === 'released')
      .map(({ offer, coin_amount }) => ({ coin: offer.record.coin_currency, amount: coin_amount }));

  const book: TradeBook = {
    all: () => [...trades.values()].reverse(),
    of: user => book.all().filter(({ buyer, seller }) => buyer === user || seller === user),
    named(ref = '') {
      const trade = trades.get(ref);
      if (!trade) missing("We can't find this trade.", 'Không tìm thấy giao dịch này.');
      return trade;
    },
    find(ref, reader) {
      const trade = trades.get(ref);
      if (!trade || (trade.buyer !== reader && trade.seller !== reader))
        missing("We can't find this trade.", 'Không tìm thấy giao dịch này.');
      return trade;
    },

    open(taker, request, approve) {
      const offer = offers.byId(request.offer_id);
      const { owner, record } = offer;
      if (owner === taker) refuse('This is your own offer.', 'Đây là quảng cáo của bạn.');
      if (!offers.isOpen(offer)) refuse('This offer is closed right now.', 'Quảng cáo này hiện đang đóng.');
      const keepsAway = (one: SandboxUser, other: SandboxUser) =>
        traders.historyOf(one.id).blocked.has(other.record.username);
      if (keepsAway(owner, taker) || keepsAway(taker, owner))
        refuse(
          `You can't trade with ${owner.record.username}.`,
          `Bạn không thể giao dịch với ${owner.record.username}.`,
        );
      // Before the level: documents bring one, and the page can ask for them right there.
      checkMayTrade(taker);
      if ((taker.record.level ?? 0) < (offer.allow_user_level_from ?? 0))
        refuse('This offer is for traders with a higher level.', 'Quảng cáo này dành cho người dùng cấp cao hơn.');

      if (record.offer_type === 'buy') checkAccount({ ...request.payment_details }, record.country_code);
      const trade = drawUp(taker, request);
      const buys = trade.buyer === taker;
      const wanted = { coin: record.coin_currency, amount: trade.coin_amount };
      if (buys) checkDailyLimit(sandbox, taker, [...boughtToday(taker), wanted]);
      // Only whoever takes it is asked for what they lack, on the trade's page: nobody waits for an owner's coin.
      if (buys && ledger.available(owner.id, record.coin_currency).lt(trade.seller_sending_coin_amount))
        refuse(
          "The seller doesn't have enough coins left. Choose another offer.",
          'Người bán không còn đủ coin. Hãy chọn quảng cáo khác.',
        );
      approve?.(trade);
      trades.set(trade.ref, trade);
      leaveOffer(trade, -1);
      for (const listener of openListeners) listener(trade);
      if (!tryStart(trade)) {
        enter(trade, waitsFor(trade));
        tell(trade, trade.status);
      }
      return trade;
    },

    recall(taker, request, { status, at, random: chance }) {
      const paid = status === 'released' && { paid_at: at, released_at: at };
      const trade: Trade = { ...drawUp(taker, request, chance), status, created_at: at, ...paid };
      trades.set(trade.ref, trade);
      return trade;
    },

    command(trade, user, command) {
      const ways = rules[command][roleOf(trade, user)];
      if (!ways)
        throw new Refusal(
          403,
          said('Only the other trader can do this.', 'Chỉ người giao dịch với bạn mới làm được việc này.'),
        );
      const next = ways[trade.status];
      if (!next && Object.values(ways).includes(trade.status)) return; // the same request once more
      if (!next)
        refuse(
          'This trade has just changed. Take another look.',
          'Giao dịch vừa thay đổi. Hãy xem lại.',
          'trade_moved_on',
        );
      const isLeft = new Big(trade.offer.record.total_amount).gte(trade.coin_amount);
      const isBarred = [trade.buyer, trade.seller].some(isStopped);
      // Else somebody who never pays could hold the coins, at the price of the first minute, for hours.
      const isUsedUp = (trade.reopened ?? 0) >= MOST_REOPENINGS;
      if (command === 'reopen' && (isPaidFromWallet(trade) || trade.decision || !isLeft || isBarred || isUsedUp))
        refuse(
          "This trade can't be reopened. If you've already paid, don't pay again: write to our support team.",
          'Không thể mở lại giao dịch này. Nếu bạn đã trả tiền, đừng trả lần nữa: hãy liên hệ bộ phận hỗ trợ.',
        );
      // It is for those who have paid already. For anybody else it would be coins at the price of another day.
      const timeToPay = (trade.offer_data.payment_time ?? 15) * MINUTE;
      if (command === 'reopen' && clock.now() > trade.created_at + timeToPay + TIME_TO_RETURN)
        refuse(
          "It's too late to reopen this trade. If you've already paid, write to our support team.",
          'Đã quá thời gian để mở lại giao dịch này. Nếu bạn đã trả tiền, hãy liên hệ bộ phận hỗ trợ.',
        );
      if (command !== 'try_start') {
        reach(trade, next);
        return;
      }
      if (!tryStart(trade))
        refuse(
          "It hasn't arrived yet. The trade starts automatically as soon as it does.",
          'Chưa nhận được. Giao dịch sẽ tự bắt đầu ngay khi nhận được.',
        );
    },
    move,
    releasesItself({ status, linked_account, payment_arrival, reopened, buyer, seller }) {
      const hasLapsed = payment_arrival && payment_arrival.release_at === undefined;
      return (
        ['unpaid', 'picked', 'paid'].includes(status) &&
        linkedAccounts(sandbox).isTrusted(linked_account) &&
        // The bank never tells that it has given money back.
        !reopened &&
        !hasLapsed &&
        ![buyer, seller].some(isStopped)
      );
    },
    changed: trade => tell(trade, trade.status),
    onOpen: listener => void openListeners.push(listener),
    onChange: listener => void listeners.push(listener),
  };

  /** A cancelled trade whose seller has spent the coin cannot come back. */
  const reach = (trade: Trade, status: TradeStatus) => {
    try {
      move(trade, status);
    } catch (error) {
      if (!(error instanceof NotEnoughMoney)) throw error;
      refuse(
        'The seller no longer has these coins. Contact support.',
        'Người bán không còn số coin này. Hãy liên hệ bộ phận hỗ trợ.',
      );
    }
  };
  return book;
});

/** Owners have accounts at all the banks they name: one at the buyer's own bank gets the money at once. */
function accountFor({ record, payment_details }: PublishedOffer, bank?: string) {
  const banks = record.payment_info?.flatMap(({ options = [] }) => options.map(one => one.bank_name)) ?? [];
  return bank && banks.includes(bank) ? { ...payment_details, bank_name: bank } : payment_details;
}
