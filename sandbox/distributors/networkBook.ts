import type { DirectDistributor, DistributorLevelRecord } from '@/features/distributors/profile/records';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

interface Member {
  user: SandboxUser;
  /** Who has brought them into the network. */
  sponsor?: SandboxUser;
  /** "2026-05". */
  joined: string;
}

/** What a level asks for, and what it brings. */
export const levels: DistributorLevelRecord[] = [
  [0, 0, 0],
  [1, 100, 9],
  [2, 300, 12.5],
  [3, 1000, 16],
  [4, 3000, 20],
  [5, 10_000, 24],
  [6, 30_000, 29],
  [7, 100_000, 34],
].map(([level = 0, profit_value = 0, commission_percentage = 0]) => ({ level, profit_value, commission_percentage }));

const levelFor = (value: number) => levels.findLast(({ profit_value }) => value >= profit_value)?.level ?? 0;

/** Month "2026-05", moved by some months. */
export function monthFrom(month: string, months: number) {
  const [year = 0, number = 1] = month.split('-').map(Number);
  return new Date(Date.UTC(year, number - 1 + months)).toISOString().slice(0, 7);
}

/** Who is in the network, who has brought whom, and what each has done in a month. */
export const distributorNetwork = service(({ clock }) => {
  const members: Member[] = [];
  const now = () => new Date(clock.now()).toISOString().slice(0, 7);
  const of = (user: SandboxUser) => members.find(member => member.user === user);

  /** Whom they had brought by the end of a month. */
  const directOf = (user: SandboxUser, month = now()) =>
    members.filter(({ sponsor, joined }) => sponsor === user && joined <= month);

  /** A little more each month, and never the same for two people. Nobody has done anything before they joined. */
  function ownValue({ user, joined }: Member, month: string) {
    if (month < joined || month > now()) return 0;
    const letters = [...user.record.username].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
    return ((letters * 37) % 380) + (Number(month.slice(5)) % 5) * 3;
  }
  const totalValue = (member: Member, month: string): number =>
    directOf(member.user, month).reduce((sum, one) => sum + totalValue(one, month), ownValue(member, month));

  return {
    now,
    of,
    directOf,
    totalValue,
    levelIn: (member: Member, month: string) => levelFor(totalValue(member, month)),
    join(user: SandboxUser, sponsor?: SandboxUser, joined = now()) {
      members.push({ user, sponsor, joined });
      user.record.mlm_enabled = true;
    },
    /** How a month of somebody looks to who has brought them. */
    seen(member: Member, month: string): DirectDistributor {
      const { id: user_id, record } = member.user;
      return {
        user_id,
        username: record.username,
        profit_value: ownValue(member, month),
        total_profit_value: totalValue(member, month),
        mlm_level: levelFor(totalValue(member, month)),
        mlm_level_on_last_month: levelFor(totalValue(member, monthFrom(month, -1))),
        month: `${month}-01`,
      };
    },
  };
});
