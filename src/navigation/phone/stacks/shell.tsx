/*
 * Builds the stacks around the app's features: login, menu, notifications, browser, QR code,
 * search, authorization, rating, maintenance, careers and fees. Pages under menu, browser and QR
 * code are imported on demand, so their code loads when it is first needed. Header settings given
 * for a screen win over those of its stack, and those win over the back and right-hand buttons
 * that featureStack puts in first.
 */
import type { ComponentType } from 'react';
import { ColorPalette } from '@/core/app-state';
import { loadWords, translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { later } from '@/ui/shared/later';
import { isBuilt } from '../../router/pages';
import { getDefaultStackScreenOptions, HEADER_TITLE } from '../defaultStackOptions';
import { AppAuthorizeHeader } from '../header/AppAuthorizeHeader';
import { ScreenName as S } from '../names';
import type { RouteProps } from '../screens/records';
import { featureStack } from './featureStack';
import { withoutHeader } from './stackOptions';

/** The menu's screens read texts that no page brings. */
const laterWithWords = (load: () => Promise<ComponentType<RouteProps>>) =>
  later(async () => (await Promise.all([load(), loadWords('navigationMenu')]))[0]);

/** The page says its title itself: an empty heading would only be read aloud. */
const untitled = { title: '', headerTitle: () => null };

/**
 * Opens at the login screen, the first entry; the router screen beside it keeps the shared header.
 */
export const LoginNavigator = featureStack({
  screens: [{ name: S.LOGIN_SCREEN, options: untitled }, { name: S.ROUTER_SCREEN }],
});

export const MenuNavigator = featureStack({
  // An empty result takes the place of the default options, so screens here start from the
  // platform's look and set their own. The shared header buttons still apply.
  options: () => ({}),
  screens: [
    {
      name: S.MENU_SCREEN,
      title: 'Menu',
      component: laterWithWords(async () => (await import('../menu/MenuScreen')).MenuScreen),
      options: { headerShown: false },
    },
    {
      name: S.DEVICE_INFO_SCREEN,
      component: laterWithWords(async () => (await import('../menu/DeviceInfoScreen')).DeviceInfoScreen),
      // As a function this is run when the options are worked out, so the title is translated then
      // and not at import. The tint set here is also what the back button receives.
      options: () => ({
        title: translate('device'),
        headerBackButtonDisplayMode: 'minimal',
        headerTintColor: ColorPalette.GRAY,
        headerStyle: { backgroundColor: COLORS.white },
        headerTitleStyle: HEADER_TITLE,
        headerShadowVisible: false,
      }),
    },
    ...(isTestEnv
      ? [
          {
            name: S.DEV_TEST_SCREEN,
            component: later(async () => (await import('../screens/DevTestScreen')).DevTestScreen),
          },
        ]
      : []),
  ],
});

export const NotificationsNavigator = featureStack({
  screens: [{ name: S.NOTIFICATIONS_SCREEN, title: 'sectionNotifications', pullToRefresh: true }],
});

export const BrowserNavigator = featureStack({
  // The default options are not asked for at all, as no header is drawn.
  options: () => ({ headerShown: false }),
  screens: [
    {
      name: S.IN_APP_BROWSER,
      component: later(async () => (await import('../browser/BrowserScreen')).BrowserScreen),
    },
  ],
});

export const QrCodeNavigator = featureStack({
  screens: [
    {
      name: S.QR_CODE_SCREEN,
      component: laterWithWords(async () => (await import('../screens/QrCodeScreen')).QrCodeScreen),
      // Without the page that the own code leads to, there is only the reader.
      liveTitle: () => translate(isBuilt('root.withdrawalCoin') ? 'show_qr_code' : 'scan_qr_code'),
    },
  ],
});

// The field stands where the title would.
export const GlobalSearchNavigator = featureStack({
  options: withoutHeader,
  screens: [{ name: S.GLOBAL_SEARCH_SCREEN }, { name: S.GLOBAL_SEARCH_POSTS_RESULT_SCREEN }],
});

export const AppAuthorizeNavigator = featureStack({
  // The spread comes first, so this headerLeft replaces both a default one and the shared back
  // button.
  options: given => ({ ...getDefaultStackScreenOptions(given), headerLeft: () => <AppAuthorizeHeader /> }),
  screens: [
    {
      name: S.VANTORIX_APP_AUTHORIZE_SCREEN,
      liveTitle: 'app_authorization_account_access',
    },
  ],
});

export const RateOurAppNavigator = featureStack({
  screens: [{ name: S.RATE_OUR_APP_SCREEN, liveTitle: 'rate_our_app' }],
});

// No way leads back from here.
const withoutBack = { ...untitled, headerLeft: () => null, headerBackVisible: false };
/**
 * Both settings are needed: the null headerLeft removes the shared button, and headerBackVisible
 * keeps the native one from showing in its place.
 */
export const MaintenanceNavigator = featureStack({ screens: [{ name: S.MAINTENANCE_SCREEN, options: withoutBack }] });

/**
 * List and details carry the same title, taken anew on each render of the stack.
 */
export const CareersNavigator = featureStack({
  screens: [
    { name: S.CAREERS_SCREEN, liveTitle: 'careersCanoTitle' },
    { name: S.CAREER_DETAILS_SCREEN, liveTitle: 'careersCanoTitle' },
  ],
});

export const FeesNavigator = featureStack({
  screens: [{ name: S.FEES_SCREEN, liveTitle: 'fees_title' }],
});
