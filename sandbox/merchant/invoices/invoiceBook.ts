/*
 * Turns a merchant's request for money into a charge and lets its payer know. The payer is looked
 * up first, the refusals and the hourly count come next, and only then is the charge made, so a
 * refused request leaves no charge behind. How the payer hears of it depends on who they are: an
 * inhabitant pays by itself, another user gets a notice, and an address without an account gets a
 * mail.
 */
import { emailRegex } from '@/core/session/access';
import type { MerchantInvoiceRequest } from '@/features/merchant/invoices/records';
import { said } from '../../core/languages';
import { messageLimits } from '../../core/messageLimits';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { amountOf } from '../../swap/coins';
import { chargeList } from '../charges/chargeList';
import { inhabitants } from '../charges/inhabitants';
import { shopList } from '../shops/shopList';

/**
 * In milliseconds: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;
/** Within an hour. */
const MOST = 100;

/** Requests for money, sent to one person. */
export const invoiceBook = service(sandbox => {
  const { notices, operator, options, users } = sandbox;
  const charges = chargeList(sandbox);

  return {
    send(
      merchant: SandboxUser,
      { payer_username_or_email: to = '', coin_amount, description }: MerchantInvoiceRequest,
    ) {
      const address = String(to).trim();
      // A username wins over an email address. If neither is found, payer stays undefined, which
      // is allowed for anything that looks like an email address.
      const payer = users.byName(address) ?? users.byEmail(address);
      if (!payer && !emailRegex.test(address))
        refuse(`There is no user "${address}".`, `Không có người dùng "${address}".`);
      if (payer === merchant)
        refuse("You can't send yourself an invoice.", 'Bạn không thể gửi hóa đơn cho chính mình.');
      const amount = amountOf(coin_amount, 'usdt').toFixed();
      // Counted for each merchant, and after the checks above, so that a mistyped name uses up
      // none of the hundred.
      messageLimits(sandbox).count(`invoices of ${merchant.id}`, MOST);
      // Made before anybody is told, because the link in the mail needs the ref of the charge. The
      // addressee is kept beside the payer, who is undefined for a stranger.
      const charge = charges.make({
        merchant,
        payer,
        addressee: address,
        category: 'invoice',
        coin_amount: amount,
        description,
        patience: DAY,
      });
      const { name } = shopList(sandbox).of(merchant);
      const subject = said(`${name} sent you an invoice`, `${name} đã gửi cho bạn một hóa đơn`);
      if (payer?.played) inhabitants(sandbox).pay(charge, 10_000);
      else if (payer) notices.notify(payer.id, { message: subject, path: '/payments-and-invoices/payment/pending' });
      else
        operator.send({
          kind: 'mail',
          to: address,
          subject,
          // What the merchant has written stands on its page: in a mail of ours it would read as if we said it.
          text: said(
            `It's for ${amount} USDT. Press the link to see more. If you don't know ${name}, ignore this email.`,
            `Số tiền là ${amount} USDT. Nhấn vào liên kết để xem chi tiết. Nếu bạn không biết ${name}, hãy bỏ qua email này.`,
          ),
          link: `http://localhost:${options.port}/home/${merchant.record.country_code}/merchant/confirm/${charge.facts.ref}`,
        });
      // The charge itself, not the form that the API answers with: the route passes it through
      // charges.read.
      return charge;
    },
  };
});
