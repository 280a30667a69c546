import { buildConfig } from '@tavreno/common/platform/buildConfig';

/** The pages of the lucky draw, by the ids that campaigns have for them. */
const PAGES: Readonly<Record<string, string>> = {
  LD_Intro: '/ld1v2',
  LD_confirm_page: '/ldconfirmv2',
  SW1: '/resultpgv2',
  SW2: '/jackpot-result2',
  SW3: '/jackpot-result3',
  MW1: '/jackpotwinmulti',
  MW2: '/jackpot-multi2',
  MW3: '/jackpot-multi3',
  LD_Intro_v2: '/ldbigwin1',
  LD_confim_v2: '/ldbigwin2',
  SW1v2: '/ld-big-win-1',
  SW2v2: '/ldbigwinner2',
};

/** A page that nobody knows is the first one. */
export const getparsedLuckyDraw = (id: string): string =>
  buildConfig.CAMPAIGN_ORIGIN + ((Object.hasOwn(PAGES, id) && PAGES[id]) || '/ld1v2');
