/** Looking for coins, offers and posts from above the page, which shows what it finds. */
export { GlobalSearchPageHeader } from './GlobalSearchPageHeader';
export { HomePageHeaderWithGlobalSearch } from './HomePageHeaderWithGlobalSearch';
