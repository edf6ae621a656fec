/*
 * Draws a guide in plain English to buying Bitcoin with one kind of gift card: a picture, a
 * heading, a few paragraphs and a numbered list. The name in `type` goes unchanged into the
 * heading, the sentences and the third step, so it has to read well after "a" and "your". The
 * width of the screen decides the picture's size and the gap between the parts. The texts stand
 * here in full and don't pass through translate.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/components/VImage';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/**
 * The list takes its numbers from the position in this array, so a step put in between renumbers
 * those after it. The sentences are the React keys as well, so no two may be equal.
 */
const steps = (card: string) => [
  'Choose an offer that takes your card, and read its terms.',
  'Enter the value of your card and open the trade. The seller’s Bitcoin is locked for you from that moment.',
  `Send the code of your ${card} in the trade’s chat, with a picture of the receipt if the seller asks for one.`,
  'The seller checks the card and releases the Bitcoin. It is in your wallet at once.',
];

/** How the trade goes, for people who look for it with a search engine: in English everywhere. */
export function HowToBuyBTCWithGC({ type }: { type: string }) {
  const isMdScreen = useMdScreen();
  // Both sizes keep the picture close to 16:9: 288 × 9 / 16 is 162, and 420 gives 236.25, drawn as
  // 236.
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
        {`Vantorix is a simple, fast and secure place to buy Bitcoin and other coins with a ${type}. You compare the rates of many sellers, and your assets stay safe.`}
      </VText>
      <VText type="l2">
        {'Whether this is your first coin or your hundredth: buying crypto starts from 0.3 USD.\n'}
      </VText>
      <VText type="l2" bold>
        {`Our goal is that anybody can trade with anybody, without having to trust a stranger. To buy Bitcoin with a ${type} on Vantorix:`}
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
        {`You can buy USDT and other coins with a ${type} too, and sell your other gift cards by the same steps.`}
      </VText>
    </View>
  );
}

/**
 * `flex: 1` on the words makes a long step wrap beside its number instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  section: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingVertical: 16 },
  picture: { alignItems: 'center' },
  steps: { gap: 12 },
  step: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
