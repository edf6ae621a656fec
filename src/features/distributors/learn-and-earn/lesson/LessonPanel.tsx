import { View } from 'react-native';
import { LessonFeedback } from '../feedback/LessonFeedback';
import type { MlmLesson } from '../records';
import { LessonDiscussion } from '../sharings/LessonDiscussion';
import { LessonCard } from './LessonCard';

interface Props {
  mlmLesson: MlmLesson;
  /** Where the page is called something else, the lesson says its own name. */
  isTitled?: boolean;
}

/** A lesson with its questions, and what people think and write about it. */
export const LessonPanel = ({ mlmLesson, isTitled }: Props) => (
  <View>
    <LessonCard mlmLesson={mlmLesson} isTitled={isTitled} />
    <LessonFeedback mlmLesson={mlmLesson} />
    <LessonDiscussion mlmLesson={mlmLesson} />
  </View>
);
