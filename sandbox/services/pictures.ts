import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { coinCurrencyConfig } from '../environment/coins';
import { currencyFormats } from '../environment/money';

const logos = dirname(require.resolve('cryptocurrency-icons/package.json'));

/** A coin of a country's money, or of one that is too young to have a logo: its sign on a colour of its own. */
function drawCoin(code: string) {
  const sign = currencyFormats[code]?.symbol ?? (coinCurrencyConfig.coin_names[code] && code.charAt(0).toUpperCase());
  if (!sign) return undefined;
  const hue = [...code].reduce((sum, letter) => sum + letter.charCodeAt(0) * 47, 0) % 360;
  const color = sign === '₫' ? '#B3261E' : `hsl(${hue} 55% 38%)`; // dong is red, like the flag
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><circle cx="16" cy="16" r="16" fill="${color}"/>
<text x="16" y="22" text-anchor="middle" font-family="Roboto,sans-serif" font-weight="700" font-size="${sign.length > 1 ? 13 : 17}" fill="#fff">${sign}</text></svg>`;
}

/** The logos of coins: drawn sharp for browsers, as pixels for phones. */
export const pictures: SandboxFeature = ({ api }) => {
  api.get<{ Params: { coin: string } }>('/coins/:coin', async (request, reply) => {
    const coin = request.params.coin.toLowerCase();
    const isDrawn = String(request.headers.accept).includes('image/svg+xml');
    const file = join(logos, isDrawn ? `svg/color/${coin}.svg` : `128/color/${coin}.png`);
    const drawing = isDrawn && !existsSync(file) ? drawCoin(coin) : undefined;
    if (drawing) return reply.header('vary', 'accept').type('image/svg+xml').send(drawing);
    if (!/^[a-z\d]+$/.test(coin) || !existsSync(file)) missing('There is no logo of this coin.');
    return reply
      .header('cache-control', 'public, max-age=86400')
      .header('vary', 'accept')
      .type(isDrawn ? 'image/svg+xml' : 'image/png')
      .send(readFileSync(file));
  });
};
