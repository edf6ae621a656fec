import { useEffect, useState } from 'react';
import { type ApiError, newRequestKey, proof } from '@/core/http';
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
  useEffect(() => {
    proof.ask = (refusal, send) =>
      new Promise((resolve, reject) =>
        setWaiting(all => [...all, { key: newRequestKey(), refusal, send, resolve, reject }]),
      );
    return () => void delete proof.ask;
  }, []);
  if (!asked) return null;

  const next = () => setWaiting(([, ...others]) => others);
  return (
    <CodeQuestion
      key={asked.key}
      onCancel={() => {
        asked.reject(asked.refusal);
        next();
      }}
      onCode={async (code, trusts) => {
        try {
          asked.resolve(await asked.send({ 'X-Code': code, ...(trusts && { 'X-Trust-Device': 'true' }) }));
        } catch (error) {
          const { error_code, message } = error as ApiError;
          if (error_code === 'code_needed') return message;
          asked.reject(error);
        }
        next();
      }}
    />
  );
}
