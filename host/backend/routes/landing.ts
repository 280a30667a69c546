/*
 * Puts together the suite's front page from fixed data, and keeps two things about a person: which
 * service tags they have seen, and whether they want WhatsApp messages. Names in the lists of
 * services become full entries through serviceOf. Both settings are changed on the person object
 * of the login, so later requests by that person see them. The page's parts can be read without a
 * login; changes and the person's own data need one.
 */
import { Hono, type Context } from 'hono';
import { addressOf } from '../addressOf';
import {
  FAQS,
  findService,
  INSTANT_LOANS,
  OTHER_SERVICES,
  SPOTLIGHTS,
  STATS,
  TENANT_SERVICES,
  TESTIMONIALS,
} from '../data/landing';
import { articles, CATEGORIES } from '../data/news/articles';
import { loggedIn } from '../loggedIn';
import { personOf, type State } from '../state';

const TOKEN_HEADER = 'tavreno-auth-token';
/**
 * Counted after the sponsored articles are taken out, so those don't use up places.
 */
const ARTICLE_COUNT = 5;

/**
 * Tags whose service id is in seenTags come out empty. Callers that pass no seenTags, such as the
 * spotlights and the loans, keep showing them.
 */
const serviceOf = (c: Context, name: string, seenTags?: ReadonlySet<number>) => {
  const service = findService(name);
  // A name in the lists without a service is a mistake in the data, so it fails loudly instead of
  // leaving a gap.
  if (!service) throw new Error(`There is no service "${name}"`);
  const { id, orderType, displayName, tag = '' } = service;
  return {
    id,
    orderType,
    displayName,
    tag: seenTags?.has(id) ? '' : tag,
    imageUrl: addressOf(c, `pictures/landing/service-${name}.webp`),
    serviceUrl: addressOf(c, `pages/services/${name}`),
    orderConfigurations: [],
  };
};

/** What the suite's front page shows. */
export const landing = (state: State) =>
  new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/velto/spotlights', (c) =>
      c.json({
        data: SPOTLIGHTS.map((name, priority) => {
          // The tag moves out of the order and stands beside it, and the place in SPOTLIGHTS
          // becomes the priority, starting at 0.
          const { tag, ...masterOrder } = serviceOf(c, name);
          return { priority, tag, masterOrder };
        }),
      }),
    )
    .get('/v1/velto/services', (c) => {
      // A guest has no seenTags and so sees every tag that a service has.
      const seenTags = personOf(state, c.req.header(TOKEN_HEADER))?.seenTags;
      return c.json({
        data: {
          tenantServices: TENANT_SERVICES.map((name) => serviceOf(c, name, seenTags)),
          otherServices: OTHER_SERVICES.map((name) => serviceOf(c, name, seenTags)),
        },
      });
    })
    .put('/v1/velto/services/:id{\\d+}/tag', loggedIn(state, TOKEN_HEADER), async (c) => {
      const { show } = await c.req.json<{ show?: boolean }>();
      // seenTags holds numbers, so the "7" from the path must become 7 or serviceOf would not find
      // it. The pattern of the route lets only digits through.
      const id = Number(c.req.param('id'));
      // The set holds what is hidden, so showing a tag means deleting its id. Without show in the
      // body, the tag is hidden.
      if (show) c.var.person.seenTags.delete(id);
      else c.var.person.seenTags.add(id);
      return c.json({ data: { show } });
    })
    .get('/v1/velto/instant-loans', (c) =>
      c.json({ data: Object.keys(INSTANT_LOANS).map((name) => serviceOf(c, name)) }),
    )
    .get('/v1/velto/testimonials', (c) =>
      c.json({
        data: TESTIMONIALS.map(({ picture, ...told }) => ({
          ...told,
          imageUrl: addressOf(c, `pictures/landing/person-${picture}.webp`),
        })),
      }),
    )
    .get('/v1/velto/articles', (c) =>
      c.json({
        data: articles
          .filter(({ sponsor }) => !sponsor)
          .slice(0, ARTICLE_COUNT)
          .map(({ id, slug, title, category, picture }) => ({
            id,
            title,
            category: CATEGORIES[category],
            imageUrl: addressOf(c, `pictures/news/${picture}.webp`),
            url: addressOf(c, `pages/articles/${slug}`),
          })),
      }),
    )
    .get('/v1/velto/stats', (c) => c.json({ data: STATS }))
    .get('/v1/velto/faq', (c) => c.json({ data: FAQS }))
    .get('/data/v1/entity/tenant/logged-in', loggedIn(state, TOKEN_HEADER), (c) => {
      const { uuid, name, email, phone, city, onWhatsApp } = c.var.person;
      return c.json({
        data: { uuid, name, email, phone, city, optWhatsapp: onWhatsApp, kycVerified: 'PENDING' },
      });
    })
    .put('/v2/tenant/update-opt-whatsapp', loggedIn(state, TOKEN_HEADER), (c) => {
      // Only the exact text "true" switches this on; a missing value switches it off.
      c.var.person.onWhatsApp = c.req.query('optWhatsapp') === 'true';
      return c.json({ optWhatsapp: c.var.person.onWhatsApp });
    });
