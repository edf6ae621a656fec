/*
 * Describes components that unfold, shorten or switch content: accordion, collapse, copiable area
 * and tabs. Only the collapse example keeps state, because it opens its component from outside;
 * the others pass on what the controls say and leave the rest to the component. Each page is
 * exported by itself, for a group put together elsewhere.
 */
import { useState } from 'react';
import { VView } from '@/ui/base/VView';
import { Accordion } from '@/ui/classic/Accordion';
import { Box } from '@/ui/classic/Box';
import { Collapse } from '@/ui/classic/Collapse';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { PlainText } from '@/ui/classic/PlainText';
import { Tabs } from '@/ui/classic/Tabs';
import { VButton } from '@/ui/classic/VButton';
import type { CataloguePage } from '../page';
import { getLorem, LENGTHS, SAMPLE_LINK } from '../samples';

export const accordionPage: CataloguePage = {
  name: 'Accordion',
  props: { testID: 'String', items: 'ArrayOfObject', multiple: 'Boolean' },
  // The two items cover both kinds of content, a text and a tree of elements. The inner list gives
  // five lines, from "Content 1" to "Content 5".
  useExample: ({ toggle }) => (
    <Accordion
      multiple={toggle('multiple')}
      items={[
        { title: `${getLorem()}.`, content: getLorem(true) },
        {
          title: 'Title',
          content: (
            <VView>
              {[1, 2, 3, 4, 5].map(line => (
                <PlainText key={line}>{`Content ${line}`}</PlainText>
              ))}
            </VView>
          ),
        },
      ]}
    />
  ),
};

export const collapsePage: CataloguePage = {
  name: 'Collapse',
  props: { testID: 'String', children: 'Node', open: 'Boolean', duration: 'Number' },
  useExample({ number }) {
    const [isOpen, setOpen] = useState(false);
    // Makes the content grow while it is open, so one can see whether the height follows. It is
    // kept outside Collapse, so the added text is still there after closing and opening again.
    const [hasMore, setMore] = useState(false);
    return (
      <>
        <VButton onClick={() => setOpen(!isOpen)}>Trigger</VButton>
        <Collapse open={isOpen} duration={number('duration', 300)}>
          <Box>
            <PlainText onClick={() => setMore(!hasMore)}>Click me to show more content.</PlainText>
            {hasMore && <PlainText>{getLorem(true)}</PlainText>}
          </Box>
        </Collapse>
      </>
    );
  },
};

export const copiableAreaPage: CataloguePage = {
  name: 'CopiableArea',
  props: {
    testID: 'String',
    children: 'Node',
    textTruncate: 'Boolean',
    value: 'String',
    noBorder: 'Boolean',
    fitContent: 'Boolean',
    sm: 'Boolean',
  },
  // What is shown and what is given as value are separate: the children come from the chosen
  // sample, while value starts as a link. That way a shortened text can stand for a longer value.
  useExample: ({ sample, toggle, text }) => (
    <CopiableArea
      textTruncate={toggle('textTruncate', true)}
      value={text('value', SAMPLE_LINK)}
      caption={text('caption', '')}
      noBorder={toggle('noBorder')}
      fitContent={toggle('fitContent')}
      sm={toggle('sm')}
    >
      {sample('children type', LENGTHS, 'ShortString')}
    </CopiableArea>
  ),
};

/**
 * Two tabs have an icon and three have none, and the last has a long text, so uneven tabs can be
 * seen side by side. The value names a tab, so it must be unique.
 */
const TABS = [
  { text: 'Home', value: 'home', iconProps: { icon: 'home', size: 24 } },
  { text: 'Settings', value: 'settings', iconProps: { icon: 'sliders', size: 24 } },
  { text: 'Help', value: 'help' },
  { text: 'Only Text', value: 'only_text' },
  { text: 'This Is A Very Long Text', value: 'long_text' },
];

/**
 * The note for items is a string instead of a list of values, the other form that PropItems
 * allows: it describes the shape of one item.
 */
export const tabsPage: CataloguePage = {
  name: 'Tabs',
  props: {
    testID: 'String',
    value: 'String',
    items: ['ArrayOfObject', '{ testID: String, text: String, value: String, onClick: Function, iconProps: Object }'],
    onChange: 'Function',
  },
  useExample({ toggle, handler, action }) {
    // Asked once before the loop, so that all tabs agree.
    const hasOnClick = toggle('has onClick');
    // Each tab is copied, which leaves TABS unchanged. With the toggle on, the first one gets an
    // action named "onItemClick home"; with it off, onClick is undefined. The value passed is
    // 'home' in each render, as onChange only goes to the handler.
    return (
      <Tabs
        value="home"
        items={TABS.map(tab => ({ ...tab, onClick: hasOnClick ? action(`onItemClick ${tab.value}`) : undefined }))}
        onChange={handler('onChange')}
      />
    );
  },
};
