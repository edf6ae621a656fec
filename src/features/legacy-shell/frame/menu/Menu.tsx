/*
 * Draws the website's menu as a scrolling list: the profile, an entry for the new version, the
 * rows that `menuRows` makes of the stored items, and the running version at the end. What it
 * shows comes from the store through selectors, and presses go back as actions. Those on the
 * website's rows pass through `useRowPress`, while the profile and the new version have handlers
 * here that close the menu before leading on. While the market is being chosen, the website's rows
 * are left out.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { settings } from '@/platform/settings';
import { getInstalledUpdate } from '@/platform/updates';
import * as actions from '../../core/actions';
import { shadeColor, textOn } from '../../core/colors';
import { TRY_NEW_VERSION } from '../../core/events';
import { useIsWelcomeOpen, useMainColor, useTexts } from '../../core/hooks';
import { isSamePage } from '../../core/pageReferences';
import { selectIsLoggedIn, selectMenuItems, selectWebViewState } from '../../core/selectors';
import { ShellNativeServices } from '../../core/services';
import { MenuItem } from './MenuItem';
import { Profile } from './Profile';
import { type MenuRow, menuRows } from './rows';
import { useRowPress } from './useRowPress';
import { Version } from './Version';

/** The new code that is running; nothing when the app runs as it was installed, or that cannot be told. */
function useUpdateLabel() {
  const [label, setLabel] = useState('');
  // Asks once, when the menu is mounted. The empty second callback swallows a failure, which would
  // otherwise surface as an unhandled rejection; the label then stays empty.
  useEffect(() => {
    getInstalledUpdate().then(
      update => setLabel(update?.label ?? ''),
      () => {},
    );
  }, []);
  return label;
}

/** The website's menu, beside the page. */
export function Menu() {
  const dispatch = useDispatch();
  const t = useTexts();
  const mainColor = useMainColor();
  const menuItems = useSelector(selectMenuItems);
  const isWelcomeOpen = useIsWelcomeOpen();
  const { activeSref, jstorage } = useSelector(selectWebViewState);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const updateLabel = useUpdateLabel();
  const press = useRowPress();

  // The shades build on one another: `background` comes from the main colour, and `active` and the
  // profile's shade from `background`. The text colour is picked for `background` as well, because
  // that is what the text stands on.
  const background = shadeColor(mainColor, -0.5);
  const colors = { background, active: shadeColor(background, 0.3), text: textOn(background) };

  // Closes the choice of a market too, which could be open above the page. Whoever is not logged
  // in is led to the root address instead of a profile.
  const openProfile = () => {
    dispatch(actions.closeWelcome());
    dispatch(actions.closeMenu());
    dispatch(isLoggedIn ? actions.gotoPage('root.profile.redirect') : actions.openRootUrl());
  };
  const tryNewVersion = () => {
    dispatch(actions.closeMenu());
    dispatch(actions.tryBetakiroExperimentalAction());
    ShellNativeServices.sendLogEvent(TRY_NEW_VERSION);
  };

  // Only a row whose `does` is `entry` has its page compared with the open one, so other rows are
  // never marked. `scrollsToTop` is off because iOS answers a tap on the status bar only when a
  // single scroll view claims it.
  return (
    <ScrollView scrollsToTop={false} style={{ backgroundColor: background }}>
      <Profile
        user={jstorage.user}
        backgroundColor={shadeColor(background, -0.3)}
        color={colors.text}
        onPress={openProfile}
      />
      <MenuItem title={t('switch_new_version')} iconName="test-tube" colors={colors} onPress={tryNewVersion} />
      {!isWelcomeOpen &&
        menuRows(menuItems).map(row =>
          row.isHeading ? (
            <Heading key={row.key} title={row.title} badge={row.badge} color={colors.text} />
          ) : (
            <MenuItem
              key={row.key}
              title={row.title}
              iconName={row.iconName}
              level={row.level}
              isNew={row.isNew}
              appTextBox={row.tag}
              isActive={row.does === 'entry' && isSamePage(activeSref, row.item.sref)}
              colors={colors}
              onPress={() => press(row)}
            />
          ),
        )}
      <Version
        main_version={settings.APP_VERSION}
        codepush_version={updateLabel}
        color={colors.text}
        onSendBugReport={() => dispatch(actions.sendBugReportAction())}
      />
      <View style={styles.gap} />
    </ScrollView>
  );
}

/**
 * Titles the rows below it and takes no press. The title may shrink, so a long one wraps and
 * leaves the badge its room.
 */
const Heading = ({ title, badge, color }: Pick<MenuRow, 'title' | 'badge'> & { color: string }) => (
  <View role="heading" style={styles.heading}>
    <Text style={[styles.headingText, { color }]}>{title}</Text>
    {badge && (
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{badge}</Text>
      </View>
    )}
  </View>
);

/**
 * The badge is as high as its line, 20, and a radius of 10 is half of that, which rounds its ends.
 * With `minWidth` at 20 too, a single figure sits in a circle instead of a narrow oval.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 24,
    paddingBottom: 8,
    paddingHorizontal: 16,
  },
  headingText: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  badge: { minWidth: 20, borderRadius: 10, paddingHorizontal: 6, backgroundColor: '#C62F2F' },
  badgeText: { fontSize: 12, lineHeight: 20, textAlign: 'center', color: '#FFFFFF' },
  gap: { height: 48 },
});
