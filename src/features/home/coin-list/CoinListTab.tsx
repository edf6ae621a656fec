/*
 * Draws the tabs of the coin list and keeps which one is open, passing each choice on to the
 * parent.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Tabs } from '@/ui/classic/Tabs';
import { TabItem } from './TabItem';
import { COIN_LIST_TABS, type CoinListTabValue } from './tabs';

interface Props {
  onChange(tab: CoinListTabValue): void;
}

export const CoinListTab = withComponentMemo(({ onChange }: Props) => {
  // `onChange` is not called for this first tab, so the parent has to begin with the same one by
  // itself.
  const [current, setCurrent] = useState(COIN_LIST_TABS[0]);
  const open = (tab: CoinListTabValue) => {
    setCurrent(tab);
    onChange(tab);
  };
  return (
    <Tabs
      items={COIN_LIST_TABS.map(value => ({ value, label: translate(`${value}_coin_list`) }))}
      value={current}
      onChange={open}
      handleRenderItem={(_, item, isCurrent, select) => (
        <TabItem label={item.label} active={isCurrent} onClick={() => select(item)} testID={`tab-item-${item.value}`} />
      )}
    />
  );
}, 'CoinListTab');
