/*
 * Switches one page between the form that takes a loan and the list of loans, with the contact for
 * support below both. When the form reports that it is done, the view turns to the loans, so the
 * user lands where the new loan is listed. A request to pick a currency goes up to the parent,
 * which owns the dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ContactSupport from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Tabs } from '@/ui/classic/Tabs';
import { Card } from '@/ui/kit/Card';
import { LoansTab } from './active-loans';
import { BorrowFormContainer, type BorrowFormContainerProps } from './borrow';

type Tab = 'borrow' | 'active-loans';

/** Taking a loan, and the loans that run. */
export function FixedLendingView({ onToggleAssetDialog }: Pick<BorrowFormContainerProps, 'onToggleAssetDialog'>) {
  // Just one tab is mounted at a time. Leaving the borrow tab unmounts its form, and whatever that
  // keeps in component state goes with it.
  const [activeTab, setActiveTab] = useState<Tab>('borrow');
  return (
    <ContainerCompact testID="fixed-lending-view">
      <PageHead title={translate('fixed_lending')} />
      <View testID="fixed-lending-form" style={styles.page}>
        <Tabs<Tab>
          testID="fixed-lending-tab-items"
          items={[
            { value: 'borrow', text: translate('borrow'), testID: 'borrow-tab' },
            { value: 'active-loans', text: translate('fixed_lending_active_loans'), testID: 'active-loans-tab' },
          ]}
          value={activeTab}
          onChange={setActiveTab}
        />
        {activeTab === 'borrow' ? (
          <Card>
            <BorrowFormContainer {...{ onToggleAssetDialog }} onDone={() => setActiveTab('active-loans')} />
          </Card>
        ) : (
          <LoansTab />
        )}
        <ContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
