/*
 * Puts the market page together: the navigation bar, global notices, a notice for people who are
 * logged in, and the board. The parts above the board load through `later`, with an empty box or
 * nothing in their place meanwhile. Coin and type come from useMarket and go to both the bar and
 * the default filters.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { hasNoticeMessages } from '@/core/notices/getNoticeMessages';
import { useIsLoggedIn } from '@/core/session';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { later } from '@/ui/shared/later';
import { isGiftCardMarket } from '../filters/marketTypes';
import { MarketBoard } from './market/MarketBoard';
import { useDefaultFilters } from './useDefaultFilters';
import { useMarket } from './useMarket';

// It has its place from the start; nobody waits for it.
const LandingNavBar = later(
  async () => (await import('../../trading/nav-bar')).LandingNavBar,
  isWeb ? <View style={{ height: 45 }} /> : null,
);
const Notices = later(async () => (await import('@/core/notices')).NoticeMessages, <View style={{ height: 44 }} />);
const CrossCountryNotice = later(async () => (await import('./CrossCountryNotice')).CrossCountryNotice, null);

export const LandingContainer = memo(function LandingContainer() {
  // The value isn't used here. hasNoticeMessages below is a plain call that can't make the
  // component draw again, so that is left to this hook.
  useServerEnv('notice_msgs');
  const { coin, type } = useMarket();
  const isLoggedIn = useIsLoggedIn();
  // The board isn't mounted until this is true, so it doesn't start with other filters.
  const isFiltered = useDefaultFilters({ mode: coin, type });
  return (
    <>
      <LandingNavBar coinCurrency={coin} isForGC={isGiftCardMarket(type)} />
      {hasNoticeMessages(['global']) && (
        <Container>
          <View style={{ paddingTop: 12 }}>
            <Notices places={['global']} isCarousel />
          </View>
        </Container>
      )}
      {isLoggedIn && <CrossCountryNotice />}
      {isFiltered && <MarketBoard />}
    </>
  );
});
