/*
 * Answers `/coins/:coin` with a logo from the installed icon package, as SVG or PNG depending on
 * what the client accepts.
 */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Refusal, type SandboxFeature } from './core/sandbox';

const logos = dirname(require.resolve('cryptocurrency-icons/package.json'));

/** The logos of coins: drawn sharp for browsers, as pixels for phones. */
export const pictures: SandboxFeature = ({ api }) => {
  api.get<{ Params: { coin: string } }>('/coins/:coin', async (request, reply) => {
    const coin = request.params.coin.toLowerCase();
    // Without an `accept` header this reads the text 'undefined', and the answer is a PNG.
    const isDrawn = String(request.headers.accept).includes('image/svg+xml');
    const file = join(logos, isDrawn ? `svg/color/${coin}.svg` : `128/color/${coin}.png`);
    // Only letters and digits pass, and they are tested before the disk is asked, so a name can't
    // lead out of the folder of logos.
    if (!/^[a-z\d]+$/.test(coin) || !existsSync(file)) throw new Refusal(404, 'There is no logo of this coin.');
    return reply
      .header('cache-control', 'public, max-age=86400')
      .header('vary', 'accept')
      .type(isDrawn ? 'image/svg+xml' : 'image/png')
      .send(readFileSync(file));
  });
};
