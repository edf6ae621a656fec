/*
 * Builds the whole menu page: a bar with title and search, then a scrolled column that starts with
 * the profile and ends with the app's version. The middle comes from data: facts from the store go
 * into getMenuItems, sectionsOf groups the result, and each entry becomes a Row. Sections without
 * entries are dropped on the way, so the id of the first entry can serve as a section's key. The
 * fixed sections after that decide for themselves whether they draw anything, except the test row
 * and the logout button, which are switched here.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { HIDE_BALANCE_STRING, hideBalance } from '@/core/amounts';
import { ColorPalette } from '@/core/app-state';
import { NavigationActions } from '@/core/app-state/actions';
import { selectLastSelectedCoin } from '@/core/last-coin';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { getMenuItems, getMobileMenuInfo, type MenuItem } from '@/navigation/menus';
import { usePageBottom } from '@/platform/edges';
import { openStorePage } from '@/platform/review';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { isTestEnv } from '@/platform/target';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { isBuilt } from '../../router/pages';
import { HeaderBack } from '../header/HeaderBack';
import { HeaderButton } from '../header/HeaderButton';
import { NavigatorName, ScreenName } from '../names';
import { AppVersionInfoView } from './AppVersionInfoView';
import { CompanySection } from './CompanySection';
import { LoyaltyRow } from './LoyaltyRow';
import { MenuItemView } from './MenuItemView';
import { MenuLocaleSection } from './MenuLocaleSection';
import { MenuSection } from './MenuSection';
import { ProfileBlock } from './ProfileBlock';
import { RollbackLegacyVersionButton } from './RollbackLegacyVersionButton';
import { sectionsOf } from './sections';

/** Everything that the exchange offers this user, and how the app speaks to them. */
export function MenuScreen() {
  // The screen draws its own bar, so it has to keep clear of the status bar by itself.
  // `usePageBottom` further down is a hook as well, though it is called within the JSX: it must
  // not end up behind a condition.
  const { top } = useSafeAreaInsets();
  // Compared field by field, so a new object with the same contents does not render the whole menu
  // again.
  const info = useSelector(getMobileMenuInfo, shallowEqual);
  const lastSelectedCoin = useSelector(selectLastSelectedCoin);
  return (
    <View testID="MENU_SCREEN" style={[styles.screen, { paddingTop: top }]}>
      <StatusBar animated barStyle="dark-content" backgroundColor={ColorPalette.tabbarColor} />
      <View style={styles.bar}>
        <HeaderBack tintColor={COLORS.text800} />
        <VText type="h5" style={styles.title}>
          {translate('Menu')}
        </VText>
        <SearchButton />
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: usePageBottom() + 16 }]}>
        <ProfileBlock />
        {sectionsOf(getMenuItems({ ...info, lastSelectedCoin })).map(({ title, balances, items }) => (
          <MenuSection key={items[0]?.id} title={title} note={balances && <Balances {...balances} />}>
            {items.map(item => (
              <Row key={item.id} {...item} />
            ))}
          </MenuSection>
        ))}
        <MenuLocaleSection />
        <LoyaltyRow />
        <CompanySection />
        <RollbackLegacyVersionButton />
        {isTestEnv && <DevTestRow />}
        {info.isLoggedIn && <Logout />}
        <AppVersionInfoView />
      </ScrollView>
    </View>
  );
}

/** Whoever does not find it here can look for it. */
function SearchButton() {
  const stateGo = useStateGo();
  // Without a search page to go to there is no button. The check stands after the hook, which has
  // to run in each render.
  if (!isBuilt('root.globalSearch')) return null;
  return (
    <HeaderButton
      testID="menu-search"
      label={translate('search')}
      onPress={() => stateGo({ type: 'root.globalSearch' })}
    >
      <Icon name="search" size={24} color="text800" />
    </HeaderButton>
  );
}

/** An entry of the menu: it leads to a page, or to the app's page in the store. */
const Row = (item: MenuItem) => (
  <MenuItemView
    icon={iconOf(item)}
    text={item.text}
    rightContent={item.isNew ? <Lozenge size="xs">{translate('menu_new')}</Lozenge> : item.text_explanation}
    onClick={(_, stateGo) => {
      // A string names a page and goes there with its payload; any other value of `sref` opens the
      // store page. Nothing waits for the store to open.
      if (typeof item.sref === 'string') stateGo({ type: item.sref, payload: item.srefPayload });
      else void openStorePage();
    }}
  />
);

/** Two entries are about a coin or a token, whose code names a picture and no icon. */
function iconOf({ name, desktopIcon, mobileWebIcon, appIcon }: MenuItem) {
  // Decided by the entry's name before its icon fields are looked at, so whatever they hold for a
  // coin is ignored.
  if (name === 'coin') return 'p2p';
  // Apart from 'fiat-agency', the first field that is neither null nor undefined wins: with no
  // desktop icon, 'a' for the mobile web and 'b' for the app, the result is 'a'. If none is set,
  // MenuItemView draws the label alone.
  return name === 'fiat-agency' ? appIcon : (desktopIcon ?? mobileWebIcon ?? appIcon);
}

/**
 * Sums of a section, shown at the other end of its title. The text is put together first and then
 * replaced as a whole when the user hides balances, so neither the free nor the locked part shows
 * through.
 */
function Balances({ available, frozen }: NonNullable<MenuItem['balances']>) {
  // With 5 available and 2 frozen this gives "5 · " and the translated note about 2; with nothing
  // frozen, just "5".
  const shown = frozen ? `${available} · ${translate('menu_locked', { amount: frozen })}` : available;
  return (
    <VText type="l4" bold>
      {useSelector(hideBalance) ? HIDE_BALANCE_STRING : shown}
    </VText>
  );
}

/**
 * Way to the developers' test screen, which MenuScreen adds only in the test environment. Its text
 * is therefore not translated.
 */
const DevTestRow = () => (
  <MenuSection>
    <MenuItemView
      icon="test-tube"
      text="Test"
      onClick={dispatch =>
        dispatch(NavigationActions.navigate(NavigatorName.MENU_NAVIGATOR, { screen: ScreenName.DEV_TEST_SCREEN }))
      }
    />
  </MenuSection>
);

/**
 * Logging out is a page of its own: the button only goes there and changes nothing in the session
 * itself. MenuScreen shows it to signed-in users alone.
 */
function Logout() {
  const stateGo = useStateGo();
  return (
    <Button
      type="light"
      fullWidth
      title={translate('header_logout')}
      onPress={() => stateGo({ type: 'root.logout' })}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorPalette.tabbarColor },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 4, paddingHorizontal: 4 },
  title: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16 },
});
