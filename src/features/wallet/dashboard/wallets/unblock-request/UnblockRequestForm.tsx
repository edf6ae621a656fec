/*
 * Collects a selfie and a note and dispatches them as one request. The words for the sheet go both
 * to the sample picture and to the instructions, so the two agree. The picture's address and the
 * note live in local state, while progress and error come from the slice. Since the form stays
 * mounted when a request fails, what was entered is still there for the next try.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatDate } from '@/core/dates';
import type { CurrentUserRecord } from '@/core/session/records';
import { UploadDocument } from '@/features/verification/documents/upload';
import { translate } from '@/i18n';
import { Alert, TextareaInput, useLgScreen } from '@/ui/classic';
import { Button } from '@/ui/kit';
import { requestUnblock } from './actions';
import { HandwrittenPaperImage } from './HandwrittenPaperImage';
import { unblockRequestSlice } from './slice';

/** Nobody can take an old picture for it, or that of another request. */
const wordsFor = ({ username }: CurrentUserRecord) => `Vantorix ${username} ${formatDate(Date.now() / 1000)}`;

export function UnblockRequestForm({ currentUser }: { currentUser: CurrentUserRecord }) {
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  const state = useSelector(unblockRequestSlice.select);
  const [handWrittenContent] = useState(() => wordsFor(currentUser)); // also when midnight passes
  const [image_url, setImage] = useState('');
  const [user_note, setNote] = useState('');
  const [isTried, setTried] = useState(false);
  // The first press marks the form as tried, and only from then on can the message about a missing
  // selfie appear; it goes again once an address is set. Without an address nothing is dispatched.
  // The note is optional: one made of spaces alone goes out as an empty text.
  const send = () => {
    setTried(true);
    if (image_url) dispatch(requestUnblock({ image_url, user_note: user_note.trim() }));
  };
  return (
    <View style={[styles.form, isWide && styles.wide]}>
      <HandwrittenPaperImage handWrittenContent={handWrittenContent} />
      <View style={[styles.form, isWide && styles.beside]}>
        {translate('request_unblock_balance_message', { handWrittenContent })}
        <UploadDocument
          type="face"
          testID="unblock-selfie"
          value={image_url}
          onChange={address => setImage(address)}
          message={isTried && !image_url && translate('unblock_selfie_required')}
        />
        <TextareaInput
          label={translate('unblock_note')}
          value={user_note}
          onChange={({ nativeEvent }) => setNote(nativeEvent.text)}
        />
        {state.status === 'failed' && <Alert variant="danger">{state.error}</Alert>}
        {/* One next step: first the selfie. */}
        <Button
          fullWidth
          type={image_url ? 'primary' : 'light'}
          title={translate('unblock_send')}
          loading={state.status === 'sending'}
          onPress={send}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  beside: { flex: 1 },
});
