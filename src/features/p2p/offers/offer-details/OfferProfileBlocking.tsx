/*
 * Offers a single button that blocks the trader or lets them back, after a confirmation.
 * Confirming dispatches updateBlocking, and the progress and the failure of that request are read
 * back from the offer-details slice. Nothing is remembered here: the button changes its label only
 * once the parent passes a new isBlocked.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { ConfirmButton } from '@/ui/classic/ConfirmButton';
import { Loading } from '@/ui/classic/Loading';
import { PlainText } from '@/ui/classic/PlainText';
import { updateBlocking } from './actions';
import { selectOfferDetails } from './slice';

interface OfferProfileBlockingProps {
  /** Of the offer's owner. */
  username: string;
  isBlocked?: boolean;
}

/** Keeps the offer's owner away, or lets them come back. */
export function OfferProfileBlocking({ username, isBlocked = false }: OfferProfileBlockingProps) {
  const dispatch = useDispatch();
  // Both values belong to the slice and not to the username given, so two of these on one screen
  // would show the same spinner and the same error.
  const { blockUpdating, blockUpdateError } = useSelector(selectOfferDetails);
  const title = translate(isBlocked ? 'profile_unblock' : 'profile_block');
  return (
    <View testID={`profile-blocking ${blockUpdating ? 'loading' : ''}`} style={styles.block}>
      {blockUpdating && <Loading />}
      {blockUpdateError && <Alert variant="danger">{translate('profile_error_blocking')}</Alert>}
      <View style={styles.line}>
        {isBlocked && <PlainText>{`${translate('profile_blocked')} `}</PlainText>}
        <ConfirmButton
          buttonId={isBlocked ? 'btn-unblock-trader' : 'btn-block-trader'}
          buttonProps={{ variant: 'danger', outline: true, size: 'md', text: title, disabled: blockUpdating }}
          modalProps={{
            title,
            body: translate(isBlocked ? 'profile_unblock_explanation' : 'profile_block_explanation'),
            modalSize: 'sm',
            // Sends the state that is wanted, not a toggle: with isBlocked false it asks for true.
            onConfirm: () => dispatch(updateBlocking({ username, value: !isBlocked })),
          }}
        />
      </View>
    </View>
  );
}
OfferProfileBlocking.displayName = 'OfferProfileBlocking';

const styles = StyleSheet.create({
  block: { gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
