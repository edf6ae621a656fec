import type { ReactNode } from 'react';
import type { OpenTradeForm } from '../../open-trade-form';
import type { Obstacle } from './obstacle';

/** What every drawing of the page is given. */
export interface OfferViewProps {
  form: OpenTradeForm;
  isMyOffer: boolean;
  /** Why there is nothing to fill in. */
  obstacle?: Obstacle;
  /** Where it has no place of its own at the edge of the window. */
  nextStep?: ReactNode;
}
