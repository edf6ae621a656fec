/*
 * Shows the messages of a trade as plain lines of sender and text, with a field and a button for
 * writing another. The draft is local state; the messages and the sign that one is being sent come
 * from the shared hook for this trade.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { submitMessage } from '../actions';
import type { TradeWithRole } from '../records';
import { useTradeMessages } from '../useTrade';

/** The chat of a trade with the place to write in it, beside or below what the trade is about. */
export function TradeThread({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, partner } = tradeWithRole;
  // The list is empty until messages are loaded, so the field can be used before that.
  const { messages = [], sending } = useTradeMessages(trade.ref);
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  // The field is emptied at once, without waiting for the outcome. The button is disabled for mere
  // spaces, but the text itself is sent untrimmed.
  const send = () => {
    dispatch(submitMessage({ trade_ref: trade.ref, content: text }));
    setText('');
  };
  return (
    <Card testID="trade-thread" style={{ gap: 12 }}>
      {messages.map(({ id, sender_name, content }) => (
        <VText key={id}>{`${sender_name}: ${content ?? ''}`}</VText>
      ))}
      <Input
        value={text}
        onChangeText={setText}
        label={translate('message_send_message_to_s', { user: partner.username })}
      />
      <Button title={translate('send')} loading={sending} disabled={!text.trim()} onPress={send} />
    </Card>
  );
}
