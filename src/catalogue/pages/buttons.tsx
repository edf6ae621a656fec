/*
 * Describes buttons, links and other things to press, each with a table of props and a live
 * example. An example asks the controls for values by name, with a default where one is needed,
 * and draws the component with the answers, so a changed control shows on the next render. Simpler
 * components go through plainPage, which gets the component, its table and its starting values.
 * The anchor page is exported on its own and stands outside the group.
 */
import { View } from 'react-native';
import { LINK_VARIANTS } from '@/ui/base/linkStyles';
import { COLORS, COLORS_PALETTE } from '@/ui/base/palette';
import { TouchableView } from '@/ui/base/TouchableView';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { Box } from '@/ui/classic/Box';
import { CopiableButton } from '@/ui/classic/CopiableButton';
import { HeaderButton } from '@/ui/classic/HeaderButton';
import { Icon } from '@/ui/classic/Icon';
import { SPACINGS } from '@/ui/classic/IconWithText';
import { Link } from '@/ui/classic/Link';
import { NotScrollTopAnchor } from '@/ui/classic/NotScrollTopAnchor';
import { PlainText } from '@/ui/classic/PlainText';
import { QuickPercentButtons } from '@/ui/classic/QuickPercentButtons';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VSwitch } from '@/ui/classic/VSwitch';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { CatalogueGroup, CataloguePage } from '../page';
import { plainPage } from '../plainPage';

/**
 * Serves twice: as the allowed values in the table and as the list of buttons to draw. The names
 * are also React keys, so each may occur only once.
 */
const VARIANTS = [
  'primary',
  'secondary',
  'tertiary',
  'danger',
  'success',
  'warning',
  'info',
  'light',
  'gray-lighter',
  'gray-dark',
  'transparent',
  'link',
];
/**
 * Without "as const" the entries would widen to string and the exact size names would be lost to
 * the type checker.
 */
const SIZES = ['xs', 'md', 'lg', 'xl'] as const;

/**
 * JSX drops the whitespace around a line break, so the first sentence is a string in braces to
 * keep the space before the link.
 */
export const anchorPage: CataloguePage = {
  name: 'NotScrollTopAnchor',
  description: (
    <>
      {'For something that happens on the page itself. '}
      <ExternalLink href="https://www.w3.org/WAI/ARIA/apg/patterns/link/">When a link, and when a button?</ExternalLink>
    </>
  ),
  props: { testID: 'String', variant: ['String', LINK_VARIANTS], onClick: 'Function' },
  useExample({ select }) {
    const variant = select('variant', LINK_VARIANTS, 'primary');
    // The background follows the variant: 'white' gets a violet box, because white text would
    // vanish on the white box that the other variants get. The empty onClick leaves only the
    // anchor's own behaviour to watch.
    return (
      <Box variant={variant === 'white' ? 'violet' : 'white'}>
        <NotScrollTopAnchor variant={variant} onClick={() => {}}>
          Clicking this will not scroll to the top the page
        </NotScrollTopAnchor>
      </Box>
    );
  },
};

/**
 * The order here is the order in the menu. A page's name is also what is stored or put in the
 * address when it is opened, so after a rename an old link no longer finds its page.
 */
export const buttons: CatalogueGroup = {
  name: 'Buttons and links',
  pages: [
    {
      name: 'VButton',
      props: {
        testID: 'String',
        children: 'Node',
        size: ['String', SIZES],
        variant: ['String', VARIANTS],
        outline: 'Boolean',
        bold: 'Boolean',
        wider: 'Boolean',
        block: 'Boolean',
        fullWidth: 'Boolean',
        align: ['String', ['left', 'center', 'right']],
        icon: 'Node',
        iconRight: 'Boolean',
        disabled: 'Boolean',
        loading: 'Boolean',
        onClick: 'Function',
      },
      // There is no control for the variant, since all of them are drawn side by side. Some props,
      // such as bold, block and align, stand in the table only.
      useExample({ select, toggle, text, handler }) {
        // One set of props for all the buttons, so a control changes them together. The icon is an
        // element when "has icon" is on and false otherwise.
        const props = {
          children: text('children', 'Buy'),
          size: select('size', SIZES, 'lg'),
          outline: toggle('outline'),
          wider: toggle('wider'),
          disabled: toggle('disabled'),
          loading: toggle('loading'),
          icon: toggle('has icon') && <Icon icon="star" size={18} color="gray-dark" />,
          iconRight: toggle('iconRight'),
          onClick: handler('onClick'),
        };
        // The variant is set after the spread and so can't be overridden by the shared props. The
        // name under each button tells which variant it is.
        return (
          <AutoWrappedInlineList itemHorizontalSpacing="md" itemVerticalSpacing="md">
            {VARIANTS.map(variant => (
              <View key={variant} style={{ gap: 4 }}>
                <VButton {...props} variant={variant} />
                <PlainText size={12} color="base-light">
                  {variant}
                </PlainText>
              </View>
            ))}
          </AutoWrappedInlineList>
        );
      },
    },
    {
      name: 'Link',
      props: {
        Link: {
          href: 'String',
          target: 'String',
          variant: ['String', LINK_VARIANTS],
          block: 'Boolean',
          onClick: 'Function',
        },
        ExternalLink: { href: 'String', variant: ['String', LINK_VARIANTS], block: 'Boolean', onClick: 'Function' },
      },
      // The props of this page are two nested tables, so partsOf lists Link and ExternalLink as
      // separate parts, and the example has to draw both.
      useExample({ select, toggle, handler }) {
        // Used for the links and for what surrounds them: 'white' gives a violet box with white
        // text, 'primary' a white box with base text.
        const variant = select('variant', LINK_VARIANTS, 'primary');
        const props = { variant, block: toggle('block'), onClick: handler('onClick') };
        // The first two links share their props but have their own href. The last has no href,
        // which leaves onClick as its only effect, and the button inside it has no handler of its
        // own. The string in braces keeps its trailing space.
        return (
          <Box variant={variant === 'white' ? 'violet' : 'white'}>
            <VerticalLayout>
              <Link {...props} href="/policy-terms">
                The terms of use
              </Link>
              <PlainText color={variant === 'white' ? 'white' : 'base'}>
                {'More about this in '}
                <ExternalLink {...props} href="https://example.com">
                  the guide
                </ExternalLink>
                , which opens beside this page.
              </PlainText>
              <Link {...props}>
                <VButton>A button leaves the press to its link</VButton>
              </Link>
            </VerticalLayout>
          </Box>
        );
      },
    },
    plainPage(
      'CopiableButton',
      CopiableButton,
      { value: 'String', onCopy: 'Function', iconProps: 'Object', buttonProps: 'Object' },
      { value: 'T8K2Q9' },
    ),
    plainPage(
      'QuickPercentButtons',
      QuickPercentButtons,
      { itemSpacing: ['String', SPACINGS], color: ['String', COLORS], onClick: 'Function' },
      { color: 'primary', itemSpacing: 'md' },
    ),
    plainPage(
      'VSwitch',
      VSwitch,
      { value: 'Boolean', disabled: 'Boolean', loading: 'Boolean', onValueChange: 'Function' },
      { accessibilityLabel: 'Only traders online' },
    ),
    plainPage(
      'TouchableView',
      TouchableView,
      { style: 'Object', onPress: 'Function' },
      {
        style: { padding: 16, borderRadius: 4, backgroundColor: COLORS_PALETTE.violet100 },
        children: <PlainText>It darkens under the finger</PlainText>,
      },
    ),
    {
      name: 'Header buttons',
      description: 'Of the website: the phone’s headers bring their own.',
      props: {
        HeaderButton: { showSkipButton: 'Boolean', onBack: 'Function', onSkip: 'Function' },
        HeaderBackButton: { color: 'String', icon: 'String', onClick: 'Function' },
        HeaderSkipButton: { onClick: 'Function' },
      },
      // Mounts HeaderButton alone; the back and skip buttons have their tables but no control of
      // their own here. An arrow function will do, as the example holds no state.
      useExample: ({ toggle, action }) => (
        <HeaderButton showSkipButton={toggle('showSkipButton')} onBack={action('onBack')} onSkip={action('onSkip')} />
      ),
    },
  ],
};
