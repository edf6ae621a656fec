/*
 * Shows how an offer is paid and, where the row item asks for it, fiat wallet details and the
 * usual time a trade takes. The flags come ready-made in the item; nothing is decided here.
 */
import { formatDurationInSymbols } from '@/core/dates/durations';
import { beforeValue, translate } from '@/i18n';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { PaymentName } from '@/ui/shared/PaymentName';
import { FiatWalletInfoView } from '../offer-row/FiatWalletInfo';
import type { RowItem } from './rowItem';

/**
 * The tilde marks the duration as approximate. Takes just the one field, so it can be used without
 * a whole row item.
 */
export const CompletionTime = ({ tradeCompletionTime }: Pick<RowItem, 'tradeCompletionTime'>) => (
  <PlainText>{`${beforeValue(translate('trade_completion_time'))}~${formatDurationInSymbols(tradeCompletionTime)}`}</PlainText>
);

export const OfferPaymentAndOtherInfo = (item: RowItem) => (
  <VerticalLayout itemSpacing="xs">
    <AutoStackedInlineList itemSpacing="sm">
      <PaymentName {...item} />
      {item.displayFiatWalletInfo && (
        <FiatWalletInfoView currency={item.currency} offerType={item.offerType} isOwn={item.isOfferCreator} />
      )}
    </AutoStackedInlineList>
    {item.displayCompletionTime && <CompletionTime tradeCompletionTime={item.tradeCompletionTime} />}
  </VerticalLayout>
);
