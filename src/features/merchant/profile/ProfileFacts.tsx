/*
 * Shows a shop's profile as a list of facts, with a button that calls onEdit. Facts that are null
 * or empty get no row, but the preferred ways to pay have one even when none is chosen, because an
 * empty list means all of them.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { inSeries, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { MerchantBrandingHeader } from '../branding';
import { paymentMethodTranslations } from './paymentMethodTranslations';
import type { MerchantProfile } from './records';

interface Props {
  profile: MerchantProfile;
  onEdit(): void;
}

export function ProfileFacts({ profile, onEdit }: Props) {
  // A country without a name in the settings is shown by its code: with no entry for 'vn' the row
  // reads vn.
  const countries = useServerEnv('country_names', {});
  // Turns the codes of the last row into words: ['deposit_coin'] names that one way, while []
  // gives the text for all ways.
  const ways = paymentMethodTranslations();
  const { name, logo_url, website_url, phone_number, country_code, preferred_payment_options: preferred } = profile;
  return (
    <View style={styles.profile}>
      {/* On the ground on which customers see it. */}
      {logo_url && <MerchantBrandingHeader merchant={{ logoUrl: logo_url, name }} />}
      <View style={styles.head}>
        <VText heading={2} type="h4" style={styles.name}>
          {name}
        </VText>
        <Button type="light" size="small" title={translate('edit')} onPress={onEdit} />
      </View>
      <Facts>
        {website_url && <Fact label={translate('website_url')}>{website_url}</Fact>}
        {phone_number && <Fact label={translate('phone_number')}>{phone_number}</Fact>}
        {country_code && <Fact label={translate('business_location')}>{countries[country_code] ?? country_code}</Fact>}
        <Fact label={translate('preferred_payment_options_field_label')}>
          {preferred.length > 0 ? inSeries(preferred.map(way => ways[way])) : translate('merchant_all_ways')}
        </Fact>
      </Facts>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, minWidth: 0 },
});
