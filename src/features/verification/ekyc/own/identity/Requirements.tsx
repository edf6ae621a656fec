/*
 * Holds back its children until the store lists at least one required document, and shows a
 * spinner or, once `requirementsMissing` is set, a failure message. Nothing is fetched here: the
 * reload button calls `onBack`, just as going back does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useOwnWayBack } from '@/navigation';
import { Spin } from '@/ui/kit/Spin';
import { LoadFailed } from '@/ui/shared';
import { verifyWithEKyc } from '../../slice';
import { EkycAbsoluteView } from '../EkycAbsoluteView';

interface Props {
  onBack(): void;
  children: ReactNode;
}

/** Waits for what the country asks to see. */
export function Requirements({ onBack, children }: Props) {
  const { documentRequirements, requirementsMissing } = useSelector(verifyWithEKyc.select);
  const isThere = documentRequirements.required_documents.length > 0;
  // Once the children are shown this passes `undefined`, which leaves the way back to them.
  useOwnWayBack(isThere ? undefined : onBack);
  if (isThere) return children;
  return (
    <EkycAbsoluteView>
      {requirementsMissing ? (
        // The country is still chosen there: one press asks again.
        <LoadFailed message={translate('fetching_data_error')} onReload={onBack} />
      ) : (
        <View style={styles.waiting}>
          <Spin size="large" />
        </View>
      )}
    </EkycAbsoluteView>
  );
}

const styles = StyleSheet.create({ waiting: { padding: 48, alignItems: 'center' } });
