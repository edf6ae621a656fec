/*
 * Draws the cover pictures of posts as SVG on request. The name in the address selects a ground
 * colour and a sign, and the shared scene drawing adds the figures around it. Nothing is stored:
 * the same name gives the same inputs, and browsers may keep the result for a day.
 */
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { scene } from '../core/scene';

const covers = {
  landmark: [
    '#FFF0C7',
    'M10 18v-7M11.1 2.2a2 2 0 0 1 1.8 0l7.8 3.85a.5.5 0 0 1-.2.95h-17a.5.5 0 0 1-.2-.95zM14 18v-7M18 18v-7M3 22h18M6 18v-7',
  ],
  shield: [
    '#FDEEEE',
    'M20 13c0 5-3.5 7.5-8 9-4.5-1.5-8-4-8-9V6a1 1 0 0 1 1-1c2 0 5-1.5 7-3 2 1.5 5 3 7 3a1 1 0 0 1 1 1zM12 8v4M12 16h.01',
  ],
  chart: ['#EAF7F3', 'M3 3v16a2 2 0 0 0 2 2h16M19 9l-5 5-4-4-3 3'],
  star: ['#F0E7F7', 'M12 2.5l2.9 5.9 6.6 1-4.75 4.6 1.1 6.5L12 17.4l-5.85 3.1 1.1-6.5L2.5 9.4l6.6-1z'],
  clock: ['#EEEBF2', 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM12 6v6l4 2'],
  swap: ['#F5EFFA', 'M16 3l4 4-4 4M20 7H4M8 21l-4-4 4-4M4 17h16'],
} as const;

export type Cover = keyof typeof covers;

/** A post's picture: somebody with what it is about. */
function drawCover(name: string) {
  // Asks for own keys only, since a name like "toString" would otherwise be found on the
  // prototype. The cast below relies on this.
  if (!Object.hasOwn(covers, name)) missing('There is no such picture.');
  const [ground, sign] = covers[name as Cover];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 116 72"><path fill="${ground}" d="M0 0h116v72H0z"/>
${scene({ width: 116, height: 72, sign, together: name === 'swap' || name === 'star' })}</svg>`;
}

export const coverPictures: SandboxFeature = ({ api }) => {
  api.get<{ Params: { cover: string } }>('/sandbox/covers/:cover.svg', async ({ params }, reply) =>
    reply.header('cache-control', 'public, max-age=86400').type('image/svg+xml').send(drawCover(params.cover)),
  );
};
