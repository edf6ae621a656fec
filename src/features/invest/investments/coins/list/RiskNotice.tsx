import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { AlertSection } from '@/ui/kit/AlertSection';
import { ListItemWrapper } from './ListItemWrapper';

/** Said before anybody chooses a coin. */
export const RiskNotice = () => (
  <ListItemWrapper paddingTop={isNativeApp ? 12 : 0}>
    <AlertSection type="warning" hideCloseBtn content={translate('invest_risk')} />
  </ListItemWrapper>
);
