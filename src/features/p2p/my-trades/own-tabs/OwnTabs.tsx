/*
 * Draws the bar of tabs and translates between the values that callers use and the positions that
 * `UnderlineTab` works with. A `currentTab` that is not among the items becomes -1, the position
 * of no tab.
 */
import type { ReactNode } from 'react';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import type { OwnTabItem } from './useOwnTabs';

interface OwnTabsProps {
  tabItems: OwnTabItem[];
  currentTab: string;
  onTabChange(value: string): void;
  /** Stands at the end of the bar. */
  right?: ReactNode;
}

export const OwnTabs = ({ tabItems, currentTab, onTabChange, right }: OwnTabsProps) => (
  <UnderlineTab
    testID="tabs"
    size="small"
    layout="flex-start"
    hasBorder
    tabSpacing={20}
    tabs={tabItems.map(({ label }) => ({ name: label }))}
    currentTab={tabItems.findIndex(({ value }) => value === currentTab)}
    onChangeTab={index => tabItems[index] && onTabChange(tabItems[index].value)}
    right={right}
  />
);
