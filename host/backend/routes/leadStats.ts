/*
 * Counts a seller's leads for the current month and the five before it, split into blocked and
 * unblocked. The leads are fetched once and sorted into months by comparing labels, while
 * total_leads also counts those older than the months shown.
 */
import { Hono } from 'hono';
import { findLeads } from '../sellerLeadSearch';
import { forSellers, isBlocked } from '../sellerLeads';
import type { State } from '../state';

const MONTHS = 6;

/** How many leads a builder’s project has brought, month by month. */
export const leadStats = (state: State) =>
  new Hono().get('/leads/api/v1/seller/leads/stats', forSellers(state), (c) => {
    const { person } = c.var;
    const found = findLeads(state, person, new URLSearchParams());
    // The month is that of India: a lead from 20:00 UTC on 31 March belongs to April.
    const monthOf = (time: Date): string =>
      time.toLocaleDateString('en-IN', { month: 'short', year: 'numeric', timeZone: 'Asia/Kolkata' });
    const now = new Date();
    // Oldest first. Date carries negative months into the year before, so in February the list
    // starts with September. The 15th keeps a shift between time zones from changing the month.
    const months = Array.from({ length: MONTHS }, (_, index) =>
      monthOf(new Date(now.getFullYear(), now.getMonth() - (MONTHS - 1 - index), 15)),
    );
    return c.json({
      data: {
        projects: person.project ? [{ id: person.uuid, name: person.project }] : [],
        total_leads: found.length,
        monthwise_data: months.map((month) => {
          const leads = found.filter(({ shown }) => monthOf(new Date(shown.askedAt)) === month);
          const blocked = leads.filter(({ lead }) => isBlocked(state, lead)).length;
          const unblocked = leads.length - blocked;
          return {
            month_name: month,
            lead_count: { blocked, unblocked, paid: person.isPaid ? unblocked : 0 },
          };
        }),
      },
    });
  });
