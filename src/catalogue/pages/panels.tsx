/*
 * Assembles the catalogue group for boxes, sections, spacing lists and positioned or scrolling
 * areas. Components that a set of starting props can show go through `plainPage`; those that need
 * several children or computed content have a `useExample` that reads the controls and returns the
 * tree. The option lists at the top are shared between the prop tables and the selects, so a value
 * added there appears in both. These examples hold no React state of their own, and what they draw
 * follows from the controls.
 */
import { View } from 'react-native';
import { itemSpacingMap } from '@/ui/base/itemSpacing';
import { COLORS } from '@/ui/base/palette';
import type { SpacingName } from '@/ui/base/props';
import { VView } from '@/ui/base/VView';
import { Absolute } from '@/ui/classic/Absolute';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { Banner } from '@/ui/classic/Banner';
import { BOX_SIZES, Box } from '@/ui/classic/Box';
import { Card } from '@/ui/classic/Card';
import { Frame } from '@/ui/classic/Frame';
import { Hr } from '@/ui/classic/Hr';
import { InfoBlockWithLeftIcon } from '@/ui/classic/InfoBlockWithLeftIcon';
import { LeftIndent } from '@/ui/classic/LeftIndent';
import { Overflow } from '@/ui/classic/Overflow';
import { PlainText } from '@/ui/classic/PlainText';
import { ResponsiveInlineList } from '@/ui/classic/ResponsiveInlineList';
import { RowWithThickLeftBorder } from '@/ui/classic/RowWithThickLeftBorder';
import { Section } from '@/ui/classic/Section';
import { TwoColCompact } from '@/ui/classic/TwoColCompact';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VerticalNavigation } from '@/ui/classic/VerticalNavigation';
import { VLazyLoad } from '@/ui/classic/VLazyLoad';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem } from '../samples';

/**
 * Taken from the spacing map itself, so a spacing added there turns up in the tables and selects
 * without an edit here. `Object.keys` is typed as returning plain strings, and the cast restores
 * the narrower names.
 */
const SPACINGS = Object.keys(itemSpacingMap) as SpacingName[];
const BREAKPOINTS = ['xs', 'sm', 'md', 'lg', 'xl'] as const;
/**
 * Covers the cross axis, for `alignItems`. The list below is for the main axis, where
 * 'space-between' makes sense and 'stretch' and 'baseline' are not offered.
 */
const ALIGNED = ['flex-start', 'center', 'flex-end', 'stretch', 'baseline'] as const;
const JUSTIFIED = ['flex-start', 'center', 'flex-end', 'space-between'] as const;

/**
 * The `plainPage` arguments are the name, the component, the prop table and the starting props.
 * Those calls run when the module loads, so their `getLorem()` text is fixed from then on, whereas
 * a `useExample` asks for its text each time it is drawn.
 */
export const panels: CatalogueGroup = {
  name: 'Panels and lists',
  pages: [
    plainPage(
      'Box',
      Box,
      {
        variant: ['String', COLORS],
        size: ['String', Object.keys(BOX_SIZES)],
        borderColor: ['String', COLORS],
        noBorder: 'Boolean',
        roundCorners: 'Boolean',
        shadowSize: ['String', ['md']],
        hoverColor: ['String', COLORS],
        onClick: 'Function',
      },
      { variant: 'white', size: 'md', borderColor: 'gray200', roundCorners: true, children: getLorem() },
    ),
    plainPage(
      'Card',
      Card,
      { header: 'Node', variant: ['String', ['secondary']], noBodyPadding: 'Boolean' },
      { header: 'Transfer to', children: getLorem() },
    ),
    plainPage('RowWithThickLeftBorder', RowWithThickLeftBorder, { onClick: 'Function' }, { children: getLorem() }),
    plainPage(
      'Section',
      Section,
      {
        size: ['String', ['sm', 'md', 'lg', 'xl']],
        containerType: ['String', ['compact', 'normal']],
        negative: 'Boolean',
        backgroundImage: 'String',
        head: 'Node',
        desc: 'Node',
      },
      {
        size: 'lg',
        containerType: 'normal',
        negative: true,
        head: 'Buy Bitcoin from people near you',
        desc: getLorem(),
        children: getLorem(true),
      },
    ),
    plainPage(
      'Banner',
      Banner,
      { backgroundImgs: 'Node', isNoVerticalPadding: 'Boolean', bgColor: ['String', COLORS] },
      { bgColor: 'violet', children: <PlainText color="white">{getLorem()}</PlainText> },
    ),
    plainPage(
      'InfoBlockWithLeftIcon',
      InfoBlockWithLeftIcon,
      { iconProps: 'Object', title: 'Node', mainInfo: 'Node', extraInfo: 'Node', isCoin: 'Boolean' },
      {
        iconProps: { icon: 'btc' },
        title: '0.00302078 BTC',
        mainInfo: 'on the way to you',
        extraInfo: getLorem(),
        isCoin: true,
      },
    ),
    plainPage('Hr', Hr, { size: ['String', ['none', 'xs', 'sm', 'md']], opaque: 'Boolean' }, { size: 'md' }),
    plainPage('LeftIndent', LeftIndent, { size: ['String', ['md', 'sm', 'xs']] }, { size: 'md', children: getLorem() }),
    {
      name: 'VerticalLayout',
      props: { itemSpacing: ['String', SPACINGS], alignItems: ['String', ALIGNED], reverse: 'Boolean' },
      // Compares two ways of leaving a child out. Switching off 'has second' puts `false` in the
      // children, which React does not draw, while 'Item.hidden' keeps the item as a child and
      // hides it by a prop. The spacing between the remaining boxes should be looked at in both
      // cases. `alignItems` is given no starting choice, unlike `itemSpacing`, which starts at
      // 'md'.
      useExample: ({ select, toggle }) => (
        <VerticalLayout
          itemSpacing={select('itemSpacing', SPACINGS, 'md')}
          alignItems={select('alignItems', ALIGNED)}
          reverse={toggle('reverse')}
        >
          <Box>First</Box>
          {toggle('has second', true) && <Box>Second</Box>}
          <VerticalLayout.Item hidden={toggle('Item.hidden')}>
            <Box>Third, as an item</Box>
          </VerticalLayout.Item>
        </VerticalLayout>
      ),
    },
    {
      name: 'AutoStackedInlineList',
      props: {
        itemSpacing: ['String', SPACINGS],
        breakpoint: ['String', BREAKPOINTS],
        alignItems: ['String', ALIGNED],
        justifyContent: ['String', JUSTIFIED],
      },
      // The first item may grow and the second is told not to shrink, so a long text beside a
      // short one shows who gives way. Turning off 'Item.grow' leaves the first at the width of
      // its content, as far as the list allows. The breakpoint control moves the window width at
      // which the two change from a row to a stack.
      useExample: ({ select, toggle }) => (
        <AutoStackedInlineList
          itemSpacing={select('itemSpacing', SPACINGS, 'md')}
          breakpoint={select('breakpoint', BREAKPOINTS, 'md')}
          alignItems={select('alignItems', ALIGNED)}
          justifyContent={select('justifyContent', JUSTIFIED)}
        >
          <AutoStackedInlineList.Item grow={toggle('Item.grow', true)}>
            <Box>takes the free width, and stands above the other in a narrow window</Box>
          </AutoStackedInlineList.Item>
          <AutoStackedInlineList.Item shrink={false}>
            <Box>keeps its own</Box>
          </AutoStackedInlineList.Item>
        </AutoStackedInlineList>
      ),
    },
    {
      name: 'Wrapping lists',
      props: {
        AutoWrappedInlineList: {
          itemHorizontalSpacing: ['String', SPACINGS],
          itemVerticalSpacing: ['String', SPACINGS],
        },
        ResponsiveInlineList: { itemSpacing: ['String', SPACINGS] },
      },
      useExample({ select }) {
        // Names of different lengths make the lines break at uneven places, and the accented one
        // shows letters with marks above them. They are used as keys below, so a repeated name
        // would clash.
        const names = ['Vietcombank', 'Techcombank', 'MoMo', 'Đông Á Bank', 'Agribank', 'ZaloPay'];
        // One array of elements is placed in both lists. React allows this, since elements are
        // mere descriptions and keys need to be unique among siblings alone.
        const items = names.map(name => <Box key={name}>{name}</Box>);
        // The spacing controls are separate: the first list takes horizontal and vertical gaps on
        // their own, while the second has one value for both. Feeding them the same items makes
        // the difference in wrapping visible.
        return (
          <VerticalLayout itemSpacing="xl">
            <AutoWrappedInlineList
              itemHorizontalSpacing={select('itemHorizontalSpacing', SPACINGS, 'sm')}
              itemVerticalSpacing={select('itemVerticalSpacing', SPACINGS, 'sm')}
            >
              {items}
            </AutoWrappedInlineList>
            <ResponsiveInlineList itemSpacing={select('itemSpacing', SPACINGS, 'xs')}>{items}</ResponsiveInlineList>
          </VerticalLayout>
        );
      },
    },
    {
      name: 'TwoColCompact',
      props: { leftCol: 'Node', rightCol: 'Node' },
      // Both columns start filled. A switch that is off passes `false` in place of the node, so
      // the four combinations show what the layout does with a left column alone, a right column
      // alone, or neither.
      useExample: ({ toggle }) => (
        <TwoColCompact
          leftCol={
            toggle('has leftCol', true) && (
              <VButton variant="tertiary" outline block>
                No
              </VButton>
            )
          }
          rightCol={toggle('has rightCol', true) && <VButton block>Yes</VButton>}
        />
      ),
    },
    {
      name: 'VView',
      description: 'The same in both families.',
      props: {
        flexDirection: ['String', ['row', 'column']],
        alignItems: ['String', ALIGNED],
        justifyContent: ['String', JUSTIFIED],
        display: ['String', ['flex', 'none']],
        onClick: 'Function',
      },
      // The two texts differ in size, 24 against the default, because with equal heights the
      // choices of `alignItems` would look alike in a row. `justifyContent` starts at
      // 'space-between', which pushes the texts to opposite ends; `alignItems` and `display` have
      // no starting choice. Picking 'none' for `display` makes the whole example disappear.
      useExample: ({ select, handler }) => (
        <VView
          flexDirection={select('flexDirection', ['row', 'column'], 'row')}
          alignItems={select('alignItems', ALIGNED)}
          justifyContent={select('justifyContent', JUSTIFIED, 'space-between')}
          display={select('display', ['flex', 'none'])}
          onClick={handler('onClick')}
        >
          <PlainText size={24}>One</PlainText>
          <PlainText>Two</PlainText>
        </VView>
      ),
    },
    {
      name: 'Frame and Absolute',
      props: {
        Frame: { maxWidth: 'String|Number', maxHeight: 'Number' },
        Absolute: { top: 'String|Number', right: 'String|Number', zIndex: 'Number', marginTop: 'Number' },
      },
      // The long text in a large box is there to press against the frame's limits of 300 by 120,
      // and lowering either number shows what happens to the overflow. Absolute is a sibling of
      // the box rather than its child, so the corner text is positioned independently of the box's
      // padding.
      useExample: ({ number }) => (
        <Frame maxWidth={number('maxWidth', 300)} maxHeight={number('maxHeight', 120)}>
          <Box variant="violet50" size="xxl">
            {getLorem(true)}
          </Box>
          <Absolute top={number('top', 8)} right={number('right', 8)}>
            <PlainText bold>in the corner</PlainText>
          </Absolute>
        </Frame>
      ),
    },
    {
      name: 'Overflow and VLazyLoad',
      description: 'A window on something that grows, and rows that are drawn once they come into view.',
      props: {
        Overflow: { size: ['String', ['sm', 'md', 'lg']], children: 'Node' },
        VLazyLoad: { height: 'Number', once: 'Boolean', children: 'Node' },
      },
      // `Array.from` turns the 'rows' number into that many entries, and 0 gives an empty window.
      // Keys are the zero-based index while the text counts from 1, so 20 rows read "Message 1" to
      // "Message 20". Raising the number to 30 keeps the first 20 keys, so React leaves those rows
      // mounted and adds the rest. VLazyLoad receives a height so that a row whose content has not
      // been drawn can still take up room; with no room taken, all rows would count as in view at
      // once.
      useExample: ({ select, toggle, number }) => (
        <Overflow size={select('size', ['sm', 'md', 'lg'] as const, 'sm')}>
          <View>
            {Array.from({ length: number('rows', 20) }, (_, row) => (
              <VLazyLoad key={row} height={48} once={toggle('once')}>
                <Box>{`Message ${row + 1}`}</Box>
              </VLazyLoad>
            ))}
          </View>
        </Overflow>
      ),
    },
    {
      name: 'VerticalNavigation',
      props: {
        menuCol: 'Number',
        Menu: 'Function',
        renderMainContent: 'Function',
        initialPayload: 'Object',
        disableBack: 'Boolean',
        onBack: 'Function',
      },
      // The menu is a plain box with nothing to press, so the payload switch is what supplies a
      // value here: 'btc' when on, undefined when off. `renderMainContent` puts whatever it
      // receives into a template string, so 'btc' reads "What was chosen: btc", and an undefined
      // value would appear as the word "undefined" rather than as blank space.
      useExample: ({ toggle, number, handler }) => (
        <VerticalNavigation
          menuCol={number('menuCol', 4)}
          initialPayload={toggle('has initialPayload', true) ? 'btc' : undefined}
          disableBack={toggle('disableBack')}
          onBack={handler('onBack')}
          Menu={() => <Box>The menu</Box>}
          renderMainContent={chosen => <Box>{`What was chosen: ${chosen}`}</Box>}
        />
      ),
    },
  ],
};
