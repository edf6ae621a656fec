/*
 * Opens a dialog that shows the offer being written the way others would meet it in a list. The
 * row is made from the live form values, passed through `offerToSave` and joined with the current
 * user's name, so it shows what is typed now, saved or not. `isOpened` alone governs the dialog,
 * and both ways out of it call `close`.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { Link } from '@/ui/classic/Link';
import { VText } from '@/ui/kit/VText';
import { OfferItem } from '../../../offers/offers-list';
import type { OwnOffer } from '../../../offers/records';
import type { OfferFormValues } from '../../records';
import { offerToSave } from '../../rules';

/** Shows the offer as a row of the market. */
export function PreviewIconWithText() {
  const { values } = useFormikContext<OfferFormValues>();
  const username = useCurrentUser()?.username;
  // The dialog's body hangs on this too: while it is false, `offerToSave` does not run at each
  // keystroke in the form.
  const [isOpened, setOpened] = useState(false);
  const close = () => setOpened(false);
  return (
    <View style={styles.row}>
      <Icon icon="eye" size={24} color="primaryA" />
      <Link testID="preview" onClick={() => setOpened(true)}>
        {translate('preview')}
      </Link>
      <VText color="text600" style={styles.text}>
        {translate('offer_form_preview_text')}
      </VText>
      <ConfirmDialog
        hideCancelButton
        buttonsAlignedRight
        modalSize="lg"
        isOpened={isOpened}
        title={translate('preview')}
        confirmText={translate('close')}
        body={isOpened && <OfferItem preview isOfferCreator offer={{ username, ...offerToSave(values) } as OwnOffer} />}
        onConfirm={close}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
