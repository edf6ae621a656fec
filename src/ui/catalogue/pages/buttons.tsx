/*
 * Describes the catalogue's pages for buttons, links and a switch. Each page pairs a table of
 * props with an example, which asks the given controls for its values and draws the component with
 * them. Asking is also what lists a control, so the order of the calls is the order in the panel.
 * The props table is only a description: a prop without such a call can't be changed by hand.
 */
import { View } from 'react-native';
import { CopiableButton } from '../../atoms/CopiableButton';
import { NotScrollTopAnchor } from '../../atoms/NotScrollTopAnchor';
import { VSwitch } from '../../atoms/VSwitch';
import { LINK_VARIANTS } from '../../base/linkStyles';
import { AutoWrappedInlineList } from '../../components/AutoWrappedInlineList';
import { Box } from '../../components/Box';
import { Icon } from '../../components/Icon';
import { Link } from '../../components/Link';
import { QuickPercentButtons } from '../../components/QuickPercentButtons';
import { VButton } from '../../components/VButton';
import { VerticalLayout } from '../../components/VerticalLayout';
import { VText } from '../../components/VText';
import { ExternalLink } from '../../shared/ExternalLink';
import type { CatalogueGroup, CataloguePage } from '../page';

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
 * Kept as literals, so that what is selected has the type of a size and not of any string.
 */
const SIZES = ['xs', 'md', 'lg', 'xl'] as const;

/**
 * Exported by itself, as it isn't among the pages of the group below.
 */
export const anchorPage: CataloguePage = {
  name: 'NotScrollTopAnchor',
  description: 'A link for something that happens on the page itself.',
  props: { testID: 'String', variant: ['String', LINK_VARIANTS], onClick: 'Function' },
  useExample({ select }) {
    // The choice also picks the box: a white link gets a violet one, as it couldn't be seen on
    // white.
    const variant = select('variant', LINK_VARIANTS, 'primary');
    return (
      <Box variant={variant === 'white' ? 'violet' : 'white'}>
        <NotScrollTopAnchor variant={variant} onClick={() => {}}>
          Clicking this will not scroll to the top the page
        </NotScrollTopAnchor>
      </Box>
    );
  },
};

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
      // The variant is in the table but has no control, because the example draws all of them side
      // by side. One set of props goes to each button, so a change in the panel shows on the whole
      // row at once.
      useExample({ select, toggle, text, handler }) {
        // While "has icon" is off, the icon is false, which React draws as nothing. The click
        // handler has a switch of its own, "has onClick", and is undefined until that is on.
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
        return (
          <AutoWrappedInlineList itemHorizontalSpacing="md" itemVerticalSpacing="md">
            {VARIANTS.map(variant => (
              <View key={variant} style={{ gap: 4 }}>
                <VButton {...props} variant={variant} />
                <VText size={12} color="base-light">
                  {variant}
                </VText>
              </View>
            ))}
          </AutoWrappedInlineList>
        );
      },
    },
    {
      name: 'Link',
      props: {
        href: 'String',
        target: 'String',
        variant: ['String', LINK_VARIANTS],
        block: 'Boolean',
        onClick: 'Function',
      },
      useExample({ select, toggle, handler }) {
        const variant = select('variant', LINK_VARIANTS, 'primary');
        // Collected once for all three links, so that they change together. They differ in their
        // address: one leads to a path of the site, one to another site, and the last has none and
        // wraps a button.
        const props = { variant, block: toggle('block'), onClick: handler('onClick') };
        return (
          <Box variant={variant === 'white' ? 'violet' : 'white'}>
            <VerticalLayout>
              <Link {...props} href="/policy-terms">
                The terms of use
              </Link>
              <VText color={variant === 'white' ? 'white' : 'base'}>
                {'More about this in '}
                <ExternalLink {...props} href="https://example.com">
                  the guide
                </ExternalLink>
                , which opens beside this page.
              </VText>
              <Link {...props}>
                <VButton>A button leaves the press to its link</VButton>
              </Link>
            </VerticalLayout>
          </Box>
        );
      },
    },
    {
      name: 'CopiableButton',
      props: { value: 'String', onCopy: 'Function', iconProps: 'Object', buttonProps: 'Object' },
      // The handler is optional here: without its switch the button gets no onCopy.
      useExample: ({ text, handler }) => <CopiableButton value={text('value', 'T8K2Q9')} onCopy={handler('onCopy')} />,
    },
    {
      name: 'QuickPercentButtons',
      props: { itemSpacing: 'String', color: 'String', onClick: 'Function' },
      // An action, unlike a handler, has no switch in the panel: the function is there from the
      // start, and each call is logged.
      useExample: ({ action }) => <QuickPercentButtons color="primary" itemSpacing="md" onClick={action('onClick')} />,
    },
    {
      name: 'VSwitch',
      props: { value: 'Boolean', disabled: 'Boolean', loading: 'Boolean', onValueChange: 'Function' },
      // Pressing the switch only logs the call. Its value comes from the panel's control, so that
      // is where it is turned on and off.
      useExample: ({ toggle, action }) => (
        <VSwitch
          value={toggle('value')}
          disabled={toggle('disabled')}
          loading={toggle('loading')}
          onValueChange={action('onValueChange')}
          accessibilityLabel="Only traders online"
        />
      ),
    },
  ],
};
