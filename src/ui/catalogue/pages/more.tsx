/*
 * Builds the "Texts and panels" group as plain data: a page has a name, a table of props and a
 * `useExample` that returns the live sample. The table is either flat or grouped by component
 * name, and a pair such as `['String', ['sm', 'md', 'lg']]` adds the allowed choices to the type.
 * The table and the sample are not tied to each other, so a changed prop has to be edited in both.
 * Examples take the controls they need (`toggle`, `number`, `select`, `handler`, `action`) from
 * their argument and pass the results on as props, while the filler words come from `getLorem`.
 */
import { View } from 'react-native';
import { Banner } from '../../atoms/Banner';
import { CardAccordion } from '../../atoms/CardAccordion';
import { HeaderButton } from '../../atoms/HeaderButton';
import { Hr } from '../../atoms/Hr';
import { InfoBlockWithLeftIcon } from '../../atoms/InfoBlockWithLeftIcon';
import { LeftIndent } from '../../atoms/LeftIndent';
import { NumberedAccordion } from '../../atoms/NumberedAccordion';
import { OrderedList } from '../../atoms/OrderedList';
import { SEOTitle } from '../../atoms/SEOTitle';
import { Tag } from '../../atoms/Tag';
import { TwoColCompact } from '../../atoms/TwoColCompact';
import { TwoOverlappedIcons } from '../../atoms/TwoOverlappedIcons';
import { VCarousel } from '../../atoms/VCarousel';
import { VerticalNavigation } from '../../atoms/VerticalNavigation';
import { AreaLineChart } from '../../components/AreaLineChart';
import { AutoStackedInlineList } from '../../components/AutoStackedInlineList';
import { Box } from '../../components/Box';
import { Card } from '../../components/Card';
import { CountryLabel } from '../../components/CountryLabel';
import { FieldLabel } from '../../components/FieldLabel';
import { H1 } from '../../components/H1';
import { H2 } from '../../components/H2';
import { H3 } from '../../components/H3';
import { Heading } from '../../components/Heading';
import { Help } from '../../components/Help';
import { RowWithThickLeftBorder } from '../../components/RowWithThickLeftBorder';
import { Section } from '../../components/Section';
import { VButton } from '../../components/VButton';
import { VerticalLayout } from '../../components/VerticalLayout';
import { VText } from '../../components/VText';
import type { CatalogueGroup } from '../page';
import { getLorem } from '../samples';

/**
 * The values rise from 30 to 48 with small setbacks, so the chart has both a trend and dips to
 * draw. Their order is the order of the points.
 */
const PRICES = [31, 30, 33, 32, 35, 38, 36, 37, 41, 40, 43, 42, 46, 44, 48];

export const more: CatalogueGroup = {
  name: 'Texts and panels',
  pages: [
    {
      name: 'VText',
      props: { size: 'Number', color: 'String', bold: 'Boolean', clampLines: 'Number', align: 'String' },
      // The `clampLines` switch yields a boolean but the component wants a count, so on becomes 1
      // line and off becomes undefined, as if the prop were left out. The long paragraph gives the
      // clamp something to cut. Keep the nested VText on the same line as `getLorem(true)`: JSX
      // drops white space that contains a line break, and the two sentences would run together.
      useExample: ({ number, toggle }) => (
        <VText
          size={number('size', 14)}
          bold={toggle('bold')}
          italic={toggle('italic')}
          underline={toggle('underline')}
          clampLines={toggle('clampLines') ? 1 : undefined}
        >
          {getLorem(true)} <VText bold>A part of it may stand out.</VText>
        </VText>
      ),
    },
    {
      name: 'Headings',
      props: { H1: { bold: 'Boolean', align: 'String' }, Heading: { tag: 'String', styleTag: 'String' } },
      // This sample reads no controls, so it is the same on each render. `Heading` gets a `tag`
      // and a `styleTag` that differ on purpose, h2 against h4, because equal values would not
      // show that the two are set apart from each other.
      useExample: () => (
        <VerticalLayout>
          <H1>Buy Bitcoin with dong</H1>
          <H2>Buy Bitcoin with dong</H2>
          <H3>Buy Bitcoin with dong</H3>
          <Heading tag="h2" styleTag="h4">
            Second in the outline, fourth in its look
          </Heading>
          <SEOTitle>The title that search engines read</SEOTitle>
          <FieldLabel label="Amount" colon required help="in dong" />
          <Help help="You can change this later." showHelpIcon />
        </VerticalLayout>
      ),
    },
    {
      name: 'Panels',
      props: {
        Box: { variant: 'String', size: 'String', noBorder: 'Boolean', hoverColor: 'String', onClick: 'Function' },
        Card: { header: 'Node', variant: 'String' },
      },
      // Box and RowWithThickLeftBorder both ask for a handler under the name `onClick`, so they
      // share one name among the controls. The text on the violet Box is set to white explicitly,
      // to stay readable on the dark background. The two Cards have the same header and words,
      // which leaves `variant` as the only difference to compare.
      useExample: ({ handler }) => (
        <VerticalLayout>
          <Box onClick={handler('onClick')} hoverColor="violet40">
            {getLorem()}
          </Box>
          <Box variant="violet" noBorder shadowSize="md">
            <VText color="white">{getLorem()}</VText>
          </Box>
          <Card header="Transfer to">{getLorem()}</Card>
          <Card header="Transfer to" variant="secondary">
            {getLorem()}
          </Card>
          <RowWithThickLeftBorder onClick={handler('onClick')}>{getLorem()}</RowWithThickLeftBorder>
          <Hr size="sm" />
          <LeftIndent size="sm">{getLorem()}</LeftIndent>
        </VerticalLayout>
      ),
    },
    {
      name: 'Section',
      props: { size: 'String', containerType: 'String', negative: 'Boolean', head: 'Node', desc: 'Node' },
      // The `negative` switch goes to the Section alone; the Banner below it has fixed props and
      // does not follow the control.
      useExample: ({ toggle }) => (
        <View style={{ gap: 16 }}>
          <Section
            negative={toggle('negative', true)}
            head="Buy Bitcoin from people near you"
            desc={getLorem()}
            size="lg"
          >
            <VText align="center">{getLorem(true)}</VText>
          </Section>
          <Banner>
            <VText color="white">{getLorem()}</VText>
          </Banner>
        </View>
      ),
    },
    {
      name: 'Inline lists',
      props: { itemSpacing: 'String', breakpoint: 'String', alignItems: 'String' },
      // The two items show opposite ways to share a row: `grow` lets the first take what is left
      // over, and `shrink={false}` keeps the second from being squeezed by it. TwoColCompact takes
      // its columns as props instead of children, and both buttons are `block` so that they fill
      // their column.
      useExample: () => (
        <VerticalLayout itemSpacing="xl">
          <AutoStackedInlineList breakpoint="md" itemSpacing="md">
            <AutoStackedInlineList.Item grow>
              <Box>takes the free width, and stands above the other on a phone</Box>
            </AutoStackedInlineList.Item>
            <AutoStackedInlineList.Item shrink={false}>
              <Box>keeps its own</Box>
            </AutoStackedInlineList.Item>
          </AutoStackedInlineList>
          <TwoColCompact
            leftCol={
              <VButton variant="tertiary" outline block>
                No
              </VButton>
            }
            rightCol={<VButton block>Yes</VButton>}
          />
        </VerticalLayout>
      ),
    },
    {
      name: 'InfoBlockWithLeftIcon',
      props: { iconProps: 'Object', title: 'Node', mainInfo: 'Node', extraInfo: 'Node', isCoin: 'Boolean' },
      // A block body is used here because one control feeds two props.
      useExample: ({ toggle }) => {
        // Read once, so that the flag and the icon change together: on gives `isCoin` with the
        // icon 'btc', off gives a plain block with 'clock'. Changing only one of them would pair a
        // coin layout with an ordinary icon name, or the reverse.
        const isCoin = toggle('isCoin');
        return (
          <InfoBlockWithLeftIcon
            isCoin={isCoin}
            iconProps={{ icon: isCoin ? 'btc' : 'clock' }}
            title="15 minutes to pay"
            mainInfo="usually 3 minutes"
            extraInfo={getLorem()}
          />
        );
      },
    },
    {
      name: 'Coins and countries',
      props: {
        TwoOverlappedIcons: { leftIcon: 'String', rightIcon: 'String', withUnits: 'Boolean' },
        CountryLabel: { country: 'String' },
      },
      // Coin codes are written in capitals here and the country code in small letters. The chart
      // gets a height but no width.
      useExample: () => (
        <VerticalLayout>
          <TwoOverlappedIcons leftIcon="BTC" rightIcon="USDT" iconSize={32} withUnits />
          <CountryLabel country="vn" />
          <AreaLineChart data={PRICES} height={64} />
        </VerticalLayout>
      ),
    },
    {
      name: 'NumberedAccordion',
      props: {
        items: 'ArrayOfObject',
        multiple: 'Boolean',
        indexSize: ['String', ['sm', 'md', 'lg']],
        hasHoverOpen: 'Boolean',
        hasOffsetContent: 'Boolean',
        defaultActive: 'Number',
        onItemToggle: 'Function',
      },
      // `as const` keeps the sizes as the literals 'sm', 'md' and 'lg' instead of widening them to
      // string, which a prop with a fixed set of sizes needs. The map turns the zero-based array
      // position into the number shown: position 0 becomes 1 for "Choose an offer" and position 2
      // becomes 3 for "Get the coin". `actionButtons` is an array of elements, so its button
      // carries a `key`, as React asks of list members. None of the controls reach the
      // CardAccordion.
      useExample: ({ toggle, select, handler }) => (
        <VerticalLayout itemSpacing="xl">
          <NumberedAccordion
            defaultActive={1}
            multiple={toggle('multiple')}
            hasHoverOpen={toggle('hasHoverOpen')}
            hasOffsetContent={toggle('hasOffsetContent', true)}
            indexSize={select('indexSize', ['sm', 'md', 'lg'] as const, 'md')}
            onItemToggle={handler('onItemToggle')}
            items={['Choose an offer', 'Pay the seller', 'Get the coin'].map((title, index) => ({
              index: index + 1,
              title,
              content: getLorem(true),
            }))}
          />
          <CardAccordion
            title={<VText bold>One card</VText>}
            content={<VText>{getLorem(true)}</VText>}
            actionButtons={[
              <VButton key="edit" size="xs" variant="light">
                Edit
              </VButton>,
            ]}
          />
        </VerticalLayout>
      ),
    },
    {
      name: 'VCarousel',
      props: { data: 'Array', autoplay: 'Boolean', controls: 'Boolean', hasDot: 'Boolean', padding: 'Number' },
      // Slides are passed as `VCarousel.Item` children. They share the height 160 and differ in
      // word and colour, so a change of slide is easy to see without the frame jumping.
      useExample: ({ toggle }) => (
        <VCarousel autoplay={toggle('autoplay')} controls={toggle('controls', true)} hasDot={toggle('hasDot', true)}>
          <VCarousel.Item height={160}>
            <Box variant="violet50">First</Box>
          </VCarousel.Item>
          <VCarousel.Item height={160}>
            <Box variant="green50">Second</Box>
          </VCarousel.Item>
        </VCarousel>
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
      // The control named "has initialPayload" is not itself a prop: it is turned into the payload
      // 'btc' or into undefined, to try a start with and without a choice. The template literal
      // makes text of whatever was chosen, so a payload that is a plain object would read "[object
      // Object]".
      useExample: ({ toggle, handler }) => (
        <VerticalNavigation
          initialPayload={toggle('has initialPayload', true) ? 'btc' : undefined}
          disableBack={toggle('disableBack')}
          onBack={handler('onBack')}
          Menu={() => <Box>The menu</Box>}
          renderMainContent={chosen => <Box>{`What was chosen: ${chosen}`}</Box>}
        />
      ),
    },
    {
      name: 'On websites only',
      props: {
        Tag: { text: 'Node', isRemovable: 'Boolean' },
        OrderedList: { list: 'ArrayOfObject' },
        HeaderButton: { showSkipButton: 'Boolean' },
      },
      // HeaderButton appears twice because going back and skipping are separate set-ups with their
      // own callbacks. The OrderedList entries carry only a title and content; unlike the
      // NumberedAccordion items above, they are given no number.
      useExample: ({ action }) => (
        <VerticalLayout itemSpacing="xl">
          <HeaderButton onBack={action('onBack')} />
          <HeaderButton showSkipButton onSkip={action('onSkip')} />
          <Tag text="Vietnam" isRemovable onRemove={action('onRemove')} />
          <OrderedList
            list={[
              { title: 'Choose an offer', content: getLorem() },
              { title: 'Pay the seller', content: getLorem() },
            ]}
          />
        </VerticalLayout>
      ),
    },
  ],
};
