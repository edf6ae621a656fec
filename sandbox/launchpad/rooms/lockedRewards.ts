import Big from 'big.js';
import type { LockedRoom } from '@/features/launchpad/mining/records';
import { forPeople, type People } from '../../core/people';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { makers } from '../../swap/makers';

const VERIFIES_EVERY = 30_000;

/** In KOVRA, and how many of the room's members have not said who they are. */
const waiting: People<[lock: string, miners: number][]> = {
  linh: [
    ['1.2', 3],
    ['0.8', 2],
    ['2.5', 5],
    ['0.6', 1],
    ['1.5', 3],
    ['0.4', 1],
    ['2', 4],
  ],
};

/** Rewards of earlier rooms that wait for others. Each member who verifies frees a part. */
export const lockedRewards = service(sandbox => {
  const { clock } = sandbox;
  const { pay } = makers(sandbox);
  const rooms = new Map<SandboxUser, LockedRoom['locked_info'][]>();
  forPeople(sandbox, waiting, (user, own) =>
    rooms.set(
      user,
      own.map(([kovra_lock, miners_without_kyc], at) => ({ id: 912 - at * 17, kovra_lock, miners_without_kyc })),
    ),
  );
  const of = (user: SandboxUser) => rooms.get(user) ?? [];
  const listeners: ((user: SandboxUser) => void)[] = [];

  const verifyOne = (user: SandboxUser) => {
    const [room] = of(user);
    if (!room) return;
    // The last one frees what is left, to the last digit.
    const freed = new Big(room.kovra_lock).div(room.miners_without_kyc).round(2, Big.roundDown);
    const part = room.miners_without_kyc === 1 ? new Big(room.kovra_lock) : freed;
    room.kovra_lock = new Big(room.kovra_lock).minus(part).toFixed();
    room.miners_without_kyc -= 1;
    if (room.miners_without_kyc === 0) rooms.set(user, of(user).slice(1));
    pay(user.id, 'kovra', part, { type: 'mining' });
    for (const listener of listeners) listener(user);
  };
  clock.every(VERIFIES_EVERY, () => {
    for (const user of rooms.keys()) verifyOne(user);
  });

  return {
    of,
    sum: (user: SandboxUser) => of(user).reduce((sum, { kovra_lock }) => sum.plus(kovra_lock), new Big(0)),
    onFreed: (listener: (user: SandboxUser) => void) => void listeners.push(listener),
  };
});
