/*
 * Turns the kit's tab entries into the tabs that `UnderlinedTabs` draws, with labels as `VText`.
 * The caller owns the choice: a press only reports an index through `onChangeTab`, and the bar
 * changes once `currentTab` comes back with it. Looks given as props win over the `underlineTab`
 * section.
 */
import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import type { TabEntry } from '../base/props';
import { UnderlinedTabs } from '../base/tabs/UnderlinedTabs';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface UnderlineTabProps {
  /**
   * A tab's place in this list is its identity: it is the key, the number reported on a press and
   * what `currentTab` is compared with.
   */
  tabs?: TabEntry[];
  /** Its index. */
  currentTab?: number;
  onChangeTab?(index: number): void;
  /**
   * `large` makes the bar 52 high with `h6` labels, `small` 44 high with `l3` labels.
   */
  size?: 'large' | 'small';
  /** Stands at the end of the bar. */
  right?: ReactNode;
  activeColor?: AnyColor;
  inactiveColor?: AnyColor;
  /**
   * Counts only together with `hasBorder`.
   */
  borderBottomColor?: AnyColor;
  hasBorder?: boolean;
  /** Each tab is as wide as its words, instead of filling the bar together. */
  layout?: 'flex-start';
  /**
   * A 0 is kept, since only a missing value falls back to the section.
   */
  tabSpacing?: number;
  testID?: string;
}

/** Tabs of a page. */
export function UnderlineTab({
  tabs = [],
  currentTab = 0,
  onChangeTab,
  size = 'small',
  hasBorder,
  layout,
  right,
  testID,
  ...look
}: UnderlineTabProps) {
  const colors = useConfigColors();
  const config = useConfig('underlineTab');
  const activeColor = getHexColor(colors, look.activeColor ?? config.activeColor);
  return (
    <UnderlinedTabs
      testID={testID}
      right={right}
      isCompact={layout === 'flex-start'}
      height={size === 'large' ? 52 : 44}
      spacing={look.tabSpacing ?? config.tabSpacing}
      activeColor={activeColor}
      borderColor={hasBorder ? getHexColor(colors, look.borderBottomColor ?? config.borderBottomColor) : undefined}
      tabs={tabs.map(({ name, testID: tabTestID }, index) => ({
        key: `${index}`,
        testID: tabTestID,
        isCurrent: index === currentTab,
        onPress: () => onChangeTab?.(index),
        label: (
          <VText
            type={size === 'large' ? 'h6' : 'l3'}
            bold={index === currentTab}
            color={index === currentTab ? (activeColor as AnyColor) : (look.inactiveColor ?? config.inactiveColor)}
            selectable={false}
          >
            {name}
          </VText>
        ),
      }))}
    />
  );
}
