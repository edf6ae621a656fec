/*
 * Holds the investments of a sandbox and builds the record shown for each from its stored facts,
 * the price, the clock and its trade. It also listens to the trade book: a trade opened for an
 * investment is given that investment's ref, and later changes of the trade send the investment
 * out anew. Facts are edited in place, and change tells the owner's room of the result.
 */
import type { InvestmentRecord } from '@/features/invest/investments/records';
import { isTradeClosed } from '@/features/p2p/trade-room/model/status';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { shownTo } from '../../p2p/trades/views';
import { type Investment, riskOf } from './investment';
import { pricesNow } from './prices';

const FIRST_NUMBER = 1023;

/**
 * 'stopped' counts too, though the coins are sold by then, so that the final profit stays in the
 * record.
 */
const hasCoins = ({ facts: { status } }: Investment) => status === 'started' || status === 'stopped';

/** Every investment that there is or was. */
export const investmentList = service(sandbox => {
  const { clock, rooms } = sandbox;
  const prices = pricesNow(sandbox);
  const trades = tradeBook(sandbox);
  const all: Investment[] = [];

  /** The last trade that was to bring the missing money. */
  function tradeFor({ owner, facts }: Investment) {
    // find takes the first match, so this is the last trade only as long as trades.of lists the
    // newest first.
    const trade = trades.of(owner).find(({ investment_ref }) => investment_ref === facts.ref);
    return trade ? shownTo(trade, owner, sandbox) : null;
  }

  // The seconds to the deadline are rounded up and never fall below 0: 1500 ms left are shown as
  // 2.
  function read(investment: Investment): InvestmentRecord {
    const { facts, deadline, proceeds } = investment;
    // With proceeds set, the profit stands still between the sale and the payout and ever after.
    const worth = proceeds ?? prices.sellsFor(facts.base_coin, facts.base_amount);
    return {
      ...facts,
      trade_with_role: tradeFor(investment),
      current_profit: hasCoins(investment) ? worth.minus(facts.open_counter_amount).toFixed() : '0',
      deposit_seconds_to_deadline:
        facts.status === 'awaiting' ? Math.max(0, Math.ceil((deadline - clock.now()) / 1000)) : 0,
      liquidity_risk_level: facts.status === 'started' ? riskOf(investment, worth) : null,
    };
  }

  /** A trade that brings the money is under way: its people have their own time. */
  const isBeingPaid = ({ owner, facts }: Investment) =>
    trades.of(owner).some(({ investment_ref, status }) => investment_ref === facts.ref && !isTradeClosed(status));

  // Without facts it edits nothing and only sends the record again, as after news of a trade.
  const change = (investment: Investment, facts: Partial<Investment['facts']> = {}) => {
    Object.assign(investment.facts, facts);
    rooms.send(`${investment.owner.id}:investments`, 'updated', { investment: read(investment) });
  };
  trades.onOpen(trade => {
    // Ids are compared as text, so 7 matches '7'. The buyer has to own the investment; otherwise
    // the trade is left without a ref.
    const wanted = all.find(
      ({ owner, facts }) => owner === trade.buyer && String(facts.id) === String(trade.investment_id),
    );
    trade.investment_ref = wanted?.facts.ref;
  });
  trades.onChange(({ investment_ref }) => {
    const fed = all.find(({ facts }) => facts.ref === investment_ref);
    if (fed) change(fed);
  });

  return {
    read,
    isBeingPaid,
    change,
    // Hands out the shared array itself: copy it before sorting.
    all: () => all,
    /** Newest first. */
    of: (user: SandboxUser) => all.filter(({ owner }) => owner === user).reverse(),
    own(user: SandboxUser, ref: string) {
      const found = all.find(({ owner, facts }) => owner === user && facts.ref === ref);
      if (!found) missing("We couldn't find this investment.", 'Không tìm thấy khoản đầu tư này.');
      return found;
    },
    add(
      owner: SandboxUser,
      bought: Pick<
        Investment['facts'],
        'base_coin' | 'base_amount' | 'margin_leverage' | 'open_counter_amount' | 'zorv_close_counter_amount'
      >,
    ) {
      // Ids stay unique because the list only grows. The first investment gets id 1 and ref
      // INV1024.
      const id = all.length + 1;
      // The deadline of 0 means nothing yet; opening the investment in the course sets the real
      // one.
      const investment: Investment = {
        owner,
        deadline: 0,
        facts: {
          id,
          ref: `INV${FIRST_NUMBER + id}`,
          status: 'awaiting',
          counter_coin: 'usdt',
          ...bought,
          deposit_address: '',
          deposit_address_type: '',
          auto_close_upper_pnl_percentage: null,
          auto_close_lower_pnl_percentage: null,
          status_explanation: null,
          started_at_timestamp: 0,
          stopped_at_timestamp: 0,
        },
      };
      all.push(investment);
      return investment;
    },
  };
});
