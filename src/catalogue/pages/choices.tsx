/*
 * Shows components that pick one thing out of several, and a header with search and a pop-over.
 * The choice is held in React state and handed with its setter to several components at once, so
 * what is picked in one reaches the others with the next render. The controls change only the
 * look, such as size, layout or border. The pop-over differs: it is opened through a ref, not by a
 * value.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { ToggleHandle } from '@/ui/base/props';
import { Pills } from '@/ui/classic/Pills';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { Chips } from '@/ui/kit/Chips';
import { INLINE_SELECT_ITEM_SIZE_NAMES, type InlineSelectItemSize } from '@/ui/kit/config/defaults';
import { FilledTab } from '@/ui/kit/FilledTab';
import { HeaderWithSearch } from '@/ui/kit/HeaderWithSearch';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { PopOver } from '@/ui/kit/PopOver';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { VText } from '@/ui/kit/VText';
import type { CatalogueGroup } from '../page';
import { getLorem } from '../samples';

/**
 * Tabs are known by their place: 0 is Buy and 1 is Sell, so a new order changes what a stored
 * index means.
 */
const SIDES = [{ name: 'Buy' }, { name: 'Sell' }];
/**
 * Labels of quite different length, which show how a row of tabs or chips copes when it gets wide.
 */
const LISTS = [{ name: 'Đang mở' }, { name: 'Đang chờ thanh toán' }, { name: 'Đã hoàn tất' }, { name: 'Đã hủy' }];
/**
 * The number 15 becomes { value: 15, label: '15 minutes' }.
 */
const DURATIONS = [15, 30, 45, 60].map(value => ({ value, label: `${value} minutes` }));
/**
 * The sizes come from the kit's own map, so one added there appears here by itself. Object.keys
 * returns plain strings, hence the cast.
 */
const CHIP_SIZES = Object.keys(INLINE_SELECT_ITEM_SIZE_NAMES) as InlineSelectItemSize[];

/**
 * For a page with a single table, partsOf cuts "Kit " from the name: 'Kit InlineSelect' documents
 * InlineSelect. Pages with nested tables take the names of their parts from the keys.
 */
export const choices: CatalogueGroup = {
  name: 'Kit: choices',
  pages: [
    {
      name: 'Kit tabs',
      props: {
        SegmentTab: { tabs: 'ArrayOfObject', currentTab: 'Number', onChangeTab: 'Function', size: 'String' },
        UnderlineTab: {
          tabs: 'ArrayOfObject',
          currentTab: 'Number',
          onChangeTab: 'Function',
          size: 'String',
          layout: 'String',
          hasBorder: 'Boolean',
          right: 'Node',
        },
        FilledTab: { tabs: 'ArrayOfObject', currentTabIndex: 'Number', onChangeTab: 'Function', size: 'String' },
        Chips: { items: 'ArrayOfObject', value: 'String', onChange: 'Function', name: 'String' },
      },
      useExample({ toggle, select }) {
        // Shared by the three components that show SIDES, so it can be 0 or 1.
        const [tab, setTab] = useState(0);
        // Kept apart from tab because LISTS has four entries: an index of 3 would point past the
        // end of SIDES.
        const [list, setList] = useState(0);
        // The chips go by value, not by place, so each gets its index as value: the third becomes
        // { value: 2, label: 'Đã hoàn tất' }. That lets them share the list state with the tabs
        // above. FilledTab takes its index as currentTabIndex, the others as currentTab. With its
        // toggle off, layout is undefined, as if it weren't given.
        return (
          <VerticalLayout itemSpacing="xl">
            <SegmentTab tabs={SIDES} currentTab={tab} onChangeTab={setTab} />
            <UnderlineTab tabs={SIDES} currentTab={tab} onChangeTab={setTab} hasBorder />
            <UnderlineTab
              tabs={LISTS}
              currentTab={list}
              onChangeTab={setList}
              layout={toggle('layout flex-start', true) ? 'flex-start' : undefined}
              size={select('size', ['large', 'small'] as const, 'small')}
              hasBorder={toggle('hasBorder', true)}
              right={toggle('right') && <VText color="primaryA">All</VText>}
            />
            <FilledTab tabs={SIDES} currentTabIndex={tab} onChangeTab={setTab} size="small" />
            <Chips
              name={toggle('name') ? 'State' : undefined}
              items={LISTS.map(({ name }, value) => ({ value, label: name }))}
              value={list}
              onChange={setList}
            />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'Kit InlineSelect',
      props: {
        items: 'ArrayOfObject',
        value: 'String',
        onChange: 'Function',
        layout: ['String', ['grid', 'stretch']],
        size: ['String', CHIP_SIZES],
        itemSpacing: 'String',
        numColumns: 'Number',
      },
      useExample({ select }) {
        // Holds the value of an item, not its index, and has to start with one that is in
        // DURATIONS.
        const [minutes, setMinutes] = useState(15);
        // Here "as const" keeps '2x' a literal type; widened to string, it could fail the check
        // when the object is spread into a component.
        const common = {
          items: DURATIONS,
          value: minutes,
          onChange: setMinutes,
          size: select('size', CHIP_SIZES, 'medium'),
          itemSpacing: '2x',
        } as const;
        // Props after the spread win, so the stretched select replaces the four items by the first
        // two. When 45 or 60 is picked elsewhere, its value matches none of its items. Three
        // columns for four items leave one in the second row. Pills gets the choice as
        // initialValue, unlike the selects.
        return (
          <VerticalLayout itemSpacing="xl">
            <InlineSelect {...common} />
            <InlineSelect {...common} layout="grid" numColumns={3} />
            <InlineSelect {...common} layout="stretch" items={DURATIONS.slice(0, 2)} />
            <Pills items={DURATIONS} initialValue={minutes} onChange={setMinutes} />
          </VerticalLayout>
        );
      },
    },
    {
      name: 'HeaderWithSearch and PopOver',
      props: {
        HeaderWithSearch: { title: 'Node', tabProps: 'Object', inputProps: 'Object', buttonProps: 'Object' },
        PopOver: { children: 'Node' },
      },
      useExample({ action }) {
        const [tab, setTab] = useState(0);
        // Null until the pop-over is mounted, so the press handler calls toggle with "?.".
        const popOver = useRef<ToggleHandle>(null);
        // Only the tab is held in state. The typed text and the press on Apply are just reported
        // through action, so the search changes nothing on the page.
        return (
          <VerticalLayout itemSpacing="xl">
            <HeaderWithSearch
              title="Vouchers"
              tabProps={{ tabs: [{ name: 'Valid' }, { name: 'Expired' }], currentTab: tab, onChangeTab: setTab }}
              inputProps={{ placeholder: 'Code of the voucher', onChangeText: action('onChangeText') }}
              buttonProps={{ title: 'Apply', onPress: action('onPress') }}
            />
            <View>
              <Button type="light" title="What is this?" onPress={() => popOver.current?.toggle()} />
              <PopOver ref={popOver}>
                <View style={{ padding: 16, maxWidth: 300 }}>
                  <VText>{getLorem()}</VText>
                </View>
              </PopOver>
            </View>
          </VerticalLayout>
        );
      },
    },
  ],
};
