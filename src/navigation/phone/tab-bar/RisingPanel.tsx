/*
 * Lays a dark mask over the screen, with a sheet of entries below it and the tab bar drawn over
 * the sheet's lower end. Going back, pressing the mask, pulling the sheet down and choosing an
 * entry all end in `onClose`, since the panel keeps no open state of its own. The sheet's height
 * is calculated from the number of entries, not measured, so the styles and `getInteractionHeight`
 * have to use the same row height and row length.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ColorPalette } from '@/core/app-state';
import { useStateGo } from '@/core/location';
import { selectActiveTradesCount } from '@/core/session';
import { translate } from '@/i18n';
import { useBelowApp } from '@/platform/edges';
import { movement } from '@/platform/movement';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { Arrival } from '@/ui/base/Arrival';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { DotNotification } from './DotNotification';
import { ENTRIES_IN_A_ROW, getInteractionHeight, ROW_HEIGHT, WHITE_TAIL_H } from './getInteractionHeight';
import { panelEntries } from './panelEntries';
import { tabBarBottomPadding } from './tabBarHeight';
import { usePullDown } from './usePull';

interface Props {
  /**
   * Has to take the panel out of the tree: calling it is all that the panel does to close.
   */
  onClose: () => void;
  /** The bar from behind which the panel rises. */
  children: ReactNode;
}

/** More places, over the lower part of the screen. */
export function RisingPanel({ onClose, children }: Props) {
  const stateGo = useStateGo();
  const hasTrades = useSelector(selectActiveTradesCount) > 0;
  // The grid and the height both use this one list, so they agree on the number of rows.
  const entries = panelEntries();
  // Eight entries make two rows: 80 * 2 + 50 + 30 = 240, plus the bottom padding. The grab line
  // takes 6 + 4 + 15 = 25 and the rows 160, so the entries end at 185, just above the bar's upper
  // edge at 190. The bar comes after the sheet in the tree and so is painted over it.
  return (
    <ScreenLayer onBack={onClose}>
      <View testID="tab-bar-layer" style={[styles.container, { marginBottom: useBelowApp() }]}>
        <Pressable
          role="button"
          accessibilityLabel={translate('close')}
          onPress={onClose}
          style={styles.mask}
          testID="tab-bar-panel-mask"
        />
        <Arrival
          from="below"
          time={movement(200)}
          testID="tab-bar-panel"
          style={[styles.panel, { height: getInteractionHeight(entries.length) + tabBarBottomPadding }]}
          {...usePullDown(onClose)}
        >
          <View aria-hidden style={styles.grabLine} />
          <View style={styles.entries}>
            {entries.map(({ icon, textKey, to, isAboutTrades }) => (
              <Pressable
                key={textKey}
                role="link"
                onPress={() => {
                  // `stateGo` is told nothing of the panel, so closing it is a step of its own;
                  // without it the panel could stay over the new place.
                  onClose();
                  stateGo(to);
                }}
                style={styles.entry}
              >
                <View>
                  <Icon name={icon} size={24} color="primaryA" />
                  {isAboutTrades && hasTrades && <DotNotification />}
                </View>
                <VText type="l5" align="center" numberOfLines={2}>
                  {translate(textKey)}
                </VText>
              </Pressable>
            ))}
          </View>
          <View style={styles.tail} />
        </Arrival>
        {children}
      </View>
    </ScreenLayer>
  );
}

/**
 * The mask's `flex` gives it the height that the sheet leaves free. With four entries in a row
 * each is 25% wide, so a fifth wraps into the next row.
 */
const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end' },
  mask: { flex: 1, backgroundColor: 'rgba(0,0,0,0.7)', cursor: 'auto' },
  panel: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: ColorPalette.tabbarColor,
    overflow: 'hidden',
  },
  grabLine: {
    width: 40,
    height: 4,
    borderRadius: 6,
    marginTop: 6,
    marginBottom: 15,
    alignSelf: 'center',
    backgroundColor: '#6F6D71',
  },
  entries: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: ColorPalette.tabbarColor },
  entry: {
    width: `${100 / ENTRIES_IN_A_ROW}%`,
    height: ROW_HEIGHT,
    paddingHorizontal: 4,
    alignItems: 'center',
    gap: 6,
  },
  tail: { height: WHITE_TAIL_H },
});
