/*
 * Holds the positions of all users in one array, in the order they were added, and is where the
 * other modules add, find and change them. Records are worked out afresh at each reading from the
 * pool's present state, so amounts follow the price without being stored. Changes made through
 * `change` are also sent to the owner's room.
 */
import type { ListedPool } from '@/features/swap/liquidity/records';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { poolStates } from '../../market/pools';
import { Exact } from '../coins';
import { nothing, type Position, recordOf } from './position';

/**
 * The first position has id 1 and so the ref POOL30118.
 */
const FIRST_NUMBER = 30117;

/** Everything that people have put into the pools. */
export const positionList = service(sandbox => {
  const { clock, rooms } = sandbox;
  const market = marketPrices(sandbox);
  const all: Position[] = [];
  const poolOf = ({ poolId }: Position) => poolStates(market).find(({ id }) => id === poolId) as ListedPool;
  const read = (position: Position) => recordOf(position, poolOf(position));

  return {
    poolOf,
    read,
    /** Newest first. */
    of: (user: SandboxUser) => all.filter(({ owner }) => owner === user).reverse(),
    // Somebody else's ref gets the same answer as one that doesn't exist.
    own(user: SandboxUser, ref: string) {
      const found = all.find(({ owner, facts }) => owner === user && facts.ref === ref);
      if (!found) missing("We couldn't find this position.", 'Không tìm thấy vị thế này.');
      return found;
    },
    add(facts: Pick<Position, 'owner' | 'poolId' | 'range' | 'desired'>) {
      // Counting the entries gives unique ids only as long as none is ever taken out of the array.
      const id = all.length + 1;
      const times = { created_at_timestamp: clock.seconds(), started_at_timestamp: 0, stopped_at_timestamp: 0 };
      // New positions share the one `nothing` pair, so fees must be replaced by a new pair, as
      // `earn` does, and not written into.
      const position: Position = {
        ...facts,
        facts: { id, ref: `POOL${FIRST_NUMBER + id}`, status: 'awaiting', ...times },
        liquidity: new Exact(0),
        fees: nothing,
      };
      all.push(position);
      return position;
    },
    // Without facts it just sends the record again. Liquidity, fees or final amounts must be set
    // before the call to be part of what is sent.
    change(position: Position, facts: Partial<Position['facts']> = {}) {
      Object.assign(position.facts, facts);
      rooms.send(`${position.owner.id}:amm_positions`, 'update', read(position));
    },
  };
});
