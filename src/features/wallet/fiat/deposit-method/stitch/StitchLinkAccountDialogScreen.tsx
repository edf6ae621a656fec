import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import type { OpenHandle } from '@/ui/base/props';
import { Loading } from '@/ui/classic/Loading';
import { BottomSheet } from '@/ui/kit/BottomSheet';

interface StitchLinkAccountDialogScreenProps {
  ref?: Ref<OpenHandle>;
  loading: boolean;
  /** The bank's page. */
  parUrl?: string;
  /** Asked before the page moves on; false keeps it where it is. */
  onRequest(address: string): boolean;
}

/** The pages on which a bank asks its customer whether we may fetch their deposits. */
export const StitchLinkAccountDialogScreen = ({
  ref,
  loading,
  parUrl,
  onRequest,
}: StitchLinkAccountDialogScreenProps) => (
  <BottomSheet ref={ref} height="100%" title={translate('link_an_account')} animation={!isTestEnv}>
    {loading ? (
      <Loading />
    ) : (
      <WebPage
        title={translate('link_an_account')}
        address={parUrl}
        purpose="payment"
        onRequest={onRequest}
        style={styles.page}
      />
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, flexShrink: 0, flexBasis: 300, width: '100%' } });
