/*
 * Serves one small HTML page and names its address in the settings: the same constant is both the
 * route and `mirvalo_url`, so that the link and the page can't drift apart when the address
 * changes.
 */
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';

const address = '/sandbox/mirvalo';

export const mirvaloSettings = {
  mirvalo_twitter_url: '/sandbox/social/twitter',
  mirvalo_telegram_url: '/sandbox/social/telegram',
  mirvalo_facebook_url: '/sandbox/social/facebook',
  mirvalo_coins: ['near', 'apt'],
  mirvalo_symbol_and_name_mapping: { near: 'NEAR Protocol', apt: 'Aptos' },
  mirvalo_url: address,
};

/** The sister product has a site of its own. */
export const mirvalo: SandboxFeature = ({ api }) =>
  void api.get(address, async (_, reply) =>
    reply.type('text/html; charset=utf-8').send(
      `<!doctype html><meta name="viewport" content="width=device-width"><title>Mirvalo</title>
      <h1>Mirvalo</h1><p>${said('Buy and save 350 coins here.', 'Mua và tích lũy 350 coin tại đây.')}`,
    ),
  );
