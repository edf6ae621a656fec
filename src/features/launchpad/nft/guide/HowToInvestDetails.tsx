/*
 * Draws one numbered part of the guide: its title, its steps as a list, and a link for further
 * reading. The group brings translation keys, which become texts only here.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { StepGroup } from './steps';

interface Props extends StepGroup {
  /** Its number. */
  stepIndex: number;
}

/** The steps of one part, and where more can be read about it. */
export function HowToInvestDetails({ stepIndex, title, steps, detailsUrl }: Props) {
  // The address is itself a translation, so it can differ by language; it is both the link's
  // target and its visible text.
  const address = translate(detailsUrl);
  return (
    <View style={{ gap: 8 }}>
      <VText bold heading={3}>
        {stepIndex}. {translate(title)}
      </VText>
      <Ul>
        {steps.map(key => (
          <Li key={key}>{translate(key)}</Li>
        ))}
      </Ul>
      <VText italic>{translate('artuvo_step_details_link')}</VText>
      <ExternalLink href={address} rel="noopener noreferrer">
        {address}
      </ExternalLink>
    </View>
  );
}
