/*
 * Serves a page that shows a KOVRA balance above the text of the whitepaper, and publishes the
 * site's address as `CHAIN_SITE_URL`. Balance and language come from the query string; the balance
 * is grouped in thousands and goes through `asText` before it enters the HTML.
 */
import { asText } from '../../site/template';
import { fragments } from '../company/fragments';
import { inLanguage } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';

/** The site of the foundation behind the exchange's own chain. It greets the exchange's users in their language. */
export const chainSite: SandboxFeature = ({ api, pageSettings }) => {
  // Only the base: `/introduce-on-vantorix` still has to be added to reach the page.
  pageSettings.CHAIN_SITE_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/chain`;
  api.get<{ Querystring: { kovra_balance?: string; language?: string } }>(
    '/sandbox/chain/introduce-on-vantorix',
    async ({ query: { kovra_balance = '0', language } }, reply) =>
      reply
        .type('text/html; charset=utf-8')
        .send(page(language === 'vi' ? 'vi' : 'en', asText(inThousands(kovra_balance)))),
  );
};

/**
 * Touches only the leading digits, so `1234567.0500` becomes `1,234,567.0500` with its decimals
 * intact. `BigInt` keeps long balances exact where a number would round them.
 */
const inThousands = (balance: string) => balance.replace(/^\d+/, whole => BigInt(whole).toLocaleString('en'));

const owned = {
  en: (balance: string) => `You have <b>${balance}</b> KOVRA`,
  vi: (balance: string) => `Bạn có <b>${balance}</b> KOVRA`,
};

/** It stands within the exchange's own pages, and looks like them. */
const page = (language: 'en' | 'vi', balance: string) => `<!doctype html>
<html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>KOVRA</title>
<style>
body{margin:0 auto;padding:0 16px 24px;max-width:1140px;font:16px/24px Roboto,system-ui,sans-serif;color:#2F2839;background:#F6F4F8}
h2{margin:24px 0 8px;font-size:20px;line-height:28px;color:#1D1627}
p{max-width:720px;margin:0}
</style><p>${owned[language](balance)}</p>${inLanguage(fragments['kovra-whitepaper']?.body_html ?? '', language)}`;
