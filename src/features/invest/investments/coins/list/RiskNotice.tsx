import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { ListItemWrapper } from './ListItemWrapper';

/** Said before anybody chooses a coin. */
export const RiskNotice = () => (
  <ListItemWrapper paddingTop={12}>
    <AlertSection type="warning" hideCloseBtn content={translate('invest_risk')} />
  </ListItemWrapper>
);
