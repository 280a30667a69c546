import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** Who runs a house of paying guests. */
export interface PgBrand {
  id: string | number;
  name: string;
}

export const fetchPgBrandsData = createAction('FETCH_BRANDS_FOR_PG');
export const fetchedPgBrands = createAction<readonly PgBrand[]>('FETCHED_BRANDS_FOR_PG');

export const homepageBrands: Slice<readonly PgBrand[]> = {
  reducer: createImmutableReducer<readonly PgBrand[]>([], (on) => {
    on(fetchedPgBrands, (_state, brands) => brands);
  }),
  onSignOut: 'keep',
};

/** Throws when the answer has no list. */
export const readPgBrands = (answer: unknown): PgBrand[] =>
  recordsOf(fieldsOf(answer).data).flatMap(({ id, name }) =>
    textOf(name) ? [{ id: typeof id === 'number' ? id : textOf(id), name: textOf(name) }] : [],
  );
