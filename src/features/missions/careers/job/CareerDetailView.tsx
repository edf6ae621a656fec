/*
 * Draws the whole job: its terms, the way to apply and the full text in the wide column, and a few
 * other jobs beside it. On smaller screens the other jobs come below, set off by a dashed line.
 */
import { StyleSheet, View } from 'react-native';
import { PageHead } from '@/navigation/location/PageHead';
import { Col } from '@/ui/classic/Col';
import { HtmlView } from '@/ui/classic/HtmlView';
import { Row } from '@/ui/classic/Row';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { departmentOf } from '../lists';
import type { JobItem } from '../records';
import { termOf } from '../termOf';
import { ApplyButton } from './ApplyButton';
import { LookingForJobs } from './LookingForJobs';

export function CareerDetailView({ jobItem }: { jobItem?: JobItem }) {
  const isWide = useLgScreen();
  // This comes after the hook, since React needs the same hooks to run whether or not there is a
  // job yet.
  if (!jobItem) return null;
  const { job_title, job_detail, job_type, working_arrangement } = jobItem;
  // A job that names no type or arrangement counts as full-time and remote. An empty department is
  // dropped before joining: '', 'Full-time' and 'From anywhere' give "Full-time / From anywhere".
  const terms = [
    departmentOf(jobItem),
    termOf(job_type || 'full_time'),
    termOf(working_arrangement || 'remote_working'),
  ];
  return (
    <>
      <PageHead isLong title={job_title} back={{ type: 'root.careers' }} />
      <Row verticalSpacing="xl">
        <Col lg={7}>
          <View style={styles.job}>
            <VText type="l2" color="text600">
              {terms.filter(Boolean).join(' / ')}
            </VText>
            <ApplyButton {...jobItem} />
            <HtmlView htmlString={job_detail} />
          </View>
        </Col>
        <Col lg={4} offsetLg={1}>
          {!isWide && (
            <>
              <DashedLine />
              <Space size="6x" />
            </>
          )}
          <LookingForJobs besides={jobItem} />
        </Col>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({ job: { gap: 16 } });
