/*
 * Renders a row of `Button`s as a tab list, coloured from the filled tab config. It holds no
 * state: a press reports the index, and the highlight moves when the parent passes a new
 * `currentTabIndex`. A press on the current tab is reported too.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TabEntry } from '../base/props';
import { withComponentMemo } from '../base/withComponentMemo';
import { Button, type ButtonProps } from './Button';
import { useConfigFilledTab } from './config/ConfigProvider';
import { Space } from './Space';

export interface FilledTabProps {
  /**
   * Keyed by position, so a tab that moves in the list is treated as the one that stood there
   * before.
   */
  tabs?: TabEntry[];
  /**
   * Left out or beyond the list, it leaves all tabs inactive.
   */
  currentTabIndex?: number;
  onChangeTab?(index: number): void;
  /**
   * Undefined falls to the default of `Button`, which is "large".
   */
  size?: ButtonProps['size'];
  testID?: string;
}

/** Tabs that look like buttons. */
export const FilledTab = withComponentMemo(
  ({ tabs = [], currentTabIndex, onChangeTab, size, testID }: FilledTabProps) => {
    const config = useConfigFilledTab();
    // Built once per render and shared by the tabs. Border and background go to `Button` as props
    // and override its "light" look, while `color` has to travel in `titleProps`.
    const active = {
      color: config.activeTextColor,
      borderColor: config.activeTabBorderColor,
      backgroundColor: config.activeTabBackgroundColor,
    };
    const inactive = {
      color: config.inactiveTextColor,
      borderColor: config.inactiveTabBorderColor,
      backgroundColor: config.inactiveTabBackgroundColor,
    };
    return (
      <View testID={testID} role="tablist" style={styles.row}>
        {tabs.map(({ name, testID: tabTestID }, index) => {
          // Drives the colours, the bold title and the `selected` state together, so what is seen
          // and what is announced agree.
          const isCurrent = index === currentTabIndex;
          // Splits off `color`, as `Button` has no such prop; the rest is spread onto it.
          const { color, ...look } = isCurrent ? active : inactive;
          return (
            <Fragment key={index}>
              {index > 0 && <Space horizontal size={config.spaceSize} />}
              <Button
                {...look}
                testID={tabTestID}
                accessibilityRole="tab"
                selected={isCurrent}
                type="light"
                size={size}
                title={name}
                titleProps={{ color, bold: isCurrent }}
                onPress={() => onChangeTab?.(index)}
              />
            </Fragment>
          );
        })}
      </View>
    );
  },
  'FilledTab',
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
