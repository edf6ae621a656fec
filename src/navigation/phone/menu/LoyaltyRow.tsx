/*
 * Draws a menu section with a single row that opens the loyalty site in the in-app browser, or
 * nothing where the settings hold no address for it.
 */
import { NavigationActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { NavigatorName, ScreenName } from '../names';
import { MenuItemView } from './MenuItemView';
import { MenuSection } from './MenuSection';

/** The site of the loyalty programme; this build may have none. */
export const { VANTORIX_LOYALTY_URL } = settings;

export const LoyaltyRow = () =>
  VANTORIX_LOYALTY_URL ? (
    <MenuSection>
      <MenuItemView
        icon="loyalty"
        text={translate('menu_loyalty')}
        onClick={dispatch => {
          // The browser is a screen within its own navigator, so its name and the address travel
          // together as that navigator's parameters.
          const page = { screen: ScreenName.IN_APP_BROWSER, params: { url: VANTORIX_LOYALTY_URL } };
          dispatch(NavigationActions.navigate(NavigatorName.BROWSER_NAVIGATOR, page));
        }}
      />
    </MenuSection>
  ) : null;
