import { said } from './languages';
import { Refusal, type SandboxFeature, signedIn } from './sandbox';

/**
 * A command that carries a `request_key` is carried out once, whatever happens on its way: sent again it gets the answer
 * of the first time, and who never got that one can ask for it.
 */
export const requestKeys: SandboxFeature = ({ api }) => {
  const outcomes = new Map<string, { answer?: unknown }>();
  const keyOf = ({ user, body }: { user?: { id: number }; body: unknown }) => {
    const key = (body as { request_key?: unknown } | undefined)?.request_key;
    return user && typeof key === 'string' ? `${user.id} ${key}` : undefined;
  };

  api.addHook('preHandler', async (request, reply) => {
    const known = outcomes.get(keyOf(request) ?? '');
    if (!known) return;
    if (known.answer !== undefined) return reply.send(known.answer);
    throw new Refusal(
      409,
      said('This came too late. Please try again.', 'Yêu cầu này đến quá muộn. Vui lòng thử lại.'),
    );
  });
  api.addHook('preSerialization', async (request, reply, answer) => {
    const key = keyOf(request);
    if (key && reply.statusCode < 300) outcomes.set(key, { answer });
    return answer;
  });

  api.post<{ Params: { key: string } }>('/api/v1/requests/:key/outcome', async request => {
    const key = `${signedIn(request).id} ${request.params.key}`;
    // Whoever asks will not wait for it any longer.
    const outcome = outcomes.get(key) ?? {};
    outcomes.set(key, outcome);
    return outcome;
  });
};
