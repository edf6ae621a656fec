/** Asks for a code in the middle of something that pays somebody else, over the page where it was pressed. */
import { biometricsFeature } from '@/core/biometrics/feature';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { CodeQuestion } from './CodeQuestion';

export async function prepareQuestion() {
  await Promise.all([loadWords('account'), getStore()?.addFeature(biometricsFeature)]);
  return CodeQuestion;
}
