/*
 * Draws one charge as a row: what it is about at the start, its status and the caller's buttons at
 * the end. It holds no state and does not judge the charge. The calling list chooses whose name is
 * shown and what can be done, so payments and invoices share one look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { MerchantCharge } from '../payment/records';
import { ChargeAmount } from './ChargeAmount';
import { ChargeStatus } from './ChargeStatus';

interface Props {
  charge: MerchantCharge;
  /** The other one: who gets it, or who is to pay. */
  name?: string | null;
  /**
   * The line between rows is the top border of the lower one, so the first row must go without:
   * three rows show two lines.
   */
  isFirst: boolean;
  /** What can be done with it. */
  children?: ReactNode;
}

/** One payment or invoice of a list. */
export const ChargeRow = ({ charge, name, isFirst, children }: Props) => (
  <View testID={`charge-${charge.ref}`} style={[styles.row, !isFirst && styles.line]}>
    <View style={styles.facts}>
      <ChargeAmount charge={charge} />
      {name && <VText>{name}</VText>}
      {charge.description && <VText color="text600">{charge.description}</VText>}
      <View style={styles.notes}>
        <CopiableArea value={charge.ref} name={translate('merchant_payment_number')} noBorder fitContent sm />
        <VText type="l5" color="text500">
          {formatDateTime(charge.created_at_timestamp)}
        </VText>
      </View>
    </View>
    <View style={styles.side}>
      <ChargeStatus status={charge.status} />
      {children}
    </View>
  </View>
);

/**
 * `facts` takes all the free width, which pushes `side` to the end. `notes` may wrap, so the time
 * moves below a long number on a narrow screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  facts: { flex: 1, gap: 4 },
  notes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  side: { alignItems: 'flex-end', gap: 8 },
});
