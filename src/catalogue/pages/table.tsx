/*
 * Shows VTable with its parts, a header row and three body rows, built by hand from fixed data.
 * The prop table is nested by part, since row, head and data cells take different props. Clicks
 * are only passed to the catalogue's helpers: the sortable header doesn't reorder anything.
 */
import { ALIGNMENTS } from '@/ui/base/palette';
import { PlainText } from '@/ui/classic/PlainText';
import { TABLE_DATA_ALIGNMENTS, VTable } from '@/ui/classic/VTable';
import type { CataloguePage } from '../page';

/**
 * Each row is coin, price, change; the example destructures by position, so the order must match
 * the headers. The values are ready-made strings. The coin is the React key and must be unique.
 */
const ROWS = [
  ['Bitcoin', '1,655,200,000', '+ 1.23%'],
  ['Ethereum', '68,400,000', '- 0.50%'],
  ['Tether', '25,450', '+ 0.00%'],
];

export const tablePage: CataloguePage = {
  name: 'VTable',
  props: {
    VTable: { testID: 'String' },
    'VTable.Row': { testID: 'String' },
    'VTable.Head': {
      testID: 'String',
      flex: 'Number',
      first: 'Boolean',
      last: 'Boolean',
      onClick: 'Function',
      sortable: 'Boolean',
      align: ['String', ALIGNMENTS],
      isButton: 'Boolean',
    },
    'VTable.Data': {
      testID: 'String',
      flex: 'Number',
      first: 'Boolean',
      last: 'Boolean',
      onClick: 'Function',
      alignItems: ['String', TABLE_DATA_ALIGNMENTS],
      bordered: 'Boolean',
    },
  },
  // The flex values 2, 3, 2 are repeated in head and data cells; change one without the other and
  // the columns no longer line up.
  useExample({ toggle, action, handler }) {
    // Asked for once, outside the map, so all rows share one handler and one control.
    const onRowClick = handler('onRowClick');
    // Applied to the middle column only.
    const bordered = toggle('bordered');
    return (
      <VTable fullWidth>
        <VTable.Row>
          <VTable.Head flex={2} first>
            Coin
          </VTable.Head>
          <VTable.Head flex={3} sortable={toggle('sortable', true)} onClick={action('onClick')}>
            Price
          </VTable.Head>
          <VTable.Head flex={2} last isButton={toggle('isButton')} onClick={action('onClick')}>
            24 h
          </VTable.Head>
        </VTable.Row>
        {ROWS.map(([coin, price, change]) => (
          <VTable.Row key={coin} onClick={onRowClick}>
            <VTable.Data flex={2} first>
              <PlainText bold>{coin}</PlainText>
            </VTable.Data>
            <VTable.Data flex={3} bordered={bordered}>
              <PlainText>{price}</PlainText>
            </VTable.Data>
            <VTable.Data flex={2} last>
              <PlainText>{change}</PlainText>
            </VTable.Data>
          </VTable.Row>
        ))}
      </VTable>
    );
  },
};
