/*
 * Turns loosely typed header copy from the store, and the user's name, into plain text for the
 * headers of the plan page. The copy is looked up by the service now chosen, so it changes with
 * it. An array becomes slides, while a single entry gives no slides and is read by the default
 * header instead.
 */
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useTP } from '../../kit/useTP';
import { getServiceNameByIndex } from '../../state/planServices';

export interface HeaderSlide {
  readonly header: string;
  readonly subheader: string;
}

const slideOf = (entry: unknown): HeaderSlide => {
  const { header, subheader } = fieldsOf(entry);
  return { header: textOf(header), subheader: textOf(subheader) };
};

/** What the back end says above the plans of a service: one thing, or several in turn. */
const useHeaderCopy = (): unknown => {
  const service = getServiceNameByIndex(useTP().state.serviceIndex);
  return useSuiteSelector(({ tpTelesales }) => tpTelesales.headerCopy[service]);
};

export const useHeaderSlides = (): readonly HeaderSlide[] => {
  // Slides without a header are dropped, since TpHeaderSlides uses it as a key. If none is left,
  // the empty result sends the page to its default header.
  const copy = useHeaderCopy();
  return Array.isArray(copy) ? copy.map(slideOf).filter(({ header }) => header !== '') : [];
};

export const useDefaultHeaderContent = () => {
  const copy = useHeaderCopy();
  const { header, subheader } = slideOf(copy);
  const { highlights } = fieldsOf(copy);
  // Title and text fall back separately, so copy with a header alone keeps it and borrows only the
  // second line. Empty words are taken out of the highlights.
  return {
    title: header || 'Find your home faster',
    subTitle: subheader || 'Compare the plans, and take the one that fits',
    highLightedWords: Array.isArray(highlights) ? highlights.map(textOf).filter(Boolean) : [],
  };
};

/**
 * "  Jane Doe " is trimmed first and gives "Jane"; without the trim, the leading space would make
 * the first piece empty. A missing name gives an empty string, which callers test for.
 */
const firstNameOf = (name: string | undefined): string => name?.trim().split(' ')[0] ?? '';

export const useFirstName = (): string => firstNameOf(useSuiteSelector(getUserName));

export const usePgServiceHeaderContent = () => {
  const name = useFirstName();
  return {
    userTitle: name ? `Hey ${name}, find your PG without brokerage` : 'Find your PG without brokerage',
  };
};
