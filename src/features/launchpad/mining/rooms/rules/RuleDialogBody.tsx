import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { calculateRuleUrl } from '../articles';
import { styles } from '../styles';

export const RuleDialogBody = () => (
  <View style={styles.block}>
    <VText bold>{translate('summary_rules')}</VText>
    <Ul>
      <Li>{translate('view_rule_detail1')}</Li>
      <Li>{translate('view_rule_detail2', { kovra_new_signup_bonus: 0.2 })}</Li>
      <Li>{translate('view_rule_detail3', { kovra_newbie_bonus: 1 })}</Li>
    </Ul>
    <Alert variant="info">{translate('expired_rule')}</Alert>
    <ExternalLink href={calculateRuleUrl(useServerEnv('locale'))}>
      <VText underline align="right" color="primaryA">
        {translate('view_detail')}
      </VText>
    </ExternalLink>
  </View>
);
