import type { SandboxFeature } from '../../core/sandbox';
import type { Room } from './room';
import { roomBook } from './roomBook';
import { templates } from './templates';

const OPEN = 23;
const JOINS_EVERY = 4000;
/** Whoever waits in a room sees it fill. */
const JOINS_PEOPLE_EVERY = 5000;

/** The sandbox's own people fill the rooms, and open new ones for those that have begun to mine. */
export const miners: SandboxFeature = sandbox => {
  const { clock, random } = sandbox;
  const book = roomBook(sandbox);
  const [small, large] = templates;

  const fillUp = () => {
    while (book.open().length < OPEN) {
      const room = book.make({ template: book.all().length % 3 ? small : (large ?? small) });
      const first = random.between(1, room.template.number_miner_max - 2);
      for (let count = 0; count < first; count += 1) book.bring(room);
    }
  };
  fillUp();

  const takesAnybody = ({ template }: Room) => !template.isSlow;
  const hasPeople = (room: Room) => book.people(room).length > 0;
  clock.every(JOINS_EVERY, () => {
    const quiet = book.open().filter(room => takesAnybody(room) && !hasPeople(room));
    if (quiet.length > 0) book.bring(random.pick(quiet));
    fillUp();
  });
  clock.every(JOINS_PEOPLE_EVERY, () => {
    for (const room of book.open().filter(one => takesAnybody(one) && hasPeople(one))) book.bring(room);
  });
};
