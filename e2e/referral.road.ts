/*
 * Plays a whole referral with two website pages open side by side. The inviter's page supplies the
 * link, the friend signs up through it and trades over the API, and the sandbox releases the
 * trade. Both pages are then checked for the reward.
 */
import { expect, test } from './fixtures';

test('somebody invites a friend, who signs up and trades, and both see the reward arrive', async ({
  sandbox,
  website: chidi,
  open,
}) => {
  const mai = await open('website');
  await sandbox.signIn(chidi, 'chidi', '/home/ng/referral');
  const address = await chidi.getByTestId('referral-link').innerText();
  await chidi.getByRole('button', { name: 'See my friends' }).click();
  await expect(chidi.getByTestId('friend-bola')).toBeVisible();

  const press = (name: string) => mai.getByRole('button', { name, exact: true }).click();
  // Only the path is kept, so the page stays on the host it was opened with, whatever host the
  // link names.
  await mai.goto(new URL(address).pathname);
  await mai.getByRole('textbox', { name: 'Email' }).fill('mai@example.com');
  await press('Email me a login link');
  await expect(mai.getByText("We've sent a login link to mai@example.com")).toBeVisible();
  const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
  await mai.goto(new URL(letters[0].link).pathname);
  await mai.getByRole('textbox', { name: 'Username' }).fill('mai_92');
  await mai.getByRole('checkbox').click();
  await press('Create account');
  await press('Later');
  await expect(chidi.getByTestId('friend-mai_92')).toBeHidden(); // nobody has loaded the list since

  await sandbox.do('user-level', { username: 'mai_92', level: '2' });
  const query = 'scope=public&offer_type=sell&coin_currency=usdt&country_code=ng';
  const { offers } = await (await fetch(`${sandbox.url}/api/v1/offers?${query}`)).json();
  const offer = offers.find((one: Record<string, string>) => one.payment_method === 'local_bank');
  // The trade is for at least 30 and never below the offer's minimum: a minimum of 10 gives 30,
  // one of 50 gives 50.
  const coin_amount = String(Math.max(30, Number(offer.min_amount)));
  const trade = await mai.request.post('/api/v1/trades', { data: { offer_id: offer.id, coin_amount } });
  await sandbox.do('release-trade', { ref: (await trade.json()).ref });

  // The inviter's page is not reloaded in this test, so Done has to reach it while it stays open.
  await expect(chidi.getByTestId('friend-mai_92')).toContainText('Done');
  await expect(chidi.getByText('20 USDT', { exact: true })).toBeVisible();
  await mai.goto('/home/ng/referral');
  await expect(mai.getByTestId('own-referral-reward')).toContainText('You got a reward because a friend invited you');
});
