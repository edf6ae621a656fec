/*
 * Draws the swap form: two amount fields with a turn button between them, a warning, and the
 * buttons that lead on. It holds no state. Pair and handlers come from SwapInfoContainer, amounts
 * live in the store behind SwapAmountField, and the quote's status decides whether the warning
 * shows.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { useIsMarketStale } from '@/core/market/staleness';
import { selectSwapQuoteStatus } from '@/features/swap/quote/form/state';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { InfoText } from './InfoText';
import { LandingSection } from './LandingSection';
import { SwapAmountField } from './SwapAmountField';

/**
 * Both currencies are codes such as 'ngn' and 'btc'; they are turned into display names only for
 * texts, while the fields get the codes.
 */
interface Props {
  currency: string;
  destinationCurrency: string;
  onPressSwap(): void;
  onPressLogin(): void;
  handleSwitchCurrency(): void;
}

export function SwapInfoView({ currency, destinationCurrency, ...press }: Props) {
  // Only 'unavailable' counts as missing, so no other status brings up the warning. The reason is
  // worked out on every render, as its hook must not be called conditionally, but it is shown only
  // together with this flag.
  const isMissing = useSelector(selectSwapQuoteStatus) === 'unavailable';
  // Without a line no other amount helps.
  const whyMissing = useIsMarketStale() ? 'swap_old_price' : 'swap_no_price';
  // Fills both the section's title and the swap button, so turning the pair changes the two
  // together, for example from "Swap NGN to BTC" to "Swap BTC to NGN".
  const pair = { currency: displayCurrency(currency), destination: displayCurrency(destinationCurrency) };
  return (
    <LandingSection isWhite testID="landing-swap">
      <InfoText
        heading={translate('landing_swap_title', pair)}
        subHeading={translate('landing_swap_text')}
        hasDivider
      />
      <View style={styles.form}>
        <SwapAmountField name="sourceAmount" label={translate('landing_swap_give')} coin={currency} />
        <Button
          type="text"
          size="small"
          left={<Icon name="sort" size={16} color="primaryA" />}
          title={translate('landing_swap_turn')}
          onPress={press.handleSwitchCurrency}
        />
        <SwapAmountField name="destinationAmount" label={translate('landing_swap_get')} coin={destinationCurrency} />
        <View aria-live="polite">{isMissing && <Message type="warning" message={translate(whyMissing)} />}</View>
        <Button size="large" fullWidth title={translate('landing_swap_go', pair)} onPress={press.onPressSwap} />
        <Button type="light" size="large" fullWidth title={translate('landing_buy')} onPress={press.onPressLogin} />
      </View>
    </LandingSection>
  );
}

/**
 * Full width up to 460, the same limit that CallToAction uses on large screens. The View around
 * the warning stays mounted even when empty, because screen readers announce changes inside a live
 * region they already know.
 */
const styles = StyleSheet.create({
  form: {
    width: '100%',
    maxWidth: 460,
    alignSelf: 'center',
    gap: 12,
    padding: 24,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
  },
});
