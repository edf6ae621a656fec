/*
 * Three drawings of one market price, all fed with the same props. CoinRateV2Point1 is a bare
 * figure, while the other two are cards with a button to trade. For a fiat token the bare figure
 * vanishes altogether, and the cards keep only their button. Nothing is fetched or decided about
 * trading here: the rate, the button's text and its action come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ZorvRate } from '../../offer-row/rates';

interface CoinRateViewProps {
  /**
   * May be absent; it is then handed to ZorvRate as it is, and the label and the button stay.
   */
  rate?: Amount;
  currency: string;
  /**
   * Ends up in both the translation key and the test's ID, so a new value needs words as well.
   */
  prefix: 'ask' | 'bid';
  /** The exchange's own token of a currency: its price is always the same. */
  isInFiatTokenMode: boolean;
  /**
   * Also decides the button: 'green500' makes it the green or success one, anything else the red
   * or danger one. The classic card draws the figure itself in white.
   */
  colorSuffix: 'green500' | 'red500';
  btnText: string;
  onButtonClick(): void;
  /**
   * Turns the button off but leaves the price to be read. Undefined, as without a user, leaves the
   * button on.
   */
  blacklisted?: boolean;
  fullHeight?: boolean;
}

/**
 * The key is put together at run time: 'ask' gives info_ask. A search for the whole key won't lead
 * here.
 */
const label = ({ prefix }: CoinRateViewProps) => translate(`info_${prefix}`);
const testID = ({ prefix }: CoinRateViewProps) => `ads-rate-${prefix}`;

/** Only the figure: the page has its own way to each side. */
export const CoinRateV2Point1 = (props: CoinRateViewProps) =>
  props.isInFiatTokenMode ? null : (
    <View style={styles.plain}>
      <VText type="l4" color="text500">
        {label(props)}
      </VText>
      <ZorvRate
        testID={testID(props)}
        rate={props.rate}
        currency={props.currency}
        // On the page's grey the usual green is a little too pale to be read.
        colorSuffix={props.colorSuffix === 'green500' ? 'green600' : props.colorSuffix}
      />
    </View>
  );

/**
 * The card on large screens has another background and a larger button; the rest is the same at
 * every size.
 */
export function CoinRateV2(props: CoinRateViewProps) {
  // The default also covers an fullHeight that is passed as undefined, so only an explicit false
  // lets the card be as high as its content.
  const { colorSuffix, btnText, onButtonClick, blacklisted, fullHeight = true } = props;
  const isLgScreen = useLgScreen();
  return (
    <View style={[styles.card, isLgScreen && styles.onLarge, fullHeight && styles.full]}>
      {!props.isInFiatTokenMode && (
        <View style={styles.figures}>
          <VText type="l4">{label(props)}</VText>
          <ZorvRate
            testID={testID(props)}
            rate={props.rate}
            currency={props.currency}
            colorSuffix={colorSuffix}
            currencyColor="base"
          />
        </View>
      )}
      <Button
        title={btnText}
        titleProps={{ color: 'white' }}
        backgroundColor={colorSuffix === 'green500' ? 'green500' : 'red500'}
        size={isLgScreen ? 'large' : 'small'}
        disabled={blacklisted}
        onPress={onButtonClick}
      />
    </View>
  );
}

/**
 * Doesn't read fullHeight. With a fiat token the button is the only thing left, and block is set
 * for it.
 */
export const ClassicCoinRate = (props: CoinRateViewProps) => (
  <View style={styles.violet}>
    {!props.isInFiatTokenMode && (
      <View style={styles.figures}>
        <IconWithText icon="flag-squared" iconProps={{ color: 'white' }}>
          <PlainText color="white" size={14}>
            {label(props)}
          </PlainText>
        </IconWithText>
        <ZorvRate
          testID={testID(props)}
          rate={props.rate}
          currency={props.currency}
          colorSuffix="white"
          currencyColor="white"
        />
      </View>
    )}
    <VButton
      size="md"
      wider
      block={props.isInFiatTokenMode}
      variant={props.colorSuffix === 'green500' ? 'success' : 'danger'}
      disabled={props.blacklisted}
      onClick={props.onButtonClick}
    >
      {props.btnText}
    </VButton>
  </View>
);

/**
 * In CoinRateV2 the order of the style array counts: onLarge comes after card and so replaces its
 * white background.
 */
const styles = StyleSheet.create({
  plain: { gap: 2, alignItems: 'flex-start' },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  onLarge: { backgroundColor: COLORS.lightPurple900 },
  full: { height: '100%' },
  violet: {
    flex: 1,
    gap: 12,
    padding: 16,
    borderRadius: 4,
    alignItems: 'flex-start',
    backgroundColor: COLORS.lightPurple400,
  },
  figures: { gap: 4 },
});
