import { StyleSheet, View } from 'react-native';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VButton } from '@/ui/classic/VButton';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { Panel } from '../pieces/Panel';
import type { ArtuvoProjectRecord } from '../records';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { ProjectItem } from './ProjectItem';

/** The project that we promote, with what it is about. */
export function Spotlight({ project }: { project: ArtuvoProjectRecord }) {
  const t = useArtuvoTranslate();
  return (
    <Panel testID="artuvo-spotlight">
      <Row verticalSpacing="md">
        <Col xs={12} lg={6}>
          <ProjectItem project={project} />
        </Col>
        <Col xs={12} lg={6}>
          <View style={styles.words}>
            {project.description?.map(key => (
              <VText key={key} type="l2" color="text600">
                {t(key)}
              </VText>
            ))}
            <RootLink to={{ type: 'root.artuvo.project', payload: { id: project.id } }} variant="none">
              <VButton>{t('projects.see')}</VButton>
            </RootLink>
          </View>
        </Col>
      </Row>
    </Panel>
  );
}

const styles = StyleSheet.create({ words: { gap: 12 } });
