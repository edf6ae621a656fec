/*
 * Defines catalogue pages for components that place or bound other content, along with a
 * label-value pair and a bubble. Pages that need nested children build them in `useExample`, while
 * those that a set of starting props can show are handed to `plainPage`. The examples here keep no
 * state of their own: what they draw follows from the controls passed in.
 */
import { View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { Box } from '@/ui/classic/Box';
import { Bubble } from '@/ui/classic/Bubble';
import { Col } from '@/ui/classic/Col';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { LabelWithValue } from '@/ui/classic/LabelWithValue';
import { PlainText } from '@/ui/classic/PlainText';
import { Row } from '@/ui/classic/Row';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VScrollView } from '@/ui/classic/VScrollView';
import { COLORS } from '@/ui/kit/config/colors';
import type { CataloguePage } from '../page';
import { plainPage } from '../plainPage';

export const containerCompactPage: CataloguePage = {
  name: 'ContainerCompact',
  description: 'A compact container which only takes a half of the normal container on large screens.',
  props: { testID: 'String', children: 'Node' },
  // The titles double as React keys, so they have to stay distinct when a section is added.
  useExample: () => (
    <ContainerCompact>
      <VerticalLayout>
        {['Section 1', 'Section 2', 'Section 3'].map(title => (
          <VerticalLayout.Item key={title}>
            <Box size="lg">
              <PlainText size={24} bold>
                {title}
              </PlainText>
            </Box>
          </VerticalLayout.Item>
        ))}
      </VerticalLayout>
    </ContainerCompact>
  ),
};

/**
 * Gives a grid column a visible, borderless background, so the width that the column takes can be
 * seen. It accepts a string alone, which suits cells that spell out their own column settings.
 */
const Cell = ({ children }: { children: string }) => (
  <Box variant="violet40" noBorder>
    {children}
  </Box>
);

export const gridPage: CataloguePage = {
  name: 'Grid',
  description: 'A page has 12 columns. A column says how many it takes, from a window’s width upwards.',
  props: {
    Container: { testID: 'String', children: 'Node' },
    Row: { verticalSpacing: 'String', noGutter: 'Boolean', alignItems: 'String', justifyContent: 'String' },
    Col: { xs: 'String|Number', sm: 'String|Number', md: 'String|Number', lg: 'String|Number', offsetLg: 'Number' },
  },
  // Widths are meant to add up to 12 per line. From lg upwards the first three columns make 4 + 4
  // + 4 = 12. At md the first two fill a line with 6 + 6 and the third falls back to its xs value
  // of 12, a line of its own. Next come 3 + 3 and a column with `true`, which takes the remaining
  // 6. The last one uses 3 + 6 = 9 and so stands centred.
  useExample: ({ toggle }) => (
    <Container>
      <Row verticalSpacing="lg" noGutter={toggle('noGutter')}>
        <Col xs={12} md={6} lg={4}>
          <Cell>xs 12, md 6, lg 4</Cell>
        </Col>
        <Col xs={12} md={6} lg={4}>
          <Cell>xs 12, md 6, lg 4</Cell>
        </Col>
        <Col xs={12} lg={4}>
          <Cell>xs 12, lg 4</Cell>
        </Col>
        <Col xs={3}>
          <Cell>3</Cell>
        </Col>
        <Col xs={3}>
          <Cell>3</Cell>
        </Col>
        <Col xs={true}>
          <Cell>the rest</Cell>
        </Col>
        <Col xs={6} offsetXs={3}>
          <Cell>6, offset 3</Cell>
        </Col>
      </Row>
    </Container>
  ),
};

export const scrollPage: CataloguePage = {
  name: 'VScrollView',
  props: { testID: 'String', children: 'Node', height: 'Number' },
  useExample({ toggle, number }) {
    // Twenty rows or three let the same scroll view be seen with long and with short content,
    // independently of the height switch below.
    const rows = toggle('has long content', true) ? 20 : 3;
    // With the switch off, `height` is undefined and VScrollView gets no explicit height. With it
    // on, the starting 150 is half of the 300 high outer view, and the two greys show where the
    // content ends.
    const height = toggle('has height') ? number('height', 150) : undefined;
    return (
      <View style={{ width: 300, height: 300, backgroundColor: COLORS.gray100 }}>
        <VScrollView height={height}>
          <View style={{ flexGrow: 1, backgroundColor: COLORS.gray300 }}>
            {Array.from({ length: rows }, (_, row) => (
              <PlainText key={row}>{`I am row ${row}`}</PlainText>
            ))}
          </View>
        </VScrollView>
      </View>
    );
  },
};

export const labelWithValuePage = plainPage(
  'LabelWithValue',
  LabelWithValue,
  { label: 'String', value: 'String' },
  { label: 'label', value: 'value' },
  'Use this component to show label value pair with spacing. The label will be bold with colon.',
);

export const bubblePage = plainPage(
  'Bubble',
  Bubble,
  { testID: 'String', children: 'Node' },
  { children: 'This is some text' },
);
