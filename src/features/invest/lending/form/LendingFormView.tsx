/*
 * Lays out the form page: head, notices, an optional load failure, and a card with the tabs and
 * the form for the active one. It keeps no state, so the coin and the tab change only when the
 * parent passes new props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ContactSupport from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { NoticeMessages } from '@/navigation/notices';
import type { TabItem } from '@/ui/base/props';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Tabs } from '@/ui/classic/Tabs';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import type { LendingType } from '../records';
import { LendingTabContainer } from './LendingTabContainer';

interface Props {
  currency: string;
  activeTab: LendingType;
  tabsItem: TabItem<LendingType>[];
  /** Says that the user's position could not be loaded: its figures may be old. */
  failed?: ReactNode;
  /** Why nothing can be done here now. */
  restrictedContent?: string;
  /**
   * Called by the tabs, and with supply by the prompt for users without collateral.
   */
  onChangeLendingTab(type: LendingType): void;
}

/**
 * The key below joins coin and step, so changing either mounts a fresh container: the typed amount
 * goes, and the old container resets the form's store slice as it leaves. The restriction text
 * here only informs; the button is disabled by a check of its own further down.
 */
export const LendingFormView = ({
  currency,
  activeTab,
  tabsItem,
  failed,
  restrictedContent,
  onChangeLendingTab: change,
}: Props) => (
  <ContainerCompact testID="lending-form">
    <PageHead title={translate('lending_request')} back={{ type: 'root.lending' }} />
    <View style={styles.page}>
      <NoticeMessages places={['lending']} testID="lending-notice-messages" />
      {failed}
      <Card size="lg" style={styles.panel}>
        {restrictedContent && <AlertSection type="warning" content={restrictedContent} hideIcon hideCloseBtn />}
        <Tabs testID="lending-form-tabs-section" items={tabsItem} value={activeTab} onChange={change} />
        {/* An amount of one coin says nothing about another. */}
        <LendingTabContainer
          key={`${currency} ${activeTab}`}
          currency={currency}
          lendingType={activeTab}
          onSupplyClicked={() => change('supply')}
        />
      </Card>
      <ContactSupport />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 }, panel: { gap: 20 } });
