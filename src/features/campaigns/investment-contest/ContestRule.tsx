/*
 * States who may take part and until when one can sign up, and links to the post with the full
 * rules. The date is worked out from DEADLINE, which the countdown uses too, so the two cannot
 * drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { CampaignSection } from '../landing';
import { DEADLINE, rulesPost } from './contest';

export const ContestRule = () => (
  <CampaignSection color="violet50" title={translate('investment_contest_rule')}>
    <View style={styles.rules}>
      <Rule
        name={translate('investment_contest_rule_participants')}
        text={translate('investment_contest_rule_participants_condition')}
      />
      <Rule
        name={translate('investment_contest_rule_registration_period')}
        text={translate('investment_contest_rule_time_registration', { date: formatDate(Number(DEADLINE) / 1000) })}
      />
      <RootLink isTarget to={rulesPost()}>{`${translate('investment_contest_rule_learn_more')} >>`}</RootLink>
    </View>
  </CampaignSection>
);

/**
 * The name is nested inside the outer text, so both flow and wrap as one paragraph with only the
 * name in bold.
 */
const Rule = ({ name, text }: { name: string; text: string }) => (
  <VText size={16}>
    <VText size={16} bold>
      {`${name}: `}
    </VText>
    {text}
  </VText>
);

const styles = StyleSheet.create({ rules: { alignSelf: 'center', gap: 12, maxWidth: 380 } });
