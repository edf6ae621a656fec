/*
 * Gives each listed account an address on this same host and serves a small page there. The
 * setting is a function of protocol and host, so the links follow the address under which the
 * sandbox was reached.
 */
import { asText } from '../../site/template';
import type { SandboxFeature } from '../core/sandbox';

const accounts = ['facebook', 'facebookAfrica', 'twitter', 'youtube', 'instagram', 'telegram', 'tiktok'];

/** The operator's channels elsewhere: each is a small page here. */
export const socialAccounts: SandboxFeature = ({ api, pageSettings }) => {
  pageSettings.SOCIAL_URLS = ({ protocol, host }) =>
    JSON.stringify(Object.fromEntries(accounts.map(name => [name, `${protocol}://${host}/sandbox/social/${name}`])));
  // A name outside the list gets a page too; asText prepares it for the HTML.
  api.get<{ Params: { name: string } }>('/sandbox/social/:name', async ({ params: { name } }, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(`<!doctype html><title>Vantorix</title><h1>Vantorix</h1><p>${asText(name)}</p>`),
  );
};
