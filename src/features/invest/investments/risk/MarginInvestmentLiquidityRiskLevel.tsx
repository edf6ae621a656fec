import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { riskLevelToTextVariant } from './riskLevelToTextVariant';

/** How near the price is to where a lent investment is closed, in a word. */
export const MarginInvestmentLiquidityRiskLevel = ({ level }: { level: string }) => (
  <PlainText size={16} bold color={riskLevelToTextVariant(level)}>
    {translate(`liquidity_risk_level_of_${level}`)}
  </PlainText>
);
