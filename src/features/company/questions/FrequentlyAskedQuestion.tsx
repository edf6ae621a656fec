/*
 * Requests the questions of one page and shows them as an accordion. All instances share one
 * slice, which holds the questions of a single page at a time, so each instance compares the page
 * id held there with its own before it shows anything. From there it goes through skeleton, error
 * with a way to try again, nothing at all for an empty list, and finally the questions.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Accordion } from '@/ui/classic/Accordion';
import { HtmlView } from '@/ui/classic/HtmlView';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadFrequentlyAskedQuestions } from './actions';
import type { QuestionsOf } from './records';
import { frequentlyAskedQuestions } from './slice';

interface FrequentlyAskedQuestionProps extends QuestionsOf {
  /** False where the page has a box around it already. */
  boxWrapper?: boolean;
  hideTitle?: boolean;
  onQuestionClick?(question: { title: string }): void;
}

/** What people ask about a page, with the operator's answers. Several can be open at once. */
export function FrequentlyAskedQuestion({
  pageId,
  lang,
  countryCode,
  boxWrapper = true,
  hideTitle = false,
  onQuestionClick,
}: FrequentlyAskedQuestionProps) {
  const dispatch = useDispatch();
  const { items, loading, error, pageId: heldFor } = useSelector(frequentlyAskedQuestions.select);
  // Serves both the effect and the reload button, so a retry asks for the same page, language and
  // country.
  const load = () => void dispatch(loadFrequentlyAskedQuestions({ pageId, lang, countryCode }));
  // On phones a page above this one may have asked for its own.
  const isInFront = useContext(FocusedContext);
  // `isInFront` is a dependency so that coming back to the front loads again: the page above may
  // have replaced the questions in the slice. A block that is not in front sends nothing.
  useEffect(() => {
    if (isInFront) load();
  }, [dispatch, pageId, lang, countryCode, isInFront]);

  // Has to come before the checks on `error` and `items`, since both may belong to another page.
  // It also covers the first render, when the effect has not run and the held id is still null.
  if (loading || heldFor !== pageId) return <Skeleton rows={5} rowHeight={56} />;
  if (error) return <LoadFailed message={error} onReload={load} />;
  // A page without questions shows neither title nor box.
  if (items.length === 0) return null;
  const questions = (
    <>
      {!hideTitle && (
        <VText heading={2} type="h4" style={styles.title}>
          {translate('faqs')}
        </VText>
      )}
      <View style={styles.clip}>
        <View style={styles.questions}>
          <Accordion
            multiple
            items={items.map(({ question, answer_html }) => ({
              title: question,
              content: <HtmlView htmlString={answer_html} />,
            }))}
            onItemClick={({ title }) => onQuestionClick?.({ title: String(title) })}
          />
        </View>
      </View>
    </>
  );
  return boxWrapper ? <Card testID="faq">{questions}</Card> : <View>{questions}</View>;
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  clip: { overflow: 'hidden' },
  // The line above the first question lies outside.
  questions: { marginTop: -17, marginBottom: -12 },
});
