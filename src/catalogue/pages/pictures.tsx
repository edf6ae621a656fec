/*
 * Builds the catalogue pages for pictures, bars and gradients, as plain data objects that pair a
 * table of prop types with a live example. An example is handed helpers such as text, select and
 * toggle; it calls them with a control name, often with a starting value, and passes what they
 * return straight into the component. Where no such wiring is needed, plainPage takes the
 * component, its prop table and fixed starting values instead. The prop tables are for reading and
 * may list more than the example lets one change.
 */
import { COLORS } from '@/ui/base/palette';
import { Col } from '@/ui/classic/Col';
import { Frame } from '@/ui/classic/Frame';
import { HtmlView } from '@/ui/classic/HtmlView';
import { BG_SHAPES, Icon, type IconProps, ROTATIONS } from '@/ui/classic/Icon';
import { IconWithText, SPACINGS } from '@/ui/classic/IconWithText';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { LinearGradientView } from '@/ui/classic/LinearGradientView';
import { PlainText } from '@/ui/classic/PlainText';
import { SIZES as PROGRESS_SIZES, ProgressBar } from '@/ui/classic/ProgressBar';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { Video } from '@/ui/classic/Video';
import type { CataloguePage } from '../page';
import { plainPage } from '../plainPage';
import { LENGTHS, SAMPLE_PICTURE, SAMPLE_VIDEO } from '../samples';

export const iconPage: CataloguePage = {
  name: 'Icon',
  props: {
    testID: 'String',
    icon: ['String', 'For available icons, please refer to SVG/Icons.'],
    size: 'Number',
    color: ['String', COLORS],
    bgShape: ['String', BG_SHAPES],
    bgColor: ['String', COLORS],
    rotate: ['Number', ROTATIONS],
    onClick: 'Function',
  },
  // The empty string is put before the real options so that a shape, colour or rotation can also
  // be left unchosen. It widens the type beyond what Icon declares, hence the casts on bgColor and
  // rotate; they act on types only and convert nothing at run time.
  useExample: ({ text, number, select, handler }) => (
    <Icon
      icon={text('icon', 'star')}
      size={number('size', 16)}
      color={select('color', COLORS, 'secondary')}
      bgShape={select('bgShape', ['', ...BG_SHAPES])}
      bgColor={select('bgColor', ['', ...COLORS], '') as IconProps['bgColor']}
      rotate={select('rotate', ['', ...ROTATIONS]) as IconProps['rotate']}
      onClick={handler('onClick')}
    />
  ),
};

export const iconWithTextPage: CataloguePage = {
  name: 'IconWithText',
  props: {
    testID: 'String',
    onClick: 'Function',
    children: 'Node',
    spacing: ['String', SPACINGS],
    reverse: 'Boolean',
    icon: 'String',
    iconProps: 'Object',
  },
  // The children come from sample, which picks a text from LENGTHS by key, here ShortString, so
  // the spacing can be tried with texts of other lengths. iconProps stands in the table but has no
  // control here.
  useExample: ({ handler, sample, select, toggle, text }) => (
    <IconWithText
      onClick={handler('onClick')}
      spacing={select('spacing', SPACINGS, 'sm')}
      reverse={toggle('reverse')}
      icon={text('icon', 'star')}
    >
      {sample('children type', LENGTHS, 'ShortString')}
    </IconWithText>
  ),
};

/**
 * The casts only satisfy a type that expects percentages: at run time the values stay '100' and
 * '75', without a percent sign, which keeps a ratio of 4 to 3.
 */
export const imageSvgPage = plainPage(
  'ImageSVG',
  ImageSVG,
  { icon: 'String', width: 'String|Number', height: 'String|Number' },
  { icon: 'support-chat', width: '100' as '100%', height: '75' as '75%' },
);

export const imagePage: CataloguePage = {
  name: 'VImage',
  props: { testID: 'String', src: 'String|Number', label: 'String', hasBorder: 'Boolean', lazyload: 'Boolean' },
  // The Frame caps the width at 300, so a large picture address typed into the control can't
  // spread over the page.
  useExample: ({ text, toggle }) => (
    <Frame maxWidth={300}>
      <VImage
        src={text('src', SAMPLE_PICTURE)}
        label={text('label', 'Label')}
        hasBorder={toggle('hasBorder')}
        lazyload={toggle('lazyload', true)}
      />
    </Frame>
  ),
};

export const gradientPage: CataloguePage = {
  name: 'LinearGradientView',
  description: 'Use this component as the View with linear gradient background.',
  props: {
    testID: 'String',
    children: 'Node',
    style: 'Object',
    colors: 'ArrayOfString',
    locations: 'ArrayOfNumber',
    angle: 'Number',
  },
  // Only the angle can be changed, starting at 0. colors and locations are not passed, so the
  // gradient drawn is the one the component makes without them. The white lines give it children
  // to lie behind.
  useExample: ({ number }) => (
    <LinearGradientView angle={number('angle', 0)}>
      <PlainText color="white">1</PlainText>
      <PlainText color="white">2</PlainText>
      <PlainText color="white">3</PlainText>
    </LinearGradientView>
  ),
};

export const progressPage: CataloguePage = {
  name: 'ProgressBar',
  props: {
    testID: 'String',
    children: 'Node',
    value: 'Number',
    size: ['String', PROGRESS_SIZES],
    color: ['String', COLORS],
    bgColor: ['String', COLORS],
    roundCorners: 'Boolean',
  },
  // Keep the helper calls unconditional, outside any branch, so that the same controls are asked
  // for on every render.
  useExample({ toggle, number, select }) {
    const hasChildren = toggle('has children', true);
    // Read once into a variable because it feeds both the bar and its label: 30 fills the bar by
    // 30 and prints "30/100". The 100 in the label is fixed text, so it must be changed by hand if
    // the scale ever differs.
    const value = number('value', 30);
    return (
      <ProgressBar
        value={value}
        size={select('size', PROGRESS_SIZES, 'sm')}
        color={select('color', COLORS, 'primaryA')}
        bgColor={select('bgColor', COLORS, 'gray100')}
        roundCorners={toggle('roundCorners', true)}
      >
        {hasChildren && <PlainText align="center">{`${value}/100`}</PlainText>}
      </ProgressBar>
    );
  },
};

/**
 * The column numbers fall from 8 to 6 to 4 as the screen gets wider, so the video takes a smaller
 * share of a large screen.
 */
export const videoPage: CataloguePage = {
  name: 'Video',
  props: { url: 'String', lang: 'String' },
  useExample: ({ text }) => (
    <Row>
      <Col xs={8} md={6} lg={4}>
        <Video url={text('url', SAMPLE_VIDEO)} lang={text('lang', 'en')} />
      </Col>
    </Row>
  ),
};

export const htmlPage: CataloguePage = {
  name: 'HtmlView',
  description: 'Draws an HTML text with the app’s own elements.',
  props: { testID: 'String', htmlString: 'String' },
  // JSX decodes entities in attribute strings, so HtmlView gets real double quotes around the
  // quoted word, not &quot;. Written bare they would end the attribute, which is also why the href
  // inside uses single quotes. There are no controls here: the text is fixed.
  useExample: () => (
    <HtmlView htmlString="<h2>HOW A TRADE WORKS</h2><br/><p>Read about &quot;escrow&quot; at <a href='https://vantorix.com'>https://vantorix.com</a></p>" />
  ),
};
