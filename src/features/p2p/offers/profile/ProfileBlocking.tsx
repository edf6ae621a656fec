/*
 * Shows whether a trader is blocked and offers the opposite behind a confirmation. The state is
 * taken from the store first and from the prop only while the store has none, so the button can
 * turn round after an answer without the parent passing anything new.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { VText } from '@/ui/kit/VText';
import { blockProfile } from './actions';
import { selectProfilePage, selectProfileSummary } from './slices';

interface ProfileBlockingProps {
  username: string;
  /** As it was when the profile was loaded. */
  isBlocked?: boolean;
}

/** Keeps a trader away, or lets them come back. */
export function ProfileBlocking({ username, isBlocked: wasBlocked = false }: ProfileBlockingProps) {
  const dispatch = useDispatch();
  const { blocking } = useSelector(selectProfilePage);
  // A stored false counts as well: with wasBlocked true and false in the store, the button reads
  // "block".
  const isBlocked = useSelector(selectProfileSummary).publicProfile?.isBlocked ?? wasBlocked;
  const title = translate(isBlocked ? 'unblock' : 'block');
  return (
    <View style={styles.control}>
      {isBlocked && <VText>{translate('blocked')}</VText>}
      <ConfirmButton
        buttonId={isBlocked ? 'btn-unblock-trader' : 'btn-block-trader'}
        buttonProps={{ variant: 'danger', outline: true, size: 'md', text: title, loading: blocking.loading }}
        modalProps={{
          title,
          body: translate(isBlocked ? 'unblockExplanation' : 'blockExplanation'),
          modalSize: 'sm',
          // Sends the state that is wanted, not a toggle: from blocked it asks for isBlocked
          // false.
          onConfirm: () => dispatch(blockProfile({ username, isBlocked: !isBlocked })),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ control: { alignItems: 'flex-start', gap: 8 } });
