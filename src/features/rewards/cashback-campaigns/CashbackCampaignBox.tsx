/*
 * Turns one campaign record into a box with its title, its promise and what is left, or into
 * nothing once there is nothing to promise. It keeps no state: the record comes from its parent,
 * and each new one is checked again before it is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { serverNow } from '@/core/clock';
import { formatDateTime, parseMoment } from '@/core/dates';
import { inOneText, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { pixels, type SpacingUnit } from '@/ui/kit/config/spacing';
import { VText } from '@/ui/kit/VText';
import type { CashbackCampaign } from './records';

interface Props {
  campaign: CashbackCampaign | null;
  /** Above it. */
  spacing?: SpacingUnit;
}

/**
 * The least volume is told in USDT, but the pot in the campaign's own coin.
 */
const amountIn = (coin: string, amount: CashbackCampaign['remaining_amount']) =>
  formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });

/** What comes back of a swap, on which condition, and how much is left of it. An empty pot promises nothing. */
export function CashbackCampaignBox({ campaign, spacing = '4x' }: Props) {
  const end = parseMoment(campaign?.end_date);
  // The comparison is negated so that an amount that isn't a number hides the box too: NaN > 0 is
  // false, just as 0 > 0 is. Without an end the date check is passed over, and the text below
  // leaves the date out.
  if (!campaign || !(Number(campaign.remaining_amount) > 0) || end?.isBefore(serverNow())) return null;
  const { id, title, cashback_percentage, min_volume_usdt, remaining_amount, coin_currency } = campaign;
  return (
    <View testID={`cashback-campaign-${id}`} style={[styles.box, { marginTop: pixels(spacing) }]}>
      <Icon icon="percent" size={40} bgShape="circle" bgColor="white" color="primaryA" />
      <View style={styles.words}>
        <VText bold>{title}</VText>
        <VText type="l4">
          {translate('cashback_promise', {
            percentage: cashback_percentage,
            least: amountIn('usdt', min_volume_usdt),
          })}
        </VText>
        <VText type="l4" color="text500">
          {inOneText([
            translate('cashback_left', { amount: amountIn(coin_currency, remaining_amount) }),
            end && translate('cashback_until', { date: formatDateTime(end.unix()) }),
          ])}
        </VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: COLORS.violet40,
  },
  words: { flex: 1, gap: 2 },
});
