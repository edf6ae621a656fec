import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';

interface ProfitableButtonProps {
  followedTradeId: number;
  isLosing: boolean;
  onClick(): void;
}

/** The way to turn a followed trade back, by how it stands. */
export const ProfitableButton = ({ followedTradeId, isLosing, onClick }: ProfitableButtonProps) => (
  <VButton
    testID={`take-profit-${followedTradeId}`}
    size="md"
    variant={isLosing ? 'danger' : 'success'}
    onClick={onClick}
  >
    {translate('trade_back_now')}
  </VButton>
);
