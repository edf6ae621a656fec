/*
 * Draws a bar of equally wide tabs and raises the current one with its own background and a
 * shadow. It holds no state: a press reports an index, and the mark moves when the caller sends it
 * back as currentTab. Colours come from the "segmentTab" configuration unless they are given as
 * props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { TabEntry } from '../base/props';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { COLORS } from './config/colors';
import { getHexColor } from './config/getHexColor';
import { pixels, type SpacingUnit } from './config/spacing';
import { VText } from './VText';

export interface SegmentTabProps {
  tabs?: TabEntry[];
  /** Its index. */
  currentTab?: number;
  /**
   * Also called when the tab that is already current is pressed, so a caller to whom that matters
   * has to compare the index.
   */
  onChangeTab?(index: number): void;
  /**
   * Lowers the least height of a tab from 40 to 36; the text keeps its type.
   */
  size?: 'small';
  containerBackgroundColor?: AnyColor;
  innerBackgroundColor?: AnyColor;
  textColor?: AnyColor;
  activeTextColor?: AnyColor;
  tabHorizontalPadding?: SpacingUnit;
  testID?: string;
}

/** A switch between a few things, such as buying and selling. */
export function SegmentTab({
  tabs = [],
  currentTab = 0,
  onChangeTab,
  size,
  tabHorizontalPadding = '3x',
  testID,
  ...given
}: SegmentTabProps) {
  const colors = useConfigColors();
  // `given` holds just the four colour props. They lie over the configuration, so leave one out to
  // keep its default: a key passed as undefined would still replace it.
  const look = { ...useConfig('segmentTab'), ...given };
  return (
    <View
      testID={testID}
      role="tablist"
      style={[styles.bar, { backgroundColor: getHexColor(colors, look.containerBackgroundColor) }]}
    >
      {tabs.map(({ name, testID: tabTestID }, index) => {
        // Tabs are matched by position, from 0. With a currentTab outside the list no tab is
        // marked.
        const isCurrent = index === currentTab;
        return (
          <Pressable
            key={index}
            testID={tabTestID}
            role="tab"
            aria-selected={isCurrent}
            onPress={() => onChangeTab?.(index)}
            style={[
              styles.tab,
              { minHeight: size === 'small' ? 36 : 40, paddingHorizontal: pixels(tabHorizontalPadding) },
              isCurrent && [styles.current, { backgroundColor: getHexColor(colors, look.innerBackgroundColor) }],
            ]}
          >
            <VText
              type="l3"
              bold
              align="center"
              selectable={false}
              color={isCurrent ? look.activeTextColor : look.textColor}
            >
              {name}
            </VText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The shadow properties and `elevation` stand side by side because Android draws its shadow from
 * elevation.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 4, borderRadius: 4 },
  tab: { flex: 1, justifyContent: 'center', borderRadius: 4 },
  current: {
    shadowColor: COLORS.shadowColorPrimary,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
    shadowOpacity: 0.16,
    elevation: 2,
  },
});
