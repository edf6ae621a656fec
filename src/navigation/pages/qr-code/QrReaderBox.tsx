/*
 * Sends each text the camera reads through a check, then opens it as a link or shows the error
 * dialog. In the test environment a button feeds a ready link into the same path, so it can be
 * tried without a camera.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp, isTestEnv } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { CodeReader } from '@/ui/media/CodeReader';
import { handleOpenLink, isUsableLink } from './openScannedLink';
import { getTestLink } from './paymentLink';
import { ScanErrorDialog, type ScanErrorHandle } from './ScanErrorDialog';

/** Looks through the camera for a code of the exchange and opens what it leads to. */
export function QrReaderBox({ isActive }: { isActive: boolean }) {
  const dispatch = useDispatch();
  const problem = useRef<ScanErrorHandle>(null);
  const scan = async (text: string) => {
    // The check has to come first, since handleOpenLink dispatches whatever it is given. It is
    // asynchronous because the list of own hosts is.
    if (await isUsableLink(text)) handleOpenLink(dispatch, text);
    else problem.current?.show();
  };
  return (
    <>
      <CodeReader
        guide={translate('qr_point_at_code')}
        color={isNativeApp ? 'white' : 'text600'}
        isActive={isActive}
        onScan={text => void scan(text)}
      />
      {isTestEnv && (
        <Button type="text" title="Test" testID="qr-test-link" onPress={() => void getTestLink().then(scan)} />
      )}
      <ScanErrorDialog ref={problem} />
    </>
  );
}
