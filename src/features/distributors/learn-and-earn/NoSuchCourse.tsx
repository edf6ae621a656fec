import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { ALL_COURSES } from './allCourses';

/** For an address that leads to no course or lesson: trying again would not help. */
export function NoSuchCourse({ isPage }: { isPage?: boolean }) {
  const dispatch = useDispatch();
  return (
    <>
      {isPage && <PageHead title={translate('learn_and_earn_menu')} back={ALL_COURSES} />}
      <Card>
        <EmptyBox
          title={translate('ui_not_there')}
          btnTitle={translate('courses_more')}
          onPress={() => void dispatch(stateGo(ALL_COURSES))}
        />
      </Card>
    </>
  );
}
