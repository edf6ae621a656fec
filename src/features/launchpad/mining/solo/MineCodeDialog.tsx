/*
 * Asks for a code and sends it along with the wish to mine. useCodeEntry holds what is typed and
 * passes it on as `otp`, while `press` and `codeError` come back from the slice. No open state is
 * kept here: closing dispatches mineKovraRefused, and the parent decides by `press` whether the
 * dialog is still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCodeEntry } from '@/features/account/code-entry';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { mineKovraRefused, requestMineKovraOtp } from '../actions';
import { miningKovraSlice } from '../slice';

/** Now and then the exchange sends a code, to see that a person mines. It is drawn while it is open. */
export function MineCodeDialog() {
  const dispatch = useDispatch();
  // The slice's error shows only while the field has none of its own.
  const { press, codeError } = useSelector(miningKovraSlice.select);
  const { code, send, field } = useCodeEntry(otp => dispatch(requestMineKovraOtp({ otp })));
  // While the code is under way the field is locked and the dialog shows that it is loading.
  const isSent = press === 'code sent';
  return (
    <ConfirmDialog
      isOpened
      testID="mine-kovra-code"
      title={translate('mine_kovra_code')}
      body={
        <View style={styles.form}>
          <VText>{translate('mine_kovra_code_sent')}</VText>
          <OTPInput
            label={translate('mine_kovra_code_label')}
            autoFocus
            disabled={isSent}
            {...field}
            error={field.error || codeError}
          />
        </View>
      }
      confirmText={translate('mine_kovra')}
      cancelText={translate('button_cancel')}
      disableConfirmButton={code === ''}
      loading={isSent}
      onConfirm={send}
      onClose={() => dispatch(mineKovraRefused({ needsCode: false }))}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
