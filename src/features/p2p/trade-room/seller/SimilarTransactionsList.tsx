/*
 * Draws a card with one block per transfer, straight from its props and without state of its own.
 * An empty array still gives the card and its heading.
 */
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { Card } from '@/ui/kit/Card';
import { RichAmount } from '@/ui/shared/RichAmount';
import type { SimilarTransaction } from '../records';

interface SimilarTransactionsListProps {
  /**
   * Rows are keyed by their place in this array, so two transfers with the same amount and
   * description both appear.
   */
  similarVtxes: SimilarTransaction[];
  /**
   * Applies to all rows, as a row takes only the amount and description from its transfer.
   */
  currency: string;
}

/** Transfers that reached the seller's bank and look like the buyer's. */
export const SimilarTransactionsList = ({ similarVtxes, currency }: SimilarTransactionsListProps) => (
  <Card testID="similar-transactions">
    <VerticalLayout itemSpacing="lg">
      <PlainText bold size={20}>
        {translate('similar_vtxes')}
      </PlainText>
      {similarVtxes.map(({ amount, description }, index) => (
        <VerticalLayout key={index} itemSpacing="xs">
          <PlainText>
            {translate('transaction_amount')} <RichAmount amount={amount} currency={currency} amountBold />
          </PlainText>
          <PlainText>{`${translate('transaction_description')}: ${description}`}</PlainText>
        </VerticalLayout>
      ))}
    </VerticalLayout>
  </Card>
);
