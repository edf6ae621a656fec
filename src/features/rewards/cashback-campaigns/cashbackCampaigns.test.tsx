/*
 * Opens the campaign boxes together with their slices and sagas, and checks the texts on the
 * screen. Updates are dispatched straight to the store, in the form in which the saga puts them
 * after a socket message.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { messagesMissed } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { CashbackCampaigns } from '.';
import { campaignUpdate } from './bigTrade';
import { cashbackCampaignsFeature } from './feature';
import type { CashbackCampaign } from './records';
import { updateCampaign } from './welcome';

const BIG = '/api/v1/cashback_campaigns';
const WELCOME = '/api/v1/lucky_trade_campaigns/rovuze_welcome_campaign_info';
/**
 * The end lies far ahead, so that what is left decides whether the box shows.
 */
const campaign = (id: number, remaining_amount: string): CashbackCampaign => ({
  ...{ id, title: `Campaign ${id}`, remaining_amount, cashback_percentage: '0.5', min_volume_usdt: '1000' },
  ...{ coin_currency: 'usdt', end_date: '2099-01-01T00:00:00Z' },
});
/**
 * Without a user it opens for a visitor, who gets the country's campaign alone.
 */
const open = (user?: object) =>
  openPage({ default: CashbackCampaigns, features: [cashbackCampaignsFeature] }, {}, user);

test('a campaign says its condition and what is left, live, until there is nothing', async () => {
  server.answers(BIG, campaign(1, '480'));
  const { store } = open();
  expect(await screen.findByText(/^0.5% back on each swap of at least 1,000 USDT/)).toBeOnTheScreen();
  expect(server.requests.every(({ path }) => path.startsWith(`${BIG}?countryCode=`))).toBe(true);
  act(() => void store.dispatch(campaignUpdate.updateCampaign(campaign(1, '12.5'))));
  expect(screen.getByText(/^Left now: 12.5 USDT/)).toBeOnTheScreen();
  // The record stays in the store; the box hides because Number('0') > 0 is false.
  act(() => void store.dispatch(campaignUpdate.updateCampaign(campaign(1, '0'))));
  expect(screen.queryByText('Campaign 1')).toBeNull();
});

test("after a cut line the country's campaign stays as it was, and the user's own is promised no longer", async () => {
  server.answers(BIG, campaign(1, '480'));
  server.answers(WELCOME, campaign(2, '2'));
  const { store } = open({});
  await screen.findByText('Campaign 1');
  await screen.findByText('Campaign 2');
  server.isAway();
  // Makes both boxes ask again. Both requests fail now, and only the slice with isOwn drops its
  // campaign.
  await act(async () => void store.dispatch(messagesMissed()));
  await waitFor(() => expect(screen.queryByText('Campaign 2')).not.toBeOnTheScreen());
  expect(screen.getByText('Campaign 1')).toBeOnTheScreen();
  // An update needs no earlier record: it fills the emptied slice, and the box returns.
  act(() => void store.dispatch(updateCampaign.updateCampaign(campaign(2, '1'))));
  expect(screen.getByText(/^Left now: 1 USDT/)).toBeOnTheScreen();
});
