/*
 * Explains in a heading, some paragraphs and a numbered list how to buy Bitcoin with a gift card.
 * The caller's `type` is set into the sentences as it is, so it has to read well after "with a",
 * such as "gift card" or "Google Play gift card".
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/**
 * The order is that of the trade, and the numbers come from the position in this list. Each text
 * is also the key of its row, so no two may be the same.
 */
const steps = (card: string) => [
  'Choose an offer that accepts your card and read its terms.',
  'Enter the value of your card and open the trade. We lock the seller’s Bitcoin for you right away.',
  `Type the code of your ${card} into the field “Gift card code” of your trade. If the seller asks for a picture of the receipt, send it in the chat.`,
  'The seller checks the card and releases the Bitcoin straight into your wallet.',
];

/** How the trade goes, for people who look for it with a search engine: in English everywhere. */
export function HowToBuyBTCWithGC({ type }: { type: string }) {
  const isMdScreen = useMdScreen();
  // Both sizes are close to 16:9, so the picture keeps its shape when the screen changes: 288 × 9
  // / 16 is 162, and 420 gives 236.25, cut to 236.
  const size = isMdScreen ? { width: 420, height: 236 } : { width: 288, height: 162 };
  return (
    <View style={[styles.section, { gap: isMdScreen ? 24 : 16 }]}>
      <View style={styles.picture}>
        <VImage src="/gift-card-landing/profit-1.webp" {...size} />
      </View>
      <View role="heading" aria-level={2}>
        <VText type="h3" align="center">{`How to buy Bitcoin with ${type}`}</VText>
      </View>
      <VText type="l2">
        {`Vantorix is a simple, fast and secure place to buy Bitcoin and other coins with a ${type}. Compare rates from many sellers while your trade stays protected.`}
      </VText>
      <VText type="l2">
        {'Whether it’s your first coin or your hundredth, you can buy crypto from just 0.3 USD.\n'}
      </VText>
      <VText type="l2" bold>
        {`Our goal is for everyone to trade with anyone, without having to trust a stranger. To buy Bitcoin with a ${type} on Vantorix:`}
      </VText>
      <View role="list" style={styles.steps}>
        {steps(type).map((step, index) => (
          <View key={step} role="listitem" style={styles.step}>
            <VText type="l2" bold color="primaryA">{`${index + 1}.`}</VText>
            <VText type="l2" style={styles.words}>
              {step}
            </VText>
          </View>
        ))}
      </View>
      <VText type="l2">
        {`You can also buy USDT and other coins with a ${type}, and sell your other gift cards in the same way.`}
      </VText>
    </View>
  );
}

/**
 * `words` takes the room beside the number, so that a long step wraps there and its further lines
 * stay clear of the number.
 */
const styles = StyleSheet.create({
  section: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingVertical: 16 },
  picture: { alignItems: 'center' },
  steps: { gap: 12 },
  step: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
