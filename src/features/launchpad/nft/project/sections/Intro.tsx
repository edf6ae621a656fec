import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import type { ProjectLink } from '../../records';
import { getCurrentLocaleArtuvo } from '../../translator/getCurrentLocaleArtuvo';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

/** What the project is called, and where more can be read. */
export function Intro() {
  const project = useOpenProject();
  const title = useProjectTitle(project);
  useEffect(() => void setTranslated(title), [title]);
  return (
    <View style={{ gap: 8 }}>
      <VText size={36} bold heading={PAGE_HEADING}>
        {title}
      </VText>
      <View style={styles.links}>
        {project.links?.map(link => (
          <IntroLink key={link.label} {...link} />
        ))}
      </View>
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
