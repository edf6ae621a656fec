/*
 * Puts together the panel of a user's orders: a choice of type, tabs by status, the table, the
 * pages and the dialog for cancelling. It keeps no state of its own. Orders, filters and page come
 * in as props, and each change goes out through a handler, so the parent has to pass the new
 * values back in. `selectedOrder` alone opens the cancel dialog, and the parent closes it by
 * clearing that.
 */
import type { SwapOrder } from '@/features/swap/orders/records';
import type { TabItem } from '@/ui/base/props';
import { Pagination } from '@/ui/classic/Pagination';
import { Pills, type PillsProps } from '@/ui/classic/Pills';
import { Tabs } from '@/ui/classic/Tabs';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { Panel } from '../../pieces/Panel';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import type { ArtuvoProjectRecord } from '../../records';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftOrderTab, NftOrderType, UserOrderPage } from '../records';
import { type TableColumn, TableView } from '../table/TableView';
import { CancelOrderDialog } from './CancelOrderDialog';
import { EmptyView } from './EmptyView';

interface UserOrderBookProps {
  /**
   * Rows are keyed by `ref`, so it has to be unique among the orders passed in.
   */
  userOrderBook: SwapOrder[];
  metaData: UserOrderPage['meta'];
  project: Partial<ArtuvoProjectRecord>;
  isLoggedIn: boolean;
  /**
   * Matters only to signed-in users. A guest sees the login hint either way.
   */
  isLoaded: boolean;
  type: NftOrderType;
  tabStatus: NftOrderTab;
  page: number;
  columns: TableColumn<SwapOrder>[];
  orderTypeItems: PillsProps<NftOrderType>['items'];
  statusItems: TabItem<NftOrderTab>[];
  /** The one that is about to be cancelled. */
  selectedOrder?: SwapOrder;
  handleTypeChange(type: NftOrderType): void;
  handleTabStatusChange(tabStatus: NftOrderTab): void;
  handlePageChange(page: number): void;
  handleCancelOrderClose(): void;
  /**
   * Comes before `handleCancelOrderClose`, which the dialog calls after a success too, so both run
   * for one cancelled order.
   */
  handleCancelOrderSuccess(): void;
}

const HEIGHT = 414;

/** The user's own orders for the project's NFTs. */
export function UserOrderBook(props: UserOrderBookProps) {
  const { metaData, project, isLoggedIn, isLoaded, type, tabStatus, selectedOrder } = props;
  const t = useArtuvoTranslate();
  // Missing metadata counts as no pages. The pagination appears from 2 pages on, since with 0 or 1
  // there is nowhere to turn to.
  const pageCount = metaData?.total_pages ?? 0;
  // What stands in a table without rows, for a signed-in user: two skeleton rows while loading,
  // and afterwards undefined, which leaves it to TableView. Guests get EmptyView instead.
  const empty = isLoaded ? undefined : <Skeleton rows={2} />;
  return (
    <Panel testID="user-orders">
      <VText type="h5" heading={2}>
        {t('project.order-book.your-orders')}
      </VText>
      <Pills items={props.orderTypeItems} initialValue={type} onChange={props.handleTypeChange} />
      {isLoggedIn && <Tabs items={props.statusItems} value={tabStatus} onChange={props.handleTabStatusChange} />}
      <TableView
        data={props.userOrderBook}
        columns={props.columns}
        keyOf={({ ref }) => ref}
        height={HEIGHT}
        empty={isLoggedIn ? empty : <EmptyView id={project.id ?? ''} />}
      />
      {pageCount >= 2 && <Pagination page={props.page} pageCount={pageCount} onPageChange={props.handlePageChange} />}
      <CancelOrderDialog
        order={selectedOrder}
        type={type}
        isOpen={!!selectedOrder}
        content={useProjectTitle(project)}
        onClose={props.handleCancelOrderClose}
        onSuccess={props.handleCancelOrderSuccess}
      />
    </Panel>
  );
}
