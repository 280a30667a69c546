import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { inComponentKeys } from '../state/formComponents';
import { updateInputValue } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { MAX_NAME_LENGTH } from '../state/SelectorsUtils';

const NAMES = {
  landlordName: POCSelectors.getLandlordName,
  tenantName: POCSelectors.getTenantName,
};

export type NamedPerson = keyof typeof NAMES;

/** Names come from contacts and bank records, with "Mr." and "A.K." in them: the bank wants letters and blanks. */
const cleanName = (typed: string): string =>
  typed
    .replace(/['’]/g, '')
    .replace(/[\s.,_-]+/g, ' ')
    .trimStart()
    .slice(0, MAX_NAME_LENGTH);

const isName = (name: string): boolean => /^[a-zA-Z\s]+$/.test(name);

/** A name of the form, and how to write it. One that is known already stands there until the payer writes another. */
export const useFilledName = (
  component: NamedPerson,
  knownName = '',
): readonly [name: string, keep: (typed: string) => void] => {
  const dispatch = useDispatch();
  const name = useSuiteSelector(NAMES[component]);
  const known = cleanName(knownName).trimEnd();
  const knownBefore = useRef<string>(undefined);

  const keep = (typed: string): void => {
    const value = cleanName(typed);
    dispatch(updateInputValue({ component, key: inComponentKeys.name, value, isValid: isName(value) }));
  };

  // The name of another account takes the place of the last one's, but never of what the payer has written.
  const fillIn = useEffectEvent((next: string) => {
    if (next !== name && (name === '' || name === knownBefore.current)) keep(next);
    knownBefore.current = next;
  });
  useEffect(() => fillIn(known), [known]);

  return [name, keep];
};

/** Who is logged in pays, unless they say otherwise. */
export const usePayerName = () => useFilledName('tenantName', useSuiteSelector(getUserName));
