import type { SandboxFeature } from '../core/sandbox';
import { asText } from '../core/template';

/** The site of the foundation behind the exchange's own chain. It greets the exchange's users in their language. */
export const chainSite: SandboxFeature = ({ api, pageSettings }) => {
  pageSettings.CHAIN_SITE_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/chain`;
  api.get<{ Querystring: { kovra_balance?: string; language?: string } }>(
    '/sandbox/chain/introduce-on-vantorix',
    async ({ query: { kovra_balance = '0', language } }, reply) =>
      reply.type('text/html; charset=utf-8').send(pages[language === 'vi' ? 'vi' : 'en'](asText(kovra_balance))),
  );
};

const page = (language: string, title: string, text: string, owned: string) => `<!doctype html>
<html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Kovra</title>
<style>
body{margin:0;padding:48px 16px;font:16px/24px system-ui,sans-serif;color:#2F2839;background:#F5EFFA;text-align:center}
h1{font-size:32px;line-height:40px}
p{max-width:480px;margin:16px auto}
b{font-size:24px}
</style><h1>${title}</h1><p>${text}</p><p>${owned}</p>`;

const pages = {
  en: (balance: string) =>
    page(
      'en',
      'Kovra',
      'A chain for small payments, kept by the people who use it.',
      `You have <b>${balance}</b> KOVRA`,
    ),
  vi: (balance: string) =>
    page(
      'vi',
      'Kovra',
      'Mạng cho những khoản thanh toán nhỏ, do chính người dùng duy trì.',
      `Bạn có <b>${balance}</b> KOVRA`,
    ),
};
