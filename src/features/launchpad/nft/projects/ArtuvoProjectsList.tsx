import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadProjects, pollProjects } from '../actions';
import { useOwnNfts } from '../pieces/useOwnNfts';
import { usePolling } from '../pieces/usePolling';
import {
  selectProjectList,
  selectProjectSpotlight,
  selectProjects,
  selectProjectsError,
  selectProjectsLoading,
} from '../store/projectsSlice';
import { ProjectItem } from './ProjectItem';
import { Spotlight } from './Spotlight';

const Projects = withLoading({ displayWhileLoading: true })(({ loading, error }: LoadedList) => {
  const spotlight = useSelector(selectProjectSpotlight);
  const others = useSelector(selectProjectList);
  if (useSelector(selectProjects).length === 0) {
    if (loading) return <Skeleton rows={3} rowHeight={246} />;
    return error ? null : <EmptyBox title={translate('artuvo_no_projects')} />;
  }
  return (
    <View style={{ gap: 24 }}>
      {spotlight && <Spotlight project={spotlight} />}
      <Row verticalSpacing="xl">
        {others.map(project => (
          <Col key={project.id} xs={12} md={6}>
            <ProjectItem project={project} />
          </Col>
        ))}
      </Row>
    </View>
  );
});

/** All projects, the one that we promote first. */
export function ArtuvoProjectsList() {
  const dispatch = useDispatch();
  usePolling(() => void dispatch(pollProjects()));
  useOwnNfts();
  const error = useSelector(selectProjectsError);
  const isEmpty = useSelector(selectProjects).length === 0;
  return (
    <Projects
      loading={useSelector(selectProjectsLoading)}
      error={isEmpty ? error : null} // else the list has come since then
      onLoad={() => void dispatch(loadProjects())}
    />
  );
}
