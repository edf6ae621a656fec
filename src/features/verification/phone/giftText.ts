import { toUpperCase } from '@/core/amounts';
import type { ReferralCoinGift } from '@/core/session/records';
import { translate } from '@/i18n';

/** Which coins wait for which number, and from whom they come. */
export const giftText = ({ receiver_phone_number, coin_amount, coin_currency, sender_username }: ReferralCoinGift) =>
  translate('coin_gift_referral_phone_verification', {
    phone_number: receiver_phone_number,
    coin_amount: `${coin_amount} ${toUpperCase(coin_currency)}`,
    sender: sender_username,
  });
