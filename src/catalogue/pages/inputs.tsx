/*
 * Describes the catalogue pages for checkboxes, radios, selects, number fields and pagination. A
 * page that needs only starting values goes through plainPage; the others pair a table of props
 * with a useExample that reads the controls and renders the component. The two families of selects
 * each share a table and a function that turns the controls into props, and the pages add what is
 * theirs alone. Some examples call React hooks, so useExample has to run during a render and in
 * the same order each time.
 */
import { useState } from 'react';
import {
  BaseSelectDefaultProps,
  INLINE_SELECT_SIZES,
  ITEM_SPACINGS,
  JUSTIFY_CONTENT_VALUES,
} from '@/ui/base/chips/BaseSelect';
import { Box } from '@/ui/classic/Box';
import { Checkbox } from '@/ui/classic/Checkbox';
import { IconWithText } from '@/ui/classic/IconWithText';
import { InlineSelect } from '@/ui/classic/InlineSelect';
import { NumberFormat } from '@/ui/classic/NumberFormat';
import { Pagination } from '@/ui/classic/Pagination';
import { PaginationNextPrev } from '@/ui/classic/PaginationNextPrev';
import { Radio } from '@/ui/classic/Radio';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { SelectDropdownIcon } from '@/ui/classic/SelectDropdownIcon';
import { SelectDropdownText } from '@/ui/classic/SelectDropdownText';
import { SimpleInlineSelect } from '@/ui/classic/SimpleInlineSelect';
import { useMdScreen } from '@/ui/kit/config/screens';
import type { Controls } from '../controls';
import type { CataloguePage, PropItems } from '../page';
import { plainPage } from '../plainPage';

/**
 * The table lists the props to document, while the last object holds the values to start with. The
 * accessibilityLabel is there because no visible text is passed to name the box.
 */
export const checkboxPage = plainPage(
  'Checkbox',
  Checkbox,
  { testID: 'String', checked: 'Boolean', disabled: 'Boolean', onChange: 'Function' },
  { checked: false, accessibilityLabel: 'I agree' },
);

export const radioPage: CataloguePage = {
  name: 'Radio',
  props: { testID: 'String', label: 'String', value: 'String', selected: 'Boolean', onClick: 'Function' },
  // The choice lives in this example, not in the controls, because the two radios have to exclude
  // each other.
  useExample() {
    // The starting value equals that of the first radio, so that one is selected at first. Radio
    // must call onClick with its own value, since setValue stores whatever it gets: after
    // 'value-for-radio-2' the first comparison is false and the second true.
    const [value, setValue] = useState('value-for-radio');
    return (
      <>
        {[
          { label: 'This is a label', value: 'value-for-radio' },
          { label: 'This is another label', value: 'value-for-radio-2' },
        ].map(radio => (
          <Radio key={radio.value} {...radio} selected={radio.value === value} onClick={setValue} />
        ))}
      </>
    );
  },
};

/**
 * Only decimalScale and label are given, so no value is imposed on the field from here.
 */
export const numberFormatPage = plainPage(
  'NumberFormat',
  NumberFormat,
  {
    testID: 'String',
    value: 'String',
    decimalScale: 'Number',
    onChange: 'Function',
    onValueChange: 'Function',
    onChangeText: 'Function',
    onBlur: 'Function',
  },
  { decimalScale: 2, label: 'Amount' },
);

/**
 * Used by both families of selects. Each value also serves as an icon name in the list below, so a
 * new coin needs a value that is an icon too. Ethereum is disabled so that the state can be seen
 * beside the usual one.
 */
const COINS = [
  { label: 'Bitcoin', value: 'btc' },
  { label: 'Ethereum', value: 'eth', disabled: true },
  { label: 'Ripple', value: 'xrp' },
  { label: 'Binance', value: 'bnb' },
];
/**
 * The spread must come before label: the other way round, the plain string would overwrite the
 * element. Value and disabled carry over, so both lists behave alike and differ only in looks.
 */
const COINS_WITH_ICONS = COINS.map(coin => ({
  ...coin,
  label: (
    <IconWithText icon={coin.value} iconProps={{ size: 24 }}>
      {coin.label}
    </IconWithText>
  ),
}));

/**
 * Sizes come from the same array that feeds the size control, so the table and the control cannot
 * drift apart.
 */
const inlineSelectPropItems: PropItems = {
  testID: 'String',
  size: ['String', INLINE_SELECT_SIZES],
  label: 'Node',
  items: 'Array',
  value: 'String',
  onSelect: 'Function',
  isFormControl: 'Boolean',
  evenWidth: 'Boolean',
  bold: 'Boolean',
};

/**
 * The toggles start from the component's own defaults, so a change there carries over to these
 * pages. Value is 'btc' on each render, and onSelect goes to the handler without feeding back into
 * it.
 */
const inlineSelectProps = ({ sample, select, text, toggle, handler }: Controls) => ({
  items: sample('item type', { String: COINS, IconWithText: COINS_WITH_ICONS }, 'String'),
  size: select('size', INLINE_SELECT_SIZES),
  label: text('label', 'label'),
  message: 'This is an error message',
  value: 'btc',
  hasError: toggle('hasError', BaseSelectDefaultProps.hasError),
  onSelect: handler('onSelect'),
  evenWidth: toggle('evenWidth', BaseSelectDefaultProps.evenWidth),
  bold: toggle('bold', BaseSelectDefaultProps.bold),
});

export const inlineSelectPage: CataloguePage = {
  name: 'InlineSelect',
  props: {
    ...inlineSelectPropItems,
    justifyContent: ['String', JUSTIFY_CONTENT_VALUES],
    itemSpacing: ['String', ITEM_SPACINGS],
  },
  // These two controls are read here and not in inlineSelectProps because SimpleInlineSelect is
  // not given them.
  useExample: controls => (
    <InlineSelect
      {...inlineSelectProps(controls)}
      justifyContent={controls.select('justifyContent', JUSTIFY_CONTENT_VALUES)}
      itemSpacing={controls.select('itemSpacing', ITEM_SPACINGS, 'sm')}
    />
  ),
};

export const simpleInlineSelectPage: CataloguePage = {
  name: 'SimpleInlineSelect',
  props: { ...inlineSelectPropItems, negative: 'Boolean' },
  // Negative is read once and used twice, so the violet box and the negative look of the select
  // switch together.
  useExample(controls) {
    const negative = controls.toggle('negative');
    return (
      <Box variant={negative ? 'violet' : 'white'}>
        <SimpleInlineSelect {...inlineSelectProps(controls)} negative={negative} />
      </Box>
    );
  },
};

const selectDropdownPropItems: PropItems = {
  testID: 'String',
  size: ['String', ['xs', 'md', 'lg']],
  items: 'ArrayOfObject',
  value: 'String',
  onSelect: 'Function',
  alignRight: 'Boolean',
  block: 'Boolean',
  placeholder: 'String',
  noSelectedStyle: 'Boolean',
  label: 'Node',
  hasError: 'Boolean',
  message: 'String',
};

/**
 * The sizes repeat those in selectDropdownPropItems, so a new one has to go in both places. With
 * "as const" the chosen size keeps its literal type instead of widening to string. No value is
 * passed, so no coin is preselected from here.
 */
const selectDropdownProps = ({ select, toggle, text, handler }: Controls) => ({
  items: COINS,
  size: select('size', ['xs', 'md', 'lg'] as const, 'md'),
  onSelect: handler('onSelect'),
  alignRight: toggle('alignRight'),
  block: toggle('block'),
  placeholder: text('placeholder', 'Choose a coin'),
  noSelectedStyle: toggle('noSelectedStyle'),
  label: text('label', 'Coin'),
  hasError: toggle('hasError'),
  message: 'This is an error message',
});

/**
 * The three dropdown pages share this table. It calls toggleProps just an Object because its shape
 * differs: text for the button, an icon and an indicator for the icon, a label and two flags for
 * the text.
 */
const dropdownProps: PropItems = { ...selectDropdownPropItems, toggleProps: 'Object' };

export const selectDropdownButtonPage: CataloguePage = {
  name: 'SelectDropdownButton',
  props: dropdownProps,
  // The dotted name of the control shows which nested prop it sets; the nesting itself is done by
  // hand in toggleProps.
  useExample: controls => (
    <SelectDropdownButton
      {...selectDropdownProps(controls)}
      toggleProps={{ text: controls.text('toggleProps.text', 'Click me to select') }}
    />
  ),
};

export const selectDropdownIconPage: CataloguePage = {
  name: 'SelectDropdownIcon',
  props: dropdownProps,
  useExample: controls => (
    <SelectDropdownIcon
      {...selectDropdownProps(controls)}
      toggleProps={{
        icon: controls.text('toggleProps.icon', 'more'),
        hasIndicator: controls.toggle('toggleProps.hasIndicator'),
      }}
    />
  ),
};

export const selectDropdownTextPage: CataloguePage = {
  name: 'SelectDropdownText',
  props: dropdownProps,
  // Here negative belongs inside toggleProps, unlike in SimpleInlineSelect, where it is a prop of
  // the component itself.
  useExample(controls) {
    const negative = controls.toggle('toggleProps.negative');
    return (
      <Box variant={negative ? 'violet' : 'white'}>
        <SelectDropdownText
          {...selectDropdownProps(controls)}
          toggleProps={{
            label: controls.text('toggleProps.label', 'Click me to select'),
            bold: controls.toggle('toggleProps.bold'),
            negative,
          }}
        />
      </Box>
    );
  },
};

export const paginationPage: CataloguePage = {
  name: 'Pagination',
  props: {
    page: 'Number',
    pageCount: 'Number',
    displayRange: 'Number',
    marginRange: 'Number',
    onPageChange: 'Function',
  },
  useExample({ number }) {
    // The screen decides only the starting value of the displayRange control: 2 when useMdScreen
    // returns true, otherwise 1. The call stays outside any condition because it is a hook.
    const displayRange = useMdScreen() ? 2 : 1;
    return (
      <Pagination
        page={number('page', 50)}
        pageCount={number('pageCount', 100)}
        displayRange={number('displayRange', displayRange)}
        marginRange={number('marginRange', 1)}
      />
    );
  },
};

/**
 * Starts on page 1 of 10, the edge where there is a next page but no previous one.
 */
export const paginationNextPrevPage = plainPage(
  'PaginationNextPrev',
  PaginationNextPrev,
  { page: 'Number', pageCount: 'Number', onPageChange: 'Function' },
  { page: 1, pageCount: 10 },
  'Use this component to show pagination only next and previous.',
);
