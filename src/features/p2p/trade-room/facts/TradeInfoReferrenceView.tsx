import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { RowItem, RowItemLabel } from './RowItem';

/** The trade's number, as the support team asks for it. */
export const TradeInfoReferrenceView = withComponentMemo(
  ({ tradeRef }: { tradeRef: string }) => (
    <RowItem
      testID="trade-info-referrence"
      label={<RowItemLabel text={translate('trade_ref_title')} />}
      value={<CopiableArea value={tradeRef} name={translate('trade_ref_title')} inline />}
    />
  ),
  'TradeInfoReferrenceView',
);
