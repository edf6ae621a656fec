/*
 * Lists the facts of a card purchase next to the form: seller, price, limits and payment methods.
 * The price comes from the parent and is given in the currency that is paid, whereas the limits
 * are read from the server's settings and shown in US dollars whatever that currency is.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type Amount, displayCurrency, formatFiatAmount, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate, withColon } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

/**
 * Without a price its row is left out, but a price of 0 would still be shown, as the check is
 * against undefined.
 */
interface Props {
  price?: Amount;
  fiatCurrency: string;
  coinCurrency: string;
}

/** Who sells here, at which price, and how one pays. */
export function SimplexFormOtherInfo({ price, fiatCurrency, coinCurrency }: Props) {
  // When the server sends no limits, the row reads as unlimited.
  const limits = useServerEnv('simplex_limits');
  return (
    <Card testID="simplex-info">
      <VText type="h5" heading={2} style={styles.title}>
        {translate('simplex_form_info_title')}
      </VText>
      <Facts>
        <Row label={translate('simplex_seller')}>
          <IconWithText icon="simplex-square" iconProps={{ size: 20, color: 'simplex' }}>
            <VText bold>Simplex</VText>
          </IconWithText>
        </Row>
        {price !== undefined && (
          <Row label={translate('price')}>
            <VText bold>
              {formatFiatAmount(price, fiatCurrency)} {toUpperCase(fiatCurrency)}/{displayCurrency(coinCurrency)}
            </VText>
          </Row>
        )}
        <Row label={translate('limit_amount')}>
          {limits
            ? translate('simplex_limit_range', { min: inDollars(limits.min), max: inDollars(limits.max) })
            : translate('unlimited')}
        </Row>
        <Row label={translate('payment_methods')}>{translate('simplex_supported_payment_methods')}</Row>
      </Facts>
    </Card>
  );
}

/**
 * Precision 0 asks for whole dollars, which suits round limits such as 50 and 20000.
 */
const inDollars = (amount: Amount) => formatFiatAmount(amount, 'usd', { precision: 0, unitFormat: 'unit' });

/**
 * A Fact whose label gets a colon; not the grid Row of the classic kit. It may stand below the
 * component because it is read on render, after the module has loaded.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <Fact label={withColon(label)}>{children}</Fact>
);

const styles = StyleSheet.create({ title: { marginBottom: 8 } });
