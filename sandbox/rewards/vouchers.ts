/*
 * Holds everybody's vouchers in one list and decides when each may be used. Vouchers come in
 * through the same function, whether handed out at the opening or added by code. Their status is
 * never stored but worked out from the clock and the used mark at each reading. Gifts are paid on
 * redeeming, while those for swaps are only looked up here for an order.
 */
import Big from 'big.js';
import type { UserVoucher } from '@/features/rewards/vouchers/records';
import { said } from '../core/languages';
import { forPeople, type People } from '../core/people';
import { missing, refuse } from '../core/refuse';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { makers } from '../swap/makers';

interface OwnVoucher {
  owner: SandboxUser;
  /**
   * Without the status, which changes as time passes and would go stale if it were kept.
   */
  facts: Omit<UserVoucher, 'status'>;
  isUsed: boolean;
}

interface Given {
  title: string;
  type: UserVoucher['type'];
  /** In per cent, from a worth on, and up to an amount. Where no order is needed, only the amount counts. */
  cashback: [percentage: number, minimum: number, most: number];
  /** In seconds from when the sandbox opens. */
  begins?: number;
  ends?: number;
  isUsed?: true;
}

const DAY = 24 * 3600;

const people: People<Given[]> = {
  linh: [
    { title: said('1% back on a swap', 'Hoàn 1% khi swap'), type: 'swap', cashback: [1, 20, 5] },
    { title: said('2% back on a large swap', 'Hoàn 2% khi swap số lượng lớn'), type: 'swap', cashback: [2, 5000, 150] },
    { title: said('A gift for borrowers', 'Quà cho người vay'), type: 'lending', cashback: [0, 0, 2], ends: 60 },
    { title: said('A gift for later', 'Quà cho lần sau'), type: 'other', cashback: [0, 0, 1], begins: 60 },
    { title: said('3% back on a swap', 'Hoàn 3% khi swap'), type: 'swap', cashback: [3, 10, 3], isUsed: true },
    { title: said('Welcome', 'Chào mừng'), type: 'other', cashback: [0, 0, 2], ends: -DAY },
  ],
};

/** Codes that anybody can add to their vouchers, once. */
const codes: Record<string, Given> = {
  WELCOME10: { title: said('Welcome to Vantorix', 'Chào mừng đến Vantorix'), type: 'other', cashback: [0, 0, 10] },
};

/**
 * Refusing throws, so a bare call ends the request just as a returned one does.
 */
const notUsable = () =>
  refuse("This voucher can't be used any more.", 'Phiếu ưu đãi này không còn dùng được.', 'voucher_not_usable');

/** What people get back of their orders, and gifts: each voucher once. */
export const vouchers = service(sandbox => {
  const { clock } = sandbox;
  const all: OwnVoucher[] = [];

  function give(owner: SandboxUser, given: Given, code?: string): OwnVoucher {
    // Times count from this call. A code added later therefore lasts 30 days from then, and a gift
    // with begins at 60 stays pending for its first minute.
    const { title, type, cashback, begins = -30 * DAY, ends = 30 * DAY, isUsed = false } = given;
    // Numbers run on across all owners, and stay unique because nothing is ever taken out of the
    // list. The first voucher gets id 1, voucher_id 101 and the code BACK101.
    const id = all.length + 1;
    // Records carry amounts as text: 1, 20 and 5 become '1', '20' and '5'. Mapping loses the fixed
    // length of three, which the cast restores.
    const [cashback_percentage, min_volume_usdt, max_cashback_usdt] = cashback.map(String) as [string, string, string];
    const facts = {
      ...{ id, voucher_id: 100 + id, code: code ?? `BACK${100 + id}`, title, type },
      ...{ cashback_percentage, min_volume_usdt, max_cashback_usdt },
      started_at_timestamp: clock.seconds() + begins,
      expired_at_timestamp: clock.seconds() + ends,
    };
    const voucher = { owner, isUsed, facts };
    all.push(voucher);
    return voucher;
  }
  forPeople(sandbox, people, (owner, given) => {
    for (const voucher of given) give(owner, voucher);
  });

  const statusOf = ({ isUsed, facts }: OwnVoucher): UserVoucher['status'] => {
    // Comes first, so a used voucher stays used after its time is over.
    if (isUsed) return 'used';
    // The last second is excluded and the first included: at the very moment of expiry it is over,
    // at the very moment of beginning it is active.
    if (clock.seconds() >= facts.expired_at_timestamp) return 'expired';
    return clock.seconds() < facts.started_at_timestamp ? 'pending' : 'active';
  };
  const recordOf = (one: OwnVoucher): UserVoucher => ({ ...one.facts, status: statusOf(one) });
  const of = (user: SandboxUser) => all.filter(({ owner }) => owner === user);
  function own(user: SandboxUser, id: string) {
    // Searches only the user's own vouchers. The id comes from a path, so it is compared as text.
    const found = of(user).find(({ facts }) => String(facts.id) === id);
    if (!found) missing("We couldn't find this voucher.", 'Không tìm thấy phiếu ưu đãi này.');
    return found;
  }

  return {
    of: (user: SandboxUser) => of(user).map(recordOf),
    one: (user: SandboxUser, id: string) => recordOf(own(user, id)),
    /** Adds the voucher with this code to the user's own. */
    add(user: SandboxUser, code = '') {
      // Asking for an own key keeps inherited names such as constructor from passing as a code.
      const given = Object.hasOwn(codes, code) && codes[code];
      if (!given) return refuse('No voucher has this code.', 'Không có phiếu ưu đãi nào với mã này.');
      // Checked per user, so others can still add the same code. Nothing is awaited between this
      // check and the giving, so two requests at once can't both pass.
      if (of(user).some(({ facts }) => facts.code === code))
        refuse('You have added this voucher already.', 'Bạn đã thêm phiếu ưu đãi này rồi.');
      return recordOf(give(user, given, code));
    },
    /** Uses one that needs no order. What it brings is in the wallet with the answer. */
    redeem(user: SandboxUser, id: string) {
      const voucher = own(user, id);
      const { type, code, max_cashback_usdt } = voucher.facts;
      if (type === 'swap' || statusOf(voucher) !== 'active') notUsable();
      // Marked before the payment and without waiting in between, so a second request finds it
      // used and is refused.
      voucher.isUsed = true;
      // Pays the upper amount in full, without regard to percentage or minimum: WELCOME10 with 0,
      // 0 and 10 brings 10 USDT.
      makers(sandbox).pay(user.id, 'usdt', new Big(max_cashback_usdt), { type: 'cashback', ref: code });
      return recordOf(voucher);
    },
    /** The one that an order wants to use. */
    usable(user: SandboxUser, code: string) {
      const found = of(user).find(({ facts }) => facts.code === code);
      // An unknown code has no type and is refused here too. What is returned is the stored
      // voucher itself, not a copy, and it isn't marked as used by this call.
      if (found?.facts.type !== 'swap' || statusOf(found) !== 'active') return notUsable();
      return found;
    },
  };
});
