import { StyleSheet, View } from 'react-native';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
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
  if (!jobItem) return null;
  const { job_title, job_detail, job_type, working_arrangement } = jobItem;
  const terms = [
    departmentOf(jobItem),
    termOf(job_type || 'full_time'),
    termOf(working_arrangement || 'remote_working'),
  ];
  return (
    <View style={styles.page}>
      <Row verticalSpacing="xl">
        <Col lg={7}>
          <View style={styles.job}>
            <VText heading={PAGE_HEADING} type="h2">
              {job_title}
            </VText>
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
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 }, job: { gap: 16 } });
