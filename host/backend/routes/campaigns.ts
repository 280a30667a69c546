import { Hono, type Context } from 'hono';
import type { CampaignService, HooksPage } from '@tavreno/common/shared/constants/campaigns';
import { addressOf } from '../addressOf';
import { createCampaigns } from '../data/campaigns';

const campaignsFor = (c: Context) => createCampaigns((path) => addressOf(c, path));

/** What marketing places on the app's pages. The news asks for it with a capital letter. */
export const campaigns = () =>
  new Hono()
    .basePath('/rentpay/:service{[Cc]astrel}')
    .get('/v2/campaign/content', (c) => c.json({ data: campaignsFor(c) }))
    .get('/v3/campaign/content', (c) => {
      const { page, service = '', campaign } = c.req.query();
      // Whoever asks for stories calls the home page by its short name.
      const place = (page === 'HOME' ? 'HOME_PAGE' : page) as HooksPage;
      const placed = campaignsFor(c)[place]?.[service.toUpperCase() as CampaignService];
      return c.json({ data: placed?.find(({ campaignType }) => campaignType === campaign)?.content ?? [] });
    });
