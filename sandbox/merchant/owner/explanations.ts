/*
 * Serves what a merchant reads before taking payments: a clip made from a few captions, a page on
 * checkout links and a page on a payment button. Both pages use the same sample link, built from
 * the protocol and host of the request, so it works wherever the sandbox runs. They share one HTML
 * frame.
 */
import { clipOf } from '../../company/clip';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';

const video = [
  said('Set a price in your own currency', 'Đặt giá bằng tiền của nước bạn'),
  said('Your customer opens your link or scans your code', 'Khách hàng mở liên kết hoặc quét mã của bạn'),
  said('They pay with the coins that they have', 'Họ trả bằng coin đang có'),
  said('You see the payment arrive', 'Bạn thấy ngay khoản tiền đến'),
];

/**
 * Shown on the page as they stand. The names have to be those that a checkout link uses, or
 * merchants copy links that don't work.
 */
const fields = {
  merchant_username: 'your username',
  'fiat_amount and fiat_currency': 'a price in money, such as 4200 and ngn',
  'coin_amount and coin_currency': 'or a price in coins, such as 5 and usdt',
  description: 'what it is for; you find it in your list of payments',
  cancelled_or_completed_callback_url:
    'the page to which the customer returns, on the website that you registered with us',
};

/**
 * Neither title nor text is escaped here, so callers hand over finished HTML.
 */
const page = (title: string, text: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
body{max-width:720px;margin:auto;padding:32px 16px;font:16px/24px system-ui,sans-serif;color:#2F2839}
pre{padding:16px;overflow:auto;background:#F6F4F8}dt{font-weight:600;margin-top:12px}dd{margin:0}
</style><h1>${title}</h1>${text}</html>`;

/** What merchants read and see before they take payments: the video, and how a website of their own does it. */
export const explanations: SandboxFeature = ({ api, pageSettings }) => {
  // A function, because the address depends on the host by which the request came. Both pages
  // below are served under this path.
  pageSettings.DEVELOPER_DOCS_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox`;
  const html = 'text/html; charset=utf-8';
  api.get('/videos/payment-gateway', async (_, reply) => reply.type(html).send(clipOf(video)));

  const link = (origin: string) =>
    `${origin}/home/ng/merchant/checkout?merchant_username=chidi&fiat_amount=4200&fiat_currency=ngn&description=Jasmine+tea`;
  api.get('/sandbox/docs/payment-gateway/libraries', async ({ protocol, host }, reply) => {
    const facts = Object.entries(fields).map(([name, meaning]) => `<dt>${name}</dt><dd>${meaning}</dd>`);
    // The link stands in an attribute and in text, where an ampersand has to be written as an
    // entity; the browser turns it back.
    const address = link(`${protocol}://${host}`).replaceAll('&', '&amp;');
    const text = `<p>Send your customer to a checkout link. We show them what to pay, and take them back.</p>
<pre><a href="${address}">${address}</a></pre><dl>${facts.join('')}</dl>`;
    return reply.type(html).send(page('Checkout links', text));
  });
  api.get('/sandbox/docs/payment-gateway/plugins/intro', async ({ protocol, host }, reply) => {
    const button = `<a href="${link(`${protocol}://${host}`).replaceAll('&', '&amp;')}">Pay with Vantorix</a>`;
    // The button appears twice: as code to copy and as a working link. For the code it is escaped
    // once more, ampersands first, since replacing the bracket brings in an ampersand that must
    // not be escaped again.
    const text = `<p>Put this where your customers pay, with your own username and price.</p>
<pre>${button.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</pre><p>${button}</p>`;
    return reply.type(html).send(page('A payment button', text));
  });
};
