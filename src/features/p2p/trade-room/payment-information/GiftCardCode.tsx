/*
 * Takes the code of a gift card from the buyer and sends it as a chat message of the trade. A sent
 * message is followed through the outgoing list of the trade's thread: while it waits there the
 * button shows that it is loading, and once it has failed a second button sends the same message
 * again. Codes that useSentCodes reports stand above the input.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { submitMessage } from '../actions';
import { cardMessage, cardOf, codeIn } from '../model/giftCard';
import type { OwnMessage, TradeRecord } from '../records';
import { selectTradeThread } from '../state';
import { useSentCodes } from './useSentCodes';

/** Whoever pays with a gift card gives its code. It goes to the seller in the chat, where our support team sees it too. */
export function GiftCardCode({ trade }: { trade: TradeRecord }) {
  const dispatch = useDispatch();
  const { outgoing = [] } = useSelector(selectTradeThread(trade.ref));
  const [code, setCode] = useState('');
  const given = useSentCodes(trade);
  // Finds the first outgoing message that carries a code for this trade. Other chat messages must
  // not block the button, and those without a content have no text to search.
  const onItsWay = outgoing.find(({ message }) => 'content' in message && codeIn(trade, message.content).length > 0);

  const send = (message: OwnMessage) => void dispatch(submitMessage(message));
  const give = () => {
    if (!code.trim()) return;
    // The message has to be built by cardMessage, since codeIn must find the code in it again.
    // Spaces around the code are cut off, and emptying the input disables the button, so another
    // press doesn't send the same code twice.
    send({ trade_ref: trade.ref, content: cardMessage(trade, code.trim()) });
    setCode('');
  };
  return (
    <View testID="gift-card-payment" style={styles.code}>
      {given.map((one, at) => (
        <View key={at} style={styles.given}>
          <Icon name="check" size={16} color="green500" />
          <VText>{translate('trade_card_code_sent', { code: one })}</VText>
        </View>
      ))}
      {onItsWay?.hasFailed && (
        <View style={styles.given}>
          <VText color="red500">{translate('chat_not_sent')}</VText>
          <Button
            type="text"
            size="small"
            title={translate('chat_send_again')}
            onPress={() => send(onItsWay.message)}
          />
        </View>
      )}
      <Input
        testID="card-code"
        label={`${translate('card_code')} ${cardOf(trade)}`}
        value={code}
        onChangeText={setCode}
      />
      <Button
        fullWidth
        type="light"
        title={translate('trade_card_send_code')}
        loading={Boolean(onItsWay && !onItsWay.hasFailed)}
        disabled={!code.trim()}
        onPress={give}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { gap: 12 },
  given: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
