/*
 * Joins a search field to the state of `useTypedSearch`: the text comes from the hook, and each
 * change goes back to it.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native';
import { SearchBox } from '../../ui/fields/SearchBox';
import { Loading } from '../../ui/loaders/Loading';
import { COLORS } from '../../ui/theme/COLORS';
import type { useTypedSearch } from './useTypedSearch';

interface TypedSearchBoxProps extends Pick<
  ComponentProps<typeof SearchBox>,
  'onFocus' | 'onSubmit' | 'ref' | 'testID'
> {
  /**
   * The caller runs the hook and passes its whole result, so the box keeps no text of its own.
   * Submitting calls `typed.submit` unless the caller gives an `onSubmit`.
   */
  typed: ReturnType<typeof useTypedSearch>;
}

/** The field of a typed search. It shows when its text is being read. */
export const TypedSearchBox = ({ typed, onSubmit = typed.submit, ...rest }: TypedSearchBoxProps) => (
  <SearchBox
    {...rest}
    name="Search in your words"
    onChangeText={typed.onChangeText}
    onSubmit={onSubmit}
    placeholder="2 BHK under 80 L"
    start={
      typed.isBeingRead ? (
        <Loading>
          <ActivityIndicator color={COLORS.purple} size={18} />
        </Loading>
      ) : undefined
    }
    value={typed.text}
  />
);
