/*
 * Collects pages for the small parts that the rest of the kit is built from. Most are made by
 * plainPage from a component, a table of its props and the values to start with. A page has its
 * own useExample where one control must steer several elements, where a part needs a state, or
 * where parts make sense only inside one another. The names of colours and text styles are taken
 * from the configuration once, when the module loads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Body } from '@/ui/kit/Body';
import { Card } from '@/ui/kit/Card';
import { ContentWrapper } from '@/ui/kit/ContentWrapper';
import { CornerTag } from '@/ui/kit/CornerTag';
import { CountdownTimer } from '@/ui/kit/CountdownTimer';
import { ConfigProvider } from '@/ui/kit/config/ConfigProvider';
import { COLORS } from '@/ui/kit/config/colors';
import { TYPO_VARIANT_NAMES } from '@/ui/kit/config/typography';
import { Icon } from '@/ui/kit/Icon';
import { Indicator } from '@/ui/kit/Indicator';
import { InlineSelectItem } from '@/ui/kit/InlineSelectItem';
import { Input } from '@/ui/kit/Input';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { Space } from '@/ui/kit/Space';
import { Spin } from '@/ui/kit/Spin';
import { ThemeProvider } from '@/ui/kit/ThemeProvider';
import { Triangle } from '@/ui/kit/Triangle';
import { VText } from '@/ui/kit/VText';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem } from '../samples';

/**
 * Taken from the palette itself, so a new colour joins each table below that lists colour names.
 */
const COLOUR_NAMES = Object.keys(COLORS);
const VARIANTS = Object.keys(TYPO_VARIANT_NAMES);
/**
 * With "as const" the entries keep their literal types, so what the control returns fits the size
 * of Space; as a plain array they would widen to string. The same list fills the table of props.
 */
const UNITS = ['0x', '1x', '2x', '4x', '8x', '12x', '24x', '48x'] as const;

/**
 * The plainPage calls run while this array is being built, so their sample texts and child
 * elements are made once, at load, and not on each render. The starting values may hold props that
 * the table leaves out, such as the children of Card. CountdownTimer is given 900 seconds, which
 * is 15 minutes.
 */
export const kitParts: CatalogueGroup = {
  name: 'Kit: parts',
  pages: [
    plainPage(
      'Kit VText',
      VText,
      {
        type: ['String', VARIANTS],
        color: ['String', COLOUR_NAMES],
        bold: 'Boolean',
        italic: 'Boolean',
        underline: 'Boolean',
        align: ['String', ['left', 'center', 'right']],
        transform: ['String', ['uppercase', 'capitalize', 'lowercase']],
        title: 'Node',
        numberOfLines: 'Number',
        selectable: 'Boolean',
        onPress: 'Function',
      },
      { type: 'l2', title: getLorem(true), selectable: true },
    ),
    plainPage(
      'Kit LandingTitle',
      LandingTitle,
      { color: ['String', COLOUR_NAMES], align: ['String', ['left', 'center', 'right']] },
      { children: 'Buy and sell coins from people near you' },
    ),
    plainPage(
      'Kit Icon',
      Icon,
      { name: 'String', size: 'Number', color: ['String', COLOUR_NAMES] },
      { name: 'circle-info', size: 24, color: 'text800' },
    ),
    plainPage(
      'Kit Card',
      Card,
      { size: ['String', ['xxs', 'xs', 'sm', 'md', 'lg', 'xl', 'xxl']], style: 'Object' },
      { size: 'md', children: <VText>{getLorem()}</VText> },
    ),
    plainPage(
      'Input',
      Input,
      {
        label: 'Node',
        placeholder: 'String',
        size: ['String', ['sm', 'md', 'lg']],
        info: 'Node',
        error: 'Node',
        left: 'Node',
        right: 'Node',
        disabled: 'Boolean',
        onChangeText: 'Function',
        onPressInfo: 'Function',
      },
      {
        label: 'Name of the account',
        placeholder: 'NGUYEN THI LINH',
        size: 'md',
        info: 'As your bank writes it',
        error: '',
      },
    ),
    {
      name: 'Space',
      props: { size: ['String', UNITS], horizontal: 'Boolean', align: 'String' },
      useExample({ select, toggle }) {
        // Read once because the View and the Space must agree on the direction. In a row the gap
        // has to be a width and in a column a height; if only one of them changed, the two words
        // would not move apart as expected.
        const horizontal = toggle('horizontal');
        return (
          <View style={{ flexDirection: horizontal ? 'row' : 'column' }}>
            <VText>One</VText>
            <Space size={select('size', UNITS, '4x')} horizontal={horizontal} />
            <VText>Two</VText>
          </View>
        );
      },
    },
    plainPage(
      'Spin',
      Spin,
      { size: ['String', ['small', 'large']], color: 'String' },
      { size: 'small', color: COLORS.primaryA },
    ),
    plainPage(
      'AlertSection',
      AlertSection,
      { type: ['String', ['warning', 'info', 'error']], content: 'Node', hideIcon: 'Boolean', hideCloseBtn: 'Boolean' },
      { type: 'warning', content: getLorem() },
    ),
    plainPage(
      'PressableComponent',
      PressableComponent,
      { hoverEffect: 'Boolean', style: 'Object', onPress: 'Function' },
      { hoverEffect: true, style: { padding: 16 }, children: <VText>{getLorem()}</VText> },
    ),
    plainPage(
      'Kit CountdownTimer',
      CountdownTimer,
      { time: ['Number', 'seconds'], isCountUp: 'Boolean', autoStart: 'Boolean' },
      { time: 900, autoStart: true },
    ),
    {
      name: 'Marks',
      props: {
        CornerTag: { color: ['String', COLOUR_NAMES], width: 'Number', height: 'Number' },
        Triangle: { position: ['String', ['top', 'right', 'bottom', 'left']], color: 'String', marginLeft: 'Number' },
        Indicator: { indicatorQuantity: 'Number', activeIndex: 'Number', onChangeIndicator: 'Function' },
        InlineSelectItem: { label: 'Node', selected: 'Boolean', disabled: 'Boolean', onPress: 'Function' },
      },
      // Puts four small marks on one page, each with the surroundings it needs. The 48 high View
      // sets aside room for the corner tag, which starts at 24 by 22. The radiogroup role sits on
      // a wrapper because the item is shown here without a select around it. Whether that item is
      // selected comes from a toggle, not from a press.
      useExample({ select, number, toggle }) {
        // Closes the loop for Indicator: it reports an index through onChangeIndicator, setPage
        // stores it, and the next render passes it back as activeIndex. Without this state the
        // active mark would stay where it began.
        const [page, setPage] = useState(0);
        return (
          <View style={{ gap: 24 }}>
            <View style={{ height: 48 }}>
              <CornerTag width={number('width', 24)} height={number('height', 22)} />
            </View>
            <Triangle position={select('position', ['top', 'right', 'bottom', 'left'], 'top')} />
            <Indicator
              indicatorQuantity={number('indicatorQuantity', 4)}
              activeIndex={page}
              onChangeIndicator={setPage}
            />
            <View role="radiogroup">
              <InlineSelectItem label="15 minutes" selected={toggle('selected', true)} disabled={toggle('disabled')} />
            </View>
          </View>
        );
      },
    },
    {
      name: 'Insides of modals',
      props: {
        Body: { scroll: 'Boolean', fixedHeight: 'Boolean', style: 'Object' },
        ContentWrapper: { centered: 'Boolean', overflow: ['String', ['visible']] },
      },
      // The fixed height of 200 gives the content a limit, without which there would be nothing to
      // scroll against. Body goes inside ContentWrapper, and each has its own toggles. The
      // undefined in the list for overflow stands for leaving the prop out, since 'visible' is its
      // only named value.
      useExample: ({ toggle, select }) => (
        <View style={{ height: 200 }}>
          <ContentWrapper centered={toggle('centered', true)} overflow={select('overflow', [undefined, 'visible'])}>
            <Body scroll={toggle('scroll', true)} fixedHeight={toggle('fixedHeight')}>
              <VText>{getLorem(true)}</VText>
              <Space size="2x" />
              <Input label="Reason" />
            </Body>
          </ContentWrapper>
        </View>
      ),
    },
    {
      name: 'ConfigProvider',
      description: 'Another look for everything below it; ThemeProvider gives a part the usual one again.',
      props: { ConfigProvider: { colors: 'Object', stepper: 'Object' }, ThemeProvider: { children: 'Node' } },
      // The palette is copied before primaryA is replaced, so the other colours stay present and
      // COLORS itself does not change. Both texts ask for the same colour name, so a difference
      // between them can come only from the nearest provider. If the control is set to 'red', for
      // example, the first line turns red and the second keeps the usual colour.
      useExample: ({ text }) => (
        <ConfigProvider colors={{ ...COLORS, primaryA: text('colors.primaryA', COLORS.green500) }}>
          <VText color="primaryA">In the colour of this part</VText>
          <ThemeProvider>
            <VText color="primaryA">In the usual one</VText>
          </ThemeProvider>
        </ConfigProvider>
      ),
    },
  ],
};
