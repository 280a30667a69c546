/*
 * Answers what the app asks at its start: whether the server is there, whether the services are
 * offered, and whether a device may register. Registering only checks the request; the device
 * isn't stored.
 */
import { Hono } from 'hono';
import type { ChoiceTable } from '../../choice';
import { refuse } from '../loggedIn';
import { personOf, type State } from '../state';

interface Device {
  reg_id?: string;
  login_auth_token?: string;
}

export const choices: ChoiceTable = {
  offered: { title: 'Velto’s services', options: { '': 'offered here', nowhere: 'not offered here' } },
};

/** What the suite asks for, or tells, when it starts. */
export const suite = (state: State) =>
  new Hono()
    .get('/shared/api/v1/reachability', (c) => c.json({ message: 'Here we are' }))
    .get('/rentpay/castrel/v1/services-offered', (c) => c.json({ data: !state.choice('offered') }))
    .post('/notification/api/v1/:kind{login-device|login-guest-device}/', async (c) => {
      const { reg_id: device, login_auth_token: token } = await c.req.json<Device>();
      // The id is checked before the login, so a request lacking both gets a 400.
      if (!device) return c.json({ message: 'A device has a registration id' }, 400);
      // Only `login-device` needs a token of a known person; a guest's device passes without one.
      if (c.req.param('kind') === 'login-device' && !personOf(state, token)) return refuse(c);
      return c.json({ message: 'The device is registered' });
    });
