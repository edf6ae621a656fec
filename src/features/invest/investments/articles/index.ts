/** What others write about coins, for people who think about buying some. */
export { CoinArticles as default } from './CoinArticles';
export { coinArticlesFeature } from './feature';
