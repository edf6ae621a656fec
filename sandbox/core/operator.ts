import type { FastifyInstance } from 'fastify';
import type { Clock } from './clock';
import { said } from './languages';
import { operatorPage } from './operatorPage';
import type { Users } from './users';

/** Something that the exchange sent to a person outside the app. */
export interface Letter {
  kind: 'mail' | 'sms' | 'push';
  to: string;
  subject: string;
  text: string;
  /** A link or code that the reader needs. */
  link?: string;
  code?: string;
  /** Where "It wasn't me" leads. */
  denial?: string;
  at: number;
}

/** A button of the operator page, and a call for tests: POST `/sandbox/api/<name>` with the fields as JSON. */
export interface Switch {
  name: string;
  /** Under which heading it stands. */
  group: string;
  label: string;
  /** What can be filled in, with what stands there at first. */
  fields?: Record<string, string>;
  run(fields: Record<string, string>): unknown;
}

/** What people can enter so that something else happens than usual, as a refusal. */
export interface Hint {
  where: string;
  text: string;
}

/** The page at `/sandbox`: everything that was sent out, and the switches that make things happen. */
export interface Operator {
  send(letter: Omit<Letter, 'at'>): void;
  letters(): Letter[];
  add(...switches: Switch[]): void;
  /** Tells whoever tries things out. */
  hint(where: string, text: string): void;
}

export function openOperator(api: FastifyInstance, clock: Clock, users: Users): Operator {
  const letters: Letter[] = [];
  const switches: Switch[] = [];
  const hints: Hint[] = [];

  api.get('/sandbox', async (_, reply) => {
    const people = users.all().filter(user => !user.played);
    return reply.type('text/html').send(operatorPage({ now: clock.now(), letters, switches, hints, people }));
  });
  api.get('/sandbox/api/outbox', async () => ({ letters }));
  api.post<{ Params: { name: string }; Body: Record<string, string> }>('/sandbox/api/:name', async (request, reply) => {
    const found = switches.find(one => one.name === request.params.name);
    if (!found) return reply.code(404).send({ message: `There is no switch "${request.params.name}"` });
    const result = await found.run({ ...found.fields, ...request.body });
    return reply.send({ done: true, result });
  });

  return {
    send(letter) {
      const code = letter.kind === 'mail' && users.byEmail(letter.to)?.antiPhishingCode;
      const text = code
        ? `${letter.text} ${said('Your anti-phishing code', 'Mã chống lừa đảo của bạn')}: ${code}`
        : letter.text;
      letters.unshift({ ...letter, text, at: clock.now() });
    },
    letters: () => letters,
    add: (...more) => void switches.push(...more),
    hint: (where, text) => void hints.push({ where, text }),
  };
}
