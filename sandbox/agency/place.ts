/*
 * Looks up the settings of the signed-in agent's country and adds the trades of every agent there,
 * so callers must narrow them with `ofAgent` themselves.
 */
import type { FastifyRequest } from 'fastify';
import { type Sandbox, signedIn } from '../core/sandbox';
import { countries } from '../environment/countries';
import { agencyTrades } from './work';

/** Agents work in their own country, by its clocks. */
export function placeOf(sandbox: Sandbox, request: FastifyRequest) {
  const agent = signedIn(request);
  const country = agent.record.country_code ?? '';
  const { timeZone, currency = '' } = countries[country] ?? {};
  return { agent, country, currency, timeZone, trades: agencyTrades(sandbox, country) };
}
