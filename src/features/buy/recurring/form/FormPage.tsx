/*
 * Frames a schedule form with a title, a way back, a note on which money pays, and a card around
 * its children. It calls useLiveQuotes for the page as a whole, so the fee in the confirmation
 * needs no call of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { useLiveQuotes } from '@/features/swap/live-market';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** The money that pays. */
  sourceCoin: string;
  /**
   * The page decides where back leads.
   */
  goBack(): void;
  /**
   * The edit page passes both its form and its dialog.
   */
  children: ReactNode;
}

/** What the pages that set up and change a schedule have in common. */
export function FormPage({ title, sourceCoin, goBack, children }: Props) {
  useLiveQuotes();
  return (
    <ContainerCompact testID="recurring-buy-form">
      <PageHead title={title} back={goBack} />
      <View style={styles.page}>
        <VText color="text600">
          {translate('recurring_buy_payment_info', { sourceCoin: displayCurrency(sourceCoin) })}
        </VText>
        <Card>{children}</Card>
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingBottom: 16 } });
