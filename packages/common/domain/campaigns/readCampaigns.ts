/*
 * Turns untyped campaign answers into typed hooks and stories. Small readers take a value of the
 * right kind or fall back to an empty one, and entries left without the pictures they need are
 * filtered out. Hooks are looked up place by place, for known pages and services.
 */
import {
  CAMPAIGN_TYPES,
  HOOKS_PAGES,
  SERVICES,
  type CampaignService,
  type HooksPage,
} from '../../shared/constants/campaigns';
import { fieldsOf, recordsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';
import type { Hook, HookCampaign, HooksData } from './PocCardHookActions';
import type { Story } from './stories/StoriesActions';

const listOf = (value: unknown): AnswerFields[] => (Array.isArray(value) ? value.map(fieldsOf) : []);

const idOf = (value: unknown): string | number | undefined =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

/** Marketing's people type addresses by hand: HTTPS:// is one too. */
const addressOf = (value: unknown): string =>
  textOf(value)
    .trim()
    .replace(/^[a-z]+:/i, (scheme) => scheme.toLowerCase());

/**
 * An empty title or link becomes undefined. contentUrl stays a string, and an empty one is what
 * the filters below drop.
 */
const linkOf = (sent: AnswerFields) => ({
  id: idOf(sent.id),
  title: textOf(sent.title) || undefined,
  contentUrl: addressOf(sent.contentUrl),
  redirectionUrl: addressOf(sent.redirectionUrl) || undefined,
});

/**
 * The checked fields are spread last, so they replace the sent ones; other sent fields are kept as
 * they came.
 */
const readHooks = (value: unknown): Hook[] =>
  listOf(value)
    .map((sent) => ({ ...sent, ...linkOf(sent) }))
    .filter(({ contentUrl }) => contentUrl);

/**
 * A campaign left without hooks is dropped here, before the last one is picked, so it can't push
 * out an earlier one that has pictures.
 */
const readCampaigns = (value: unknown): HookCampaign[] =>
  listOf(value)
    .filter(({ campaignType }) => campaignType === CAMPAIGN_TYPES.HOOKS)
    .map((sent) => ({
      ...sent,
      campaignType: CAMPAIGN_TYPES.HOOKS,
      componentType: textOf(sent.componentType),
      content: readHooks(sent.content),
    }))
    .filter(({ content }) => content.length);

/** The hooks by page and service. Of several in one place the last one counts; stories are asked for by their pages. */
export const readHooksData = (data: unknown): HooksData => {
  const hooks: { [page in HooksPage]?: { [service in CampaignService]?: HookCampaign } } = {};
  for (const page of Object.values(HOOKS_PAGES))
    for (const service of Object.values(SERVICES)) {
      // With campaigns 1 and 2 in one place this is 2. With none it is undefined and no key is
      // set, so an answer without hooks gives an empty object.
      const hook = readCampaigns(fieldsOf(fieldsOf(data)[page])[service]).at(-1);
      if (hook) hooks[page] = { ...hooks[page], [service]: hook };
    }
  return hooks;
};

/** The stories that have all of their pictures. */
export const readStories = (data: unknown): Story[] =>
  recordsOf(data ?? [])
    .map((sent) => ({
      ...sent,
      ...linkOf(sent),
      fullScreenUrl: addressOf(sent.fullScreenUrl),
      foldedImageUrl: addressOf(sent.foldedImageUrl),
    }))
    .filter(({ fullScreenUrl, contentUrl, foldedImageUrl }) => fullScreenUrl && contentUrl && foldedImageUrl);
