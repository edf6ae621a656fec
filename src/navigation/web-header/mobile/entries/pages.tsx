/*
 * Declares the menu rows that need no state of their own, each as a fixed route plus a function
 * for its looks. The route is made once when the module loads, but leadingTo calls the function at
 * each draw, so translate answers in the language of that moment. Calling translate outside the
 * function would freeze the words at load time.
 */
import { translate } from '@/i18n';
import { ReferralBonusBox } from '@/ui/shared/ReferralBonusBox';
import { NewTag } from '../../menu/tags';
import { leadingTo } from './leadingTo';

/**
 * Several pages share one route and differ only in mode: landing('swap') gives root.landing with
 * the payload { mode: 'swap' }.
 */
const landing = (mode: string) => ({ type: 'root.landing', payload: { mode } });

export const HomeNavItem = leadingTo(landing('home'), () => ({
  testID: 'menu-home',
  icon: 'home-v2',
  text: translate('tab_home'),
}));
export const SwapNavItem = leadingTo(landing('swap'), () => ({ icon: 'swap-flat', text: translate('swap') }));
export const InvestNavItem = leadingTo(landing('invest'), () => ({ icon: 'price-up', text: translate('menu_invest') }));
export const WalletsNavItem = leadingTo({ type: 'root.dashboard.wallets' }, () => ({
  icon: 'wallet',
  text: translate('dashboard_wallet'),
}));
export const PriceAlertsNavItem = leadingTo({ type: 'root.priceAlert' }, () => ({
  icon: 'bell',
  text: translate('menu_price_alerts'),
}));
export const RecurringBuyNavItem = leadingTo({ type: 'root.recurringBuy' }, () => ({
  icon: 'calendar_star',
  text: translate('recurring_buy'),
}));
export const SettingsNavItem = leadingTo({ type: 'root.settings' }, () => ({
  icon: 'cog-v2',
  text: translate('header_settings'),
}));
export const RewardCenterNavItem = leadingTo({ type: 'root.rewardCenter.items' }, () => ({
  icon: 'reward-center',
  text: translate('reward_center'),
  extra: <NewTag />,
}));
/**
 * The query marks visits that come from this menu, as utm_campaign is the usual campaign parameter
 * of web analytics.
 */
export const ReferralNavItem = leadingTo({ type: 'root.referral_program', query: { utm_campaign: 'menu' } }, () => ({
  icon: 'share-v2',
  text: translate('menu_referral'),
  extra: <ReferralBonusBox />,
}));
