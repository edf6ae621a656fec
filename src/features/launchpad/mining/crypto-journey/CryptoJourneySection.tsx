/*
 * Puts the posts and the swap links under one heading, and is what the folder's index imports on
 * demand, bringing both parts along.
 */
import { translate } from '@/i18n';
import { Band } from '../landing/Band';
import { CryptoJourneyForum } from './CryptoJourneyForum';
import { CryptoJourneySwap } from './CryptoJourneySwap';

export const CryptoJourneySection = () => (
  <Band title={translate('crypto_journey')} testID="crypto-journey">
    <CryptoJourneyForum />
    <CryptoJourneySwap />
  </Band>
);
