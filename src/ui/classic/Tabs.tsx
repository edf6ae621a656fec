/*
 * Draws a row of tabs and marks the one whose value strictly equals `value`. The parent holds the
 * choice: a press calls `onChange`, and the mark moves once a new `value` comes in. Drawing goes
 * through the caller's `handleRenderItem` if there is one, otherwise through `UnderlinedTabs`.
 */
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import type { TabItem } from '../base/props';
import { UnderlinedTabs } from '../base/tabs/UnderlinedTabs';
import { COLORS } from '../kit/config/colors';
import { IconWithText } from './IconWithText';
import { VTextWrapper } from './VTextWrapper';

export interface TabsProps<Value = unknown> {
  /**
   * Values serve as React keys in string form, so they must differ as strings: 1 and '1' would
   * collide.
   */
  items: TabItem<Value>[];
  value?: Value;
  onChange?: ((value: Value) => void) | null;
  hideBottomBorder?: boolean;
  /** Draws the tabs instead. */
  handleRenderItem?(
    unused: unknown,
    item: TabItem<Value>,
    isCurrent: boolean,
    select: (item: TabItem<Value>) => void,
  ): ReactNode;
  testID?: string;
}

/** Tabs by their values. */
export function Tabs<Value>({ items, value, onChange, hideBottomBorder, handleRenderItem, testID }: TabsProps<Value>) {
  const select = (item: TabItem<Value>) => onChange?.(item.value);
  // Here the caller has to call `select` itself; an item's `onClick` and `testID` are left to it
  // as well.
  if (handleRenderItem)
    return (
      <View testID={testID} role="tablist" style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {items.map(item => (
          <Fragment key={`${item.value}`}>{handleRenderItem(undefined, item, item.value === value, select)}</Fragment>
        ))}
      </View>
    );
  return (
    <UnderlinedTabs
      testID={testID}
      isCompact
      height={44}
      spacing={24}
      activeColor={COLORS.primaryA}
      borderColor={hideBottomBorder ? undefined : COLORS.gray200}
      tabs={items.map(item => ({
        key: `${item.value}`,
        testID: item.testID,
        isCurrent: item.value === value,
        // The parent hears of the choice before the item's own handler runs.
        onPress: event => {
          select(item);
          item.onClick?.(event);
        },
        label: <TabLabel item={item} isCurrent={item.value === value} />,
      }))}
    />
  );
}

function TabLabel({ item: { text, label = text, iconProps }, isCurrent }: { item: TabItem; isCurrent: boolean }) {
  const color = isCurrent ? 'primaryA' : 'text600';
  const words = (
    <VTextWrapper color={color} bold={isCurrent} webSelectable={false}>
      {label}
    </VTextWrapper>
  );
  if (!iconProps) return words;
  // The item's own `iconProps` come last, so a colour given there beats the one for the tab's
  // state.
  return (
    <IconWithText icon={iconProps.icon} iconProps={{ color, ...iconProps }}>
      {words}
    </IconWithText>
  );
}
