/*
 * Serves a set of pictures as SVG, drawn in code from a few measures, colours and an optional sign
 * or words. The caller hands over a table of paths, and a route is opened for each. On a request,
 * the size decides between a scene with people and the bare sign, and words are set beneath either
 * or stand alone.
 */
import type { FastifyInstance } from 'fastify';
import { INK, scene } from './scene';

export interface Picture {
  width: number;
  height: number;
  ground?: string;
  /**
   * Without one, INK is used; another colour also tells the scene that it stands on dark ground.
   */
  ink?: string;
  /** Drawn with lines, in a field of 24 by 24. */
  sign?: string;
  words?: string;
}

export const signs = {
  news: 'M4 22h14a2 2 0 0 0 2-2V4a2 2 0 0 0-2-2H8a2 2 0 0 0-2 2v16a2 2 0 0 1-4 0v-9h4M10 7h6M10 11h6M10 15h4',
  people:
    'M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2M9 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8M22 21v-2a4 4 0 0 0-3-3.87M16 3.13a4 4 0 0 1 0 7.75',
  chat: 'M21 15a2 2 0 0 1-2 2H7l-4 4V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2zM8 10h.01M12 10h.01M16 10h.01',
  press: 'M9 9l5 12 1.8-5.2L21 14zM7.2 2.2L8 5.1M5.1 8l-2.9-.8M14 4.1L12 6M6 12l-1.9 2',
  shield:
    'M20 13c0 5-3.5 7.5-8 9-4.5-1.5-8-4-8-9V6a1 1 0 0 1 1-1c2 0 5-1.5 7-3 2 1.5 5 3 7 3a1 1 0 0 1 1 1zM9 12l2 2 4-4',
  person: 'M19 21v-2a4 4 0 0 0-4-4H9a4 4 0 0 0-4 4v2M12 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8',
  coins: 'M8 14a6 6 0 1 0 0-12 6 6 0 0 0 0 12M18.09 10.37A6 6 0 1 1 10.34 18M7 6h1v4',
  phone: 'M7 2h10a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM12 18h.01',
  wallet:
    'M19 7V4a1 1 0 0 0-1-1H5a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3v4a1 1 0 0 1-1 1H5a2 2 0 0 1-2-2V5',
  flash:
    'M4 14a1 1 0 0 1-.78-1.63l9.9-10.2a.5.5 0 0 1 .86.46l-1.92 6.02A1 1 0 0 0 13 10h7a1 1 0 0 1 .78 1.63l-9.9 10.2a.5.5 0 0 1-.86-.46l1.92-6.02A1 1 0 0 0 11 14z',
};

/** What people do with each other. */
const together = [signs.people, signs.chat, signs.coins, signs.wallet];
/** Smaller pictures have room for a sign alone. */
const SCENE = 240;

/** Large pictures show people with what they are about; small ones its sign, or words. */
function draw({ width, height, ground, ink = INK, sign, words = '' }: Picture) {
  // A square never gets a scene, however large: 400 by 400 shows the bare sign, 400 by 300 the
  // people.
  const isScene = sign && width >= SCENE && width > height;
  const size = Math.min(width, height) * 0.5;
  // Words need room below, so the sign moves up: at 120 by 120 it is 60 high and begins at 15
  // instead of 30, ending at 75, above the words' baseline at 108.
  const top = (height - size) / (words ? 4 : 2);
  // Words alone shrink with their length to stay within the width: 12 letters on 300 by 100 get
  // min(45, 420 / 12) = 35.
  const letters = sign ? height * 0.09 : Math.min(height * 0.45, (width * 1.4) / words.length);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
${ground ? `<path fill="${ground}" d="M0 0h${width}v${height}H0z"/>` : ''}
${isScene ? scene({ width, height: words ? height * 0.8 : height, sign, isOnDark: ink !== INK, together: together.includes(sign) }) : ''}
${sign && !isScene ? `<path d="${sign}" transform="translate(${(width - size) / 2} ${top}) scale(${size / 24})" fill="none" stroke="${ink}" stroke-width="1.25" stroke-linecap="round" stroke-linejoin="round"/>` : ''}
${words ? `<text x="${width / 2}" y="${sign ? height * 0.9 : height * 0.66}" text-anchor="middle" font-family="Roboto,sans-serif" font-weight="700" font-size="${letters}" fill="${ink}">${words}</text>` : ''}</svg>`;
}

/** The operator's own pictures, each at the path by which the pages name it. */
export function showPictures(api: FastifyInstance, pictures: Record<string, Picture>) {
  // Paths come without a leading slash. Nothing is kept: each request draws its picture anew.
  for (const [path, picture] of Object.entries(pictures))
    api.get(`/${path}`, async (_, reply) => reply.type('image/svg+xml; charset=utf-8').send(draw(picture)));
}
