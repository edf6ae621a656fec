/*
 * Renders the description and then the requirements as markdown, each under its own heading, and
 * leaves out what is blank.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MarkdownText } from '@/ui/shared/markdown/MarkdownText';
import type { MissionOffer } from '../records';

/** In its owner's words. */
export function OfferTexts({ offer: { description, requirements } }: { offer: MissionOffer }) {
  const texts = { description, requirements };
  // Trimming serves only this test: a text of mere spaces counts as absent, while one that is kept
  // is rendered untrimmed.
  const given = (['description', 'requirements'] as const).filter(name => texts[name].trim());
  // Otherwise two blank texts would leave an empty card.
  if (given.length === 0) return null;
  return (
    <Card style={styles.card}>
      {given.map(name => (
        <View key={name} style={styles.text}>
          <VText heading={2} type="h5">
            {translate(name)}
          </VText>
          <MarkdownText isByUsers text={texts[name]} />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 20 }, text: { gap: 8 } });
