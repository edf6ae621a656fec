/*
 * Shows a button that opens the whole verification in a sheet of full height. The context tells
 * the steps inside that another feature hosts them, which EkycResult reads to decide on its footer
 * button. SheetBar comes before the steps, because ways back that are registered later go first.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import type { OpenHandle } from '@/ui/base/props';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { AboveVerification } from '../../VerificationPage';
import { AccountVerifyWithEKyc } from '../AccountVerifyWithEKyc';
import type { EkycProps } from '../records';
import { KycContext } from './kycContext';
import { SheetBar } from './SheetBar';

/**
 * Kept outside the component so that the context value stays the same object, and a render here
 * doesn't redraw everything that reads it.
 */
const IN_SHEET = { renderFromOtherFeature: true };

interface Props extends EkycProps {
  /** Of the button. */
  title?: string;
}

/** Lets somebody prove who they are without leaving what they are doing. */
export function VantorixEkyc({ title = translate('verify_now_button'), ...props }: Props) {
  const sheet = useRef<OpenHandle>(null);
  // Top handle, closing and backdrop are all switched off, so the way out that is wired up here is
  // the onClose of SheetBar.
  return (
    <View>
      <Button fullWidth title={title} onPress={() => sheet.current?.open()} />
      <BottomSheet
        ref={sheet}
        height="100%"
        showTopHandler={false}
        closable={false}
        backDropClosable={false}
        bodyStyle={styles.body}
      >
        <KycContext value={IN_SHEET}>
          <AboveVerification value={null}>
            <SheetBar onClose={() => sheet.current?.close()} />
            <View style={styles.body}>
              <AccountVerifyWithEKyc {...props} />
            </View>
          </AboveVerification>
        </KycContext>
      </BottomSheet>
    </View>
  );
}

/**
 * Serves twice: for the body of the sheet, and for the room that is left below the bar.
 */
const styles = StyleSheet.create({ body: { flex: 1, padding: 0 } });
