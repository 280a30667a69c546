import { Hono } from 'hono';
import { isProtection, PROTECTIONS } from '../data/protections';

/** What the protections cover, and what they cost. */
export const insurance = () =>
  new Hono().get('/rentpay/castrel/v1/insurance/:name', (c) => {
    const name = c.req.param('name');
    return isProtection(name)
      ? c.json({ data: PROTECTIONS[name] })
      : c.json({ message: 'There is no such protection' }, 404);
  });
