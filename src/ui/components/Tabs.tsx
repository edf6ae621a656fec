/*
 * Types a generic tab control; the cast ties `items`, `value` and `onChange` to one `Value`.
 */
import type { ReactElement, ReactNode } from 'react';
import type { TabItem } from '../base/props';
import { placeholder } from '../pending';

export interface TabsProps<Value = unknown> {
  items: TabItem<Value>[];
  value?: Value;
  onChange?(value: Value): void;
  hideBottomBorder?: boolean;
  /**
   * `select` takes the whole item, whereas `onChange` gets only a value.
   */
  handleRenderItem?(
    unused: unknown,
    item: TabItem<Value>,
    isCurrent: boolean,
    select: (item: TabItem<Value>) => void,
  ): ReactNode;
  testID?: string;
}

export const Tabs = placeholder<TabsProps>('components/Tabs') as <Value>(props: TabsProps<Value>) => ReactElement;
