/*
 * Follows a trade through the phone's list of trades, and a chat between two users through a lost
 * connection. In the first test the buyer has no page: the sandbox takes the offer, pays and
 * releases, while linh's screen has to keep up. In the second both sides have a page, and only the
 * website is cut off.
 */
import type { OffersAnswer } from '@/features/p2p/offers/records';
import { cutLine, expect, test } from './fixtures';

test('a seller follows a trade from the list of trades, to its end and beyond', async ({ sandbox, phone }) => {
  await sandbox.do('character', { username: 'minhanh', character: 'absent' });
  await sandbox.signIn(phone, 'linh', '/sandbox');
  // Requests made through the page carry its cookies, so the login must come first for scope=my to
  // mean linh's offers.
  const { offers } = (await (
    await phone.request.get('/api/v1/offers?scope=my&offer_type=sell')
  ).json()) as OffersAnswer;
  await phone.goto(`/phone?link=${encodeURIComponent('/usdt/vn/dashboard/escrow/trades/active')}`);
  await expect(phone.getByText('No trades here yet')).toBeVisible();

  // The empty list is already on screen, so the trade has to appear in it without a reload.
  await sandbox.do('take-offer', { id: String(offers[0]?.id), username: 'minhanh' });
  const item = phone.getByTestId(/^trade-item-/);
  await expect(item.getByText('Waiting for payment')).toBeVisible();
  await expect(phone.getByRole('radio', { name: 'In progress · 1' })).toBeVisible();

  await sandbox.do('pay-trade');
  await item.getByText('Check for the money, then release').click();
  await expect(phone.getByTestId('trade-now')).toBeVisible();
  await sandbox.do('release-trade');
  await phone.getByRole('button', { name: 'Back' }).click();
  // Once released, the trade leaves the active list; the same locator finds it again under "Done".
  await expect(phone.getByText('No trades here yet')).toBeVisible();

  await phone.getByRole('radio', { name: 'Done' }).click();
  await item.getByRole('checkbox', { name: 'Follow' }).click();
  await expect(phone.getByText("You're following this trade.")).toBeVisible();
  await expect(item).toBeVisible(); // the tick opened no trade
  await phone.getByRole('tab', { name: 'Following' }).click();
  await expect(phone.getByTestId(/^take-profit-/).first()).toBeVisible();
});

test('two users write to each other, and a cut line loses nothing and doubles nothing', async ({
  sandbox,
  website,
  phone,
  expectProblem,
}) => {
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  await sandbox.signIn(website, 'linh', '/btc/vn/live-chat/minhanh');
  await sandbox.signIn(phone, 'minhanh', `/phone?link=${encodeURIComponent('/btc/vn/live-chat/linh')}`);
  const write = async (page: typeof phone, text: string) => {
    await page.getByRole('textbox', { name: 'Write a message' }).fill(text);
    await page.keyboard.press('Enter');
  };
  await write(website, 'Hello <b>Minh Anh</b>');
  // The tags must arrive as the text that was typed. Taken as markup, they would be missing from
  // what is shown.
  await expect(phone.getByText('Hello <b>Minh Anh</b>')).toBeVisible();

  await cutLine(website);
  // Written while the website is cut off, so it has to be fetched after the return. The message
  // from the website itself fails and waits for "Send again".
  await write(phone, 'Are you there?');
  await write(website, 'I was away');
  await website.context().setOffline(false);
  await expect(website.getByText('Are you there?')).toHaveCount(1);
  await website.getByText('Send again').click();
  await expect(phone.getByText('I was away')).toHaveCount(1);
  // A count of one catches a lost message as well as a doubled one: the copy that failed must not
  // remain beside the one sent again.
  await expect(website.getByText('I was away')).toHaveCount(1);
});
