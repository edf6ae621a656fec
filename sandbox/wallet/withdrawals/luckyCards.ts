/*
 * Chooses the greeting card for a lucky money gift and serves the picture that belongs to it. Both
 * sides work from the keys of `cards`: `cardOf` names a key in its answer, and the route finds the
 * same key again in the file name.
 */
import type { LuckyGift } from '@/features/wallet/coin/withdrawal/records';
import { said } from '../../core/languages';
import { missing } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import type { Outgoing } from './outgoingCoins';

/** By their pictures: what is wished, and the sign on the envelope. */
const cards = {
  luck: [said('Good luck', 'Vạn sự như ý'), said('May all your wishes come true.', 'Chúc bạn mọi điều như ý.'), '福'],
  gold: [
    said('Prosperity', 'Phát tài phát lộc'),
    said('May your year be a rich one.', 'Chúc bạn một năm sung túc.'),
    '財',
  ],
} as const;
/**
 * The order of the keys decides which gift gets which card, so adding or moving one changes the
 * card worked out for existing ids.
 */
const names = Object.keys(cards) as (keyof typeof cards)[];

/** The card that comes with lucky money. */
export function cardOf({ record: { id, withdrawal_type } }: Outgoing): LuckyGift | null {
  if (withdrawal_type !== 'lucky_money') return null;
  // The id alone picks the card, so a gift keeps the same one on every call: with two cards, id 1
  // gives `gold`, id 2 `luck` and id 3 `gold` again.
  const name = names[id % names.length] as keyof typeof cards;
  const [lucky_words_title, lucky_words_content] = cards[name];
  return { lucky_words_title, lucky_words_content, gift_supply_name: `#${name}`, status: 'pending' };
}

/** A red envelope, as people give them at New Year. */
const draw = (sign: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 320">
<rect width="240" height="320" rx="16" fill="#B3261E"/><path d="M0 16Q120 150 240 16V0H0z" fill="#8C1D18"/>
<circle cx="120" cy="180" r="56" fill="#F2C14E"/>
<text x="120" y="202" text-anchor="middle" font-size="60" font-family="serif" fill="#8C1D18">${sign}</text></svg>`;

export const luckyPictures: SandboxFeature = ({ api }) => {
  api.get<{ Params: { file: string } }>('/lucky_gift/:file', async (request, reply) => {
    // Only the exact names `luck.png` and `gold.png` match. The answer is SVG in spite of the
    // ending, which is why the type is set by hand.
    const name = names.find(one => request.params.file === `${one}.png`);
    if (!name) missing('There is no such picture.');
    return reply.type('image/svg+xml').send(draw(cards[name][2]));
  });
};
