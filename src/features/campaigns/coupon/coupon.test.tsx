/*
 * Runs the coupon page against a fake server and checks what the user sees, which requests are
 * sent and which notices appear. The tests cover redeeming, loading, access and a change of user.
 * Each sets the server's answer before the step that triggers the request, and replaces it when
 * the next request should end differently.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { REINITIALIZE } from '@/core/store/slice';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';

const CAMPAIGN = '/api/v1/coupon_campaigns';
const REDEEM = '/api/v1/coupon_redemptions/create';
/**
 * `facts` is spread last, so a test can override any field, such as the end date.
 */
const campaign = (slug: string, facts = {}) => ({
  ...{ id: 7, slug, name: `Campaign ${slug}`, image_url: '/coupon.png', rules: 'Two **USDT**.' },
  ...{ end_date: '2099-01-01T00:00:00Z', ...facts },
});
const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Use coupon' }));
/**
 * Counts redemptions only; requests for the campaign are filtered out.
 */
const sent = () => server.requests.filter(({ path }) => path === REDEEM);

test('a coupon is used once, however often it is pressed; its code stays until then', async () => {
  server.answers(CAMPAIGN, campaign('hi'));
  const { notices } = openPage(page, { slug: 'hi' }, {});
  const field = await screen.findByLabelText('Coupon code');
  // Submitting the empty field must stop at validation: the count of two further down leaves no
  // room for a request from here.
  submit();
  expect(await screen.findByText('Enter the code of your coupon.')).toBeOnTheScreen();

  fireEvent.changeText(field, 'HELLO ');
  server.answers(REDEEM, { success: false, error: 'Not today.' }, { method: 'POST' });
  submit();
  await waitFor(() => expect(notices).toEqual(['Not today.']));
  // The refused code is still there, with its trailing space, because trimming happens only on
  // sending.
  expect(field.props.value).toBe('HELLO ');

  // The delay keeps the request open long enough for a second submit to fall into it.
  server.answers(REDEEM, { success: true }, { method: 'POST', delay: 30 });
  submit();
  await waitFor(() => expect(sent()).toHaveLength(2));
  // Uses the keyboard's way of submitting, which the button's loading state does not cover.
  fireEvent(field, 'submitEditing');
  await waitFor(() => expect(notices.at(-1)).toBe('Coupon used. What you got is in your wallet.'));
  expect(field.props.value).toBe('');
  // One refused and one accepted request; the keyboard submit added none.
  expect(sent()).toHaveLength(2);
  expect(sent()[1]?.body).toMatchObject({ coupon_campaign_id: 7, code: 'HELLO' });
});

test('a failed load can be retried, and the page is that of its address', async () => {
  server.isAway();
  const { turnTo } = openPage(page, { slug: 'hi' }, {});
  const retry = await screen.findByRole('button', { name: 'Try again' });
  server.answers(CAMPAIGN, campaign('hi'));
  fireEvent.press(retry);
  expect(await screen.findByText('Campaign hi')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();

  server.answers(CAMPAIGN, null);
  turnTo({ slug: 'none' });
  // Checked without waiting: the old campaign must vanish with the address, before the new answer
  // arrives.
  expect(screen.queryByText('Campaign hi')).toBeNull();
  expect(await screen.findByText("This page doesn't exist")).toBeOnTheScreen();
});

test('strangers log in first, and a campaign that is over takes no codes', async () => {
  server.answers(CAMPAIGN, campaign('hi'));
  // Opened without the third argument that the other tests pass, so the visitor is not logged in.
  const { turnTo } = openPage(page, { slug: 'hi' });
  expect(await screen.findByRole('button', { name: 'Log in to use your coupon' })).toBeOnTheScreen();
  server.answers(CAMPAIGN, campaign('old', { end_date: '2020-01-01T00:00:00Z' }));
  turnTo({ slug: 'old' });
  expect(await screen.findByText(/^This campaign is over/)).toBeOnTheScreen();
  // The pattern would match both "Use coupon" and "Log in to use your coupon", so neither button
  // may remain.
  expect(screen.queryByRole('button', { name: /coupon/ })).toBeNull();
});

test('the next user hears nothing of a coupon that is still on its way, and can use their own', async () => {
  server.answers(CAMPAIGN, campaign('hi'));
  const { store, notices } = openPage(page, { slug: 'hi' }, {});
  fireEvent.changeText(await screen.findByLabelText('Coupon code'), 'FIRST');
  // Slow enough to be unanswered when the user changes below.
  server.answers(REDEEM, { success: true }, { method: 'POST', delay: 1500 });
  submit();
  await waitFor(() => expect(sent()).toHaveLength(1));
  act(() => {
    store.dispatch({ type: REINITIALIZE, payload: undefined });
    store.dispatch(setCurrentUser({ id: 4, username: 'nam' }));
  });
  // The second answer takes longer than the first, so a success notice for the first coupon would
  // already be in the list when the refusal arrives.
  server.answers(REDEEM, { success: false, error: 'Not today.' }, { method: 'POST', delay: 1900 });
  fireEvent.changeText(screen.getByLabelText('Coupon code'), 'SECOND');
  submit();
  await waitFor(() => expect(notices).toEqual(['Not today.']));
  // The second user's code was sent although the first request had not been answered.
  expect(sent()).toHaveLength(2);
});
