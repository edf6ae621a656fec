/** How near a lent investment is to being closed against its owner's will. */
export { LiquidityRiskExplanation } from './LiquidityRiskExplanation';
export { MarginInvestmentLiquidityRiskLevel } from './MarginInvestmentLiquidityRiskLevel';
