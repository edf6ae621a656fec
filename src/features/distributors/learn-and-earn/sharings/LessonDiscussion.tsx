/*
 * Keeps the chosen tab as a boolean and passes the same value to the tabs and to the discussion
 * below them.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/classic/Tabs';
import { Card } from '@/ui/kit/Card';
import { LaeSharingAndConsideration, type LessonDiscussionProps } from './LaeSharingAndConsideration';

/** Stories and questions about a lesson, never both lists at once. */
export function LessonDiscussion({ mlmLesson }: Pick<LessonDiscussionProps, 'mlmLesson'>) {
  // Stories come first. The state lives above the key that the discussion sets by lesson and user,
  // so a change of either empties the forms but leaves the tab where it was.
  const [forQuestion, setForQuestion] = useState(false);
  return (
    <Card testID="lesson-discussion" style={styles.column}>
      <Tabs
        value={forQuestion}
        onChange={setForQuestion}
        items={[
          { value: false, text: translate('sharing_stories') },
          { value: true, text: translate('sharing_questions') },
        ]}
      />
      <LaeSharingAndConsideration mlmLesson={mlmLesson} forQuestion={forQuestion} />
    </Card>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
