import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { addressOf } from '../addressOf';
import { isProtection, plansOf, PROTECTIONS } from '../data/protections';

export const choices: ChoiceTable = {
  protection: {
    title: 'Between form and checkout',
    options: { '': 'no protection is offered', offered: 'a protection is offered' },
  },
};

/** What the protections cover, and what they cost. */
export const insurance = () =>
  new Hono()
    .basePath('/rentpay/castrel/v1/insurance')
    .get('/plans', (c) =>
      c.json({ data: plansOf((name) => addressOf(c, `pictures/insurance/${name}.webp`)) }),
    )
    .get('/:name', (c) => {
      const name = c.req.param('name');
      return isProtection(name)
        ? c.json({ data: PROTECTIONS[name] })
        : c.json({ message: 'There is no such protection' }, 404);
    });
