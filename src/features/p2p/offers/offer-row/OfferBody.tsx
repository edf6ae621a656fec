import { useSelector } from 'react-redux';
import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import type { PressHandler } from '@/ui/base/props';
import { useLgScreen, useMdScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import type { OfferRecord, OfferType } from '../records';
import { inGenerations } from './generation';
import { OfferBodyV2Point1 } from './OfferBodyV2Point1';

export interface OfferBodyProps {
  offer: OfferRecord;
  /** What the trade that somebody looks for comes to: an amount, a space and a currency. */
  displayTotalAmount?: string;
  // The newest drawing holds the button too.
  offerId?: string | number;
  /** The reader's side. */
  tradeType?: OfferType;
  btnTradeTitle?: string;
  isOwn?: boolean;
  /** The short way to another price, for the offer's owner. */
  onChangePrice?(): void;
  onClick?: PressHandler;
}

export interface OfferBodyDrawingProps extends OfferBodyProps {
  isMdScreen: boolean;
  isLgScreen: boolean;
  blacklisted?: boolean;
}

/** Most people have the newest drawing: the others come when they are needed. */
const older = () => import('./olderOfferBodies');

const Drawn = inGenerations('OfferItem', {
  classic: later(async () => (await older()).Classic, null),
  v2: later(async () => (await older()).V2, null),
  'v2.1': OfferBodyV2Point1,
});

/** What a row says of an offer. */
export const OfferBody = (props: OfferBodyProps) => (
  <Drawn
    {...props}
    isMdScreen={useMdScreen()}
    isLgScreen={useLgScreen()}
    blacklisted={useSelector((state: RootState) => selectCurrentUser(state)?.is_in_blacklist)}
  />
);
