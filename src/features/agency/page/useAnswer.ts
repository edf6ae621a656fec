import { useRef, useState } from 'react';
import type { Callback } from '@/core/http';
import { useLoadInFront } from '@/navigation/location/useLoadInFront';

/** What a screen asks for and keeps to itself. The last question counts, whichever answer comes last. */
export function useAnswer<Answer>(ask: (callback: Callback<Answer>) => void, about: unknown[] = []) {
  const [answer, setAnswer] = useState<Answer>();
  const [error, setError] = useState<string>();
  const lastQuestion = useRef(0);
  const load = () => {
    lastQuestion.current += 1;
    const question = lastQuestion.current;
    ask((isDone, result) => {
      if (question !== lastQuestion.current) return;
      setError(isDone ? undefined : result.message);
      if (isDone) setAnswer(result);
    });
  };
  useLoadInFront(load, about);
  return { data: answer, error, onLoad: load };
}
