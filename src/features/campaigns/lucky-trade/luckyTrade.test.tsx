/*
 * Checks the way of a gift from a socket message to the popup, and the wording of the May
 * campaign. The first two tests push messages through the store with the real slice and routine in
 * place, while the last renders two bodies directly, without any store feature.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { socketMessageReceived } from '@/core/socket/actions';
import { openPage } from '@/testing/openPage';
import { LuckyTradeGift, luckyTradeFeature } from '.';
import { BodyCoinGift, BodyGoodLuck } from './bodies';
import { CAMPAIGN_TYPES, type LuckyTradeInfo } from './records';

const gift: LuckyTradeInfo = {
  gift_type: 'coin_gift',
  amount: '1.5',
  currency: 'usdt',
  campaign_name: 'Trade and win',
  campaign_end_date: '2027-03-01',
  campaign_min_volume_usdt: '20',
};

/**
 * Stands in for a page that can be left and opened again: the toggle unmounts the gift component
 * and mounts it anew.
 */
function Page() {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setOpen(!isOpen)}>Turn the page</Text>
      {isOpen && <LuckyTradeGift of="trades" />}
    </>
  );
}

function open() {
  const { store } = openPage({ default: Page, features: [luckyTradeFeature] }, {}, {});
  // The routine puts the user's id before the channel name, so the prefix 3 has to be the id of
  // the signed-in user. Facts come last and override the sample gift.
  return (facts: Partial<LuckyTradeInfo>, channel = '3:lucky_trade') => {
    const data = { channel, event: 'push', ...gift, ...facts };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:push`, data })));
  };
}

test('the latest draw is told, and is over once it was closed', async () => {
  const push = open();
  push({});
  expect(await screen.findByText('1.50 USDT')).toBeOnTheScreen();
  // The slice holds one gift, so this push replaces the first. The 20 USDT expected next is the
  // campaign's minimum volume, not the amount of 1.5.
  push({ gift_type: 'trade_more' });
  expect(screen.queryByText('1.50 USDT')).toBeNull();
  expect(screen.getByText('20 USDT')).toBeOnTheScreen();
  expect(screen.getByText(/^Trade and win ends on/)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(screen.queryByTestId('lucky-trade-popup')).toBeNull();
});

test('a gift belongs to the page on which it was won', async () => {
  const push = open();
  push({}, '3:lucky_merchant_charge');
  expect(screen.queryByTestId('lucky-trade-popup')).toBeNull();
  push({});
  expect(await screen.findByTestId('lucky-trade-popup')).toBeOnTheScreen();
  const turnPage = () => fireEvent.press(screen.getByText('Turn the page'));
  // The second push arrives while the component is unmounted; mounting it again must bring back
  // neither that gift nor the one left unclosed.
  turnPage();
  push({});
  turnPage();
  expect(screen.queryByTestId('lucky-trade-popup')).toBeNull();
});

test('gifts of May have words of their own, which stay while they are read', () => {
  const campaignType = CAMPAIGN_TYPES.SELL_IN_MAY;
  const facts = { campaignName: 'May', dueDate: '31/05/2027', campaignType };
  const Both = () => {
    const [username, setUsername] = useState('linh');
    return (
      <>
        <Text onPress={() => setUsername('nam')}>Draw anew</Text>
        <BodyCoinGift currency="usdt" amount="2" {...facts} />
        <BodyGoodLuck currentUserName={username} {...facts} />
      </>
    );
  };
  openPage({ default: Both });
  expect(screen.getByText('2.00 USDT')).toBeOnTheScreen();
  expect(screen.getByText(/^Vantorix tin chắc/)).toBeOnTheScreen();
  expect(screen.getByText('May ends on 31/05/2027')).toBeOnTheScreen();
  // Which saying appears is random, so the whole tree is compared with itself before and after a
  // new render.
  const drawn = () => JSON.stringify(screen.toJSON());
  const words = drawn();
  fireEvent.press(screen.getByText('Draw anew'));
  expect(drawn()).toBe(words);
});
