/*
 * Takes two kinds of fraud report without a login and keeps both in one list in state, so they
 * share one run of numbers.
 */
import { Hono } from 'hono';
import type { State } from '../state';

const createReports = () => [] as unknown[];

/** Reports of fraud. Whoever was harmed needs no account here. */
export const fraudReports = (state: State) => {
  const reports = state.own(createReports);
  // push returns the new length, so the first report gets FR-1001.
  const ticket = (report: unknown): string => `FR-${1000 + reports.push(report)}`;
  return new Hono().route(
    '/rentpay/castrel/v1/fraud-reports',
    new Hono()
      .post('/credit', async (c) => c.json({ data: { referenceId: ticket(await c.req.json()) } }))
      .post('/other', async (c) => c.json({ message: `We look into ${ticket(await c.req.json())}` })),
  );
};
