/*
 * Lays out one block per transfer, its amount above its description, in the order the array has.
 * Nothing is sorted or filtered, and an empty array still gives a card with its title, so whether
 * to show the list is up to the caller. Blocks are keyed by position.
 */
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { VText } from '@/ui/components/VText';
import { Card } from '@/ui/kit/Card';
import { RichAmount } from '@/ui/shared/RichAmount';
import type { SimilarTransaction } from '../records';

interface SimilarTransactionsListProps {
  similarVtxes: SimilarTransaction[];
  /**
   * Applies to every row: amounts in different currencies need separate lists.
   */
  currency: string;
}

/** Transfers that reached the seller's bank and look like the buyer's. */
export const SimilarTransactionsList = ({ similarVtxes, currency }: SimilarTransactionsListProps) => (
  <Card testID="similar-transactions">
    <VerticalLayout itemSpacing="lg">
      <VText bold size={20}>
        {translate('similar_vtxes')}
      </VText>
      {similarVtxes.map(({ amount, description }, index) => (
        <VerticalLayout key={index} itemSpacing="xs">
          <VText>
            {translate('transaction_amount')} <RichAmount amount={amount} currency={currency} amountBold />
          </VText>
          <VText>{`${translate('transaction_description')}: ${description}`}</VText>
        </VerticalLayout>
      ))}
    </VerticalLayout>
  </Card>
);
