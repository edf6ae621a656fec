import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import type { RouteAction } from '@/core/location/records';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { Surface } from '@/ui/base/Surface';
import { Lozenge } from '@/ui/classic/Lozenge';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { getTradePrice, paymentDeadline, pickingDeadline } from '../../trade-room';
import type { TradeRecord, TradeRole, TradeWithRole } from '../../trade-room/records';
import { FollowToggle } from '../followed';
import { statusOfCard } from './statusOfCard';

interface TradeItemProps {
  trade: TradeRecord;
  role: TradeRole;
  /** What this person gets of the coin, or gives. */
  coinAmount: Amount;
  /** When the app heard of the trade: its seconds count from there. */
  knownAt?: number;
  stateGo(route: RouteAction): void;
  allowFollowing?: boolean;
  /** Else its facts stand below each other. */
  layout?: 'horizontal';
}

export function TradeItem({ trade, role, coinAmount, knownAt, stateGo, allowFollowing, layout }: TradeItemProps) {
  const { id, ref, status, coin_currency, fiat_amount, offer_data, released_at } = trade;
  const isReleased = status === 'released';
  const { formattedPrice, displayedPairCurrency } = getTradePrice(trade);
  const { text, variant } = statusOfCard(trade, role);
  const sideColor = role === 'buyer' ? 'green500' : 'red500';
  return (
    <Surface
      testID={`trade-item trade-${ref} as-${role}`}
      onPress={() => stateGo({ type: 'root.trade', payload: { ref }, query: { from_list: 'true' } })}
      hoverColor={COLORS.violet40}
      style={[styles.card, { borderLeftColor: COLORS[sideColor] }]}
    >
      <View testID={layout && `trade-item-${ref}`} style={layout ? styles.horizontal : styles.vertical}>
        <View style={styles.column}>
          <Section label={translate('value')}>
            <VText bold>{formatCoinAmount(coinAmount, coin_currency, { unitFormat: 'unit' })}</VText>
          </Section>
          <Section label={translate('tradeValue')}>
            <VText color={sideColor}>
              {formatFiatAmount(fiat_amount, offer_data.currency, { unitFormat: 'unit' })}
            </VText>
            <VText>{translate(role === 'buyer' ? 'tradePrefixBuyer' : 'tradePrefixSeller')}</VText>
          </Section>
        </View>
        <View style={styles.column}>
          <Section label={translate('price')}>
            <VText>{`${formattedPrice} ${displayedPairCurrency}`}</VText>
          </Section>
          <Section label={translate('reference')}>
            <Lozenge size="md" variant="cancel-light">
              {ref}
            </Lozenge>
          </Section>
        </View>
        <View style={styles.column}>
          <Section label={translate('status')}>
            <Lozenge size="md" variant={variant} testID={`trade-status-${status}`}>
              {text}
            </Lozenge>
            {status === 'unpaid' && <TimeLeft trade={trade} knownAt={knownAt} />}
          </Section>
          {isReleased && released_at && (
            <Section label={translate('time')}>
              <VText testID="time">{formatDateString(released_at)}</VText>
            </Section>
          )}
        </View>
        {allowFollowing && isReleased && (
          <FollowToggle followableType="Trade" followableId={id} isFollowed={trade.is_followed} />
        )}
      </View>
    </Surface>
  );
}

const Section = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.section}>
    <VText type="l3" bold numberOfLines={1}>{`${label}:`}</VText>
    {children}
  </View>
);

function TimeLeft({ trade, knownAt }: Pick<TradeItemProps, 'trade' | 'knownAt'>) {
  const [firstSeen] = useState(Date.now);
  const one = { trade, known_at: knownAt ?? firstSeen } as TradeWithRole;
  const deadline = (trade.enable_picking_checkpoint ? pickingDeadline : paymentDeadline)(one);
  if (deadline === undefined) return null;
  return <CountdownTimer key={deadline} size="sm" initialTimeRemaining={Math.max(0, deadline - Date.now())} />;
}

const styles = StyleSheet.create({
  card: { padding: 12, borderLeftWidth: 4, borderRadius: 4, backgroundColor: COLORS.white },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  vertical: { gap: 4 },
  column: { flexGrow: 1, flexShrink: 1, gap: 4 },
  section: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
