import { useState } from 'react';
import { Alert } from '@/ui/classic/Alert';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';

/** What a provider gave for the documents that it has seen. Without an id the exchange didn't want it. */
interface Proof {
  id?: string;
}

/**
 * Hands in what a provider gave, and keeps it until the exchange has it: a broken line makes nobody take their photos
 * again. `error` says why it was not taken.
 */
export function useProof(handIn: (id: string, onRefused: () => void) => void, error?: string) {
  const [proof, setProof] = useState<Proof>();
  const send = (id: string) => {
    setProof({ id });
    handIn(id, () => setProof({}));
  };
  const id = proof?.id;
  const problem = id ? (
    <LoadFailed isPart message={error} onReload={() => send(id)} />
  ) : (
    <Alert variant="danger">{error}</Alert>
  );
  return {
    send,
    forget: () => setProof(undefined),
    isSending: Boolean(id && !error),
    problem: proof && error && problem,
  };
}
