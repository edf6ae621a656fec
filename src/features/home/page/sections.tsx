/*
 * Declares the parts of the home page that load after the prices, each through laterSection. A
 * loader fetches the view together with the features and words it needs, and laterSection adds the
 * features to the store before it hands over the view, so a view does not render without its
 * slices. Until then the given placeholder stands in, or nothing where none is given.
 */
import { View } from 'react-native';
import { loadWords } from '@/i18n';
import { laterSection } from './laterSection';

/** What both faces of the page show beside the prices. */

// They have their place from the start: nothing moves when they come.
export const ImportanceNotice = laterSection(
  async () => ({ view: (await import('../sections/notices')).ImportanceNotice }),
  <View style={{ height: 68 }} />,
);

/**
 * The words are loaded in the same Promise.all but not picked from its result: it is enough that
 * they are there before the view is drawn.
 */
export const OpenTrades = laterSection(async () => {
  const [{ OpenTrades: view }, { tradeFeature }] = await Promise.all([
    import('@/features/p2p/trade-room/open-trades'),
    import('@/features/p2p/trade-room/feature'),
    loadWords('p2pTradeRoom'),
  ]);
  return { view, features: [tradeFeature] };
});

/**
 * The placeholder reads the same isWide as the view will: 142 high when wide, 86 otherwise.
 */
export const OwnMoney = laterSection<{ onDark?: boolean; isWide?: boolean }>(
  async () => {
    const [{ OwnMoney: view }, { walletsFeature }, { accountsFeature }, { marketFeature }] = await Promise.all([
      import('../sections/own-money'),
      import('@/features/wallet/dashboard/wallets/feature'),
      import('@/core/accounts/feature'),
      import('@/core/market/feature'),
      loadWords('wallet'),
    ]);
    return { view, features: [accountsFeature, marketFeature, walletsFeature] };
  },
  ({ isWide }) => <View style={{ height: isWide ? 142 : 86 }} />,
);

export const HomePostsSection = laterSection<{ width?: number }>(
  async () => {
    const [{ HomePostsSection: view }, { postsListFeature }] = await Promise.all([
      import('../sections/posts'),
      import('@/features/forum/posts'),
      loadWords('forum'),
    ]);
    return { view, features: [postsListFeature] };
  },
  ({ width }) => <View style={{ width }} />,
);

export const UnsubscribePopup = laterSection(async () => ({
  view: (await import('../sections/unsubscribe')).UnsubscribePopup,
}));

/**
 * Without a placeholder this takes no room until view and feature have both arrived.
 */
export const HomeBanner = laterSection(async () => {
  const [{ HomeBanner: view }, { bannersFeature }] = await Promise.all([import('./HomeBanner'), import('../banners')]);
  return { view, features: [bannersFeature] };
});
