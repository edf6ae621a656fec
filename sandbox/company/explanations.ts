/*
 * Serves the drawings and the short step-by-step clips that explain gift cards and the work of an
 * agent. Both tables are walked once at the start, and each entry becomes a route of its own.
 * Drawings are finished strings, while a clip is written by clipOf on each request.
 */
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { clipOf } from './clip';

const SVG = 'image/svg+xml; charset=utf-8';
/**
 * The viewBox equals the size in pixels, so coordinates in `content` are pixels of the picture.
 */
const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;
const card =
  '<rect x="90" y="60" width="150" height="96" rx="10" fill="#8442A6"/><path d="M90 92h150M138 60v96" stroke="#fff" stroke-width="10"/>';
/**
 * Text is placed by its baseline, so it is moved down by 0.36 of the radius to look centred: for y
 * 60 and r 52 that is 78.72.
 */
const coin = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#F7931A"/><text x="${x}" y="${y + r * 0.36}" text-anchor="middle" font-family="Roboto,sans-serif" font-weight="700" font-size="${r}" fill="#fff">₿</text>`;

/** The drawings of the page about gift cards. */
const pictures: Record<string, string> = {
  'profit-1.webp': picture(
    420,
    236,
    `<rect width="420" height="236" rx="12" fill="#E4D5F0"/>${card}<path d="M258 108h40m-14-12l14 12-14 12" fill="none" stroke="#5B2C83" stroke-width="6" stroke-linecap="round"/>${coin(344, 108, 34)}`,
  ),
  'profit-3.webp': picture(120, 120, coin(60, 60, 52)),
};

const giftCards = [
  said('Choose an offer for your card', 'Chọn quảng cáo nhận thẻ của bạn'),
  said('Open the trade: the Bitcoin is locked for you', 'Mở giao dịch: Bitcoin được khóa cho bạn'),
  said("Send your card's code", 'Gửi mã thẻ của bạn'),
  said('The Bitcoin is yours', 'Bitcoin là của bạn'),
];
/**
 * Like the list above it has four steps, which suits clipOf: its round lasts 4 * 3 = 12 seconds,
 * and its keyframes give a step a quarter of that.
 */
const fiatAgency = [
  said('Create an offer with your own price', 'Tạo quảng cáo với giá của bạn'),
  said('Someone deposits or withdraws through it', 'Có người nạp hoặc rút qua quảng cáo đó'),
  said('One of you sends the money by bank transfer', 'Một trong hai người chuyển khoản'),
  said('You keep the difference', 'Bạn hưởng phần chênh lệch'),
];

/** What the exchange's own site shows of how it works. */
export const explanations: SandboxFeature = ({ api }) => {
  // The names end in .webp but the content is SVG, so the type has to be set by hand.
  for (const [name, drawing] of Object.entries(pictures))
    api.get(`/gift-card-landing/${name}`, async (_, reply) => reply.type(SVG).send(drawing));
  // Vietnam has a video of its own. Each speaks the reader's language.
  const videos = { 'gift-cards': giftCards, 'gift-cards-vn': giftCards, 'fiat-agency': fiatAgency };
  for (const [name, steps] of Object.entries(videos))
    api.get(`/videos/${name}`, async (_, reply) => reply.type('text/html; charset=utf-8').send(clipOf(steps)));
};
