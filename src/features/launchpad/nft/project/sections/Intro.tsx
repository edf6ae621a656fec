import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { ProjectLink } from '../../records';
import { getCurrentLocaleArtuvo } from '../../translator/getCurrentLocaleArtuvo';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

/** Where more can be read about the project. */
export function Intro() {
  const project = useOpenProject();
  return (
    <View style={styles.links}>
      {project.links?.map(link => (
        <IntroLink key={link.label} {...link} />
      ))}
    </View>
  );
}

function IntroLink({ label, href }: ProjectLink) {
  const text = useArtuvoTranslate()(label);
  const address = typeof href === 'object' ? href[getCurrentLocaleArtuvo()] : href;
  if (address) return <ExternalLink href={address}>{text}</ExternalLink>;
  return <VText color="primaryA">{text}</VText>;
}

const styles = StyleSheet.create({ links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 } });
