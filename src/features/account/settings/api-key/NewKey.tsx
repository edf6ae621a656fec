/*
 * Shows the secret of a key just confirmed, with a way to copy it and a button to put it away. The
 * values come from the slice through ApiKeysPage, and the button empties justGeneratedKey there,
 * which also removes this box.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { cancelGenerateKey } from './actions';
import type { NewApiKey } from './records';

/** Shows the secret of a new key. When it is put away, nobody sees it again. */
export function NewKey({ number, secret }: NewApiKey) {
  // The secret is not copied into local state, so clearing the slice is enough to take it off the
  // screen.
  const dispatch = useDispatch();
  return (
    <Box testID="new-api-key" style={styles.key}>
      <VText type="h6" heading={3}>
        {translate('api_key_new', { id: number })}
      </VText>
      <VText>{translate('api_key_new_guide')}</VText>
      <CopiableArea value={secret} name={translate('api_key_secret')} textTruncate={false} />
      <Button type="light" fullWidth title={translate('api_key_saved')} onPress={() => dispatch(cancelGenerateKey())} />
    </Box>
  );
}

const styles = StyleSheet.create({
  key: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.violet40 },
});
