/*
 * Builds the marks from path strings and gives them out by name. Through solid they take the
 * current colour, so a colour word in a name, as in 'telegram-circle-blue', sets nothing; only the
 * pieces made by arc carry a colour of their own. Those pieces follow a circle of radius 8 around
 * (12, 12) with a stroke 4 wide, so the ring runs from 6 to 10, and their butt ends let neighbours
 * meet without overlapping. SELDOM_ICONS spreads this table last, so its drawing wins when a name
 * occurs twice there.
 */
import type { Shape } from '@/platform/drawingRecord';
import { DISC, solid, TILE } from './solid';

/**
 * Filled when it stands alone, a hole when it follows TILE or DISC. The absolute M at the start
 * keeps it in place in each case; a relative one would count from where the outline before it
 * closed.
 */
const LETTER_F =
  'M13.2 19v-6h2.2l.4-2.6h-2.6V8.9c0-.8.3-1.3 1.4-1.3h1.3V5.3a14 14 0 0 0-1.9-.1c-2 0-3.4 1.2-3.4 3.4v1.8H8.4V13h2.2v6z';
/**
 * Has to stay within both plates: with the even-odd rule, a part reaching past the edge would be
 * filled instead of cut out.
 */
const BIRD =
  'M19 7.3a6 6 0 0 1-1.7.5 3 3 0 0 0 1.3-1.6 6 6 0 0 1-1.8.7 2.9 2.9 0 0 0-5 2.6A8.2 8.2 0 0 1 5.9 6.5a2.9 2.9 0 0 0 .9 3.8 3 3 0 0 1-1.3-.3c0 1.4 1 2.6 2.3 2.9a3 3 0 0 1-1.3 0 2.9 2.9 0 0 0 2.7 2A5.8 5.8 0 0 1 5 16.1 8.2 8.2 0 0 0 17.6 8.8 6 6 0 0 0 19 7.3z';

/** A piece of a ring, in its company's own colour. */
const arc = (d: string, stroke: string): Shape => [
  'path',
  { d, stroke, strokeWidth: 4, strokeLinecap: 'butt', strokeLinejoin: 'miter' },
];

/** Marks of outside services. */
export const SERVICE_ICONS: Record<string, Shape[]> = {
  'simplex-square': solid(`${TILE}M6 8v2h12V8zM6 12v4h12v-4z`),
  'markdown-bold': [['path', { d: 'M7 5h6a3.5 3.5 0 0 1 0 7H7zM7 12h7a3.5 3.5 0 0 1 0 7H7z' }]],
  'facebook-squared': solid(TILE + LETTER_F),
  'facebook-circle': solid(DISC + LETTER_F),
  'facebook-squared-1': solid(TILE + LETTER_F),
  facebook: solid(LETTER_F),
  google: [
    arc('M5.45 7.41A8 8 0 0 1 17.66 6.34', '#EA4335'),
    arc('M6.34 17.66A8 8 0 0 1 5.45 7.41', '#FBBC05'),
    arc('M17.66 17.66A8 8 0 0 1 6.34 17.66', '#34A853'),
    arc('M12.2 12H20A8 8 0 0 1 17.66 17.66', '#4285F4'),
  ],
  apple: solid(
    'M18.7 19.5c-.8 1.2-1.7 2.5-3 2.5s-1.8-.8-3.3-.8-2 .8-3.3.8-2.3-1.3-3.1-2.5C4.3 17 2.9 12.5 4.7 9.4c.9-1.5 2.4-2.5 4.1-2.5 1.3 0 2.5.9 3.3.9s2.3-1.1 3.8-.9c.7 0 2.5.3 3.7 2-.1.1-2.2 1.3-2.2 3.8 0 3 2.7 4 2.7 4s-.4 1.4-1.4 2.8zM13 3.5c.7-.8 1.9-1.5 2.9-1.5.1 1.2-.3 2.4-1 3.2s-1.8 1.5-3 1.4c-.1-1.1.4-2.3 1.1-3.1z',
  ),
  'twitter-squared': solid(TILE + BIRD),
  twitter: solid(BIRD),
  'twitter-black': solid(BIRD),
  'reddit-squared': solid(
    `${TILE}M12 9c-3.3 0-6 1.8-6 4s2.7 4 6 4 6-1.8 6-4-2.7-4-6-4zM9.5 12a1 1 0 1 1 0 2 1 1 0 0 1 0-2zM14.5 12a1 1 0 1 1 0 2 1 1 0 0 1 0-2zM12.5 5.2l3 .7a1.2 1.2 0 1 1-.2.9l-2.2-.5-.6 2.2h-.9z`,
  ),
  'weibo-squared': solid(
    `${TILE}M10.5 9.5C7.5 10 5 12.3 5 14.4c0 2 2.5 3.3 5.5 3.3s6-1.5 6-3.8c0-1.3-1-2-2-2.3.3-1.4-1-2-4-2.1zM10.4 12.5a2 2 0 1 1 0 4 2 2 0 0 1 0-4zM14.5 6a4.5 4.5 0 0 1 4.3 5.8l-1.3-.4A3.2 3.2 0 0 0 14.5 7.4z`,
  ),
  'renren-squared': solid(
    `${TILE}M10.8 6v3.5c0 3-1.5 5.7-3.8 7.2A7 7 0 0 1 10.8 6zM13.2 6a7 7 0 0 1 3.8 10.7c-2.3-1.5-3.8-4.2-3.8-7.2zM12 14.5a9 9 0 0 0 2.8 3.8 7 7 0 0 1-5.6 0A9 9 0 0 0 12 14.5z`,
  ),
  'telegram-circle-blue': solid(
    `${DISC}M17.5 7.3L5.9 11.8c-.6.2-.6.7 0 .9l2.9.9 1.1 3.4c.1.4.6.5.9.2l1.7-1.5 3 2.2c.4.3.9.1 1-.4l1.9-9.3c.1-.6-.4-1.1-.9-.9z`,
  ),
  'twitter-circle': solid(DISC + BIRD),
  'youtube-red-circle': solid(`${DISC}M10 8.3v7.4l6.2-3.7z`),
  'instagram-circle': solid(
    `${DISC}M9.5 6.5h5a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3h-5a3 3 0 0 1-3-3v-5a3 3 0 0 1 3-3zM12 9a3 3 0 1 1 0 6 3 3 0 0 1 0-6z`,
  ),
  tiktok: solid(
    `${DISC}M12.7 6.3h1.9c.1 1.5 1.1 2.6 2.6 2.7v2a4.7 4.7 0 0 1-2.6-.8v3.7a3.7 3.7 0 1 1-3.7-3.7l.6.1v2a1.7 1.7 0 1 0 1.2 1.6z`,
  ),
};
