/*
 * Takes requests for a handbook and serves the handbook itself as a page in two languages. A
 * request is first checked for an address and a number, then waits a moment, and the answer
 * depends on the address alone. Operators find the addresses that show a refusal in a hint, and
 * the app finds the page through a page setting.
 */
import type { HandbookAnswer, HandbookRequest } from '@/features/campaigns/handbook/records';
import { languageOf, said } from '../core/languages';
import { refuse } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

/** Gives the handbook to whoever leaves an address that has had none yet. */
export const handbook: SandboxFeature = ({ api, clock, operator, pageSettings }) => {
  operator.hint('The handbook', 'used@example.com has had it, none@example.com is refused without a reason.');
  pageSettings.HANDBOOK_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/handbook`;

  api.post<{ Body: Partial<HandbookRequest> }>(
    '/api/v1/marketing_giveaways/other_info',
    async ({ body }): Promise<HandbookAnswer> => {
      const { email = '', phone_number = '' } = body;
      // An address needs no more than an @ in it. The number must be digits throughout, so one
      // with a plus sign or spaces is refused, as is an empty one.
      if (!String(email).includes('@') || !/^\d+$/.test(phone_number))
        refuse('We need an email address and a phone number.', 'Chúng tôi cần địa chỉ email và số điện thoại.');
      // One second on the sandbox's clock, so that the page has time to show that it is waiting.
      await new Promise<void>(resolve => void clock.after(1000, resolve));
      // Two addresses show what a refusal looks like, with and without a reason.
      if (email === 'none@example.com') return { status: 'error' };
      // A refusal comes as an ordinary answer with the status error, not through refuse, because
      // the page has to read it from the body.
      if (email === 'used@example.com')
        return {
          status: 'error',
          message: said('This address has received the handbook already.', 'Địa chỉ này đã nhận cẩm nang rồi.'),
        };
      return { status: 'ok' };
    },
  );

  api.get('/sandbox/handbook', async (request, reply) =>
    reply.type('text/html; charset=utf-8').send(pages[languageOf(request)]),
  );
};

/**
 * Has to stand above pages, which calls it while the module loads. Title and text go in as they
 * are, so they must be fit for HTML.
 */
const page = (language: string, title: string, text: string) => `<!doctype html>
<html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{max-width:640px;margin:48px auto;padding:0 16px;font:18px/28px system-ui,sans-serif;color:#2F2839}</style>
<h1>${title}</h1><p>${text}</p>`;

/**
 * The keys are the languages that languageOf can answer with; another language there needs a page
 * here.
 */
const pages = {
  en: page(
    'en',
    'Cryptocurrency handbook',
    'Coins stay locked until both sides of a trade are done. Never release them before the money is in your account.',
  ),
  vi: page(
    'vi',
    'Cẩm nang tiền mã hóa',
    'Coin được khóa cho đến khi hai bên xong việc. Đừng bao giờ mở khóa trước khi tiền vào tài khoản của bạn.',
  ),
};
