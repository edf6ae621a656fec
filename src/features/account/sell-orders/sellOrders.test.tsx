/*
 * Renders the page with its real routine against a fake server, and checks the request sent and
 * the message left for the next page. The router's part is played by plain props and a mocked
 * redirect.
 */
import { waitFor } from '@testing-library/react-native';
import { takeCachedFlashMessages } from '@/core/flash/cache';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { features, View } from '.';

const PATH = '/api/v1/sell_orders/confirm';
const redirect = jest.fn();
const open = (params: object) => renderApp(<View match={{ params }} redirect={redirect} />, ...features);
/** What the next page will say. */
const said = async () => {
  // The request is recorded before its answer has been handled, hence the extra timer turn before
  // the messages are taken.
  await waitFor(() => expect(server.requests).toHaveLength(1));
  await new Promise(resolve => setTimeout(resolve));
  return takeCachedFlashMessages();
};

test('a mailed link confirms its sell order', async () => {
  server.answers(PATH, true, { method: 'POST' });
  open({ verify_token: 'T0KEN' });
  expect(await said()).toEqual([{ type: 'success', text: 'Your sell order has been confirmed.' }]);
  expect(server.requests[0]?.body).toEqual({ verify_token: 'T0KEN' });
});

test('a failure without words gets some, and a link without a token asks for nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // it is reported too
  // The empty message is what brings out the fallback text.
  server.refuses(PATH, '', { method: 'POST', status: 500 });
  open({ verify_token: 'T0KEN' });
  expect(await said()).toEqual([{ type: 'danger', text: 'Something went wrong. Please try again.' }]);

  open({});
  expect(redirect).toHaveBeenCalledWith('root.landing');
  // Still the one request of the first opening: the link without a token added none.
  expect(server.requests).toHaveLength(1);
});
