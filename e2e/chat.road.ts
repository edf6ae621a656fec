/*
 * Tests the chat of a trade from both ends, with one page for the buyer and one for the seller.
 * openTrade prepares the trade over the API and returns its path, which both pages then open. The
 * first test takes the trade through payment, receipt and release and watches the chat follow; the
 * second cuts the buyer's connection in the middle of a message.
 */
import type { Page } from '@playwright/test';
import type { OffersAnswer } from '@/features/p2p/offers/records';
import { exampleFile } from '../sandbox/exampleFiles';
import { cutLine, expect, type SandboxControl, test } from './fixtures';

/** Linh buys a little bitcoin from minhanh, whom a person plays too. */
async function openTrade(sandbox: SandboxControl, buyer: Page) {
  // Comes before the trade exists, so that the test's second page can speak for the seller.
  await sandbox.do('character', { username: 'minhanh', character: 'absent' });
  await sandbox.signIn(buyer, 'linh', '/sandbox');
  const query = 'scope=personal&offer_type=sell&coin_currency=btc&country_code=vn&username=minhanh';
  const { offers } = (await (await buyer.request.get(`/api/v1/offers?${query}`)).json()) as OffersAnswer;
  const offer = offers.find(({ payment_method }) => payment_method === 'local_bank');
  const data = { offer_id: offer?.id, coin_amount: offer?.min_amount };
  // Requests made through the page carry its cookies: the trade belongs to linh, who signed in
  // above.
  const { ref } = await (await buyer.request.post('/api/v1/trades', { data })).json();
  return `/btc/vn/trades/${ref}`;
}

const write = async (page: Page, text: string) => {
  const field = page.getByTestId('trade-message');
  await field.fill(text);
  await field.press('Enter');
  await expect(field).toBeFocused(); // the next message can follow at once
};

test('two people write, a payment is proven, and the end of the trade closes their chat', async ({
  sandbox,
  phone,
  website,
}) => {
  const trade = await openTrade(sandbox, phone);
  await phone.goto(`/phone?link=${encodeURIComponent(trade)}`);
  await sandbox.signIn(website, 'minhanh', trade);

  await write(website, 'Hello Linh, is everything clear?');
  // The chat is still closed on the phone, so the message shows only as a count there.
  await expect(phone.getByTestId('trade-unread-messages-count')).toHaveText('1');
  await phone.getByTestId('trade-live-chat-btn').click();
  const chat = phone.getByTestId('trade-chat');
  await expect(chat.getByText('Hello Linh, is everything clear?')).toBeVisible();
  await chat.getByRole('textbox', { name: 'Write a message' }).fill('Yes, I am sending the money');
  await phone.keyboard.press('Enter');
  const messages = website.getByTestId('trade-messages');
  await expect(messages.getByText('Yes, I am sending the money')).toBeVisible();
  // The sender's own message must stand there once, not a second time when the server has it too.
  await expect(chat.getByText('Yes, I am sending the money')).toHaveCount(1);

  await phone.getByRole('button', { name: 'Back' }).last().click();
  await sandbox.do('pay-trade');
  await phone.getByRole('button', { name: 'Add a picture' }).click();
  // Listening has to begin before the press that opens the chooser.
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByTestId('choose-document').click();
  await (await chooser).setFiles(exampleFile('receipt.png'));
  await phone.getByRole('radio', { name: 'This is the receipt of my payment' }).click();
  await phone.getByRole('button', { name: 'Send' }).click();
  await expect(messages.getByTestId('chat-image-item')).toBeVisible();
  await phone.getByTestId('trade-live-chat-btn').click();
  await expect(chat.getByTestId('chat-image-item')).toHaveCount(1);

  await sandbox.do('release-trade');
  await expect(messages.getByText('This chat is closed')).toBeVisible();
  await expect(chat.getByText('Done')).toBeVisible();
  await expect(chat.getByRole('button', { name: 'Add a picture' })).toBeDisabled();
});

test('what a lost connection kept from being sent is sent again, once', async ({
  sandbox,
  website,
  open,
  expectProblem,
}) => {
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  const trade = await openTrade(sandbox, website);
  const partner = await open('website');
  await sandbox.signIn(partner, 'minhanh', trade);
  await website.goto(trade);
  // The field has to be usable before the line is cut; otherwise the test would meet a chat that
  // never got ready.
  await expect(website.getByTestId('trade-message')).toBeEnabled();

  await cutLine(website);
  await write(website, 'I have paid');
  await expect(website.getByTestId('outgoing-message')).toContainText('I have paid');
  await website.context().setOffline(false);
  // Being online again doesn't send the message by itself: it is marked, and waits for its writer.
  await expect(website.getByTestId('outgoing-message')).toContainText('Not sent');
  // A text that isn't there counts as hidden at once. This says something only because "Not sent"
  // was awaited first.
  await expect(partner.getByText('I have paid')).toBeHidden();

  await website.getByText('Send again').click();
  await expect(partner.getByTestId('trade-messages').getByText('I have paid')).toBeVisible();
  await expect(website.getByTestId('outgoing-message')).toBeHidden();
  // The message has moved from the outgoing ones to the sent ones, and a repeated try must not
  // have doubled it.
  await expect(website.getByTestId('trade-messages').getByText('I have paid')).toHaveCount(1);

  // So little is left of a window in which the page is enlarged to 400 %: nothing may cover it for good.
  await website.setViewportSize({ width: 320, height: 256 });
  // A window of 1280 by 1024 at 400 % has 320 by 256 left. The wheel turns further than that
  // height, so a banner that scrolls along is out of sight.
  await website.mouse.wheel(0, 400);
  await expect(website.getByRole('banner')).not.toBeInViewport();
});
