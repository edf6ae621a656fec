import type { UserVoucher } from '@/rewards/vouchers/records';
import { said } from '../core/languages';
import { forPeople, type People } from '../core/people';
import { refuse } from '../core/refuse';
import { Refusal } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

interface OwnVoucher {
  owner: SandboxUser;
  facts: Omit<UserVoucher, 'status'>;
  isUsed: boolean;
}

interface Given {
  title: string;
  type: UserVoucher['type'];
  /** In per cent, from a worth on, and up to an amount. */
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
    { title: said('A better loan', 'Khoản vay tốt hơn'), type: 'lending', cashback: [1, 100, 10], ends: 60 },
    { title: said('A gift for later', 'Quà cho lần sau'), type: 'other', cashback: [1, 10, 1], begins: 60 },
    { title: said('3% back on a swap', 'Hoàn 3% khi swap'), type: 'swap', cashback: [3, 10, 3], isUsed: true },
    { title: said('Welcome', 'Chào mừng'), type: 'other', cashback: [5, 10, 2], ends: -DAY },
  ],
};

/** What people get back of their orders: each voucher once. */
export const vouchers = service(sandbox => {
  const { clock } = sandbox;
  const all: OwnVoucher[] = [];

  forPeople(sandbox, people, (owner, given) => {
    for (const { title, type, cashback, begins = -30 * DAY, ends = 30 * DAY, isUsed = false } of given) {
      const id = all.length + 1;
      const [cashback_percentage, min_volume_usdt, max_cashback_usdt] = cashback.map(String) as [
        string,
        string,
        string,
      ];
      const started_at_timestamp = clock.seconds() + begins;
      const expired_at_timestamp = clock.seconds() + ends;
      const terms = { cashback_percentage, min_volume_usdt, max_cashback_usdt };
      const named = { id, voucher_id: 100 + id, code: `BACK${100 + id}`, title, type };
      all.push({ owner, isUsed, facts: { ...named, ...terms, started_at_timestamp, expired_at_timestamp } });
    }
  });

  const statusOf = ({ isUsed, facts }: OwnVoucher): UserVoucher['status'] => {
    if (isUsed) return 'used';
    if (clock.seconds() >= facts.expired_at_timestamp) return 'expired';
    return clock.seconds() < facts.started_at_timestamp ? 'pending' : 'active';
  };
  const recordOf = (one: OwnVoucher): UserVoucher => ({ ...one.facts, status: statusOf(one) });
  const of = (user: SandboxUser) => all.filter(({ owner }) => owner === user);

  return {
    of: (user: SandboxUser) => of(user).map(recordOf),
    one(user: SandboxUser, id: string) {
      const found = of(user).find(({ facts }) => String(facts.id) === id);
      if (!found) throw new Refusal(404, said("We couldn't find this voucher.", 'Không tìm thấy phiếu ưu đãi này.'));
      return recordOf(found);
    },
    /** The one that an order wants to use. */
    usable(user: SandboxUser, code: string) {
      const found = of(user).find(({ facts }) => facts.code === code);
      if (found?.facts.type !== 'swap' || statusOf(found) !== 'active')
        refuse("This voucher can't be used any more.", 'Phiếu ưu đãi này không còn dùng được.', 'voucher_not_usable');
      return found;
    },
  };
});
