/*
 * Plays the page at a bank on which a customer allows or refuses that the exchange hears of
 * incoming payments. The key in the address leads to an open question in `consents`, which
 * supplies the account to show and takes the answer. Showing the page decides nothing; only the
 * two POST routes do, and they send the browser back to the exchange.
 */
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { outsidePage } from '../fiat/outsidePage';
import { consents } from './consents';

const PATH = '/sandbox/bank-consent';
type Asked = { Params: { key: string } };

/** The page on which a bank asks its customer. Whoever gets here has logged in at their bank: that is not for us to see. */
export const consentPage: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const questions = consents(sandbox);

  api.get<Asked>(`${PATH}/:key`, async (request, reply) => {
    const { key } = request.params;
    // Fails for a key that is unknown or has run out, so no page is shown without an open
    // question.
    const { account } = questions.find(key);
    // The same holder that `consents` later compares with the owner's name, so a customer sees
    // here whose account would be linked.
    const { holder, number } = questions.accountAtBank(account);
    const page = outsidePage({
      title: account.bank,
      text: said('Vantorix asks to hear of payments to you.', 'Vantorix xin được biết về các khoản tiền bạn nhận.'),
      facts: {
        [said('Account', 'Tài khoản')]: `${holder}, ${number}`,
        [said('They will see', 'Họ sẽ thấy')]: said(
          'Payments that come in: amount, time, message and sender',
          'Các khoản tiền đến: số tiền, thời gian, nội dung và người gửi',
        ),
        [said("They can't", 'Họ không thể')]: said(
          'Pay, change anything or see your balance',
          'Chuyển tiền, thay đổi hay xem số dư của bạn',
        ),
        [said('Ends', 'Hết hạn')]: said('After 90 days, or when you say so', 'Sau 90 ngày, hoặc khi bạn muốn'),
      },
      choices: [
        { text: said('Allow', 'Cho phép'), address: `${PATH}/${key}/allow`, isSent: true },
        { text: said('Refuse', 'Từ chối'), address: `${PATH}/${key}/refuse`, isSent: true },
      ],
    });
    return reply.type('text/html; charset=utf-8').send(page);
  });
  // One route for each button. Status 303 makes the browser follow with a GET, so its POST isn't
  // repeated at the address that leads back.
  for (const choice of ['allow', 'refuse'] as const)
    api.post<Asked>(`${PATH}/:key/${choice}`, async ({ params }, reply) =>
      reply.redirect(questions.answer(params.key, choice === 'allow'), 303),
    );
};
