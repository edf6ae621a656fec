/*
 * Runs the article feature against a fake server, from the press on a code to the texts on the
 * screen. Each path is given its answer first, and the tests then check which articles, heading,
 * dialog or error appear.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { rootSlice } from '@/core/env/rootSlice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import CoinArticles, { coinArticlesFeature } from '.';
import type { CoinArticle } from './records';

/**
 * Published three hours and five seconds ago; the extra seconds keep the age past the full three
 * hours.
 */
const article = (id: number, facts: Partial<CoinArticle> = {}): CoinArticle => ({
  id,
  title: `Article ${id}`,
  summary: 'In short.',
  url: 'https://news.example/1',
  source: 'Chain Courier',
  published_at_timestamp: Date.now() / 1000 - 3 * 3600 - 5,
  coin_currencies: ['sol', 'eth'],
  ...facts,
});
/**
 * The whole query has to match, and its language is the locale that beforeEach sets.
 */
const path = (coin: string) => `/api/v1/coin_articles?page=1&coinCurrency=${coin}&language=vi`;

beforeEach(() =>
  setEnvConfig({
    serverEnv: { locale: 'vi' },
    coinCurrencyConfig: { ...COIN_CURRENCY_CONFIG, coin_names: { sol: 'Solana' } },
  }),
);

test('a press on a code brings the articles about that coin, and another one all articles again', async () => {
  // The second article has the time 0, so it shows no age. That is why just one "hours ago" is
  // expected below.
  server.answers(path('all'), { coin_articles: [article(1), article(2, { published_at_timestamp: 0 })], meta: {} });
  server.answers(path('sol'), { coin_articles: [article(3)], meta: {} });
  renderApp(<CoinArticles />, { slices: [rootSlice] }, coinArticlesFeature);
  expect(await screen.findByText('Article 1')).toBeOnTheScreen();
  expect(screen.getAllByText(/hours ago/)).toHaveLength(1);

  // Both articles carry the code SOL, so the first of several matches is pressed.
  fireEvent.press(screen.getAllByText('SOL')[0] as never);
  // The name comes from coin_names in the configuration above, where "sol" is Solana.
  expect(await screen.findByText('Articles about Solana')).toBeOnTheScreen();
  expect(screen.queryByText('Article 1')).toBeNull();
  fireEvent.press(screen.getByText('All articles'));
  expect(await screen.findByText('Article 1')).toBeOnTheScreen();
});

test('what an article says is read beside the form; articles that do not come leave none of the last page', async () => {
  server.answers(path('all'), { coin_articles: [article(1)], meta: {} });
  renderApp(<CoinArticles />, { slices: [rootSlice] }, coinArticlesFeature);
  fireEvent.press(await screen.findByText('Article 1'));
  expect(await screen.findByText('In short.')).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: 'Read it all at Chain Courier' })).toBeOnTheScreen();

  // Only the request for the coin is refused, so the list is already filled when the failure
  // comes.
  server.refuses(path('sol'), 'Closed for an hour.');
  fireEvent.press(screen.getAllByText('SOL')[0] as never);
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // Waits, because the old article need not leave in the same render that brings the error.
  await waitFor(() => expect(screen.queryByTestId('coin-article-1')).not.toBeOnTheScreen());
});
