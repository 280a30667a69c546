/*
 * Finds the bundled picture of a city for a light or a dark page. It goes in two steps: the uuid
 * leads to a pair of picture names, and the name for the page leads to the image in the registry.
 * Several cities may share a picture, and a city without a pair gets one common picture on both
 * kinds of page.
 */
import {
  BENGALURU_CITY_UUID,
  DEFAULT_CITY_MUMBAI_UUID,
  GURGAON_CITY_UUID,
  HYDERABAD_CITY_UUID,
  NEW_DELHI_CITY_UUID,
  NOIDA_CITY_UUID,
  PUNE_CITY_UUID,
} from '../../../shared/constants/cities';
import { imageRegistry } from '../../../ui/images/imageRegistry';

/**
 * The paths are written out in full because Metro collects assets from literal require calls; a
 * path put together at run time would not be bundled.
 */
export const CITY_PICTURES = imageRegistry({
  mumbaiIcon: () => require('../../../assets/img/cities/mumbai.webp'),
  bengaluruIcon: () => require('../../../assets/img/cities/bengaluru.webp'),
  kolkataIcon: () => require('../../../assets/img/cities/kolkata.webp'),
  chennaiIcon: () => require('../../../assets/img/cities/chennai.webp'),
  puneIcon: () => require('../../../assets/img/cities/pune.webp'),
  delhiIcon: () => require('../../../assets/img/cities/delhi.webp'),
  noidaIcon: () => require('../../../assets/img/cities/noida.webp'),
  gurgoanIcon: () => require('../../../assets/img/cities/gurgaon.webp'),
  defaultCityIconNewOnBoarding: () => require('../../../assets/img/cities/anyCity.webp'),
  darkthemeMumbai: () => require('../../../assets/img/cities/mumbaiDark.webp'),
  darkthemeBengaluru: () => require('../../../assets/img/cities/bengaluruDark.webp'),
  darkthemeKolkata: () => require('../../../assets/img/cities/kolkataDark.webp'),
  darkthemeChennai: () => require('../../../assets/img/cities/chennaiDark.webp'),
  darkthemeHyderabad: () => require('../../../assets/img/cities/hyderabadDark.webp'),
  darkthemePune: () => require('../../../assets/img/cities/puneDark.webp'),
  darkthemeDelhi: () => require('../../../assets/img/cities/delhiDark.webp'),
  darkthemeNoida: () => require('../../../assets/img/cities/noidaDark.webp'),
  darkthemeGurugram: () => require('../../../assets/img/cities/gurgaonDark.webp'),
  darkthemeAhmedabad: () => require('../../../assets/img/cities/ahmedabadDark.webp'),
});

/**
 * Taken from the registry's keys, so a name in the table below that has no image fails to compile.
 */
type Picture = keyof typeof CITY_PICTURES;

/** By the city's uuid, on a light and on a dark page. */
const PICTURES: Readonly<Record<string, readonly [light: Picture, dark: Picture]>> = {
  [DEFAULT_CITY_MUMBAI_UUID]: ['mumbaiIcon', 'darkthemeMumbai'],
  [BENGALURU_CITY_UUID]: ['bengaluruIcon', 'darkthemeBengaluru'],
  cfd49c20e16ab8f21a81: ['kolkataIcon', 'darkthemeKolkata'],
  ad008522917b9e167c3b: ['chennaiIcon', 'darkthemeChennai'],
  [HYDERABAD_CITY_UUID]: ['noidaIcon', 'darkthemeHyderabad'],
  [PUNE_CITY_UUID]: ['puneIcon', 'darkthemePune'],
  [NEW_DELHI_CITY_UUID]: ['delhiIcon', 'darkthemeDelhi'],
  [NOIDA_CITY_UUID]: ['noidaIcon', 'darkthemeNoida'],
  [GURGAON_CITY_UUID]: ['gurgoanIcon', 'darkthemeGurugram'],
  '94194ed7fe3a7423e9e5': ['noidaIcon', 'darkthemeAhmedabad'],
  '3bd354ed3b0721e21053': ['mumbaiIcon', 'darkthemeMumbai'],
  '0db7e16e692dd960d6a5': ['mumbaiIcon', 'darkthemeMumbai'],
};

/**
 * A dark page takes the second name of the pair, a light one the first: for PUNE_CITY_UUID that
 * gives darkthemePune or puneIcon. Without a pair the optional access yields undefined, and the
 * default name steps in. The number is React Native's handle for a bundled image, ready to be an
 * image source.
 */
export const cityPicture = (uuid: string | undefined, isDark: boolean): number => {
  const pictures = PICTURES[uuid ?? ''];
  return CITY_PICTURES[pictures?.[isDark ? 1 : 0] ?? 'defaultCityIconNewOnBoarding'];
};
