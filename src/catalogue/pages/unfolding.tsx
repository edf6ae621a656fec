/*
 * Describes one catalogue group of seven pages, each pairing a table of props with a live example.
 * Six go through plainPage, which spreads the start values into the component first and then
 * whatever fitting makes of the props table, so a control wins over the start value of the same
 * name. VCarousel writes its page out by hand and asks toggle and number for each adjustable prop
 * itself. Three of the plain pages carry a note that their component is for the website only.
 */
import { Box } from '@/ui/classic/Box';
import { CardAccordion } from '@/ui/classic/CardAccordion';
import { NumberedAccordion } from '@/ui/classic/NumberedAccordion';
import { OrderedList } from '@/ui/classic/OrderedList';
import { PlainText } from '@/ui/classic/PlainText';
import { StickyTop } from '@/ui/classic/StickyTop';
import { Tag } from '@/ui/classic/Tag';
import { VButton } from '@/ui/classic/VButton';
import { VCarousel } from '@/ui/classic/VCarousel';
import { VImageBackground } from '@/ui/shared/VImageBackground';
import type { CatalogueGroup } from '../page';
import { plainPage } from '../plainPage';
import { getLorem, SAMPLE_PICTURE } from '../samples';

/**
 * Shared by three pages: the accordion numbers these 1 to 3, the carousel shows the bare strings,
 * and the ordered list uses them as titles. A change here shows up in all three.
 */
const STEPS = ['Choose an offer', 'Pay the seller', 'Get the coin'];

/**
 * A start value need not be listed among the props. The children of VImageBackground are not, and
 * still reach the component because plainPage spreads the whole start object.
 */
export const unfolding: CatalogueGroup = {
  name: 'Steps and slides',
  pages: [
    plainPage(
      'NumberedAccordion',
      NumberedAccordion,
      {
        items: 'ArrayOfObject',
        multiple: 'Boolean',
        indexSize: ['String', ['sm', 'md', 'lg']],
        hasHoverOpen: 'Boolean',
        hasOffsetContent: 'Boolean',
        defaultActive: ['Number', 'read once, at first'],
        onItemToggle: 'Function',
      },
      {
        defaultActive: 1,
        hasOffsetContent: true,
        indexSize: 'md',
        items: STEPS.map((title, index) => ({ index: index + 1, title, content: getLorem(true) })),
      },
    ),
    plainPage(
      'CardAccordion',
      CardAccordion,
      { title: 'Node', content: 'Node', actionButtons: 'Array', onItemClick: 'Function', multiple: 'Boolean' },
      {
        title: <PlainText bold>Vietcombank</PlainText>,
        content: <PlainText>{getLorem(true)}</PlainText>,
        actionButtons: [
          <VButton key="edit" size="xs" variant="light">
            Edit
          </VButton>,
        ],
      },
    ),
    {
      name: 'VCarousel',
      props: {
        data: 'Array',
        handleRenderItem: 'Function',
        autoplay: 'Boolean',
        interval: 'Number',
        controls: 'Boolean',
        hasDot: 'Boolean',
        showAnimation: 'Boolean',
        padding: 'Number',
      },
      // The names given to toggle and number repeat keys of the props table above, so rename them
      // together. The slides and their renderer are fixed here, although the table lists both.
      useExample: ({ toggle, number }) => (
        <VCarousel
          data={STEPS}
          handleRenderItem={({ item }) => (
            <VCarousel.Item>
              <Box variant="violet50" size="xxl" alignItems="center">
                {item}
              </Box>
            </VCarousel.Item>
          )}
          autoplay={toggle('autoplay')}
          interval={number('interval', 4000)}
          controls={toggle('controls', true)}
          hasDot={toggle('hasDot', true)}
          showAnimation={toggle('showAnimation', true)}
          padding={number('padding', 0)}
        />
      ),
    },
    plainPage(
      'VImageBackground',
      VImageBackground,
      { source: 'String', resizeMode: ['String', ['cover', 'contain', 'stretch', 'repeat', 'center']] },
      { source: SAMPLE_PICTURE, resizeMode: 'repeat', children: <Box>On a picture</Box> },
    ),
    plainPage(
      'Tag',
      Tag,
      { text: 'Node', isLink: 'Boolean', isRemovable: 'Boolean', onRemove: 'Function' },
      { text: 'Vietnam', isRemovable: true },
      'On the website only.',
    ),
    plainPage(
      'OrderedList',
      OrderedList,
      { list: 'ArrayOfObject' },
      { list: STEPS.map(title => ({ title, content: getLorem() })) },
      'On the website only.',
    ),
    plainPage(
      'StickyTop',
      StickyTop,
      { className: 'String', children: 'Node' },
      { children: <Box>This stays in sight while the page scrolls</Box> },
      'On the website only.',
    ),
  ],
};
