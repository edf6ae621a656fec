/*
 * Puts the invoice book behind the API and gives payers the list of their charges. A listener on
 * the charges opens the payments menu to whoever is named as a payer. It is registered before the
 * sample invoice at the end is sent, so that it hears of that one too.
 */
import type { ChargePage } from '@/features/merchant/dashboard/records';
import type { MerchantInvoiceRequest } from '@/features/merchant/invoices/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { isIn } from '../charges/charge';
import { chargeList } from '../charges/chargeList';
import { invoiceBook } from './invoiceBook';

/** Sending an invoice, and what its payer finds. */
export const invoices: SandboxFeature = sandbox => {
  const { api, users } = sandbox;
  const charges = chargeList(sandbox);
  const book = invoiceBook(sandbox);

  // Whoever has been asked for money finds that again: their menu leads there.
  charges.onChange(({ payer }) => {
    // The right is added once, and as a new array, so a list that other records may share isn't
    // changed in place.
    const rights = payer?.record.allowed_payment_gateway_features ?? [];
    if (payer && !rights.includes('view_payment'))
      payer.record.allowed_payment_gateway_features = [...rights, 'view_payment'];
  });

  // The right to send is checked here and not in the book, so the sample invoice below goes out
  // without it.
  api.post<{ Body: MerchantInvoiceRequest }>('/api/v1/merchant/merchant_invoices', async request => {
    const user = signedIn(request);
    if (!user.record.allowed_payment_gateway_features?.includes('invoice'))
      refuse('Register as a merchant first.', 'Hãy đăng ký làm nhà bán hàng trước.');
    return charges.read(book.send(user, request.body));
  });
  api.get<{ Querystring: PageQuery & { status?: string } }>('/api/v1/payer/merchant_charges', async request => {
    const { status, ...query } = request.query;
    // Filtered before it is cut into pages, so that the page details count only charges of the
    // wanted status.
    const own = charges.ofPayer(signedIn(request)).filter(({ facts }) => isIn(status, facts));
    const { items, meta } = pageOf(own, query);
    return { merchant_charges: items.map(charges.read), meta } satisfies ChargePage;
  });

  book.send(users.named('chidi'), {
    payer_username_or_email: 'linh',
    coin_amount: '18.5',
    description: 'Jasmine tea, 3 boxes',
  });
};
