import { memo } from 'react';
import { MarketBoard } from './market/MarketBoard';

export const LandingContainer = memo(function LandingContainer() {
  return <MarketBoard />;
});
