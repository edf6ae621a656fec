import { makeRandom } from '../../core/random';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import { projectBook } from '../projectBook';
import { presale } from './presale';

/** What became of everybody who pressed. */
export interface Rush {
  pressed: number;
  filled: number;
  /** How many pieces they got together. */
  pieces: number;
  /** How many were refused, by the reason. */
  refused: Record<string, number>;
}

const AT_ONCE = 60;
const EVERY = 5_000;
const LAUNCH = '3';

/** People who want a piece of a new project: many press in the second of its release, others come until all are sold. */
export const crowd = service(sandbox => {
  const { clock, ledger, options, users } = sandbox;
  const projects = projectBook(sandbox);
  const random = makeRandom(options.seed + 37); // its own chance: it changes nothing elsewhere

  function press(id: string) {
    const buyer = random.pick(users.all().filter(({ played }) => played));
    const quantity = random.between(1, 5);
    // Nearly all have brought the money.
    if (random.next() < 0.95)
      ledger.deposit(buyer.id, 'usdt', quantity * Number(projects.named(id)?.price ?? 0), { type: 'deposit' });
    presale(sandbox).buy(buyer, id, quantity);
    return quantity;
  }

  function rush(id: string, people: number): Rush {
    const outcome: Rush = { pressed: people, filled: 0, pieces: 0, refused: {} };
    for (let count = 0; count < people; count++)
      try {
        outcome.pieces += press(id);
        outcome.filled += 1;
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        const reason = error.errorCode ?? error.message;
        outcome.refused[reason] = (outcome.refused[reason] ?? 0) + 1;
      }
    return outcome;
  }

  const isOnSale = () => projects.named(LAUNCH)?.status === 'ongoing';
  let hasBegun = false;
  const leave = clock.every(EVERY, () => {
    if (projects.named(LAUNCH)?.status === 'sold_out') return leave();
    if (!isOnSale()) return;
    rush(LAUNCH, hasBegun ? 1 : AT_ONCE);
    hasBegun = true;
  });
  return { rush };
});
