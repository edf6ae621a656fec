import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { stateGo } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isNativeApp } from '@/platform/target';
import type { MlmLesson } from '../../records';

/** On the phone a finished lesson leads to a screen of its own. */
export function useCongratulation({ id, mlm_course_id }: MlmLesson, isJustDone: boolean) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  // Not for who opens the lesson again.
  useUpdate(() => {
    if (isNativeApp && isJustDone && isInFront)
      dispatch(stateGo({ type: 'root.mlmTrainingCongrats', payload: { id, courseId: mlm_course_id } }));
  }, [isJustDone]);
}
