/*
 * Picks the buyer's pictures out of the trade's message thread and shows them as thumbnails;
 * pressing one opens its message in a dialog. It reads the thread from the store and does not load
 * it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isOwnAddress } from '@/core/env/ownAddress';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { AttachmentDialog } from '../../chat/AttachmentDialog';
import type { TradeMessage, TradeWithRole } from '../records';
import { selectTradeThread } from '../state';

/** The pictures that the buyer has sent: the seller compares them with what has arrived. */
export function ProofsOfBuyer({ tradeWithRole: { trade, partner } }: { tradeWithRole: TradeWithRole }) {
  // Until messages is set, the list is empty and the caption stays away, so "no proofs" is not
  // claimed before anything is known.
  const { messages } = useSelector(selectTradeThread(trade.ref)); // loaded by the chat beside it
  // The opened message is also the dialog's switch: undefined means closed.
  const [opened, setOpened] = useState<TradeMessage>();
  // A message counts if it bears the partner's name, does not come from a moderator and has a
  // thumbnail address that isOwnAddress accepts. Plain text messages therefore drop out as well.
  const proofs = (messages ?? []).filter(
    ({ sender_name, is_moderator, attachment_thumb_url }) =>
      sender_name === partner.username && !is_moderator && isOwnAddress(attachment_thumb_url),
  );
  return (
    <Card testID="trade-upload-proof" style={styles.block}>
      <AttachmentDialog isModalOpen={Boolean(opened)} message={opened} onClose={() => setOpened(undefined)} />
      <VText type="h6">{translate('upload_proof')}</VText>
      {messages && (
        <VText color="text600">
          {translate(proofs.length > 0 ? 'trade_proofs_of' : 'trade_no_proofs_of', { partner: partner.username })}
        </VText>
      )}
      <View style={styles.pictures}>
        {proofs.map(proof => (
          <Pressable
            key={proof.id}
            role="button"
            aria-label={translate('chat_open_picture')}
            onPress={() => setOpened(proof)}
          >
            <VImage src={proof.attachment_thumb_url} width={96} height={96} borderRadius={8} hasBorder />
          </Pressable>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
