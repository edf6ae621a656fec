import type { ServerProject } from '@/features/launchpad/nft/records';
import { service } from '../core/service';

/** So long after the start the next project goes on sale. */
const UNTIL_RELEASE = 120;

const project = (id: string, price: string, rest: Pick<ServerProject, 'status'> & Partial<ServerProject>) => ({
  id,
  nft_id: id,
  nft_name: `artuvotokenid${id}`,
  price,
  estimated_price: null,
  release_date_timestamp: null,
  available_quantity: '0',
  ...rest,
});

/** The projects that sell NFTs, and how many each has left. */
export const projectBook = service(({ clock }) => {
  const release = clock.seconds() + UNTIL_RELEASE;
  const daysAgo = (days: number) => clock.seconds() - days * 86_400;
  const projects: ServerProject[] = [
    project('2', '1.5', {
      status: 'ongoing',
      available_quantity: '18400',
      release_date_timestamp: daysAgo(12),
    }),
    project('3', '2', { status: 'coming_soon', available_quantity: '500', release_date_timestamp: release }),
    project('4', '30', { status: 'sold_out', release_date_timestamp: daysAgo(75) }),
    project('1', '3.5', { status: 'closed', release_date_timestamp: daysAgo(210) }),
    // Younger than the app: it has no texts and pictures for this one.
    project('9', '5', { status: 'ongoing', available_quantity: '2000', release_date_timestamp: daysAgo(1) }),
  ];
  const named = (id: string) => projects.find(one => one.id === id);

  clock.after(UNTIL_RELEASE * 1000, () => {
    for (const one of projects) if (one.status === 'coming_soon') one.status = 'ongoing';
  });

  return {
    projects: projects as readonly Readonly<ServerProject>[],
    named: named as (id: string) => Readonly<ServerProject> | undefined,
    /** These are somebody's now; with the last one the project is sold out. Whoever calls has looked that enough are left. */
    hand(id: string, quantity: number) {
      const sold = named(id);
      if (!sold) return;
      const left = Number(sold.available_quantity) - quantity;
      if (left < 0) throw new Error(`Project ${id} has no ${quantity} NFTs left`);
      sold.available_quantity = String(left);
      if (left === 0) sold.status = 'sold_out';
    },
  };
});
