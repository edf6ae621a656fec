import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { type ApiError, newRequestKey, proof } from '@/core/http';
import { selectUserId } from '@/core/session/selectors';
import { later } from '@/ui/shared/later';

type Ask = NonNullable<typeof proof.ask>;
interface Asked {
  key: string;
  refusal: ApiError;
  send: Parameters<Ask>[1];
  resolve: (answer: unknown) => void;
  reject: (error: unknown) => void;
}

const CodeQuestion = later(
  async () => (await import('@/features/account/action-confirmation/question')).prepareQuestion(),
  null,
);

/** Wherever somebody is: a request that needs a code waits until they have entered it. */
export function CodeNeeded() {
  const [waiting, setWaiting] = useState<Asked[]>([]);
  const [asked] = waiting;
  const userId = useSelector(selectUserId);
  // What one user wanted must not be sent in the name of the next.
  useEffect(
    () => () =>
      setWaiting(all => {
        for (const { reject, refusal } of all) reject(refusal);
        return [];
      }),
    [userId],
  );
  useEffect(() => {
    proof.ask = (refusal, send) =>
      new Promise((resolve, reject) =>
        setWaiting(all => [...all, { key: newRequestKey(), refusal, send, resolve, reject }]),
      );
    return () => void delete proof.ask;
  }, []);
  useEffect(() => {
    proof.isAsking = asked !== undefined;
  }, [asked]);
  if (!asked) return null;

  // By its key: an answer may come when the next user is being asked already.
  const next = () => setWaiting(all => all.filter(({ key }) => key !== asked.key));
  return (
    <CodeQuestion
      key={asked.key}
      onCancel={() => {
        asked.reject(asked.refusal);
        next();
      }}
      onCode={async (code, trusts) => {
        proof.isAsking = false;
        try {
          asked.resolve(await asked.send({ 'X-Code': code, ...(trusts && { 'X-Trust-Device': 'true' }) }));
        } catch (error) {
          const { error_code, message } = error as ApiError;
          if (error_code === 'code_needed') {
            proof.isAsking = true;
            return message;
          }
          asked.reject(error);
        }
        next();
      }}
    />
  );
}
