/*
 * Opens the page with its title and description on a dark band, followed by links to buy offers,
 * one for each payment method. offersPaidBy turns a method's name into the target of its link.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';

interface Props {
  head: string;
  desc: string;
  coinCurrency: string;
  /** Names of payment methods, as offers have them. */
  payments: string[];
}

/** What this is, and the offers that can be paid in the usual ways of the country. */
export function HeroSection({ head, desc, coinCurrency, payments }: Props) {
  // Without payment methods the label goes too. The comparison with 0 matters, since a bare length
  // of 0 would be rendered as a number. The names are also the React keys, so they have to differ.
  return (
    <View style={styles.band}>
      <Container>
        <View style={styles.words}>
          <LandingTitle color="white">{head}</LandingTitle>
          <VText type="l2" color="lightPurple800">
            {desc}
          </VText>
          {payments.length > 0 && (
            <View style={styles.payments}>
              <VText color="white">{translate('country_pay_with')}</VText>
              {payments.map(name => (
                <RootLink key={name} to={offersPaidBy(name, coinCurrency)} variant="white" isTarget>
                  {name}
                </RootLink>
              ))}
            </View>
          )}
        </View>
      </Container>
    </View>
  );
}

/**
 * "Capitec" and "btc" lead to root.landing with mode "btc", type "buy" and payment_methods
 * "Capitec" in the query.
 */
const offersPaidBy = (name: string, coin: string) => ({
  type: 'root.landing',
  payload: { mode: coin, type: 'buy' },
  query: { payment_methods: name },
});

const styles = StyleSheet.create({
  band: { paddingVertical: 40, backgroundColor: COLORS.violet1000 },
  words: { gap: 12, maxWidth: 720 },
  payments: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 4 },
});
