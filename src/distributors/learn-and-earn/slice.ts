import { joinSlices } from '../joinSlices';
import { courseDetail } from './course/slice';
import { home } from './home/slice';
import { quizSlice } from './lesson/quiz/slice';
import { lessonSlice } from './lesson/slice';

const lessonDetail = joinSlices('lessonDetail', { detail: lessonSlice, questions: quizSlice });

/** The courses, the open one, and the open lesson with its questions. */
export const mlmTraining = joinSlices('mlmTraining', { home, courseDetail, lessonDetail });
