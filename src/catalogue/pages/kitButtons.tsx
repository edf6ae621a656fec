/*
 * Shows the pressable parts of the kit: buttons, the way out of a step, links, check boxes and a
 * switch. The button page crosses two lists to draw each type in each size, with one set of
 * controls acting on the whole grid. Presses on the buttons of that grid, the way out and the
 * links are passed to callbacks from the controls, while the last page keeps a state of its own.
 */
import { useState } from 'react';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { CheckBox } from '@/ui/kit/CheckBox';
import { CheckBoxGroup } from '@/ui/kit/CheckBoxGroup';
import { Icon } from '@/ui/kit/Icon';
import { Link } from '@/ui/kit/Link';
import { Switch } from '@/ui/kit/Switch';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import type { CatalogueGroup } from '../page';

/**
 * The element type rejects a value that Button does not accept, but it does not report one that
 * was left out. The order here is the order of the rows.
 */
const TYPES: ButtonProps['type'][] = ['primary', 'light', 'text'];
/**
 * Sets the order within each row, and also fills the size entry in the table of props.
 */
const SIZES: ButtonProps['size'][] = ['large', 'small', 'extra-small', 'ultra-small'];

export const kitButtons: CatalogueGroup = {
  name: 'Kit: buttons',
  pages: [
    {
      name: 'Kit Button',
      props: {
        title: 'Node',
        type: ['String', TYPES],
        size: ['String', SIZES],
        disabled: 'Boolean',
        loading: 'Boolean',
        fullWidth: 'Boolean',
        left: 'Node',
        right: 'Node',
        shape: ['String', ['circle', 'round']],
        onPress: 'Function',
      },
      useExample({ select, toggle, text, handler }) {
        // The controls are read once, before the loops, so all the buttons of the grid get the
        // same values. Shape offers undefined, which stands for no shape given, and 'round'. The
        // circle is left to a button of its own below, which has an icon and an accessibilityLabel
        // in place of a title.
        const props = {
          title: text('title', 'Buy Bitcoin'),
          disabled: toggle('disabled'),
          loading: toggle('loading'),
          fullWidth: toggle('fullWidth'),
          shape: select('shape', [undefined, 'round'] as const),
          onPress: handler('onPress'),
        };
        // Three types by four sizes make twelve buttons. Type and size follow the spread, so they
        // would win over anything of the same name in props. The last row does not receive props,
        // so the controls leave it unchanged.
        return (
          <VerticalLayout itemSpacing="xl">
            {TYPES.map(type => (
              <AutoWrappedInlineList key={type} itemHorizontalSpacing="md">
                {SIZES.map(size => (
                  <Button key={size} {...props} type={type} size={size} />
                ))}
              </AutoWrappedInlineList>
            ))}
            <AutoWrappedInlineList itemHorizontalSpacing="md">
              <Button title="Buy" backgroundColor="green500" />
              <Button title="Sell" backgroundColor="red500" />
              <Button title="Log in" type="light" right={<Icon name="chevron-right" size={18} color="primaryA" />} />
              <Button title="Filter" type="text" borderColor="gray200" left={<Icon name="filter" size={18} />} />
              <Button
                shape="circle"
                type="light"
                accessibilityLabel="Search"
                left={<Icon name="search" color="primaryA" />}
              />
            </AutoWrappedInlineList>
          </VerticalLayout>
        );
      },
    },
    {
      name: 'Kit WayOut',
      props: { title: 'Node', onPress: 'Function', disabled: 'Boolean', loading: 'Boolean' },
      useExample: ({ action }) => (
        <VerticalLayout itemSpacing="sm">
          <Button fullWidth title="I have paid" />
          <WayOut title="Cancel the trade" onPress={action('onPress')} />
        </VerticalLayout>
      ),
    },
    {
      name: 'Kit Link',
      props: { type: 'String', color: 'String', onPress: 'Function' },
      // The text is in braces to keep the spaces next to the link: JSX trims them at a line break,
      // and the words would run together. The first link flows within a sentence, the second
      // stands alone in the layout.
      useExample: ({ action }) => (
        <VerticalLayout>
          <VText>
            {'Pay only after the trade has opened. '}
            <Link onPress={action('onPress')}>Why?</Link>
            {' It keeps your money safe.'}
          </VText>
          <Link onPress={action('onPress')}>A link of its own</Link>
        </VerticalLayout>
      ),
    },
    {
      name: 'CheckBox and Switch',
      props: {
        CheckBox: { checked: 'Boolean', title: 'Node', onPress: 'Function' },
        CheckBoxGroup: { children: 'Node' },
        Switch: { value: 'Boolean', onChange: 'Function' },
      },
      // One flag drives three parts. At first it is false, so the first box is clear, the second
      // is checked and the switch is off. Pressing either box flips it, and the switch hands its
      // new value straight to setOn. The disabled control reaches only the first box.
      useExample({ toggle }) {
        const [isOn, setOn] = useState(false);
        return (
          <VerticalLayout>
            <CheckBoxGroup>
              <CheckBox
                checked={isOn}
                disabled={toggle('disabled')}
                onPress={() => setOn(!isOn)}
                title="I have read the seller's terms and pay from an account in my own name"
              />
              <CheckBox checked={!isOn} onPress={() => setOn(!isOn)} title="I have not" />
            </CheckBoxGroup>
            <Switch value={isOn} onChange={setOn} accessibilityLabel="The same" />
          </VerticalLayout>
        );
      },
    },
  ],
};
