/*
 * Chooses by role between looking at the proofs and adding one. On the buyer's side the card holds
 * whether the popup is open, while the popup holds the typed card code and the document to upload.
 * A sent picture is put into the store as a chat message, and a card code, if there is one, is
 * sent as a second message before the popup closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { insertNewMessage, submitMessage } from '../actions';
import { DocumentFields, useDocument } from '../document-upload';
import { cardMessage } from '../model/giftCard';
import { isPaidInCash } from '../payment-information/rules';
import { TradePopup } from '../popups/TradePopup';
import type { TradeMessage, TradeWithRole } from '../records';
import { GiftCardCodeInput } from './GiftCardCodeInput';
import { ProofsOfBuyer } from './ProofsOfBuyer';
import { proofOf } from './proof';

interface TradeUploadProofProps {
  tradeWithRole: TradeWithRole;
  /** The popup is open at first. */
  proofDialogOpen?: boolean;
}

/** While a payment is being checked: the pictures that prove it, added by the buyer and seen by the seller. */
export const TradeUploadProof = (props: TradeUploadProofProps) =>
  props.tradeWithRole.role === 'seller' ? (
    <ProofsOfBuyer tradeWithRole={props.tradeWithRole} />
  ) : (
    <AddProof {...props} />
  );

/** The picture arrives in the chat. */
function AddProof({ tradeWithRole: { trade }, proofDialogOpen = false }: TradeUploadProofProps) {
  // The prop gives only the first value: changing it later neither opens nor closes the popup.
  const [isOpened, setOpened] = useState(proofDialogOpen);
  return (
    <Card testID="trade-upload-proof" style={styles.block}>
      <View style={styles.words}>
        <VText heading={2} type="h6">
          {translate('upload_proof')}
        </VText>
        {isPaidInCash(trade) ? (
          // The seller is told to look for exactly this.
          translate('cash_deposit_submission_instruction', {
            COIN: trade.coin_currency.toUpperCase(),
            seller: trade.seller_username,
            ref: trade.ref,
          })
        ) : (
          <VText color="text600">{translate('upload_proof_desc')}</VText>
        )}
      </View>
      <Button type="light" title={translate('chat_add_picture')} onPress={() => setOpened(true)} />
      <UploadProofPopup
        tradeRef={trade.ref}
        giftCardType={trade.gift_card_type}
        isOpened={isOpened}
        onClose={() => setOpened(false)}
      />
    </Card>
  );
}

interface UploadProofPopupProps {
  tradeRef: string;
  /**
   * Goes to the code field and to cardMessage, which puts the card's name in front of the code.
   */
  giftCardType?: string | null;
  isOpened: boolean;
  /**
   * Called when the popup is dismissed and also after a successful send.
   */
  onClose(): void;
}

function UploadProofPopup({ tradeRef, giftCardType, isOpened, onClose }: UploadProofPopupProps) {
  const dispatch = useDispatch();
  const [code, setCode] = useState('');
  // The server's answer comes untyped and is taken for a message. trade_ref stands after the
  // spread, so this trade's ref wins over one in the answer.
  const showInChat = (message: unknown) =>
    void dispatch(insertNewMessage({ ...(message as TradeMessage), trade_ref: tradeRef }));
  // A message with a picture shows no words: the code follows in one of its own.
  const onSent = () => {
    // An empty code sends no second message. With the type "Steam" and the code "ABCD-1234" the
    // chat gets "Gift card code · Steam: ABCD-1234", and codeIn finds the code again by the card's
    // name, the colon and the space. A change to that form has to be made on both sides.
    if (code)
      dispatch(submitMessage({ trade_ref: tradeRef, content: cardMessage({ gift_card_type: giftCardType }, code) }));
    onClose();
  };
  // The two texts are for the fields. The rest tells useDocument where to post, under which field
  // name the file goes and which question to ask about it.
  const { description, helpText, ...options } = proofOf(tradeRef);
  const document = useDocument({ ...options, onDocumentUploaded: showInChat, onSent });
  // isIncomplete holds back the send button until the document is complete, except where isTestEnv
  // is set. While a send is running it is held back there too, so a second press can't post the
  // picture twice.
  return (
    <TradePopup
      isOpened={isOpened}
      onClose={onClose}
      title={translate('upload_proof')}
      confirmTitle={translate('send')}
      cancelTitle={translate('close')}
      isIncomplete={(!document.isComplete && !isTestEnv) || document.isSending}
      onConfirm={document.send}
    >
      <View style={styles.fields}>
        <DocumentFields document={document} description={description} helpText={helpText} />
        <GiftCardCodeInput type={giftCardType} onChange={setCode} />
      </View>
    </TradePopup>
  );
}

const styles = StyleSheet.create({ block: { gap: 12 }, words: { gap: 4 }, fields: { gap: 16 } });
