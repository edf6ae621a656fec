/*
 * Gathers the text components into one group, from single styled texts up to the markup used in
 * translations. Most pages hand a component, a prop table and sample props to plainPage; the
 * headings and the markup have their own examples because they draw several components together.
 * The allowed values for sizes, colours, alignments and transforms come from the shared style
 * modules, so the tables follow those lists when they change.
 */
import { COLORS } from '@/ui/base/palette';
import { TEXT_ALIGNMENTS, TEXT_COLORS, TEXT_SIZES, TEXT_TRANSFORMS } from '@/ui/base/textStyle';
import { FieldLabel } from '@/ui/classic/FieldLabel';
import { H1 } from '@/ui/classic/H1';
import { H2 } from '@/ui/classic/H2';
import { H3 } from '@/ui/classic/H3';
import { Heading } from '@/ui/classic/Heading';
import { Help } from '@/ui/classic/Help';
import { PlainText } from '@/ui/classic/PlainText';
import { SEOTitle } from '@/ui/classic/SEOTitle';
import { UnderlinedTitle } from '@/ui/classic/UnderlinedTitle';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VTextWrapper } from '@/ui/classic/VTextWrapper';
import { Li, Ol, P, Translator, Ul } from '@/ui/markup';
import type { CatalogueGroup, PropItems } from '../page';
import { plainPage } from '../plainPage';
import { getLorem } from '../samples';

/**
 * Used for both tag and styleTag of Heading, which are set separately: the sample is an h2 that
 * looks like an h4.
 */
const TAGS = ['h1', 'h2', 'h3', 'h4'];
/**
 * Only documents the size prop of FieldLabel; the sample props there don't set one.
 */
const LABEL_SIZES = ['xs', 'md', 'lg'];

/**
 * Used twice: as the table for H1, H2 and H3, and as the input to fitting in the example. A prop
 * added here therefore reaches all three headings and must be one that each accepts.
 */
const headingProps: PropItems = {
  align: ['String', TEXT_ALIGNMENTS],
  bold: 'Boolean',
  transform: ['String', TEXT_TRANSFORMS],
};

/**
 * In the VTextWrapper sample the children are an array, so the element in it carries a key; React
 * asks for keys on elements in arrays, not on plain strings. The mix of string and element is the
 * point, as only the string is to take on the wrapper's props.
 */
export const texts: CatalogueGroup = {
  name: 'Texts',
  pages: [
    plainPage(
      'VText',
      PlainText,
      {
        size: ['Number', TEXT_SIZES],
        color: ['String', TEXT_COLORS],
        bold: 'Boolean',
        normalWeight: 'Boolean',
        italic: 'Boolean',
        underline: 'Boolean',
        align: ['String', TEXT_ALIGNMENTS],
        transform: ['String', TEXT_TRANSFORMS],
        clampLines: 'Number',
        onClick: 'Function',
      },
      {
        children: (
          <>
            {getLorem(true)} <PlainText bold>A part of it may stand out.</PlainText>
          </>
        ),
      },
    ),
    plainPage(
      'VTextWrapper',
      VTextWrapper,
      { size: ['Number', TEXT_SIZES], color: ['String', TEXT_COLORS], underline: 'Boolean', textProps: 'Object' },
      {
        children: [
          'Words become a text with these props, ',
          <PlainText key="element">an element stays as it is.</PlainText>,
        ],
      },
    ),
    {
      name: 'Headings',
      props: { H1: headingProps, H2: headingProps, H3: headingProps },
      // One set of props drives all three levels, so they can be compared under the same settings.
      useExample({ fitting }) {
        // Derives the props from the same table that documents them, with bold switched on to
        // start with.
        const props = fitting(headingProps, { bold: true });
        // Level has a capital letter because JSX would take a lower-case name for an HTML tag. The
        // index is enough as a key, since the list is fixed and never reordered.
        return (
          <VerticalLayout>
            {[H1, H2, H3].map((Level, index) => (
              <Level key={index} {...props}>
                Buy Bitcoin with dong
              </Level>
            ))}
          </VerticalLayout>
        );
      },
    },
    plainPage(
      'Heading',
      Heading,
      {
        tag: ['String', TAGS],
        styleTag: ['String', TAGS],
        bold: 'Boolean',
        color: ['String', TEXT_COLORS],
        align: ['String', TEXT_ALIGNMENTS],
        noMarginBottom: 'Boolean',
      },
      { tag: 'h2', styleTag: 'h4', bold: true, children: 'Second in the outline, fourth in its look' },
    ),
    plainPage(
      'SEOTitle',
      SEOTitle,
      { bold: 'Boolean', transform: ['String', TEXT_TRANSFORMS] },
      { bold: true, children: 'The title that search engines read' },
    ),
    plainPage(
      'UnderlinedTitle',
      UnderlinedTitle,
      { text: 'Node', className: 'String' },
      { text: 'The website’s style classes underline it' },
    ),
    plainPage(
      'FieldLabel',
      FieldLabel,
      {
        label: 'Node',
        colon: 'Boolean',
        size: ['String', LABEL_SIZES],
        bold: 'Boolean',
        color: ['String', COLORS],
        required: 'Boolean',
        help: 'Node',
      },
      { label: 'Amount', bold: true, help: 'in dong' },
    ),
    plainPage('Help', Help, { help: 'Node', showHelpIcon: 'Boolean' }, { help: 'You can change this later.' }),
    {
      name: 'Markup',
      description: 'What the translated texts are written with.',
      props: {
        P: { testID: 'String', children: 'Node' },
        Ul: { children: 'Node' },
        Ol: { children: 'Node' },
        Li: { number: 'Number', children: 'Node' },
        Translator: { type: ['String', ['text', 'link']], props: 'Object', children: 'Node' },
      },
      // onPress is handed to Translator whichever type is chosen, so switching between text and
      // link changes nothing but the type.
      useExample({ select, action }) {
        // The same elements go into both the bulleted and the numbered list. That works because
        // React elements are mere descriptions, and each place they are drawn gets its own
        // instance. The step text is the key, so two equal steps would clash.
        const items = ['Choose an offer', 'Pay the seller'].map(step => <Li key={step}>{step}</Li>);
        // The sentence before the link is written as a string in braces to keep its last space;
        // JSX drops plain whitespace at the end of a line, and the link would stick to the colon.
        return (
          <>
            <P>{getLorem(true)}</P>
            <Ul>{items}</Ul>
            <Ol>{items}</Ol>
            <P>
              {'The type says what this is: '}
              <Translator type={select('type', ['text', 'link'], 'link')} props={{ onPress: action('onPress') }}>
                more about it
              </Translator>
            </P>
          </>
        );
      },
    },
  ],
};
