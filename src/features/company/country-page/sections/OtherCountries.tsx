/*
 * Renders a wrapping line of links to the pages of other countries, each at `/r/` plus its country
 * code. The code is also the React key, so it must be unique within the list. An empty list gives
 * `false`, which React draws as nothing, so the label never stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Link } from '@/ui/classic/Link';
import { VText } from '@/ui/kit/VText';
import type { CountryPageAnswer } from '../records';

/** For those who are not at home here. */
export const OtherCountries = ({ countries }: Pick<CountryPageAnswer, 'countries'>) =>
  countries.length > 0 && (
    <Container>
      <View style={styles.line}>
        <VText color="text600">{translate('country_others')}</VText>
        {countries.map(({ country_code, country_name }) => (
          <Link key={country_code} href={`/r/${country_code}`}>
            {country_name}
          </Link>
        ))}
      </View>
    </Container>
  );

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, paddingVertical: 24 },
});
