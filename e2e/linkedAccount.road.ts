/*
 * Follows an offer with a linked bank from both sides. The seller links the bank, creates the
 * offer on either face and closes the window; the buyer, on the website, then gets the coins after
 * the bank's report, without a further press by the seller. The offer's id and the trade's `ref`
 * carry the road from one half to the other.
 */
import type { OffersAnswer } from '@/features/p2p/offers/records';
import { expect, test } from './fixtures';

for (const face of ['website', 'phone'] as const)
  test(`a seller links a bank, leaves, and the coins go out once that bank has the money (${face})`, async ({
    sandbox,
    open,
  }) => {
    const seller = await open(face);
    const linkPage = '/home/vn/p2p-banking/create';
    await sandbox.signIn(seller, 'linh', face === 'phone' ? `/phone?link=${linkPage}` : linkPage);
    await seller.getByText('ACB', { exact: true }).click();
    await seller.getByRole('button', { name: 'Continue at ACB' }).click();
    await seller.getByRole('button', { name: 'Allow' }).click();
    await expect(seller.getByText('Being checked')).toBeVisible();
    await expect(seller.getByTestId('status').filter({ hasText: 'Linked' })).toBeVisible();

    const form = '/btc/vn/offers/create/sell';
    await seller.goto(face === 'phone' ? `/phone?link=${form}` : form);
    // The account is shown as four stars and four digits, such as "****1234"; the digits are left
    // open.
    await seller.getByText(/^ACB \*{4}\d{4}$/).click();
    await seller.getByRole('button', { name: 'Next' }).click();
    await seller.getByLabel('Quantity').fill('0.01');
    await seller.getByRole('button', { name: 'Next' }).click();
    await seller.getByRole('button', { name: 'Preview' }).click();
    await seller.getByRole('button', { name: 'Create offer' }).click();
    await expect(seller.getByText('Your offer is live.')).toBeVisible();
    // `seller.request` shares the cookies of the seller's window, so this has to come before that
    // window is closed.
    const { offers } = (await (await seller.request.get('/api/v1/offers?scope=my')).json()) as OffersAnswer;
    const offer = offers.find(({ payment_method }) => payment_method === 'p2p_banking');
    await seller.context().close();

    const buyer = await open('website');
    await sandbox.do('character', { username: 'minhanh', character: 'absent' });
    await sandbox.signIn(buyer, 'minhanh', `/btc/vn/offers/${offer?.id}-${offer?.canonical_name}`);
    await expect(buyer.getByText('When their bank reports your payment, you get it automatically.')).toBeVisible();
    // The sandbox takes the offer for the buyer; the `ref` it returns leads to the trade's page
    // and ties the bank reports below to it.
    const { ref } = (await sandbox.do('take-offer', { id: String(offer?.id), username: 'minhanh' })) as { ref: string };
    await buyer.goto(`/btc/vn/trades/${ref}`);
    const now = buyer.getByTestId('trade-now');
    await expect(now).toContainText("as soon as linh's bank reports your payment");

    // A report of 1,000 VND is listed as similar and doesn't complete the trade. It has to come
    // before the report that does.
    await sandbox.do('bank-report', { ref, amount: '1000' });
    await expect(buyer.getByTestId('similar-transactions')).toContainText('1,000 VND');
    await expect(now).toContainText("If it is, don't send the money again");

    // Without an amount the report counts as this trade's payment, and the release may follow a
    // little later, hence the longer wait.
    await sandbox.do('bank-report', { ref });
    await expect(now).toContainText('The money is here');
    await expect(now).toContainText('The BTC is yours.', { timeout: 10_000 });
  });
