import { Hono } from 'hono';
import { addressOf } from '../addressOf';
import { landingPage } from '../data/ownerConfig';

/** What the owners' pages of the seller app say. */
export const ownerConfig = () =>
  new Hono().get('/supply/api/v1/owner-config', (c) =>
    c.json({
      data: [
        {
          value_type: 'JSON',
          value: JSON.stringify(landingPage(addressOf(c, 'pictures'))),
          config_mapping: { config_name: 'LandingPageConfig' },
        },
      ],
    }),
  );
