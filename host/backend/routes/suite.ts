import { Hono } from 'hono';
import { personOf, type State } from '../state';

interface Device {
  reg_id?: string;
  login_auth_token?: string;
}

/** What the suite asks for, or tells, when it starts. */
export const suite = (state: State) => {
  // The people for whom the services are closed. A reset of the state brings new ones.
  let closedFor: State['people'] | undefined;
  const isOffered = (): boolean => closedFor !== state.people;
  return (
    new Hono()
      .get('/shared/api/v1/reachability', (c) => c.json({ message: 'Here we are' }))
      .get('/rentpay/castrel/v1/services-offered', (c) => c.json({ data: isOffered() }))
      // For whoever tries the app out: the user is where the services aren't offered, or back again.
      .put('/rentpay/castrel/v1/services-offered', async (c) => {
        const { data } = await c.req.json<{ data?: boolean }>();
        closedFor = data ? undefined : state.people;
        return c.json({ data: isOffered() });
      })
      .post('/notification/api/v1/:kind{login-device|login-guest-device}/', async (c) => {
        const { reg_id: device, login_auth_token: token } = await c.req.json<Device>();
        if (!device) return c.json({ message: 'A device has a registration id' }, 400);
        if (c.req.param('kind') === 'login-device' && !personOf(state, token))
          return c.json({ unauthorized: true, message: 'Please log in again' }, 401);
        return c.json({ message: 'The device is registered' });
      })
  );
};
