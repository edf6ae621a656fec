/*
 * Assembles the catalogue group for lists, loading states, price changes and timers. Two
 * module-level data sets feed the examples: a handful of coins for the small lists and a thousand
 * generated offers for the long one. Several examples keep React state or compute values before
 * drawing, so `useExample` behaves as a hook and must be called during render, in a stable order.
 * User actions come back through callbacks that log with `action`, update local state, or do both.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Box } from '@/ui/classic/Box';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { CountupTimer } from '@/ui/classic/CountupTimer';
import { LoadingDots } from '@/ui/classic/LoadingDots';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VFlashList } from '@/ui/classic/VFlashList';
import { VTable } from '@/ui/classic/VTable';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { ModalBodyView } from '@/ui/shared/coin-list/ModalBodyView';
import type { CoinListEntry, CoinListField } from '@/ui/shared/coin-list/useCoinListTable';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { type GrowingList, withLoadMore } from '@/ui/shared/withLoadMore';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';

/**
 * Shared by several examples, so none of them may change it in place. The entries cover a rise, a
 * fall and no change, and the last one leaves out price and change so that missing figures are
 * exercised as well.
 */
const COINS: CoinListEntry[] = [
  { coin: 'btc', coinName: 'Bitcoin', oneDayChange: 1.234, price: 1655200000 },
  { coin: 'eth', coinName: 'Ethereum', oneDayChange: -0.5, price: 52430000 },
  { coin: 'usdt', coinName: 'Tether', oneDayChange: 0, price: 26120 },
  { coin: 'bnb', coinName: 'Binance Coin', oneDayChange: 12.9, price: 16800000 },
  { coin: 'ltc', coinName: 'Litecoin' },
];

/**
 * Wraps a plain table in the loading wrapper. The inner component handles nothing but a filled
 * `wallets` array; the skeleton and the empty box are passed as options. The skeleton's five rows
 * match the five entries of COINS.
 */
const Wallets = withSimpleLoading(
  ({ wallets }: { wallets: CoinListEntry[] }) => (
    <VTable fullWidth>
      {wallets.map(({ coin, coinName }) => (
        <VTable.Row key={coin}>
          <VTable.Data>
            <CoinIconWithText icon={coin}>{coinName}</CoinIconWithText>
          </VTable.Data>
        </VTable.Row>
      ))}
    </VTable>
  ),
  {
    skeleton: <Skeleton rows={5} rowHeight={57} />,
    // Yields `false` when there are wallets and the box when the array is empty, so the result
    // serves as both the test and the content.
    whenEmpty: ({ wallets }) => wallets.length === 0 && <EmptyBox title="Your coins will stand here." btnTitle="Buy" />,
  },
);

/**
 * `withLoadMore()` is called first and returns the function that takes the component, hence the
 * double parentheses. The component draws just the coins it is given; growing the array is up to
 * the caller.
 */
const Coins = withLoadMore()(({ coins }: GrowingList & { coins: CoinListEntry[] }) => (
  <VerticalLayout>
    {coins.map(({ coin, coinName }) => (
      <CoinIconWithText key={coin} icon={coin}>
        {coinName}
      </CoinIconWithText>
    ))}
  </VerticalLayout>
));

/**
 * One choice drives several props of Wallets, which keeps contradictory combinations, such as
 * loading together with an error, out of the example.
 */
const STATES = ['full', 'loading', 'failed', 'empty', 'not found', 'partial'] as const;

export const lists: CatalogueGroup = {
  name: 'Lists and loading',
  pages: [
    {
      name: 'withSimpleLoading',
      description: 'Everything that comes from a server waits, fails and comes back in the same way.',
      props: {
        Wallets: { loading: 'Boolean', loaded: 'Boolean', error: 'Node', notFound: 'Boolean', onReload: 'Function' },
        Skeleton: { rows: 'Number', rowHeight: 'Number' },
        LoadFailed: { message: 'Node', onReload: 'Function', isPart: 'Boolean' },
      },
      useExample({ select, action }) {
        // The state is spread over the props below. 'loading' clears `loaded`, and the other
        // states set it, so 'failed' arrives with `loaded` true plus an error text, and 'not
        // found' with `loaded` true plus `notFound`. 'partial' leaves Wallets as in 'full' and
        // adds a LoadFailed notice above it.
        const state = select('state', STATES, 'full');
        return (
          <VerticalLayout>
            {state === 'partial' && (
              <LoadFailed isPart message="Prices could not be loaded." onReload={action('onReload')} />
            )}
            <Wallets
              wallets={state === 'empty' ? [] : COINS}
              loading={state === 'loading'}
              loaded={state !== 'loading'}
              error={state === 'failed' && 'This could not be loaded. Please check your connection.'}
              notFound={state === 'not found'}
              onReload={action('onReload')}
            />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'withLoadMore',
      description: 'A list that grows at its end each time somebody asks for more.',
      props: {
        Coins: { meta: 'Object', loading: 'Boolean', error: 'String', loadMoreText: 'String', onLoad: 'Function' },
      },
      useExample({ toggle, action }) {
        // The page number stands in for a server's paging. Two coins are shown per page: page 1
        // slices 2, page 2 slices 4, and page 3 asks for 6 but gets all 5, since `slice` stops at
        // the end of the array. That is why `total_pages` is 3; it has to change if COINS or the
        // page size does.
        const [page, setPage] = useState(1);
        const log = action('onLoad');
        return (
          <Coins
            coins={COINS.slice(0, page * 2)}
            meta={{ current_page: page, total_pages: 3 }}
            loading={toggle('loading')}
            error={toggle('error') ? 'This could not be loaded. Please check your connection.' : undefined}
            loadMoreText="Show more"
            onLoad={request => {
              log(request);
              // The page named in the request becomes the current one, which lengthens the slice
              // and updates `meta` in the same render.
              setPage(request.page);
            }}
          />
        );
      },
    },
    plainPage('LoadingDots', LoadingDots, {}),
    {
      name: 'Coin list',
      element: 'ModalBodyView',
      props: {
        sortedCoinList: 'ArrayOfObject',
        updateSortingCriteria: 'Function',
        transitionWithoutScrollToTop: 'Function',
      },
      useExample({ action }) {
        const [field, setField] = useState<CoinListField>('coinName');
        // The spread copies COINS first, because `sort` reorders its array in place and would
        // disturb the other examples. A missing figure counts as 0: sorted by price, Litecoin
        // comes first, then Tether at 26120, then Binance Coin, Ethereum and Bitcoin. The order is
        // ascending for text and numbers alike.
        const sorted = [...COINS].sort((a, b) => ((a[field] ?? 0) < (b[field] ?? 0) ? -1 : 1));
        return (
          <ModalBodyView
            sortedCoinList={sorted}
            updateSortingCriteria={setField}
            transitionWithoutScrollToTop={action('transitionWithoutScrollToTop')}
          />
        );
      },
    },
    {
      name: 'PriceChangeDisplayer',
      props: {
        percentageOfChange: 'Number',
        as: ['String', ['text', 'lozenge']],
        textSize: 'Number',
        withParentheses: 'Boolean',
      },
      useExample({ select, toggle }) {
        const props = {
          as: select('as', ['text', 'lozenge'] as const, 'text'),
          withParentheses: toggle('withParentheses'),
        };
        // The values cover a rise, a fall, zero, a fall that disappears when rounded to two
        // decimals, and NaN. They also serve as keys, which works as long as no value is repeated;
        // NaN becomes the string "NaN".
        return (
          <VerticalLayout>
            {[1.234, -0.5, 0, -0.004, Number.NaN].map(change => (
              <PriceChangeDisplayer key={change} {...props} percentageOfChange={change} />
            ))}
          </VerticalLayout>
        );
      },
    },
    {
      name: 'VFlashList',
      description: 'A thousand rows that scroll without a hitch.',
      props: {
        data: 'Array',
        renderItem: 'Function',
        keyExtractor: 'Function',
        initialNumToRender: 'Number',
        maxToRenderPerBatch: 'Number',
      },
      // OFFERS is declared further down as a `const`. Reading it here is fine because this
      // function runs after the module has loaded; reading it directly while `lists` is being
      // built would throw. With 'own height' off, the style is `false`, which React Native
      // ignores, so the list has to manage without a fixed parent height.
      useExample: ({ toggle }) => (
        <View style={toggle('own height', true) && { height: 400 }}>
          <VFlashList
            data={OFFERS}
            keyExtractor={offer => offer.name}
            renderItem={({ item }) => (
              <Box>
                <PlainText bold>{item.name}</PlainText>
                <PlainText size={20} bold color="green500">
                  {item.price}
                </PlainText>
                <PlainText size={12} color="base-light">
                  {item.banks}
                </PlainText>
                <VButton size="md">Buy</VButton>
              </Box>
            )}
          />
        </View>
      ),
    },
    {
      name: 'Timers',
      props: {
        CountdownTimer: {
          initialTimeRemaining: ['Number', 'ms'],
          interval: ['Number', 'ms'],
          onComplete: 'Function',
          onTick: 'Function',
          size: 'String|Number',
          withHour: 'Boolean',
          withMillisecond: 'Boolean',
          splitMillisecondWithDot: 'Boolean',
        },
        CountupTimer: { startTime: ['Number', 'Unix seconds'] },
      },
      useExample({ number, toggle, action }) {
        // The initialiser function runs on the first render alone, so the start stays put when a
        // control changes. Computed in the body instead, it would move with each render and the
        // count would jump back. `Date.now()` gives milliseconds, hence the division by 1000, and
        // the 90 seconds taken off make the timer begin at about a minute and a half.
        const [start] = useState(() => Math.floor(Date.now() / 1000) - 90);
        // Read once and used twice: showing milliseconds needs the faster 30 ms tick, while whole
        // seconds manage with 1000 ms.
        const withMillisecond = toggle('withMillisecond');
        return (
          <VerticalLayout>
            <PlainText size={24} bold>
              <CountdownTimer
                initialTimeRemaining={number('initialTimeRemaining', 15000)}
                interval={withMillisecond ? 30 : 1000}
                withHour={toggle('withHour')}
                withMillisecond={withMillisecond}
                splitMillisecondWithDot
                onComplete={action('onComplete')}
              />
            </PlainText>
            <CountupTimer startTime={start} />
          </VerticalLayout>
        );
      },
    },
  ],
};

/**
 * Names run from trader_1 to trader_1000 and are unique, as the list's `keyExtractor` needs.
 * Prices climb by 1700 per row, from 1,655,200,000 to 1,656,898,300. The bank name is repeated 1,
 * 2, 5, 10, 17, 26 or 37 times in a cycle of seven, which gives rows of different heights, so the
 * list cannot rely on a uniform one.
 */
const OFFERS = Array.from({ length: 1000 }, (_, index) => ({
  name: `trader_${index + 1}`,
  price: `${(1655200000 + index * 1700).toLocaleString('en')} ₫`,
  banks: Array(1 + (index % 7) ** 2)
    .fill('Vietcombank')
    .join(', '),
}));
